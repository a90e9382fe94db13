using System.Text.Json.Nodes;

namespace Content.Texts;

/// <summary>
/// The language tables. English is what the code says, so that it can't go stale; other languages are authored in a folder each below texts/, with a file for
/// each folder of the code. A text whose English has changed since is left out until it is translated again. <c>Content translate</c> brings the files up to date.
/// </summary>
public sealed class TextMaker : Maker
{
    const string Folder = "texts", Sources = "../src/Game", Books = "library/books.tsv", Titles = "titles", Shared = "Shared";

    /// <param name="Place">The folder of the code that says it.</param>
    readonly record struct English(string Text, string Place);

    public override IEnumerable<string> Inputs => [Folder, Sources, Books, Titles];

    public override void Make(Workspace workspace)
    {
        var english = CollectEnglish(workspace.Authored(""), Console.WriteLine);
        workspace.Write("languages/en.txt", Table(english.Select(text => (text.Key, text.Value.Text))));
        foreach (var folder in Languages(workspace.Authored("")))
        {
            var (language, translated) = (Path.GetFileName(folder), Read(folder));
            var current = english.Where(text => translated.TryGetValue(text.Key, out var own) && own.English == text.Value.Text && own.Text.Length > 0).ToList();
            workspace.Write($"languages/{language}.txt", Table(current.Select(text => (text.Key, translated[text.Key].Text))));
            if (current.Count < english.Count)
                Console.WriteLine($"{language}: {english.Count - current.Count} of {english.Count} texts wait for a translation");
        }
    }

    /// <summary>Adds what is new to the languages' files, empties what has changed, and moves each text to where the code now says it.</summary>
    public static int Translate(string authored)
    {
        var english = CollectEnglish(authored, Console.Error.WriteLine);
        foreach (var folder in Languages(authored))
        {
            var translated = Read(folder);
            foreach (var old in Directory.EnumerateFiles(folder))
                File.Delete(old);
            foreach (var place in english.GroupBy(text => text.Value.Place))
                File.WriteAllText(Path.Combine(folder, place.Key + ".txt"), string.Join('\n', place.Select(text =>
                    translated.TryGetValue(text.Key, out var own) && own.English == text.Value.Text ? own : new(text.Key, text.Value.Text, ""))));
        }
        return 0;
    }

    /// <summary>Texts as a table holds them, by key. Words that no code gives stand in texts/en.txt, and books name themselves.</summary>
    static SortedDictionary<string, English> CollectEnglish(string authored, Action<string> warn)
    {
        var sources = Path.GetFullPath(Path.Combine(authored, Sources));
        var english = new SortedDictionary<string, English>(StringComparer.Ordinal);
        foreach (var place in Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal).GroupBy(file => PlaceOf(Path.GetRelativePath(sources, file))))
            foreach (var (key, text) in TextCollector.Collect(place.Select(File.ReadAllText), warn))
                // A table can't hold white space at the edges: the code's own text stands.
                if (text.Trim() == text && !english.TryAdd(key, new(text.Replace("\n", @"\n"), place.Key)) && english[key].Text != text.Replace("\n", @"\n"))
                    warn($"'{key}' stands for \"{english[key].Text}\" and in {place.Key} for \"{text}\"");
        foreach (var (key, words) in Translation.Read(Path.Combine(authored, Folder, "en.txt")))
            english[key] = new(words.Text, Shared);
        foreach (var title in File.ReadLines(Path.Combine(authored, Books)).Skip(1).Select(line => line.Split('\t')[0]))
            english[$"book_{title}"] = new(title, Shared);
        foreach (var (title, text) in Descriptions(authored))
            english[$"about_{title}"] = new(text, title);
        return english;
    }

    /// <summary>What each title says of itself to the players of others.</summary>
    static IEnumerable<(string Title, string Text)> Descriptions(string authored) =>
        from file in Directory.EnumerateFiles(Path.Combine(authored, Titles), "configs.json", SearchOption.AllDirectories)
        let text = (string?)JsonNode.Parse(File.ReadAllText(file))?["gameConfig"]?["appIndexDescription"]
        where text != null
        select (Path.GetFileName(Path.GetDirectoryName(file)!), text);

    /// <summary>The subsystem, or the title, that a file of the code belongs to.</summary>
    static string PlaceOf(string file) => file.Split(Path.DirectorySeparatorChar) switch
    {
        ["Titles", var title, _, ..] => title,
        [var subsystem, _, ..] => subsystem,
        _ => Shared,
    };

    static Dictionary<string, Translation> Read(string folder) =>
        Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal).SelectMany(file => Translation.Read(file).Values).GroupBy(text => text.Key)
            .ToDictionary(same => same.Key, same => same.FirstOrDefault(text => text.Text.Length > 0) ?? same.First());

    static IEnumerable<string> Languages(string authored) => Directory.EnumerateDirectories(Path.Combine(authored, Folder)).Order(StringComparer.Ordinal);

    static string Table(IEnumerable<(string Key, string Text)> texts) => string.Concat(texts.Select(text => $"{text.Key}={text.Text}\n"));
}
