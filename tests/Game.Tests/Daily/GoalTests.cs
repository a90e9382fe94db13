/*
 * Checks how goals fill, pay, grow and are stored, using a controller at player level 40 and a
 * clock the test can move. Progress enters through Gain and leaves through Collect, which pays
 * once and raises the target. The goals are kept as JSON text in the player's record, so a second
 * controller, or a record exchanged under the first one, must show what the text says.
 */
namespace Game.Tests;

public sealed class GoalTests : TitleWorld
{
    readonly MovableClock clock = new();
    readonly ChallengeController goals = new();

    public GoalTests()
    {
        DateTimeCheat.Device = clock;
        Features.Create([goals]);
        App.Player.level = 40;
    }

    /// <summary>
    /// Collecting takes off each target passed, and each raises the next by 50, up to 2500. From
    /// 100,000 the targets 100 to 2450 use up 61,200, then fifteen times 2500 leaves 1300. The pay
    /// stays 25 however many targets were passed.
    /// </summary>
    [Theory]
    [InlineData(250, 0, 200)]       // past 100 and 150
    [InlineData(110, 10, 150)]
    [InlineData(100_000, 1300, 2500)]    // stays at the most
    public void A_full_goal_pays_once_and_then_asks_for_more(int gained, int left, int target)
    {
        var golden = goals[ChallengeType.CollectSecondaryCurrency];
        goals.Gain(golden.Subject, gained);
        var coins = Currency.Coins.Balance;
        Assert.Equal(25, goals.Collect(golden.Subject));
        Assert.Equal(0, goals.Collect(golden.Subject));
        Assert.Equal(coins + 25, Currency.Coins.Balance);
        Assert.Equal((left, target), ((int)golden.Progress, (int)golden.Target));
    }

    [Fact]
    public void Goals_come_back_from_the_record_and_follow_another_one()
    {
        goals.Gain(ChallengeType.UseAnyHint, 2);
        var other = new ChallengeController();
        Assert.Equal(2, other[ChallengeType.UseAnyHint].Progress);
        // Just the first entry is usable. The unknown id, the repeated goal with a target of 0 and
        // the bare text are passed over, goals not listed get their first target, and unreadable
        // text resets them all.
        App.Player.challengeData = """[{"id":2,"pr":"1","t":"7"},{"id":99},{"id":2,"pr":"5","t":"0"},"x"]""";
        Assert.Equal((1m, 7m), (goals[ChallengeType.UseAnyHint].Progress, goals[ChallengeType.UseAnyHint].Target));
        Assert.Equal(10, goals[ChallengeType.ExtraWords].Target);
        App.Player.challengeData = "[broken";
        Assert.Equal(3, goals[ChallengeType.UseAnyHint].Target);
    }

    [Fact]
    public void Nothing_counts_below_the_unlock_level()
    {
        // Lowered from the constructor's 40, so that the gain arrives while goals are locked and
        // must be dropped.
        App.Player.level = 24;
        goals.Gain(ChallengeType.ExtraWords, 10);
        Assert.Equal(0, goals[ChallengeType.ExtraWords].Progress);
    }

    [Fact]
    public void A_goal_that_comes_and_goes_rests_between_its_days()
    {
        // The goal is offered for seven days and then rests for three: gone after 8 days, back
        // after 11. Collecting it starts the rest at once. The emptied record makes the goal start
        // under this definition.
        App.getGameEcon.goalsHashes = (System.Collections.IDictionary)Json.Read("""{"goals":{"tw":{"init":1,"inc":1,"max":5,"m_d":7,"d":3}}}""")!;
        App.Player.challengeData = "[]";
        Assert.True(IsOffered());
        clock.Time += TimeSpan.FromDays(8);
        Assert.False(IsOffered());
        clock.Time += TimeSpan.FromDays(3);
        Assert.True(IsOffered());
        goals.Gain(ChallengeType.TwitterPost, 1);
        goals.Collect(ChallengeType.TwitterPost);
        Assert.False(IsOffered());
        clock.Time += TimeSpan.FromDays(3.1);
        Assert.True(IsOffered());

        bool IsOffered() => goals.Offered.Any(task => task.Subject == ChallengeType.TwitterPost);
    }
}
