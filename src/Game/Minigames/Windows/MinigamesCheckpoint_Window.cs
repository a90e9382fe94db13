/*
 * Tells the player that a checkpoint was passed and how many are left in the rank before the next
 * one. The button and the back key take the same way out: the window closes, then the manager
 * carries on.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>A flag was passed: play goes on from there whatever happens.</summary>
public sealed class MinigamesCheckpoint_Window : MinigamesWindow
{
    protected override SceneObject Content()
    {
        var (rank, next, data) = (Manager.GetCurrentRank, Manager.GetNextRank, Manager.GetCurrentPlayerData);
        // Of 5 checkpoints with 3 completed, 2 remain and the plural text is used; 1 takes the
        // singular, and so would 0.
        var remaining = rank.rankCheckpoints.Count - data.GetCheckpointsCompletedInRank();
        var text = remaining < 2 ? Localization.Localize("only_#_checkpoint_until", "Only {0} checkpoint until {1}") : Localization.Localize("only_#_checkpoints_until", "Only {0} checkpoints until {1}");
        return Card(Width,
            Heading(Localization.Localize("checkpoint_e_upper", "CHECKPOINT!")),
            Icon("flag-glyph", 260, rank.Color).Object,
            Way(data.checkpointLevel, rank.rankCheckpoints[^1], rank.Color),
            Paragraph(string.Format(text, remaining, next.rankName)),
            Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Action, Continue, ButtonWidth, 170).Object);
    }

    protected internal override void OnBackKey() => Continue();

    void Continue()
    {
        Close();
        Manager.HandleCheckpointRankUpContinue();
    }
}
