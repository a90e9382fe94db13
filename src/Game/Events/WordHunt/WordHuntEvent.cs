using SkiaSharp;

namespace Game;

/// <summary>Words around a theme, hidden one after another in the player's levels.</summary>
public sealed class WordHuntEvent : LiveEvent
{
    const string Collected = "words", LastLevel = "lastColAt";
    const int FullLengthFromLevel = 100, MostAnswers = 18, WordRemovalFromChapter = 11, UsualCoins = 250, UsualPause = 5, WordsTried = 3, LevelsAhead = 20, RememberedLength = 5;

    /// <summary>How many more answers a level may have than the one it takes the place of: as few as there are levels for, and many only when nothing else is left.</summary>
    static readonly int[] moreAnswers = [3, 6];
    const int ManyMoreAnswers = 12;

    static readonly string[] usualWords = ["RAT", "OXEN", "TIGER", "RABBIT", "DRAGON", "SNAKE", "HORSE", "GOAT", "MONKEY", "ROOSTER", "DOG", "PIG"];

    static readonly Dictionary<string, SKColor> tileColorLookup = new()
    {
        ["RED"] = new(255, 79, 67, 225), ["PINK"] = new(255, 136, 192, 225), ["GREEN"] = new(107, 249, 100, 225), ["YELLOW"] = new(247, 220, 42, 225),
        ["SPRING GREEN"] = new(125, 234, 8, 225), ["BLUE"] = new(106, 191, 255, 225), ["ORANGE"] = new(255, 147, 21, 225),
    };

    /// <summary>The one made for the present level.</summary>
    GameLevel? generatedLevel;

    bool hasFoundHere;

    public override string Type => "WordHunt";
    protected override string AccessName => "wh";
    public override string Icon => "magnifier";
    public override string Title => Localization.Localize("word_hunt_upper", "WORD HUNT");
    public override (string, string)? Reminder => ("word_hnt_pnl", Localization.Localize("reminder_word_hunt", "The monthly Word Hunt event is now available! Come play!"));
    protected override string RewardSource => "Word Hunt Complete";

    /// <summary>What is written for players of another language than English ends with it.</summary>
    static string Language => App.Meta.GetCurrentLanguage() is "en" ? "" : $"_{App.Meta.GetCurrentLanguage()}";

    public IReadOnlyList<string> Words => LooseValue.TextsOf(Economy.getList($"word_list{Language}")) is { Count: > 0 } words ? words : Language == "" ? usualWords : [];
    public List<string> Found => [.. Progress.Texts(Collected).Intersect(Words)];

    public override bool IsOn => base.IsOn && Words.Count > 0;

    public override int Done => Found.Count;
    public override int Goal => Words.Count;
    public override EventReward Reward => EventReward.Read(Economy.getJsonDictionary("reward"), UsualCoins);

    public override SKColor Color => tileColorLookup.GetValueOrDefault(Economy.getString("color", "RED").ToUpperInvariant(), tileColorLookup["RED"]);

