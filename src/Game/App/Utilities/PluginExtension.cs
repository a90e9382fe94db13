namespace Game;

/// <summary>Short forms for what screens do to objects, graphics, numbers and lists.</summary>
public static class PluginExtension
{
    public static void SetX(this SceneObject transform, float x) => transform.WorldPosition = transform.WorldPosition with { X = x };
    public static void SetY(this SceneObject transform, float y) => transform.WorldPosition = transform.WorldPosition with { Y = y };
    public static void SetPosition2D(this SceneObject transform, Vector2 target) => transform.WorldPosition = target;

    public static void SetLocalX(this SceneObject transform, float x) => transform.LocalPosition = transform.LocalPosition with { X = x };
    public static void SetLocalY(this SceneObject transform, float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };
    public static void MoveLocalX(this SceneObject transform, float delta) => transform.LocalPosition += new Vector2(delta, 0);
    public static void MoveLocalY(this SceneObject transform, float delta) => transform.LocalPosition += new Vector2(0, delta);

    public static void SetLocalScaleX(this SceneObject transform, float x) => transform.Scale = transform.Scale with { X = x };
    public static void SetLocalScaleY(this SceneObject transform, float y) => transform.Scale = transform.Scale with { Y = y };

    /// <summary>Turns the upper side to the target; the angle, in degrees, is for objects that face it with another.</summary>
    public static void LookAt2D(this SceneObject transform, Vector2 target, float angle)
    {
        var way = target - transform.WorldPosition;
        transform.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI + angle - 90;
    }

    public static void LookAt2D(this SceneObject transform, SceneObject target, float angle) => transform.LookAt2D(target.WorldPosition, angle);

    public static void SetColorAlpha(this Graphic graphic, float a) => graphic.Alpha = a;

    public static void Times(this int count, Action action)
    {
        for (var i = 0; i < count; i++)
            action();
    }

    /// <summary>The number, more or less by up to this much.</summary>
    public static float Delta(this float number, float delta) => number + (Random.Shared.NextSingle() * 2 - 1) * delta;

    /// <summary>The number, more or less by up to this share of it.</summary>
    public static float DeltaPercent(this float number, float percent) => number.Delta(number * percent);

    /// <summary>The same seed gives the same order.</summary>
    public static void Shuffle<T>(this List<T> list, int? seed = null) => list.Shuffle(seed is { } known ? new Random(known) : Random.Shared);

    /// <summary>Draws nothing for less than two items.</summary>
    public static void Shuffle<T>(this List<T> list, Random random)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = random.Next(n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }
}
