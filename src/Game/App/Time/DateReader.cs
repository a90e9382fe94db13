using System.Globalization;

namespace Game;

/// <summary>Reads stored and received dates. Times without a zone are taken as UTC.</summary>
public static class DateReader
{
    public static DateTime Parse(string? dateTime)
    {
        if (TryParse(dateTime, out var parsed))
            return parsed;
        Log.Error($"DateReader.Parse(). Couldn't parse: {dateTime}, returning DateTime.UtcNow.");
        return DateTimeCheat.Device.GetUtcNow().UtcDateTime;
    }

    public static DateTime Parse(string? dateTime, DateTime defaultValue) => TryParse(dateTime, out var parsed) ? parsed : defaultValue;

    public static bool TryParse(string? text, out DateTime parsed) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out parsed);
}
