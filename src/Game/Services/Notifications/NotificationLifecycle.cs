/*
 * Plans notifications for a new player each time the app is paused, as long as the install is at
 * most two days old. OnPause hands Plan the current time and noon of the day after the install;
 * Plan sends the fixed reminders and leaves those that depend on coins, level and features to
 * PlanFrom. Each ends in Send, which passes it to LocalNotificationsPlugin. Times stay local until
 * the plugin turns them into UTC.
 */
namespace Game;

/// <summary>Calls new players back: what they can look forward to is planned anew whenever they leave in their first two days.</summary>
public sealed class NotificationLifecycle : Feature
{
    /// <summary>
    /// Gift is both the limit below which a player counts as poor and the sum that the tap then
    /// brings.
    /// </summary>
    const int Gift = 120, Noon = 12;

    static readonly TimeSpan firstDay = TimeSpan.FromDays(1), firstDays = TimeSpan.FromDays(2);

    /// <summary>In local time, as all times here.</summary>
    static DateTime Installed => DateTime.SpecifyKind(App.Player.created_at + DateTimeCheat.LocalOffset, DateTimeKind.Unspecified);

    public override bool IsOn => App.Meta.supportsNotificationLifecycle && App.Storage.getKnobs()?.getGameplayKnobs()?.getBool("push_notification_lifecycle") == true;

    protected override void OnPause(bool paused)
    {
        // Installed on Monday at 21:00, the second argument is Tuesday 12:00, not 24 hours after
        // the install.
        if (paused && IsOn && DateTimeCheat.Now - Installed <= firstDays)
            Plan(DateTimeCheat.Now, Installed.Date + firstDay + TimeSpan.FromHours(Noon));
    }

    /// <param name="noon">Of the second day.</param>
    static void Plan(DateTime now, DateTime noon)
    {
        var isNew = App.Player.LifetimePlays < 1;
        if (isNew && now - Installed <= firstDay)
            Send(now.AddMinutes(30), "drip1_pnl", Localization.Localize("reminder_memory", "Welcome! QUICK FACT: Playing every day can improve your memory!"), NotificationType.LIFECYCLE_DRIP);
        if (isNew)
            PlanFrom(now, isNextDay: false);
        // Past that noon its reminders would be overdue, and the plugin would show them at once,
        // since it raises negative waits to 0.
        if (now >= noon)
            return;
        Send(noon, "drip2_pnl", Localization.Localize("reminder_keep_it_up", "Keep it up! Puzzles become more challenging at higher levels!"), NotificationType.LIFECYCLE_DRIP);
        PlanFrom(noon, isNextDay: true);
    }

    static void PlanFrom(DateTime time, bool isNextDay)
    {
        // The gift takes the slot after two hours, so a teaser moves to four and the two don't
        // come together.
        var isPoor = Currency.Coins.Balance < Gift;
        if (isPoor)
            Send(time.AddHours(2), "coins_sml_pnl", string.Format(Localization.Localize("reminder_gift", "You’ve been gifted {0} Coins! Come back and PLAY!"), LocalNumbers.Show(Gift)), link: ("credits", Gift));
        if (TeaserAt(App.Player.level) is { } teaser)
            Send(time.AddHours(isPoor ? 4 : 2), $"feat_unlk{teaser.Number}_pnl", teaser.Text);
        // Features are asked in UTC, while the hours are added to the local time.
        foreach (var reminder in Features.Collect(feature => feature.NewPlayerReminders(time - DateTimeCheat.LocalOffset)))
            if (isNextDay || !reminder.IsForNextDay)
                Send(time.AddHours(reminder.Hours), reminder.Name, reminder.Text, title: reminder.Title, link: reminder.Link);
    }

    /// <summary>What opens soon, unless the player has it already or the title lacks it.</summary>
    static Teaser? TeaserAt(int level) => Features.Collect(feature => feature.LobbyButtons)
        .Find(button => button.Teaser is { } teaser && teaser.From <= level && level <= teaser.To && !button.IsAbsent && !button.IsOpen)?.Teaser;

    static void Send(DateTime when, string name, string message, NotificationType type = NotificationType.LIFECYCLE_COND, string title = "", (string Key, object Value)? link = null)
    {
        var tapped = new Dictionary<string, object> { ["notification_type"] = name };
        // The pattern fails on null, so without a link the tap carries just the name.
        if (link is var (key, value))
            tapped[key] = value;
        LocalNotificationsPlugin.PostNotification(type, when, message, title, tapped);
    }
}
