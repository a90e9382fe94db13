/*
 * Moves an object along a route whose first point is the place it has when the tween begins. Begin
 * reads that place once and builds the route, on which Render then looks up each moment.
 */
using System.Numerics;

namespace Engine;

/// <summary>Takes an object from where it is through points.</summary>
sealed class RouteTween : Tween
{
    readonly SceneObject target;
    readonly Vector2[] points;
    readonly float seconds;
    readonly bool smooth;
    readonly Space space;
    Route? route;

    public RouteTween(SceneObject target, ReadOnlySpan<Vector2> points, float seconds, bool smooth, Space space)
    {
        (this.target, this.seconds, this.smooth, this.space) = (target, seconds, smooth, space);
        // Slot 0 stays free for the start place, so two given points make an array of three.
        this.points = [default, .. points];
        Owner = target;
        Easing = Ease.OutQuad;
    }

    protected internal override double Length => seconds;

    protected override void Begin()
    {
        // Must come before the route is built from these points.
        points[0] = space.Getter()(target);
        route = new(points, smooth);
    }

    /// <summary>
    /// A tween of zero seconds goes straight to share 1, which also avoids dividing by zero.
    /// </summary>
    protected override void Render(double time, bool silently) => space.Setter()(target, route!.At(seconds > 0 ? (float)(time / seconds) : 1));
}
