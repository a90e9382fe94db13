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
        Resources.Preload(Title.Running.LobbyPictures);
        Resources.Preload(entrances.Concat([Currency.Coins.Icon, "plus", "gear", "gift", "lock", "exclamation"]).Select(icon => "icons/" + icon));
    }

    [Scene("LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Ground") { new GroundTouch(), new SceneObject("Background") { new Background { isAlive = true } }.Fill() }.Fill());
        var aside = new SceneObject("Aside") { new Column { Align = Align.Bottom } };
        scene.Add(Stage.View("Lobby", aside, CounterView.AtTopRight(Currency.Coins), MenuButton.View().At(106, -TopLine, Anchors.TopLeft), Name(), Emblem(), WayOn(aside), FeatureButtons.View()));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    /// <summary>Over the open landscape.</summary>
    static SceneObject Name()
    {
        var logo = Skin.Current.Logo(App.Game);
        var place = new SceneObject("Name") { Fitting.View(logo) };
        return place.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(place, top: 170, bottom: 610);
            else
                place.At(0, -440, Anchors.Top).Size = logo.Size;
        });
    }

    static SceneObject? Emblem()
    {
        if (Skin.Current.Emblem() is not { } emblem)
            return null;
        emblem.Pivot = new(0.5f, 0);
        var place = new SceneObject("Emblem") { Fitting.View(emblem.At(0, 0, Anchors.Bottom)) };
        return place.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(place, top: 470, bottom: 250);
            else
                place.Fill(FeatureButtons.ColumnWidth, 670, FeatureButtons.ColumnWidth, 690);
        });
    }

    /// <summary>What goes on, how far the chapter is, and the next level: one above the other, in wide windows at the right edge.</summary>
    /// <param name="aside">Holds in wide windows what there is no room for.</param>
    static SceneObject WayOn(SceneObject aside)
    {
        const float largestInWide = 1.2f, heightInWide = 521;
        var (notices, chapter, play, task) = (Notices(), Chapter(), PlayPlace(), TaskDisplay.View());
        var way = new SceneObject("Parts") { chapter, notices, play }.At(0, 0, Anchors.Bottom);
        (way.Pivot, way.Size) = (new(0.5f, 0), new(PlayWidth, heightInWide));
        var fitting = new Fitting(way);
        var place = new SceneObject("WayOn") { fitting, way };
        return place.Arrange(isWide =>
        {
            task?.MoveTo(isWide ? aside : notices);
            (play.Y, notices.Y) = isWide ? (95, 389) : (390, 744);
            if (chapter != null)
                (chapter.Y, chapter.Height) = isWide ? (294, 144) : (626, 176);
            fitting.Largest = isWide ? largestInWide : 1;
            if (isWide)
            {
                Stage.PutLeft(aside, top: 600, bottom: 250);
                Stage.PutRight(place, top: 150, bottom: 274);
                (way.Anchors, way.Pivot) = (Anchors.BottomRight, new(1, 0));
            }
            else
            {
                place.Fill();
                (way.Anchors, way.Pivot) = (Anchors.Bottom, new(0.5f, 0));
            }
        });
    }

    static SceneObject PlayPlace() => new SceneObject("PlayPlace")
    {
        new Beckoning(),
        // What the player came for is there first.
        new Arrival(fromY: -220),
        PlayButton(),
    }.At(0, 0, Anchors.Bottom);

    /// <summary>What goes on, and what comes next.</summary>
    static SceneObject Notices()
    {
        var notices = InColumn(20, App.Meta.supportsEvents ? EventStrip.View() : null);
        notices.Pivot = new(0.5f, 0);
        notices.Add(new Arrival(0.16f, fromY: -220));
        return notices.At(0, 0, Anchors.Bottom);
    }

    /// <summary>Which chapter it is, and how far its end.</summary>
    static SceneObject? Chapter()
    {
        if (PlayMode.Progression.Chapter == 0)
            return null;
        var name = Heading(size: 54, name: "name").Localize("chapter_upper_#", "CHAPTER {0}", fillings: $"{PlayMode.Progression.Chapter}");
        var (label, progress) = (name.Object.At(0, 0, Anchors.Top), ChapterProgress.View().At(-16, 0, Anchors.Bottom));
        var plate = new SceneObject("Chapter") { CardFace(52), label, progress }.Arrange(isWide => (label.Y, progress.Y) = isWide ? (-42, 45) : (-50, 54));
        plate.Width = PlayWidth;
        plate.Add(new Arrival(0.08f, fromY: -220));
        return plate.At(0, 0, Anchors.Bottom);
    }

    static ButtonPlayGame PlayButton()
    {
        var play = Push<ButtonPlayGame>("Play", "", Tone.Action, PlayWidth, 190);
        play.Object.Add(Gleam.View(56));
        return play;
    }
}
