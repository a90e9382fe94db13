namespace Quizmoor;

/// <summary>A finger that taps on and on, as children's do, doesn't mean what has come up under it meanwhile.</summary>
public sealed class Drumming
{
    const double LongestGap = 0.3;

    double began, latest = double.MinValue;

    /// <summary>Once a frame.</summary>
    public void Watch()
    {
        if (!Pointer.WasPressed)
            return;
        if (Clock.Now - latest > LongestGap)
            began = Clock.Now;
        latest = Clock.Now;
    }

    /// <summary>It is still at it, and has been since before this time.</summary>
    public bool IsOlderThan(double time) => began < time && Clock.Now - latest < LongestGap;
}
