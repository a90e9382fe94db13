/*
 * Checks that a progress bar is as wide as its full width times current over target, held between
 * nothing and full.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public class ProgressTests : GameWorld
{
    [Theory]
    [InlineData(10, 5, 100)]
    [InlineData(10, 15, 200)]
    [InlineData(10, -5, 0)]
    [InlineData(0, 5, 200)]
    public void The_width_shows_the_value(float target, float value, float width)
    {
        var bar = new ExtraProgress { target = target };
        Scenes.Create("bar", bar).Size = new(200, 30);
        // Of a full width of 200, 5 of 10 gives 100 and 15 of 10 stops at 200. A target of 0
        // counts as full.
        bar.current = value;
        Assert.Equal(new Vector2(width, 30), bar.Object.Size);
    }

    [Fact]
    public void A_flexible_bar_follows_its_frame()
    {
        var frame = Scenes.Create("frame");
        frame.Size = new(400, 30);
        var bar = new ExtraProgressFlexible { target = 4, sourceTransform = frame };
        Scenes.Create("bar", bar);
        bar.current = 1;
        Assert.Equal(100, bar.Object.Width);
        frame.Width = 800;
        // The bar gets time to follow: a quarter of 400 was 100, a quarter of 800 is 200.
        Frame(31);
        Assert.Equal(200, bar.Object.Width);
    }
}
