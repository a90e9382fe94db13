using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>The light, what surrounds it, and what stands far away.</summary>
sealed partial class PaperForest
{
    void PaintSky(SKCanvas canvas)
    {
        var random = new Random(seed);
        var (x, y, r) = (Plan.WayEnd.X, Plan.Horizon - Plan.Safe.Height * .1f, Plan.Safe.Height * .16f);
        canvas.Clear(land.Heaven switch { "rays" => Sky[1], "bands" or "aurora" or "scales" => Sky[^1], _ => Sky[0] });
        foreach (var (sheet, shade) in Heaven(random, x, y, r))
            canvas.Lay(sheet, Sky.At(shade), Shade, 10, .35f, -.3f);
        for (var star = 0; star < 60 && land.Night; star++)
        {
            var size = 1.6f + random.Next(6) * .4f;
            canvas.Fill(Cloud(random.NextSingle() * Plan.Window.Width, random.NextSingle() * Plan.Horizon, size, size, 4, 0, 1.6f), Sky[0]);
        }
        PaintWoods(canvas, random, x, r);
        Stand(canvas, Pictures.Make(far, land), x, Plan.Horizon + 14, Plan.Safe.Height * .2f, 1, 5);
    }

    /// <summary>Sheets from back to front, each with its place among the sky's colours.</summary>
    /// <param name="r">Of the light.</param>
    IEnumerable<(SKPath Sheet, float Shade)> Heaven(Random random, float x, float y, float r) => land.Heaven switch
    {
        "clouds" => Enumerable.Range(1, 5).Select(i => (Around(Cloud(x, y, r * (.5f + i * .8f), r * (.5f + i * .72f), 7 + i * 2, random.NextSingle())), i / 5f)),
        "rings" => Enumerable.Range(1, 6).Select(i => (Around(Disc(x, y, r * (.35f + i * .62f))), i / 6f)),
        "rays" => Enumerable.Range(0, 18).Select(i => (Ray(x, y, i), .5f)).Append((Disc(x, y, r * 1.5f), .2f)).Append((Disc(x, y, r * 1.1f), 0)),
        "bands" => Enumerable.Range(0, 7).Select(i => 6 - i).Select(i => (Below(at => y - r * (i * .62f - .5f) + r * .12f * MathF.Sin(at / r * 1.3f + i * 2)), i / 7f)).Append((Disc(x, y - r * .2f, r * .9f), 0)),
        "aurora" => Enumerable.Range(0, 6).Select(i => (Below(at => Plan.Horizon * (.25f + i * .14f) - r * (.5f + .5f * MathF.Sin(at / r * .9f + i * .8f)) * (1.5f - i * .18f)), .9f - i * .17f)),
        "scales" => Scales(x, y, r).Append((Disc(x, y, r * .95f), 0)),
        "trunks" => Enumerable.Range(1, 4).Select(i => (Around(Oval(x, y, r * (.3f + i * .8f), r * (1.2f + i * 1.1f))), i / 7f)).Concat(Trunks(random, x, r)),
        _ => throw new ArgumentException($"No sky is called {land.Heaven}"),
    };

    static SKPath Ray(float x, float y, int index)
    {
        const float far = 3000;
        var ((sin1, cos1), (sin2, cos2)) = (MathF.SinCos((index + .25f) / 18 * Turn), MathF.SinCos((index + .74f) / 18 * Turn));
        return Trace($"M{x} {y}L{x + far * cos1} {y + far * sin1}L{x + far * cos2} {y + far * sin2}Z");
    }

    IEnumerable<(SKPath, float)> Scales(float x, float y, float r)
    {
        for (var row = 0; row < 9; row++)
            for (var i = -1; i < Plan.Window.Width / r + 2; i++)
            {
                var at = new SKPoint((i + row % 2 * .5f) * r, row * r * .42f + r * .4f);
                var away = Math.Min(1, SKPoint.Distance(at, new(x, y)) / r * .24f);
                for (var n = 0; n < 3; n++)
                    yield return (Disc(at.X, at.Y, r * (.5f - n * .14f)), Math.Max(0, away - n * .1f));
            }
    }

    IEnumerable<(SKPath, float)> Trunks(Random random, float x, float r)
    {
        var horizon = Plan.Horizon;
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 9; i++)
            {
                var (at, w) = (Plan.Window.Width * (i + random.NextSingle()) / 9, r * (.07f + row * .05f) * (.7f + random.NextSingle() * .6f));
                var (side, branch) = (random.Next(2) * 2 - 1, horizon * (.3f + random.NextSingle() * .4f));
                if (MathF.Abs(at - x) < r * (.5f + row * .5f))
                    continue;
                yield return (Join(
                    Trace($"M{at - w} {horizon + 60}Q{at - w * .5f} {horizon * .5f} {at - w * .5f} -40H{at + w * .5f}Q{at + w * .5f} {horizon * .5f} {at + w} {horizon + 60}Z"),
                    Trace($"M{at} {branch + w * 2}Q{at + side * w * 3} {branch - w} {at + side * w * 4} {branch - w * 7}Q{at + side * w * 1.6f} {branch - w * 2} {at} {branch - w}Z")), .3f + row * .22f);
            }
    }

    /// <summary>The land's own trees far away, open where the way ends.</summary>
    void PaintWoods(SKCanvas canvas, Random random, float x, float r)
    {
        for (var row = 0; row < 2; row++)
            for (var at = -r * .2f; at < Plan.Window.Width + r * .2f; at += r * (.2f + random.NextSingle() * .16f))
            {
                var tree = trees[random.Next(trees.Length)];
                if (MathF.Abs(at - x) < r * (1.3f - row * .3f))
                    continue;
                var haze = Sky.At(.55f).Toward(land.Ground[0].Toward(land.Ground[1], .5f), .35f + row * .4f);
                canvas.Save();
                canvas.Translate(at, Plan.Horizon + 6 + row * 8);
                canvas.Scale(r * (.007f - row * .0016f) * (.8f + random.NextSingle() * .4f));
                foreach (var cut in tree)
                    if (cut.Fold < 2)
                        canvas.Fill(cut.Path, haze);
                canvas.Restore();
            }
    }
}
