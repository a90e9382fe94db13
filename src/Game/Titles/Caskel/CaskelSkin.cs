/*
 * Sets the palette and paints the panels, buttons, tiles and cells of the stained-glass look. The
 * constructor fills the colours and faces that the base skin holds, and the overrides build shapes
 * from them. Most surfaces are a lead-coloured shape whose Finish lays glass on top: Pane does it
 * for cards and buttons, Knob with its own discs. Glass makes the vertical gradient for both, and
 * Gleam adds the slanted light on tiles, cells and finished steps.
 */
using SkiaSharp;

namespace Game;

/// <summary>Coloured glass, held by lead.</summary>
public sealed partial class CaskelSkin : Skin
{
    /// <summary>
    /// Corner is the lead's outer radius and Inner the card's frame width; their difference, 8,
    /// rounds the glass so that its curve runs parallel to the card's edge.
    /// </summary>
    const float Corner = 18, Inner = 10;

    static readonly SKColor lead = Palette.Hex("#10163A"), shadow = Palette.Hex("#A0060A24");

    public CaskelSkin()
    {
        (Ink, SoftInk, Light) = (Palette.Hex("#1B1F52"), Palette.Hex("#5A5F92"), Palette.Hex("#FFF8E4"));
        (Night, Deep) = (Palette.Hex("#131A46"), Palette.Hex("#060A24"));
        (Cream, Sand, SandEdge) = (Palette.Hex("#FFFBEE"), Palette.Hex("#FFE6B0"), Palette.Hex("#D9AE62"));
        (Mist, MistEdge) = (Palette.Hex("#DFE9FF"), Palette.Hex("#A9BBE8"));
        (Accent, DeepAccent, LineColor) = (Palette.Hex("#C4244A"), Palette.Hex("#B01C42"), Palette.Hex("#FF7A90"));
        (Green, Gold) = (Palette.Hex("#1E9A6C"), Palette.Hex("#F2B23C"));
        PanelFace = new(Palette.Hex("#FFFDF2"), Palette.Hex("#FFEBBE"));
        TileFace = new(Palette.Hex("#FFFDF0"), Palette.Hex("#FFEFC2"), Palette.Hex("#FFDD96"));
        DiscFace = new(SKColors.White, Palette.Hex("#E2ECFF"), Palette.Hex("#BFD0FA"));
        BarFace = new(Palette.Hex("#FFCB58"), Palette.Hex("#E0901A"));
        Action = Tone.Of("#EE4A66", "#B2183E", "#5E0820");
        Forward = Tone.Of("#3CC48E", "#128A62", "#0A4A36");
        Calm = Tone.Of("#5C84EC", "#2C4AA6", "#162C70");
        Danger = Tone.Of("#F0703C", "#C23A14", "#6A1A06");
        Dim = Tone.Of("#3C4A8E", "#28336E", "#131A46");
        Treasure = new(Palette.Hex("#C4244A"), Palette.Hex("#8E1030"));
        JoySeconds = 1.3f;
        NameFont = new("Cinzel Decorative", 900);
    }

    /// <summary>
    /// The corner radius is Corner whatever radius is asked for, because Pane rounds its glass to
    /// match that.
    /// </summary>
    public override Shape Card(float radius) => new() { Fill = lead, Radius = Corner, Shadow = new(12, 16, shadow), Finish = Pane(PanelFace, Inner, 34) };

    public override Shape Field(float radius) => new() { Fill = Sand, Radius = 12, Outline = new(3, SandEdge) };

    /// <summary>Its corners give way to the card's amber.</summary>
    public override Shape Page()
    {
        var page = base.Page();
        page.Form = bounds =>
        {
            // Cuts a circle of radius 46, centred 10 outside the corner both ways, from the two
            // left corners. The bite takes about 35 units of either edge, close to the card's
            // amber quarters of 34.
            using var whole = new SKPathBuilder();
            whole.AddRect(bounds);
            using var corners = new SKPathBuilder();
            foreach (var (x, y) in new[] { (bounds.Left, bounds.Top), (bounds.Left, bounds.Bottom) })
                corners.AddCircle(x - 10, y + (y == bounds.Top ? -10 : 10), 46);
            using var sheet = whole.Detach();
            using var bites = corners.Detach();
            return sheet.Op(bites, SKPathOp.Difference);
        };
        return page;
    }

    public override Shape Plate(float alpha) => new() { Fill = Night.Fade(alpha), Radius = Shape.Round, Outline = new(4, lead), Shadow = Look.Shade(6) };

