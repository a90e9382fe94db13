/*
 * Paints the frame in front of a forest: two sheets with a hole, plants along its rim, and a
 * creature looking out between them. PaintFrame goes from back to front, and PaintPeek runs
 * between the sheets, so the second sheet lies over the creature. Rim gives both the hole and the
 * plants their places. PaintPlants asks Hang for each plant and cuts it shorter while Covers finds
 * it before a spot of the plan or the creature's face.
 */
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>What frames the picture: two sheets in front, open in the middle, with plants along the hole and somebody between them.</summary>
sealed partial class PaperForest
{
    const int RimPoints = 160;

    /// <summary>
    /// Set by PaintPeek and read by Covers, so only plants of the second sheet make way for it.
    /// </summary>
    SKRect face;

    float Unit => Plan.Safe.Height * .13f;

    public void PaintFrame(SKCanvas canvas)
    {
        face = default;
        for (var sheet = 0; sheet < 2; sheet++)
        {
            if (sheet == 1)
                PaintPeek(canvas);
            using var hole = new SKPathBuilder();
            hole.AddPoly([.. Enumerable.Range(0, RimPoints).Select(i => Rim(sheet, i / (float)RimPoints * Turn, 0).At)]);
            canvas.Lay(Around(hole.Detach()), land.Frame[sheet], Shade, 15, .22f);
            PaintPlants(canvas, sheet);
        }
    }

    /// <summary>No leaf lies over a tree, a bare spot or a place to dig: a plant that would is cut shorter.</summary>
    void PaintPlants(SKCanvas canvas, int sheet)
    {
        // Seeded by forest and sheet, so each painting gives the same plants.
        var random = new Random(seed * 7 + sheet);
        var (shortest, isAiry) = (Unit * .15f, land.Edge is "fern" or "frond" or "needle" or "cane");
        for (var angle = 0f; angle < Turn;)
        {
            var (at, wing, corner) = Rim(sheet, angle, Unit * .2f);
            // At least .5 * .8 * .5 = .2 of a unit, so a plant starts above the shortest length
            // and is dropped only after being cut.
            var length = Unit * (.5f + corner * .9f) * (.8f + random.NextSingle() * .4f) * (.5f + wing * .5f);
            // In degrees, 0 up and clockwise: from the middle of the top edge it is 180, straight
            // down, and from the left edge 90. Up to 38 degrees of chance are added.
            var inward = MathF.Atan2(Plan.Window.Width / 2 - at.X, at.Y - Plan.Window.Height / 2) * 360 / Turn + random.Next(-38, 38);
            var any = random.NextSingle();
            var plants = Hang(at, inward, length, any).ToList();
            // The same chance value is passed again, so a shortened plant keeps its kind and
            // colour. One of a full unit is given up after nine cuts, at .134.
            while (length > shortest && plants.Exists(Covers))
                plants = [.. Hang(at, inward, length *= .8f, any)];
            if (wing > .15f && length > shortest)
                foreach (var plant in plants)
                    PaintPlant(canvas, plant.Path, plant.Color.Toward(land.Frame[sheet], plant.Fold == 0 ? 1 : .15f).Toward(Sky[^1], random.NextSingle() * .12f));
            // Measured from the shortened length, so small plants stand closer together. The loop
            // below walks the rim until the gap is reached, moving on at least one step.
            var apart = length * (isAiry ? .62f : .42f);
            do
                angle += .004f;
            while (angle < Turn && SKPoint.Distance(at, Rim(sheet, angle, Unit * .2f).At) < apart);
        }
    }

    void PaintPlant(SKCanvas canvas, SKPath plant, SKColor color)
    {
        const float lift = 9, edge = .2f, bright = 1.3f;
        if (land.Edge is not ("fern" or "needle"))
        {
            canvas.Lay(plant, color, Shade, lift, edge);
            return;
        }
        // Its many small leaves lie over each other: a line round each would be seen inside, and joining them takes long.
        canvas.Lay(plant, color.Toward(SKColors.White, edge), Shade, lift, 0);
        canvas.Save();
        canvas.Translate(0, bright);
        canvas.Fill(plant, color);
        canvas.Restore();
    }

