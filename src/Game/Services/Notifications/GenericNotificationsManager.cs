/*
 * Plans the local notifications that call a player back: a free hint after a long absence, a
 * welcome hint, an answer of the current level, and a call back from an ad. Server knobs, read at
 * start and at each sync, set switches, delays and pictures. Level events lead to RemindOfHints
 * and RemindOfAnswer, and what these plan ends in Post, which checks the switches and the player's
 * permission. The data sent along uses the keys of DeeplinkPayload, so that a tap is followed like
 * a link. It also opens the event or lobby button that a link names.
 */
using System.Collections;

namespace Game;

/// <summary>Reminds a player who is away of what waits in the game. The server may switch off each kind, and move its time.</summary>
public sealed class GenericNotificationsManager : Feature
{
    const int TrialSeconds = 8;
    /// <summary>
    /// AnswerDue keeps the time at which the last answer was to be shown, not the time at which it
    /// was planned.
    /// </summary>
    const string WelcomeSent = "1_hour_engagement_notif", AnswerDue = "last_level_answer_time";

    static readonly TimeSpan adPause = TimeSpan.FromMinutes(5), answersApart = TimeSpan.FromDays(1);

    static readonly (string Knob, NotificationType Type)[] switches =
    [
        ("free_hint_48_enable", NotificationType.FREE_HINT_48),
        ("free_hint_1_enable", NotificationType.FREE_HINT_1),
        ("daily_bonus_enable", NotificationType.BONUS_CREDITS),
        ("post_ad_enable", NotificationType.POST_AD),
        ("level_answer_enabled", NotificationType.LEVEL_ANSWER),
        ("dc_morning_reminder_enable", NotificationType.DC_REMINDER_M),
        ("dc_evening_reminder_enable", NotificationType.DC_REMINDER_E),
    ];

    /// <summary>
    /// What holds until the server's knobs are read, or when they have no section for the title:
    /// both free hints are off and the other kinds are on.
    /// </summary>
    readonly HashSet<NotificationType> enabled =
    [
        NotificationType.BONUS_CREDITS, NotificationType.POST_AD, NotificationType.LEVEL_ANSWER, NotificationType.DC_REMINDER_M, NotificationType.DC_REMINDER_E,
    ];

    int welcomeHours = 1, absenceHours = 48, answerHours = 1;
    string welcomePicture = "", levelPictures = "", adPicture = "";

    /// <summary>All come within seconds, for the debug panel.</summary>
    bool isTrial;

    /// <summary>Goes with the reminder of the daily bonus.</summary>
    public string BonusPicture { get; private set; } = "";

    public static GenericNotificationsManager? Instance => Features.Get<GenericNotificationsManager>();

    public override void OnAppStarted()
    {
        (BonusPicture, adPicture) = (App.Meta.NotifImgUrlDailyBonus, App.Meta.NotifImgUrlPostAd);
        // Comes after the pictures are set, since they are the fallback for knobs that name none.
        ReadFromKnobs();
    }

    public override void OnServerSync() => ReadFromKnobs();

    void ReadFromKnobs()
    {
        // Older titles have theirs under the first one's name.
        var titles = App.Storage.getKnobs()?.getGenericNotifications();
        // Without a section all settings stay as they are. Likewise each number or picture below
        // falls back to its present value, so a knob that vanishes in a later sync keeps what was
        // last read.
        if ((titles?[$"{App.Game}_notifications".ToLowerInvariant()] ?? titles?["tandrel_notifications"]) is not IDictionary found)
            return;
        var knobs = new JsonDictionary(found);
        foreach (var (knob, type) in switches)
            if (knobs.getBool(knob))
                enabled.Add(type);
            else
            {
                enabled.Remove(type);
                // A reminder planned while the kind was still on must not come after the server
                // has switched it off.
                LocalNotificationsPlugin.KillNotification(type);
            }
        (welcomeHours, absenceHours) = (knobs.getInt("engagement_1", welcomeHours), knobs.getInt("engagement_2", absenceHours));
        answerHours = knobs.getInt("level_answer_hours", answerHours);
        (welcomePicture, levelPictures) = (knobs.getString("engagement_image", welcomePicture), knobs.getString("level_image_url", levelPictures));
        (BonusPicture, adPicture) = (knobs.getString("daily_bonus_image", BonusPicture), knobs.getString("post_ad_image", adPicture));
    }

