using Game;
using SkiaSharp;

namespace QMB.Minigames;

/// <summary>The frame's scene, into which the game's own is loaded.</summary>
public static class MinigameScene
{
    /// <summary>What the bar leaves free on top.</summary>
    public const float TopBarHeight = MinigamesCheckpointSlider.Top + MinigamesCheckpointSlider.Height + 20;

    [Scene("minigame_framework")]
    static void View(Scene scene)
    {
        scene.Add(new SceneObject("Ground") { Ground(MinigameManager.CurrentMinigameIndex) }.Fill());
        scene.Add(new SceneObject("Manager") { new MinigameManager() });
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(MinigameAudioController.View());
        scene.Add(Stage.View("Top", MinigamesCheckpointSlider.View()));
        scene.Add(MinigamesWindowManager.View());
    }

    /// <summary>A game's own scene: below the bar, in both layouts.</summary>
    public static void Fill(Scene scene, Component game, Halves halves)
    {
        scene.Add(new SceneObject("Game") { game });
        scene.Add(Stage.View("Screen", halves.View(below: TopBarHeight)));
    }

    /// <summary>The game's own colour, light from above.</summary>
    static Shape Ground(int game)
    {
        var color = Palette.Hex(App.Configuration.minigamesConfig.GetMiniGameByIndex(game)?.color ?? "#5C6188");
        return new() { Fill = new(color.Toward(SKColors.White, 0.28f), color, color.Toward(MinigameSkin.Instance.Night, 0.34f)), Touchable = false };
    }
}
