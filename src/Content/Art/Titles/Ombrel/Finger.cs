/*
 * Turns a word into the path of a finger and then clears that path on a misted pane. Write joins
 * open strokes from the table into one path; Wipe draws that path, and the runs below it, first as
 * a pale rim and then as a mask for whatever the behind action paints. The caller hands the path
 * from one to the other, and chooses the runs itself.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ombrel;

/// <summary>Capitals as a finger writes them on misted glass, each 140 high.</summary>
static class Finger
{
    const string E = "M84 12 C60 10 34 10 14 14 C12 54 12 94 14 132 C38 136 62 134 88 130 M14 70 C34 68 54 68 72 68", L = "M14 8 C12 52 10 92 14 130 C36 136 58 134 84 128";
    const string R = "M14 136 C12 94 12 52 14 10 M10 14 C52 -6 90 16 78 48 C70 68 40 74 18 72 C44 86 68 110 92 136";

    static readonly Dictionary<char, string> strokes = new()
    {
        ['O'] = "M62 8 C20 2 0 40 4 78 C8 122 44 142 72 128 C104 112 108 50 84 22 C74 10 60 8 46 18",
        ['M'] = "M4 136 C8 90 12 50 16 12 C30 50 44 80 54 98 C64 76 80 44 92 10 C98 50 102 96 104 138",
        ['B'] = "M14 10 C12 54 12 96 12 136 M10 14 C50 -4 84 18 74 46 C68 64 40 70 18 68 C60 62 96 78 88 108 C80 136 40 140 10 134",
        ['R'] = R, ['E'] = E, ['L'] = L,
        ['C'] = "M86 26 C70 0 28 0 10 42 C-6 88 14 136 50 138 C70 138 84 128 92 112",
        ['A'] = "M4 136 C16 92 30 48 44 8 C60 50 74 94 88 138 M22 92 C38 88 56 88 74 90",
        ['!'] = "M18 6 C20 40 18 66 16 94 M16 130 C17 131 17 132 18 133",
    };

    /// <summary>The way that the finger takes.</summary>
    public static SKPath Write(string word, float x, float y, float across, float down, float gap)
    {
        using var all = new SKPathBuilder();
        foreach (var letter in word)
        {
            // A character that the table lacks throws here.
            using var stroke = SKPath.ParseSvgPathData(strokes[letter]);
            var box = stroke.TightBounds;
            // The box is in unscaled units, hence box.Left times across: the letter's left edge
            // lands on x exactly. A box 80 wide at across 1.4 takes 112, and the next letter
            // starts a gap after that.
            stroke.Transform(SKMatrix.CreateScale(across, down).PostConcat(SKMatrix.CreateTranslation(x - box.Left * across, y)));
            all.AddPath(stroke);
            x += box.Width * across + gap;
        }
        return all.Detach();
    }

    /// <summary>What the finger wiped free, with drops that run down from it: through its lines one sees what lies behind.</summary>
    public static void Wipe(SKCanvas canvas, SKPath way, float width, (float X, float Y, float Length)[] runs, Action behind)
    {
        // Rim and mask use the same lines, and a run has .36 of the word's width: at 38 that is
        // about 13.7.
        void Lines(Action<SKPath, float> draw)
        {
            draw(way, 1);
            foreach (var (x, y, length) in runs)
                draw(Solid.Trace($"M{x} {y} V{y + length}"), .36f);
        }

        Lines((line, share) => canvas.DrawPath(line, Brush.Line("#90FFFFFF", (width + 8) * share)));
        canvas.SaveLayer();
        Lines((line, share) => canvas.DrawPath(line, Brush.Line("#FF000000", width * share)));
        using var into = new SKPaint { BlendMode = SKBlendMode.SrcIn };
        // What behind paints stays only where the mask below is opaque. The outer layer keeps
        // SrcIn away from the picture already on the canvas, and the restores also undo any move
        // that behind made.
        canvas.SaveLayer(into);
        behind();
        canvas.Restore();
        canvas.Restore();
        foreach (var (x, y, length) in runs)
            Pane.Drop(canvas, x, y + length, 10);
    }
}