    /// <summary>A word of the level that no reminder has told yet; empty when there is none.</summary>
    string laterAnswer = "";

    /// <summary>
    /// Uses the second open word, as the first one is already told by the LEVEL_ANSWER reminder.
    /// </summary>
    public override IEnumerable<NewPlayerReminder> NewPlayerReminders(DateTime leaving) => laterAnswer.Length > 0
        ? [new("levelcomplete_answer", 1, AnswerText(laterAnswer)) { Title = AnswerTitle, IsForNextDay = true, Link = ("scene", 1) }]
        : [];

    /// <summary>For the debug panel.</summary>
    public void SendAll()
    {
        // Stays set while the other features plan theirs, so that those which go through Post are
        // hurried too.
        isTrial = true;
        RemindOfHints();
        RemindOfAnswer();
        SendPostAdNotification();
        Features.Tell(feature => feature.PlanReminders());
        isTrial = false;
    }

    public override string? Follow(DeeplinkPayload link)
    {
        if (link.Opens.Length > 0)
            GoOnHere(() => Open(link.Opens));
        // Null keeps the analytics label that the link has so far.
        return null;
    }

    static void Open(string name)
    {
        // A live event on show goes before a lobby button of the same name. If neither can be
        // opened now, nothing happens.
        if (Features.All<LiveEvent>().FirstOrDefault(live => live.Type == name && live.IsShown) is { } running)
            running.Open();
        else if (Features.Collect(feature => feature.LobbyButtons).Find(button => button.Name == name && !button.IsAbsent && button.IsOpen && !button.LacksInternet) is { } button)
            button.Open();
    }

    public override void OnLevelBegun(PlayedLevel level)
    {
        if (!PlayMode.IsNormal)
            return;
        RemindOfHints();
        RemindOfAnswer();
    }

    /// <summary>
    /// The word is passed on because its row may not count as shown yet, and it would otherwise be
    /// told as an open answer.
    /// </summary>
    public override void OnWord(string word, bool isExtra, bool byHints) => RemindOfAnswer(word);

