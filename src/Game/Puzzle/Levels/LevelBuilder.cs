using CrosswordCreator.Crossword;

namespace Game;

/// <summary>Makes a level out of a word: what its letters spell becomes the answers and the extra words.</summary>
public sealed class LevelBuilder(WordGroups words, LevelRules rules, Random random)
{
    const int LongWord = 5, ShortestUnusual = 3, LongestRare = 6, LayoutTries = 100;

    /// <summary>A star is something special: a small level has one, larger ones have one for so many answers.</summary>
    const int AnswersPerStar = 5, ShortestStarred = 3;

    /// <summary>How much worse an answer makes a level that is another one with an S behind it.</summary>
    const int PluralCost = 3;

    readonly CrosswordGenerator generator = new(random);

    /// <param name="bonusWords">How many answers get a star.</param>
    public GameLevel Build(BuildLevelBasedOnWordParams wanted, int bonusWords = 0)
    {
        var letters = wanted.levelWord.Replace("|", "");
        var common = CommonOf(letters, wanted);
        var uncommon = UncommonOf(letters, wanted);
        var rare = words.Rare.SpelledBy(letters, Or(wanted.rare_minRequiredWordLength, ShortestUnusual),
            Math.Min(letters.Length, Or(wanted.rare_maxRequiredWordLength, LongestRare))).FindAll(word => word != letters);
        var answers = AnswersOf(common, uncommon, wanted);
        var level = new GameLevel
        {
            word = string.Join('|', letters.AsEnumerable()),
            levelName = letters,
            answers = string.Join('|', answers),
            extraWords = string.Join('|', uncommon.Except(answers)),
            isChallengingLevel = wanted.isChallengingLevel,
            avgCompletionTime = -1,
            commonW = common,
            uncommonW = uncommon,
            rareW = rare,
        };
        RemoveWords(level, wanted);
        ChooseBonusWords(level, answers, bonusWords);
        level.extraWords = string.Join('|', GameLevel.WordsOf(level.extraWords).Union(rare).Except(GameLevel.WordsOf(level.answers).Select(answer => answer.TrimStart('*'))));
        Finish(level);
        return level;
    }

    /// <summary>Gives the answers their places, where they need any.</summary>
    public void Finish(GameLevel level)
    {
        if (rules.IsCrossword && level.coords.Length == 0)
            AnswerGrid.LayOut(level, generator, LayoutTries);
        level.actualWordCount = GameLevel.WordsOf(level.answers).Count;
    }

    /// <summary>How much would have to be taken out of a level or is missing there, and how much of it is the same again: the less, the better it is to play.</summary>
    public int Misfit(BuildLevelBasedOnWordParams wanted)
    {
        var answers = CommonOf(wanted.levelWord, wanted);
        var ideal = rules.MostAnswersOf(wanted) * 100 / (100 - rules.RemovalPercentage);
        return Math.Abs(answers.Count - ideal) + PluralCost * answers.Count(answer => answers.Contains(answer + 'S'));
    }

    /// <summary>The least number of answers that the level gets, without building it.</summary>
    public int CountAnswers(BuildLevelBasedOnWordParams wanted)
    {
        var uncommon = wanted.includeUncommonAsRequiredWords ? UncommonOf(wanted.levelWord, wanted) : [];
        var count = AnswersOf(CommonOf(wanted.levelWord, wanted), uncommon, wanted).Count;
        if (!Removes(wanted))
            return count;
        for (var passes = wanted.includeUncommonAsRequiredWords ? 2 : 1; passes > 0; passes--)
            count -= Math.Max(0, GameLevel.Surplus(count, rules.MostAnswersOf(wanted), wanted.runWordRemoval ? rules.RemovalPercentage : 0));
        return count;
    }

    List<string> CommonOf(string letters, LevelBuildParams wanted) =>
        words.Common.SpelledBy(letters, Or(wanted.common_minRequiredWordLength, letters.Length < LongWord ? 2 : 3), letters.Length);

    List<string> UncommonOf(string letters, LevelBuildParams wanted) =>
        words.Uncommon.SpelledBy(letters, Or(wanted.uncommon_minRequiredWordLength, ShortestUnusual), letters.Length);

    /// <summary>Always with the level's own word. Unusual words that are part of another answer aren't asked for.</summary>
    static List<string> AnswersOf(List<string> common, List<string> uncommon, BuildLevelBasedOnWordParams wanted)
    {
        var (answers, own) = (common.ToList(), wanted.levelWord.Replace("|", ""));
        if (wanted.includeUncommonAsRequiredWords)
            answers.AddRange(uncommon.Where(word => !common.Exists(longer => longer.Contains(word))));
        if (!answers.Contains(own))
            answers.Add(own);
        return answers;
    }

    /// <summary>Crossing answers need room, whatever is wanted.</summary>
    bool Removes(LevelBuildParams wanted) => wanted.runWordRemoval || rules.IsCrossword;

    void RemoveWords(GameLevel level, BuildLevelBasedOnWordParams wanted)
    {
        if (!Removes(wanted))
            return;
        var (most, percentage) = (rules.MostAnswersOf(wanted), wanted.runWordRemoval ? rules.RemovalPercentage : 0);
        if (wanted.includeUncommonAsRequiredWords)
            level.WordRemovalWithUncommonWords(most, percentage, level.rareW, level.uncommonW!, random);
        else
            level.WordRemoval(most, percentage, level.rareW, random);
    }

    /// <summary>
    /// A bonus is a word that the level would ask for anyway: first those that had to go so that it stays small, then one of its own answers.
    /// So nobody has to find a word for it that hardly anybody knows.
    /// </summary>
    void ChooseBonusWords(GameLevel level, List<string> askable, int count)
    {
        var (answers, own) = (GameLevel.WordsOf(level.answers), level.levelName);
        var removed = askable.Except(answers).ToArray();
        level.availExtraReq = string.Join('|', removed);
        level.extraWordsNeeded = Math.Min(count, Math.Max(1, askable.Count / AnswersPerStar));
        random.Shuffle(removed);
        var spare = answers.ToArray();
        random.Shuffle(spare);
        var chosen = removed.Concat(spare).Where(word => word.Length >= ShortestStarred && word != own).Take(level.extraWordsNeeded).ToList();
        level.extraRequiredWords = string.Concat(chosen.Select(word => word + '|'));
        level.answers = string.Join('|', answers.Except(chosen).Concat(chosen.Select(word => '*' + word)));
        level.extraWords = string.Join('|', GameLevel.WordsOf(level.extraWords).Except(chosen));
    }

    static int Or(int wanted, int usual) => wanted < 0 ? usual : wanted;
}
