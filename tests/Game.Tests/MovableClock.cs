namespace Game.Tests;

/// <summary>A device clock that stands still until the test moves it.</summary>
sealed class MovableClock : TimeProvider
{
    public DateTimeOffset Time = new(2030, 5, 6, 22, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => Time;
    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(4.5), "", "");
}