    /// <summary>A place on the rim, how far the land's frame grows there, and how near a corner is.</summary>
    (SKPoint At, float Wing, float Corner) Rim(int sheet, float angle, float more)
    {
        var (window, wings) = (Plan.Window, land.Wings);
        var (top, bottom) = (Plan.Safe.Top * .36f, window.Height - (window.Height - Plan.Safe.Bottom) * .3f);
        // Angle 0 points right and grows clockwise, as y runs down. The square roots below push
        // the circle out towards a rectangle: at 45 degrees .71 becomes .84.
        var (y, x) = MathF.SinCos(angle);
        (x, y) = (MathF.CopySign(MathF.Sqrt(MathF.Abs(x)), x), MathF.CopySign(MathF.Sqrt(MathF.Abs(y)), y));
        // Even seeds mirror the wings left to right. At a corner .5 + .84 * .6 exceeds 1, so the
        // clamp gives that corner its own wing alone; between corners the four are blended.
        var (right, down) = (Math.Clamp(.5f + (seed % 2 == 0 ? -x : x) * .6f, 0, 1), Math.Clamp(.5f + y * .6f, 0, 1));
        var wing = (wings[0] * (1 - right) + wings[1] * right) * (1 - down) + (wings[3] * (1 - right) + wings[2] * right) * down;
        // The wave has 11 whole swings in a turn, so the rim's end meets its start.
        more += Unit * (sheet * .42f + MathF.Max(0, 1 - wing) * 1.5f + .1f * (1 + MathF.Sin(angle * 11 + seed + sheet * 2)));
        var at = new SKPoint(window.Width / 2 + x * (window.Width / 2 + Unit * .1f + more), (top + bottom) / 2 + y * ((bottom - top) / 2 + more));
        // Corner is 1 on the diagonals and 0 at the middle of each side. The divisor is |cos| +
        // |sin|, so it is never zero.
        return (at, wing, MathF.Pow(2 * MathF.Abs(x * y) / (x * x + y * y), 1.5f));
    }

    /// <summary>Somebody looks out between the two sheets, in a lower corner where nothing else is.</summary>
    void PaintPeek(SKCanvas canvas)
    {
        var size = Unit * 1.1f;
        // The best angle comes first, then others ever further to both sides of it. Even seeds use
        // the lower left, where the mirrored wings put the same wing as odd seeds have at the
        // lower right.
        foreach (var angle in new[] { .95f, 1.1f, .8f, 1.25f, .65f })
        {
            var at = Rim(1, seed % 2 == 0 ? Turn / 2 - angle : angle, -Unit * .3f).At;
            var (x, y) = (Math.Clamp(at.X, size * .62f, Plan.Window.Width - size * .62f), Math.Min(at.Y, Plan.Window.Height - size * .2f));
            var room = new SKRect(x - size * .6f, y - size * 1.35f, x + size * .6f, y);
            if (Plan.All.Any(spot => spot.Whole.IntersectsWith(room)))
                continue;
            // Smaller than the room tested above, so leaves may still cover the creature's sides
            // and feet.
            face = new(x - size * .36f, y - size, x + size * .36f, y - size * .25f);
            Stand(canvas, Pictures.Make(faces[^1], land), x, y, size, 1, 6);
            Tuft(canvas, x, y + size * .16f, size * .4f, land.Frame[0]);
            return;
        }
    }

