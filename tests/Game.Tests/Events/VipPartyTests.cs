/*
 * Checks how the party reads its bonus from the event data, and how a purchase makes the player a
 * VIP for one run. Begin lists a run with the given reward and player state, and listing it again
 * stands for newer word from the server. Time passes just where a test moves the clock.
 */
namespace Game.Tests;

/// <summary>More coins for chapters, for those who buy something.</summary>
public sealed class VipPartyTests : EventWorld
{
    readonly MovableClock clock = new();

    public VipPartyTests()
    {
        DateTimeCheat.Device = clock;
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
    }

    static VIPPartyEventHandler Party => Features.Get<VIPPartyEventHandler>()!;

    static void Begin(string reward = "{}", string player = "{}", int run = 1)
    {
        // The same reward goes to A and B, so the result does not depend on the player's group.
        var amounts = $$"""{"A":{{reward}},"B":{{reward}}}""";
        List(Run("VipParty", "{\"reward\":{\"android\":" + amounts + "}}", player, run));
    }

    /// <summary>
    /// Gems are passed over, while " Coins " counts despite spaces, capital and quotes. Zero or a
    /// bare number falls back to 25.
    /// </summary>
    [Theory]
    [InlineData("""{"bonus_spin":2,"coins":100}""", 2)]
    [InlineData("""{"gems":5," Coins ":"150"}""", 150)]
    [InlineData("""{"coins":0}""", 25)]
    [InlineData("7", 25)]
    public void The_first_amount_that_can_be_read_is_the_bonus(string reward, int expected)
    {
        Begin(reward);
        Assert.Equal((expected, false), (Party.ChapterBonus!.Reward, Party.ChapterBonus.IsEarned));
    }

    [Fact]
    public void A_purchase_makes_a_VIP_until_the_party_ends()
    {
        Begin();
        PurchasesHandler.Complete(new());
        Begin(player: """{"status":{"isVIP":false}}""");       // told before the purchase was known there
        Assert.True(Party.ChapterBonus!.IsEarned);
        Assert.Equal(1, App.Player.Properties.LifetimeVipPartyPurchases);
        clock.Time += TimeSpan.FromHours(1.5);
        Assert.Null(Party.ChapterBonus);
        // With the party over, this purchase must leave the count at 1.
        PurchasesHandler.Complete(new());
        Assert.Equal(1, App.Player.Properties.LifetimeVipPartyPurchases);
        clock.Time += TimeSpan.FromDays(1);
        Begin(run: 2);
        Assert.False(Party.IsVip);
        Begin(player: """{"status":{"isVIP":true}}""", run: 2);       // bought on another device
        Assert.True(Party.IsVip);
    }
}
