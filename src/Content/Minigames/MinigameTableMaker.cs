using Content.Themes;

namespace Content.Minigames;

/// <summary>The tables of the small games, one entry a line, as the lists of rows that the games read. A line that breaks its table's rules stops the build.</summary>
public sealed class MinigameTableMaker : Maker
{
    const string Folder = "minigames", Themes = "titles/Cadrelles/themes.txt";

    /// <summary>That can still be read on what moves.</summary>
    const int LongestWord = 9;

    const int FewestWords = 10;

    /// <param name="File">Of the folder.</param>
    /// <param name="Path">Of the resource.</param>
    /// <param name="Row">What a line becomes, or why it can't.</param>
    sealed record Table(string File, string Path, Func<string, string[]> Row);

    static readonly Table[] tables =
    [
        new("wordquiz.txt", "WordQuiz/word_data", ClueOf),
        new("wordchain.txt", "WordChain/word_data", ChainOf),
        new("wordbubbles.txt", "WordBubbles/levels", BubblesOf),
        new("whack.txt", "whack/levels", line => WordsOf(line, 5)),
        new("worddrop.txt", "worddrop/word_data", line => WordsOf(line, 4)),
        new("snakerun.txt", "snakeblock/word_data", line => WordsOf(line, 5)),
    ];

    public override IEnumerable<string> Inputs => [Folder, Themes];

    public override void Make(Workspace workspace)
    {
        foreach (var table in tables)
            workspace.Write($"{Folder}/{table.Path}.json", JsonFile.Bytes(Read(workspace.Authored($"{Folder}/{table.File}"), table.Row)));
        workspace.Write($"{Folder}/themes.json", JsonFile.Bytes(Read(workspace.Authored(Themes), ThemeOf)));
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

    /// <summary>Its name, and its words of three to eight letters.</summary>
    static string[] ThemeOf(string line) => Theme.Read(line) is var theme && theme.Words.Length >= FewestWords ? [theme.Name, .. theme.Words] : throw Broken(line);

    /// <summary>"3 | 5 45": from level 3 on five bubbles and 45 seconds.</summary>
    static string[] BubblesOf(string line) => line.Split(' ') is [var level, "|", var bubbles, var seconds] && int.Parse(bubbles) is > 1 and <= 12 ? [level, bubbles, seconds] : throw Broken(line);

    /// <summary>The one that differs comes first. What follows a # is for authors.</summary>
    static string[] WordsOf(string line, int count) => line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries) is var words && words.Length == count
        && words.Distinct().Count() == count && words.All(word => word.Length <= LongestWord) ? words : throw Broken(line);

    static ContentException Broken(string line) => new($"minigames: \"{line}\" breaks the rules of its table");
}
