namespace Content.Words;

/// <summary>What every level of a curve must keep to, whatever its plan.</summary>
public static class CurveRules
{
    /// <summary>Up to here the wheel shows the longest answer in order, so it must use every letter.</summary>
    const int LastGuidedLevel = 12;

    /// <summary>For how many levels players remember a word.</summary>
    public const int Memory = 300;

    /// <summary>The curve's faults, in words for whoever authors the plans.</summary>
    public static IEnumerable<string> Faults(IReadOnlyList<Puzzle> levels)
    {
        var lastSeen = new Dictionary<LetterSet, int>();
        foreach (var (index, level) in levels.Index())
        {
            var name = $"level {index + 1}, {level.Letters}";
            if (level.Answers.Count < 2)
                yield return $"{name}: has fewer than two answers";
            if (level.Answers.Concat(level.ExtraWords).FirstOrDefault(word => !level.LetterSet.CanSpell(word.Letters)) is { } wrong)
                yield return $"{name}: its letters don't spell {wrong.Text}";
            if (index < LastGuidedLevel && level.Answers.All(answer => answer.Text.Length < level.Letters.Length))
                yield return $"{name}: no answer uses every letter";
            if (lastSeen.TryGetValue(level.LetterSet, out var earlier) && index - earlier < Memory)
                yield return $"{name}: has the letters of level {earlier + 1}";
            lastSeen[level.LetterSet] = index;
        }
    }
}
