/*
 * Builds the lobby scene: the player's forest as the backdrop, the logo, the counters and the
 * buttons that lead on. View reads the current forest once from the player's data, and later
 * changes of scene go through the buttons. PlayButton leads to the next level, while ForestButton
 * depends on the forest feature being unlocked and takes its look from the forest manager.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>The player's own forest, with the ways into the next level and to the trees that can grow.</summary>
static class ZentivoLobby
{
    const float FromBottom = 322, PlayWidth = 560, ForestWidth = 380, ButtonHeight = 170;

    [Scene("game/Zentivo/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(ZentivoForestContent.View(new(ZentivoPlayer.Instance.currentForestID, ZentivoPlayer.Instance.forestMapData)));
        var buttons = new SceneObject("Buttons") { new Row { Spacing = 32 }, new Arrival(fromY: -220), PlayButton(), ForestButton() };
        scene.Add(Stage.View("Lobby",
            ForestPlate.OnTop(Skin.Current.Logo(GameNames.Zentivo), fromTop: 320),
            MenuButton.View().At(106, -TopLine, Anchors.TopLeft),
            InRow(56, CounterView.Of(Currency.Golden, () => Popups.Open(new ZentivoAcornInfoPopup())), CounterView.Of(Currency.Coins)).At(-326, -TopLine, Anchors.TopRight),
            buttons.Arrange(isWide => buttons.At(0, isWide ? 310 : FromBottom, Anchors.Bottom).Scale = new(isWide ? 0.85f : 1)),
            FeatureButtons.InOneBar()));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    static SceneObject PlayButton()
    {
        var play = Push<ButtonPlayGame>("Play", "", Tone.Forward, PlayWidth, ButtonHeight);
        // The place around the button does the beckoning, which leaves the button's own scale free
        // for presses.
        return new SceneObject("PlayPlace") { new Beckoning(), new Row(), play };
    }

    /// <summary>There from the level on at which there is a forest.</summary>
    static SceneObject? ForestButton()
    {
        // Checked before the manager is used; until the unlock the lobby offers only Play.
        if (!ZentivoForestManager.IsFeatureUnlocked)
            return null;
        var forest = ZentivoForestManager.Instance!;
        // A waiting forest gives the button the livelier tone, and otherwise it stays quiet beside
        // Play.
        var button = Push("Forest", Localization.Localize("forest_upper", "FOREST"), forest.IsForestWaiting ? Tone.Action : Tone.Quiet, () => App.Meta.LoadScene(SceneType.Special, immediate: false), ForestWidth, ButtonHeight, "tree");
        // The mark carries the number of growth stages the player can pay for: 3 shows "3", and 0
        // shows no mark at all.
        if (forest.AffordableGrowthStages is > 0 and var trees)
            button.Object.Add(NewsMark(72, trees.ToString()));
        return button;
    }
}
