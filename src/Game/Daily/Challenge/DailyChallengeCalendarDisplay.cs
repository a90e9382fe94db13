/*
 * Keeps one chosen date and reports it through the callback, both on a tap and on Setup.
 */
namespace Game;

/// <summary>The present month. Today and the days before it can be chosen, to play what they still have to give.</summary>
public sealed class DailyChallengeCalendarDisplay(Action<DateOnly> chosen) : CalendarDisplay
{
    public DateOnly Chosen { get; private set; } = DailyChallenge.Today;

    protected override CalendarDayDisplay NewDay() => new DailyChallengeDay();

    /// <summary>
    /// Placeholders are ruled out before their date is read.
    /// </summary>
    public DailyChallengeDay? CellOf(DateOnly date) => instantiatedDays.OfType<DailyChallengeDay>().FirstOrDefault(day => !day.IsPlaceholder && day.Object.Active && day.Date == date);

    public override void Setup(int month, int year, bool selectToday)
    {
        base.Setup(month, year, selectToday);
        // The base has to lay out the cells first, since Choose needs one. A choice outside this
        // month falls back to today.
        Choose((Chosen.Year, Chosen.Month) == (year, month) ? Chosen : DailyChallenge.Today);
    }

    public void Choose(DateOnly date)
    {
        if (date > DailyChallenge.Today || CellOf(date) is not { } cell)
            return;
        // The old cell may be gone after a change of month. Choosing the same day again deselects
        // it first, so it ends up selected.
        CellOf(Chosen)?.Deselect(selectCurrentDate: true);
        Chosen = date;
        cell.Select();
        monthText.Text = $"{MonthName(date.Month).ToUpperInvariant()} {date.Day}";
        chosen(date);
    }

    protected override void OnDayClicked(CalendarDayDisplay dayClicked) => Choose(((DailyChallengeDay)dayClicked).Date);
}
