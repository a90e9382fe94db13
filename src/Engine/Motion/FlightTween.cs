using System.Numerics;

namespace Engine;

/// <summary>Takes an object in an arc to another one, wherever that moves meanwhile.</summary>
sealed class FlightTween : Tween
{
    readonly SceneObject target, goal;
    readonly float seconds, bow;
    Vector2 start, end;

    public FlightTween(SceneObject target, SceneObject goal, float seconds, float bow)
    {
        (this.target, this.goal, this.seconds, this.bow) = (target, goal, seconds, bow);
        Owner = target;
        Easing = Ease.InOutQuad;
    }

    protected internal override double Length => seconds;

    protected override void Begin() => start = end = target.ScreenPosition;

    protected override void Render(double time, bool silently)
    {
        if (goal.Exists())
            end = goal.ScreenPosition;
        target.ScreenPosition = Arc(start, end, bow, seconds > 0 ? (float)(time / seconds) : 1);
    }

    /// <summary>From start to end with the middle pushed aside by a share of the distance, to the left for positive ones.</summary>
    internal static Vector2 Arc(Vector2 start, Vector2 end, float bow, float t)
    {
        var way = end - start;
        return start * (1 - t) + end * t + new Vector2(-way.Y, way.X) * (4 * bow * t * (1 - t));
    }
}
