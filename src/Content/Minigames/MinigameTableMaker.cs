namespace Content.Minigames;

/// <summary>The tables of the small games, one entry a line, as the lists of rows that the games read. A line that breaks its table's rules stops the build.</summary>
public sealed class MinigameTableMaker : Maker
{
    const string Folder = "minigames";

    /// <summary>That can still be read on what moves.</summary>
    const int LongestWord = 9;

    /// <param name="File">Of the folder.</param>
    /// <param name="Path">Of the resource.</param>
    /// <param name="Row">What a line becomes, or why it can't.</param>
    sealed record Table(string File, string Path, Func<string, string[]> Row);

    static readonly Table[] tables =
    [
        new("wordquiz.txt", "WordQuiz/word_data", ClueOf),
        new("wordchain.txt", "WordChain/word_data", ChainOf),
        new("whack.txt", "whack/levels", line => WordsOf(line, 5)),
        new("worddrop.txt", "worddrop/word_data", line => [ThemeOf(line), .. WordsOf(line, 4)]),
        new("snakerun.txt", "snakeblock/word_data", line => WordsOf(line, 5)),
        new("wordladder.txt", "WordLadder/word_ladder_levels", LadderOf),
    ];

    public override IEnumerable<string> Inputs => [Folder];

    public override void Make(Workspace workspace)
    {
        foreach (var table in tables)
            workspace.Write($"{Folder}/{table.Path}.json", JsonFile.Bytes(Read(workspace.Authored($"{Folder}/{table.File}"), table.Row)));
    }

    /// <summary>The lines without remarks and blank ones. The first entry of a row comes once.</summary>
    static List<string[]> Read(string file, Func<string, string[]> row)
    {
        var (rows, known) = (new List<string[]>(), new HashSet<string>());
        foreach (var line in File.ReadLines(file).Where(line => line.Length > 0 && !line.StartsWith('#')))
        {
            var read = row(line);
            if (!known.Add(string.Join(' ', read)))
                throw new ContentException($"{Path.GetFileName(file)}: {line} is there twice");
            rows.Add(read);
        }
        return rows;
    }

    /// <summary>"bear | Sleeps all winter": the word, and a clue that doesn't give it away.</summary>
    static string[] ClueOf(string line) => line.Split(" | ") is [var word, var clue] && word.Length is >= 4 and <= 8 && clue.Length <= 60
        && !clue.Split(' ', ',', '.', '-').Contains(word, StringComparer.OrdinalIgnoreCase) ? [word.ToUpperInvariant(), "", clue] : throw Broken(line);

    /// <summary>"mid AIR port": the middle word ends the first and begins the last.</summary>
    static string[] ChainOf(string line) => line.Split(' ') is [var first, var answer, var last] && answer.Length >= 2
        ? [first.ToUpperInvariant(), answer.ToUpperInvariant(), last.ToUpperInvariant()] : throw Broken(line);

    /// <summary>What the words have in common stands behind a #.</summary>
    static string ThemeOf(string line) => line.Split('#') is [_, var theme] && theme.Trim() is { Length: > 0 } name ? char.ToUpperInvariant(name[0]) + name[1..] : throw Broken(line);

    /// <summary>The one that differs comes first.</summary>
    static string[] WordsOf(string line, int count) => line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries) is var words && words.Length == count
        && words.Distinct().Count() == count && words.All(word => word.Length <= LongestWord) ? words : throw Broken(line);

    /// <summary>"pot pet pea": one way, each word a letter apart from the one before. The level is its two ends.</summary>
    static string[] LadderOf(string line)
    {
        var words = line.ToUpperInvariant().Split(' ');
        return words.Length > 1 && Enumerable.Range(1, words.Length - 1).All(i => words[i].Length == words[0].Length && words[i].Zip(words[i - 1]).Count(pair => pair.First != pair.Second) == 1)
            ? [words[0], words[^1]] : throw Broken(line);
    }

    static ContentException Broken(string line) => new($"minigames: \"{line}\" breaks the rules of its table");
}
