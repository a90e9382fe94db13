namespace Engine;

/// <summary>A component that is played move by move, such as a level or a small game: tells scripts what a player would do next.</summary>
public interface IPlayable
{
    /// <summary>Neither won nor lost: the player has a move.</summary>
    bool IsOpen { get; }

    /// <summary>The next move as lines of a script; none while something still has to settle.</summary>
    /// <param name="wins">As a good player would; else on the shortest way to lose.</param>
    IEnumerable<string> NextMove(bool wins);
}
