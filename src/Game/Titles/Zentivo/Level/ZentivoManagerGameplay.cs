using Game;

namespace Zentivo;

/// <summary>
/// Every letter of every answer earns an acorn, once, whoever shows it. At the level's end the run of right words and the golden ticket multiply them, and
/// the player gets them. Until then they are counted from the board itself, so that a level that was interrupted brings neither more nor less.
/// </summary>
public sealed class ZentivoManagerGameplay : Feature
{
    public static ZentivoManagerGameplay? Instance => Features.Get<ZentivoManagerGameplay>();

    static ZentivoPlayer player => ZentivoPlayer.Instance;

    /// <summary>How the last level's acorns came about.</summary>
    public int lastCompletedAcornsBase { get; private set; }
    public int lastCompletedWordStreak { get; private set; }
    public int lastCompletedOtherMultipliers { get; private set; }
    public int lastCompletedAcornsTotal { get; private set; }

    /// <summary>What a ticket adds: 1 for one that doubles.</summary>
    public int TotalAdditionalMultipliers => GoldenBoost.All.Sum(boost => Math.Max(0, (int)(boost.Multiplier - 1)));

    public override void AddTo(BoardScreen screen) => LevelAcorns.AddTo(screen);

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (level is not GameLevel words || AnswerBoard.instance is not { } board)
            return;
        var (letters, streak, other) = (board.getLines.Sum(row => row.answer.Length), WordStreak.CurrentStreak, TotalAdditionalMultipliers);
        var earned = letters + player.starsLevelBalance;
        var total = earned * (Math.Max(1, streak) + other);
        (lastCompletedAcornsBase, lastCompletedWordStreak, lastCompletedOtherMultipliers, lastCompletedAcornsTotal) = (earned, streak, other, total);
        player.starsLevelBalance = 0;
        GoldenApplesManager.AwardApple(total, "Level Complete", isBoosted: false, isTracked: false);
        words.goldenStreaks += total;
        words.highestWordStreak = Math.Max(words.highestWordStreak, streak);
        App.Player.Properties.SetLifetimeLargestStreak = streak;
        player.SaveState();
    }
}