    public override string Explanation => Reward.Describe(
        coins: Localization.Localize("word_hunt_coins", "Find every word while playing to earn {0} Coins!"),
        slots: Localization.Localize("word_hunt_event_bonus_slots_desc", "Find all words on the list for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        wheel: Localization.Localize("word_hunt_event_bonus_wheel_desc", "Find all words on the list for a chance to earn up to {0} Coins or {1} Golden Apples on the Bonus Wheel!"));

    public override SceneObject? Details() => WordHuntList.View(Economy.getString($"theme{Language}", ""), Words, Found, Color);

    /// <summary>The first word comes as soon as the pause between words allows.</summary>
    protected override void Begin() => Progress[LastLevel] = App.Player.level - 1;

    IEnumerable<string> Hunted => Words.Except(Found);

    public override GameLevel? Replace(GameLevel level)
    {
        if (!IsCounting || App.Player.level - Progress[LastLevel] <= Economy.getInt("ml_no_col", UsualPause))
            return null;
        return generatedLevel ??= Build(level);
    }

    /// <summary>Around the shortest word at first, later around any. A word without a good level makes room for another, before the level gets fuller than its neighbours.</summary>
    GameLevel? Build(GameLevel level)
    {
        var ahead = WordsAhead();
        var tried = Hunted.Where(word => !ahead.Contains(word)).OrderBy(word => App.Player.level < FullLengthFromLevel ? word.Length : Random.Shared.Next()).Take(WordsTried).ToArray();
        var alone = tried.ToLookup(word => word.Length >= CountLetters(level) - 1, word => word);
        return moreAnswers.SelectMany(more => tried.Select(word => Build(word, level, ahead, more)))
            .Concat(alone[true].Select(word => BuildOf(word, CountAnswers(level))))
            .Concat(tried.Select(word => Build(word, level, ahead, ManyMoreAnswers)))
            .Concat(alone[false].Select(word => BuildOf(word, CountAnswers(level))))
            .FirstOrDefault(built => built != null);
    }

    /// <summary>What the next levels ask for and players would know again. Hunted words among them come by themselves.</summary>
    HashSet<string> WordsAhead() =>
        [.. Enumerable.Range(App.Player.level, LevelsAhead).Select(number => ChapterManager.Instance.GetGameLevel(number)).OfType<GameLevel>()
            .SelectMany(next => GameLevel.WordsOf(next.answers)).Where(word => word.Length >= RememberedLength || Hunted.Contains(word))];

    /// <summary>As long as the one it takes the place of, nearly as full, and around a word that everybody knows.</summary>
    static GameLevel? Build(string word, GameLevel level, HashSet<string> ahead, int more)
    {
        var (letters, answers) = (CountLetters(level), CountAnswers(level));
        if (word.Length >= letters)
            return BuildOf(word, answers);
        // Fuller ones only when some of their answers may go.
        var removesWords = more > moreAnswers[0] || ChapterManager.GetCurrentChapter() >= WordRemovalFromChapter;
        return Checked(word, LevelLibrary.Instance.BuildLevelContainingWordOfLength(
            word, letters, answers, removesWords, Math.Max(1, letters - word.Length - 1), larger => !ahead.Contains(larger) && LevelLibrary.Instance.Words.Common.Contains(larger), answers + more));
    }

    /// <summary>With the word's own letters alone.</summary>
    static GameLevel? BuildOf(string word, int answers) => Checked(word, LevelLibrary.Instance.BuildLevelBasedOnWord(new() { levelWord = word, amountRequired = answers, runWordRemoval = true }));

    static int CountLetters(GameLevel level) => level.word.Count(letter => letter != '|');

    static int CountAnswers(GameLevel level) => Math.Min(MostAnswers, GameLevel.WordsOf(level.answers).Count());

    static GameLevel? Checked(string word, GameLevel? level) => level != null && GameLevel.WordsOf(level.answers).Select(AnswerBoard.ScrubStar).Contains(word) ? level : null;

    public override bool CountsEverywhere => true;

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!IsRunning || IsCollected || !Hunted.Contains(word))
            return;
        Progress.SetTexts(Collected, [.. Found, word]);
        if (PlayMode.IsNormal)
            Progress[LastLevel] = App.Player.level;
        Succeed();
        hasFoundHere = true;
        PlaySound();
        foreach (var row in AnswerBoard.instance?.getLines.Where(row => row.answer == word) ?? [])
            row.cells.ForEach(cell => cell.SetNewBackgroundAndColor(Color));
        if (EventBadge.Show(this) is not { } badge)
            return;
        ParticleEffects.StarBurst.PlayOn(badge.Object);
        badge.Announce(Localization.Localize("word_hunt_found", "You found a Word Hunt word!"));
    }

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (isComplete)
            tracked["WH Word Collected"] = Progress[LastLevel] == App.Player.level;
    }

    public override void Win() => Progress.SetTexts(Collected, [.. Words]);

    public override void OnBoardLoaded(GameLevel level) => hasFoundHere = false;

    public override void OnLevelCompleted(PlayedLevel level) => generatedLevel = null;

    public override IEnumerable<LevelResult> Results => hasFoundHere ? [new(Icon, ProgressText)] : [];
}
