/*
 * Lists the grounds and pictures that TitleArt.Make draws and writes. Reading the lists paints
 * nothing, since each entry holds a function that Make calls later, in parallel with others.
 * Courtyard, GlazedTile and TileOddities do the painting in units of their own; this class fits
 * those to pixels and composes the logo itself.
 */
using SkiaSharp;

namespace Content.Art.Titles.Tessim;

/// <summary>The tiles of the block game, and the courtyard by the sea in which they are laid.</summary>
public sealed class TessimArt : TitleArt
{
    const int TilePixels = 216, BorderPixels = 216, ShadePixels = 800, ViewWidth = 1040, ViewHeight = 1140;

    /// <summary>A tile's picture is so much wider than the tile: the rest is room for its shadow.</summary>
    const float Reach = 1.2f;

    /// <summary>The wall is light as it is, and letters on it are dark.</summary>
    const string NoVeil = "#01FFFFFF";

    protected override IReadOnlyList<Ground> Grounds =>
    [
        Wall("morning", "#FFFEF9", "#F7F6F2", "#E3E9F1", "#92A9CC", 1),
        Wall("noon", "#FFFFFF", "#F3F8FA", "#DCEBEE", "#8FB8BC", 5),
        Wall("afternoon", "#FFFCF0", "#FBF1DF", "#F0E0CC", "#C3A98C", 9),
        Wall("shore", "#FDFEFF", "#EFF5FC", "#D3E2F5", "#86A6D6", 14),
        Wall("roses", "#FFFBFA", "#FAEEEC", "#F0DCDD", "#C49AA6", 20),
        Wall("evening", "#FFF0DC", "#FFE3C8", "#F0BE9C", "#C98F78", 3),
    ];

    /// <summary>
    /// Each glaze gives two pictures, such as blue and plain-blue, the second without its ornament.
    /// The last three of the tiles take a reach of 1 and so have no margin.
    /// </summary>
    protected override IReadOnlyList<Picture> Pictures =>
    [
        .. GlazedTile.All.SelectMany(tile => new[] { Tile(tile.Key, tile.Value.Paint), Tile($"plain-{tile.Key}", (tile.Value with { Ornament = null }).Paint) }),
        Tile("gold", GlazedTile.Gold.Paint), Tile("rainbow", TileOddities.Rainbow), Tile("stone", TileOddities.Stone), Tile("cracked", TileOddities.CrackedStone),
        Tile("dot", TileOddities.Dot, 1), Tile("row", TileOddities.Row, 1), Tile("column", TileOddities.Column, 1),
        Logo(1000, 300, PaintLogo),
        new("game/Tessim/shade", ShadePixels, ShadePixels, canvas => Courtyard.Shade(canvas, ShadePixels)),
        new("game/Tessim/border", BorderPixels, BorderPixels, canvas => Courtyard.BorderTile(canvas, BorderPixels)),
        new("game/Tessim/view", ViewWidth, ViewHeight, canvas => Courtyard.View(canvas, new IconPackage(Workspace, "fluent-emoji").Load("sailboat"))),
    ];

    static Picture Tile(string name, Action<SKCanvas> paint, float reach = Reach) => new($"game/Tessim/tiles/{name}", TilePixels, TilePixels, canvas =>
    {
        // With a reach of 1.2 the scale is 1.8: the box of 100 takes 180 pixels, and the shift of
        // 10 units leaves 18 on each side, 216 in all. A reach of 1 fills the picture.
        canvas.Scale(TilePixels / 100f / reach);
        canvas.Translate(50 * (reach - 1), 50 * (reach - 1));
        paint(canvas);
    });

    /// <summary>For those who tell of the title: in its own lobby the letters drop into place one by one.</summary>
    static void PaintLogo(SKCanvas canvas)
    {
        const float size = 44;
        (string Colour, string[] Rows)[] letters =
        [
            ("teal", ["###", " # ", " # ", " # ", " # "]), ("yellow", ["###", "#  ", "## ", "#  ", "###"]), ("purple", ["###", "#  ", "###", "  #", "###"]),
            ("red", ["###", "#  ", "###", "  #", "###"]), ("blue", ["#", "#", "#", "#", "#"]), ("green", ["#   #", "## ##", "# # #", "#   #", "#   #"]),
        ];
        // The letters are 937 wide and 220 high, so with this shift and their rims they stay
        // inside the 1000 by 300 of the logo.
        canvas.Translate(44, 38);
        var tiles = new List<(float X, float Y, GlazedTile Tile)>();
        var x = 0f;
        foreach (var (colour, rows) in letters)
        {
            for (var row = 0; row < rows.Length; row++)
                for (var column = 0; column < rows[row].Length; column++)
                    if (rows[row][column] == '#')
                        tiles.Add((x + column * size, row * size, GlazedTile.All[colour] with { Ornament = null }));
            // The first row stands for the width of the letter, so its rows must be equally long.
            // A T moves x on by 3.66 cells, or 161.
            x += (rows[0].Length + .66f) * size;
        }
        // Each pass covers the whole word before the next begins, so the rims of neighbouring
        // tiles merge into one outline. The letters are 29 apart and the white reaches 15 from
        // each, so it closes the gaps between them.
        foreach (var (colour, beyond, down) in new[] { ("#9FB3D4", 15, 7), ("#FFFFFF", 15, 0), ("#16306E", 8, 0) })
            foreach (var tile in tiles)
                canvas.DrawPath(GlazedTile.Rounded(tile.X - beyond, tile.Y - beyond + down, size + 2 * beyond, size + 2 * beyond, beyond), Brush.Fill(colour));
        foreach (var tile in tiles)
        {
            canvas.Save();
            canvas.Translate(tile.X, tile.Y);
            canvas.Scale(size / 100);
            tile.Tile.Paint(canvas);
            canvas.Restore();
        }
    }

    /// <summary>
    /// The tall and the wide picture use the same seed. NoVeil has an alpha below 255, so Veil.Over
    /// returns it as it is instead of measuring the picture.
    /// </summary>
    static Ground Wall(string name, string near, string middle, string far, string shade, int seed) => new($"tessim-{name}", (canvas, room) =>
    {
        Courtyard.Wall(canvas, room, near, middle, far);
        Courtyard.Shade(canvas, room, shade, seed);
    }, NoVeil, Dark: false);
}
