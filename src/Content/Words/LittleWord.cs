namespace Content.Words;

/// <summary>A word that the thesaurus leaves out, such as "the", "oops" or "hoodie": our own meaning, or the word it is a form of.</summary>
public sealed record LittleWord(string? Base, Meaning? Meaning)
{
    public static Dictionary<string, LittleWord> Read(string file) =>
        File.ReadLines(file).Select(line => line.Split('\t')).ToDictionary(fields => fields[0], fields => fields switch
        {
            [_, ['=', .. var baseWord]] => new LittleWord(baseWord, null),
            [_, var category, var definition] => new LittleWord(null, new(category, definition)),
            _ => throw new ContentException($"{Path.GetFileName(file)}: \"{fields[0]}\" needs a class and a definition, or = and its base word"),
        });
}
