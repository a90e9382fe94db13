/*
 * Takes a three-day run through a movable clock: the days ask for 2, 1 and 1 levels and pay 50,
 * 100 and 200 golden. Play reports levels to the handler without opening them. A day left undone
 * breaks the trail, and nothing more counts until FixWagon has been paid for.
 */
namespace Game.Tests;

/// <summary>Days on the trail: won, missed and mended.</summary>
public sealed class OnTheTrailTests : EventWorld
{
    readonly MovableClock clock = new();

    public OnTheTrailTests() => DateTimeCheat.Device = clock;

    static OnTheTrailEventHandler Event => Features.Get<OnTheTrailEventHandler>()!;

    static void List(int start = 0, string player = "{}") =>
        List(Run("OnTheTrail", """{"goal_levels":[2,1,1],"golden_rew":[50,100,200]}""", player, start: start, end: start + 3 * Day));

    static void Play(int levels)
    {
        for (var i = 0; i < levels; i++)
            Event.OnLevelCompleted(new());
    }

    [Fact]
    public void Each_day_is_paid_once_and_a_missed_one_must_be_mended()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List();
        var golden = Currency.Golden.Balance;
        // Two levels are enough for the first day. The other two must not spill over into the
        // second, so only 50 is paid.
        Play(4);
        Assert.Equal(golden + 50, Currency.Golden.Balance);

        clock.Time += TimeSpan.FromDays(1);
        Event.CatchUp();
        Assert.False(Event.IsBroken);
        clock.Time += TimeSpan.FromDays(1);
        Play(1);                                    // the second day was missed
        Assert.True(Event.IsBroken);
        Assert.Equal(0, Event.Done);
        // The repair costs 80 coins: one coin less is refused.
        Currency.Coins.Set(79);
        Assert.False(Event.FixWagon());
        Currency.Coins.Set(80);
        Assert.True(Event.FixWagon());
        // Of the 250 in all, 50 came from the first day and 200 come now. The 100 of the missed
        // day is not paid afterwards, and the second level adds nothing.
        Play(2);
        Assert.Equal(golden + 250, Currency.Golden.Balance);
        Assert.DoesNotContain(Event, GameEventsManager.Current);
    }

    [Fact]
    public void Who_joins_later_has_missed_nothing_and_who_was_rewarded_is_done()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        // 90,000 seconds are 25 hours, so the player joins on the second day; the first, before
        // the event was known here, must not count as missed.
        List(start: -90_000);
        Assert.Equal((2, false), (Event.Today, Event.IsBroken));
        List(start: -90_000, """{"rewarded":true}""");
        Assert.DoesNotContain(Event, GameEventsManager.Current);
    }
}
