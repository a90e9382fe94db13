/*
 * Checks the flight of pieces from an object in the scene to a currency's Counter, and how the
 * counter holds a gain back until the pieces land. The constructor places a coin counter and a
 * chest to fly from, then runs a frame. The helper Pay raises the balance first and then starts
 * Fly with the same amount, so balance and shown number differ while the flight lasts. Finished
 * flights are counted in completed.
 */
namespace Game.Tests;

public sealed class FlightTests : TitleWorld
{
    readonly SceneObject chest = new("chest");
    readonly Counter counter;
    int completed;

    public FlightTests()
    {
        var view = CounterView.AtTopRight(Currency.Coins);
        counter = view.Get<Counter>()!;
        Scenes.Active!.Add(view);
        Scenes.Active!.Add(chest);
        Frame();
    }

    string Shown => counter.text.coinText.Text;

    static int Flying => Scenes.FindAll<FlyingPiece>().Count();

    void Pay(decimal amount)
    {
        Currency.Coins.Pay(amount, "Chest");
        Currency.Coins.Fly(from: chest, amount, then: () => completed++);
    }

    /// <summary>
    /// Half a coin still sends one piece, and 1234 coins send no more than 10.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(0.5, 1)]
    [InlineData(1234, 10)]
    public void The_counter_stays_until_the_first_has_landed_and_rests_with_the_last(double amount, int pieces)
    {
        Pay((decimal)amount);
        Frame(40);
        Assert.Equal((pieces, "500", 0), (Flying, Shown, completed));
        while (completed == 0)
            Frame();
        Assert.Equal(((500 + (decimal)amount).ToString("#,##0"), 0), (Shown, Flying));
        // Further frames would reveal a callback that runs twice.
        Frame(100);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void Gains_and_costs_during_a_flight_dont_confuse_the_counter()
    {
        Pay(100);
        Frame(30);
        Pay(200);
        Assert.True(Currency.Coins.TryCharge(50, "Hint"));
        Frame(60);
        // The cost shows at once while both gains are still held back: 500 - 50 = 450. Once both
        // have landed it is 450 + 100 + 200 = 750, and the label sums the two gains to +300.
        Assert.Equal("450", Shown);
        Frame(250);
        Assert.Equal((2, "750", "+300"), (completed, Shown, Scenes.Find<GainLabel>()!.Get<Label>()!.Text));
    }

    [Fact]
    public void What_stands_beside_the_counter_makes_way_for_the_gain_and_comes_back()
    {
        var name = new SceneObject("name") { new VisitorPlace(), new OpacityGroup() };
        Scenes.Active!.Add(name);
        Pay(100);
        while (completed == 0)
            Frame();
        Frame(30);
        // By now the neighbour has faded out completely; 240 frames later it must be back.
        Assert.Equal(0, name.Get<OpacityGroup>()!.Alpha);
        Frame(240);
        Assert.Equal(1, name.Get<OpacityGroup>()!.Alpha);
    }

    public enum End { Nothing, Hidden, SceneLeft }

    [Theory]
    [InlineData(End.Nothing)]
    [InlineData(End.Hidden)]
    [InlineData(End.SceneLeft)]
    public void What_cant_be_seen_is_shown_on_the_counter_and_completes_once(End end)
    {
        chest.Active = end != End.Hidden;
        // A flight of 0 has nothing to send but must still call back.
        Pay(end == End.Nothing ? 0 : 100);
        if (end == End.SceneLeft)
        {
            Frame(20);
            Assert.Equal(0, completed);
            Scenes.Load("next");
        }
        Frame(100);
        // Reads the shown amount from the currency, since loading a scene leaves the one that held
        // the counter.
        Assert.Equal((1, Currency.Coins.Balance), (completed, Currency.Coins.Shown));
    }

    [Fact]
    public void A_gain_waits_for_the_screen_that_shows_it()
    {
        var popup = new Wave();
        Scenes.Active!.Add(new SceneObject { popup });
        Currency.Coins.Pay(90, "Chapter Complete");
        Currency.Coins.HoldBack(90, until: popup);
        Frame(60);
        Assert.Equal("500", Shown);
        // The flight brings in 40 of the 90 held back, giving 540. Destroying the popup releases
        // the other 50, giving 590.
        Currency.Coins.Fly(chest, 40);
        Frame(200);
        Assert.Equal("540", Shown);
        popup.Object.Destroy();
        Frame(60);
        Assert.Equal("590", Shown);
    }

    [Fact]
    public void Hands_dont_cover_each_other_and_stay_on_the_screen()
    {
        // At the right edge of the screen, pieces spread evenly around the chest would end up
        // outside it.
        chest.ScreenPosition = new(Screen.Points.X / 2, 0);
        Pay(100);
        Currency.Golden.Fly(chest, 100);
        Frame(25);
        var places = Scenes.FindAll<FlyingPiece>().Select(piece => piece.Object.ScreenPosition).ToArray();
        Assert.Equal(20, places.Length);
        Assert.All(places, place => Assert.InRange(place.X, -Screen.Points.X / 2, Screen.Points.X / 2));
        // The first ten pieces must all have a greater Y than the last ten, so the two hands don't
        // overlap.
        Assert.True(places[..10].Min(place => place.Y) > places[10..].Max(place => place.Y));
    }

    [Fact]
    public void A_currency_without_a_counter_brings_one_for_the_time()
    {
        Currency.Golden.Pay(5, "");
        Currency.Golden.Fly(chest, 5);
        Frame(30);
        var visiting = Counter.InFront(Currency.Golden)!;
        // The counter that was brought in must not cover the middle of the coin counter already
        // there.
        Assert.False(visiting.Object.ContainsScreenPoint(counter.Object.ScreenBox.Center));
        Frame(330);
        Assert.Equal((true, 1), (visiting.IsDestroyed, Scenes.FindAll<Counter>().Count()));
    }
}
