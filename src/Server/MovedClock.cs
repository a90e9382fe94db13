using System.Globalization;

namespace Server;

/// <summary>Goes as the system's, but began at another time.</summary>
sealed class MovedClock(TimeSpan by) : TimeProvider
{
    public static MovedClock At(string time) => new(DateTimeOffset.Parse(time, CultureInfo.InvariantCulture) - System.GetUtcNow());

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + by;
}
