using System.Numerics;

namespace Engine;

/// <summary>
/// Punches, shakes and jumps: motions that end where they began. They add to whatever else moves the object, so they may overlap each other
/// and any tween, and leave no trace when they are killed. <c>vibrato</c> is the number of swings a second.
/// </summary>
public static class Shakes
{
    extension(SceneObject target)
    {
        /// <param name="elasticity">How far it swings back beyond its place, 0 to 1.</param>
        public Tween PunchPosition(Vector2 way, float seconds, int vibrato = 10, float elasticity = 1) =>
            new PunchTween(target, new(way), seconds, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchRotation(float degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
            new PunchTween(target, new(Turn: degrees), seconds, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchScale(Vector2 growth, float seconds, int vibrato = 10, float elasticity = 1) =>
            new PunchTween(target, new(Swell: growth), seconds, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchScale(float growth, float seconds, int vibrato = 10, float elasticity = 1) =>
            target.PunchScale(new Vector2(growth), seconds, vibrato, elasticity);

        /// <param name="strength">How far it goes, for each axis.</param>
        /// <param name="randomness">Degrees by which each swing may miss the opposite direction: 0 shakes along one line.</param>
        /// <param name="snap">To whole points.</param>
        /// <param name="fade">Weaker and weaker towards the end.</param>
        public Tween ShakePosition(Vector2 strength, float seconds, int vibrato = 10, float randomness = 90, bool snap = false, bool fade = true) =>
            new ShakeTween(target, new(strength), seconds, vibrato, randomness, snap, fade);

        /// <inheritdoc cref="ShakePosition"/>
        public Tween ShakePosition(float strength, float seconds, int vibrato = 10, float randomness = 90, bool snap = false, bool fade = true) =>
            target.ShakePosition(new Vector2(strength), seconds, vibrato, randomness, snap, fade);

        /// <inheritdoc cref="ShakePosition"/>
        public Tween ShakeRotation(float degrees, float seconds, int vibrato = 10, float randomness = 90, bool fade = true) =>
            new ShakeTween(target, new(Turn: degrees), seconds, vibrato, randomness, snap: false, fade);

        /// <inheritdoc cref="ShakePosition"/>
        public Tween ShakeScale(float strength, float seconds, int vibrato = 10, float randomness = 90, bool fade = true) =>
            new ShakeTween(target, new(Swell: new(strength)), seconds, vibrato, randomness, snap: false, fade);

        /// <summary>Comes into its place from so far off, wherever that place is by then.</summary>
        public Tween ComeFrom(Vector2 offset, float seconds, Ease ease) => new SettleTween(target, new(offset), seconds, ease);

        /// <summary>Hops in place.</summary>
        public Tween Jump(float height, float seconds, int count = 1) => new JumpTween(target, height, seconds, count);

        /// <summary>Hops to another place.</summary>
        public Sequence JumpTo(Vector2 position, float height, float seconds, int count = 1) =>
            new Sequence().Append(target.MoveTo(position, seconds).Ease(Ease.Linear)).Join(target.Jump(height, seconds, count)).On(target);
    }
}
