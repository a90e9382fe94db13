/*
 * This part sets the colours, tones and font of the skin and builds its cards, fields, buttons,
 * tiles and cells. The constructor fills the values that the shape methods read later, such as
 * PanelFace and TileFace. Seam and BlanketStitch make the sewn edges: they return a finish whose
 * drawing runs later, with the bounds of the shape as painted.
 */
using SkiaSharp;

namespace Game;

/// <summary>Wool, felt and thread.</summary>
public sealed partial class RavelleSkin : Skin
{
    static readonly SKColor shadow = Palette.Hex("#90123A3C"), wood = Palette.Hex("#C29A62");

    public RavelleSkin()
    {
        (Ink, SoftInk, Light) = (Palette.Hex("#47142E"), Palette.Hex("#84526A"), Palette.Hex("#FFF6E4"));
        (Night, Deep) = (Palette.Hex("#471A34"), Palette.Hex("#1E0A18"));
        (Cream, Sand, SandEdge) = (Palette.Hex("#FFF6E4"), Palette.Hex("#FBDFC4"), Palette.Hex("#D8B48C"));
        (Mist, MistEdge) = (Palette.Hex("#E4F1EC"), Palette.Hex("#A9CFC6"));
        (Accent, DeepAccent) = (Palette.Hex("#B4325F"), Palette.Hex("#A0244E"));
        (Green, Gold) = (Palette.Hex("#2F8E58"), Palette.Hex("#FFC62E"));
        PanelFace = new(Palette.Hex("#FFF8E8"), Palette.Hex("#FFEFD2"));
        TileFace = Palette.Hex("#FFF3DC");
        DiscFace = new(Palette.Hex("#FFFDF6"), Palette.Hex("#F5E2C2"));
        BarFace = new(Palette.Hex("#FFD152"), Palette.Hex("#E9A21C"));
        Action = Tone.Of("#C23C6C", "#A92A56", "#6E1638");
        Forward = Tone.Of("#46A868", "#318850", "#1E5E38");
        Calm = Tone.Of("#3FAAA6", "#2A8886", "#17666C");
        Danger = Tone.Of("#DA5A4A", "#BC3C30", "#7A1E18");
        Dim = Tone.Of("#6A3A54", "#52263E", "#34122A");
        Treasure = new(Palette.Hex("#8E2450"), Palette.Hex("#B4325F"));
        // As long as the sheep's run in Joy, which itself passes 2.1 seconds to Show. The numbers
        // are not linked, so look at them together when the timing changes.
        JoySeconds = 1.5f;
        NameFont = new("Pacifico");
    }

    /// <summary>
    /// Keeps everything up to and including the first letter and lowers the rest: "HELLO" becomes
    /// "Hello", "'TIS" becomes "'Tis" and "NEW YORK" becomes "New york". An empty text, or one with
    /// nothing after its first letter, comes back as it is.
    /// </summary>
    public override string InNameFont(string text)
    {
        var small = text.TakeWhile(letter => !char.IsLetter(letter)).Count() + 1;
        return small < text.Length ? text[..small] + text[small..].ToLowerInvariant() : text;
    }

    /// <summary>
    /// The radius asked for is not used: the corner is fixed at 34, and the seam gets the same
    /// number so that it follows the edge.
    /// </summary>
    public override Shape Card(float radius) => new()
    {
        Fill = PanelFace, Radius = 34, Lip = new(10, Palette.Hex("#CFAE7C")), Shadow = new(16, 14, shadow), Finish = Seam(12, 6, Palette.Hex("#E0B9A0"), 34),
    };

    /// <summary>A patch, sewn on.</summary>
    public override Shape Field(float radius) => new() { Fill = Sand, Radius = 22, Finish = Seam(9, 4, Palette.Hex("#E3B592"), 22) };

