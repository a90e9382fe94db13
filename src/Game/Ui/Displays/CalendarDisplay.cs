/*
 * Lays out one month at a time over a fixed set of day cells. Setup makes the cells that are
 * lacking, then gives each a role by its index: blank before the first, a day of the month, or
 * inactive after the last. Enabling shows the current month, the arrows go through Turn to another
 * Setup, and a tapped cell reports to OnDayClicked, which moves the selection.
 */
using System.Globalization;

namespace Game;

/// <summary>A month in weeks from Sunday on. A feature's own calendar gives it days of its own and says what a tap on one does.</summary>
public partial class CalendarDisplay : Component
{
    /// <summary>
    /// The entry at 0 is a filler, so that months from 1 to 12 index the list directly.
    /// </summary>
    public static readonly IReadOnlyList<string> monthNames =
        ["---", "january", "february", "march", "april", "may", "june", "july", "august", "september", "october", "november", "december"];

    public SceneObject dayGrid = null!;
    public Label monthText = null!;
    /// <summary>
    /// Six weeks hold any month: at most 6 blanks and 31 days make 37 of the 42 cells.
    /// </summary>
    public int weeksToDisplay = 6;

    readonly List<CalendarDayDisplay> days = [];

    public int currentMonth { get; private set; } = -1;
    public int currentYear { get; private set; } = -1;
    public int DaysInGrid => weeksToDisplay * 7;

    /// <summary>Made once and used for every month.</summary>
    public IReadOnlyList<CalendarDayDisplay> instantiatedDays => days;

    protected virtual CalendarDayDisplay NewDay() => new();

    /// <param name="selectToday">Otherwise today looks like the days to come.</param>
    public virtual void Setup(int month, int year, bool selectToday)
    {
        (currentMonth, currentYear) = (month, year);
        // Adds only what is lacking, so turning the month makes no new cells and no second click
        // handlers.
        while (days.Count < DaysInGrid)
            AddDay();
        monthText.Text = $"{MonthName(month).ToUpperInvariant()} {year}";
        var calendar = new GregorianCalendar();
        // Sunday counts as 0, so the weekday of the first is the number of blanks. For 30 days
        // from a Wednesday, cells 0 to 2 are blank, 3 to 32 hold the days and the rest are
        // inactive.
        var (before, count) = ((int)calendar.GetDayOfWeek(new DateTime(year, month, 1)), calendar.GetDaysInMonth(year, month));
        for (var i = 0; i < days.Count; i++)
            if (i < before)
                days[i].SetupAsGridPlaceholder();
            else if (i >= before + count)
                days[i].SetupAsInactive();
            else
                days[i].Setup(i - before + 1, month, year, selectToday);
    }

    public void PrevMonth() => Turn(-1);
    public void NextMonth() => Turn(1);

    protected static string MonthName(int month) => Localization.Localize(monthNames[month], CultureInfo.InvariantCulture.DateTimeFormat.GetMonthName(month));

    protected virtual void OnDayClicked(CalendarDayDisplay dayClicked)
    {
        // Today loses its look as well, so that the tapped day alone has it.
        foreach (var day in days)
            day.Deselect(selectCurrentDate: false);
        dayClicked.Select();
    }

    protected override void OnEnabled()
    {
        var now = DateTimeCheat.Now;
        Setup(now.Month, now.Year, selectToday: true);
    }

    void Turn(int months)
    {
        // Needs an earlier Setup, since DateTime throws for the initial -1. AddMonths carries over
        // the year: January 2024 less one gives December 2023.
        var first = new DateTime(currentYear, currentMonth, 1).AddMonths(months);
        Setup(first.Month, first.Year, selectToday: true);
    }

    void AddDay()
    {
        var day = NewDay();
        dayGrid.Add(day.View($"{days.Count:00}_instanced"));
        day.OnClicked += OnDayClicked;
        days.Add(day);
    }
}
