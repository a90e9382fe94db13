using System.Collections;

namespace Game;

/// <summary>
/// Something that takes part in the game without the game knowing it: live events, pets, a collection, ads, analytics. A title lists its own, and they
/// are told in that order. A feature is a component that lives as long as the app, so it has frames, routines and observers, and it overrides what it
/// takes part in; the other files of this class have the level, the screens and the tracking.
/// </summary>
public abstract partial class Feature : Component
{
    EasySaver<Feature>? saver;

    /// <summary>Off: it is told nothing and shows nothing.</summary>
    public virtual bool IsOn => true;

    /// <summary>The player, the economy and the services are there.</summary>
    public virtual void OnAppStarted() { }

    /// <summary>The first rush after the start is over: the time to load what the lobby doesn't need.</summary>
    public virtual void OnReady() { }

    /// <summary>An answer of the server was taken: knobs and the player's record may be new.</summary>
    public virtual void OnServerSync() { }

    /// <summary>Takes its own settings out of the title's, at the start and whenever the server has sent new ones.</summary>
    public virtual void ReadKnobs(JsonDictionary knobs) { }

    public virtual void OnSceneLoaded(SceneType scene) { }

    /// <summary>Popups have opened, or all of them are closed.</summary>
    public virtual void OnWindowsChanged(bool anyOpen) { }

    /// <summary>The player lacks coins for something: offers a way to get some, unless another feature has.</summary>
    public virtual bool OfferCoins(TrackerPurchasePoints point) => false;

    /// <summary>The player has pets, for which there are prizes too.</summary>
    public virtual bool HasPets => false;

    /// <summary>The player is back from the store.</summary>
    /// <param name="hasBought">Has at least begun a purchase there.</param>
    /// <param name="lackedCoins">Came there for want of coins.</param>
    public virtual void OnStoreClosed(bool hasBought, bool lackedCoins) { }

    /// <summary>Another feature's prize is a bonus game: lets the player play it now. False for one that isn't its own.</summary>
    /// <param name="source">What gave it, for tracking.</param>
    /// <param name="paid">Runs in the frame in which the game pays: the moment to mark the prize as taken.</param>
    public virtual bool Play(BonusGame game, string source, Action? paid = null) => false;

    /// <summary>A bonus game has paid and is closed.</summary>
    public virtual void OnBonusGamePlayed() { }

    /// <summary>Something was paid for: the last moment to add to what it brings.</summary>
    public virtual void OnPurchasing(PurchaseModel purchase) { }

    /// <summary>It gives the player the letters that a bought <see cref="Package"/> brings.</summary>
    public virtual bool DeliversLetters => false;

    /// <summary>The goods were paid out, in this frame.</summary>
    public virtual void OnPurchased(PurchaseModel purchase) { }

    /// <summary>For trying it out: what it explains at first use counts as explained, or comes again.</summary>
    public virtual void SetExplained(bool isExplained) { }

    /// <summary>The player starts over: what it remembers of the old one goes.</summary>
    public virtual void OnNewPlayer() { }

    /// <summary>The server's record of the player wins over the one kept here.</summary>
    public virtual void TrustServerData(IDictionary user) { }

    /// <summary>Does what a link asks of it, and names it for analytics; null when it asks nothing.</summary>
    public virtual string? Follow(DeeplinkPayload link) => null;

    /// <summary>Goes on with this in the lobby, for which the player leaves the level. While the app starts, the lobby comes by itself.</summary>
    protected void GoOnInLobby(Action then)
    {
        var scene = App.Meta.getActiveSceneType();
        if (scene == SceneType.Lobby)
        {
            then();
            return;
        }
        SceneDictator.Instance.IsPlayerExpected = true;
        if (scene != SceneType.Bootstrap)
            App.Meta.LoadScene(SceneType.Lobby, immediate: false);
        SceneDictator.Instance.OnSceneLoaded += GoOn;

        void GoOn(SceneType loaded)
        {
            SceneDictator.Instance.OnSceneLoaded -= GoOn;
            After(0.5f, Arrive);
        }

        void Arrive()
        {
            SceneDictator.Instance.IsPlayerExpected = false;
            then();
        }
    }

    /// <summary>Goes on with this over the level in play, or else in the lobby.</summary>
    protected void GoOnHere(Action then)
    {
        if (SceneDictator.IsInGameScene())
            then();
        else
            GoOnInLobby(then);
    }

    /// <summary>Keeps the fields marked <see cref="SoftSaved"/>, together with all else that changes in this frame.</summary>
    public void Save()
    {
        Saver.SoftSave();
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>The fields marked <see cref="HardSaved"/>, for the record that goes to the server.</summary>
    internal void AddSent(Dictionary<string, object?> record) => Saver.AddHardSavesToDictionary(ref record);

    internal void Load() => SavedFields.Load(this);

    EasySaver<Feature> Saver => saver ??= new(this);
}
