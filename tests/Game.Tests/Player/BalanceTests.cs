/*
 * Checks how changes of coins and other goods reach the player, the stored preferences and the
 * tracker. The constructor hooks Collect to App.Tracker, so events gathers what a test's calls
 * report, and Dispose unhooks it before the world is torn down. xUnit builds a new instance for
 * each case, so events starts empty.
 */
using Engine;

namespace Game.Tests;

public class BalanceTests : TitleWorld
{
    readonly Player player;
    readonly List<(string Name, IReadOnlyDictionary<string, object> Properties)> events = [];

    public BalanceTests()
    {
        player = App.Player;
        App.Tracker.Tracked += Collect;
    }

    void Collect(string name, IReadOnlyDictionary<string, object> properties) => events.Add((name, properties));

    public override void Dispose()
    {
        App.Tracker.Tracked -= Collect;
        base.Dispose();
    }

    [Fact]
    public void Coins_never_fall_below_zero_and_every_change_is_saved()
    {
        // From 500 coins the gain leads to 600.5, announced to listeners as the whole number 100.
        // Spending 5000 stops at 0 and takes the 40 purchased coins to 0 too.
        var gained = new List<int>();
        player.OnCreditsGained += gained.Add;
        player.AddCredits(100.5m, "Level");
        player.Properties.CreditsPurchased = 40;
        player.AddCredits(-5000, "Hint");
        Assert.Equal((0m, 600.5m, 0m), (player.credits, player.prevBalance, player.Properties.CreditsPurchased));
        Assert.Equal([100], gained);
        Assert.Equal("0", Preferences.GetText("player_credits"));
        Assert.Equal(["Free Coins", "Coins Spent"], events.Select(sent => sent.Name));
        Assert.Equal((100.5m, 600.5m, 500m), (events[0].Properties["Amount Collected"], events[0].Properties["Current Coins"], events[0].Properties["Previous Balance"]));
    }

    [Theory]
    [InlineData("PurchasesHandler")]
    [InlineData("Not Tracked")]
    public void Bought_coins_arent_free_ones(string source)
    {
        // A gain of 5 from these sources isn't tracked but a change of 0 is, so Single counts the
        // second call alone.
        player.AddCredits(5, source);
        Assert.Empty(events);
        player.AddCredits(0, source);
        Assert.Equal("NonCoin Award", events.Single().Name);
    }

    [Fact]
    public void Gains_of_other_goods_outlive_a_crash()
    {
        // Food ends at 5 after a gain of 3, so it began at 2, and potions stop at 0. Without a
        // source nothing is tracked.
        player.AddGems(5);
        player.AddPetsFood(3);
        player.AddPetsPotions(-600);
        player.stars = 9;
        Assert.Equal((19, 5, 0, 9),
            (Preferences.GetInt("player_gems"), Preferences.GetInt("player_pet_food"), Preferences.GetInt("player_pet_potions"), Preferences.GetInt("player_stars")));
        Assert.Empty(events);
        player.AddPetsFood(1, "Daily Bonus", "Video");
        Assert.Equal(("Food", "1", 5, 6), (events[0].Properties["Type"], events[0].Properties["Amount"], events[0].Properties["Previous Food"], events[0].Properties["Current Food"]));
    }
}
