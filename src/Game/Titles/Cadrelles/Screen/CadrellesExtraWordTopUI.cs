/*
 * Shows how far the jar of extra words is filled, and opens the popup that pays for a full one.
 * The manager counts and stores a word before it raises ExtraWordFound; Receive then only plays
 * the flight and brings the display up to date. Refresh reads the stored progress each time, so it
 * also serves when the popup closes after emptying the jar.
 */
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>The jar that words which nobody asked for fill. It glows when it is full.</summary>
public sealed class CadrellesExtraWordTopUI : MyButton
{
    const float FlightSeconds = 0.3f, ShrinkSeconds = 0.2f, LetterSize = 88;

    /// <summary>
    /// View sets this and the glow; both must be there before OnCreated, whose Refresh uses them.
    /// </summary>
    Tag tag = null!;
    SceneObject glow = null!;

    static int Target => CadrellesGameEcon.Instance.InitialExtraWordsReq;

    public static SceneObject View()
    {
        var jar = Disc<CadrellesExtraWordTopUI>("ExtraWords", "honey-pot");
        jar.tag = Tag.On(jar.Object);
        jar.glow = Rays(300, Palette.Gold.Fade(0.85f), 24).Named("glow");
        var view = new SceneObject("jar") { jar.glow, jar };
        view.Size = jar.Object.Size;
        return view;
    }

    protected override void OnCreated()
    {
        CadrellesManager.Instance!.ExtraWordFound += Receive;
        Refresh();
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        Popups.Open(new CadrellesExtraWordsPopup { Closed = Refresh });
    }

    void Refresh()
    {
        // Progress can be set above the target, but the tag stops at the full count.
        tag.Show($"{Math.Min(Prefs.extraProgress, Target)}/{Target}");
        glow.Active = Prefs.extraProgress >= Target;
    }

    /// <summary>Each letter flies in from its balloon.</summary>
    void Receive(IReadOnlyList<CadrellesLetterSlot> word)
    {
        var tiles = Scenes.Find<CadrellesGrid>()!.Tiles;
        foreach (var slot in word)
        {
            var letter = Caption(slot.Letter, LetterSize);
            letter.Outline = new(9, Palette.Hex("#7E48CC"));
            var flying = new SceneObject("flying") { new Canvas { Order = Depth.Flights }, letter };
            flying.Size = Vector2.Zero;
            Object.Add(flying);
            // Needs the tiles of the swiped slots to be there still: First throws when a slot has
            // none. The letter is already a child of the jar, so moving to zero ends in the jar's
            // middle.
            flying.ScreenPosition = tiles.First(tile => tile.Slot == slot).Object.ScreenPosition;
            flying.MoveTo(Vector2.Zero, FlightSeconds).Ease(Ease.InQuad);
            flying.ScaleTo(0.8f, FlightSeconds).Then(() => flying.ScaleTo(0, ShrinkSeconds).Ease(Ease.InBack).Then(flying.Destroy));
        }
        // The number waits until the letters land.
        After(FlightSeconds, () =>
        {
            Refresh();
            Object.PunchScale(0.25f, 0.4f, vibrato: 5);
        });
    }
}
