using Game;
using static Game.Look;

namespace Tessim;

/// <summary>No piece fits any more: a helper may get the player on, or the level begins anew for a life.</summary>
public sealed class TessimGameOverScreen : Popup
{
    const float LifeSeconds = 0.5f;

    readonly SceneObject lifeLost = InRow(10, Icon("heart-broken", 64), Heading($"-{MorvaneGameEcon.Instance.lifePenaltyGameOver}", 60));

    public override bool HearsBackKey => false;

    protected override SceneObject View()
    {
        var goals = new SceneObject("goals") { new Grid { Columns = Math.Clamp(GamePlay.Instance!.CurrentLevel!.goals?.Count ?? 0, 1, 2), CellSize = new(GoalDisplayIcon.Width, GoalDisplayIcon.Height), Spacing = new(30), Align = Align.Center } };
        foreach (var goal in GamePlay.Instance!.CurrentLevel!.goals ?? [])
            goals.Add(GoalDisplayIcon.View(goal));
        return Card(800,
            Heading(Localization.Localize("no_more_space_upper", "NO MORE SPACE")),
            goals,
            Push("KeepPlaying", Localization.Localize("keep_playing_upper", "KEEP PLAYING"), Tone.Forward, Close),
            InColumn(8, Push("Restart", Localization.Localize("restart_level_upper", "RESTART LEVEL"), Tone.Quiet, OnClickRestartLevel), lifeLost));
    }

    void OnClickRestartLevel()
    {
        GamePlay.currentLevelFailCount++;
        MorvanePlayer.Instance.DebitLife(MorvaneGameEcon.Instance.lifePenaltyGameOver);
        App.Player.SaveState();
        Object.GetOrAdd<OpacityGroup>().Interactable = false;
        lifeLost.PunchScale(0.4f, LifeSeconds).Then(() =>
        {
            Close();
            GamePlay.Instance!.Restart();
        });
    }
}
