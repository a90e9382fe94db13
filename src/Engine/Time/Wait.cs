namespace Engine;

/// <summary>
/// What a routine may yield: <c>null</c> (the next frame), one of these, another <see cref="Routine"/>, or a nested iterator.
/// </summary>
public abstract class Wait
{
    /// <summary>After this frame was drawn. Begun in that phase itself, it ends in the next frame's.</summary>
    public static readonly Wait EndOfFrame = new Marker();

    /// <summary>The next fixed step.</summary>
    public static readonly Wait FixedStep = new Marker();

    public static Wait Seconds(double seconds) => new Until(Clock.Now + seconds, realTime: false);
    public static Wait RealSeconds(double seconds) => new Until(Clock.RealNow + seconds, realTime: true);
    public static Wait For(Func<bool> condition) => new Condition(condition);

    /// <summary>Asked once a frame, from the next frame on.</summary>
    public abstract bool IsOver { get; }

    sealed class Marker : Wait
    {
        public override bool IsOver => true;
    }

    sealed class Until(double time, bool realTime) : Wait
    {
        const double Rounding = 1e-6;
        public override bool IsOver => (realTime ? Clock.RealNow : Clock.Now) >= time - Rounding;
    }

    sealed class Condition(Func<bool> condition) : Wait
    {
        public override bool IsOver => condition();
    }
}
