/*
 * Supplies the title's art: twelve knitted grounds, three small knitted pictures and the logo.
 * Pullover ties a Wool scene to Knitting, which runs it whenever that ground is painted. The logo
 * is vector work instead: PaintLogo fits the lettering, joins a tail to it, and lays the ball over
 * the tail's end. Twist and Ball draw their threads through Inside, which clips them to a shape
 * and then lifts the clip.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ravelle;

/// <summary>A knitted picture for each chapter, and the name as one thread of wool that ends in its ball.</summary>
public sealed class RavelleArt : TitleArt
{
    const string Cream = "#FFF3DC", Plum = "#47142E", Shade = "#C79F6C";

    /// <summary>
    /// Width of one stitch in the small pictures, in their own units; the pictures' sizes are
    /// multiples of it.
    /// </summary>
    const int Stitch = 16;

    protected override IReadOnlyList<Ground> Grounds =>
    [
        Pullover("orchard", "#641444", wool => wool.Orchard()),
        Pullover("sheep", "#2C5010", wool => wool.Hills()),
        Pullover("cottage", "#8C1C48", wool => wool.Cottage()),
        Pullover("snowfall", "#143478", wool => wool.Snowfall()),
        Pullover("sea", "#1C2C78", wool => wool.Boats()),
        Pullover("tulips", "#0C5A30", wool => wool.Tulips()),
        Pullover("autumn", "#7A2410", wool => wool.Autumn()),
        Pullover("mountains", "#44208C", wool => wool.Mountains()),
        Pullover("night", "#121A40", wool => wool.Night()),
        Pullover("harbour", "#1A2A74", wool => wool.Harbour()),
        Pullover("garden", "#064A30", wool => wool.Garden()),
        Pullover("balloons", "#10408C", wool => wool.Balloons()),
    ];

    /// <summary>
    /// Sizes follow the motifs' columns and rows, so a change to Wool.Sheep or Wool.Apple must be
    /// made here too. Stitches are lower than wide: the tree's 46 rows take 46 * 16 * 13 / 15,
    /// about 638, and fit in 40 * 16 = 640.
    /// </summary>
    protected override IReadOnlyList<Picture> Pictures =>
    [
        Logo(1000, 380, PaintLogo),
        new("game/Ravelle/sheep", 15 * Stitch, 11 * Stitch, canvas => Knitting.Knit(canvas, Wool.Sheep, Stitch)),
        new("game/Ravelle/apple", 7 * Stitch, 8 * Stitch, canvas => Knitting.Knit(canvas, Wool.Apple, Stitch)),
        new("game/Ravelle/tree", 46 * Stitch, 40 * Stitch, canvas => Knitting.Knit(canvas, 46, 46, wool => wool.BareTree(0), Stitch)),
    ];

    /// <param name="veil">Leads the chapter's colours behind letters.</param>
    static Ground Pullover(string name, string veil, Action<Wool> pattern) => new($"ravelle-{name}", (canvas, room) => Knitting.Knit(canvas, room, pattern), veil);

    void PaintLogo(SKCanvas canvas)
    {
        using var font = new SKFont(Face("pacifico/400Regular/Pacifico_400Regular.ttf"), 300);
        using var name = font.GetTextPath("Ravelle");
        var box = name.TightBounds;
        var scale = 800 / box.Width;
        // Scales the name to a width of 800 and puts its middle at 430, 185, so it runs from 30 to
        // 830.
        name.Transform(SKMatrix.CreateScaleTranslation(scale, scale, 430 - box.MidX * scale, 185 - box.MidY * scale));
        // Measured again because the transform has moved the outline; the tail, strands and ball
        // all start from this box.
        box = name.TightBounds;
        var (end, low) = (box.Right, box.Bottom);
        using var tail = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{end - 20} {low - 50} C{end + 20} {low - 66} {end + 14} {low + 26} {end + 66} {low + 4}"));
        canvas.DrawPath(name, Brush.Line("#90123A3C", 44).Blurred(12));
        // Both dark edges go down before any cream, so no dark line is left where the tail joins
        // the last letter.
        canvas.DrawPath(tail, Brush.Line(Plum, 36));
        canvas.DrawPath(name, Brush.Line(Plum, 30));
        canvas.DrawPath(tail, Brush.Line(Cream, 17));
        canvas.DrawPath(name, Brush.Fill(Cream));
        Inside(canvas, name, () => Twist(canvas, box));
        using var outline = new SKPathBuilder();
        // The tail is an open line with no area to clip to, so its stroke is turned into an
        // outline. The width must match the 17 it was drawn with.
        Brush.Line(Cream, 17).GetFillPath(tail, outline);
        using var strand = outline.Detach();
        Inside(canvas, strand, () => Twist(canvas, box));
        // Comes last to hide the tail's end, which lies inside it. With the name ending at 830 the
        // ball's dark rim reaches 918 + 71 = 989, within the picture's 1000.
        Ball(canvas, end + 88, low - 50);
    }

    /// <summary>The strands that the thread is spun from.</summary>
    static void Twist(SKCanvas canvas, SKRect box)
    {
        // Strands lean 260 to the right on their way down, so they must start well left of the box
        // to fill its lower corner. The 100 beyond its right edge serves the tail.
        for (var x = box.Left - 400; x < box.Right + 100; x += 19)
            canvas.DrawLine(x, box.Top - 20, x + 260, box.Bottom + 260, Brush.Line("#A0DDBE8E", 4));
    }

    static void Ball(SKCanvas canvas, float x, float y)
    {
        const float radius = 62;
        canvas.DrawCircle(x, y, radius + 9, Brush.Fill(Plum));
        canvas.DrawCircle(x, y, radius, Brush.Glow(x - 16, y - 20, 90, "#FFFDF4", "#F0DBB4"));
        using var ball = Path(path => path.AddCircle(x, y, radius));
        using var loop = Path(path => path.AddOval(SKRect.Create(-76, -30, 152, 60)));
        // Turned around its own middle first and moved afterwards; the other order would swing it
        // away from the ball.
        loop.Transform(SKMatrix.CreateRotationDegrees(48).PostConcat(SKMatrix.CreateTranslation(x + 10, y - 8)));
        Inside(canvas, ball, () =>
        {
            Winding(-30);
            canvas.DrawPath(loop, Brush.Fill("#FFF6E2"));
            canvas.DrawPath(loop, Brush.Line(Shade, 4));
            // This clip is added to the ball's, so the crossing threads stay inside both shapes.
            Inside(canvas, loop, () => Winding(48));
        });

        void Winding(float turn)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            using var thread = SKPath.ParseSvgPathData("M-70 -12 Q0 16 70 -12");
            // One step before the first thread, as the loop moves before it draws: 13 threads,
            // from -84 to 84, cover the radius of 62.
            canvas.Translate(0, -7 * 14);
            for (var i = -6; i <= 6; i++)
            {
                canvas.Translate(0, 14);
                canvas.DrawPath(thread, Brush.Line(Shade, 4));
            }
            canvas.Restore();
        }
    }

    /// <summary>
    /// Detach hands the finished path to the caller, who must dispose it; the builder ends here.
    /// </summary>
    static SKPath Path(Action<SKPathBuilder> draw)
    {
        using var path = new SKPathBuilder();
        draw(path);
        return path.Detach();
    }

    static void Inside(SKCanvas canvas, SKPath edge, Action paint)
    {
        // Restore also drops the clip, so paint must leave its own saves and restores in balance.
        canvas.Save();
        canvas.ClipPath(edge, antialias: true);
        paint();
        canvas.Restore();
    }
}
