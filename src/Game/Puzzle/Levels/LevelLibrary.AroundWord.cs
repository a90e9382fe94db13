namespace Game;

/// <summary>Levels whose letters spell a given word and more.</summary>
public partial class LevelLibrary
{
    /// <param name="lengthFlexibility">How much longer than desired the level's word may be.</param>
    /// <param name="suits">Whether a longer word may make a level now.</param>
    /// <param name="mostAnswers">A fuller one won't do.</param>
    /// <returns>The first level with so many answers, else the one with the most; null where no longer word holds this one.</returns>
    public GameLevel? BuildLevelContainingWordOfLength(string word, int desiredLength, int desiredAnswers, bool runWordRemoval, int lengthFlexibility, Func<string, bool>? suits = null, int mostAnswers = int.MaxValue)
    {
        var (builder, best, most) = (Builder, default(BuildLevelBasedOnWordParams), 0);
        for (var length = desiredLength; length <= desiredLength + lengthFlexibility; length++)
            foreach (var larger in FindLargerWordContainingWord(word, length))
            {
                if (suits?.Invoke(larger) == false)
                    continue;
                var wanted = new BuildLevelBasedOnWordParams { levelWord = larger, runWordRemoval = runWordRemoval, amountRequired = desiredAnswers };
                var answers = builder.CountAnswers(wanted);
                if (answers > mostAnswers)
                    continue;
                if (answers >= desiredAnswers)
                    return BuildLevelBasedOnWord(wanted);
                if (answers > most)
                    (best, most) = (wanted, answers);
            }
        return best == null ? null : BuildLevelBasedOnWord(best);
    }

    /// <summary>The words of a length whose letters spell a shorter one, the best known first.</summary>
    public IEnumerable<string> FindLargerWordContainingWord(string smallWord, int desiredLevelLength)
    {
        var words = Words;
        return smallWord.Length >= desiredLevelLength || words.Common.OfLength(desiredLevelLength).Count == 0 ? []
            : new[] { words.Common, words.Uncommon, words.Rare }.SelectMany(list => list.OfLength(desiredLevelLength)).Where(larger => WordList.CanSpell(larger, smallWord));
    }
}
