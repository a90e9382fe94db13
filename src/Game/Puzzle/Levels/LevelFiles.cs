using System.Collections;

namespace Game;

/// <summary>Where a title's level files and word lists lie, and what they hold. Reading needs nothing of the running app, so another thread can do it.</summary>
/// <param name="Folder">The title's own, with a slash at its end.</param>
/// <param name="WordGroup">The group of players whose word lists are wanted; null where there is one list for all.</param>
/// <param name="HasCurves">Groups of players have levels of their own.</param>
public sealed record LevelFiles(string Folder, string? WordGroup, bool HasCurves)
{
    const string English = "en", FirstBucket = "A";

    /// <summary>A path below the folder of levels; groups of players may share one.</summary>
    public string PathOf(string language, string bucket) =>
        !HasCurves ? language
        : language != English || bucket == FirstBucket ? $"android/{language}"
        : $"android/{language}_{bucket}";

    /// <summary>Null when there is no such file, or nothing in it can be read.</summary>
    public List<GameLevel>? ReadLevels(string path, string language) =>
        Resources.Text($"{Folder}Levels/{path}/Flattened_Levels") is { } text && Json.Read(text) is IDictionary curve ? ParseLevels(curve, language) : null;

    public WordGroups ReadWords(string language)
    {
        var folder = language != English ? $"{Folder}{language}/" : WordGroup != null ? $"{Folder}WordGroups/{GroupOrFirst()}/" : Folder;
        return new(ReadList(folder + "CommonWords"), ReadList(folder + "UncommonWords"), ReadList(folder + "RareWords"));
    }

    /// <summary>The levels of a chapter or a whole curve, by their index.</summary>
    public static List<GameLevel> ParseLevels(IDictionary chapter, string language) =>
        [.. (chapter["levels"] as IList ?? Array.Empty<object>()).OfType<IDictionary>().Select(level => ParseLevel(level, language))
            .Where(level => level is { word.Length: > 0, answers.Length: > 0 }).OrderBy(level => level.levelIndex)];

    public static GameLevel ParseLevel(IDictionary record, string language)
    {
        var (letters, name, extraWords, more) = (Text("l"), Text("n"), Text("e"), Text("d"));
        if (more.Length > 0)
            extraWords = $"{extraWords}|{more}".TrimStart('|');
        var hasLayout = Text("m").Length > 0 && record["g"] != null;
        return new()
        {
            word = letters,
            answers = Text("r"),
            extraWords = extraWords,
            availExtraReq = extraWords,
            levelName = name.Length > 0 ? name : letters.Replace("|", ""),
            coords = hasLayout ? Text("m") : "",
            gridSize = hasLayout ? Text("g") : "",
            avgCompletionTime = LooseValue.Read(record["c_t"], -1f),
            language = language,
        };

        string Text(string key) => LooseValue.TextOf(record[key]);
    }

    /// <summary>The group's name comes from the server: only a plain one that has lists becomes part of a path.</summary>
    string GroupOrFirst() =>
        WordGroup is { Length: > 0 } && WordGroup.All(char.IsAsciiLetterOrDigit) && Resources.List($"{Folder}WordGroups/{WordGroup}/CommonWords").Count > 0 ? WordGroup : FirstBucket;

    static WordList ReadList(string folder) =>
        new(Resources.List(folder).SelectMany(path => Json.Read<List<string>>(Resources.Text(path) ?? "") ?? []).Select(word => word.ToUpperInvariant()));
}
