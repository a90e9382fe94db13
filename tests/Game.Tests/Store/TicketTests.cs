/*
 * Checks that a held ticket pays once a day, also after a restart or when the clock is set back. A
 * restart is a new SubscriptionManager on the same preferences.
 */
using Engine;
using static Game.SubscriptionType;

namespace Game.Tests;

public sealed class TicketTests : TitleWorld
{
    readonly MovableClock clock = new();

    [Fact]
    public void A_ticket_pays_once_a_day_also_after_a_restart()
    {
        DateTimeCheat.Device = clock;
        Preferences.SetText("tickets", """{ "GOLDEN_TICKET": { "IsHeld": true } }""");
        NetworkConnectivityPinger.Connected = true;
        var (before, daily) = (Currency.Coins.Balance, SubscriptionManager.promoDailyCoinsAmount(GOLDEN_TICKET));
        for (var day = 1; day <= 2; day++)
        {
            // Only the first start of a day may collect; the second must learn from the
            // preferences that the day is paid.
            for (var start = 0; start < 2; start++)
            {
                var tickets = new SubscriptionManager();
                Features.Create([tickets]);
                Assert.Equal(start == 0, tickets.Collect(GOLDEN_TICKET));
                Assert.False(tickets.Collect(GOLDEN_TICKET) || tickets.Collect(SILVER_TICKET));
            }
            Assert.Equal(before + day * daily, Currency.Coins.Balance);
            clock.Time += TimeSpan.FromHours(24.1);
        }

        // The clock was a year ahead all the time.
        clock.Time -= TimeSpan.FromDays(365);
        // The last payment now lies in the future, which mustn't block the ticket for a year: it
        // pays once and then rests again.
        Assert.True(SubscriptionManager.Instance!.Collect(GOLDEN_TICKET));
        Assert.False(SubscriptionManager.Instance.Collect(GOLDEN_TICKET));
    }
}
