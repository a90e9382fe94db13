using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>Hills, the way, and what grows beside it.</summary>
sealed partial class PaperForest
{
    const int Hills = 6;

    /// <summary>All that lies behind the trees.</summary>
    /// <param name="next">The tree up to which the way is lit; as many as there are for all of it.</param>
    public void PaintGround(SKCanvas canvas, int next)
    {
        PaintSky(canvas);
        var lit = next < Plan.Trees.Length ? Plan.Trees[next].Y : Plan.Window.Height + 40;
        var (random, way, done) = (new Random(seed + 1), Way(), new SKPathBuilder());
        done.AddPath(Oval(Plan.On(lit).X, lit, Plan.Breadth(lit) * .5f, Plan.Breadth(lit) * .3f));
        done.AddRect(new(0, 0, Plan.Window.Width, lit));
        var grown = done.Detach();
        for (var i = 0; i < Hills; i++)
            PaintHill(canvas, i, random, way, grown);
        PaintLitter(canvas);
    }

    /// <summary>The way is cut out of the hills and lets the light through as far as the forest has grown.</summary>
    void PaintHill(SKCanvas canvas, int index, Random random, SKPath way, SKPath done)
    {
        var (near, y, unit) = (index / (Hills - 1f), Plan.Horizon + (Plan.Safe.Bottom - Plan.Horizon) * MathF.Pow(index / (float)Hills, 1.1f), Plan.Safe.Height);
        var (wave, shift, length) = (unit * .018f * (1 + near), random.NextSingle() * Turn, 4.2f + random.NextSingle() * 3);
        // The last hill only rises, and not where the way ends: whatever stands there has ground below it.
        var hill = Below(x => index > 0 ? y + Rise(x / unit) : y - MathF.Abs(Rise(x / unit)) * MathF.Min(2.2f, MathF.Abs(x - Plan.WayEnd.X) / unit * 6));
        var color = land.GroundAt(near);
        var isPale = IsPale(color);
        canvas.Lay(hill, color, Shade, 9 + 5 * near, .4f, -.5f);
        canvas.Save();
        canvas.ClipPath(hill, antialias: true);
        canvas.Fill(way, color.Toward(isPale ? Shade : Sky[0], isPale ? .13f : .2f));
        canvas.ClipPath(done, antialias: true);
        canvas.Fill(way, Sky[0].Toward(Land.Glow, isPale ? .45f : .16f).Toward(color, .1f));
        canvas.ClipPath(way, antialias: true);
        canvas.Line(way, Shade.WithAlpha(0x60), land.Way == "ribbon" ? 9 : 2, 3);
        canvas.Line(hill, Shade.WithAlpha(0x50), 10, 5);
        canvas.Restore();

        float Rise(float x) => wave * land.Terrain switch
        {
            "hills" => MathF.Sin(shift + x * length) + .5f * MathF.Sin(shift * 3 + x * 7),
            "dunes" => 2.4f * MathF.Abs(MathF.Sin(shift + x * length * .5f)) - 1.6f,
            "valley" => MathF.Sin(shift + x * length) - (2 + index * 1.1f) * MathF.Pow(MathF.Abs(x * unit - Plan.On(y).X) / Plan.Window.Width * 2, 1.7f),
            "steps" => 1.1f * MathF.Tanh(4 * MathF.Sin(shift + x * length * 1.2f)),
            "peaks" => 1.5f * MathF.Asin(MathF.Sin(shift + x * length * 1.3f)) + .4f * MathF.Asin(MathF.Sin(x * 31)),
            "water" => .4f * MathF.Sin(shift + x * length) - .5f * MathF.Abs(MathF.Sin(shift + x * 26)),
            _ => throw new ArgumentException($"No ground is called {land.Terrain}"),
        };
    }

