/*
 * Holds the colours of a balloon and paints two things with them: a round balloon, and a letter or
 * digit as foil. Both go from back to front: cord, shadow, outline, body, then highlights clipped
 * to the shape. All measures are shares of the radius or font size, apart from the cord's length,
 * which the caller gives. Foil centres its sign on 0, 0, while Balloon takes a position.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Cadrelles;

/// <summary>The colours of a balloon, from its light to its shade.</summary>
sealed record Rubber(string Light, string Body, string Shade, string? Rim = null)
{
    public static readonly Rubber Cherry = new("#FF8298", "#D11A48", "#940B38"), Sun = new("#FFF0A0", "#FFB81C", "#C9720A");
    public static readonly Rubber Mint = new("#8CEBC2", "#107C5A", "#07503A"), Violet = new("#D5B2FF", "#7E48CC", "#4A2090");

    /// <summary>Let down by a wrong word, and lit up by a hint.</summary>
    public static readonly Rubber Pale = new("#D8B4C4", "#9C6880", "#6A4458"), Hinted = Cherry with { Rim = "#FFD34A" };

    /// <summary>
    /// Must follow the four colours, or it would hold nulls. The index goes into the names of digit
    /// and cabin pictures.
    /// </summary>
    public static readonly Rubber[] Party = [Cherry, Sun, Mint, Violet];

    public void Balloon(SKCanvas canvas, float x, float y, float r, float cord)
    {
        // The cord starts at 1.22 r, hidden by the knot that ends at 1.25 r, and hangs down 1.3
        // times the given length.
        if (cord > 0)
            canvas.DrawPath(Trace($"M{x} {y + r * 1.22f} q{r * .14f} {cord * .4f} 0 {cord * .7f} t0 {cord * .6f}"), Brush.Line("#B0" + Shade[1..], r * .047f));
        var skin = Trace($"M{x} {y - r * 1.06f} C{x + r * 1.28f} {y - r * 1.06f} {x + r * 1.16f} {y + r * .62f} {x + r * .1f} {y + r * 1.12f} L{x + r * .17f} {y + r * 1.25f} H{x - r * .17f} L{x - r * .1f} {y + r * 1.12f} C{x - r * 1.16f} {y + r * .62f} {x - r * 1.28f} {y - r * 1.06f} {x} {y - r * 1.06f} Z");
        canvas.DropShadow(skin, r * .16f, r * .15f, "#50802050");
        // Half of this line is covered by the body painted next: r 144 gives a width of 28.8, of
        // which 14.4 shows.
        if (Rim != null)
            canvas.DrawPath(skin, Brush.Line(Rim, r * .2f));
        // Body stands twice, so the colour is even from .27 to .64 before it runs into the shade.
        canvas.DrawPath(skin, Brush.Shaded(SKShader.CreateRadialGradient(new(x - r * .52f, y - r * .64f), r * 2.1f,
            [SKColor.Parse(Light), SKColor.Parse(Body), SKColor.Parse(Body), SKColor.Parse(Shade)], [0, .27f, .64f, 1], SKShaderTileMode.Clamp)));
        canvas.Inside(skin, () =>
        {
            canvas.DrawOval(x + r * .2f, y + r * .62f, r * .62f, r * .3f, Brush.Fill("#40FFFFFF").Blurred(r * .16f));
            canvas.At(x - r * .48f, y - r * .55f, -38, () => canvas.DrawOval(0, 0, r * .3f, r * .15f, Brush.Fill("#C8FFFFFF").Blurred(r * .035f)));
        });
    }

    /// <summary>A letter or digit of the same colour, blown up from foil, in the middle of 0, 0.</summary>
    public void Foil(SKCanvas canvas, SKFont font, string sign, float cord = 0)
    {
        using var shape = font.GetTextPath(sign);
        var box = shape.TightBounds;
        // From here on the middle of the sign's box is 0, 0, whatever the font's baseline and side
        // spacing.
        using var foil = shape.Moved(-box.MidX, -box.MidY);
        var (bounds, size) = (foil.TightBounds, font.Size);
        if (cord > 0)
            canvas.DrawPath(Trace($"M0 {bounds.Bottom - size * .03f} q{cord * .12f} {cord * .3f} 0 {cord * .54f} t0 {cord * .46f}"), Brush.Line("#B0" + Shade[1..], size * .017f));
        canvas.DropShadow(foil, size * .06f, size * .05f, "#60802050");
        canvas.DrawPath(foil, Brush.Line("#FFFFFF", size * .066f));
        canvas.DrawPath(foil, Brush.Along(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), Light, Body, Body, Shade));
        canvas.DrawHollow(foil, size * -.03f, size * .034f, "#90" + Shade[1..]);
        // The line is moved right and down and clipped to the foil, so it shines along the inner
        // upper left edges.
        canvas.Inside(foil, () => canvas.DrawPath(foil.Moved(size * .025f, size * .042f), Brush.Line("#80FFFFFF", size * .025f).Blurred(size * .013f)));
    }
}
