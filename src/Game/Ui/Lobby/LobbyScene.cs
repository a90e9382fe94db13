using static Game.Look;

namespace Game;

/// <summary>Where the player comes home to: the title, the way into the next level, and how far the chapter's reward is.</summary>
public static class LobbyScene
{
    const float LogoDown = -400, PlayUp = 560;

    [Scene("LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new WGLaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Lobby")
        {
            new SceneObject("Background") { new Background() }.Fill(),
            Logo(),
            Push("Play", "LEVEL 1", Tone.Action, 620, 168).Object.At(0, PlayUp, Anchors.Bottom),
        }.Fill());
    }

    /// <summary>The title in letter tiles.</summary>
    public static SceneObject Logo() => Banner(App.Configuration.appConfig.gameName.ToUpperInvariant(), 950).At(0, LogoDown, Anchors.Top);
}
