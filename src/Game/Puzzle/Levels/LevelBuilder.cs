using CrosswordCreator.Crossword;

namespace Game;

/// <summary>Makes a level out of a word: what its letters spell becomes the answers and the extra words.</summary>
public sealed class LevelBuilder(WordGroups words, LevelRules rules, Random random)
{
    const int LongWord = 5, ShortestUnusual = 3, LongestRare = 6, LayoutTries = 100;

    readonly CrosswordGenerator generator = new(random);

    /// <param name="bonusWords">How many uncommon words become answers with a star.</param>
    public GameLevel Build(BuildLevelBasedOnWordParams wanted, int bonusWords = 0)
    {
        var letters = wanted.levelWord.Replace("|", "");
        var common = CommonOf(letters, wanted);
        var uncommon = UncommonOf(letters, wanted);
        var rare = words.Rare.SpelledBy(letters, Or(wanted.rare_minRequiredWordLength, ShortestUnusual),
            Math.Min(letters.Length, Or(wanted.rare_maxRequiredWordLength, LongestRare)));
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
        ChooseBonusWords(level, uncommon, bonusWords);

        var extraWords = GameLevel.WordsOf(level.extraWords);
        AddUncovered(extraWords, rare);
        level.extraWords = string.Join('|', extraWords);
        if (rules.IsCrossword)
            AnswerGrid.LayOut(level, generator, LayoutTries);
        level.actualWordCount = GameLevel.WordsOf(level.answers).Count;
        return level;
    }

    /// <summary>The least number of answers that the level gets, without building it.</summary>
    public int CountAnswers(BuildLevelBasedOnWordParams wanted)
    {
        var uncommon = wanted.includeUncommonAsRequiredWords ? UncommonOf(wanted.levelWord, wanted) : [];
        var count = AnswersOf(CommonOf(wanted.levelWord, wanted), uncommon, wanted).Count;
        for (var passes = wanted.includeUncommonAsRequiredWords ? 2 : 1; passes > 0; passes--)
            count -= Math.Max(0, GameLevel.Surplus(count, rules.MostAnswersOf(wanted), wanted.runWordRemoval ? rules.RemovalPercentage : 0));
        return count;
    }

    List<string> CommonOf(string letters, LevelBuildParams wanted) =>
        words.Common.SpelledBy(letters, Or(wanted.common_minRequiredWordLength, letters.Length < LongWord ? 2 : 3), letters.Length);

    List<string> UncommonOf(string letters, LevelBuildParams wanted) =>
        words.Uncommon.SpelledBy(letters, Or(wanted.uncommon_minRequiredWordLength, ShortestUnusual), letters.Length);

    static List<string> AnswersOf(List<string> common, List<string> uncommon, BuildLevelBasedOnWordParams wanted)
    {
        if (!wanted.includeUncommonAsRequiredWords)
            return common;
        var answers = common.ToList();
        AddUncovered(answers, uncommon);
        return answers;
    }

    void RemoveWords(GameLevel level, BuildLevelBasedOnWordParams wanted)
    {
        if (!wanted.runWordRemoval && !rules.IsCrossword)
            return;
        var (most, percentage) = (rules.MostAnswersOf(wanted), wanted.runWordRemoval ? rules.RemovalPercentage : 0);
        if (wanted.includeUncommonAsRequiredWords)
            level.WordRemovalWithUncommonWords(most, percentage, level.rareW, level.uncommonW!, random);
        else
            level.WordRemoval(most, percentage, level.rareW, random);
    }

    void ChooseBonusWords(GameLevel level, List<string> uncommon, int count)
    {
        var answers = GameLevel.WordsOf(level.answers);
        var candidates = uncommon.Except(answers).ToArray();
        level.availExtraReq = string.Join('|', candidates);
        level.extraWordsNeeded = count;
        if (count < candidates.Length)
            random.Shuffle(candidates);
        var chosen = candidates.Take(count).ToList();
        level.extraRequiredWords = string.Concat(chosen.Select(word => word + '|'));
        level.answers = string.Join('|', answers.Concat(chosen.Select(word => '*' + word)));
        level.extraWords = string.Join('|', GameLevel.WordsOf(level.extraWords).Except(chosen));
    }

    /// <summary>Words that are part of a longer one there are left out.</summary>
    static void AddUncovered(List<string> known, List<string> more)
    {
        foreach (var word in more)
            if (!known.Exists(longer => longer.Contains(word)))
                known.Add(word);
    }

    static int Or(int wanted, int usual) => wanted < 0 ? usual : wanted;
}
