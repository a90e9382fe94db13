/*
 * Builds the wooden setting that books stand in: a panelled wall for the background, and
 * compartments with a board at their foot. Wall passes Panels to its shape as the finish, which
 * paints grooves and lamplight over the gradient. View makes each compartment Width wide, and
 * callers use Board to place books on top of the wood.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>The wood of the library.</summary>
static class Shelf
{
    public const float Width = 1000, Board = 66;

    static readonly SKColor light = Palette.Hex("#C98A4B"), dark = Palette.Hex("#8E5528"), edge = Palette.Hex("#5E3415"), back = Palette.Hex("#4A2A14");

    /// <summary>Panelled, with the light of a lamp from above.</summary>
    public static SceneObject Wall() => new SceneObject("Background") { new Shape { Fill = new(Palette.Hex("#7A4A27"), Palette.Hex("#3B200E")), Finish = new(Panels) } }.Fill();

    static void Panels(SKCanvas canvas, SKRect wall)
    {
        // The first groove is half a plank in: a wall from 0 to 1000 gets six, at 90, 270 and so
        // on to 990.
        const float plank = 180, groove = 5;
        using var shadow = Brush.Line(SKColors.Black.Fade(0.22f), groove);
        using var shine = Brush.Line(SKColors.White.Fade(0.07f), groove);
        for (var x = wall.Left + plank / 2; x < wall.Right; x += plank)
        {
            canvas.DrawLine(x, wall.Top, x, wall.Bottom, shadow);
            canvas.DrawLine(x + groove, wall.Top, x + groove, wall.Bottom, shine);
        }
        using var lamp = Brush.Glow(wall.MidX, wall.Top, wall.Width * 0.8f, "#66FFD58A", "#00FFD58A");
        canvas.DrawRect(wall, lamp);
    }

    /// <summary>A compartment as high as this, whose board is at its foot.</summary>
    public static SceneObject View(string name, float height)
    {
        var board = new SceneObject("board") { new Shape { Fill = new(light, dark), Radius = 10, Lip = new(8, edge), Shadow = Shade(12), Touchable = false } };
        board.Size = new(Width, Board);
        // With the pivot at its foot the board covers 8 to 74, so the back, which stops at Board -
        // 10 = 56, ends behind it without a gap.
        board.Pivot = new(0.5f, 0);
        var shelf = new SceneObject(name)
        {
            new SceneObject("back") { new Shape { Fill = new(back.Toward(SKColors.Black, 0.35f), back), Radius = 14 } }.Fill(14, 0, 14, Board - 10),
            board.At(0, 8, Anchors.Bottom),
        };
        shelf.Size = new(Width, height);
        return shelf;
    }
}
