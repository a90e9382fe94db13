namespace Game;

public partial class MetaGameBehavior
{
    const string NotTracked = "Not Tracked";

    public virtual void AppendUserProperties(ref Dictionary<string, object> properties) { }
    public virtual void AppendCommonEventProperties(ref Dictionary<string, object> properties) { }
    public virtual void AddSessionEndProperties(ref Dictionary<string, object> properties) => TheLibraryLogic.TrackSessionEnd(ref properties);

    public virtual void TrackCreditsSpent(decimal amount, string source, decimal previousBalance, IReadOnlyDictionary<string, object>? extraParams = null)
    {
        if (source == NotTracked)
            return;

        var properties = new Dictionary<string, object>
        {
            ["Source"] = source,
            ["Coins Spent"] = amount,
            ["Current Coins"] = App.Player.credits,
            ["Previous Balance"] = previousBalance,
            ["Current Lvl"] = GetLevelForTracking(),
            ["Current Lvl Name"] = GetLevelNameForTracking(),
        };
        if (LightningWordsHandler.Instance is { } words)
            properties["Lightning Words"] = words.IsCoinSpentDuringLightningWord();
        if (LightningLevelsEventHandler.Instance != null)
            properties["Lightning Levels"] = true;
        if (DailyChallengeSupported())
            properties["Daily Challenge"] = DailyChallengeManager.IsPlaying;
        if (supportsCategoryLevelPacks)
            properties["Categories"] = CategoryPacksManager.IsPlaying ? "True" : "False";
        if (supportsAlphabet && Alphabet2Manager.IsAvailable)
            properties["Alphabet Tile Available "] = Alphabet2Manager.Instance?.GetCurrentCollectionLetter is { Length: > 0 };
        if (supportsCategoryLevelPacks && source == "Category Level Pack")
            properties["Category Level Pack Purchased"] = CategoryPacksManager.Instance?.PackNewlyPurchased ?? 0;
        if (KeyToRichesEventHandler.Instance is { } riches)
            properties["Key Level"] = riches.IsKeyLevel;
        foreach (var (key, value) in extraParams ?? new Dictionary<string, object>())
            properties.TryAdd(key, value);
        App.Tracker.track("Coins Spent", properties);
    }

    public virtual void TrackGemsSpent(int amount, string source, int previousBalance)
    {
        if (source == NotTracked)
            return;
        App.Tracker.track("Gems Spent", new()
        {
            ["Source"] = source,
            ["Gems Spent"] = amount,
            ["Current Gems"] = App.Player.gems,
            ["Previous Balance"] = previousBalance,
        });
    }
}
