using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>In which coordinates a motion is meant.</summary>
public enum Space
{
    /// <summary><see cref="SceneObject.Position"/>: points from the anchors.</summary>
    Parent,

    /// <summary>Points from the picture's centre.</summary>
    Screen,

    /// <summary>The picture is ten high.</summary>
    World,
}

/// <summary>Tweens of places, opacities and colours.</summary>
public static class Motions
{
    /// <summary>From here on a motion counts as slow: every second frame is enough for it.</summary>
    const float SlowSeconds = 8;

    /// <summary>Pixels that nobody sees anything move by.</summary>
    const float UnseenStep = 0.4f;

    extension(SceneObject target)
    {
        public Tween MoveTo(Vector2 position, float seconds, Space space = Space.Parent) =>
            new ValueTween<SceneObject, Vector2>(target, space.Getter(), space.Setter(), position, seconds);

        public Tween MoveBy(Vector2 way, float seconds, Space space = Space.Parent) =>
            new ValueTween<SceneObject, Vector2>(target, space.Getter(), space.Setter(), way, seconds, static (start, way) => start + way);

        /// <summary>From here through these points, at an even speed before the ease.</summary>
        public Tween MoveAlong(ReadOnlySpan<Vector2> points, float seconds, bool smooth = true, Space space = Space.Parent) =>
            new RouteTween(target, points, seconds, smooth, space);

        /// <summary>Flies to another object, also to a moving one.</summary>
        /// <param name="bow">How far the arc swings out to the left, as a share of the distance; negative to the right.</param>
        public Tween FlyTo(SceneObject goal, float seconds, float bow = 0) => new FlightTween(target, goal, seconds, bow);

        public Tween MoveXTo(float x, float seconds) =>
            new ValueTween<SceneObject, float>(target, static o => o.X, static (o, x) => o.X = x, x, seconds);

        public Tween MoveYTo(float y, float seconds) =>
            new ValueTween<SceneObject, float>(target, static o => o.Y, static (o, y) => o.Y = y, y, seconds);

        public Tween SizeTo(Vector2 size, float seconds) =>
            new ValueTween<SceneObject, Vector2>(target, static o => o.Size, static (o, size) => o.Size = size, size, seconds);

        public Tween ScaleTo(float scale, float seconds) => target.ScaleTo(new Vector2(scale), seconds);

        public Tween ScaleTo(Vector2 scale, float seconds) =>
            new ValueTween<SceneObject, Vector2>(target, static o => o.Scale, static (o, scale) => o.Scale = scale, scale, seconds) { IsSeen = seconds < SlowSeconds ? null : growsVisibly };

        /// <summary>Turns to an angle in degrees, by as many full turns as lie between.</summary>
        public Tween TurnTo(float angle, float seconds) => target.Turn(angle, seconds, null);

        /// <summary>Turns to an angle the shorter way round.</summary>
        public Tween TurnShortTo(float angle, float seconds) =>
            target.Turn(angle, seconds, static (start, angle) => start + MathF.IEEERemainder(angle - start, 360));

        public Tween TurnBy(float degrees, float seconds) => target.Turn(degrees, seconds, static (start, degrees) => start + degrees);

        /// <summary>Fades the object with all below it.</summary>
        public Tween FadeTo(float alpha, float seconds) => target.GetOrAdd<OpacityGroup>().FadeTo(alpha, seconds);

        Tween Turn(float angle, float seconds, Func<float, float, float>? goal) =>
            new ValueTween<SceneObject, float>(target, static o => o.Rotation, static (o, angle) => o.Rotation = angle, angle, seconds, goal) { IsSeen = seconds < SlowSeconds ? turnsVisibly : turnsSlowly };
    }

    extension(OpacityGroup group)
    {
        public Tween FadeTo(float alpha, float seconds) =>
            new ValueTween<OpacityGroup, float>(group, static g => g.Alpha, static (g, alpha) => g.Alpha = alpha, alpha, seconds);
    }

    extension(Graphic graphic)
    {
        public Tween FadeTo(float alpha, float seconds) =>
            new ValueTween<Graphic, float>(graphic, static g => g.Alpha, static (g, alpha) => g.Alpha = alpha, alpha, seconds);

        public Tween ColorTo(SKColor color, float seconds) =>
            new ValueTween<Graphic, SKColor>(graphic, static g => g.Color, static (g, color) => g.Color = color, color, seconds);
    }

    static readonly Func<SceneObject, Vector2> position = o => o.Position, onScreen = o => o.ScreenPosition, inWorld = o => o.WorldPosition;
    static readonly Action<SceneObject, Vector2> place = (o, at) => o.Position = at, placeOnScreen = (o, at) => o.ScreenPosition = at, placeInWorld = (o, at) => o.WorldPosition = at;

    static readonly Func<SceneObject, Vector2, bool> growsVisibly = (o, scale) =>
    {
        var step = Vector2.Abs(scale - o.Scale) * o.Size / 2 * Screen.PixelsPerPoint;
        return Clock.IsSlowTurn && MathF.Max(step.X, step.Y) >= UnseenStep;
    };

    static readonly Func<SceneObject, float, bool> turnsVisibly = TurnsVisibly, turnsSlowly = static (o, angle) => Clock.IsSlowTurn && TurnsVisibly(o, angle);

    /// <summary>What is below it may reach farther.</summary>
    static bool TurnsVisibly(SceneObject turned, float angle) =>
        turned.Children.Count > 0 || turned.Size.Length() is var across && (across < 1 || MathF.Abs(angle - turned.Rotation) * MathF.PI / 180 * across / 2 * Screen.PixelsPerPoint >= UnseenStep);

    extension(Space space)
    {
        internal Func<SceneObject, Vector2> Getter() => space == Space.Parent ? position : space == Space.Screen ? onScreen : inWorld;
        internal Action<SceneObject, Vector2> Setter() => space == Space.Parent ? place : space == Space.Screen ? placeOnScreen : placeInWorld;
    }
}
