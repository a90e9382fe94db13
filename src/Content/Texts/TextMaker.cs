namespace Content.Texts;

/// <summary>
/// The language tables. English is what the code says, so that it can't go stale; other languages are authored in texts/, and a text whose English
/// has changed since is left out until it is translated again. <c>Content translate</c> brings their files up to date.
/// </summary>
public sealed class TextMaker : Maker
{
    const string Folder = "texts", Sources = "../src/Game", Books = "library/books.tsv";

    public override IEnumerable<string> Inputs => [Folder, Sources, Books];

    public override void Make(Workspace workspace)
    {
        var english = CollectEnglish(workspace.Authored(""), Console.WriteLine);
        workspace.Write("languages/en.txt", Table(english.Select(text => (text.Key, text.Value))));
        foreach (var file in Languages(workspace.Authored("")))
        {
            var translated = Translation.Read(file);
            var current = english.Where(text => translated.TryGetValue(text.Key, out var own) && own.English == text.Value && own.Text.Length > 0).ToList();
            var language = Path.GetFileNameWithoutExtension(file);
            workspace.Write($"languages/{language}.txt", Table(current.Select(text => (text.Key, translated[text.Key].Text))));
            if (current.Count < english.Count)
                Console.WriteLine($"{language}: {english.Count - current.Count} of {english.Count} texts wait for a translation");
        }
    }

    /// <summary>Adds what is new to the languages' files and empties what has changed; what the code no longer uses stays.</summary>
    public static int Translate(string authored)
    {
        var english = CollectEnglish(authored, Console.Error.WriteLine);
        foreach (var file in Languages(authored))
        {
            var translated = Translation.Read(file);
            foreach (var (key, text) in english)
                if (!translated.TryGetValue(key, out var own) || own.English != text)
                    translated[key] = new(key, text, "");
            File.WriteAllText(file, string.Join('\n', translated.Values.OrderBy(text => text.Key, StringComparer.Ordinal)));
        }
        return 0;
    }

    /// <summary>Texts as a table holds them, by key. Words that no code gives stand in texts/en.txt, and books name themselves.</summary>
    static SortedDictionary<string, string> CollectEnglish(string authored, Action<string> warn)
    {
        var sources = Directory.EnumerateFiles(Path.Combine(authored, Sources), "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        var english = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (key, text) in TextCollector.Collect(sources.Select(File.ReadAllText), warn))
            // A table can't hold white space at the edges: the code's own text stands.
            if (text.Trim() == text)
                english[key] = text.Replace("\n", @"\n");
        foreach (var (key, words) in Translation.Read(Path.Combine(authored, Folder, "en.txt")))
            english[key] = words.Text;
        foreach (var title in File.ReadLines(Path.Combine(authored, Books)).Skip(1).Select(line => line.Split('\t')[0]))
            english[$"book_{title}"] = title;
        return english;
    }

    static IEnumerable<string> Languages(string authored) =>
        Directory.EnumerateFiles(Path.Combine(authored, Folder), "*.txt").Where(file => Path.GetFileName(file) != "en.txt").Order(StringComparer.Ordinal);

    static string Table(IEnumerable<(string Key, string Text)> texts) => string.Concat(texts.Select(text => $"{text.Key}={text.Text}\n"));
}
