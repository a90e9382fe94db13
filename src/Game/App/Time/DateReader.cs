using System.Globalization;

namespace Game;

/// <summary>Reads stored and received dates. Times without a zone are taken as UTC.</summary>
public static class DateReader
{
    const int LastYear = 2999;

    public static DateTime Parse(string? dateTime, DateTime defaultValue) => TryParse(dateTime, out var parsed) ? parsed : defaultValue;

    /// <summary>False also for what only a clock that was far wrong can have told: features would wait for that time for ever.</summary>
    public static bool TryParse(string? text, out DateTime parsed) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out parsed) && parsed.Year <= LastYear;
}
