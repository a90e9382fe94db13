/*
 * Checks that a Counter follows the balance of its currency, gradually while it is visible and at
 * once after it was hidden. Place adds a counter to the active scene and runs one frame before
 * handing it out; the tests then change the balance and read Shown.
 */
namespace Game.Tests;

public sealed class CounterTests : TitleWorld
{
    static Counter Place(Currency currency)
    {
        var view = CounterView.Of(currency);
        Scenes.Active!.Add(view);
        Frame();
        return view.Get<Counter>()!;
    }

    static string Shown(Counter counter) => counter.text.coinText.Text;

    [Fact]
    public void Every_way_to_change_a_balance_shows_on_its_counter()
    {
        foreach (var currency in Currency.All)
        {
            var counter = Place(currency);
            new Cashier().RewardPlayer(currency.Name, 2000, "Award");
            Frame(10);
            // Ten frames in, the count must still be running; after 60 it must have arrived.
            Assert.NotEqual($"{currency.Balance:#,##0}", Shown(counter));
            Frame(50);
            Assert.Equal($"{currency.Balance:#,##0}", Shown(counter));
            Assert.True(currency.TryCharge(currency.Balance, "Hint"));
            Frame(60);
            Assert.Equal("0", Shown(counter));
        }
    }

    sealed class Cashier : DefaultHandler<Cashier>;

    [Fact]
    public void A_counter_that_was_hidden_is_up_to_date_at_once()
    {
        var counter = Place(Currency.Gems);
        counter.Object.Active = false;
        Currency.Gems.Pay(1, "");
        counter.Object.Active = true;
        // No frame runs in between, so activation itself must bring the number up to date: 14 gems
        // plus 1.
        Assert.Equal("15", Shown(counter));
    }

    [Fact]
    public void Large_numbers_are_counted_to_the_last_digit()
    {
        var counter = Place(Currency.Coins);
        Currency.Coins.Set(123_456_789);
        Frame(70);
        Assert.Equal("123,456,789", Shown(counter));
    }
}
