using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>
/// One forest, cut from paper: sheet behind sheet, with the light at the back. Making one takes a while and is done beside the game; so is painting
/// <see cref="PaintGround"/> and <see cref="PaintFrame"/>. What stands on the ground is quick to paint.
/// </summary>
sealed partial class PaperForest
{
    static readonly SKColor earth = SKColor.Parse("#5A3618"), wood = SKColor.Parse("#FBE6B8");

    readonly Land land;
    readonly string far;
    readonly int seed;
    readonly List<Cut>[] trees, finds;
    readonly string[] faces;

    public ForestPlan Plan { get; }

    SKColor Shade => land.Shade;
    SKColor[] Sky => land.Sky;

    /// <param name="number">Of the forest, from 1.</param>
    /// <param name="safe">Where trees may stand.</param>
    public PaperForest(int number, int count, SKSize window, SKRect safe)
    {
        (land, far) = Lands.Of(number);
        seed = number;
        var random = new Random(seed);
        var things = Shuffled(land.Finds, random);
        faces = Shuffled(land.Faces, random);
        trees = [.. Enumerable.Range(0, count).Select(i => land.Trees[(i + random.Next(2)) % land.Trees.Length]).Select(tree => TreeCutter.Make(tree.Kind, tree.Color, land, random))];
        var widths = trees.Select(tree => tree.Max(cut => Math.Max(-cut.Path.Bounds.Left, cut.Path.Bounds.Right)) / 100);
        Plan = new(seed, [.. widths], 4 + random.Next(5), window, safe);
        finds = [.. Plan.Finds.Select((_, i) => Pictures.Make(things[i % things.Length], land))];
    }

    static string[] Shuffled(string[] words, Random random)
    {
        string[] mixed = [.. words];
        random.Shuffle(mixed);
        return mixed;
    }

    SKColor Under(float y) => land.GroundAt((y - Plan.Horizon) / (Plan.Safe.Bottom - Plan.Horizon));

    static bool IsPale(SKColor color) => color.Red + color.Green + color.Blue > 600;

    /// <summary>Where a tree will grow one day.</summary>
    public void PaintBare(SKCanvas canvas, Spot spot)
    {
        var (radius, soil) = (spot.Size * .14f, Under(spot.Y).Toward(earth, .5f));
        canvas.Fill(Oval(spot.X, spot.Y, radius, radius * .36f), soil.Toward(Shade, .35f));
        canvas.Fill(Oval(spot.X, spot.Y + radius * .08f, radius * .86f, radius * .27f), soil);
    }

    /// <summary>Where the next tree grows: the one bright ring in the picture, and lit steps that lead there from the way.</summary>
    /// <param name="ripe">How near the tree is, from 0 to 1; null where a chopped one stands.</param>
    public void PaintNext(SKCanvas canvas, Spot spot, float? ripe)
    {
        var (way, step) = (Plan.On(spot.Y).X, Plan.Safe.Height * .03f * Plan.Near(spot.Y));
        var steps = MathF.Abs(spot.X - way) / step / .9f;
        for (var k = 1; k < steps - 2; k++)
            canvas.Lay(Oval(way + (spot.X - way) * k / steps, spot.Y + MathF.Sin(k / steps * MathF.PI) * step * .6f, step * .34f, step * .16f), Sky[0].Toward(Land.Glow, .3f), Shade, 3);
        PaintHalo(canvas, spot);
        if (ripe is { } size)
            PaintSeedling(canvas, spot, size);
    }

    void PaintHalo(SKCanvas canvas, Spot spot)
    {
        var (x, y, ring) = (spot.X, spot.Y, Ring(spot));
        // So that it also shines on sand and snow.
        if (IsPale(Under(y)))
            canvas.Fill(Oval(x, y, ring * 2.2f, ring * 1.2f), Shade.WithAlpha(0x70), ring * .45f);
        canvas.Fill(Oval(x, y, ring * 1.9f, ring * .95f), Land.Glow.WithAlpha(0xE0), ring * .3f);
        canvas.Lay(Cloud(x, y, ring * 1.2f, ring * .56f, 16, 0, .2f), SKColor.Parse("#FFD23E"), Shade, 6, .8f);
        canvas.Fill(Oval(x, y, ring, ring * .42f), SKColors.White);
        canvas.Fill(Oval(x, y, ring * .86f, ring * .34f), SKColor.Parse("#4E2C16"));
    }

    void PaintSeedling(SKCanvas canvas, Spot spot, float ripe)
    {
        var ring = Ring(spot) * float.Lerp(.7f, 1.7f, ripe);
        foreach (var turn in new[] { -46, 46, 0 })
            canvas.Lay(Leaf(spot.X, spot.Y - ring * .1f, turn, ring * (turn == 0 ? 1.25f : 1.1f), ring * .36f), SKColor.Parse(turn == 0 ? "#B6EE5C" : "#6CC63A"), Shade, 5, .6f);
    }

    float Ring(Spot spot) => Math.Max(spot.Size * .2f, Plan.Safe.Height * .034f);

    /// <summary>A tree in its place; behind every fourth somebody looks out.</summary>
    /// <param name="open">From 0, folded flat, to 1.</param>
    public void PaintTree(SKCanvas canvas, int index, float open = 1)
    {
        var spot = Plan.Trees[index];
        var (x, y, size) = (spot.X, spot.Y, spot.Size);
        canvas.Fill(Oval(x + size * .03f, y, size * .21f * open, size * .04f), Shade.WithAlpha(0x66), size * .018f);
        if (index % 4 == 2 && open == 1)
            PaintFace(canvas, index, spot);
        Stand(canvas, trees[index], x, y, size, open, size * .026f, .54f * (1.06f - Plan.Near(y)));
    }