    /// <summary>One ribbon, planks, or stepping stones.</summary>
    SKPath Way()
    {
        using var way = new SKPathBuilder();
        if (land.Way == "ribbon")
        {
            var heights = Enumerable.Range((int)Plan.WayEnd.Y / 4, (int)(Plan.Window.Height + 20 - Plan.WayEnd.Y) / 4).Select(step => step * 4f).ToArray();
            way.AddPoly([.. heights.Select(y => Side(y, -1)), .. heights.Reverse().Select(y => Side(y, 1))]);
            return way.Detach();
        }
        var isStones = land.Way == "stones";
        for (float y = Plan.WayEnd.Y, step; y < Plan.Window.Height; y += step)
        {
            var breadth = Plan.Breadth(y);
            step = isStones ? breadth * .5f + 4 : breadth * .34f + 3;
            if (isStones)
                way.AddPath(Oval(Plan.On(y).X + breadth * .14f * MathF.Sin(y * 7), y + breadth * .2f, breadth * (.4f + .06f * MathF.Sin(y)), breadth * .19f));
            else
                way.AddPoly([Side(y, -1), Side(y, 1), Side(y + step * .76f, 1), Side(y + step * .76f, -1)]);
        }
        return way.Detach();

        SKPoint Side(float y, float side) => new(Plan.On(y).X + side * Plan.Breadth(y) / 2, y);
    }

    /// <summary>Grass, snow crystals, ripples: wherever nothing else needs the ground.</summary>
    void PaintLitter(SKCanvas canvas)
    {
        const int pieces = 150;
        var random = new Random(seed + 2);
        for (var i = 0; i < pieces; i++)
        {
            var (x, y) = (random.NextSingle() * Plan.Window.Width, Plan.Horizon + 30 + (Plan.Window.Height - Plan.Horizon) * MathF.Pow(random.NextSingle(), 1.2f));
            var size = Plan.Safe.Height * .018f * Plan.Near(y) * (.7f + random.NextSingle() * .7f);
            var isTaken = MathF.Abs(x - Plan.On(y).X) < Plan.Breadth(y) * .6f + size * 2.4f || Plan.All.Any(spot => SKRect.Inflate(spot.Foot, size * 1.5f, size * 1.5f).Contains(x, y - size * .4f));
            if (!isTaken)
                PaintPiece(canvas, i, x, y, size);
        }
    }

    void PaintPiece(SKCanvas canvas, int index, float x, float y, float r)
    {
        var (dark, light) = (Under(y).Toward(Shade, .22f), Under(y).Toward(Sky[0], .4f));
        switch (land.Terrain)
        {
            case "water":
                canvas.Line(Trace($"M{x - r * 2} {y}Q{x - r} {y - r * .5f} {x} {y}Q{x + r} {y - r * .5f} {x + r * 2} {y}"), light, r * .2f);
                break;
            case "peaks":
                canvas.Fill(Cloud(x, y, r * .3f, r * .3f, 4, 0, 1.8f), (land.Snow ? SKColors.White : land.Flower).WithAlpha(0xD0));
                break;
            case "dunes" or "steps":
                canvas.Line(Trace($"M{x - r * 2} {y}Q{x - r * .6f} {y - r * .7f} {x + r * .4f} {y - r * .1f}T{x + r * 2.2f} {y - r * .2f}"), index % 3 == 0 ? light : dark, r * .16f);
                break;
            default:
                foreach (var turn in new[] { -32, 0, 32 })
                    canvas.Fill(Leaf(x, y, turn, r * (turn == 0 ? 1.7f : 1.3f), r * .26f), dark);
                if (index % 4 == 0)
                    canvas.Lay(Cloud(x, y - r * 1.8f, r * .5f, r * .5f, 5, r % 1), land.Flower, Shade, 2);
                break;
        }
    }

    /// <summary>A sheet from this line down to the lower edge.</summary>
    SKPath Below(Func<float, float> line)
    {
        const float over = 60, step = 6;
        var (right, bottom, sheet) = (Plan.Window.Width + over, Plan.Window.Height + over, new SKPathBuilder());
        sheet.MoveTo(-over, bottom);
        for (var x = -over; x <= right + step; x += step)
            sheet.LineTo(x, line(x));
        sheet.LineTo(right + step, bottom);
        sheet.Close();
        return sheet.Detach();
    }

    /// <summary>A sheet with a hole.</summary>
    SKPath Around(SKPath hole)
    {
        const float over = 80;
        using var sheet = new SKPathBuilder();
        sheet.AddRect(new(-over, -over, Plan.Window.Width + over, Plan.Window.Height + over));
        return sheet.Detach().Op(hole, SKPathOp.Difference);
    }
}
