/*
 * Draws lightning to hidden words and counts the ones found in time toward the prize. OnWord
 * drives it: a found word is first compared with the struck one, which Identify settles, and then
 * IsDue decides whether StrikeWord picks another row. Strike, End and IsStruck come from the base
 * class, while Illuminate and Calm put up and take down the marks on the board. The state of the
 * level sits in Progress, and Enter has to bring it in line with the player's level before OnWord
 * counts anything.
 */
using SkiaSharp;

namespace Game;

/// <summary>A found word may draw lightning to another one, which counts when it is found in time.</summary>
public sealed class LightningWordsHandler : LightningEvent
{
    /// <summary>
    /// Keys into Progress; renaming one cuts it off from what was stored under the old name. Struck
    /// holds the answer of one word or nothing.
    /// </summary>
    const string Found = "words", Level = "level", FoundHere = "level_words", Struck = "struck", FirstTimeLeft = "first_time", LevelsWithout = "levels_without", CoinsSpent = "coins_spent";
    const int UsualGoal = 25, UsualSeconds = 59, UsualMostHere = 3, LevelsUntilCertain = 2;
    const float UsualChance = 0.05f;

    static readonly SKColor light = new(120, 210, 255, 110);

    readonly List<SceneObject> marks = [];

    public override string Type => "LightningWords";
    protected override string AccessName => "lightningwords";
    public override string Icon => "storm";
    public override SKColor Color => Palette.Hex("#6A6FD6");
    public override string Title => Localization.Localize("lightning_words_upper", "LIGHTNING WORDS");
    public override (string, string)? Reminder => ("light_wrd_pnl", Localization.Localize("reminder_lightning_words", "The Lightning Words event is now active! Beat the timer to earn prizes!"));
    protected override string RewardSource => "Lightning Words Event Reward";

    public override int Done => Progress[Found];
    /// <summary>
    /// At least 1, because a goal of 0 means for a LiveEvent that there is none to work for.
    /// </summary>
    public override int Goal => Math.Max(1, Economy.getInt("r_n_lw", UsualGoal));

