/*
 * Checks how golden currency is earned, boosted, explained and spent on a lasting multiplier. Each
 * test opens a small level with Open, which can also choose the title and the player's level, and
 * then earns through GoldenApplesManager, by swiping words or by calling the multiplier manager
 * directly. The results are read from Currency.Golden, from the open popups or from the manager.
 */
namespace Game.Tests;

public sealed class GoldenCurrencyTests : BoardWorld
{
    /// <summary>
    /// A feature that doubles golden currency and sums the amounts it is told were earned.
    /// </summary>
    sealed class Ticket : Feature
    {
        public int Told;
        public override GoldenBoost? GoldenBoost => new(2, "Golden Ticket Bonus", "ticket-golden", "{0}X", IsForAll: true);
        public override void OnGoldenEarned(int amount) => Told += amount;
    }

    static GoldenMultiplierManager Multiplier => GoldenMultiplierManager.Instance!;

    [Fact]
    public void A_ticket_doubles_what_is_earned_but_not_what_includes_it_already()
    {
        var ticket = new Ticket();
        Open(Level("C|A|T", "ACT|CAT"));
        Features.Create([ticket]);
        GoldenApplesManager.AwardApple(3, "Daily Challenge");
        GoldenApplesManager.AwardApple(3, "extra_word", isBoosted: false);
        // 3 doubled plus 3 unboosted is 9. The feature hears amounts after the boost, and hears of
        // the unboosted award too.
        Assert.Equal((9, 9), (Currency.Golden.Count, ticket.Told));
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void The_first_gain_is_explained_once_from_a_level_on(int playerLevel, bool isExplained)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: playerLevel);
        GoldenApplesManager.AwardApple(1);
        Frame(100);
        Assert.Equal(isExplained, Popups.IsOpen<GoldenApplesInfoPopup>());
        Popups.CloseAll();
        Frame(30);
        GoldenApplesManager.AwardApple(1);
        Frame(100);
        // The second gain explains nothing in either case: at level 6 it has been done, and level
        // 5 is still too low.
        Assert.False(Popups.IsOpen<GoldenApplesInfoPopup>());
    }

    [Fact]
    public void Steps_of_the_multiplier_become_dearer()
    {
        Open(Level("C|A|T", "ACT|CAT"), GameNames.Ravelle);
        // Enough for two steps: 210 - 101 = 109, then 109 - 102 = 7, which can't pay a third. Each
        // step adds 0.1 to the multiplier.
        Currency.Golden.Set(210);
        Assert.Equal(101, Multiplier.GetNextCost());
        Assert.True(Multiplier.PurchaseMultiplier());
        Assert.Equal((1.1f, 102, 109), (Multiplier.currentMultiplier, Multiplier.GetNextCost(), Currency.Golden.Count));
        Assert.True(Multiplier.PurchaseMultiplier());
        Assert.False(Multiplier.PurchaseMultiplier());
        Assert.Equal((1.2f, 7), (Multiplier.currentMultiplier, Currency.Golden.Count));
        // A stored value below 1 must not shrink earnings, so it reads as 1.
        App.Player.Properties.GoldenMultiplier = -1;
        Assert.Equal(1, Multiplier.currentMultiplier);
    }

    [Fact]
    public void With_the_multiplier_runs_are_paid_at_the_levels_end()
    {
        Open(Level("G|A|R|D|E|N", "AGE|GEAR|READ|DEAR|GRADE"), GameNames.Ravelle);
        App.Player.Properties.GoldenMultiplier = 1.3f;
        foreach (var word in "AGE GEAR READ DEAR".Split(' '))
            Swipe(word);
        // Streaks have earned 6 so far, but the balance stays at 0 until the last word completes
        // the level.
        Assert.Equal((6, 0), (WordStreak.GoldenFromStreak, Currency.Golden.Count));
        Swipe("GRADE");
        Frame(200);
        // 10 times 1.3.
        Assert.Equal(13, Currency.Golden.Count);
        // The result line shows the sum before and after the multiplier, so the player sees what
        // it added.
        Assert.Equal(("+10", "+13"), LevelResult.All.Where(result => result.Icon == Currency.Golden.Icon).Select(result => (result.Before, result.Text)).Single());
    }

    [Fact]
    public void Who_can_pay_the_first_step_is_told_once()
    {
        Open(Level("C|A|T", "ACT|CAT"), GameNames.Ravelle, playerLevel: 12);
        Currency.Golden.Set(99);
        // With one earned per level the balance goes 100, 101, 102. The first step costs 101, so
        // the second level brings the news, and the third doesn't repeat it.
        foreach (var (earned, isTold) in new[] { (1, false), (1, true), (1, false) })
        {
            App.Player.level++;
            Multiplier.OnLevelCompleted(new GameLevel { goldenStreaks = earned });
            Assert.Equal(isTold, Multiplier.Novelty != null);
        }
    }

    [Fact]
    public void Who_earns_well_is_invited_once_in_a_level()
    {
        Open(Level("C|A|T", "ACT|CAT"), GameNames.Ravelle);
        Multiplier.OnStreakEarned(new() { goldenStreaks = 49 });
        Assert.False(Popups.IsOpen<GoldenMultiplierFlyout>());
        Multiplier.OnStreakEarned(new() { goldenStreaks = 50 });
        Frame(10);
        Popups.Find<GoldenMultiplierFlyout>()!.Close();
        // 60 is above the limit of 50, but the invitation has already been shown in this level.
        Multiplier.OnStreakEarned(new() { goldenStreaks = 60 });
        Assert.False(Popups.IsOpen<GoldenMultiplierFlyout>());
    }
}
