namespace Game;

/// <summary>Levels made while playing, out of a word.</summary>
public partial class LevelLibrary
{
    const int FewestAnswers = 6, FewestChallengingAnswers = 5, MostBuilds = 10, MostDraws = 200;

    /// <summary>More would use up the best words first and leave the worst for later.</summary>
    const int ComparedWords = 12;

    /// <summary>Test devices: the next dynamic level is built around it.</summary>
    string QAhackedWord = "";

    /// <summary>Give it a seed, and the same levels come again.</summary>
    public Random Random { get; set; } = Random.Shared;

    public string QAHACK_SetDesiredLevelGenWord { get => QAhackedWord; set => QAhackedWord = value; }

    LevelBuilder Builder =>
        new(Words, new(App.getGameEcon.remLevelWordMax, App.getGameEcon.remWordRemovalPercentage, IsCrossword), Random);

    static bool IsCrossword => CrosswordTitle.Current.IsCrossword;

    /// <summary>A fresh copy of a curve's level, with no progress.</summary>
    public GameLevel BuildLevel(GameLevel level)
    {
        var copy = new GameLevel
        {
            word = level.word,
            answers = level.answers,
            extraWords = level.extraWords,
            availExtraReq = level.extraWords,
            levelName = level.levelName,
            coords = level.coords,
            gridSize = level.gridSize,
            avgCompletionTime = -1,
            language = Language,
        };
        Builder.Finish(copy);
        return copy;
    }

    public GameLevel BuildLevelBasedOnWord(BuildLevelBasedOnWordParams buildParams)
    {
        var level = Builder.Build(buildParams, buildParams.calculateAvailableExtraRequired ? CountRequiredExtraWords(buildParams.requiredExtraWords) : 0);
        level.language = Language;
        debug_extraRequiredWords = GameLevel.WordsOf(level.extraRequiredWords);
        if (!CompanyDevices.CompanyDevice())
            level.commonW = level.uncommonW = level.rareW = null;
        return level;
    }

    /// <summary>
    /// A level around a random word that wasn't played lately, with enough answers wherever a word of any length gives them. Of some such words the one
    /// is taken whose answers are nearest to the wanted number, and varied.
    /// </summary>
    public GameLevel BuildDynamicLevel(DynamicLevelBuildParams buildParams)
    {
        var (builder, best) = (Builder, default(GameLevel));
        var fewest = buildParams.amountRequired < 0 ? FewestAnswers : Math.Min(FewestAnswers, buildParams.amountRequired);
        foreach (var wanted in WordsToPlay(buildParams.levelWordLength).Select(Around)
            .Where(wanted => builder.CountAnswers(wanted) >= fewest).Take(ComparedWords).OrderBy(builder.Misfit))
        {
            var level = BuildLevelBasedOnWord(wanted);
            if (best == null || level.actualWordCount > best.actualWordCount)
                best = level;
            if (best.actualWordCount >= fewest)
                break;
        }
        return best ?? BuildLevelBasedOnWord(Around(WordsToPlay(buildParams.levelWordLength).First()));

        BuildLevelBasedOnWordParams Around(string word) => new()
        {
            levelWord = word,
            runWordRemoval = true,
            amountRequired = buildParams.amountRequired,
            common_minRequiredWordLength = buildParams.common_minRequiredWordLength,
            uncommon_minRequiredWordLength = buildParams.uncommon_minRequiredWordLength,
            rare_minRequiredWordLength = buildParams.rare_minRequiredWordLength,
            calculateAvailableExtraRequired = buildParams.calculateAvailableExtraRequired,
        };
    }

    public GameLevel GetDynamicDailyChallengeLevel(DynamicLevelBuildParams buildParams) => BuildDynamicLevel(buildParams);

    /// <summary>A level that asks for uncommon words too.</summary>
    public GameLevel BuildChallengingLevelForNormalProgression(int retries)
    {
        GameLevel level;
        do
            level = BuildLevelBasedOnWord(DrawChallenge());
        while (level.actualWordCount < FewestChallengingAnswers && retries++ < MostBuilds);
        return level;
    }

    BuildLevelBasedOnWordParams DrawChallenge()
    {
        var (builder, words) = (Builder, Words);
        var wanted = new BuildLevelBasedOnWordParams { runWordRemoval = true, isChallengingLevel = true, includeUncommonAsRequiredWords = true, requiredExtraWords = 1 };
        for (var draw = 0; draw < MostDraws; draw++)
        {
            var length = Random.Next(3, 8);
            string[] candidates = [.. words.Common.OfLength(length), .. words.Uncommon.OfLength(length)];
            if (candidates.Length == 0)
                continue;
            wanted.levelWord = candidates[Random.Next(candidates.Length)];
            if (!PlayerVars.IsRecent(wanted.levelWord) && builder.CountAnswers(wanted) >= FewestChallengingAnswers)
                break;
        }
        return wanted;
    }

    /// <summary>The well-known words of a length in random order; then those that were played long ago, then the nearest other lengths.</summary>
    IEnumerable<string> WordsToPlay(int length)
    {
        var words = Words;
        if (CompanyDevices.CompanyDevice() && QAhackedWord.ToUpperInvariant() is { Length: >= 5 and <= 9 } hacked && words.Common.Contains(hacked))
        {
            yield return hacked;
            yield break;
        }
        foreach (var near in words.Common.Lengths.OrderBy(other => Math.Abs(other - length)))
        {
            foreach (var word in Unplayed(words.Common, near))
                yield return word;
            PlayerVars.StartOver(near);
            foreach (var word in Unplayed(words.Common, near))
                yield return word;
        }
    }

    string[] Unplayed(WordList list, int length)
    {
        string[] unplayed = [.. list.OfLength(length).Except(PlayerVars.plv_playedWords)];
        Random.Shuffle(unplayed);
        return unplayed;
    }
}
