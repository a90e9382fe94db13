namespace Game;

/// <summary>Calls new players back: what they can look forward to is planned anew whenever they leave in their first two days.</summary>
public sealed class NotificationLifecycle : Feature
{
    const int Gift = 120, Noon = 12;

    static readonly TimeSpan firstDay = TimeSpan.FromDays(1), firstDays = TimeSpan.FromDays(2);

    /// <summary>In local time, as all times here.</summary>
    static DateTime Installed => DateTime.SpecifyKind(App.Player.created_at + (DateTimeCheat.Now - DateTimeCheat.UtcNow), DateTimeKind.Unspecified);

    public override bool IsOn => App.Meta.supportsNotificationLifecycle && App.Storage.getKnobs()?.getGameplayKnobs()?.getBool("push_notification_lifecycle") == true;

    protected override void OnPause(bool paused)
    {
        if (paused && IsOn && DateTimeCheat.Now - Installed <= firstDays)
            Plan(DateTimeCheat.Now, Installed.Date + firstDay + TimeSpan.FromHours(Noon));
    }

    /// <param name="noon">Of the second day.</param>
    static void Plan(DateTime now, DateTime noon)
    {
        var isNew = App.Player.LifetimePlays < 1;
        if (isNew && now - Installed <= firstDay)
            Send(now.AddMinutes(30), "drip1_pnl", Localization.Localize("reminder_memory", "Welcome! QUICK FACT: Playing every day can improve your memory!"),
                type: NotificationType.LIFECYCLE_DRIP);
        if (isNew)
            PlanGifts(now);
        if (now >= noon)
            return;
        Send(noon, "drip2_pnl", Localization.Localize("reminder_keep_it_up", "Keep it up! Puzzles become more challenging at higher levels!"),
            type: NotificationType.LIFECYCLE_DRIP);
        PlanGifts(noon);
        if (GenericNotificationsManager.Instance?.LaterAnswer is { Length: > 0 } answer)
            Send(noon.AddHours(1), "levelcomplete_answer", string.Format(Localization.Localize("reminder_answer", "Clear level {0}, the answer is {1}!"), App.Meta.PlayerLevel, answer),
                Localization.Localize("reminder_answer_upper", "HERE'S A HINT"), toLevel: true);
        if (Features.Get<LeaguesManager>() != null)
            Send(noon.AddHours(6), "soc_pnl", Localization.Localize("reminder_clubs", "Which one of your friends is playing? Join a Club to find out!"), opens: "Clubs");
    }

    static void PlanGifts(DateTime from)
    {
        var isPoor = Currency.Coins.Balance < Gift;
        if (isPoor)
            Send(from.AddHours(2), "coins_sml_pnl", string.Format(Localization.Localize("reminder_gift", "You’ve been gifted {0} Coins! Come back and PLAY!"), LocalNumbers.Show(Gift)), credits: Gift);
        if (TeaserAt(App.Player.level) is { } teaser)
            Send(from.AddHours(isPoor ? 4 : 2), $"feat_unlk{teaser.Number}_pnl", teaser.Text);
        if (DailyChallengeManager.Instance is { IsOn: true } && DailyChallengeManager.IsAvailable)
            Send(from.AddHours(6), "daily_ch_pnl", Localization.Localize("reminder_challenge", "Looking for a bigger challenge? Take on the Daily Challenge twice a day to earn EXCLUSIVE PRIZES!"),
                toChallenge: true);
        var time = from.AddHours(4);
        foreach (var running in Features.All<LiveEvent>())
            if (running.Run is { masterEnable: true } run && run.timeStart <= Utc(time) && Utc(time) <= run.timeEnd
                && running.Reminder is var (name, text))
                Send(time, name, text, opens: running.Type);
    }

    /// <summary>What opens soon, unless the player has it already or the title lacks it.</summary>
    static Teaser? TeaserAt(int level) => Features.Collect(feature => feature.LobbyButtons)
        .Find(button => button.Teaser is { } teaser && teaser.From <= level && level <= teaser.To && !button.IsAbsent && !button.IsOpen)?.Teaser;

    static DateTime Utc(DateTime local) => local - (DateTimeCheat.Now - DateTimeCheat.UtcNow);

    static void Send(DateTime when, string name, string message, string title = "", int credits = 0, bool toLevel = false, bool toChallenge = false,
        string opens = "", NotificationType type = NotificationType.LIFECYCLE_COND)
    {
        var tapped = new Dictionary<string, object> { ["notification_type"] = name };
        if (credits > 0)
            tapped["credits"] = credits;
        if (toLevel)
            tapped["scene"] = 1;
        if (toChallenge)
            tapped["daily_challenge"] = true;
        if (opens.Length > 0)
            tapped["opens"] = opens;
        LocalNotificationsPlugin.PostNotification(type, when, message, title, tapped);
    }
}
