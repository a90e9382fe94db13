/*
 * Checks `RandomSet`, which draws items with or without putting them back; results are sorted or
 * counted so that chance can't decide a test.
 */
namespace Game.Tests;

public class RandomSetTests
{
    [Fact]
    public void Each_item_is_drawn_once_until_the_reset()
    {
        var set = new RandomSet();
        set.addIntRange(1, 5);
        int[] Draw() => [.. Enumerable.Range(0, 5).Select(_ => set.roll()).Order()];
        Assert.Equal([1, 2, 3, 4, 5], Draw());
        // An exhausted set rolls 0.
        Assert.Equal(0, set.roll());
        set.reset();
        Assert.Equal([1, 2, 3, 4, 5], Draw());
    }

    [Fact]
    public void Weights_decide_and_weightless_items_are_never_drawn_by_weight()
    {
        var set = new RandomSet(replacement: true);
        set.add(7, 0);
        Assert.Equal(0, set.roll());
        set.add(1, 3);
        set.add(2, 1);
        var ones = Enumerable.Range(0, 4000).Count(_ => set.roll() == 1);
        // Weights 3 and 1 give about 3000 ones in 4000 rolls; the margin of 200 is over seven
        // standard deviations.
        Assert.InRange(ones, 2800, 3200);
    }

    [Fact]
    public void A_stream_ends_with_the_set()
    {
        var set = new RandomSet();
        set.addIntRange(1, 2);
        Assert.Equal([1, 2], set.stream(3).Order());
    }
}