    /// <summary>
    /// A hint can change which rows are still open, so the word to tell is chosen again.
    /// </summary>
    public override void OnHint(HintUse hint) => RemindOfAnswer();

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!PlayMode.IsNormal)
            return;
        // The level's words are no secret any more, so neither the planned reminder nor the one
        // for the next day may tell them.
        laterAnswer = "";
        LocalNotificationsPlugin.KillNotification(NotificationType.LEVEL_ANSWER);
    }

    /// <summary>The player follows an ad, away from the game.</summary>
    public void SendPostAdNotification() =>
        Post(NotificationType.POST_AD, DateTimeCheat.UtcNow + adPause, Localization.Localize("reminder_ad_upper", "YOU'RE ALMOST THERE"),
            Localization.Localize("reminder_ad", "Come back to finish the level!"), ToLevel("postad"), adPicture);

    /// <summary>One after a long absence, which each level puts off, and one in all for a new player.</summary>
    void RemindOfHints()
    {
        // The delay runs from the start of this level. The picture belongs to the level: the
        // prefix "p/" at level 12 gives "p/12.png", and without a prefix there is none.
        Post(NotificationType.FREE_HINT_48, In(absenceHours), "", Localization.Localize("reminder_hint", "Almost there! Here’s a FREE Hint to keep you going!"),
            ToLevel("free_hint_reengage", withHint: true), levelPictures.Length > 0 ? $"{levelPictures}{App.Meta.PlayerLevel}.png" : "");
        if (SecretPreferences.GetBool(WelcomeSent) && !isTrial)
            return;
        var isPosted = Post(NotificationType.FREE_HINT_1, In(welcomeHours), Localization.Localize("reminder_welcome", "Free Welcome Hint to help you get started"),
            Localization.Localize("reminder_good_luck", "Good luck!"), ToLevel("free_hint_first", withHint: true), welcomePicture);
        // Noted only once Post has accepted it. While the kind is switched off or notifications
        // are disabled, the welcome hint stays owed and is tried again at the next level.
        if (isPosted)
            SecretPreferences.SetBool(WelcomeSent, true);
    }

    /// <summary>At most one a day is shown, and never that of a word already found.</summary>
    /// <param name="found">On its way to its row.</param>
    void RemindOfAnswer(string found = "")
    {
        if (!PlayMode.IsNormal)
            return;
        // RemindOf does this too, but it isn't reached when no open word is left, and the old
        // reminder has to go then as well.
        LocalNotificationsPlugin.KillNotification(NotificationType.LEVEL_ANSWER);
        // The first two words still open, in the order of the rows; without a board there are
        // none.
        var open = AnswerBoard.instance?.getLines.Where(row => !row.isShown && row.answer != found).Select(row => row.answer).Take(2).ToArray() ?? [];
        // With A, B and C open, A goes into the reminder and B is kept for the next day. With only
        // A open nothing is kept.
        laterAnswer = open.Length > 1 ? open[1] : "";
        if (open is [var word, ..])
            RemindOf(word);
    }

    /// <summary>Tells a word of the level later, in place of one that was to be told.</summary>
    public void RemindOf(string answer)
    {
        LocalNotificationsPlugin.KillNotification(NotificationType.LEVEL_ANSWER);
        var (now, last) = (DateTimeCheat.UtcNow, DateReader.Parse(Preferences.GetText(AnswerDue), DateTime.MinValue));
        // While the last due time lies ahead, the reminder is replaced and moves on; once it has
        // passed, a day must go by. With a delay of 1 hour, one planned at 10:00 is due at 11:00.
        // A word found at 10:30 moves it to 11:30. At 12:00 nothing is planned, and from 11:30 on
        // the next day it is possible again.
        if (now > last && now - last < answersApart)
            return;
        // The due time is stored only if the reminder was accepted, so a refused one doesn't use
        // up the day.
        if (Post(NotificationType.LEVEL_ANSWER, In(answerHours), AnswerTitle, AnswerText(answer), ToLevel("levelcomplete_answer")))
            Preferences.SetText(AnswerDue, $"{In(answerHours):yyyy-MM-dd HH:mm:ss}");
    }

    static string AnswerTitle => Localization.Localize("reminder_answer_upper", "HERE'S A HINT");

    /// <summary>
    /// Translations may use {0} for the level and {1} for the word; a higher number would make
    /// Format throw.
    /// </summary>
    static string AnswerText(string word) => string.Format(Localization.Localize("reminder_answer", "Clear level {0}, the answer is {1}!"), App.Meta.PlayerLevel, word);

    /// <summary>Unless the player or the server doesn't want it.</summary>
    public bool Post(NotificationType type, DateTime when, string title, string message, Dictionary<string, object> tapped, string picture = "",
        NotificationInterval interval = NotificationInterval.NO_INTERVAL)
    {
        // A trial gets past the server's switches but not past the player's own setting. False
        // tells callers to record nothing as sent.
        if (!enabled.Contains(type) && !isTrial || !LocalNotificationsPlugin.IsNotificationEnabled)
            return false;
        // The interval goes too, so that a trial of a repeating reminder comes only once.
        if (isTrial)
            (when, interval) = (DateTimeCheat.UtcNow.AddSeconds(TrialSeconds), NotificationInterval.NO_INTERVAL);
        LocalNotificationsPlugin.PostNotification(type, when, message, title, tapped, interval, picture);
        return true;
    }

    static DateTime In(int hours) => DateTimeCheat.UtcNow.AddHours(hours);

    static Dictionary<string, object> ToLevel(string name, bool withHint = false)
    {
        // "scene" makes the tap lead into the game, and the name reaches analytics as the
        // notification's type.
        var tapped = new Dictionary<string, object> { ["scene"] = 1, ["notification_type"] = name };
        // The hint is granted on the tap, not now: the app's own notification data counts as
        // trusted, which HasHint demands.
        if (withHint)
            tapped["hint"] = 1;
        return tapped;
    }
}
