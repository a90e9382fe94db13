/*
 * Opens one question a day and reminds the player of it. The saved date decides everything:
 * IsEligible compares it with today, and the lobby button, the popup and the reminder all follow
 * from that. Play saves the date before it starts the mode and loads the game scene.
 */
using Game;

namespace Quizmoor;

/// <summary>A question a day for all players above the first levels, with a second one for who is right.</summary>
public sealed class QuizmoorQuestionOfTheDayManager : Feature
{
    const string LastDay = "qzt_qotd_status";
    const int ReminderHour = 16;

    static int UnlockLevel => QuizmoorEcon.Current.qotdUnlockLevel;

    public static QuizmoorQuestionOfTheDayManager Instance => Features.Get<QuizmoorQuestionOfTheDayManager>()!;

    /// <summary>
    /// A negative unlock level turns the whole feature off.
    /// </summary>
    public override bool IsOn => UnlockLevel >= 0;

    static DateTime LastFinished => DateReader.Parse(Preferences.GetText(LastDay), default);

    /// <summary>The day is used up with its beginning, so that nobody starts anew to answer better.</summary>
    public bool IsEligible => App.Meta.PlayerLevel >= UnlockLevel && LastFinished.Date != DateTimeCheat.Today;

    /// <summary>
    /// The button has news while the question is open. Once it is played, a countdown to midnight
    /// takes its place; below the unlock level there is neither.
    /// </summary>
    public override IEnumerable<LobbyButton> LobbyButtons => [new("QuestionOfTheDay", "calendar", "question_of_the_day", "Question of the Day", () => Popups.Open(new QuizmoorQotdPopup()))
    {
        Place = LobbyPlace.Left,
        UnlockLevel = UnlockLevel,
        HasNews = () => IsEligible,
        Note = () => IsEligible || App.Meta.PlayerLevel < UnlockLevel ? null : Countdown.Short(DateTimeCheat.Today.AddDays(1) - DateTimeCheat.Now),
    }];

    public void Play()
    {
        Preferences.SetText(LastDay, DateTimeCheat.Today.ToString("yyyy-MM-dd HH:mm:ss"));
        PreferenceSaver.SavePlayerPrefs();
        // Planned after the date is saved: the player is no longer eligible, so the reminder moves
        // to tomorrow.
        PlanReminders();
        PlayMode.Begin(new QuestionOfTheDayMode());
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    public override void OnReady() => PlanReminders();

    public override void OnSceneLoaded(SceneType scene) => PlanReminders();

    /// <summary>In the afternoon, unless it was played before.</summary>
    public override void PlanReminders()
    {
        if (App.Meta.PlayerLevel < UnlockLevel)
            return;
        // Open at 10 o'clock, the reminder is for today at 16:00; at 17 o'clock, or after playing,
        // it is for tomorrow at 16:00.
        var day = IsEligible && DateTimeCheat.Now.Hour < ReminderHour ? DateTimeCheat.Today : DateTimeCheat.Today.AddDays(1);
        LocalNotificationsPlugin.PostNotification(NotificationType.QZT_QUESTION_OF_THE_DAY, day.AddHours(ReminderHour), Localization.Localize("reminder_qotd", "Question of the Day is now available!"),
            Localization.Localize("question_of_the_day", "Question of the Day"), new() { ["notification_type"] = "Question of the Day", ["opens"] = "QuestionOfTheDay" });
    }
}
