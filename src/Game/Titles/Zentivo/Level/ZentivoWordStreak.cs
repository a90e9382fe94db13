/*
 * Counts right words in a row once the player's forest has reached the unlock level, and shows the
 * count as a glow and a compliment. Before that level words neither raise nor break the run. A
 * lesson about it is offered at the start.
 */
using Game;

namespace Zentivo;

/// <summary>The run of right words. It pays nothing by itself: at the level's end it multiplies the acorns.</summary>
public sealed class ZentivoWordStreak : WordStreak
{
    const int ShownFrom = 2;

    static ZentivoPlayer player => ZentivoPlayer.Instance;

    static bool IsUnlocked => player.currentForestID >= ZentivoGameEcon.Instance.WordStreakUnlockLevel;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.ForestNews, StartKind.Lesson, Explain)];

    static void Explain(StartVisit visit)
    {
        // Learning is saved before the popup opens, so the lesson comes once, and only inside a
        // level.
        if (!visit.IsInLevel || !IsUnlocked || player.Knows(TutorialId.WordStreak))
            return;
        player.Learn(TutorialId.WordStreak);
        player.SaveState();
        Popups.Open(new ZentivoWordStreakInfoPopup());
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!IsUnlocked || isExtra)
            return;
        currentStreak++;
        StreakGlow.instance?.Show(currentStreak);
        // The first word already counts and glows, but the compliment waits for the second.
        if (currentStreak >= ShownFrom)
            AnswerBoard.instance?.compliment.OrNone()?.Show(string.Format(Localization.Localize("x#_streak_upper", "x{0} STREAK"), currentStreak), currentStreak);
    }

    public override void OnWrongWord(string word)
    {
        if (IsUnlocked)
            base.OnWrongWord(word);
    }

    /// <summary>All of it is part of the level's acorns.</summary>
    public override void OnLevelReported(PlayedLevel level) { }
    public override IEnumerable<LevelResult> Results => [];
}