    /// <summary>
    /// Dresses a button that exists already, in proportion to its height. At a height of 100 the
    /// radius is 28, the lip 6 and the seam lies 9 inside; from about 121 up the radius stays at
    /// 34.
    /// </summary>
    public override void PaintPush(Shape push, Tone tone, float height)
    {
        (push.Fill, push.Lip, push.Radius, push.Shadow) = (tone.Face, new(height * 0.06f, tone.Edge), MathF.Min(34, height * 0.28f), new(16, 14, shadow));
        // Comes after the line above because it reads the radius set there. Bright tones get a
        // thread lightened towards white, others one in the colour of their edge.
        push.Finish = Seam(height * 0.09f, height * 0.032f, tone.IsBright ? tone.Face.Colors[0].Toward(SKColors.White, 0.62f) : tone.Edge, push.Radius);
    }

    /// <summary>A sewing button without holes: there the icon lies.</summary>
    public override Shape Knob(float radius, Tone tone) => new()
    {
        Fill = tone.Face, IsOval = true, Lip = new(radius * 0.12f, tone == Quiet ? wood : tone.Edge), Shadow = new(radius * 0.18f, radius * 0.16f, shadow),
        Finish = new((canvas, bounds) => canvas.DrawCircle(bounds.MidX, bounds.MidY, bounds.Width * 0.42f, Brush.Line((tone == Quiet ? wood : tone.Edge).Fade(0.36f), radius * 0.06f))),
    };

    /// <summary>A square of felt with blanket stitch round it.</summary>
    public override Shape Tile(float size) => new()
    {
        Fill = TileFace, Radius = size * 0.16f, Lip = new(size * 0.05f, Palette.Hex("#D8BE96")), Shadow = new(size * 0.08f, size * 0.06f, shadow), Finish = BlanketStitch(size),
    };

    /// <summary>A dark patch with a tacking thread, where a square will be sewn on.</summary>
    public override Shape Cell(float size) => new()
    {
        Fill = new(Palette.Hex("#0E4A50"), Palette.Hex("#17666C")), Radius = size * 0.16f, Finish = Seam(size * 0.1f, size * 0.035f, Palette.Hex("#A08FDAD2"), size * 0.16f),
    };

    /// <summary>Long stitches along the edge.</summary>
    static Finish Seam(float inset, float width, SKColor thread, float radius) => new((canvas, bounds) =>
    {
        // A line further inside needs a smaller corner to stay parallel to the edge: the card's 34
        // less its inset of 12 gives 22. Half the height limits the radius on low shapes, and 4 is
        // the least.
        var corner = MathF.Max(4, MathF.Min(radius, bounds.Height / 2) - inset);
        // Stitches and gaps grow with the thread, so a width of 6 gives 22.2 and 16.2.
        canvas.DrawRoundRect(SKRect.Inflate(bounds, -inset, -inset), corner, corner, Brush.Line(thread, width).Dashed(3.7f * width, 2.7f * width));
    });

    static Finish BlanketStitch(float size) => new((canvas, bounds) =>
    {
        // Made and disposed within each painting, as the finish can be painted more than once.
        using var thread = Brush.Line("#B4325F", size * 0.04f);
        var (step, length) = (size / 6, size * 0.085f);
        // Five stitches a side: at a size of 120 they stand at 20, 40, 60, 80 and 100. The limit
        // lies half a step before the corner, so that rounding in the sum cannot let a sixth one
        // in.
        for (var at = step; at < size - step / 2; at += step)
        {
            canvas.DrawLine(bounds.Left + at, bounds.Top, bounds.Left + at, bounds.Top + length, thread);
            canvas.DrawLine(bounds.Left + at, bounds.Bottom, bounds.Left + at, bounds.Bottom - length, thread);
            canvas.DrawLine(bounds.Left, bounds.Top + at, bounds.Left + length, bounds.Top + at, thread);
            canvas.DrawLine(bounds.Right, bounds.Top + at, bounds.Right - length, bounds.Top + at, thread);
        }
    });
}
