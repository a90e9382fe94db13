/*
 * Reports coins and gems spent to the tracker and gives titles hooks to add properties of their
 * own. A spending method first drops sources marked DO_NOT_TRACK, then collects the properties and
 * sends a single event. For coins, the features and the caller's extra values are merged in before
 * sending; gems go out with the fixed properties alone.
 */
namespace Game;

public partial class MetaGameBehavior
{
    public virtual void AppendUserProperties(ref Dictionary<string, object> properties) { }
    public virtual void AppendCommonEventProperties(ref Dictionary<string, object> properties) { }
    public virtual void AddSessionEndProperties(ref Dictionary<string, object> properties)
    {
        // A lambda can't capture a ref parameter, so a local stands in; it refers to the same
        // dictionary, and what features add reaches the caller.
        var described = properties;
        Features.Tell(feature => feature.DescribeSession(described));
    }

    public virtual void TrackCoinsSpent(decimal amount, string source, decimal previousBalance, IReadOnlyDictionary<string, object>? extraParams = null)
    {
        if (source == Events.DO_NOT_TRACK)
            return;

        // The current balance is read here while the previous one is passed in, so the two differ
        // only if the coins were taken off before this call.
        var properties = new Dictionary<string, object>
        {
            ["Source"] = source,
            ["Coins Spent"] = amount,
            ["Current Coins"] = Currency.Coins.Balance,
            ["Previous Balance"] = previousBalance,
            ["Current Lvl"] = GetLevelForTracking(),
            ["Current Lvl Name"] = GetLevelNameForTracking(),
        };
        if (DailyChallengeSupported())
            properties["Daily Challenge"] = PlayMode.IsDailyChallenge;
        Features.Tell(feature => feature.DescribeSpending(source, properties));
        // Runs last and uses TryAdd, so an extra value never replaces a property that is already
        // set, such as "Source".
        foreach (var (key, value) in extraParams ?? new Dictionary<string, object>())
            properties.TryAdd(key, value);
        App.Tracker.track(Events.WG_CREDITS_SPENT, properties);
    }

    public virtual void TrackGemsSpent(int amount, string source, int previousBalance)
    {
        if (source == Events.DO_NOT_TRACK)
            return;
        App.Tracker.track(Events.WG_GEMS_SPENT, new()
        {
            ["Source"] = source,
            ["Gems Spent"] = amount,
            ["Current Gems"] = Currency.Gems.Count,
            ["Previous Balance"] = previousBalance,
        });
    }
}
