/*
 * Paints the scenery of one title onto a canvas that the caller provides, always from back to
 * front. Wall and the two Shade methods make up a ground, BorderTile one square of a border, and
 * View a framed picture of sea and lemon tree. Sprig is shared: Sprigs blurs its twigs into
 * shadows, while LemonTree uses them sharp as foliage. What looks scattered comes from seeded
 * Random objects, so the number and order of draws from them decide the picture.
 */
using SkiaSharp;
using static Content.Art.Titles.Tessim.GlazedTile;

namespace Content.Art.Titles.Tessim;

/// <summary>The white wall by the sea, with what stands in front of it and what is seen through its arch.</summary>
static class Courtyard
{
    const string Cobalt = "#1B46A8";

    /// <summary>Lime plaster in the light of an hour.</summary>
    public static void Wall(SKCanvas canvas, SKRect room, string near, string middle, string far)
    {
        canvas.DrawRect(room, Brush.Along(new(room.Left, room.Top), new(room.Right, room.Bottom * .9f), near, middle, far));
        canvas.Grain(90, .3f);
        canvas.Grain(7, .16f);
    }

    /// <summary>What olive branches throw on it, from the upper right corner of a square.</summary>
    public static void Shade(SKCanvas canvas, float size) =>
        Sprigs(canvas, "#92A9CC", 1, (size, .08f * size, 164, .66f * size), (size, .2f * size, 142, .55f * size), (.84f * size, 0, 128, .54f * size), (.55f * size, 0, 104, .42f * size), (size, .55f * size, 170, .42f * size));

    /// <summary>The same from the left, low on the wall.</summary>
    public static void Shade(SKCanvas canvas, SKRect room, string colour, int seed)
    {
        // Keeps the twigs from starting further left than -60: a room from -400 has them at -60, a
        // room from 0 at 0.
        var left = MathF.Max(room.Left, -60);
        Sprigs(canvas, colour, seed, (left, room.Height * .81f, -30, 400), (left, room.Height * .73f, -52, 330), (left, room.Height * .86f, -8, 420));
    }

