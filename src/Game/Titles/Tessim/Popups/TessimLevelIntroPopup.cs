using Game;
using static Game.Look;

namespace Tessim;

/// <summary>What the level asks for. Playing it takes at least one life.</summary>
public sealed class TessimLevelIntroPopup : Popup
{
    const float IconScale = 0.9f;

    protected override SceneObject View()
    {
        var level = GamePlay.Instance!.CurrentLevel!;
        var goals = new SceneObject("goals") { new Grid { Columns = Math.Clamp(level.goals?.Count ?? 0, 1, 2), CellSize = new(GoalDisplayIcon.Width, GoalDisplayIcon.Height), Spacing = new(30), Align = Align.Center } };
        foreach (var goal in level.goals ?? [])
            goals.Add(GoalDisplayIcon.View(goal, isNew: IsFirstTimeGoalShown(goal)));
        goals.Scale = new(IconScale);
        return Card(760,
            Heading(string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), level.levelId)),
            goals,
            Push("Proceed", Localization.Localize("play_upper", "PLAY"), Tone.Action, OnProceedClicked),
            Closer(OnCloseClicked));
    }

    static bool IsFirstTimeGoalShown(Goal goal) => Lessons.StepOf(goal.goalType) is not TutorialId.NONE and var step && !MorvanePlayer.Instance.GetTutorialStatus(step);

    protected internal override void OnBackKey() => OnCloseClicked();

    void OnCloseClicked()
    {
        Close();
        App.Meta.LoadScene(SceneType.Lobby, immediate: false);
    }

    void OnProceedClicked()
    {
        MorvanePlayer.Instance.RefreshPlayerLives();
        if (MorvanePlayer.Instance.livesBalance > 0)
            Close();
        else
            LeadTo(new TessimOutOfLivesPopup(), () => new TessimLevelIntroPopup());
    }
}
