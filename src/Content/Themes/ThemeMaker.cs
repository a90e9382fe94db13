namespace Content.Themes;

/// <summary>The words of the balloon title: a few of each theme for the levels in order, and all of them for the random levels that follow.</summary>
public sealed class ThemeMaker : Maker
{
    const string Themes = "titles/Cadrelles/themes.txt", Folder = "data/wordgame/Cadrelles/";

    /// <summary>Random levels take one word of each of the last two lists and the others from the first four.</summary>
    const int Lists = 6, FewestInFirstLists = 11;

    /// <summary>The first two levels teach, with grids of their own.</summary>
    static readonly Theme[] lessons =
    [
        new("Let's Start! (Tutorial)", ["FINGER", "SWIPE", "WIN"]), new("Breakfast Time", ["EGG", "BREAD", "MILK"]),
    ];

    /// <param name="cateory">The game reads it under this name.</param>
    sealed record Category(string cateory, string[] words);

    public override IEnumerable<string> Inputs => [Themes];

    public override void Make(Workspace workspace)
    {
        var themes = File.ReadLines(workspace.Authored(Themes)).Select(Theme.Read).ToList();
        var levels = lessons.Concat(themes.Select((theme, index) => theme with { Words = LevelWords.Pick(theme, lessons.Length + index + 1) })).ToList();
        workspace.Write(Folder + "word_categories_json.json", JsonFile.Bytes(new { data = levels.Select(level => new Category(level.Name, level.Words)) }));
        workspace.Write(Folder + "word_categories_json_backup.json", JsonFile.Bytes(themes.ToDictionary(theme => theme.Name, Split)));
        workspace.Write(Folder + "CadrellesLevelData.txt", string.Join('\n', levels.Select((level, index) => $"{index + 1},{level.Words.Length}").Prepend("level,words")));
    }

    /// <summary>The longest words alone at the end, so that each random level has two of them.</summary>
    static string[][] Split(Theme theme)
    {
        var words = theme.Words.OrderBy(word => word.Length).ToArray();
        var last = Math.Min(3, (words.Length - FewestInFirstLists) / 2);
        if (last < 1)
            throw new ContentException($"{theme.Name} needs {FewestInFirstLists + 2} words");
        var first = words[..^(2 * last)].Index().ToLookup(word => word.Index % (Lists - 2), word => word.Item);
        return [.. first.OrderBy(list => list.Key).Select(list => list.ToArray()), words[^(2 * last)..^last], words[^last..]];
    }
}
