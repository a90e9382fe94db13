/*
 * Carries one daily challenge from the choice of its level to its end. ChooseLevel comes first,
 * since the share and the stars are worked out from the word count of Level and the points in
 * begun. The begun object is shared with the manager, which adds hints and golden to it and saves
 * it. Complete closes the stored level and hands the result to the manager, while GoHome only
 * reports a game that is left and ends the mode.
 */
namespace Game;

/// <summary>Plays one daily challenge: a level of its own, in whose rows suns or moons are to be caught.</summary>
public sealed class DailyChallengeMode(DailyChallengeManager manager, DailyChallenge challenge, DailyChallengeGameLevel begun) : BoardMode
{
    const int MostBuilds = 21;

    public DailyChallenge Challenge => challenge;
    public DailyChallengeGameLevel Begun => begun;
    public GameLevel Level { get; private set; } = new();

    /// <summary>The way to the three stars, above the board.</summary>
    public DailyChallengeStarBar? Bar { get; internal set; }

    /// <summary>
    /// Taken once, so an answer from the server during the game can't move the star limits. Play
    /// begins no challenge without an economy, so it is there.
    /// </summary>
    public DailyChallengeEconomy Econ { get; } = manager.Econ!;
    /// <summary>
    /// 12 points in a level of 20 words give 0.6; a level without words gives 0 and avoids the
    /// division.
    /// </summary>
    public float Share => Level.actualWordCount == 0 ? 0 : (float)begun.Points / Level.actualWordCount;
    public int Stars => Econ.StarsFor(begun.Points, Level.actualWordCount);

    /// <summary>When the player began, or came back to it.</summary>
    public int StarsAtStart { get; private set; }

    public int Coins => Econ.CoinReward;
    public int Golden => Econ.GoldenFor(Stars);

    public override GameplayMode Kind => begun.Kind;
    public override bool IsApart => true;
    public override string LevelName => "";
    public override string WordOf(GameLevel level) => level.word.Replace("|", "");

    public override AnswerBoard CreateBoard() => new DailyChallengeAnswerBoard(this);

    /// <summary>The level that was begun, unless the player has changed the language since.</summary>
    public override GameLevel ChooseLevel()
    {
        if (PlayingLevel.GetLevel(Kind, null) is { completed: false } stored && stored.language == App.Meta.GetCurrentLanguage())
        {
            Level = stored;
            // Read only after Level is set, because the stars depend on its word count.
            StarsAtStart = Stars;
            return stored;
        }
        (begun.Points, begun.Saved, begun.MarkedRow, begun.MarkedCell, begun.IsMarkGone) = (0, 0, -1, -1, false);
        // The points and the mark belonged to a level that is no longer played, so they start
        // anew; hints, time and the retry flag stay.
        begun.Save();
        Level = Build();
        PlayingLevel.SetLevel(Kind, Level, null, skipSaving: false);
        return Level;
    }

    GameLevel Build()
    {
        for (var build = 1; ; build++)
        {
            // Drawn anew for each build, so letters and limits may differ from one try to the
            // next.
            var (letters, least, most) = Econ.DrawLevel(App.Player.dcStars, Random.Shared.NextSingle());
            // The upper bound of Next is exclusive, hence the + 1: limits of 8 and 10 ask for 8, 9
            // or 10 words.
            var level = LevelLibrary.Instance.GetDynamicDailyChallengeLevel(new()
            {
                levelWordLength = letters,
                amountRequired = Random.Shared.Next(least, most + 1),
                common_minRequiredWordLength = Econ.MinRequiredLength,
                uncommon_minRequiredWordLength = Econ.MinRequiredLength,
                rare_minRequiredWordLength = Econ.MinRequiredLength,
                calculateAvailableExtraRequired = false,
                runWordRemoval = true,
            });
            // A level outside the limits is thrown away, but the 21st is taken as it is, so the
            // loop ends.
            if (build == MostBuilds || level.actualWordCount >= least && level.actualWordCount <= most)
                return level;
        }
    }

    public override void Complete()
    {
        PlayingLevel.CompleteLevel(Kind, null);
        manager.Complete(this);
    }

    public override bool IsChapterComplete => false;
    public override bool PaysChapter => false;

    /// <summary>
    /// The bonus is looked up afresh here, after the manager has paid; the stars still come from
    /// the begun object in memory, though its saved copy is deleted.
    /// </summary>
    public override Popup ClearPopup() => new DailyChallengeLevelComplete { Challenge = challenge, Stars = Stars, Coins = Coins, Golden = Golden, Bonus = ChallengeBonus.For(Stars) };

    public override void GoHome()
    {
        if (LevelFlow.IsBusy)
            DailyChallengeManager.Report(this, isComplete: false);
        End();
    }

    public override string TrackedName => "Daily Challenge";
    public override string LevelForTracking => challenge.Period;
    public override GameModeForTracking TrackedMode => GameModeForTracking.DailyChallenge;
    public override string ProgressKey => AnswerBoard.level_progress_daily_challenge_pref_key;
    public override string ExtraRequiredKey => AnswerBoard.extra_req_words_daily_challenge_pref_key;
    /// <summary>
    /// Holds the kind, so a late challenge and the one that is on keep separate extra words.
    /// </summary>
    public override string ExtraWordsKey => $"extra_words_dailychallenge_{Kind}";
}