    public override string Explanation => Reward.Describe(
        coins: Localization.Localize("lightning_words_appear_randomly", "Lightning Words appear randomly during gameplay. Identify them before time expires to earn a reward!"),
        slots: Localization.Localize("lightning_words_event_bonus_slots", "Lightning Words appear randomly during gameplay. Identify them before time expires for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        wheel: Localization.Localize("lightning_words_event_bonus_wheel", "Lightning Words appear randomly during gameplay. Identify them before time expires for a chance to earn up to {0} Coins or {1} Golden Apples on the Bonus Wheel!"));

    public override string WonText => string.Format(Localization.Localize("congrats_identified_lightning", "Congratulations! You identified {0} Lightning Words!"), Goal);
    protected override string MissedText => Localization.Localize("lightning_words_missed", "Time's up! There will be another Lightning Word.");

    /// <summary>It stays struck when its time is up: until it is found no other one is.</summary>
    AnswerRow? StruckRow => Progress.Texts(Struck) is [var word] ? AnswerBoard.instance?.getLines.Find(row => row.answer == word) : null;

    protected override void Enter()
    {
        // Another level starts afresh. The same level goes on with its struck word if that is
        // still hidden and time was kept; otherwise the word is let go, so that another can be
        // struck.
        if (Progress[Level] != App.Player.level)
        {
            Progress[Level] = App.Player.level;
            Progress[FoundHere] = Progress[CoinsSpent] = 0;
            // Not 0, which is a real result: a struck word found after its time records 0.
            Progress[FirstTimeLeft] = -1;
            Progress.SetTexts(Struck, []);
        }
        else if (StruckRow is { isShown: false } && HasTimeKept)
            GoOn();
        else
            Progress.SetTexts(Struck, []);
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        // Progress must belong to this level, or a word would be judged by the counts of an
        // earlier one.
        if (isExtra || !IsCounting || IsReady || Progress[Level] != App.Player.level)
            return;
        if (StruckRow?.answer == word)
            Identify();
        // Comes after Identify, which clears the struck word, so the word that ends one strike can
        // draw the next.
        if (IsDue())
            StrikeWord(found: word);
    }

    void Identify()
    {
        // Read before End stops the clock, and kept for the first struck word of the level alone.
        // Fractions are cut off: 41.8 seconds become 41.
        if (Progress[FirstTimeLeft] < 0)
            Progress[FirstTimeLeft] = (int)(LevelTimeLeft?.TotalSeconds ?? 0);
        // Cleared before the time is checked, so a word found too late scores nothing but still
        // makes room for another.
        Progress.SetTexts(Struck, []);
        if (!IsStruck)
            return;
        Progress[Found]++;
        Progress[FoundHere]++;
        PlaySound();
        Succeed();
        End();
        if (EventBadge.Show(this) is { } badge)
            ParticleEffects.StarBurst.PlayOn(badge);
    }

    /// <summary>By chance, and for certain after some levels without one.</summary>
    bool IsDue()
    {
        // Whole percents, cut off: 0.05 gives 5, so rolls 0 to 4 of 100 strike. Anything below
        // 0.01 gives 0, which also rules out the certain strike below.
        var chance = (int)(Economy.getFloat("a_c", UsualChance) * 100);
        return !IsReady && StruckRow == null && Progress[FoundHere] < Economy.getInt("mpl", UsualMostHere) && chance > 0
            && (Progress[LevelsWithout] == LevelsUntilCertain || Random.Shared.Next(100) < chance);
    }

    /// <summary>Rather not where something else sits already.</summary>
    /// <param name="found">Its letters are still on their way to the board.</param>
    internal void StrikeWord(string? found = null)
    {
        var board = AnswerBoard.instance!;
        // The found row may not be shown yet, so it is left out by its answer; else lightning
        // could strike the word just found.
        var hidden = board.getLines.FindAll(row => !row.isShown && row.answer != found);
        if (hidden.Count == 0)
            return;
        // Rows that are both available and hidden come first; when there are none, any hidden row
        // will do.
        var free = board.getAvailableLineIndices.ConvertAll(index => board.getLines[index]).Intersect(hidden).ToArray();
        var row = Random.Shared.GetItems(free.Length > 0 ? free : [.. hidden], 1)[0];
        // Reset after the early return, so a try that found no hidden row doesn't use up the wait.
        Progress[LevelsWithout] = 0;
        // Illuminate finds its row through this text, so it is stored before the strike begins.
        Progress.SetTexts(Struck, [row.answer]);
        Strike(Math.Max(1, Economy.getInt("dur", UsualSeconds)) + 1);
        DynamicToolTip.ShowInLevel(row.cells[row.cells.Count / 2].Object, Localization.Localize("lightning_words_strike", "Lightning! Find this word before its time is up!"), ToolTipSide.Below);
    }

    protected override void Illuminate(SceneObject board)
    {
        // Without a struck row the list is empty and nothing is marked. Marks become children of
        // the cells, so they are also listed for Calm to remove.
        foreach (var cell in StruckRow?.cells ?? [])
        {
            var mark = new SceneObject("Lightning") { new Shape { Radius = Cell.Side * 0.2f, Fill = light, Touchable = false }, new LightningBolts { BoltsASide = 1, Points = 5, Jitter = 9, Thickness = 5 } }.Fill();
            cell.Object.Add(mark);
            marks.Add(mark);
        }
    }

    protected override void Calm()
    {
        base.Calm();
        foreach (var mark in marks)
            mark.Destroy();
        // The list is used again for the next strike, and must not keep destroyed marks.
        marks.Clear();
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!IsCounting || Progress[Level] != level.playerLevel)
            return;
        End();
        // Still negative when no struck word was found in this level. One found late has set it to
        // 0, so that level doesn't count as one without lightning.
        if (Progress[FirstTimeLeft] < 0)
            Progress[LevelsWithout]++;
    }

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || !IsCounting || Progress[Level] != level.playerLevel || Progress[FoundHere] == 0)
            return;
        tracked["Lightning Words"] = Progress[FoundHere];
        tracked["Lightning Words Time Remaining"] = Progress[FirstTimeLeft];
    }

    /// <summary>Once coins were spent under lightning, that holds for the rest of the level.</summary>
    public override void DescribeSpending(string source, Dictionary<string, object> tracked)
    {
        // Works as a flag, 0 or 1, that stays set after the strike ends; Enter clears it on a new
        // level.
        if (IsStruck && Progress[CoinsSpent] == 0)
            Progress[CoinsSpent] = 1;
        tracked["Lightning Words"] = Progress[CoinsSpent] > 0;
    }

    public override IEnumerable<LevelResult> Results => IsCounting && Progress[FoundHere] > 0 ? [new(Icon, ProgressText)] : [];

    public override void Win() => Progress[Found] = Goal;
}