    void PaintFace(SKCanvas canvas, int index, Spot spot)
    {
        // Behind a stem, or behind a crown that reaches the ground.
        var aside = trees[index].Exists(cut => cut.Fold > 0 && cut.Path.Bounds.Bottom > -25) ? .25f : .16f;
        var (x, foot) = (spot.X + (spot.X > Plan.On(spot.Y).X ? aside : -aside) * spot.Size, spot.Y + spot.Size * .03f);
        Stand(canvas, Pictures.Make(faces[index / 4 % faces.Length], land), x, foot, spot.Size * .29f, 1, 3);
        Tuft(canvas, x, foot, spot.Size * .12f, Under(spot.Y).Toward(Shade, .34f));
    }

    void Tuft(SKCanvas canvas, float x, float y, float size, SKColor color) =>
        canvas.Lay(Join(Enumerable.Range(-3, 7).Select(k => Leaf(x + k * size * .3f, y, k * 14, size * (1 - MathF.Abs(k) * .09f), size * .3f))), color, Shade, 3);

    /// <summary>Something that lies about.</summary>
    public void PaintFind(SKCanvas canvas, int index)
    {
        var spot = Plan.Finds[index];
        canvas.Fill(Oval(spot.X, spot.Y, spot.Size * .5f, spot.Size * .1f), Shade.WithAlpha(0x60), 4);
        Stand(canvas, finds[index], spot.X, spot.Y, spot.Size * .84f, 1, 4);
    }

    /// <summary>A cross where something may be buried.</summary>
    public void PaintDig(SKCanvas canvas, Spot spot)
    {
        var (x, radius) = (spot.X, spot.Size * .46f);
        var y = spot.Y - radius * .2f;
        canvas.Lay(Oval(x, y, radius, radius * .42f), Under(spot.Y).Toward(land.Bark, .5f), Shade, 4);
        canvas.Line(Trace($"M{x - radius * .5f} {y - radius * .2f}L{x + radius * .5f} {y + radius * .2f}M{x - radius * .5f} {y + radius * .2f}L{x + radius * .5f} {y - radius * .2f}"), SKColor.Parse("#FFF3D0"), radius * .18f);
    }

    /// <summary>A chopped tree: pale wood with its rings, a torn edge, a few chips.</summary>
    public void PaintStump(SKCanvas canvas, Spot spot)
    {
        canvas.Fill(Oval(spot.X, spot.Y, spot.Size * .2f, spot.Size * .05f), Shade.WithAlpha(0x70), 4);
        canvas.Save();
        canvas.Translate(spot.X, spot.Y);
        canvas.Scale(spot.Size * .0085f);
        canvas.Lay(Trace($"M-10 -15L-8 -24L-4.5 -20L-2 -30L1.5 -20L4 -23L10 -15Z"), wood.Toward(land.Bark, .3f), Shade, 2);
        canvas.Lay(Trace($"M-10 -15Q-10 -5 -17 1Q-6 0 -3 4Q4 0 16 2Q10 -5 10 -15Z"), land.Bark, Shade, 2);
        canvas.Lay(Oval(0, -15, 10, 4.2f), wood, Shade, 1);
        foreach (var ring in new[] { .7f, .4f })
            canvas.Line(Oval(0, -15, 10 * ring, 4.2f * ring), land.Bark.WithAlpha(0x90), .6f);
        foreach (var (x, y, turn) in new[] { (-21, 5, 70), (19, 7, -50), (25, 2, 100) })
            canvas.Lay(Leaf(x, y, turn, 7, 2), wood, Shade, 1);
        canvas.Restore();
    }

    /// <summary>Puts a picture up like a page of a pop-up book: the stem springs up, then each sheet opens along its fold.</summary>
    /// <param name="haze">How much of the sky lies over it.</param>
    void Stand(SKCanvas canvas, List<Cut> cuts, float x, float y, float size, float open, float lift, float haze = 0)
    {
        var spring = open < 1 ? 1 - MathF.Exp(-5 * open) * MathF.Cos(6 * open) : 1;
        lift *= 100 / size;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 100, size / 100 * spring);
        foreach (var cut in cuts)
        {
            var (color, part) = (cut.Color.Toward(Sky[0], haze), open < 1 ? Math.Clamp((open - cut.Fold * .16f) / .36f, 0, 1) : 1);
            if (part == 1 || cut.Fold == 0)
                canvas.Lay(cut.Path, color, Shade, lift);
            else if (part > 0)
                Unfold(canvas, cut.Path, color, part, lift);
        }
        canvas.Restore();
    }

    void Unfold(SKCanvas canvas, SKPath sheet, SKColor color, float part, float lift)
    {
        var (fold, (sin, cos)) = (sheet.Bounds.MidX, MathF.SinCos(part * MathF.PI / 2));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(fold, 0);
            canvas.Concat(new SKMatrix(sin, 0, 0, side * cos * .5f, 1, 0, 0, 0, 1));
            canvas.Translate(-fold, 0);
            canvas.ClipRect(side < 0 ? new(-200, -300, fold, 100) : new(fold, -300, 200, 100));
            canvas.Lay(sheet, side < 0 ? color.Toward(Sky[0], .5f * (1 - part)) : color.Toward(Shade, .6f * (1 - part)), Shade, lift);
            canvas.Restore();
        }
    }
}
