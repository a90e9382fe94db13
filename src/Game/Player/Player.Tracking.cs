using Pets;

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
        App.Tracker.track("NonCoin Award", properties);
        if (CompanyDevices.CompanyDevice())
            QAHACK_NonCoinsAwardTrace.Add($"{source} {subSource} :\n\t {rewardType} + {rewardAmount}");
    }

    void TrackFreeCoins(decimal amount, string source, string subSource, Dictionary<string, object>? externalParams)
    {
        if (NotFreeCreditSources.Contains(source))
            return;
        var properties = new Dictionary<string, object> { ["Source"] = source };
        AddGiven(properties, "Sub Source", subSource);
        properties["Amount Collected"] = amount;
        properties["Current Coins"] = _credits;
        properties["Previous Balance"] = prevBalance;
        if (App.Meta.DailyChallengeSupported())
            properties["Daily Challenge"] = GameController.IsDailyChallenge;
        AddMissing(properties, externalParams);
        Log.Info("Attempting to track free coins!\n" + PrettyPrint.printJSON(properties));
        App.Tracker.track("Free Coins", properties);
        if (CompanyDevices.CompanyDevice())
            QAHACK_FreeCoinsTrace.Add($"{source} {subSource} :\n\t {prevBalance} + {amount}");
    }

    void TrackPetReward(string type, string balanceName, int amount, int before, int now, string source, string subSource)
    {
        if (source.Length == 0)
            return;
        TrackNonCoinReward(source, subSource, type, amount.ToString(), new()
        {
            ["Previous " + balanceName] = before,
            ["Current " + balanceName] = now,
            ["Daily Challenge"] = GameController.IsDailyChallenge,
        });
    }

    static void TrackSpent(Tracking_FoodSpent? feeding)
    {
        if (feeding == null)
            return;
        App.Tracker.track("Food Spent", new()
        {
            ["Amount Spent"] = feeding.AmountSpent,
            ["Pet Fed"] = feeding.Pet.Info.Name.ToString(),
            ["Previous Food"] = feeding.PreviousFood,
            ["Current Food"] = feeding.CurrentFood,
        });
    }

    void TrackSpent(Tracking_PotionsSpent? payment)
    {
        if (payment == null)
            return;
        var properties = new Dictionary<string, object>
        {
            ["Amount Spent"] = payment.ActualPayment,
            ["Pet"] = payment.Pet.Info.Name.ToString(),
            ["Level Up"] = payment.LeveledUp,
            ["Previous Potions"] = payment.ActualPayment + _potions,
            ["Current Potions"] = _potions,
        };
        if (!payment.LeveledUp)
            properties["Potions Needed"] = payment.AmountLackingoLevelUp;
        App.Tracker.track("Potions Spent", properties);
    }

    static void AddGiven(Dictionary<string, object> properties, string name, string value)
    {
        if (value.Length > 0)
            properties[name] = value;
    }

    static void AddMissing(Dictionary<string, object> properties, Dictionary<string, object>? further)
    {
        foreach (var (name, value) in further ?? [])
            properties.TryAdd(name, value);
    }
}
