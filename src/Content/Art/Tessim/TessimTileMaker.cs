/*
 * Renders all tiles on square canvases of one size, while the painters work in a box of 100 units.
 * Write fits that box into the picture and leaves a rim according to reach. A reach of 1 leaves
 * none, so the box fills the picture from edge to edge.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The tiles of the block game as game/Tessim/tiles/NAME.png.</summary>
public sealed class TessimTileMaker : Maker
{
    const int Pixels = 216;

    /// <summary>A picture is so much wider than its tile: the rest is room for the shadow.</summary>
    const float Reach = 1.2f;

    public override void Make(Workspace workspace)
    {
        foreach (var (name, tile) in GlazedTile.All)
        {
            Write(name, tile.Paint, Reach);
            // The with expression makes a copy, so the tile in the shared list keeps its ornament.
            Write("plain-" + name, (tile with { Ornament = null }).Paint, Reach);
        }
        Write("gold", GlazedTile.Gold.Paint, Reach);
        Write("rainbow", TileOddities.Rainbow, Reach);
        Write("stone", TileOddities.Stone, Reach);
        Write("cracked", TileOddities.CrackedStone, Reach);
        Write("dot", TileOddities.Dot, 1);
        Write("row", TileOddities.Row, 1);
        Write("column", canvas =>
        {
            // Turning about the box's middle keeps the row inside the picture.
            canvas.RotateDegrees(90, 50, 50);
            TileOddities.Row(canvas);
        }, 1);

        void Write(string name, Action<SKCanvas> paint, float reach)
        {
            using var picture = Raster.Draw(Pixels, Pixels, canvas =>
            {
                // With a reach of 1.2 a unit is 1.8 pixels: the tile takes 180 of the 216, and the
                // shift of 10 units leaves 18 on each side.
                canvas.Scale(Pixels / 100f / reach);
                canvas.Translate(50 * (reach - 1), 50 * (reach - 1));
                paint(canvas);
            });
            workspace.Write($"game/Tessim/tiles/{name}.png", picture.ToPng());
        }
    }
}
