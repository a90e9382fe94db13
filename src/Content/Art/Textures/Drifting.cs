/*
 * Lists small pictures of weather, plants, lights and birds, each with a path, a size and a
 * painter. The painters use fixed coordinates that match the sizes in the list, so a size can't
 * change without its painter. Variants share a method and differ in colours, seed or lift. Soft
 * pictures fade out before their edges, since a cut would show as a straight line in the
 * landscape.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Pictures below particles/ that drift through a landscape.</summary>
static class Drifting
{
    const string FallingLeaf = "M32 4 C52 14 56 40 34 58 L32 63 L30 58 C8 40 12 14 32 4 Z";

    public static IReadOnlyList<Texture> All { get; } =
    [
        new("particles/cloud-1", 640, 320, canvas => Cloud(canvas, 11)),
        new("particles/cloud-2", 640, 320, canvas => Cloud(canvas, 31)),
        new("particles/cloud-3", 640, 320, canvas => Cloud(canvas, 92)),
        new("particles/mist", 1024, 256, Mist),
        new("particles/petal", 64, canvas => Petal(canvas, "#FFE9F1", "#FF9EC0", "#E56F9C")),
        new("particles/petal-white", 64, canvas => Petal(canvas, "#FFFFFF", "#F5F1FA", "#C9C2DE")),
        new("particles/leaf-green", 64, canvas => Leaf(canvas, "#D5F08A", "#7CC04A", "#3C8A3E")),
        new("particles/leaf-gold", 64, canvas => Leaf(canvas, "#FFE58A", "#F5A92E", "#C46A14")),
        new("particles/leaf-red", 64, canvas => Leaf(canvas, "#FFB46A", "#E2582E", "#9C2A1E")),
        new("particles/snowflake", 96, Snowflake),
        new("particles/snow", 48, canvas => canvas.DrawCircle(24, 24, 22, Brush.Glow(24, 24, 22, "#FFFFFF", "#E0FFFFFF", "#50FFFFFF", "#00FFFFFF"))),
        new("particles/firefly", 128, canvas => Light(canvas, 64, "#FFFFE4", "#E8FF7A", "#B4E83C")),
        new("particles/spark", 96, canvas => Light(canvas, 48, "#FFFFF4", "#FFD98A", "#FF9A3C")),
        new("particles/pollen", 48, canvas => Light(canvas, 24, "#FFFFFF", "#FFF2C8", "#FFE6A0")),
        new("particles/bubble", 96, Bubble),
        new("particles/bird-up", 96, 64, canvas => Bird(canvas, .62f)),
        new("particles/bird-level", 96, 64, canvas => Bird(canvas, .2f)),
        new("particles/bird-down", 96, 64, canvas => Bird(canvas, -.22f)),
        new("particles/raindrop", 16, 64, canvas => canvas.DrawLine(8, 8, 8, 56, Brush.Down(4, 60, "#00FFFFFF", "#C0FFFFFF").Stroked(4))),
    ];

    /// <summary>
    /// The seed is all that tells the three clouds apart.
    /// </summary>
    static void Cloud(SKCanvas canvas, int seed) => new Clouds("#B9C6DE", "#F2F5FA", "#FFFFFF", -.4f, .7f).Heap(canvas, 320, 280, 560, seed);

    static void Mist(SKCanvas canvas)
    {
        new Clouds("#DDE6EE", "#F4F6F8", "#FFFFFF", .3f, .6f).Veil(canvas, SKRect.Create(1024, 256), 150, 9, .85f, 4, 1.25f);
        // Only the opacity of this brush counts: DstIn multiplies the mist by it, so the mist
        // vanishes at the left and right edges and stays whole in between. It must come after the
        // mist, as it works on what is already there.
        using var ends = Brush.Along(new(0, 0), new(1024, 0), "#00FFFFFF", "#FFFFFFFF", "#FFFFFFFF", "#00FFFFFF");
        ends.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(0, 0, 1024, 256, ends);
    }

    static void Petal(SKCanvas canvas, string light, string body, string deep)
    {
        using var path = SKPath.ParseSvgPathData("M32 60 C8 46 6 16 24 6 Q30 12 32 10 Q34 12 40 6 C58 16 56 46 32 60 Z");
        // The glow starts near the stem at (32, 58) with the deep colour; the tips, about 52 away,
        // lie almost at its radius of 56 and so get the light one.
        canvas.DrawPath(path, Brush.Glow(32, 58, 56, deep, body, light));
        canvas.DrawPath(SKPath.ParseSvgPathData("M32 54 Q33 34 31 20"), Brush.Line("#40B03A6A", 1.6f));
    }

    static void Leaf(SKCanvas canvas, string light, string body, string deep)
    {
        using var path = SKPath.ParseSvgPathData(FallingLeaf);
        canvas.DrawPath(path, Brush.Along(new(14, 10), new(50, 50), light, body, deep));
        // One path holds the midrib, which runs on into the stalk, and three pairs of veins; they
        // take the leaf's own deep colour at 150 of 255, so they suit every variant.
        canvas.DrawPath(SKPath.ParseSvgPathData("M32 10 L32 62 M32 26 L42 20 M32 26 L22 20 M32 38 L45 30 M32 38 L19 30 M32 48 L42 42 M32 48 L22 42"), Brush.Line(SKColor.Parse(deep).WithAlpha(150), 1.6f));
    }

    static void Snowflake(SKCanvas canvas)
    {
        canvas.Translate(48, 48);
        using var arm = SKPath.ParseSvgPathData("M0 0 L0 -40 M0 -16 L9 -25 M0 -16 L-9 -25 M0 -27 L8 -35 M0 -27 L-8 -35");
        // Six turns of 60 degrees make the full circle from one arm. The arm is 40 long in a
        // picture that reaches 48 from its middle, which leaves room for the blurred halo.
        for (var turn = 0; turn < 6; turn++)
        {
            canvas.DrawPath(arm, Brush.Line("#60A8D0FF", 8).Blurred(2));
            canvas.DrawPath(arm, Brush.Line("#FFFFFF", 4));
            canvas.RotateDegrees(60);
        }
    }

    /// <summary>
    /// The middle is both the centre and the radius, so it must be half the picture's size: 64 for
    /// the firefly's 128.
    /// </summary>
    static void Light(SKCanvas canvas, float middle, string core, string body, string rim)
    {
        // The last step has no opacity, so the light ends at the picture's edge without a visible
        // rim.
        canvas.DrawCircle(middle, middle, middle, Brush.Shaded(SKShader.CreateRadialGradient(new(middle, middle), middle,
            [Tone.Of(body).Ink(.85f), Tone.Of(body).Ink(.35f), Tone.Of(rim).Ink(.12f), Tone.Of(rim).Ink(.03f), Tone.Of(rim).Ink(0)], SKShaderTileMode.Clamp)));
        // The core is small and sharp against the glow: for a middle of 64 its radius is about
        // 10.9 and its blur 1.9.
        canvas.DrawCircle(middle, middle, middle * .17f, Brush.Fill(core).Blurred(middle * .03f));
    }

    static void Bubble(SKCanvas canvas)
    {
        // The gradient grows stronger outwards, from 08 to A0, which leaves the middle almost
        // clear and draws the skin of the bubble.
        canvas.DrawCircle(48, 48, 42, Brush.Glow(48, 48, 42, "#08FFFFFF", "#10FFFFFF", "#28E8FFFF", "#A0FFFFFF"));
        // Angles run clockwise from the right, so 195 to 257 degrees is the upper left; the small
        // spot below lies opposite.
        canvas.DrawArc(SKRect.Create(16, 16, 64, 64), 195, 62, false, Brush.Line("#D0FFFFFF", 5).Blurred(.8f));
        canvas.DrawCircle(66, 68, 4, Brush.Fill("#90FFFFFF").Blurred(1));
    }

    static void Bird(SKCanvas canvas, float lift)
    {
        // All three birds share this origin, so only the wings differ when one picture replaces
        // another. The lift is positive for raised wings and negative for lowered ones.
        canvas.Translate(48, 38);
        canvas.Scale(42);
        Birds.Wings(canvas, lift, lift, "#FFFFFF");
    }
}
