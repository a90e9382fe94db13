using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A leaning coconut palm, one unit tall, standing on the origin.</summary>
static class Palm
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, float lean, float fineness = 1, float length = .3f)
    {
        var top = new Vector2(lean, .74f + .06f * random.NextSingle());
        PaintTrunk(canvas, foliage, top);

        const int fronds = 10;
        foreach (var frond in Enumerable.Range(0, fronds).OrderBy(frond => MathF.Abs(frond - (fronds - 1) / 2f)).Reverse())
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (frond + .5f + random.Spread(.4f)) / fronds * 1.3f - .47f);
            PaintFrond(canvas, foliage, random, top, new(cos, sin), length * (.85f + .3f * random.NextSingle()), fineness);
        }

        using var nut = Brush.Fill(foliage.Bark.Ink());
        for (var count = 0; count < 4; count++)
            canvas.DrawCircle(top.X + random.Spread(.03f), -top.Y + .02f + random.Spread(.012f), .014f, nut);
    }

    static void PaintTrunk(SKCanvas canvas, Foliage foliage, Vector2 top)
    {
        const int rings = 44;
        var lit = Vector3.Lerp(foliage.Bark, foliage.Lit, .4f);
        using var bark = Brush.Line(foliage.Bark.Ink(), .02f);
        using var light = Brush.Line(lit.Ink(), .008f);
        bark.StrokeCap = light.StrokeCap = SKStrokeCap.Butt;
        for (var ring = 0; ring < rings; ring++)
        {
            var (part, next) = (ring / (float)rings, (ring + 1.15f) / rings);
            var (from, to) = (new SKPoint(top.X * part * part, -top.Y * part), new SKPoint(top.X * next * next, -top.Y * next));
            bark.StrokeWidth = .03f - .013f * part + .02f * MathF.Pow(1 - part, 8) + (ring % 2) * .0015f;
            light.StrokeWidth = bark.StrokeWidth * (.3f + .1f * (ring % 2));
            var side = bark.StrokeWidth * .28f * MathF.Sign(foliage.Sun.X);
            canvas.DrawLine(from, to, bark);
            canvas.DrawLine(from.X + side, from.Y, to.X + side, to.Y, light);
        }
    }

    static void PaintFrond(SKCanvas canvas, Foliage foliage, Random random, Vector2 root, Vector2 way, float length, float fineness)
    {
        using var brush = Brush.Line(SKColors.Black, .005f);
        var leaflets = (int)(30 * fineness);
        var before = root;
        for (var leaflet = 1; leaflet <= leaflets; leaflet++)
        {
            var part = leaflet / (float)leaflets;
            var spine = root + way * length * part - new Vector2(0, length * part * part * .55f);
            var along = Vector2.Normalize(spine - before);
            var blade = length * .27f * MathF.Sin(MathF.PI * (.15f + .8f * part)) * (.8f + .4f * random.NextSingle());
            for (var side = -1; side <= 1; side += 2)
            {
                var across = new Vector2(-along.Y, along.X) * side;
                var tip = spine + (along * .75f + across * .55f) * blade - new Vector2(0, blade * .3f);
                brush.StrokeWidth = .0062f / MathF.Sqrt(fineness);
                brush.Color = foliage.Facing(new Vector2(way.X * .5f, way.Y * .5f) + across * .35f, random.Spread(.12f));
                canvas.DrawLine(spine.X, -spine.Y, tip.X, -tip.Y, brush);
            }
            before = spine;
        }
    }
}
