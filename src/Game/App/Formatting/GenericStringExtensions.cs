namespace Game;

public static class GenericStringExtensions
{
    /// <summary>Formatted as a countdown: minutes and seconds, with hours only from one hour on.</summary>
    public static string ToString(this TimeSpan span, bool formatted)
    {
        if (!formatted)
            return span.ToString();
        return span < TimeSpan.FromHours(1)
            ? $"{Math.Max(0, span.Minutes):D2}:{Math.Max(0, span.Seconds):D2}"
            : $"{(int)span.TotalHours:D2}:{span.Minutes:D2}:{span.Seconds:D2}";
    }
}
