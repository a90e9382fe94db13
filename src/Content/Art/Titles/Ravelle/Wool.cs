using SkiaSharp;

namespace Content.Art.Titles.Ravelle;

/// <summary>
/// Builds a knitted picture: it is painted small, one point for each stitch, and then knitted. The point 0, 0 is the foot of
/// what stands in the middle; Room is what can be seen, in stitches.
/// </summary>
sealed partial class Wool(SKCanvas small, SKRectI room)
{
    /// <summary>The basket of wool. All pullovers are made from it, so they go together.</summary>
    public static readonly Dictionary<char, SKColor> Yarn = new()
    {
        ['w'] = Hue.Of("#FFF3DC"), ['e'] = Hue.Of("#EBD3A4"), ['h'] = Hue.Of("#B9BFC8"), ['k'] = Hue.Of("#47142E"), ['u'] = Hue.Of("#80502F"),
        ['r'] = Hue.Of("#CE3B3B"), ['b'] = Hue.Of("#B4325F"), ['p'] = Hue.Of("#F2A2AC"), ['o'] = Hue.Of("#EE7F32"), ['x'] = Hue.Of("#C4592E"),
        ['y'] = Hue.Of("#FFC62E"), ['m'] = Hue.Of("#DDA02E"),
        ['l'] = Hue.Of("#8FCB62"), ['g'] = Hue.Of("#4B9F55"), ['d'] = Hue.Of("#23694A"), ['t'] = Hue.Of("#3FAAA6"), ['q'] = Hue.Of("#17666C"),
        ['a'] = Hue.Of("#93DACD"),
        ['s'] = Hue.Of("#86BFE4"), ['f'] = Hue.Of("#5D86B4"), ['c'] = Hue.Of("#3A66B0"), ['n'] = Hue.Of("#223468"), ['v'] = Hue.Of("#7654A4"),
        ['i'] = Hue.Of("#BBA0DA"),
    };

    readonly SKRectI Room = room;
    bool Tall => Room.Height > Room.Width;

    static SKPaint Of(char yarn) => new() { Color = Yarn[yarn] };

    void Oval(float x, float y, float rx, float ry, char yarn) => small.DrawOval(x, y, rx, ry, Of(yarn));
    void Box(float x, float y, float w, float h, char yarn) => small.DrawRect(x, y, w, h, Of(yarn));

    void Shape(char yarn, params (float X, float Y)[] corners)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. corners.Select(corner => new SKPoint(corner.X, corner.Y))]);
        using var shape = path.Detach();
        small.DrawPath(shape, Of(yarn));
    }

    /// <summary>A small thing written in letters of yarn, standing on its middle; "change" swaps yarns in pairs.</summary>
    void Motif(float x, float foot, string[] rows, string change = "", bool mirror = false)
    {
        var wide = rows.Max(row => row.Length);
        for (var j = 0; j < rows.Length; j++)
            for (var i = 0; i < rows[j].Length; i++)
                if (rows[j][i] != '.')
                    small.DrawPoint((int)x - wide / 2 + (mirror ? wide - 1 - i : i) + .5f, (int)foot - rows.Length + j + .5f, Of(Changed(rows[j][i], change)));
    }

    static char Changed(char yarn, string change)
    {
        for (var i = 0; i < change.Length; i += 2)
            if (change[i] == yarn)
                return change[i + 1];
        return yarn;
    }

    /// <summary>The motif again and again over the whole width.</summary>
    void Row(float foot, string[] rows, int gap, string change = "", int shift = 0)
    {
        var step = rows.Max(row => row.Length) + gap;
        for (var x = (int)MathF.Floor((float)Room.Left / step) * step + shift; x < Room.Right + step; x += step) Motif(x, foot, rows, change);
    }

    void Seeds(char yarn, int across = 14, int down = 8, int from = -200, int to = 0)
    {
        for (var (y, odd) = (from, 0); y < to; y += down, odd ^= 1)
            for (var x = Room.Left / across * across - across + odd * across / 2; x < Room.Right; x += across) Box(x, y, 1, 1, yarn);
    }

    /// <summary>What a wide window shows more of, to the right of the picture.</summary>
    void Beyond(int step, Action<int, int> paint)
    {
        for (var (x, i) = (36 + step / 2, 0); x < Room.Right + step / 2; x += step, i++)
            paint(x, i);
    }

    /// <summary>Bands of pattern above and below, toothed where they meet the picture, and a ribbed hem.</summary>
    void Bands(char ground, char tooth, string[] rows, int gap, string change = "")
    {
        var (top, bottom) = (Room.Top + rows.Length + 6, Room.Bottom - (Tall ? 2 * rows.Length + 12 : rows.Length + 9));
        Box(Room.Left, Room.Top, Room.Width, top - Room.Top, ground); Box(Room.Left, bottom, Room.Width, Room.Bottom - bottom, ground);
        for (var x = Room.Left / 4 * 4 - 4; x < Room.Right; x += 4)
        {
            Box(x, top, 3, 1, ground); Box(x + 1, top + 1, 1, 1, ground); Box(x, bottom - 1, 3, 1, ground); Box(x + 1, bottom - 2, 1, 1, ground);
            Box(x + 1, top - 2, 1, 1, tooth); Box(x + 1, bottom + 1, 1, 1, tooth);
        }
        Row(top - 3, rows, gap, change); Row(bottom + 3 + rows.Length, rows, gap, change);
        if (Tall) Row(bottom + 5 + 2 * rows.Length, rows, gap, change, (rows[0].Length + gap) / 2);
    }
}