    /// <summary>Whether a plant comes before something that must stay in view.</summary>
    bool Covers(Cut plant)
    {
        const int grid = 5;
        var bounds = plant.Path.Bounds;
        SKPoint[]? outline = null;
        foreach (var view in Plan.All.Select(spot => spot.Whole).Append(face))
        {
            if (!bounds.IntersectsWith(view))
                continue;
            // Finds a plant that has points inside the view. The grid below finds one so large
            // that it covers the view with all its points outside.
            if (Array.Exists(outline ??= plant.Path.Points, view.Contains))
                return true;
            for (var i = 0; i < grid * grid; i++)
                if (plant.Path.Contains(view.Left + view.Width * (i % grid) / (grid - 1), view.Top + view.Height * (i / grid) / (grid - 1)))
                    return true;
        }
        return false;
    }

    /// <summary>One plant of the frame. Fold 1 keeps a colour of its own.</summary>
    IEnumerable<Cut> Hang(SKPoint at, float inward, float length, float any)
    {
        var (x, y) = (at.X, at.Y);
        // Some edges only hang from above: below the horizon their cases do not match and the
        // plain leaf at the end is used.
        var hangs = y < Plan.Horizon;
        var tip = SKMatrix.CreateRotationDegrees(inward).MapVector(0, -length * 1.8f);
        return land.Edge switch
        {
            "fern" => [Plain(Fern(x, y, inward, length * 1.7f, .2f))],
            "needle" when any < .4f => [Plain(Fern(x, y, inward, length * 1.7f, .1f)), new(Disc(x + tip.X * .5f, y + tip.Y * .5f, length * .09f), land.Flower, 1)],
            "needle" => [Plain(Fern(x, y, inward, length * 1.7f, .1f))],
            "frond" => [Plain(Frond(x, y, MathF.CopySign(MathF.Max(MathF.Abs(tip.X), length * 1.1f), tip.X), tip.Y * .8f, length * .36f, 9))],
            "spike" => [Plain(Leaf(x, y, inward, length * 1.5f, length * .14f))],
            "grass" => [Plain(Leaf(x, y, inward * .5f, length * 1.5f, length * .14f))],
            "cane" => [Plain(Join(new[] { -40, 0, 34 }.Select(turn => Leaf(x, y, inward + turn, length * 1.3f, length * .17f))))],
            "maple" => [new(Cloud(x, y, length * .5f, length * .5f, 5, any, .9f), land.HomeSky[^1], any < .5f ? 1 : 0)],
            "blossom" =>
            [
                Plain(Leaf(x, y, inward, length, length * .26f)),
                new(Cloud(x, y, length * .36f, length * .36f, 5, any), land.HomeSky[^1], 1),
                new(Disc(x, y, length * .09f), land.HomeSky[0], 1),
            ],
            "strand" when hangs => Enumerable.Range(0, 7).Select(i => Plain(Leaf(x + MathF.Sin(i) * length * .08f, y + i * length * .3f, 180 + (i % 2 * 2 - 1) * 34, length * .42f, length * .12f))),
            "icicle" when hangs => [new(Leaf(x, y - length * .4f, 180, length * (1.1f + any), length * .13f), land.HomeSky[1], 1)],
            "drops" when hangs => [Plain(Trace($"M{x - length * .3f} {y - length}V{y + length * any}A{length * .3f} {length * .3f} 0 0 0 {x + length * .3f} {y + length * any}V{y - length}Z"))],
            "flags" when hangs => [new(Trace($"M{x - length * .28f} {y - length * .2f}H{x + length * .28f}L{x} {y + length * .6f}Z"), any < .33f ? land.Flower : any < .66f ? land.HomeSky[2] : land.HomeSky[0], 1)],
            "curtain" when hangs =>
            [
                Plain(Trace($"M{x - length * .5f} {y - length}V{y}Q{x} {y + length * .7f} {x + length * .5f} {y}V{y - length}Z")),
                new(Disc(x, y + length * .4f, length * .08f), land.Flower, 1),
            ],
            _ => [Plain(Leaf(x, y, inward, length * 1.2f, length * .34f))],
        };
    }

    /// <summary>
    /// PaintPlants takes Fold 0 all the way to the sheet's colour, so the Shade given here does not
    /// show.
    /// </summary>
    Cut Plain(SKPath path) => new(path, Shade);
}
