using static Game.Look;

namespace Game;

/// <summary>Where the player comes home to: the title, the way into the next level, and how far the chapter's reward is.</summary>
public static class LobbyScene
{
    [Scene("LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new WGLaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Lobby")
        {
            new SceneObject("Background") { new Background { isAlive = true } }.Fill(),
            new SceneObject("Coins") { new CurrencyStatViewInstantiator { anchorOverride = Anchor.topRight, interactableByDefault = false } },
            Pill("", name: "Chapter").Localize("chapter_upper_#", "CHAPTER {0}", fillings: $"{ChapterBookLogic.GetCurrentCumulativeChapter(-1)}").Object.At(0, -112, Anchors.Top),
            Logo().At(0, -430, Anchors.Top),
            new SceneObject("PlayPlace")
            {
                new Beckoning(),
                Push<ButtonPlayGame>("Play", "", Tone.Action, 620, 168),
            }.At(0, 640, Anchors.Bottom),
            ChapterProgress.View().At(0, 480, Anchors.Bottom),
        }.Fill());
        scene.Add(WGWindowManager.View());
        scene.Add(WGFlyoutManager.View());
    }

    /// <summary>The title in letter tiles, landing one after the other.</summary>
    static SceneObject Logo()
    {
        var logo = Banner(App.Configuration.appConfig.gameName.ToUpperInvariant(), 950);
        for (var i = 0; i < logo.Children.Count; i++)
            logo.Children[i].Add(new Arrival(0.06f * i, fromY: 260));
        return logo;
    }
}
