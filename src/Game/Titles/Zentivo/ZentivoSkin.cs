/*
 * Gives the game the colours, font and shapes of this title. The constructor fills the palette,
 * and the shape methods draw on it and on the static wood colours, returning a new Shape at each
 * call. Where fill, outline and lip aren't enough, a Finish callback paints the rest on the canvas
 * when the shape is drawn. The stump comes from one routine: Slice makes its outline, and
 * PaintRings uses it again for the pale face and each ring, so they share a centre.
 */
using Game;
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>Paper and wood: letters are slices of a branch, the wheel is a stump, and every empty place keeps an acorn.</summary>
public sealed class ZentivoSkin : Skin
{
    const int Rings = 9;

    /// <summary>
    /// Static, so they are ready when the constructor takes shade as the Deep colour.
    /// </summary>
    static readonly SKColor bark = Palette.Hex("#6A3C1C"), darkBark = Palette.Hex("#3E200E"), ring = Palette.Hex("#A86A2C"), shade = Palette.Hex("#062018");
    static readonly Gradient wood = new(Palette.Hex("#FFF8E2"), Palette.Hex("#FBE6B8"), Palette.Hex("#EFCB8C"));

    /// <summary>
    /// Order counts here: the veils are faded from Night, so Night has to be set before them. Card,
    /// Plate and Logo read these values later, each time they are called.
    /// </summary>
    public ZentivoSkin()
    {
        (Ink, SoftInk, Night, Deep) = (Palette.Hex("#4A2812"), Palette.Hex("#7A5636"), Palette.Hex("#163A2C"), shade);
        (Cream, Sand, SandEdge, Mist, MistEdge) = (Palette.Hex("#FFF6DC"), Palette.Hex("#F8E6BC"), Palette.Hex("#D2A868"), Palette.Hex("#F6E7BE"), Palette.Hex("#B98A48"));
        (Accent, DeepAccent, Green, Gold) = (Palette.Hex("#3F8A2C"), Palette.Hex("#2C6C1E"), Palette.Hex("#438A2C"), Palette.Hex("#FFC93A"));
        (PanelFace, DiscFace, BarFace) = (new(Palette.Hex("#FFFDF0"), Palette.Hex("#FBEBC4")), new(Palette.Hex("#FFFDF0"), Palette.Hex("#F6E7BE")), new(Palette.Hex("#8CCB4E"), Palette.Hex("#438A2C")));
        Action = Tone.Of("#F0A33A", "#D67A1C", "#8E4A0E");
        Forward = Tone.Of("#4E9A34", "#2C6C1E", "#184212");
        Calm = Tone.Of("#5FA39A", "#2F7F78", "#195550");
        Dim = Tone.Of("#3C7458", "#245238", "#143626");
        NameFont = new("Caprasimo", 400);
        (Veil, FeatureVeil) = (Night.Fade(0.2f), Night.Fade(0.4f));
        LineWidth = 26;
    }

    /// <summary>The player's forest, without its trees, is the ground of all levels.</summary>
    public override Task<Sprite> Ground => ForestPainter.Backdrop;

    public override SceneObject Logo(GameNames title, float delay = 0)
    {
        // This skin has a logo of its own for one title only; another title's name is drawn by the
        // base.
        if (title != GameNames.Zentivo)
            return base.Logo(title, delay);
        var name = new Label("Zentivo") { Font = NameFont, Size = 230, Color = Cream, Wraps = false, Touchable = false, Outline = new(26, Palette.Hex("#1F6244")) };
        var logo = new SceneObject("logo") { name, new Arrival(delay, fromY: 260) };
        logo.Size = new(940, 250);
        return logo;
    }

    /// <summary>
    /// The radius asked for is a wish with a limit: 30 stays 30, while 60 becomes 48.
    /// </summary>
    public override Shape Card(float radius) => new() { Fill = PanelFace, Radius = MathF.Min(radius, 48), Lip = new(12, MistEdge), Shadow = new(22, 26, Deep.Fade(0.55f)) };

    /// <summary>
    /// A little denser than asked, and never above opaque: 0.5 becomes 0.65, and from 0.85 on it is
    /// 1.
    /// </summary>
    public override Shape Plate(float alpha) => new() { Fill = Night.Fade(MathF.Min(1, alpha + 0.15f)), Radius = Shape.Round, Shadow = Look.Shade(6) };

    public override void PaintPush(Shape push, Tone tone, float height)
    {
        base.PaintPush(push, tone, height);
        // Comes after the base has painted, since a gloss set there would otherwise remain.
        push.Gloss = 0;
    }

    /// <summary>A slice of a branch.</summary>
    public override Shape Tile(float size) => new()
    {
        IsOval = true, Fill = wood, Outline = new(size * 0.065f, bark), Lip = new(size * 0.06f, darkBark), Shadow = new(size * 0.08f, size * 0.07f, shade.Fade(0.45f)),
        Finish = new((canvas, face) => canvas.Line(Disc(face.MidX, face.MidY, face.Width * 0.37f), ring.Fade(0.2f), face.Width * 0.024f)),
    };

