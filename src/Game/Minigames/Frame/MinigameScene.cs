using Game;
using SkiaSharp;

namespace QMB.Minigames;

/// <summary>The frame's scene, into which the game's own is loaded.</summary>
public static class MinigameScene
{
    /// <summary>What the bar leaves free on top.</summary>
    public const float TopBarHeight = MinigamesCheckpointSlider.Top + MinigamesCheckpointSlider.Height + 20;

    const float StandHeight = 100, WideBarHeight = 176, LargestField = 1.3f, AsideWidth = 668, WideAside = 260, AsideHeight = 48;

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

    /// <summary>A game with one field. What tells how it stands is above the field, or in a wide window beside the bar.</summary>
    /// <param name="size">Of the field in a tall and in a wide window; it is drawn as large as there is room.</param>
    /// <param name="hearts">At the left.</param>
    /// <param name="aside">At the right: a clock, a counter.</param>
    public static void Fill(Scene scene, Component game, SceneObject field, (Vector2 Tall, Vector2 Wide) size, SceneObject? hearts = null, SceneObject? aside = null)
    {
        scene.Add(new SceneObject("Game") { game });
        var room = Fitting.View(field, LargestField);
        field.Arrange(isWide => field.Size = isWide ? size.Wide : size.Tall);
        room.Arrange(isWide => room.Fill(top: isWide ? WideBarHeight : TopBarHeight + StandHeight));
        hearts?.Arrange(isWide => hearts.At(isWide ? Stage.Margin : 40, isWide ? -WideBarHeight / 2 : -TopBarHeight - StandHeight / 2, Anchors.TopLeft));
        aside?.Arrange(isWide =>
        {
            aside.Pivot = new(1, 0.5f);
            aside.At(isWide ? -Stage.Margin : -40, isWide ? -WideBarHeight / 2 : -TopBarHeight - StandHeight / 2, Anchors.TopRight);
            aside.Size = new(isWide ? WideAside : AsideWidth, AsideHeight);
        });
        scene.Add(Stage.View("Screen", room, hearts, aside));
    }

    /// <summary>The game's own colour, light from above.</summary>
    static Shape Ground(int game)
    {
        var color = Palette.Hex(App.Configuration.minigamesConfig.GetMiniGameByIndex(game)?.color ?? "#5C6188");
        return new() { Fill = new(color.Toward(SKColors.White, 0.28f), color, color.Toward(MinigameSkin.Instance.Night, 0.34f)), Touchable = false };
    }
}
