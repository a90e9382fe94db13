/*
 * Runs a level as a plain counter: a press of Objective adds one, and the level is won once the
 * count reaches the goal. View builds the game and wires its three buttons to the counter, to an
 * instant win and to a loss. StartLevel sets count and goal together, and ShowCount has to follow
 * every change, as the label doesn't watch the fields.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames.Snake;

/// <summary>The frame's own trial, for test devices: a level is won by pressing a button often enough.</summary>
public sealed class SnakeGameManager : Minigame<SnakeGameManager>
{
    /// <summary>
    /// The goal is the level plus 3, held at 20: level 0 asks for 3 presses, level 17 and those
    /// after it for 20.
    /// </summary>
    const int FirstLevelNeeds = 3, MostNeeded = 20;

    readonly Label levelText = Caption(size: 90), objText = Caption(size: 150);
    int _snakeObjectivesCount, _snakeObjectivesReq = FirstLevelNeeds;

    protected override string Id => "Snake";

    [Scene("mg_snake")]
    static void View(Scene scene)
    {
        var game = new SnakeGameManager();
        MinigameScene.Fill(scene, game, new Halves(
            new SceneObject("Count") { InColumn(20, game.levelText, game.objText) },
            Skin.Wear(MinigameSkin.Instance, () => new SceneObject("Buttons")
            {
                InColumn(30, Push("Objective", "+1", Tone.Action, game.HandleCollectedObjective), Push("WinLevel", "WIN", Tone.Quiet, game.HACK_InstantWin), Push("FailLevel", "FAIL", Tone.Quiet, game.Lose)),
            }), LowerShare: 0.5f));
    }

    protected override void StartLevel(int level)
    {
        (_snakeObjectivesCount, _snakeObjectivesReq) = (0, Math.Min(MostNeeded, level + FirstLevelNeeds));
        levelText.Text = string.Format(Localization.Localize("lvl_#", "LVL {0}"), level + 1);
        ShowCount();
    }

    void HandleCollectedObjective()
    {
        _snakeObjectivesCount++;
        ShowCount();
        if (_snakeObjectivesCount >= _snakeObjectivesReq)
            Win();
    }

    public void HACK_InstantWin()
    {
        // Goes through the usual handler, so winning stays in one place. The handler adds one
        // more, which its test for "at least" lets pass.
        _snakeObjectivesCount = _snakeObjectivesReq;
        HandleCollectedObjective();
    }

    void ShowCount() => objText.Text = $"{_snakeObjectivesCount}/{_snakeObjectivesReq}";

    protected override IEnumerable<string> NextMove(bool wins) => [wins ? "tap Objective" : "tap FailLevel"];
}
