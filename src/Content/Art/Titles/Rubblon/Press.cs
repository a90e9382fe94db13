/*
 * Wraps a Skia canvas in a small set of printing tools, with which posters and the shop paint in
 * their own coordinates. Some methods only make paths, others put paths on Sheet, and At and
 * Inside run a painting under a changed transform or clip and restore the canvas afterwards. Sheet
 * and both typefaces start as null and must be set before anything is painted, which RubblonArt.On
 * does.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>Flat inks on paper: fills, lines, letters in wood type, halftone, and the hard shadow down to the right.</summary>
abstract class Press
{
    public const string Paper = "#FFF1D2", White = "#FFFDF6", Gold = "#FFC02E", Black = "#2B1520", Red = "#E23B26", Deep = "#A81E18";

    /// <summary>What is printed on.</summary>
    public SKCanvas Sheet { get; set; } = null!;

    /// <summary>For names, and for the small words on foil.</summary>
    public SKTypeface WoodType { get; set; } = null!;
    public SKTypeface SmallType { get; set; } = null!;

    protected void Draw(SKPath path, string colour) => Sheet.DrawPath(path, Brush.Fill(colour));

    /// <summary>
    /// The line comes second and is centred on the edge, so half of it covers the fill: a width of
    /// 8 takes 4 from the shape.
    /// </summary>
    protected void Draw(SKPath path, string colour, string line, float width)
    {
        Draw(path, colour);
        Line(path, line, width);
    }

    protected void Line(SKPath path, string colour, float width) => Sheet.DrawPath(path, Brush.Line(colour, width));

    protected void Lifted(SKPath path, string colour, string shade, float depth)
    {
        Draw(Moved(path, depth * .8f, depth), shade);
        Draw(path, colour);
    }

    /// <summary>
    /// The transforms read outwards from the painting: it is scaled, then turned, then moved to x
    /// and y. Turn and size therefore act around the painting's own origin, and nested calls build
    /// on each other.
    /// </summary>
    protected void At(float x, float y, float turn, float size, Action paint)
    {
        Sheet.Save();
        Sheet.Translate(x, y);
        Sheet.RotateDegrees(turn);
        Sheet.Scale(size);
        paint();
        Sheet.Restore();
    }

    protected void Inside(SKPath path, Action paint)
    {
        Sheet.Save();
        // A clip can only shrink until Restore, so within another Inside just the overlap is
        // painted.
        Sheet.ClipPath(path, antialias: true);
        paint();
        Sheet.Restore();
    }

    protected static SKPath Trace(string outline) => SKPath.ParseSvgPathData(outline);

    protected static SKPath Box(float x, float y, float width, float height, float round = 0)
    {
        using var box = new SKPathBuilder();
        box.AddRoundRect(new SKRoundRect(SKRect.Create(x, y, width, height), round));
        return box.Detach();
    }

    protected static SKPath Disc(float x, float y, float radius)
    {
        using var disc = new SKPathBuilder();
        disc.AddCircle(x, y, radius);
        return disc.Detach();
    }

    /// <summary>
    /// The given path stays as it is, so Name can shift the same letters again and again without
    /// the offsets adding up.
    /// </summary>
    protected static SKPath Moved(SKPath path, float x, float y)
    {
        var moved = new SKPath();
        path.Transform(SKMatrix.CreateTranslation(x, y), moved);
        return moved;
    }

    protected static SKPath Star(float x, float y, float outer, float inner, int points) => Trace(Icons.Drawing.Star(x, y, outer, inner, points));

    /// <summary>Thick where it begins, thin where it ends.</summary>
    protected static SKPath Limb(string way, float from, float to)
    {
        // Sixty-one discs along the way are united into one outline, with from and to as
        // diameters. From 150 to 56, the disc at step 30 is 103 across. A long way with a thin end
        // needs enough steps for the discs to overlap.
        const int steps = 60;
        using var measure = new SKPathMeasure(Trace(way));
        var limb = new SKPath();
        for (var i = 0; i <= steps; i++)
        {
            measure.GetPosition(measure.Length * i / steps, out var at);
            limb = limb.Op(Disc(at.X, at.Y, (from + (to - from) * i / steps) / 2), SKPathOp.Union);
        }
        return limb;
    }

    protected void Rays(float x, float y, int count, string colour, float turn = 0)
    {
        const float length = 2600;
        // Each ray fills half of its share of the circle, so rays and gaps are equally wide. With
        // 20 rays the share is 18 degrees and a ray takes 9, or 4.5 to each side of its middle.
        var half = length * MathF.Tan(MathF.PI / count / 2);
        // Path data needs a point as the decimal sign, whatever the culture of the machine.
        for (var i = 0; i < count; i++)
            At(x, y, turn + i * 360f / count, 1, () => Draw(Trace(FormattableString.Invariant($"M0 0 L{-half} {-length} L{half} {-length} Z")), colour));
    }

    /// <summary>Printer's dots that grow from one height to another.</summary>
    protected void Dots(float left, float right, float from, float to, string colour, float step = 26)
    {
        var row = 0;
        // Rows lie half a step apart and every second one is shifted by half a step, which sets
        // the dots on diagonals. The radius grows from 0 at the first height towards .4 of a step
        // at the second, which may also lie above the first. Equal heights end the loop at once,
        // before the division by their difference.
        for (var y = from; from < to ? y < to : y > to; y += MathF.Sign(to - from) * step / 2, row++)
            for (var x = left + row % 2 * step / 2; x < right + step; x += step)
                Sheet.DrawCircle(x, y, step * .4f * (y - from) / (to - from), Brush.Fill(colour));
    }

    protected static SKPath Letters(string text, float x, float y, float size, SKTypeface face, float align = .5f)
    {
        using var font = new SKFont(face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        // The y given is the middle of a capital H, not the baseline, so words of one size stay
        // level whatever letters they hold. An align of 0 starts the text at x, .5 centres it and
        // 1 ends it there.
        return Moved(font.GetTextPath(text), x - font.MeasureText(text) * align, y + font.GetTextPath("H").Bounds.Height / 2);
    }

    protected void Small(string text, float x, float y, float size, string colour) => Draw(Letters(text, x, y, size, SmallType), colour);

    /// <summary>A name with its block below it.</summary>
    protected void Name(string text, float x, float y, float size, string face, string block, float depth = 12, float align = .5f, float? edge = null)
    {
        var letters = Letters(text, x, y, size, WoodType, align);
        // The deepest copy comes first and the others close up towards the letters: a depth of 12
        // takes eight copies, from 12 down to 1.5.
        for (var i = depth; i > 0; i -= 1.5f)
        {
            Draw(Moved(letters, i * .8f, i), block);
            if (edge is { } wide)
                Line(Moved(letters, i * .8f, i), block, wide);
        }
        // The face is painted after this line and covers its inner half, so the letters keep their
        // full shape.
        Line(letters, block, edge ?? size * .05f);
        Draw(letters, face);
    }
}
