namespace Trials;

/// <summary>What a player sees of the own progress.</summary>
/// <param name="Board">The letters that are found.</param>
public sealed record Progress(int Level, decimal Coins, string Board)
{
    /// <summary>Nothing that was seen earlier is missing. A finished level brings an empty board.</summary>
    public bool Holds(Progress earlier) =>
        Coins >= earlier.Coins && (Level > earlier.Level || Level == earlier.Level && Board.Count(char.IsLetter) >= earlier.Board.Count(char.IsLetter));
}
