namespace Content.Texts;

/// <summary>One text of a language: the English it was made from, and itself, empty while it waits for a translator.</summary>
public sealed record Translation(string Key, string English, string Text)
{
    /// <summary>Reads entries of two lines: "// English" and "key=text". Breaks in texts are written \n.</summary>
    public static Dictionary<string, Translation> Read(string file)
    {
        var translations = new Dictionary<string, Translation>();
        var english = "";
        foreach (var line in File.Exists(file) ? File.ReadLines(file) : [])
            if (line.StartsWith("// "))
                english = line[3..];
            else if (line.Split('=', 2) is [var key, var text] && (text.Length > 0 || !translations.ContainsKey(key)))
                translations[key] = new(key, english, text);      // a merge may leave an entry twice
        return translations;
    }

    public override string ToString() => $"// {English}\n{Key}={Text}\n";
}
