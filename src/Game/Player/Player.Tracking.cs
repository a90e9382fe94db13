/*
 * Builds the property sets for two analytics events, one for rewards other than coins and one for
 * free coins, and hands them to App.Tracker. Both paths fill in their fixed properties first and
 * then merge the caller's extras through AddMissing, so an extra can't replace a fixed one. Each
 * path ends with a line in a QA trace.
 */
namespace Game;

public abstract partial class Player
{
    /// <summary>Reports a reward that isn't coins.</summary>
    public void TrackNonCoinReward(string source, string subSource, string rewardType = "", string rewardAmount = "", Dictionary<string, object>? additionalParams = null)
    {
        var properties = new Dictionary<string, object> { ["Source"] = source };
        AddGiven(properties, "Sub Source", subSource);
        AddGiven(properties, "Amount", rewardAmount);
        AddGiven(properties, "Type", rewardType);
        AddMissing(properties, additionalParams);
        App.Tracker.track(Events.WG_NON_COIN_AWARD, properties);
        QAHACK_NonCoinsAwardTrace.Add($"{source} {subSource} :\n\t {rewardType} + {rewardAmount}");
    }

    void TrackFreeCoins(CurrencyChange change)
    {
        var (source, subSource) = (change.Source, change.SubSource);
        if (NotFreeCoinSources.Contains(source))
            return;
        var properties = new Dictionary<string, object> { ["Source"] = source };
        AddGiven(properties, "Sub Source", subSource);
        properties["Amount Collected"] = change.Amount;
        // Read live from Currency, while the amount and the previous balance come from the change;
        // the three agree only when this runs after the change is booked and before another.
        properties["Current Coins"] = Currency.Coins.Balance;
        properties["Previous Balance"] = change.Before;
        if (App.Meta.DailyChallengeSupported())
            properties["Daily Challenge"] = PlayMode.IsDailyChallenge;
        AddMissing(properties, change.Details);
        Log.Info("Attempting to track free coins!\n" + PrettyPrint.printJSON(properties));
        App.Tracker.track(Events.WG_FREE_COINS, properties);
        QAHACK_FreeCoinsTrace.Add($"{source} {subSource} :\n\t {change.Before} + {change.Amount}");
    }

    static void AddGiven(Dictionary<string, object> properties, string name, string value)
    {
        if (value.Length > 0)
            properties[name] = value;
    }

    /// <summary>
    /// Null counts as no extras. An empty sub source sets no "Sub Source", so one among the extras
    /// gets in, while a "Source" there is dropped.
    /// </summary>
    static void AddMissing(Dictionary<string, object> properties, Dictionary<string, object>? further)
    {
        foreach (var (name, value) in further ?? [])
            properties.TryAdd(name, value);
    }
}