    static void Sprigs(SKCanvas canvas, string colour, int seed, params ReadOnlySpan<(float X, float Y, float Turn, float Size)> sprigs)
    {
        // The blur belongs to the layer, so the twigs are drawn sharp and blurred together once at
        // Restore, instead of leaf by leaf.
        using var blurred = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(9, 9) };
        canvas.SaveLayer(blurred);
        var (paint, random) = (Brush.Fill(colour), new Random(seed));
        // Turns each twig by -9 to 8 degrees more. The leaves draw from the same random, so
        // another twig in front of these changes those after it.
        foreach (var (x, y, turn, size) in sprigs)
            Sprig(canvas, x, y, turn + random.Next(-9, 9), size, paint, random);
        canvas.Restore();
    }

    /// <summary>
    /// Draws along the x axis from (0, 0) to (size, 0), after the canvas is moved and turned. The
    /// paint fills the leaves and lends the stem its colour; leaf stretches the leaves only.
    /// </summary>
    static void Sprig(SKCanvas canvas, float x, float y, float turn, float size, SKPaint paint, Random random, float leaf = 1)
    {
        const int leaves = 17;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.DrawPath(Path($"M0 0 Q{size * .5f} {-size * .12f} {size} 0"), Brush.Line(paint.Color, size * .018f));
        for (var i = 1; i < leaves; i++)
        {
            // Puts 16 leaves at .06 to .97 of the stem, each .14 to .24 of its size long while
            // leaf is 1.
            var (along, length) = (i / (leaves - .5f), size * .2f * leaf * (.7f + random.NextSingle() * .5f));
            canvas.Save();
            // This is the stem's own curve, worked out from its control point, so leaves sit on
            // it: with size 400, halfway is (200, -24). A change to the .12 above needs twice that
            // here.
            canvas.Translate(size * along, -size * .24f * along * (1 - along));
            // Odd leaves turn to one side and even ones to the other, by 22 to 71 degrees.
            canvas.RotateDegrees((i % 2 * 2 - 1) * (22 + random.Next(50)));
            canvas.DrawPath(Path($"M0 0 Q{length * .45f} {-length * .2f} {length} 0 Q{length * .45f} {length * .2f} 0 0 Z"), paint);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>A tile of the border, blue and white, that joins with others on all sides. Dimmed, since buttons stand before it.</summary>
    public static void BorderTile(SKCanvas canvas, float size)
    {
        // Fills the square to its edges, so that neighbouring tiles meet without a gap and show
        // this colour as the joint between them.
        canvas.DrawRect(0, 0, size, size, Brush.Fill("#C4D2E8"));
        var tile = Rounded(2, 2, size - 4, size - 4, 6);
        canvas.DrawPath(tile, Brush.Along(new(0, 0), new(size, size), "#FFFFFF", "#E6EDF7"));
        canvas.Save();
        canvas.ClipPath(tile, antialias: true);
        // Only a quarter of each circle is inside the clip; where four tiles meet, the quarters
        // form a whole one.
        foreach (var (x, y) in new[] { (0f, 0f), (size, 0), (0, size), (size, size) })
        {
            canvas.DrawCircle(x, y, size * .36f, Brush.Fill(Cobalt));
            canvas.DrawCircle(x, y, size * .2f, Brush.Fill("#F2B632"));
        }
        for (var petal = 0; petal < 4; petal++)
        {
            canvas.RotateDegrees(90, size / 2, size / 2);
            canvas.DrawOval(size / 2, size * .3f, size * .085f, size * .19f, Brush.Fill("#2E66D0"));
        }
        canvas.Restore();
        // A wash of about 55 percent, laid on after the clip is lifted so that it dims the joints
        // too.
        canvas.DrawRect(0, 0, size, size, Brush.Fill("#8C1B46A8"));
    }

    /// <summary>The arch with the sea behind it, and a lemon tree in front: 1040 wide, 1140 high, standing on its lower edge.</summary>
    public static void View(SKCanvas canvas, Action<SKCanvas> boat)
    {
        // The drawing below keeps its own coordinates, in which x from 100 to 1140 and y from 430
        // to 1570 are seen. The shift isn't undone here, so it stays on the caller's canvas.
        canvas.Translate(-100, -430);
        canvas.DrawPath(Arch(34), Brush.Fill("#FFFFFF"));
        Hollow(canvas, Arch(34), 8, -6, "#50405C8C");
        canvas.Save();
        canvas.ClipPath(Arch(0), antialias: true);
        Sea(canvas, boat);
        canvas.Restore();
        // Comes after the sea, since it is the shade of the wall upon the view.
        Hollow(canvas, Arch(0), 22, 0, "#A0122C66");
        canvas.Save();
        canvas.ClipPath(Arch(0), antialias: true);
        // The thickness of the wall on the left: 62 wide at the foot and narrowing to the crown.
        // It is drawn over the shade, which would darken it otherwise.
        canvas.DrawPath(Path($"M200 1570 V900 A340 340 0 0 1 540 560 L560 560 A340 340 0 0 0 262 900 V1570 Z"), Brush.Fill("#DDE7F4"));
        canvas.Restore();
        LemonTree(canvas);

        // With edge 0 it spans 200 to 880 with its crown at 560. An edge of 34 widens it to 166 to
        // 914 and lifts the crown to about 516, while the foot stays at 1570.
        static SKPath Arch(float edge) => Path($"M{200 - edge} 1570 V{900 - edge * .3f} A{340 + edge} {340 + edge} 0 0 1 {880 + edge} {900 - edge * .3f} V1570 Z");
    }

    static void Sea(SKCanvas canvas, Action<SKCanvas> boat)
    {
        canvas.DrawRect(0, 500, 1080, 560, Brush.Down(540, 1060, "#3F8CE8", "#8CC6F8", "#DDF1FC"));
        canvas.DrawCircle(650, 800, 300, Brush.Glow(650, 800, 300, "#A0FFFFFF", "#00FFFFFF"));
        var clouds = new Clouds("#B9D4F2", "#F4FAFF", "#FFFFFF", -.6f, .7f);
        clouds.Heap(canvas, 330, 880, 360, 4);
        clouds.Heap(canvas, 800, 760, 300, 9);
        canvas.DrawPath(Path($"M150 1062 L300 1000 Q380 960 470 1010 L600 1062 Z"), Brush.Fill("#7FA6D8"));
        canvas.DrawPath(Path($"M700 1062 Q800 1010 930 1062 Z"), Brush.Fill("#9CBCE4"));
        // The horizon is at 1060. Clouds and hills are drawn before the water, and the hills reach
        // to 1062, so no gap opens between them.
        canvas.DrawRect(0, 1060, 1080, 520, Brush.Down(1060, 1570, "#2F7FE0", "#1B55C0", "#123C96"));
        var random = new Random(2);
        for (var wave = 0; wave < 90; wave++)
        {
            // The power crowds the waves towards the horizon: a draw of .5 becomes .33, which
            // gives y 1212, a length of 50 and a width of 3.6.
            var (near, x) = (MathF.Pow(random.NextSingle(), 1.6f), 200 + random.Next(680));
            canvas.DrawLine(x, 1070 + near * 430, x + 20 + near * 90, 1070 + near * 430, Brush.Line("#60FFFFFF", 2 + near * 5));
        }
        canvas.Save();
        // A boat that fills its icon box reaches from 991 to 1121; the clip ends at 1104 and so
        // sinks its lowest 17 into the water.
        canvas.ClipRect(SKRect.Create(300, 900, 300, 204));
        canvas.Translate(355, 991);
        canvas.Scale(130 / IconBox.Size);
        boat(canvas);
        canvas.Restore();
    }

    static void LemonTree(SKCanvas canvas)
    {
        canvas.DrawPath(Path($"M905 1390 Q890 1200 905 1080"), Brush.Line("#7A5434", 22));
        // One random places the twigs and the other shapes their leaves, so a change within Sprig
        // doesn't move the twigs.
        var (seeds, twigs) = (new Random(8), new Random(3));
        for (var i = 0; i < 54; i++)
            Sprig(canvas, 900 + seeds.Next(-100, 100), 1070 + seeds.Next(-130, 110), seeds.Next(360), 110 + seeds.Next(60), Brush.Fill(i % 3 == 0 ? "#6FAE5E" : "#2F7D4F"), twigs, 2);
        foreach (var (x, y) in new[] { (840f, 1010f), (960, 1060), (880, 1150), (1000, 960), (800, 1110) })
            canvas.DrawOval(x, y, 34, 28, Brush.Glow(x - 10, y - 10, 46, "#FFF2A0", "#F8C420", "#D08E0A"));
        // The pot, and its rim below, are each drawn twice, first 6 lower in a darker colour that
        // stays visible as an edge. They also hide the foot of the trunk at 1390.
        canvas.DrawPath(Path($"M800 1376 H1010 L980 1566 H830 Z"), Brush.Fill("#0E2C74"));
        canvas.DrawPath(Path($"M800 1370 H1010 L980 1560 H830 Z"), Brush.Down(1370, 1560, "#3E7CE8", Cobalt));
        canvas.DrawPath(Rounded(782, 1350, 246, 48, 18), Brush.Fill("#B4C4DC"));
        canvas.DrawPath(Rounded(782, 1344, 246, 48, 18), Brush.Fill("#FFFFFF"));
        for (var star = 0; star < 5; star++)
        {
            canvas.Save();
            canvas.Translate(834 + star * 36, 1460);
            canvas.DrawPath(Star(15, 6, 4), Brush.Fill("#F2B632"));
            canvas.Restore();
        }
    }

    /// <summary>The shade that a hollow throws into itself.</summary>
    static void Hollow(SKCanvas canvas, SKPath path, float blur, float down, string colour)
    {
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        var bounds = path.Bounds;
        // Everything around the path, up to 200 beyond it. Blurred, this spills over the edge into
        // the hollow, and the clip keeps just that spill. A positive down deepens it under the
        // upper edge.
        using var around = Rounded(bounds.Left - 200, bounds.Top - 200, bounds.Width + 400, bounds.Height + 400, 0).Op(Moved(path, 0, down), SKPathOp.Difference);
        canvas.DrawPath(around, Brush.Fill(colour).Blurred(blur));
        canvas.Restore();
    }
}
