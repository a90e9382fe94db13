namespace Engine;

/// <summary>The one clock. The loop moves it on, in a window by the time that passed, in tests by hand.</summary>
public static class Clock
{
    /// <summary>A longer gap, such as a stalled disk, counts as this much game time.</summary>
    const double LongestFrame = 1 / 3.0;

    /// <summary>Game seconds since start; stands still while <see cref="Scale"/> is 0.</summary>
    public static double Now { get; private set; }

    /// <summary>Real seconds since start.</summary>
    public static double RealNow { get; private set; }

    public static float Delta { get; private set; }
    public static float RealDelta { get; private set; }
    public static long Frame { get; private set; }
    public static float Scale { get; set; } = 1;

    /// <summary>
    /// Every second frame, in which slow drifting things move: all in the same ones, so that nothing is drawn in between on a calm screen. Where frames
    /// are rare already, every one.
    /// </summary>
    internal static bool IsSlowTurn => Frame % 2 == 0 || RealDelta > RareFrame;

    const float RareFrame = 1 / 40f;

    /// <summary>Seconds between two fixed steps.</summary>
    public static float Step { get; set; } = 0.02f;

    /// <summary>Game seconds since the last replacing scene load.</summary>
    public static double SinceSceneLoad => Now - sceneLoadedAt;

    static double sceneLoadedAt, stepsDue;

    internal static void Advance(double realSeconds)
    {
        Frame++;
        RealNow += realSeconds;
        RealDelta = (float)realSeconds;
        var gameSeconds = Math.Min(realSeconds, LongestFrame) * Scale;
        Now += gameSeconds;
        Delta = (float)gameSeconds;
        stepsDue += gameSeconds;
    }

    internal static bool TakeStep()
    {
        if (stepsDue < Step)
            return false;
        stepsDue -= Step;
        return true;
    }

    internal static void SceneLoaded() => sceneLoadedAt = Now;

    internal static void Reset()
    {
        (Now, RealNow, Frame, sceneLoadedAt, stepsDue) = (0, 0, 0, 0, 0);
        (Delta, RealDelta, Scale, Step) = (0, 0, 1, 0.02f);
    }
}
