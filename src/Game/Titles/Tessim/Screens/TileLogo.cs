/*
 * Builds the logo from character grids: View derives one tile size from the wanted width, then
 * sets the letters side by side from the left edge, each made of three layers of squares wherever
 * its grid has a '#'. Every grid needs as many strings as Rows says, since the loop indexes that
 * many.
 */
using Game;

namespace Tessim;

/// <summary>The title's name, laid from plain tiles that drop into place letter by letter.</summary>
static class TileLogo
{
    /// <summary>
    /// In tiles. The white squares are 1.66 tiles wide and reach 0.33 past each side, so at 0.66
    /// the edges of neighbouring letters just meet.
    /// </summary>
    const float Gap = 0.66f;
    const int Rows = 5;

    static readonly (string Color, string[] Rows)[] letters =
    [
        ("teal", ["###", " # ", " # ", " # ", " # "]), ("yellow", ["###", "#  ", "## ", "#  ", "###"]), ("purple", ["###", "#  ", "###", "  #", "###"]),
        ("red", ["###", "#  ", "###", "  #", "###"]), ("blue", ["#", "#", "#", "#", "#"]), ("green", ["#   #", "## ##", "# # #", "#   #", "#   #"]),
    ];

    public static SceneObject View(float width, float delay = 0)
    {
        // 18 columns and five gaps make 21.3 tiles; a width of 1065 gives tiles of 50 and a logo
        // 250 high.
        var columns = letters.Sum(letter => letter.Rows[0].Length) + Gap * (letters.Length - 1);
        var (size, x) = (width / columns, -width / 2);
        var logo = new SceneObject("Logo") { new Wave() };
        foreach (var (index, (color, rows)) in letters.Index())
        {
            var letter = new SceneObject("letter") { new Arrival(delay + 0.07f * index, fromY: 320) };
            // Each layer is laid for the whole letter before the next, because its squares overlap
            // their neighbours and would cover tiles already laid.
            letter.Size = new(rows[0].Length * size, Rows * size);
            // The white edge, the dark joint in it, and the tiles in that.
            foreach (var part in new Func<SceneObject>[] { () => Square(size * 1.66f, SkiaSharp.SKColors.White, Palette.Hex("#9FB3D4")), () => Square(size * 1.36f, Plaster.Ink), () => Plain(color, size) })
                for (var row = 0; row < Rows; row++)
                    for (var column = 0; column < rows[row].Length; column++)
                        if (rows[row][column] == '#')
                            letter.Add(part().At((column - (rows[row].Length - 1) / 2f) * size, ((Rows - 1) / 2f - row) * size));
            logo.Add(letter.At(x + letter.Width / 2, 0));
            x += letter.Width + Gap * size;
        }
        logo.Size = new(width, Rows * size);
        return logo;
    }

    static SceneObject Square(float side, SkiaSharp.SKColor color, SkiaSharp.SKColor? lip = null)
    {
        var square = new SceneObject("joint") { new Shape { Fill = color, Radius = side * 0.12f, Lip = lip is { } edge ? new(side * 0.1f, edge) : null, Touchable = false } };
        square.Size = new(side);
        return square;
    }

    static SceneObject Plain(string color, float size)
    {
        var tile = new SceneObject("tile") { new Image(Resources.Sprite($"game/Tessim/tiles/plain-{color}")) { Touchable = false } };
        tile.Size = new(size * Tile.Reach);
        return tile;
    }
}
