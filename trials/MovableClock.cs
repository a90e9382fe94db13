namespace Trials;

/// <summary>The server's, which goes with the game's.</summary>
sealed class MovableClock : TimeProvider
{
    public DateTimeOffset Time { get; set; } = System.GetUtcNow();

    public override DateTimeOffset GetUtcNow() => Time;
}
