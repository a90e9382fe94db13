/*
 * Paints the sky behind the Cadrelles title, and as separate scenery an awning and a bunch of
 * balloons. An instance holds the colours of one hour, and Paint lays them from back to front:
 * sky, stars, light, thin clouds, heaped clouds and a fade into the cloud colour. Later layers
 * cover earlier ones, so the order of the calls matters. Awning and Bunch are static and take
 * nothing from the hour.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Cadrelles;

/// <summary>The fair above the clouds, at one hour of the day.</summary>
/// <param name="Sky">From top to bottom.</param>
/// <param name="Cloud">Shade, body and light of the clouds, the first one also for those far off.</param>
sealed record Fair(string[] Sky, string[] Cloud, string Sun, bool Stars = false)
{
    /// <summary>
    /// Distance after which the six heaps of clouds repeat sideways.
    /// </summary>
    const float Step = 900;

    /// <summary>
    /// Sun and the middle cloud colour need the form # and six digits, because Paint cuts off the #
    /// and puts two digits of alpha in front.
    /// </summary>
    public static readonly Fair Sunrise = new(["#F58FBE", "#FFB0C6", "#FFCFC8", "#FFE9D2"], ["#E79CC4", "#FFDCE0", "#FFFFFF"], "#FFF6D8");
    public static readonly Fair Noon = new(["#6FB4F2", "#9BD0FA", "#C9E8FF", "#F4FAFF"], ["#A9C4E8", "#E6F1FF", "#FFFFFF"], "#FFFCE6");
    public static readonly Fair Afternoon = new(["#7FC8E8", "#B4E4E8", "#FFE9C2", "#FFD9A8"], ["#D8B4C0", "#FFE9DA", "#FFFFFF"], "#FFF0C0");
    public static readonly Fair Sunset = new(["#7A4FB8", "#C862A8", "#FF8E8A", "#FFC08A"], ["#9A5AA8", "#F0A0B0", "#FFE2C8"], "#FFD9A0");
    public static readonly Fair Night = new(["#241650", "#40287C", "#6E4AA8", "#A878C8"], ["#4A3080", "#8A6AB8", "#D8C4F0"], "#F4ECFF", Stars: true);

    /// <param name="low">Where the heaped clouds begin.</param>
    public void Paint(SKCanvas canvas, SKRect room, float low)
    {
        canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, Sky));
        var light = room.MidX + 240;
        if (Stars)
            Twinkle(canvas, room, low);
        // Both ends share one colour and differ only in alpha, so the glow fades without changing
        // its tint. Its middle is 420 above low and its radius 420, so it ends at low.
        canvas.DrawCircle(light, low - 420, 420, Brush.Glow(light, low - 420, 420, "#C0" + Sun[1..], "#00" + Sun[1..]));
        new Clouds(Cloud[0], Cloud[1], Cloud[2], .5f, .8f).Veil(canvas, SKRect.Create(room.Left, low - 900, room.Width, 420), 100, 5, .5f);
        var heaps = new Clouds(Cloud[0], Cloud[1], Cloud[2], -.5f, .8f);
        // Listed from the highest to the lowest, so nearer heaps cover farther ones. Each starts
        // at least 400 left of the room and repeats until 400 past its right edge. With x 160 and
        // a left edge of 0, the start is 160 - 900 = -740, then come 160 and 1060. The seed grows
        // with the copy, here 2, 3 and 4, so copies differ, yet each keeps its place and seed in a
        // room of another width.
        foreach (var (x, y, width, seed) in new[] { (160f, -120f, 620f, 3), (930, -60, 700, 8), (520, 40, 760, 12), (60, 170, 760, 15), (1010, 200, 780, 21), (540, 300, 1000, 33) })
            for (var at = x - MathF.Ceiling((x + 400 - room.Left) / Step) * Step; at < room.Right + 400; at += Step)
                heaps.Heap(canvas, at, low + y + 60, width, seed + (int)((at - x) / Step), .97f);
        // Clear at low + 200 and solid from low + 420, so the heaps sink into one even colour.
        canvas.DrawRect(room.Left, low + 240, room.Width, room.Bottom, Brush.Down(low + 200, low + 420, "#00" + Cloud[1][1..], "#FF" + Cloud[1][1..]));
    }

    static void Twinkle(SKCanvas canvas, SKRect room, float low)
    {
        // The fixed seed puts the stars in the same places on every run, as long as the order of
        // the draws below stays.
        var random = new Random(7);
        // One star for each 12 units of width, so 1200 gives 100.
        for (var i = 0; i < room.Width / 12; i++)
            canvas.DrawCircle(room.Left + random.NextSingle() * room.Width, random.NextSingle() * (low - 300), 1.2f + random.NextSingle() * 2.6f, Brush.Fill(i % 5 == 0 ? "#FFF6D0" : "#90FFFFFF"));
    }

    /// <summary>Striped cloth with a scalloped hem: the ceiling that the balloons rest against.</summary>
    public static void Awning(SKCanvas canvas, float width, float hem)
    {
        const float stripe = 120, scallop = 60;
        canvas.DrawRect(0, 0, width, hem - 10, Brush.Fill("#38902058").Blurred(16));
        var middle = width / 2;
        // Counts from the middle, so stripe 0 is centred. The two extra on each side are there
        // because the upper ends are drawn inward; a width of 2640 runs from -13 to 13.
        for (var i = (int)(-width / stripe / 2) - 2; i <= width / stripe / 2 + 2; i++)
        {
            var (left, right) = (middle + i * stripe - scallop, middle + i * stripe + scallop);
            // The upper edge is squeezed to 80 percent around the middle, which makes the cloth
            // seem to recede.
            var (farLeft, farRight) = (middle + (left - middle) * .8f, middle + (right - middle) * .8f);
            canvas.DropShadow(Trace($"M{left} {hem - 60} H{right} V{hem - 40} A60 60 0 0 1 {left} {hem - 40} Z"), 10, 9, "#58702050");
            // The arc's radius is half a stripe, so it is a half circle that reaches hem + 20. The
            // colour test is != 0 because an odd negative i leaves -1, not 1.
            canvas.DrawPath(Trace($"M{farLeft} 0 H{farRight} L{right} {hem - 62} V{hem - 40} A60 60 0 0 1 {left} {hem - 40} V{hem - 62} Z"),
                i % 2 != 0 ? Brush.Down(0, hem, "#FFF3EA", "#FFFFFF", "#F6DCE4") : Brush.Down(0, hem, "#7040B8", "#9A66E2", "#7C48C6"));
        }
        // Covers the bend of the stripes at hem - 62.
        canvas.DrawRect(0, hem - 66, width, 7, Brush.Fill("#30501070"));
    }

    /// <summary>A bunch that could carry somebody off, its cords in one hook at 0, 0.</summary>
    public static void Bunch(SKCanvas canvas)
    {
        (float X, float Y, Rubber Colour)[] balloons =
        [
            (0, -742, Rubber.Cherry), (-150, -672, Rubber.Sun), (150, -662, Rubber.Violet), (-240, -542, Rubber.Mint), (-70, -582, Rubber.Cherry), (80, -552, Rubber.Sun),
            (240, -532, Rubber.Cherry), (-150, -432, Rubber.Violet), (0, -442, Rubber.Cherry), (150, -412, Rubber.Mint), (-70, -322, Rubber.Sun), (70, -312, Rubber.Cherry),
        ];
        // Cords come first, so the balloons hide their upper ends: a skin of radius 104 reaches
        // 130 below its middle, and the cord starts at 100.
        foreach (var (x, y, _) in balloons)
            canvas.DrawPath(Trace($"M{x} {y + 100} Q{x / 2} -232 0 8"), Brush.Line("#A0804070", 3.5f));
        // A cord of 0 keeps Balloon from adding its own.
        foreach (var (x, y, colour) in balloons)
            colour.Balloon(canvas, x, y, 104, 0);
        foreach (var side in new[] { -1, 1 })
            canvas.DrawLine(0, -2, side * 240, 98, Brush.Line("#804070", 6));
        // Last, to cover the point where all lines meet.
        canvas.DrawCircle(0, 0, 16, Brush.Fill("#FFB81C"));
    }
}
