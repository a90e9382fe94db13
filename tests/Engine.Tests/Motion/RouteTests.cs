/*
 * Checks paths through points: evenly paced routes, smoothed swipe lines, and objects that travel
 * along a route or fly to a goal. The first two tests call Route and Spline directly and measure
 * sampled points; the others start tweens and compare places after whole frames, using linear
 * easing so that half the time means half the way.
 */
using System.Numerics;

namespace Engine.Tests;

public class RouteTests : World
{
    [Fact]
    public void A_route_passes_its_points_at_an_even_speed()
    {
        Vector2[] points = [new(0, 0), new(100, 0), new(100, 50), new(-50, 200)];
        foreach (var smooth in new[] { false, true })
        {
            var route = new Route(points, smooth);
            // 101 samples lie a hundredth of the length apart, so a point on the route is at most
            // half a step, Length / 200, from one.
            var steps = Enumerable.Range(0, 101).Select(i => route.At(i / 100f)).ToArray();
            foreach (var point in points)
                Assert.InRange(steps.Min(step => Vector2.Distance(step, point)), 0, route.Length / 199);
            // Across a corner the straight distance is shorter than the way along the route, hence
            // the loose lower bound.
            Assert.All(steps.Skip(1).Zip(steps), pair => Assert.InRange(Vector2.Distance(pair.First, pair.Second), route.Length * 0.006f, route.Length * 0.0101f));
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(2, 32)]
    [InlineData(5, 56)]
    public void A_swipe_line_is_smoothed_into_eight_samples_a_point(int points, int samples)
    {
        // From two points on the count is eight for each point plus sixteen: 2 gives 32, 5 gives
        // 56.
        var corners = Enumerable.Range(0, points).Select(i => new Vector2(i * 10, i % 2 * 10)).ToArray();
        var curve = new List<Vector2>();
        Spline.Smooth(corners, curve);
        Assert.Equal(samples, curve.Count);
        if (points == 0)
            return;
        Assert.Equal((corners[0], corners[^1]), (curve[0], curve[^1]));
        // Two points with mirrored neighbours are a straight line.
        if (points == 2)
            Assert.All(curve, point => Assert.Equal(point.X, point.Y, 0.001f));
    }

    [Fact]
    public void An_object_travels_through_points_of_the_world()
    {
        var parent = new SceneObject { Position = new(300, 0), Rotation = 90 };
        var letter = new SceneObject();
        parent.Add(letter);
        Scenes.Active!.Add(parent);
        letter.WorldPosition = Vector2.Zero;
        // The route begins at the letter's own place, so its length is 2 and the first point is
        // reached at half time, despite the moved and turned parent.
        letter.MoveAlong([new(1, 0), new(1, 1)], 0.2f, smooth: false, Space.World).Ease(Ease.Linear);
        Frame(1, 0.1);
        Assert.Equal(0, Vector2.Distance(new(1, 0), letter.WorldPosition), 0.001f);
        Frame(1, 0.1);
        Assert.Equal(0, Vector2.Distance(new(1, 1), letter.WorldPosition), 0.001f);
    }

    [Fact]
    public void A_flight_in_an_arc_reaches_a_goal_that_moves()
    {
        var (coin, counter) = (Put(), Put());
        counter.Position = new(0, 400);
        coin.FlyTo(counter, 0.4f, bow: 0.25f).Ease(Ease.Linear);
        Frame(2, 0.1);
        // Halfway up the straight line is (0, 200); a bow of 0.25 pushes it aside by a quarter of
        // the 400.
        Assert.Equal(0, Vector2.Distance(new(-100, 200), coin.Position), 0.01f);
        counter.Position = new(200, 400);
        Frame(2, 0.1);
        Assert.Equal(new Vector2(200, 400), coin.Position);
    }
}
