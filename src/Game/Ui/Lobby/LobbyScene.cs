using static Game.Look;

namespace Game;

/// <summary>Where the player comes home to: the title, the way into the next level, and how far the chapter's reward is.</summary>
public static class LobbyScene
{
    const float PlayWidth = 600, NoticesFromBottom = 744;

    /// <summary>Reads on other threads what the lobby will show, while the first scene is on the screen.</summary>
    public static void Preload()
    {
        Fonts.Preload();
        AudioController.Instance?.music?.Preload(MusicType.Menu);
        var entrances = Features.Collect(feature => feature.LobbyButtons).Select(entrance => entrance.Icon);
        Resources.Preload(entrances.Concat([Currency.Coins.Icon, "plus", "gear", "gift", "lock", "exclamation"]).Select(icon => "icons/" + icon));
    }

    [Scene("LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Lobby")
        {
            new SceneObject("Background") { new Background { isAlive = true } }.Fill(),
            CounterView.AtTopRight(Currency.Coins),
            MenuButton.View().At(106, -TopLine, Anchors.TopLeft),
            Skin.Current.Logo(App.Game).At(0, -440, Anchors.Top),
            PlayMode.Progression.Chapter > 0 ? Chapter().At(0, 626, Anchors.Bottom) : null,
            Notices(),
            new SceneObject("PlayPlace")
            {
                new Beckoning(),
                // What the player came for is there first.
                new Arrival(fromY: -220),
                PlayButton(),
            }.At(0, 390, Anchors.Bottom),
            FeatureButtons.View(),
        }.Fill());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    /// <summary>What goes on, and what comes next.</summary>
    static SceneObject Notices()
    {
        var notices = InColumn(20, App.Meta.supportsEvents ? EventStrip.View() : null, TaskDisplay.View());
        notices.Pivot = new(0.5f, 0);
        notices.Add(new Arrival(0.16f, fromY: -220));
        return notices.At(0, NoticesFromBottom, Anchors.Bottom);
    }

    /// <summary>Which chapter it is, and how far its end.</summary>
    static SceneObject Chapter()
    {
        var name = Heading(size: 54, name: "name").Localize("chapter_upper_#", "CHAPTER {0}", fillings: $"{PlayMode.Progression.Chapter}");
        var plate = new SceneObject("Chapter") { CardFace(52), name.Object.At(0, -50, Anchors.Top), ChapterProgress.View().At(-16, 54, Anchors.Bottom) };
        plate.Size = new(PlayWidth, 176);
        plate.Add(new Arrival(0.08f, fromY: -220));
        return plate;
    }

    static ButtonPlayGame PlayButton()
    {
        var play = Push<ButtonPlayGame>("Play", "", Tone.Action, PlayWidth, 190);
        play.Object.Add(Gleam.View(56));
        return play;
    }
}
