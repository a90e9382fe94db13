/*
 * Builds the ticket outline and the larger pieces that are made with it. Ticket returns a function
 * that draws the outline for whatever bounds it gets, so one Form fits a part of any size. Board
 * and Marquee stack such shapes, each set further in than the one before, with the caller's bulbs
 * near the rim. WithPrice instead extends a button that exists already.
 */
using Game;
using SkiaSharp;
using static Game.Look;
using static Game.Palette;

namespace Quizmoor;

/// <summary>What the theatre's screens are built of.</summary>
static class Theatre
{
    /// <summary>For the large words on signs.</summary>
    public static readonly Font Sign = new("Limelight", 400);

    /// <summary>A panel whose corners are bitten out, like a ticket.</summary>
    public static Form Ticket(float bite) => bounds =>
    {
        // The bite is held to a third of the shorter side, so that two bites on one side can't
        // meet. A bite of 46 in bounds of 300 by 90 becomes 30 and leaves 30 of straight edge
        // between them.
        var (left, top, right, bottom, corner) = (bounds.Left, bounds.Top, bounds.Right, bounds.Bottom, MathF.Min(bite, MathF.Min(bounds.Width, bounds.Height) / 3));
        using var path = new SKPathBuilder();
        path.MoveTo(left + corner, top);
        path.LineTo(right - corner, top);
        Bite(right, top + corner);
        path.LineTo(right, bottom - corner);
        Bite(right - corner, bottom);
        path.LineTo(left + corner, bottom);
        Bite(left, bottom - corner);
        path.LineTo(left, top + corner);
        Bite(left + corner, top);
        // The last bite already ends where the path began; closing joins the two ends, which shows
        // when InnerLine strokes the outline.
        path.Close();
        return path.Detach();

        // Starts at the path's current point, so the line before it must have reached the corner.
        // The walk round the ticket is clockwise and the arc runs against it, which puts its
        // centre on the corner of the bounds and bends it inwards; clockwise would give a plain
        // rounded corner.
        void Bite(float x, float y) => path.ArcTo(corner, corner, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, x, y);
    };

    /// <summary>A thin line that follows a ticket's edge.</summary>
    public static Finish InnerLine(float inset, float bite, SKColor color) => new((canvas, bounds) =>
    {
        // The bite isn't reduced with the inset, so the gap to the edge is wider at the corners:
        // about 14 for an inset of 10.
        using var path = Ticket(bite)(SKRect.Inflate(bounds, -inset, -inset));
        using var line = Brush.Line(color, 3);
        canvas.DrawPath(path, line);
    });

    /// <summary>A lit board in a brass frame with bulbs all round.</summary>
    /// <param name="content">On the paper.</param>
    public static SceneObject Board(Bulbs bulbs, SceneObject content) => new SceneObject("Board")
    {
        new Shape { Form = Ticket(46), Fill = new(Hex("#FFE9AE"), Hex("#F0B650"), Hex("#C98230")), Lip = new(12, QuizmoorSkin.BrassEdge), Shadow = new(24, 20, Hex("#A0100418")) },
        new SceneObject("frame") { new Shape { Form = Ticket(44), Fill = new(Hex("#5B1D5E"), Hex("#3A1046")) } }.Fill(12, 12, 12, 12),
        new SceneObject("paper") { new Shape { Form = Ticket(34), Fill = new(Hex("#FFFDF6"), Hex("#FFF0D2")) } }.Fill(58, 58, 58, 58),
        new SceneObject("bulbs") { bulbs }.Fill(35, 35, 35, 35),
        content.Fill(78, 78, 78, 78),
    };

    /// <summary>A dark sign with a large word in brass letters and running lights.</summary>
    /// <param name="below">In a smaller line.</param>
    public static SceneObject Marquee(string word, float width, float height, Bulbs bulbs, string below = "")
    {
        var letters = new Label(word) { Font = Sign, Gradient = new(SKColors.White, Hex("#FFE9AE"), Hex("#FFC24A")), Lip = new(8, Hex("#8A1D7C")), Shadow = new(0, 16, Hex("#C0FF58E0")), Touchable = false };
        letters.FitLine(height * 0.56f, 40);
        var sign = new SceneObject("Marquee")
        {
            new Shape { Form = Ticket(44), Fill = new(Hex("#FFE9AE"), Hex("#F0B650"), Hex("#C98230")), Lip = new(12, QuizmoorSkin.BrassEdge), Shadow = new(24, 20, Hex("#A0100418")) },
            new SceneObject("face") { new Shape { Form = Ticket(42), Fill = new(QuizmoorSkin.Violet, QuizmoorSkin.Plum) } }.Fill(11, 11, 11, 11),
            new SceneObject("bulbs") { bulbs }.Fill(34, 34, 34, 34),
            new SceneObject("word") { letters }.Fill(70, 50, 70, 50),
        };
        if (below.Length > 0)
        {
            // Finds the part by the name given above, so the two must stay the same. The larger
            // last inset makes room for the caption.
            sign.Find("word")!.Fill(70, 44, 70, 96);
            sign.Add(Caption(below, 44, "below").Object.At(0, 84, Anchors.Bottom));
        }
        sign.Size = new(width, height);
        return sign;
    }

    /// <summary>A price on a button, after its text.</summary>
    public static PushButton WithPrice(this PushButton push, Currency currency, decimal price)
    {
        // Everything on the plate scales with the button, which therefore needs its height first:
        // 100 gives text of 34 and an icon of 44.2.
        var size = push.Object.Height * 0.34f;
        var plate = new SceneObject("price")
        {
            new Shape { Fill = QuizmoorSkin.Violet, Radius = Shape.Round }, new Row { Spacing = size * 0.2f, Padding = new(size * 0.4f, size * 0.18f) },
            Icon(currency.Icon, size * 1.3f), Caption(LocalNumbers.Show(price), size, "amount"),
        };
        // Adds a plate on each call, so call it once for a button.
        push.Object.Find("content")!.Add(plate);
        return push;
    }

    /// <summary>Paper stars fall from above the stage.</summary>
    public static void ThrowStars(SceneObject stage) => ThrowConfetti(stage);
}
