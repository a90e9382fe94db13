namespace Trials;

/// <summary>What a player sees of the own progress.</summary>
/// <param name="Board">The letters that are found.</param>
public sealed record Progress(int Level, decimal Coins, string Board)
{
    /// <summary>Steps that print it; a tip that is shown on the board is no part of it. The level's name makes way for what the player has just gained.</summary>
    public const string Steps = "until LevelName\nprint LevelName\nprint credits\nprint AnswerBoard";

    public static Progress Read(string output) =>
        output.ReplaceLineEndings("\n").Split('\n') is [var level, var coins, var board, ..]
            ? new(int.Parse(level.Split(' ')[^1]), decimal.Parse(coins), string.Join(' ', board.Split(' ').Where(word => !word.Any(char.IsLower))))
            : throw new FormatException($"This isn't what was asked for: {output}");

    /// <summary>Nothing that was seen earlier is missing. A finished level brings an empty board.</summary>
    public bool Holds(Progress earlier) =>
        Coins >= earlier.Coins && (Level > earlier.Level || Level == earlier.Level && Board.Count(char.IsLetter) >= earlier.Board.Count(char.IsLetter));
}
