/*
 * Celebrates the new rank with confetti and a turning badge, then closes and lets the manager go
 * on, by button or back key alike.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>A new rank: its shield turns over once.</summary>
public sealed class MinigamesRankup_Window : MinigamesWindow
{
    /// <summary>
    /// Content sets it and OnStarted turns it, so the view has to be built first.
    /// </summary>
    SceneObject badge = null!;

    protected override SceneObject Content()
    {
        var rank = Manager.GetCurrentRank;
        return Card(Width,
            Heading(string.Format(Localization.Localize("#_reached_upper", "{0} REACHED"), rank.rankName.ToUpperInvariant()), color: rank.Color),
            badge = Badge(rank, 420),
            Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Action, Continue, ButtonWidth, 170).Object);
    }

    protected override void OnStarted()
    {
        ThrowConfetti(Object);
        // Without width but at full height, it looks like a shield seen from the edge; growing to
        // 1 turns it to the front.
        badge.Scale = new(0, 1);
        badge.ScaleTo(1, 0.6f).Ease(Ease.OutBack).After(0.25f);
    }

    protected internal override void OnBackKey() => Continue();

    void Continue()
    {
        Close();
        Manager.HandleCheckpointRankUpContinue();
    }
}
