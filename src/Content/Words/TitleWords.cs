namespace Content.Words;

/// <summary>Which word lists and level curves every title gets, as authored.</summary>
public sealed record TitleWords(Dictionary<string, VocabularyRule> Vocabularies, Dictionary<string, TitleWords.Title> Titles)
{
    /// <param name="Lists">The vocabulary of each folder of word lists, below the title's own folder.</param>
    /// <param name="Levels">The curve of each folder below Levels.</param>
    /// <param name="LongestRareWord">Boards on a wheel never take longer ones, and lists of them would only slow the start.</param>
    public sealed record Title(
        Dictionary<string, string> Lists,
        Dictionary<string, Curve> Levels,
        int LongestRareWord = 7);

    /// <param name="LeadsTo">The curve that players of this one change to later.</param>
    /// <param name="First">The levels that it begins with, where they aren't those of its language.</param>
    public sealed record Curve(string Vocabulary, string Plan, string? LeadsTo = null, string? First = null);

    public static TitleWords Read(Workspace workspace) => JsonFile.Read<TitleWords>(workspace.Authored("words/titles.json"));
}
