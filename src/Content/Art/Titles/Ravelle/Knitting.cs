/*
 * Turns a small bitmap or a letter motif into knitting, one stitch for each point. Two of the Knit
 * methods let a Wool pattern paint a bitmap first and then read it back; the third reads its
 * letters directly. All of them build the two legs of the V once for their stitch size and hand
 * them to Stitch, which only moves and colours them. Rows must go from top to bottom, because each
 * stitch reaches into the rows above and below.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ravelle;

/// <summary>Makes stitches of a small picture: each of its points becomes one.</summary>
static class Knitting
{
    const float StitchWidth = 15, StitchHeight = 13;

    /// <param name="pattern">Draws the picture, one point a stitch.</param>
    public static void Knit(SKCanvas canvas, SKRect room, Action<Wool> pattern)
    {
        var (x, y, scale) = Ground.Foot(room);
        var (w, h) = (StitchWidth * scale, StitchHeight * scale);
        // Counts are rounded up so that stitches reach the far edges: at scale 1 a room of 1080 by
        // 1920 takes 72 by 148. Left and top are the whole stitches from the corner to the foot.
        var (across, down, left, top) = ((int)MathF.Ceiling(room.Width / w), (int)MathF.Ceiling(room.Height / h), (int)((x - room.Left) / w), (int)((y - room.Top) / h));
        using var picture = new SKBitmap(across, down);
        using (var small = new SKCanvas(picture))
        {
            small.Translate(left, top);
            // The same bitmap in the pattern's coordinates, with 0, 0 on the foot. Every point is
            // knitted here, so the pattern must fill its ground first.
            pattern(new(small, SKRectI.Create(-left, -top, across, down)));
        }

        using var one = Leg(w, h, -1);
        using var other = Leg(w, h, 1);
        // The fixed seed gives the same uneven wool at each painting.
        var random = new Random(1);
        for (var j = 0; j < down; j++)
            for (var i = 0; i < across; i++)
            {
                // Three rows at the top and five at the bottom are ribbed: two columns in every
                // four are darkened to .74.
                var isRibbed = j < 3 || j >= down - 5;
                var tone = picture.GetPixel(i, j).Lit((1 + random.NextSingle() * .07f) * (isRibbed && i % 4 > 1 ? .74f : 1));
                Stitch(canvas, room.Left + i * w, room.Top + j * h, w, h, tone, one, other);
            }
        canvas.Grain(420, .22f);
    }

    /// <summary>Something alone, so many stitches across and down. Its pattern stands on the middle of the lower edge.</summary>
    public static void Knit(SKCanvas canvas, int across, int down, Action<Wool> pattern, float width)
    {
        using var picture = new SKBitmap(across, down);
        using (var small = new SKCanvas(picture))
        {
            small.Translate(across / 2, down);
            pattern(new(small, SKRectI.Create(-across / 2, -down, across, down)));
        }
        var (w, h) = (width, width * StitchHeight / StitchWidth);
        using var one = Leg(w, h, -1);
        using var other = Leg(w, h, 1);
        // Only opaque points become stitches, so the ground stays clear. Legs rise .28 of a stitch
        // above their cell, and the shift of .3 keeps the first row inside the picture.
        for (var j = 0; j < down; j++)
            for (var i = 0; i < across; i++)
                if (picture.GetPixel(i, j) is { Alpha: 255 } tone)
                    Stitch(canvas, i * w, (j + .3f) * h, w, h, tone, one, other);
    }

    /// <summary>A small thing alone, written in letters of yarn.</summary>
    public static void Knit(SKCanvas canvas, string[] motif, float width)
    {
        var (w, h) = (width, width * StitchHeight / StitchWidth);
        using var one = Leg(w, h, -1);
        using var other = Leg(w, h, 1);
        // Each row is read to its own length. A letter other than '.' must be a key of Wool.Yarn,
        // or the lookup throws.
        for (var j = 0; j < motif.Length; j++)
            for (var i = 0; i < motif[j].Length; i++)
                if (motif[j][i] != '.')
                    Stitch(canvas, i * w, (j + .3f) * h, w, h, Wool.Yarn[motif[j][i]], one, other);
    }

    static void Stitch(SKCanvas canvas, float x, float y, float width, float height, SKColor tone, SKPath one, SKPath other)
    {
        // The dark cell shows between the legs. The left leg is lit more than the right, as if
        // light came from that side.
        canvas.Save();
        canvas.Translate(x, y);
        using (var below = Brush.Fill(tone.Lit(.76f)))
            canvas.DrawRect(0, 0, width, height, below);
        using (var light = Brush.Fill(tone.Lit(1.07f)))
            canvas.DrawPath(one, light);
        using (var dark = Brush.Fill(tone.Lit(.99f)))
            canvas.DrawPath(other, dark);
        canvas.Restore();
    }

    /// <summary>Half a stitch: one leg of the V.</summary>
    static SKPath Leg(float w, float h, int side)
    {
        // For w = 15 the right leg runs from 14.85 at the top to 7.9 at the foot, and the left
        // from .15 to 7.1, which leaves a thin gap between them.
        var (m, far, near) = (w / 2, w / 2 + side * w * .49f, w / 2 + side * .4f);
        // Invariant formatting keeps the decimal point; a culture with a decimal comma would spoil
        // the path data.
        return SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{far} {-h * .28f} Q{m + side * w * .54f} {h * .5f} {near} {h * 1.12f} Q{m - side * w * .01f} {h * .3f} {far} {-h * .28f} Z"));
    }
}
