namespace Game;

/// <summary>The playable words of a language by how well players know them: common ones are answers, the others count as extra words.</summary>
public sealed record WordGroups(WordList Common, WordList Uncommon, WordList Rare)
{
    /// <summary>For a language without lists of its own: what the levels of its curve ask for and accept.</summary>
    public static WordGroups Of(IReadOnlyCollection<GameLevel> levels)
    {
        var answers = levels.SelectMany(level => GameLevel.WordsOf(level.answers)).ToHashSet();
        return new(new(answers), WordList.Empty, new(levels.SelectMany(level => GameLevel.WordsOf(level.extraWords)).Where(word => !answers.Contains(word))));
    }
}
