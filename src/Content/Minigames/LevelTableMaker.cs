/*
 * Spreads a short authored table over levels 0 to 600 of four word games. Make reads lines such as
 * "wordfill: 10 | 4 60" into a lookup by game; Each then finds the values that hold at a level and
 * hands them to a function that shapes that game's entry.
 */
namespace Content.Minigames;

/// <summary>How hard each level of a small game is. The authored lines hold until the next one; the games read an entry for each level.</summary>
public sealed class LevelTableMaker : Maker
{
    const string File = "minigames/levels.txt";
    const int Levels = 601;

    /// <summary>In place of a time.</summary>
    const string Endless = "&";

    public override IEnumerable<string> Inputs => [File];

    public override void Make(Workspace workspace)
    {
        var games = System.IO.File.ReadLines(workspace.Authored(File)).Where(line => line.Length > 0 && !line.StartsWith('#')).Select(line => line.Split(": ") is [var game, var rest]
            && rest.Split(" | ") is [var from, var values] ? (Game: game, From: int.Parse(from), Values: values.Split(' ')) : throw new ContentException($"{File}: {line}")).ToLookup(line => line.Game);
        workspace.Write("minigames/WordMemory/WordMemory_levels.json", JsonFile.Bytes(Each("wordmemory", (values, level) => new { level, pairs = int.Parse(values[0]), lives = int.Parse(values[1]) })));
        workspace.Write("minigames/WordBubbles/levels.json", JsonFile.Bytes(Each("wordbubbles", (values, level) => new { LevelIndex = level, FragmentsCount = int.Parse(values[0]), TimeLength = values[1] == Endless ? 0 : int.Parse(values[1]) })));
        workspace.Write("minigames/WordFill/word_fill_levels.json", JsonFile.Bytes(Each("wordfill", (values, _) => new { letters = int.Parse(values[0]), seconds = int.Parse(values[1]) })));
        // The values take turns by level: with three of them, level 7 gets values[7 % 3], the
        // second.
        workspace.Write("minigames/WordJumble/levels.json", JsonFile.Bytes(Each("wordjumble", (values, level) => (level, values[level % values.Length])).ToDictionary(entry => $"{entry.level}", entry => new Dictionary<string, string> { ["WordLength"] = entry.Item2 })));

        // Last goes by the order in the file, so a game's lines must stand in rising order. With
        // lines from 0 and from 10, level 9 takes the first and level 10 the second. A game
        // without a line from 0 or below makes Last throw.
        IEnumerable<T> Each<T>(string game, Func<string[], int, T> entry) =>
            Enumerable.Range(0, Levels).Select(level => entry(games[game].Last(line => line.From <= level).Values, level));
    }
}
