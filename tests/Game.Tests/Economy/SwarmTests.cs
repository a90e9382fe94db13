/*
 * Checks swarms of particles that carry a gain to a stat view, and the CoinsGained prefab, which
 * counts its own amount up. The constructor places a golden flight in the scene and runs a frame,
 * since Shown needs the flight's stat view to exist. Play starts the count, and completed is
 * raised by the callbacks.
 */
namespace Game.Tests;

public sealed class SwarmTests : TitleWorld
{
    readonly GoldenCurrencyCollectAnimationInstantiator flight = new();
    int completed;

    public SwarmTests()
    {
        flight.OnCompleteCallback = () => completed++;
        Scenes.Active!.Add(new SceneObject("flight") { flight });
        Frame();
    }

    string Shown => flight.StatView!.text!.coinText.Text;

    [Theory]
    [InlineData(100, 145)]
    [InlineData(100, 100)]
    public void The_counter_counts_when_the_swarm_arrives(int from, int to)
    {
        flight.Play(from, to);
        Frame(30);
        Assert.Equal(($"{from}", 0), (Shown, completed));
        // Particles fly only for a real gain. Without one, the callback still hasn't come after 30
        // frames.
        Assert.Equal(to > from, flight.GetParticles!.trailParticles.IsAlive);
        Frame(90);
        Assert.Equal(($"{to}", 1), (Shown, completed));
    }

    [Fact]
    public void Cut_short_it_completes_and_the_other_counters_hear_of_it()
    {
        var other = new CurrencyStatViewInstantiator { currencyType = CurrencyStatViewInstantiator.CurrencyType.golden };
        Scenes.Active!.Add(new SceneObject("other") { other });
        App.Player.stars = 45;
        flight.Play(0, 45);
        Frame(10);
        // Ten frames in, the flight hasn't completed by itself, so the callback must come from the
        // destruction.
        flight.Object.Destroy();
        Frame(60);
        Assert.Equal((1, "45"), (completed, other.StatView!.text!.coinText.Text));
    }

    [Fact]
    public void Without_a_counter_it_says_so_and_completes()
    {
        var locked = new GemsCollectAnimationInstantiator { OnCompleteCallback = () => completed++ };
        Scenes.Active!.Add(new SceneObject("gems") { locked });
        // States the precondition: while gems are locked, the flight gets no stat view.
        Assert.False(App.getBehavior.metaGameBehavior.GemsUnlocked());
        locked.Play(0, 5);
        Assert.Equal(1, completed);
        Assert.Contains("stat view has not been created", Errors.Single().Text);
        Errors.Clear();
    }

    /// <summary>
    /// A gain of 0 must call back too, and 700 must end at 800 with either way of counting.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(700, false)]
    [InlineData(700, true)]
    public void A_gain_that_counts_itself_in_ends_with_the_whole_amount(int gain, bool evenly)
    {
        var gained = Templates.Find("Prefabs/StatViews/CoinsGained")!.For<CoinStream>().Create();
        (gained.useTweenCounter, gained.OnClosedCallback) = (evenly, () => completed++);
        Scenes.Active!.Add(gained.Object);
        gained.Play(100, 100 + gain);
        Frame(300);
        Assert.Equal((1, $"{100 + gain}"), (completed, gained.textTween.coinText.Text));
    }
}
