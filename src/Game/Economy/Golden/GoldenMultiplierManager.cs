namespace Game;

/// <summary>
/// Golden currency invested to earn more of it. While this is on, what runs of words earn is collected in the level, multiplied at its end, and paid
/// then. The player buys the multiplier in steps that become dearer.
/// </summary>
public sealed class GoldenMultiplierManager : Feature
{
    const string Updated = "OnGoldenMultiplierUpdate";
    const int InviteFrom = 50, MostSteps = 992;
    const string ToldAt = "multiplierToldAt";

    bool hasShownTooltipThisLevel;

    public static GoldenMultiplierManager? Instance => Features.Get<GoldenMultiplierManager>();

    public override bool IsOn => App.Meta.SupportsGoldenMultiplierManager() && App.getGameEcon.gm_enabled;

    /// <summary>Paid at the end of the last level.</summary>
    public int GetCurrentLevelCompleteBonus { get; private set; }

    /// <summary>What the player has bought.</summary>
    public float currentMultiplier
    {
        get => App.Player.Properties.GoldenMultiplier is >= 0 and var bought ? bought : App.getGameEcon.gm_defaultMultiplier;
        internal set => App.Player.Properties.GoldenMultiplier = value;
    }

    public bool IsMaxGoldenMultiplier => currentMultiplier >= App.getGameEcon.gm_maxGoldenMultiplier;

    float NextMultiplier => Rounded(currentMultiplier + App.getGameEcon.gm_multiplierIncrement);

    /// <summary>With all that boosts it for now.</summary>
    public float GetTotalMultipliers() => Rounded(currentMultiplier + GoldenBoost.All.Sum(boost => Math.Max(boost.Multiplier - 1, 0)));

    /// <summary>Each step adds to the price of the one before. A multiplier between two steps, from before a change of the settings, pays for the next.</summary>
    public int GetNextCost()
    {
        var econ = App.getGameEcon;
        var (cost, multiplier) = (econ.gm_defaultMultiplierCost, Rounded(econ.gm_defaultMultiplier));
        for (var step = 0; step < MostSteps; step++)
        {
            cost = MathF.Round(cost + MathF.Pow(multiplier, econ.gm_costIncrementCoefficient));
            if (multiplier >= Rounded(currentMultiplier))
                return int.CreateSaturating(cost);
            multiplier = Rounded(multiplier + econ.gm_multiplierIncrement);
        }
        return (int)econ.gm_defaultMultiplierCost;
    }

    /// <summary>Buys the next step; false when it costs more than there is.</summary>
    public bool PurchaseMultiplier()
    {
        var (cost, next) = (GetNextCost(), NextMultiplier);
        if (!Currency.Golden.TryCharge(cost, "Golden Multiplier"))
            return false;
        App.Tracker.track(Events.GOLDEN_CURRENCY_SPENT, new()
        {
            ["Amount Spent"] = cost, ["Source"] = "Golden Multiplier", ["Multiplier Purchased"] = $"multiplier {next}",
        });
        currentMultiplier = next;
        App.Player.Properties.Save(writePrefs: true);
        Announce();
        LeaguesManager.DAO?.UpdateMyProfileInfo(true);
        return true;
    }

    public override bool PaysStreaksAtEnd => true;

    /// <summary>Invites players who earn well and have never bought a step.</summary>
    public override void OnStreakEarned(GameLevel level)
    {
        if (level.goldenStreaks < InviteFrom || hasShownTooltipThisLevel || currentMultiplier != App.getGameEcon.gm_defaultMultiplier)
            return;
        hasShownTooltipThisLevel = true;
        Popups.Open(new GoldenMultiplierFlyout());
    }

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        tracked["Golden Multiplier"] = currentMultiplier;
        tracked["Total Multiplier"] = GetTotalMultipliers();
    }

    public override void AddTo(LevelScreen screen)
    {
        var badge = GoldenMultiplierBadge.View();
        badge.Pivot = new(1, 0.5f);
        screen.AddRow(badge, Anchors.TopRight, -48, height: 90, wideHeight: 116);
    }

    public override void OnBoardLoaded(GameLevel level)
    {
        hasShownTooltipThisLevel = false;
        Announce();
    }

    public override void OnLevelCompleted(PlayedLevel played)
    {
        if (played is not GameLevel level)
            return;
        var earned = level.goldenStreaks;
        GetCurrentLevelCompleteBonus = (int)MathF.Round(GetTotalMultipliers() * earned);
        if (GetCurrentLevelCompleteBonus == 0)
            return;
        var details = new Dictionary<string, object> { ["Base Award"] = earned, ["Golden Multiplier Bonus"] = GetCurrentLevelCompleteBonus - earned };
        foreach (var boost in GoldenBoost.All)
            details[boost.TrackedAs] = (boost.Multiplier - 1) * earned;
        GoldenApplesManager.AwardApple(GetCurrentLevelCompleteBonus, "Gameplay", "Golden Multiplier", isBoosted: false, details: details);
        if (CanBegin && PlayMode.IsNormal && Preferences.GetInt(ToldAt) == 0)
            Preferences.SetInt(ToldAt, App.Player.level);
    }

    public override IEnumerable<LevelResult> Results =>
        [LevelResult.Gain(Currency.Golden, GetCurrentLevelCompleteBonus) with { Multiplied = (GetCurrentLevelCompleteBonus - WordStreak.GoldenFromStreak, GetTotalMultipliers()) }];

    /// <summary>Told once, after the level that has brought enough for the first step.</summary>
    public override string? Novelty => PlayMode.IsNormal && App.Player.level == Preferences.GetInt(ToldAt)
        ? Localization.Localize("novelty_multiplier", "New: invest golden apples, and streaks bring you more!") : null;

    /// <summary>The player could buy the first step, and never has.</summary>
    public bool CanBegin => currentMultiplier == App.getGameEcon.gm_defaultMultiplier && Currency.Golden.Balance >= GetNextCost();

    void Announce() => NotificationCenter.DefaultCenter.PostNotification(this, Updated);

    static float Rounded(float multiplier) => MathF.Round(multiplier, 1);
}
