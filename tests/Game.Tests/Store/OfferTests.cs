/*
 * Checks which offers the player gets and for how long: the featured pack, the starter pack, the
 * sale, the bundles and the order of the store's shelves. The tests write what the player has
 * spent and reached straight into App.Player, then ask a feature or look at the store's buttons.
 * Time passes only as far as a test moves the shared clock, which the constructor gives to both
 * the device and the server before it opens the lobby.
 */
using System.Collections;
using Engine;

namespace Game.Tests;

public sealed class OfferTests : BoardWorld
{
    readonly MovableClock clock = new();

    public OfferTests()
    {
        DateTimeCheat.Device = clock;
        // A lambda, so that the server's time follows each later change of the clock.
        DateTimeCheat.Server = () => clock.Time.UtcDateTime;
        OpenLobby(playerLevel: 24);
    }

    static T Feature<T>() where T : class => Features.Get<T>()!;

    /// <summary>
    /// The tuple sets the count first, then the last price and the average, which isn't the order
    /// of the parameters.
    /// </summary>
    static void Bought(float last, float average, int times = 2) =>
        (App.Player.NumPurchase, App.Player.LastItemPrice, App.Player.TransactionsAverageAmount) = (times, last, average);

    /// <summary>
    /// Each row holds the last price, the average, the number of purchases and the pack expected.
    /// The first row expects none after a single purchase, though the same prices after two
    /// purchases bring a pack in the next test.
    /// </summary>
    [Theory]
    [InlineData(4.99f, 4.99f, 1, null)]
    [InlineData(4.99f, 4.5f, 2, "id_credits4")]
    [InlineData(199.99f, 199.99f, 5, "id_credits10")]
    [InlineData(0.99f, 9.99f, 2, "id_credits4")]
    [InlineData(19.99f, 5f, 9, "id_credits5")]
    public void The_featured_pack_suits_what_the_player_spends(float last, float average, int times, string? pack)
    {
        Bought(last, average, times);
        Assert.Equal(pack, Feature<FeaturedOfferManager>().DetermineFeaturedOfferPack()?.InternalId);
    }

    [Fact]
    public void The_featured_pack_holds_more_and_rests_after_it_was_bought()
    {
        Bought(4.99f, 4.99f);
        var featured = Feature<FeaturedOfferManager>();
        var pack = featured.DetermineFeaturedOfferPack()!;
        // The plain pack brings 2900 credits; the offer adds a tenth, 290.
        Assert.Equal(3190, pack.Credits);
        featured.OnPurchased(pack);
        // After 71 hours the offer still rests; at 72 hours sharp it is back.
        clock.Time += TimeSpan.FromHours(71);
        Assert.Null(featured.DetermineFeaturedOfferPack());
        clock.Time += TimeSpan.FromHours(1);
        Assert.NotNull(featured.DetermineFeaturedOfferPack());
    }

    [Fact]
    public void The_starter_pack_stays_for_a_day_after_it_was_seen()
    {
        Assert.True(StarterPackController.featureRelevant);
        App.Player.level = 25;
        Assert.False(StarterPackController.featureRelevant);
        App.Player.level = 24;
        // Seen at level 24, so that at level 25 only the day since then keeps the pack.
        StarterPackController.Seen();
        App.Player.level = 25;
        clock.Time += TimeSpan.FromHours(23);
        // Seeing it again mustn't prolong the day: two hours later it is 25 hours since the first
        // time but only 2 since this one, and the pack must be gone.
        StarterPackController.Seen();
        Assert.True(StarterPackController.featureRelevant);
        clock.Time += TimeSpan.FromHours(2);
        Assert.False(StarterPackController.featureRelevant);
        Assert.True(StarterPackController.HasSeenExpiredStarterPack && StarterPackController.IsInStarterPackDelay);
        clock.Time += TimeSpan.FromDays(2);
        Assert.False(StarterPackController.IsInStarterPackDelay);
    }

    [Fact]
    public void The_store_shows_the_own_offer_first_and_the_tickets_below_the_first_pack()
    {
        App.Player.level = 60;
        Bought(4.99f, 4.99f);
        GameStoreManager.ShowStore();
        Frame(60);
        Assert.Equal(["id_credits4", "id_removeAds1", "id_silver_ticket_subscription", "id_golden_ticket_subscription", "id_credits1"],
            Scenes.Find<GameStoreUI>()!.Object.GetAllBelow<PushButton>().Select(button => button.Object.Name).Where(name => name.StartsWith("id_")).Take(5));
    }

    [Fact]
    public void Who_comes_for_want_of_coins_is_told_so()
    {
        App.Player.NumPurchase = 1;
        GameStoreManager.ShowStore();
        Frame(60);
        // The same path is looked up again below, where it must be found, so a wrong path can't
        // pass unnoticed.
        Assert.Null(Scenes.Find<GameStoreUI>()!.Object.Find("Screen/Parts/Place/Shelves/shelves/LackOfCoins"));
        FeatureScreens.Current!.Leave();
        Frame(60);
        Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_Hint_OOC));
        Frame(60);
        Assert.NotNull(Scenes.Find<GameStoreUI>()!.Object.Find("Screen/Parts/Place/Shelves/shelves/LackOfCoins"));
    }

    [Theory]
    [InlineData(19.99f, 0, 6)]
    [InlineData(19.99f, 5, 5)]
    [InlineData(49.99f, 14, 5)]
    [InlineData(0, 0, 0)]
    [InlineData(9.99f, 400, 4)]
    public void The_sale_steps_down_from_what_the_player_once_paid(float dearest, int days, int pack)
    {
        App.Player.MaxPurchasePrice = dearest;
        var sale = Feature<WaterfallSaleManager>();
        // The days of the sale count from here, so the popup comes before the clock moves.
        sale.ShowPopup();
        clock.Time += TimeSpan.FromDays(days);
        Assert.Equal(pack, sale.GetSaleInterval());
    }

    [Fact]
    public void A_bundle_is_sold_so_many_times_in_each_period()
    {
        var bundles = Feature<LimitedTimeBundlesManager>();
        bundles.sellsAll = true;
        Assert.Empty(bundles.Available);
        // The schedule mixes two ways to write a date, a duration as text and as a number, and an
        // entry without a date; the good entries must work despite the bad one.
        bundles.ReadKnobs(new((IDictionary)Json.Read("""{ "lt_sb": { "m_bc": 2, "sch": [{ "d": "5/6/2030", "du": "2" }, { "d": "never", "du": 3 }, { "d": "2030-05-10", "du": 1 }] } }""")!));
        var bundle = Assert.Single(bundles.Available);
        for (var i = 0; i < 2; i++)
            bundles.OnPurchased(new(bundle));
        Assert.Empty(bundles.Available);
        // The third entry's day has begun, and the two purchases of the earlier period no longer
        // count.
        clock.Time = new(2030, 5, 10, 3, 0, 0, TimeSpan.Zero);
        Assert.Single(bundles.Available);
    }
}
