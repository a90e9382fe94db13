namespace Game;

/// <summary>
/// Times that were kept for a feature to wait by. One that lies in the future was told by a clock that was ahead: it counts as wrong, not as recent,
/// or the feature would wait until that date. Only the live events have a guard of their own.
/// </summary>
static class KeptTime
{
    /// <summary>Between the device's clock and the server's.</summary>
    static readonly TimeSpan inaccuracy = TimeSpan.FromMinutes(10);

    /// <summary>When something last happened.</summary>
    /// <param name="otherwise">For a wrong time; long ago when it isn't given.</param>
    public static DateTime Last(DateTime kept, DateTime otherwise = default) => Until(kept, TimeSpan.Zero, otherwise);

    /// <summary>The end of something that takes no longer than this.</summary>
    public static DateTime Until(DateTime kept, TimeSpan longest, DateTime otherwise = default)
    {
        var now = DateTimeCheat.UtcNow > DateTimeCheat.ServerNow ? DateTimeCheat.UtcNow : DateTimeCheat.ServerNow;
        return kept - now > longest + inaccuracy ? otherwise : kept;
    }

    public static DateTime Until(DateTime kept, double longestDays) => Until(kept, TimeSpan.FromDays(longestDays));
}
