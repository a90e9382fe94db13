/*
 * Builds the row of start buttons and guards the way through them. Row picks the buttons by the
 * player's bucket, View gives each its target in sceneIndex, and OnButtonClick checks the lives
 * for the challenge target, sets the play mode and only then passes on to the base class. No life
 * is deducted here, the balance is only checked.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The ways into the game: the next level, which takes a life, and for half of the players the quiet one without end.</summary>
public sealed class TessimGotoSceneButton : ButtonGotoScene
{
    const string ZenBucket = "b";

    static bool HasZen => App.Player.playerBucket.Equals(ZenBucket, StringComparison.OrdinalIgnoreCase);

    public static SceneObject Row()
    {
        var row = new SceneObject("Ways") { new Row { Spacing = 34 } };
        row.Add(View("Play", SceneType.Game, Label(), Tone.Action, HasZen ? 600 : 760));
        if (HasZen)
            row.Add(Zen());
        return row;
    }

    /// <summary>With the best score, once there is one.</summary>
    static TessimGotoSceneButton Zen()
    {
        var zen = View("Zen", SceneType.GameMode02, Localization.Localize("zen_upper", "ZEN"), Tone.Quiet, 306);
        if (MorvanePlayer.Instance.zenModeScoreBest is > 0 and var score)
        {
            var best = Caption(string.Format(Localization.Localize("best_#_upper", "BEST: {0}"), LocalNumbers.Show(score)), 36, "best");
            (best.Color, best.Object.Size) = (Plaster.SoftInk, new(280, 46));
            best.FitLine(36, 20);
            // Lifts the word by 22 to make room for the best score at the foot of the button.
            LabelOf(zen.Object).Object.Parent!.Y += 22;
            zen.Object.Add(best.Object.At(0, 42, Anchors.Bottom));
        }
        return zen;
    }

    static TessimGotoSceneButton View(string name, SceneType scene, string text, Tone tone, float width)
    {
        var button = Push<TessimGotoSceneButton>(name, text, tone, width, 190);
        button.sceneIndex = scene;
        return button;
    }

    /// <summary>
    /// CHALLENGE stands only below level 2 with no saved challenge game; with a saved one, a player
    /// at level 1 reads LEVEL 1.
    /// </summary>
    static string Label() => !GameProgressManager.HasSavedGame(GameMode.Challenge) && App.Player.level < 2
        ? Localization.Localize("challenge_upper", "CHALLENGE")
        : string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Player.level);

    public override void OnButtonClick()
    {
        if (sceneIndex == SceneType.Game && !CanProceedToGame())
        {
            Popups.Open(new TessimOutOfLivesPopup());
            return;
        }
        // The mode is ended for both ways, so a ZenMode left from before does not carry over into
        // a challenge level.
        PlayMode.End();
        if (sceneIndex != SceneType.Game)
            PlayMode.Begin(new ZenMode());
        base.OnButtonClick();
    }

    static bool CanProceedToGame()
    {
        MorvanePlayer.Instance.RefreshPlayerLives();
        return MorvanePlayer.Instance.livesBalance > 0;
    }
}
