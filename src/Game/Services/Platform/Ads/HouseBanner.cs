/*
 * Shows one recommended game at a time. View puts the component and its empty place into the
 * scene, and once started ShowNext refills that place, calls Loaded and books itself again with
 * After. The strip goes on turning for as long as HouseAds.Next gives a game.
 */
using static Game.Look;

namespace Game;

/// <summary>A strip that recommends another game, and after a while the next one.</summary>
public sealed class HouseBanner : Component
{
    const float Height = 142, SecondsForEach = 30;

    /// <summary>Told of each game that it shows.</summary>
    public Action? Loaded;

    public Action? Tapped;

    readonly SceneObject place = new("place");

    public static SceneObject View(HouseBanner banner)
    {
        var view = new SceneObject("Banner") { CardFace(36), banner, banner.place.Fill() };
        view.Size = new(Screen.DesignWidth - 40, Height);
        return view.At(0, 10);
    }

    protected override void OnStarted() => ShowNext();

    void ShowNext()
    {
        // Without a next game the method ends before After: what is on show stays, and no further
        // turn is booked.
        if (HouseAds.Next is not { } game)
            return;
        place.DestroyChildren();
        var name = Heading(game.Shown, 50, name: "name");
        var text = Paragraph(game.Description, 34);
        (name.Align, text.Align) = (Align.Left, Align.Left);
        (text.Size, text.MaxSize, text.MinSize, text.LineSpacing) = (0, 34, 28, 0.9f);
        // The handler keeps the game of this turn, so a tap opens the one on show.
        var play = Push("PlayGame", Localization.Localize("play_upper", "PLAY"), Tone.Action, () => Open(game), 210, 96);
        place.Add(game.Picture(112).At(84, 4, Anchors.Left));
        place.Add(name.Object.Fill(160, 4, 250, 80));
        place.Add(text.Object.Fill(160, 58, 250, 12));
        place.Add(play.Object.At(-126, 6, Anchors.Right));
        Loaded?.Invoke();
        After(SecondsForEach, ShowNext);
    }

    void Open(FamilyTitle game)
    {
        Tapped?.Invoke();
        FamilyTitle.Start(game.Name, "");
    }
}