    /// <summary>
    /// Repaints an existing shape in place. Amber corners go to bright tones higher than 100: at
    /// height 120 the frame is 7.2 wide and the quarters have a radius of 27.6, while a button 84
    /// high gets none.
    /// </summary>
    public override void PaintPush(Shape push, Tone tone, float height)
    {
        (push.Fill, push.Radius, push.Lip, push.Shadow) = (lead, Corner, new(height * 0.06f, lead), new(14, 14, shadow));
        push.Finish = Pane(tone.Face, height * 0.06f, tone.IsBright && height > 100 ? height * 0.23f : 0);
    }

    public override Shape Knob(float radius, Tone tone) => new()
    {
        Fill = lead, IsOval = true, Lip = new(radius * 0.07f, lead), Shadow = new(7, 9, shadow),
        Finish = new((canvas, bounds) =>
        {
            // The glass reaches 89% of the radius and leaves a ring of lead around it.
            canvas.DrawCircle(bounds.MidX, bounds.MidY, bounds.Width * 0.445f, Glass(tone.Face, bounds));
            canvas.DrawCircle(bounds.MidX, bounds.MidY, bounds.Width * 0.37f, Brush.Line("#70FFFFFF", radius * 0.07f));
        }),
    };

    public override Shape BarTrack() => new() { Fill = Palette.Hex("#2A3478"), Radius = Shape.Round, Outline = new(4, lead) };

    public override Shape Tile(float size) => new()
    {
        Fill = TileFace, Radius = size * 0.07f, Outline = new(size * 0.035f, lead), Shadow = new(size * 0.06f, size * 0.06f, shadow), Finish = Gleam("#80FFFFFF"),
    };

    /// <summary>A pane that nobody has lit yet. Its lead reaches into that of its neighbours.</summary>
    public override Shape Cell(float size) => new()
    {
        Fill = new(Palette.Hex("#4C74DA"), Palette.Hex("#3558BC"), Palette.Hex("#2C4AA6")), Radius = size * 0.07f,
        Finish = new((canvas, bounds) =>
        {
            Gleam("#24FFFFFF").Paint(canvas, bounds);
            // Painted after the gleam, to cover its ends. The line is centred on the edge, so half
            // of it lies outside: 5.5 for a cell of 100, within the Reach of 6.
            canvas.DrawRoundRect(bounds, size * 0.07f, size * 0.07f, Brush.Line(lead, size * 0.11f));
        }, Reach: size * 0.06f),
    };

    /// <summary>Glass in a frame of lead, with quarters of amber in its corners.</summary>
    /// <param name="quarter">Their radius.</param>
    static Finish Pane(Gradient face, float frame, float quarter) => new((canvas, bounds) =>
    {
        // Low panels get smaller quarters, so that the upper and lower ones don't meet: a height
        // of 100 limits them to 24. A quarter of 0 means none.
        var size = MathF.Min(quarter, bounds.Height * 0.24f);
        var glass = SKRect.Inflate(bounds, -frame, -frame);
        canvas.Save();
        // The clip trims the four full circles below to quarters and rounds the glass. Restore has
        // to follow, or the clip would go on cutting what is painted later.
        canvas.ClipRoundRect(new(glass, Corner - Inner), antialias: true);
        canvas.DrawRect(glass, Glass(face, glass));
        foreach (var (x, y) in size == 0 ? [] : new[] { (glass.Left, glass.Top), (glass.Right, glass.Top), (glass.Left, glass.Bottom), (glass.Right, glass.Bottom) })
        {
            canvas.DrawCircle(x, y, size, Brush.Glow(x, y, size, "#FFD97A", "#E8A32C"));
            canvas.DrawCircle(x, y, size, Brush.Line(lead, size * 0.2f));
        }
        canvas.Restore();
    });

    /// <summary>
    /// A face of one colour is passed on twice, to give the gradient a start and an end.
    /// </summary>
    static SKPaint Glass(Gradient face, SKRect bounds) => Brush.Along(new(0, bounds.Top), new(0, bounds.Bottom), [.. face.Colors.Count == 1 ? [face.Colors[0], face.Colors[0]] : face.Colors]);

    /// <summary>Light that falls slantwise on glass.</summary>
    static Finish Gleam(string color) => new((canvas, bounds) =>
    {
        var (x, y, s) = (bounds.Left, bounds.Top, bounds.Width);
        // The band crosses the top and left edges between 27% and 58% of the width. The invariant
        // format keeps the decimal point, as a culture's decimal comma would garble the path.
        using var light = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {y + s * .58f} L{x + s * .58f} {y} H{x + s * .27f} L{x} {y + s * .27f} Z"));
        canvas.DrawPath(light, Brush.Fill(color));
    });
}
