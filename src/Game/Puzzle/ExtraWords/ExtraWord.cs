using static Game.AudioDefinition;

namespace Game;

/// <summary>
/// Collects the words that are real but have no row. Titles reward them in one of two ways: they are listed, and at the level's end each earns golden
/// currency; or they fill a jar over many levels, and a full one pays coins.
/// </summary>
public sealed class ExtraWord : Feature
{
    const int ShortestWord = 3;
    const int ExplainedEvery = 20, ExplainedUntil = 199;
    const string ExplainedAt = "LastExtraWordDisplay", CoinsExplained = "coin_words_explained";
    const int CoinsExplainedTimes = 2;

    GameLevel? level;
    string key = "";

    /// <summary>For the words of the last finished level.</summary>
    int paid;

    public static ExtraWord? Instance => Features.Get<ExtraWord>();

    /// <summary>In this level, in the order in which they were found.</summary>
    public List<string> extraWordsFound { get; private set; } = [];

    /// <summary>The player has looked at the list during this level.</summary>
    public bool HasViewedWordList { get; set; }

    static bool IsListed => App.Meta.supportsExtraWordsList;

    public override void AddTo(BoardScreen screen) => screen.AddTool(ExtraWordsButton.View(), WheelCorner.LowerRight);

    /// <summary>What another level had under the same number isn't taken over.</summary>
    public override void OnBoardLoaded(GameLevel level)
    {
        (this.level, key, paid, HasViewedWordList) = (level, BoardMode.Current.ExtraWordsKey, 0, false);
        extraWordsFound = [.. SecretArrays.GetStringArray(key).Intersect(AnswerBoard.instance!.validWords)];
        CountInLevel();
        ExtraWordsButton.instance?.Refresh(animated: false);
    }

    /// <summary>The first bonus answers are pointed out: their coins alone don't say what they are for.</summary>
    public override void OnLevelBegun(PlayedLevel level)
    {
        var pointedOut = Preferences.GetInt(CoinsExplained);
        if (pointedOut >= CoinsExplainedTimes || AnswerBoard.instance?.getLines.Find(row => row is { isStarred: true, isShown: false }) is not { } row)
            return;
        Preferences.SetInt(CoinsExplained, pointedOut + 1);
        DynamicToolTip.Announce(row.cells[0], Localization.Localize("coin_word", "Find this word, and its coins are yours!"), isStillSo: () => !row.isShown);
    }

    public override void SetExplained(bool isExplained) => Preferences.SetInt(ExplainedAt, isExplained ? App.Player.level : 0);

    /// <summary>Takes a submitted word without a row; false when it is none or was found before.</summary>
    /// <param name="isWord">The level accepts it.</param>
    public bool ProcessWord(string word, bool isWord)
    {
        if (extraWordsFound.Contains(word))
        {
            AudioController.Sounds?.PlayGeneralSound(GeneralClip.ExtraWordExist);
            GameplayMessage.instance?.ShowMessage(Localization.Localize("already_found_extra_word", "You already found this extra word!"));
            return false;
        }
        if (word.Length < ShortestWord || !isWord)
            return false;
        Keep(word);
        ExtraWordsButton.instance?.Receive(word);
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.ExtraWordFound);
        return true;
    }

    /// <summary>One of the level's bonus answers was placed: now and then the player hears that words can be looked up.</summary>
    public void CheckRequiredExtraWord()
    {
        var playerLevel = App.Player.level;
        if (playerLevel - Preferences.GetInt(ExplainedAt) < ExplainedEvery || playerLevel > ExplainedUntil)
            return;
        DefinitionManager.ShowHint();
        Preferences.SetInt(ExplainedAt, playerLevel);
        PreferenceSaver.SavePlayerPrefs();
    }

    public override void OnLevelCompleted(PlayedLevel played)
    {
        if (played is not GameLevel level)
            return;
        if (!IsListed || !BoardMode.Current.PaysExtraWords || extraWordsFound.Count == 0)
            return;
        App.Player.Properties.LifetimeGoldenFromExtraWords += extraWordsFound.Count;
        var (amount, details) = (level.goldenExtraWords, new Dictionary<string, object> { ["Base Reward"] = level.goldenExtraWords });
        if (!GoldenBoost.WaitsForLevelEnd && level.goldenExtraWordsSubBonus is > 0 and var bonus)
        {
            amount += bonus;
            details["Golden Ticket Bonus"] = bonus;
        }
        paid = amount;
        GoldenApplesManager.AwardApple(amount, "extra_word", isBoosted: false, details: details);
    }

    public override IEnumerable<LevelResult> Results => [LevelResult.Gain(Currency.Golden, paid)];

    public override void Describe(PlayedLevel played, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || !IsListed || played is not GameLevel level)
            return;
        tracked["League Points Extra Words Earned"] = level.goldenExtraWords;
        tracked["Extra Words List Viewed"] = HasViewedWordList;
    }

    /// <summary>A full jar pays coins, and the next one holds more.</summary>
    public bool CollectJar()
    {
        var (econ, target) = (App.getGameEcon, App.getGameEcon.ExtraWordsTarget);
        if (Prefs.extraProgress < target)
            return false;
        Prefs.extraProgress -= target;
        Prefs.extraTarget = Math.Min(econ.ExtraWordsMaxReq, target + econ.ExtraWordsIncrement);
        Currency.Coins.Pay(econ.ExtraWordsReward, Events.WG_EXTRA_WORDS);
        ExtraWordsButton.instance?.Refresh(animated: false);
        return true;
    }

    /// <summary>The word, the counts and what they earn are written together.</summary>
    void Keep(string word)
    {
        extraWordsFound.Add(word);
        CountInLevel();
        SecretArrays.SetStringArray(key, [.. extraWordsFound]);
        Prefs.extraProgress++;
        Prefs.totalExtraAdded++;
        PreferenceSaver.SavePlayerPrefs();
    }

    void CountInLevel() => (level!.goldenExtraWords, level.goldenExtraWordsSubBonus) = (extraWordsFound.Count, GoldenBoost.On(extraWordsFound.Count));
}
