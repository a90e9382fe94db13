/*
 * Plays coin flights through a GridCoinCollectAnimationInstantiator and checks how many coins fly,
 * which number shows and that the completion callback runs once. The constructor places one flight
 * in the active scene and lets its callback raise completed. A test then calls Play, advances time
 * with Frame and reads Coins and Shown. Tests about several counters call Place again; those
 * counters share the scene, so a flight on one can show on the others.
 */
namespace Game.Tests;

public sealed class CoinFlightTests : TitleWorld
{
    readonly GridCoinCollectAnimationInstantiator flight;
    int completed;

    public CoinFlightTests()
    {
        flight = Place();
        flight.OnCompleteCallback = () => completed++;
    }

    static GridCoinCollectAnimationInstantiator Place()
    {
        var flight = new GridCoinCollectAnimationInstantiator();
        Scenes.Active!.Add(new SceneObject("flight") { flight });
        return flight;
    }

    static string Shown(GridCoinCollectAnimationInstantiator flight) => flight.StatViewObject!.Get<TweenCoinsText>()!.coinText.Text;

    int Coins => flight.Object.GetAllBelow<AnimatedCoin>().Count();

    /// <summary>
    /// The size of the change sets the number of coins: 500 to 503 sends 3, a change of 500 sends
    /// 10. A falling number, 500 to 300, sends 10 as well.
    /// </summary>
    [Theory]
    [InlineData(500, 503, 3)]
    [InlineData(500, 1000, 10)]
    [InlineData(500, 300, 10)]
    public void So_many_coins_fly_and_the_number_counts(int from, int to, int coins)
    {
        flight.Play(from, to);
        Frame(30);
        Assert.Equal((coins, $"{from}"), (Coins, Shown(flight)));
        Frame(300);
        Assert.Equal((1, to.ToString("#,##0")), (completed, Shown(flight)));
    }

    [Fact]
    public void The_callback_comes_when_the_number_has_rested()
    {
        var spread = 0.28;
        // The phases add up in seconds: 0.28 + 0.53 + 0.25 + 2 + 0.25 = 3.31.
        var (jumps, flightTime, count, rest) = (2 * 0.1 + 0.33, 0.25, 2, 0.25);
        flight.Play(0, 3);
        var start = Clock.Now;
        // The limit of ten seconds ends the loop if the callback never comes, so the test fails on
        // the time instead of hanging.
        while (completed == 0 && Clock.Now < start + 10)
            Frame();
        Assert.Equal(spread + jumps + flightTime + count + rest, Clock.Now - start, tolerance: 0.1);
    }

    /// <summary>
    /// Half a coin is no whole coin and concludes like a gain of zero. The gain is a double because
    /// attributes can't hold a decimal.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    public void Nothing_gained_concludes_at_once(double gain)
    {
        flight.Play(100, 100 + (decimal)gain);
        Assert.Equal(1, completed);
        Frame(300);
        Assert.Equal((0, 1), (Coins, completed));
    }

    public enum End { PopupHidden, PopupDestroyed, SceneLeft, CoinsHidden }

    [Theory]
    [InlineData(End.PopupHidden, 20)]
    [InlineData(End.PopupHidden, 110)]
    [InlineData(End.PopupDestroyed, 20)]
    [InlineData(End.SceneLeft, 20)]
    [InlineData(End.CoinsHidden, 20)]
    public void Cut_short_it_still_completes_once(End end, int afterFrames)
    {
        flight.Play(0, 500);
        Frame(afterFrames);
        // Shows that the cut comes in mid-flight, before the flight could have completed by
        // itself.
        Assert.Equal(0, completed);
        if (end == End.PopupHidden)
            flight.Object.Active = false;
        else if (end == End.PopupDestroyed)
            flight.Object.Destroy();
        else if (end == End.SceneLeft)
            Scenes.Load("next");
        else
            flight.Object.GetBelow<GridCoinCollectAnimation>()!.Object.Active = false;
        // Leaves time for a second callback, which would raise completed to 2.
        Frame(300);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void A_flight_that_nobody_can_see_completes_at_once()
    {
        flight.Object.Active = false;
        flight.Play(100, 200);
        Assert.Equal((1, "200"), (completed, Shown(flight)));
    }

    [Fact]
    public void Other_coin_counters_count_along_without_coins_of_their_own()
    {
        var (seen, unseen, others) = (Place(), Place(), 0);
        seen.OnCompleteCallback = unseen.OnCompleteCallback = () => others++;
        unseen.Object.Active = false;
        flight.Play(100, 200);
        Frame(60);
        Assert.NotEqual("100", Shown(seen));
        Assert.Equal("200", Shown(unseen));
        Frame(300);
        // Neither onlooker runs its own callback, so others stays 0 although both numbers reach
        // 200.
        Assert.Equal(("200", "200", 0, 1), (Shown(flight), Shown(seen), others, completed));
        Assert.Empty(seen.Object.GetAllBelow<AnimatedCoin>());
    }

    [Fact]
    public void Two_flights_at_once_both_complete()
    {
        var (second, others) = (Place(), 0);
        second.OnCompleteCallback = () => others++;
        flight.Play(100, 200);
        Frame(20);
        second.Play(200, 300);
        Frame(400);
        // The first flight aimed at 200, but its counter follows the second one on to 300.
        Assert.Equal((1, 1, "300", "300"), (completed, others, Shown(flight), Shown(second)));
    }
}
