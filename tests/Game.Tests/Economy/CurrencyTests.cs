/*
 * Checks the Currency objects through which balances are charged, paid, saved, tracked and sent.
 * The constructor sets up two recorders: an Observer in the scene, which counts the notifications
 * meant for counters, and a list of the tracking events sent. Tests start from the world's
 * balances, 500 coins among them, change these with Pay or TryCharge and compare the balance with
 * what the recorders heard.
 */
using System.Collections;
using Engine;

namespace Game.Tests;

public sealed class CurrencyTests : TitleWorld
{
    /// <summary>Writes down what counters elsewhere are told.</summary>
    sealed class Observer : Component
    {
        public int Told;

        protected override void OnCreated() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(CoinsStatViewUpdate));
        void CoinsStatViewUpdate() => Told++;
    }

    readonly Observer observer = new();
    readonly List<(string Name, Dictionary<string, object> Properties)> events;

    public CurrencyTests()
    {
        Scenes.Active!.Add(new SceneObject { observer });
        events = new HeardEvents(isAlone: true).All;
    }

    /// <summary>
    /// A negative price is refused like one that is too high: -5 leaves 500 coins, and neither a
    /// notification nor an event goes out.
    /// </summary>
    [Theory]
    [InlineData(500, true, 0)]
    [InlineData(501, false, 500)]
    [InlineData(-5, false, 500)]
    public void Only_what_is_there_can_be_spent(int price, bool succeeds, int left)
    {
        Assert.Equal(succeeds, Currency.Coins.TryCharge(price, "Hint"));
        Assert.Equal((left, succeeds ? 1 : 0, succeeds ? 1 : 0), (Currency.Coins.Balance, observer.Told, events.Count));
    }

    [Fact]
    public void Coins_never_fall_below_zero_and_every_change_is_saved_and_tracked()
    {
        var (player, gained) = (App.Player, new List<int>());
        // The listener gets whole coins, so the gain of 100.5 arrives as 100, and the loss that
        // follows isn't reported.
        player.OnCoinsGained += gained.Add;
        Currency.Coins.Pay(100.5m, "Level");
        player.Properties.CoinsPurchased = 40;
        Currency.Coins.Pay(-5000, "Hint");
        // Taking 5000 from 600.5 stops at 0. The balance before that change stays in prevBalance,
        // and the 40 purchased coins are used up with the rest.
        Assert.Equal((0m, 600.5m, 0m), (Currency.Coins.Balance, player.prevBalance, player.Properties.CoinsPurchased));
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
        Currency.Coins.Pay(5, source);
        Assert.Empty(events);
        Currency.Coins.Pay(0, source);
        // Single also proves that the payment of 5 sent nothing; only the payment of 0 from the
        // same source is tracked.
        Assert.Equal("NonCoin Award", events.Single().Name);
    }

    [Fact]
    public void Every_currency_is_kept_loaded_and_sent()
    {
        foreach (var currency in Currency.All)
            currency.Pay(7.9m, "");
        var owned = Currency.All.Select(currency => currency.Balance).ToArray();
        // Only coins keep the fraction: 500 + 7.9 is 507.9, while the others add 7, so 14 gems
        // become 21.
        Assert.Equal((507.9m, 7, 21, 9, 507), (Currency.Coins.Balance, Currency.Golden.Count, Currency.Gems.Count, Currency.PetFood.Count, Currency.PetPotions.Count));
        App.Forget();
        // The balances were read before App.Forget, so they must now come back from what was
        // saved.
        Assert.Equal(owned, Currency.All.Select(currency => currency.Balance));
        var sent = App.Player.Encode();
        Assert.Equal(("507.9", "7", "21", "9", "507"), (sent["credits"], sent["stars"], sent["gems"], sent["pet_food"], sent["pet_potion"]));
    }

    [Fact]
    public void Balances_stay_in_their_bounds_whatever_is_paid_or_sent()
    {
        foreach (var currency in Currency.All)
        {
            currency.Pay(decimal.MaxValue, "");
            // The second payment meets a balance that is already full; a plain decimal addition
            // would overflow and throw.
            currency.Pay(decimal.MaxValue, "");
            Assert.True(currency.Balance >= int.MaxValue, currency.Name);
        }
        App.Player.TrustServerData((IDictionary)Json.Read("""{ "credits": -3, "gems": 1e15, "pet_food": -1 }""")!);
        // The negative values sent for coins and pet food are ignored, so both keep their maximum,
        // and 1e15 gems are cut to int.MaxValue.
        Assert.Equal((Balances.Most, int.MaxValue, int.MaxValue), (Currency.Coins.Balance, Currency.Gems.Count, Currency.PetFood.Count));
    }

    [Fact]
    public void Pet_goods_tell_what_they_came_from_and_went_into()
    {
        Currency.PetFood.Pay(1, "Daily Bonus", "Video");
        Assert.True(Currency.PetFood.TryCharge(2, "Feed Pet", new() { ["Pet Fed"] = "COCO" }));
        // The amount of an award is sent as text, but the counts before and after as numbers: 2 +
        // 1 = 3, then 3 - 2 = 1.
        Assert.Equal(("NonCoin Award", "Food", "1", 2, 3),
            (events[0].Name, events[0].Properties["Type"], events[0].Properties["Amount"], events[0].Properties["Previous Food"], events[0].Properties["Current Food"]));
        Assert.Equal(("Food Spent", 2, "COCO", 3, 1),
            (events[1].Name, events[1].Properties["Amount Spent"], events[1].Properties["Pet Fed"], events[1].Properties["Previous Food"], events[1].Properties["Current Food"]));
    }
}
