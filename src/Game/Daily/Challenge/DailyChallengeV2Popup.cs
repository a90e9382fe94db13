/*
 * Lets the player pick a day of the month and start one of its two challenges. View builds the
 * calendar and two empty places; the calendar's callback fills the one for the challenges, and
 * ShowMonth the one for the month's animal. New data sets the calendar to today and rebuilds the
 * month. Play closes the popup only when the manager has accepted the challenge.
 */
using static Game.Look;

namespace Game;

/// <summary>The month's days with their stars, the two challenges of the chosen one, and how near the month's animal is.</summary>
public sealed class DailyChallengeV2Popup : Popup
{
    const float Width = 1000, Inner = Width - 2 * CardPadding, Gap = 24, TipDelay = 1.5f;

    DailyChallengeCalendarDisplay calendar = null!;
    SceneObject phases = null!, month = null!;

    static DailyChallengeManager? Manager => DailyChallengeManager.Instance;

    protected override SceneObject View()
    {
        // The choice of a day isn't handed on: ShowPhases asks the calendar itself for the chosen
        // one.
        calendar = new(_ => ShowPhases());
        phases = InRow(Gap);
        month = new("MonthPlace") { new Column() };
        var help = Disc("Help", "question-mark", 42);
        help.Clicked = () => Popups.OpenNext(new Message
        {
            Title = Localization.Localize("daily_challenge_upper", "DAILY CHALLENGE"),
            Text = Localization.Localize("daily_challenge_help", "Each day brings a morning and an evening challenge.\n\nFirst solve the row with the Sun or Moon to collect it. Each other answer moves it on, and at the row's end it gets away!\n\nStars bring you new animals."),
        });
        help.Object.Add(new LayoutItem { Ignored = true });
        return FoldedCard(Width,
            [Heading(Localization.Localize("daily_challenge_upper", "DAILY CHALLENGE"), 74, name: "title"), CalendarDisplay.View(calendar, Inner, canTurn: false)],
            [phases, month],
            help.Object.At(80, -84, Anchors.TopLeft),
            Closer(Close));
    }

    protected override void OnCreated()
    {
        // The method's name is what gets registered, so renaming the method changes what is
        // listened for.
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnDailyChallengeDataReady));
        ShowMonth();
    }

    /// <summary>Who is done for now may not know that earlier days can still be played.</summary>
    protected override void OnStarted()
    {
        // A missing manager gives null as well, so the tip needs both a manager and a result for
        // the present challenge.
        if (Manager?.History[DailyChallenge.Now] == null)
            return;
        var today = DailyChallenge.Today;
        // Goes back from yesterday to the 1st and takes the latest day short of full stars, a
        // challenge never completed counting as 0. On the 3rd it looks at the 2nd, then the 1st;
        // on the 1st the range is empty. When nothing is found the result is the default date,
        // which the next check rules out.
        var missed = Enumerable.Range(1, today.Day - 1).Select(back => today.AddDays(-back)).FirstOrDefault(day => new[] { true, false }.Sum(isMorning => Manager.History[new(day, isMorning)] ?? 0) < 2 * DailyChallengeEconomy.MostStars);
        if (missed != default)
            After(TipDelay, () => DynamicToolTip.Show(calendar.CellOf(missed)!.Object, Localization.Localize("tap_to_replay_previous_challenges", "Tap to replay previous challenges!")));
    }

    /// <summary>The server knew more, or another day has begun.</summary>
    void OnDailyChallengeDataReady(Notification notification)
    {
        var today = DailyChallenge.Today;
        calendar.Setup(today.Month, today.Year, selectToday: true);
        ShowMonth();
    }

    /// <summary>
    /// Reached only through the calendar's callback, so the row stays empty until that comes. The
    /// old pair is destroyed first, or each choice would add two more.
    /// </summary>
    void ShowPhases()
    {
        phases.DestroyChildren();
        foreach (var isMorning in new[] { true, false })
            phases.Add(DailyChallengePhase.View(new(calendar.Chosen, isMorning), (Inner - Gap) / 2, Play));
    }

    /// <summary>
    /// Built anew each time, since both the animal and the stars may differ. Without a manager the
    /// place is left empty.
    /// </summary>
    void ShowMonth()
    {
        month.DestroyChildren();
        if (Manager is not { } manager)
            return;
        var today = DailyChallenge.Today;
        var goal = ZooGoal.View(manager.TileOf(today), manager.History.StarsIn(today), manager.RequiredMonthlyStars, Inner);
        goal.Name = "Animals";
        goal.Add(new PushButton { Clicked = () => LeadTo(new ZooTilesPopup(), () => new DailyChallengeV2Popup()) });
        goal.Add(new ButtonSound());
        month.Add(goal);
    }

    /// <summary>The month may have changed while the popup was up.</summary>
    void Play(DailyChallenge challenge)
    {
        var today = DailyChallenge.Today;
        // The calendar may still show a month that is over. Its challenge isn't started then; the
        // calendar moves to today and the popup stays open for a new choice.
        if ((challenge.Day.Year, challenge.Day.Month) != (today.Year, today.Month))
            calendar.Setup(today.Month, today.Year, selectToday: true);
        else if (Manager!.Play(challenge, TrackerPurchasePoints.Menu_DailyChallengeRetry_OOC))
            Close();
    }
}
