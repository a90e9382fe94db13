namespace Game;

public sealed partial class DailyChallengeManager
{
    /// <summary>When the player is told that a challenge ends: ten minutes before noon, and in the evening while there is time to play.</summary>
    static readonly TimeSpan morningEnds = new(11, 50, 0), eveningEnds = new(20, 0, 0);

    public override IEnumerable<NewPlayerReminder> NewPlayerReminders(DateTime leaving) => IsAvailable
        ? [new("daily_ch_pnl", 6, Localization.Localize("reminder_challenge", "Looking for a bigger challenge? Take on the Daily Challenge twice a day to earn EXCLUSIVE PRIZES!")) { Link = ("daily_challenge", true) }]
        : [];

    /// <summary>Who plays the daily challenge hears each day of the one that ends, unless it is done.</summary>
    public override void PlanReminders()
    {
        foreach (var (isMorning, type) in new[] { (true, NotificationType.DC_REMINDER_M), (false, NotificationType.DC_REMINDER_E) })
        {
            LocalNotificationsPlugin.KillNotification(type);
            if (!IsAvailable || App.Player.dcStars == 0)
                continue;
            var due = DateTimeCheat.Today + (isMorning ? morningEnds : eveningEnds);
            if (DateTimeCheat.Now >= due || History[new(DailyChallenge.Today, isMorning)] != null)
                due = due.AddDays(1);
            GenericNotificationsManager.Instance?.Post(type, due,
                isMorning ? Localization.Localize("reminder_morning_upper", "MORNING CHALLENGE ENDING") : Localization.Localize("reminder_evening_upper", "EVENING CHALLENGE ENDING"),
                isMorning ? Localization.Localize("reminder_morning", "Hurry, the Morning Challenge ends soon!") : Localization.Localize("reminder_evening", "The Evening Challenge is wrapping up soon!"),
                new() { ["daily_challenge"] = true, ["notification_type"] = isMorning ? "AMChallenge_ending" : "PMChallenge_ending" }, interval: NotificationInterval.DAILY);
        }
    }
}
