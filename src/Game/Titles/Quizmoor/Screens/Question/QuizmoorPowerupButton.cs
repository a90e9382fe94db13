using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>A help that can be used once with each question, free in the first levels and for gems later.</summary>
public abstract class QuizmoorPowerupButton : Component
{
    const float FadeSeconds = 0.2f, Swell = 0.08f, SwellSeconds = 0.6f;

    PushButton push = null!;
    SceneObject price = null!;
    Label cost = null!;

    protected static QuizmoorGameController Controller => QuizmoorGameController.instance!;

    protected abstract PowerupEcon econ { get; }
    protected abstract string ScriptName { get; }
    protected abstract string Text { get; }
    protected virtual string? IconName => null;

    /// <summary>Where it is kept that the player knows it.</summary>
    protected abstract string pref_ftux_shown_key { get; }
    protected abstract string GetTutorialText();

    /// <summary>What gems are spent for, as analytics know it.</summary>
    protected abstract string Source { get; }
    protected virtual bool IsPowerupAvailable => true;
    protected abstract void Use();

    static int Level => App.Meta.PlayerLevel;
    bool IsUnlocked => Level >= econ.unlockLevel;
    bool IsFree => IsUnlocked && Level < econ.freeLevelLimit;
    bool IsNew => Level >= econ.tutorialLevel && IsFree && Preferences.GetInt(pref_ftux_shown_key) == 0;

    public SceneObject View(float width, float height)
    {
        push = Push(ScriptName, Text, Tone.Action, OnButtonClick, width, height, IconName).WithPrice(Currency.Gems, econ.cost);
        price = push.Object.Find("content/price")!;
        cost = price.Find("amount")!.Get<Label>()!;
        var place = new SceneObject(ScriptName + "Place") { this, new OpacityGroup { Alpha = 0, Interactable = false, BlocksTouches = false }, push };
        place.Size = new(width, height);
        return place;
    }

    OpacityGroup Group => Get<OpacityGroup>()!;

    public void Hide() => Show(false);

    void Show(bool isShown)
    {
        (Group.Interactable, Group.BlocksTouches) = (isShown, isShown);
        Group.FadeTo(isShown ? 1 : 0, FadeSeconds);
    }

    /// <summary>The clock runs: from now on it can be used.</summary>
    public void UpdateButton()
    {
        if (!IsUnlocked || !IsPowerupAvailable)
            return;
        push.Interactable = true;
        cost.Text = IsFree ? Localization.Localize("free_upper", "FREE") : LocalNumbers.Show(econ.cost);
        price.Find(Currency.Gems.Icon)!.Active = !IsFree;
        Show(true);
        if (IsNew)
            Teach();
    }

    /// <summary>At one moment of each question it says that it is there.</summary>
    public void Remind(int secondsLeft)
    {
        if (secondsLeft == econ.reminderTimeRemaining && push.Interactable && Group.Interactable)
            push.Object.PunchScale(Swell, SwellSeconds, vibrato: 2);
    }

    void OnButtonClick()
    {
        if (Controller.currentGame is not { currentGameplayState.IsTiming: true })
            return;
        if (!IsFree && !Currency.Gems.TryCharge(econ.cost, Controller.SourceOr(Source)))
        {
            GameStoreManager.ShowStore(StoreCategory.Gems, point: TrackerPurchasePoints.Category_Select_store);
            return;
        }
        push.Interactable = false;
        Use();
    }

    /// <summary>The clock waits until the player has read what it does.</summary>
    void Teach()
    {
        Preferences.SetInt(pref_ftux_shown_key, 1);
        PreferenceSaver.SavePlayerPrefs();
        var state = Controller.currentGame!.currentGameplayState;
        state.StopClock();
        Popups.Open(new QuizmoorPowerupTutorialWindow { Text = GetTutorialText(), Icon = IconName ?? "wand", Closed = () =>
        {
            state.StartClock();
            OnButtonClick();
        } });
    }
}
