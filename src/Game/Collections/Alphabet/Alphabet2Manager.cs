namespace Game;

/// <summary>
/// The player's alphabet collection. Some levels hide a tile; who finds its word gets a letter. Five letters fill the box, and then find their places in the
/// words of the present collection. When every place has its letter, the collection pays, and the next one begins.
/// </summary>
public sealed partial class Alphabet2Manager : Feature
{
    /// <summary>In the order in which a full box is opened; the names are also those that are saved and sold.</summary>
    public enum Rarity { COMMON, UNCOMMON, RARE, SUPER }

    AlphabetData? data;

    public static Alphabet2Manager? Instance => Features.Get<Alphabet2Manager>();

    public override bool IsOn => App.Meta.supportsAlphabet;

    /// <summary>The player has come to the level from which there are tiles.</summary>
    public bool IsAvailable => IsOn && GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, Econ.ab_unlockLevel) && Data.HasLoaded;

    static GameEcon Econ => App.getGameEcon;
    static PlayerProperties Player => App.Player.Properties;

    public int CollectionsComplete => Player.ab_totalCollectionsComplete;
    public IReadOnlyList<string> Words => Data.WordsOf(Player.ab_currentCollectionIndex);

    /// <summary>The coins for the collection, with those that letters have brought whose place was taken.</summary>
    public decimal Reward => Econ.ab_completeCollectionReward + Player.ab_currentCollectionBonus;

    /// <summary>A collection that was begun keeps the language of its words, as long as there are any.</summary>
    AlphabetData Data
    {
        get
        {
            if (Player.ab_currentLanguage.Length == 0 || Player.ab_currentCollectionBox.Count == 0 && Player.ab_currentCollectionProgress.Count == 0)
                Player.ab_currentLanguage = App.Meta.GetCurrentLanguage();
            if (data?.Language == Player.ab_currentLanguage)
                return data;
            data = AlphabetData.Read(Player.ab_currentLanguage);
            if (!data.HasLoaded && data.Language != App.Meta.GetCurrentLanguage())
                data = AlphabetData.Read(Player.ab_currentLanguage = App.Meta.GetCurrentLanguage());
            return data;
        }
    }

    public override void OnNewPlayer()
    {
        Forget();
        (lastLevel, levelsLapsed, isCollected, lastRarity, videoLetter) = (0, 0, false, "", "");
        Loose.Clear();
        Save();
    }
}
