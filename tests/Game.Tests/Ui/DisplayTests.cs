/*
 * Checks what the calendar, timers, countdowns and long lists show, mostly by reading the texts of
 * their labels. The components are put into scenes and time passes through Frame, where 60 frames
 * make a second. Dates come from DateTimeCheat, so expectations that depend on today are worked
 * out from it and not written down.
 */
using Engine;

namespace Game.Tests;

public sealed class DisplayTests : TitleWorld
{
    /// <summary>
    /// Weeks begin on Sunday. March 2024 starts on a Friday, so five placeholders stand before the
    /// 1; the other two months start on a Sunday and need none.
    /// </summary>
    [Theory]
    [InlineData(3, 2024, 5, 31)]
    [InlineData(2, 2026, 0, 28)]
    [InlineData(12, 2024, 0, 31)]
    public void A_month_begins_at_its_weekday(int month, int year, int empty, int days)
    {
        var calendar = ShowCalendar();
        calendar.Setup(month, year, selectToday: true);
        // Inactive cells are left out, as the calendar may hold more cells than the month needs.
        // Placeholders turn into empty texts, so one comparison covers both the gap and the
        // numbers.
        Assert.Equal(Enumerable.Repeat("", empty).Concat(Enumerable.Range(1, days).Select(day => $"{day}")),
            calendar.instantiatedDays.Where(day => day.Object.Active).Select(day => day.IsPlaceholder ? "" : day.dayText.Text));
    }

    [Fact]
    public void Months_turn_over_the_year()
    {
        var calendar = ShowCalendar();
        calendar.Setup(1, 2025, selectToday: true);
        calendar.PrevMonth();
        Assert.Equal("DECEMBER 2024", calendar.monthText.Text);
        calendar.NextMonth();
        Assert.Equal("JANUARY 2025", calendar.monthText.Text);
    }

    [Fact]
    public void A_chosen_day_takes_the_look_of_today()
    {
        var calendar = ShowCalendar();
        var days = calendar.instantiatedDays.Where(day => !day.IsPlaceholder).ToList();
        // Without placeholders, day d has index d - 1. The other day is at d % 28, which differs
        // from today's index and exists in every month: the 5th gives the 6th, the 28th gives the
        // 1st, the 31st gives the 4th.
        var (today, other) = (days[DateTimeCheat.Now.Day - 1], days[DateTimeCheat.Now.Day % 28]);
        Assert.True(today.bg_present.Active);
        other.OnButtonClick();
        Assert.Equal((true, false, true), (other.bg_present.Active, today.bg_present.Active, today.bg_future.Active));
    }

    /// <summary>
    /// 3725 seconds are 1 h 2 min 5 s. With hours hidden the hour is dropped and not turned into
    /// minutes, so 02:05 is shown and not 62:05. A time below zero shows as zero.
    /// </summary>
    [Theory]
    [InlineData(75, false, true, "01:15")]
    [InlineData(3725, true, true, "01:02:05")]
    [InlineData(3725, true, false, "01:02")]
    [InlineData(3725, false, true, "02:05")]
    [InlineData(-5, false, true, "00:00")]
    public void A_timer_shows_its_units(int seconds, bool hours, bool showsSeconds, string expected)
    {
        var (label, timer) = (new Label(), new TimerText { showHour = hours, showSecond = showsSeconds });
        Scenes.Create("timer", label, timer);
        timer.SetTime(seconds);
        Assert.Equal(expected, label.Text);
    }

    [Fact]
    public void A_countdown_ends_a_second_after_zero()
    {
        var ended = 0;
        var timer = new TimerText { countUp = false, onCountDownComplete = () => ended++ };
        Scenes.Create("timer", new Label(), timer);
        timer.SetTime(2);
        timer.Run();
        // A second Run must neither speed the countdown up nor end it twice.
        timer.Run();
        // 175 frames are about 2.9 s and the 15 after them lead to about 3.2 s. So a countdown
        // from 2 ends at 3 s, after zero has been shown for a second.
        Frame(175);
        Assert.Equal((0, true), (ended, timer.isRunning));
        Frame(15);
        Assert.Equal((1, false), (ended, timer.isRunning));
    }

    [Fact]
    public void An_end_is_told_once_and_again_when_it_moves()
    {
        // The odd minute keeps the text at "2 d 1 h" though a little time passes before it is
        // read. End is a function that reads this variable, so a new value moves the end of the
        // running countdown.
        var (end, ended, label) = (DateTimeCheat.UtcNow.AddDays(2).AddMinutes(61), 0, new Label());
        Scenes.Create("countdown", label, new Countdown { End = () => end, Ended = () => ended++, Format = Countdown.Short });
        Frame();
        Assert.Equal("2 d 1 h", label.Text);
        end = DateTimeCheat.UtcNow.AddSeconds(-1);
        // The end stays in the past for 90 frames, and Ended must still have been called just
        // once.
        Frame(90);
        Assert.Equal((1, "0 s"), (ended, label.Text));
    }

    /// <summary>
    /// Hours count on past a day: 183,845 s are 51 h, 4 min and 5 s. Below an hour the hours are
    /// left out.
    /// </summary>
    [Theory]
    [InlineData(427, "07:07")]
    [InlineData(86_399, "23:59:59")]
    [InlineData(183_845, "51:04:05")]
    public void The_time_of_an_offer_is_told_to_the_second(int seconds, string shown) => Assert.Equal(shown, Countdown.Clock(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// A row that shows its number as text. Show overwrites the label, so a row can be given
    /// another item.
    /// </summary>
    sealed class NumberRow : ListRow<int>
    {
        readonly Label label = new();
        protected override SceneObject View() => new("number") { label };
        protected override void Show(int item) => label.Text = $"{item}";
        public string Text => label.Text;
    }

    [Fact]
    public void A_long_list_makes_only_the_rows_that_are_seen_and_the_next()
    {
        // Rows of 100 in a height of 450 make five visible, the last one by half. With the next
        // one that gives 0 to 5.
        var list = LongList<int>.View(100, () => new NumberRow(), gap: 0);
        list.Object.Size = new(500, 450);
        Scenes.Active!.Add(list.Object);
        list.Items = [.. Enumerable.Range(0, 1000)];
        Frame(2);
        Assert.Equal(["0", "1", "2", "3", "4", "5"], Shown());
        list.ScrollTo(500);
        Frame(2);
        Assert.Equal("500", Shown()[0]);
        // Inactive rows count too, so this also catches rows that are hidden and kept after the
        // jump to 500.
        Assert.InRange(Scenes.FindAll<NumberRow>(includeInactive: true).Count(), 5, 7);

        // Sorted by index, because rows needn't be found in the order of their items.
        string[] Shown() => [.. Scenes.FindAll<NumberRow>().OrderBy(row => row.Index).Select(row => row.Text)];
    }

    static CalendarDisplay ShowCalendar()
    {
        var calendar = new CalendarDisplay();
        Scenes.Active!.Add(CalendarDisplay.View(calendar, 800));
        Frame();
        return calendar;
    }
}
