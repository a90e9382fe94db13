namespace Game;

/// <summary>Motions that draw the eye: soon at first, and ever more rarely for somebody who has seen them and stays.</summary>
static class NowAndThen
{
    const float Growth = 1.7f, LongestPause = 20;

    /// <param name="motion">Makes it anew for each time.</param>
    public static void PlayNowAndThen(this Component on, float pause, Func<Tween> motion) =>
        new Sequence().Wait(pause).Append(motion())
            .Then(() => on.PlayNowAndThen(MathF.Min(pause * Growth, LongestPause), motion))
            .On(on);
}
