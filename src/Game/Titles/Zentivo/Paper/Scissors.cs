using SkiaSharp;

namespace Zentivo;

/// <summary>The shapes that all paper pictures are cut from.</summary>
static class Scissors
{
    public const float Turn = MathF.PI * 2;

    public static SKPath Trace(FormattableString outline) => SKPath.ParseSvgPathData(FormattableString.Invariant(outline));

    public static SKPath Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static SKPath Oval(float x, float y, float across, float down)
    {
        using var oval = new SKPathBuilder();
        oval.AddOval(new(x - across, y - down, x + across, y + down));
        return oval.Detach();
    }

    public static SKPath Leaf(float x, float y, float degrees, float length, float width)
    {
        var leaf = Trace($"M0 0C{width} {-length * .3f} {width * .8f} {-length * .75f} 0 {-length}C{-width * .8f} {-length * .75f} {-width} {-length * .3f} 0 0Z");
        leaf.Transform(SKMatrix.CreateRotationDegrees(degrees).PostConcat(SKMatrix.CreateTranslation(x, y)));
        return leaf;
    }

    /// <summary>A stem with small leaves on both sides that bends over.</summary>
    public static SKPath Fern(float x, float y, float degrees, float length, float thick)
    {
        const int pairs = 15;
        var (fern, lean) = (new SKPathBuilder(), degrees < 0 ? -1 : 1);
        for (var i = 0; i < pairs; i++)
        {
            var along = i / (float)pairs;
            var size = length * .3f * (1 - along * .86f);
            var way = degrees + along * along * 42 * lean;
            fern.AddPath(Leaf(x, y, way - 62, size, size * thick));
            fern.AddPath(Leaf(x, y, way + 62, size, size * thick));
            fern.AddPath(Leaf(x, y, way, length * .13f, length * .02f));
            var (sin, cos) = MathF.SinCos(way * Turn / 360);
            (x, y) = (x + sin * length / pairs, y - cos * length / pairs);
        }
        return fern.Detach();
    }

    /// <summary>A closed line of bumps, or of points, round an oval.</summary>
    public static SKPath Cloud(float x, float y, float across, float down, int bumps, float turn = 0, float point = 0)
    {
        using var cloud = new SKPathBuilder();
        cloud.MoveTo(At(0));
        for (var i = 1; i <= bumps; i++)
            if (point > 0)
            {
                cloud.QuadTo(At(i - .55f), At(i - .5f, 1 + point));
                cloud.QuadTo(At(i - .45f), At(i));
            }
            else
            {
                var radius = SKPoint.Distance(At(i - 1), At(i)) * .54f;
                cloud.ArcTo(radius, radius, 0, SKPathArcSize.Small, SKPathDirection.Clockwise, At(i).X, At(i).Y);
            }
        cloud.Close();
        return cloud.Detach();

        SKPoint At(float bump, float far = 1)
        {
            var (sin, cos) = MathF.SinCos((bump / bumps + turn) * Turn);
            return new(x + across * far * cos, y + down * far * sin);
        }
    }

    /// <summary>A palm leaf: smooth above, toothed below, hanging over to the side.</summary>
    public static SKPath Frond(float x, float y, float dx, float dy, float width, int teeth = 7)
    {
        const int steps = 8;
        using var frond = new SKPathBuilder();
        frond.MoveTo(x, y);
        for (var i = 1; i <= steps; i++)
        {
            var above = Spine(i / (float)steps);
            frond.LineTo(above.X, above.Y - width * .25f * MathF.Sin(i / (float)steps * MathF.PI));
        }
        for (var i = teeth - 1; i >= 0; i--)
        {
            var (deep, near) = (Spine((i + .75f) / teeth), Spine((i + .1f) / teeth));
            var tooth = width * MathF.Sin((i + 1f) / (teeth + 1) * MathF.PI * .9f + .2f);
            frond.LineTo(deep.X + dx * .02f, deep.Y + tooth);
            frond.LineTo(near.X, near.Y + tooth * .28f);
        }
        frond.Close();
        return frond.Detach();

        SKPoint Spine(float along) => new(x + dx * along, y + dy * along - MathF.Sin(along * MathF.PI * .8f) * MathF.Abs(dx) * .42f);
    }

    public static SKPath Join(params IEnumerable<SKPath> parts)
    {
        using var builder = new SKPath.OpBuilder();
        foreach (var part in parts)
            builder.Add(part, SKPathOp.Union);
        var joined = new SKPath();
        builder.Resolve(joined);
        return joined;
    }
}
