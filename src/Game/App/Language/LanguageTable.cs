namespace Game;

/// <summary>The texts of one language, one "key=text" a line. Lines that begin with "//" are comments, \n breaks a line.</summary>
public sealed record LanguageTable(string Name, string Text)
{
    const string Folder = "languages", English = "en";
    static readonly char[] lineEnds = ['\r', '\n'];

    /// <summary>The languages that the running title offers.</summary>
    public static List<LanguageTable> Offered =>
    [
        .. from path in Resources.List(Folder)
           let name = path[(Folder.Length + 1)..]
           where name == English || App.Meta.supportsSpanish
           select new LanguageTable(name, Resources.Text(path)!),
    ];

    public Dictionary<string, string> Parse()
    {
        var texts = new Dictionary<string, string>();
        foreach (var line in Text.Split(lineEnds))
            if (Split(line) is var (key, text))
                texts[key] = text;
        return texts;
    }

    static (string Key, string Text)? Split(string line)
    {
        var start = 0;
        while (start < line.Length && line[start] < ' ')
            start++;
        var equals = line.IndexOf('=', start);
        if (equals <= start || equals == line.Length - 1 || line.AsSpan(start).StartsWith("//"))
            return null;
        return (line[start..equals].Trim(), line[(equals + 1)..].Trim().Replace(@"\n", "\n"));
    }
}
