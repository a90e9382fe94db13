using Game;

namespace Zentivo;

/// <summary>Holds the level's end back until all chests that it has brought are closed.</summary>
static class ChestFlow
{
    static AnswerBoard? board;
    static int open;

    /// <summary>Shows a chest whose rewards the player has already.</summary>
    /// <param name="delay">In seconds: the word that has opened it is still on its way.</param>
    public static void Show(ZentivoWordChestType type, List<ZentivoRewardData> rewards, float delay)
    {
        if (AnswerBoard.instance is not { } present)
            return;
        if (board != present)
            (board, open) = (present, 0);
        open++;
        present.pauseLevelCompleteFlow = true;
        LevelAcorns.HoldBack(rewards);
        present.After(delay, () => Popups.Open(new ZentivoMysteryChestDisplay(type, rewards) { Closed = End }));
    }

    static void End()
    {
        RaidAttackManager.Instance?.RefreshPools();
        if (--open > 0)
            return;
        // What was still on its way.
        LevelAcorns.ReleaseAll();
        board.OrNone()?.pauseLevelCompleteFlow = false;
    }
}