    /// <summary>A hole in the paper that still keeps its acorn.</summary>
    public override Shape Cell(float size) => new()
    {
        IsOval = true, Fill = Palette.Hex("#245238").Fade(0.72f), Outline = new(size * 0.03f, Palette.Hex("#F4FFC8").Fade(0.32f)),
        Finish = new((canvas, face) =>
        {
            // Looked up at each painting. Without the picture the cell is just an empty hole.
            if (Resources.Sprite("icons/acorn") is not { } acorn)
                return;
            // Negative amounts shrink the rectangle from all sides, so a face 100 wide leaves 50
            // for the acorn, in the middle. The rectangle is a value, so only this copy changes.
            face.Inflate(-face.Width * 0.25f, -face.Height * 0.25f);
            // When an image is drawn, the paint's colour counts only through its opacity: white at
            // 0.8 makes the acorn paler without tinting it.
            using var pale = new SKPaint { Color = SKColors.White.Fade(0.8f), IsAntialias = true };
            canvas.DrawImage(acorn.Image, face, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), pale);
        }),
    };

    /// <summary>
    /// The number of letters changes nothing. The shape reaches the full radius, while PaintRings
    /// starts its pale wood at 0.915 of it, which leaves a rim of bark.
    /// </summary>
    public override Shape Wheel(int letters) => new()
    {
        Form = face => Slice(face, 1, 0.02f), Fill = new(Palette.Hex("#8A552C"), Palette.Hex("#5A3216")), Lip = new(28, Palette.Hex("#2E170A")), Shadow = Look.Shade(24),
        Finish = new(PaintRings),
    };

    /// <summary>
    /// The leaf sits up and to the right: on a face of 100 by 100 its place is 75 across and 16
    /// down.
    /// </summary>
    public override Shape Picked() => new()
    {
        IsOval = true, Lip = new(8, Palette.Hex("#184212")), Shadow = Look.Shade(8),
        Finish = new((canvas, face) => canvas.Lay(Leaf(face.MidX + face.Width * 0.25f, face.Top + face.Height * 0.16f, 48, face.Width * 0.42f, face.Width * 0.14f), Palette.Hex("#6DB53A"), shade, 5), Reach: 60),
    };

    static void PaintRings(SKCanvas canvas, SKRect face)
    {
        // The light's centre lies up and to the left of the middle. Clamp carries the last colour
        // on beyond the gradient's end, so the far edge isn't left bare.
        using var light = SKShader.CreateRadialGradient(new(face.MidX - face.Width * 0.1f, face.MidY - face.Height * 0.12f), face.Width * 0.68f,
            [Palette.Hex("#FFF3D2"), Palette.Hex("#F9DFAA"), Palette.Hex("#E5B877")], SKShaderTileMode.Clamp);
        using var paint = Brush.Shaded(light);
        canvas.DrawPath(Slice(face, 0.915f, 0.014f), paint);
        // The shares run from 0.84 down to 0.84 - 8 * 0.092 = 0.104. Mind this when changing
        // Rings: an eleventh ring would come to -0.08, which is no radius. The outermost ring is
        // drawn stronger than the others.
        for (var i = 0; i < Rings; i++)
            canvas.Line(Slice(face, 0.84f - i * 0.092f, 0.03f), ring.Fade(i == 0 ? 0.34f : 0.2f), 5);
    }

    /// <summary>A ring of a tree, as even as it has grown.</summary>
    /// <param name="share">Of the trunk's radius.</param>
    static SKPath Slice(SKRect face, float share, float rough)
    {
        // Point 90 would fall on point 0 again, so the indices end at 89.
        const int points = 90;
        // Only the width is used, so the face should be square, or the ring won't fit its height.
        var radius = face.Width / 2 * share;
        using var slice = new SKPathBuilder();
        slice.AddPoly([.. Enumerable.Range(0, points).Select(i =>
        {
            var angle = i * Turn / points;
            var (sin, cos) = MathF.SinCos(angle);
            // The two waves add up to between -1.5 and 1.5 at most, which keeps the factor from 1
            // - 2.5 * rough to 1 + 0.5 * rough: for 0.02, from 0.95 to 1.01. They run 3 and 7
            // whole times around, so the ends of the ring meet without a step. The share shifts
            // them, so rings differ from each other, yet each looks the same at every painting.
            var way = radius * (1 - rough + rough * (MathF.Sin(angle * 3 + 1 + share) + MathF.Sin(angle * 7 + share * 5) * 0.5f));
            return new SKPoint(face.MidX + way * cos, face.MidY + way * sin);
        })]);
        // The path outlives the builder, which is disposed here, and belongs to the caller.
        return slice.Detach();
    }
}
