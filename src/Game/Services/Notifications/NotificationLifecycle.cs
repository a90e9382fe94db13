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
        if (Features.Get<LeaguesManager>() != null)
            Send(noon.AddHours(6), "soc_pnl", Localization.Localize("reminder_clubs", "Which one of your friends is playing? Join a Club to find out!"));
    }

    static void PlanGifts(DateTime from)
    {
        if (Currency.Coins.Balance < Gift)
            Send(from.AddHours(2), "coins_sml_pnl", string.Format(Localization.Localize("reminder_gift", "You’ve been gifted {0} Coins! Come back and PLAY!"), Gift), credits: Gift);
        var time = from.AddHours(4);
        foreach (var running in Features.All<LiveEvent>())
            if (running.Run is { masterEnable: true } run && run.timeStart <= Utc(time) && Utc(time) <= run.timeEnd
                && Describe(running.Type) is var (name, text))
                Send(time, name, text);
    }

    static (string Name, string Text)? Describe(string type) => type switch
    {
        "WildWordWeekend" => ("wild_wknd_pnl", Localization.Localize("reminder_wild_weekend", "Wild Word Weekend is available. Beat levels to earn a big prize!")),
        "LevelChallenge" => ("level_ch_pnl", Localization.Localize("reminder_level_challenge", "A special Level Challenge event is now active!")),
        "WordHunt" => ("word_hnt_pnl", Localization.Localize("reminder_word_hunt", "The monthly Word Hunt event is now available! Come play!")),
        "ExtraChapterRewards" => ("extra_chp_pnl",
            Localization.Localize("reminder_chapter_rewards", "Extra Chapter Rewards are now available! Earn DOUBLE the coins for every Chapter completed!")),
        _ => null,
    };

    static DateTime Utc(DateTime local) => local - (DateTimeCheat.Now - DateTimeCheat.UtcNow);

    static void Send(DateTime when, string name, string message, int credits = 0, NotificationType type = NotificationType.LIFECYCLE_COND)
    {
        var tapped = new Dictionary<string, object> { ["notification_type"] = name };
        if (credits > 0)
            tapped["credits"] = credits;
        LocalNotificationsPlugin.PostNotification(type, when, message, extraData: tapped);
    }
}
