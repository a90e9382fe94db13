namespace Content.Words;

/// <summary>What a word means, in our own words.</summary>
/// <param name="Base">The word whose meaning it has, for a form such as "voted".</param>
public sealed record WrittenMeaning(string Meaning, string Class, string? Base)
{
    /// <summary>By word, in upper case.</summary>
    public static Dictionary<string, WrittenMeaning> Read(Workspace workspace) =>
        File.ReadLines(workspace.Authored("words/meanings.tsv")).Select(line => line.Split('\t'))
            .ToDictionary(fields => fields[0], fields => new WrittenMeaning(fields[1], fields[2], fields.ElementAtOrDefault(3)));
}
