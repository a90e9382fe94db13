/*
 * Builds the lobby scene: the house front as background, a sign with the player's level, the logo,
 * the event strip and the play button. View puts the parts together, and each part that moves
 * between narrow and wide windows does so in its own Arrange callback. The callbacks set place and
 * scale for both cases, so a window can change its shape either way without keeping anything from
 * the other layout.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The house front at night: the evening's level over the doors, and the ticket that leads in.</summary>
static class QuizmoorLobby
{
    /// <summary>
    /// Distances are measured from the window's upper or lower edge. Those for canopy and posters
    /// belong to the house in the background picture, so a new picture needs new numbers.
    /// </summary>
    const float CanopyWidth = 1000, CanopyHeight = 190, CanopyFromTop = 826, PostersFromTop = 965, TicketWidth = 640, TicketHeight = 200, TicketFromBottom = 358, EventsFromBottom = 490, LogoScaleInWide = 0.78f, HouseScaleInWide = 0.6f, HouseXInWide = -420;

    [Scene("game/Quizmoor/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        var front = new Background();
        var ground = new SceneObject("Background") { front }.Fill();
        front.Show("orlinde-front");
        scene.Add(ground);
        scene.Add(Stage.View("Lobby", CounterView.AtTopRight(Currency.Coins), MenuButton.View().At(106, -TopLine, Anchors.TopLeft), Canopy(), Evening(), FeatureButtons.View(PostersFromTop)));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    /// <summary>The name in lights, and the way in: above and below the doors, in wide windows at the house's side.</summary>
    static SceneObject Evening()
    {
        // The arrival sits on the button's holder, so its movement doesn't touch the place of the
        // button inside.
        var (logo, events, play) = (Skin.Current.Logo(App.Game), Events(), new SceneObject("PlayPlace") { new Beckoning(), new Arrival(fromY: -220), PlayButton() });
        var evening = new SceneObject("Evening") { logo, events, play };
        return evening.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutRight(evening, top: 150, bottom: 300);
            else
                evening.Fill();
            // Set back to 1 in narrow windows, or the logo would stay small after a wide one.
            logo.Scale = new(isWide ? LogoScaleInWide : 1);
            logo.At(0, isWide ? -150 : -480, Anchors.Top);
            events.At(0, isWide ? 224 : EventsFromBottom, Anchors.Bottom);
            play.At(0, isWide ? 100 : TicketFromBottom, Anchors.Bottom);
        });
    }

    /// <summary>What is given tonight.</summary>
    static SceneObject Canopy()
    {
        // The level is read once, when the scene is built.
        var tonight = Heading(string.Format(Localization.Localize("tonight_level_#", "TONIGHT: LEVEL {0}"), App.Meta.PlayerLevel), 88, name: "Tonight");
        var canopy = new SceneObject("Canopy") { CardFace(60), new SceneObject("text") { tonight }.Fill(60, 20, 60, 20), new Arrival(0.1f, fromY: 200) };
        canopy.Size = new(CanopyWidth, CanopyHeight);
        return canopy.Arrange(isWide =>
        {
            // In wide windows the sign shrinks with the house, so its distance from the top has to
            // shrink too: 826 × 0.6 is about 496, and it moves 420 to the left.
            canopy.Scale = new(isWide ? HouseScaleInWide : 1);
            _ = isWide ? canopy.At(HouseXInWide, -CanopyFromTop * HouseScaleInWide, Anchors.Top) : canopy.At(0, -CanopyFromTop, Anchors.Top);
        });
    }

    static SceneObject Events()
    {
        var strip = EventStrip.View();
        // The strip hangs on the middle of its lower edge, so a taller one grows upwards, away
        // from the ticket.
        strip.Pivot = new(0.5f, 0);
        strip.Add(new Arrival(0.16f, fromY: -220));
        return strip;
    }

    static SceneObject PlayButton()
    {
        var play = Push<QuizmoorPlayButton>("Play", Localization.Localize("play_upper", "PLAY"), Tone.Action, TicketWidth, TicketHeight);
        // A free quiz shows no price on the ticket.
        if (QuizEntry.Price > 0)
            play.Object.Get<PushButton>()!.WithPrice(Currency.Coins, QuizEntry.Price);
        play.Object.Add(Gleam.View(56));
        return play;
    }
}
