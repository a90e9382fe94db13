using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The house front at night: the evening's level over the doors, and the ticket that leads in.</summary>
static class QuizmoorLobby
{
    const float CanopyWidth = 1000, CanopyHeight = 190, CanopyFromTop = 826, PostersFromTop = 985, TicketWidth = 700, TicketHeight = 200, TicketFromBottom = 358, EventsFromBottom = 490;

    [Scene("game/Quizmoor/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        var front = new Background();
        var ground = new SceneObject("Background") { front }.Fill();
        front.Show("orlinde-front");
        scene.Add(new SceneObject("Lobby")
        {
            ground,
            CounterView.AtTopRight(Currency.Coins),
            MenuButton.View().At(106, -TopLine, Anchors.TopLeft),
            Skin.Current.Logo(App.Game).At(0, -480, Anchors.Top),
            Canopy().At(0, -CanopyFromTop, Anchors.Top),
            Events(),
            new SceneObject("PlayPlace") { new Beckoning(), new Arrival(fromY: -220), PlayButton() }.At(0, TicketFromBottom, Anchors.Bottom),
            FeatureButtons.View(PostersFromTop),
        }.Fill());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    /// <summary>What is given tonight.</summary>
    static SceneObject Canopy()
    {
        var tonight = Heading(string.Format(Localization.Localize("tonight_level_#", "TONIGHT: LEVEL {0}"), App.Meta.PlayerLevel), 88, name: "Tonight");
        var canopy = new SceneObject("Canopy") { CardFace(60), new SceneObject("text") { tonight }.Fill(60, 20, 60, 20), new Arrival(0.1f, fromY: 200) };
        canopy.Size = new(CanopyWidth, CanopyHeight);
        return canopy;
    }

    static SceneObject Events()
    {
        var strip = EventStrip.View();
        strip.Pivot = new(0.5f, 0);
        strip.Add(new Arrival(0.16f, fromY: -220));
        return strip.At(0, EventsFromBottom, Anchors.Bottom);
    }

    static SceneObject PlayButton()
    {
        var play = Push<QuizmoorPlayButton>("Play", Localization.Localize("play_upper", "PLAY"), Tone.Action, TicketWidth, TicketHeight);
        play.Object.Get<PushButton>()!.WithPrice(Currency.Coins, QuizmoorEcon.Current.quizEntryCost);
        play.Object.Add(Gleam.View(56));
        return play;
    }
}
