namespace Engine;

/// <summary>How a motion spends its time: gives the share of the way, 1 for all of it, for a share of the time from 0 to 1.</summary>
public sealed class Ease(Func<float, float> curve)
{
    const float Overshoot = 1.70158f;

    public static readonly Ease Linear = Exact(t => t);
    public static readonly Ease InSine = Exact(t => 1 - MathF.Cos(t * MathF.PI / 2)), OutSine = Out(InSine), InOutSine = InOut(InSine);
    public static readonly Ease InQuad = Exact(t => t * t), OutQuad = Out(InQuad), InOutQuad = InOut(InQuad);
    public static readonly Ease InCubic = Exact(t => t * t * t), OutCubic = Out(InCubic), InOutCubic = InOut(InCubic);
    public static readonly Ease InQuart = Exact(t => t * t * t * t), OutQuart = Out(InQuart), InOutQuart = InOut(InQuart);
    public static readonly Ease InQuint = Exact(t => t * t * t * t * t), OutQuint = Out(InQuint), InOutQuint = InOut(InQuint);
    public static readonly Ease InExpo = Exact(t => (MathF.Pow(2, 10 * t) - 1) / 1023), OutExpo = Out(InExpo), InOutExpo = InOut(InExpo);
    public static readonly Ease InCirc = Exact(t => 1 - MathF.Sqrt(1 - t * t)), OutCirc = Out(InCirc), InOutCirc = InOut(InCirc);
    public static readonly Ease InBack = BackBy(Overshoot), OutBack = Out(InBack), InOutBack = InOut(BackBy(Overshoot * 1.525f));
    public static readonly Ease InElastic = Exact(Spring), OutElastic = Out(InElastic), InOutElastic = InOut(InElastic);
    public static readonly Ease OutBounce = Exact(Bounce), InBounce = Out(OutBounce), InOutBounce = InOut(InBounce);

    /// <summary>Shoots past the end and settles: 1.7 goes a tenth too far, 3 a quarter.</summary>
    public static Ease OutBackBy(float overshoot) => Out(BackBy(overshoot));

    /// <summary>All the way and back again, so many times; ends at the start.</summary>
    public static Ease Flash(int times) => new(t => 1 - MathF.Abs(1 - t * times * 2 % 2));

    /// <summary>A curve of one's own, through key points.</summary>
    public static Ease Through(Curve keys) => new(keys.At);

    public float At(float time) => curve(Math.Clamp(time, 0, 1));

    /// <summary>Without the last digits by which a formula misses the ends.</summary>
    static Ease Exact(Func<float, float> curve) => new(t => t is 0 or 1 ? t : curve(t));

    /// <summary>The same curve from its other end: slow begins become slow ends.</summary>
    static Ease Out(Ease ease) => new(t => 1 - ease.At(1 - t));

    static Ease InOut(Ease ease) => new(t => t < .5f ? ease.At(2 * t) / 2 : 1 - ease.At(2 - 2 * t) / 2);

    static Ease BackBy(float overshoot) => Exact(t => t * t * ((overshoot + 1) * t - overshoot));

    static float Spring(float t) => -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * 2 * MathF.PI / 3);

    static float Bounce(float t)
    {
        const float strength = 7.5625f, width = 2.75f;
        return t switch
        {
            < 1 / width => strength * t * t,
            < 2 / width => strength * (t -= 1.5f / width) * t + .75f,
            < 2.5f / width => strength * (t -= 2.25f / width) * t + .9375f,
            _ => strength * (t -= 2.625f / width) * t + .984375f,
        };
    }
}
