namespace Game;

/// <summary>Coins for coming back each day: ready a day after the last ones were taken.</summary>
public sealed class DailyBonusManager : Feature
{
    const string LastCollected = "wg_last_daily_bonus";

    /// <summary>The reminder's name, by which a tap on it finds back here.</summary>
    const string Reminder = "daily_reward";

    static readonly TimeSpan day = TimeSpan.FromDays(1);

    /// <summary>The popup was up in this run of the app.</summary>
    bool hasBeenSeen;

    public static DailyBonusManager? Instance => Features.Get<DailyBonusManager>();

    public override bool IsOn => App.Meta.supportsDailyLoginRewardPopup;

    static GameEcon Econ => App.getGameEcon;

    public static bool IsAvailable => App.Player.level >= Econ.dbTutorialLevel;

    /// <summary>The first bonus of all is a fixed one.</summary>
    public static bool IsFirst => App.Player.level == Econ.dbTutorialLevel;

    /// <summary>In UTC, so that journeys and summer time change nothing.</summary>
    public DateTime LastCollectTime
    {
        get => KeptTime.Last(SecretPreferences.GetTime(LastCollected));
        set
        {
            SecretPreferences.SetTime(LastCollected, value);
            App.Player.last_daily_coins = value;
            App.Player.SaveState();
        }
    }

    public DateTime Next => LastCollectTime + day;
    public bool IsReadyToCollect => IsAvailable && DateTimeCheat.UtcNow >= Next;

    /// <summary>The player opens today's box now: a good moment for what may follow it. The first of all stands alone.</summary>
    public static bool IsComing => !IsFirst && Popups.IsOpen<DailyBonusPopup>() && Instance is { IsReadyToCollect: true };

    /// <summary>Takes what the opened box holds: paid in the frame in which the day is marked as taken.</summary>
    /// <param name="forVideo">One more box, for having watched a video.</param>
    public int Collect(bool forVideo)
    {
        if (!forVideo && !IsReadyToCollect)
            return 0;
        var amount = forVideo ? VideoReward() : Reward(Currency.Coins.Balance);
        var source = forVideo ? Events.AD_SEEN_REW_VID_PA_DB : IsFirst ? "Daily Bonus Reward Tutorial" : "Daily Bonus Reward";
        if (!forVideo)
        {
            LastCollectTime = DateTimeCheat.UtcNow;
            App.Tracker.track(Events.DAILY_BONUS);
        }
        Currency.Coins.Pay(amount, source);
        if (!forVideo)
            PlanReminders();
        return amount;
    }

    public override void PlanReminders() => GenericNotificationsManager.Instance?.Post(NotificationType.BONUS_CREDITS, Next,
        Localization.Localize("reminder_bonus_upper", "DAILY BONUS IS READY"), Localization.Localize("reminder_bonus", "Your Free Coins are ready to be collected! Log in now!"),
        new() { ["notification_type"] = Reminder }, GenericNotificationsManager.Instance.BonusPicture);

    /// <summary>Richer players get more; the tiers' thresholds rise.</summary>
    public static int Reward(decimal balance)
    {
        if (IsFirst || Econ.dailyBonusTiers.Count == 0)
            return Econ.dbTutorialCr;
        var tiers = Econ.dailyBonusTiers.OrderBy(tier => tier.Key).Select(tier => tier.Value).ToList();
        var tier = tiers.FindLast(tier => LooseValue.Read(tier.threshold, 0m) <= balance) ?? tiers[0];
        return Any(tier.rewards);
    }

    static int VideoReward() => Any(Econ.dailyBonusVideoRewards);

    static int Any(List<int> rewards) => rewards.Count == 0 ? Econ.dbTutorialCr : rewards[Random.Shared.Next(rewards.Count)];

    public void Open()
    {
        hasBeenSeen = true;
        Popups.Open(new DailyBonusPopup { Bonus = this });
    }

    public override string? Follow(DeeplinkPayload link)
    {
        if (link.NotificationType == Reminder)
            GoOnHere(OpenWhenReady);
        return null;
    }

    void OpenWhenReady()
    {
        if (IsReadyToCollect && !Popups.IsOpen<DailyBonusPopup>())
            Open();
    }

    /// <summary>When today's coins are taken, once more in each run, for a video.</summary>
    public override IEnumerable<StartPopup> StartPopups =>
    [
        new(StartStep.DailyBonus, StartKind.Due, visit =>
        {
            if (!visit.IsInLevel)
                OpenWhenReady();
        }),
        new(StartStep.DailyBonus, StartKind.Request, visit =>
        {
            if (!visit.IsInLevel && IsAvailable && !IsReadyToCollect && !hasBeenSeen && Features.Any(feature => feature.HasVideo) && !Popups.IsOpen<DailyBonusPopup>())
                Open();
        }),
    ];

    public override IEnumerable<LobbyButton> LobbyButtons => [new("DailyBonus", "gift", "daily_bonus_upper", "DAILY BONUS", Open)
    {
        Place = LobbyPlace.Left,
        UnlockLevel = Econ.dbTutorialLevel,
        HasNews = () => IsReadyToCollect,
        Note = () => IsReadyToCollect ? null : Countdown.Short(Next - DateTimeCheat.UtcNow),
    }];
}
