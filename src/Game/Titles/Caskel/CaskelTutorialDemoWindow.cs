/*
 * Darkens the game during the demonstration and cuts openings where the player should look. The
 * base window builds Lights, then calls Highlight with the row and the wheel places of its
 * letters, and End after the last word. Highlight positions the masks and fades the curtain in;
 * between words it stays up, because EndHighlight does nothing. The curtain leaves the window's
 * tree on creation, so this class also has to destroy it.
 */
using SkiaSharp;

namespace Game;

/// <summary>Hangs a curtain over the game, with openings for the word's cells and for the wheel: first for two letters, then for all of it.</summary>
public sealed class CaskelTutorialDemoWindow : CrosswordDemoWindow
{
    const float Dark = 0.7f, FadeSeconds = 1.1f, VanishSeconds = 0.2f, Corner = 24, Margin = 0.05f;

    public readonly OpacityGroup Background = new() { Alpha = 0 };
    public readonly CutOut MaskOne = new() { Radius = Shape.Round }, MaskTwo = new() { Radius = Shape.Round }, crossWordMask = new() { Radius = Corner };

    protected override SceneObject Lights() => new SceneObject("Background")
    {
        new Canvas { Order = Depth.Flights - 1 },
        Background,
        new Image { Color = Palette.Deep, Touchable = false },
        Opening("CrosswordMask", crossWordMask,
            new SceneObject("frame") { new Shape { Fill = SKColors.Transparent, Radius = Corner, Outline = new(5, SKColors.White), Touchable = false } }.Fill()),
        Opening("MaskOne", MaskOne),
        Opening("MaskTwo", MaskTwo),
    }.Fill();

    /// <summary>
    /// An opening stays inactive until it has been placed for the first time.
    /// </summary>
    static SceneObject Opening(string name, CutOut mask, SceneObject? frame = null) => new(name) { Active = false, Content = { mask, frame } };

    /// <summary>In the scene itself, so that the word under the finger and its letters on their way stand before the curtain.</summary>
    protected override void OnCreated() => Background.Object.MoveTo(null);

    /// <summary>
    /// Having moved out of the window, the curtain wouldn't go down with it.
    /// </summary>
    protected override void OnDestroyed() => Background.Object.Destroy();

    /// <summary>
    /// Needs an answer of at least two letters. It also runs again after a resize; the masks then
    /// move to their new places, and those already open don't fade in again.
    /// </summary>
    protected override void Highlight(AnswerRow row, IReadOnlyList<int> places)
    {
        PlaceMask(row.cells, crossWordMask);
        var letters = WheelSwipe.instance!.letterPositions;
        PlaceAlong(letters[places[0]], letters[places[1]], MaskOne);
        Open(MaskOne);
        // From the second word on, the whole wheel is open as well.
        if (state > 1)
        {
            var disc = LetterWheel.instance!.centerPoint.Find("disc")!.ScreenBox;
            (MaskTwo.Object.ScreenPosition, MaskTwo.Object.Size) = (disc.Center, disc.Size);
            Open(MaskTwo);
        }
        Background.FadeTo(Dark, FadeSeconds);
    }

    /// <summary>The curtain stays for the next word.</summary>
    protected override void EndHighlight() { }

    protected override void End()
    {
        // The window closes once the curtain has had its 0.2 s to fade.
        Background.FadeTo(0, VanishSeconds).Then(() => Background.Object.Active = false);
        After(VanishSeconds, Close);
    }

    /// <summary>Around a word that runs across or down.</summary>
    public void PlaceMask(IReadOnlyList<Cell> cells, CutOut mask)
    {
        // The larger distance between the end cells tells the direction. Five cells of 100 across
        // give 500 by 100, and the margin of 5 on all sides makes it 510 by 110. A single cell has
        // no distance and comes out right either way.
        var (first, last) = (cells[0].Object, cells[^1].Object);
        var way = Vector2.Abs(last.ScreenPosition - first.ScreenPosition);
        var cell = first.Size * first.Parent!.ScreenScale;
        var size = way.X > way.Y ? cell * new Vector2(cells.Count, 1) : cell * new Vector2(1, cells.Count);
        mask.Object.ScreenPosition = (first.ScreenPosition + last.ScreenPosition) / 2;
        mask.Object.Size = size + 2 * Margin * cell;
        mask.Object.Active = true;
    }

    static void PlaceAlong(Vector2 from, Vector2 to, CutOut mask)
    {
        var way = to - from;
        mask.Object.ScreenPosition = (from + to) / 2;
        // Half a letter's width is added beyond both letter centres, so the rounded ends enclose
        // the letters.
        mask.Object.Size = new(way.Length() + LetterWidth, LetterWidth);
        mask.Object.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }

    static void Open(CutOut mask)
    {
        if (mask.Object.Active)
            return;
        mask.Object.Active = true;
        mask.Alpha = 0;
        mask.FadeTo(1, FadeSeconds);
    }
}
