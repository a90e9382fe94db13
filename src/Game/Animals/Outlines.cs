/*
 * Turns centre lines, radii and sizes into closed Skia paths for the pen to fill. Tube samples a
 * line and hands one loop of points to Smooth, which rounds it; Furry walks along a finished
 * outline and builds a new one of locks or spikes. No state is kept between calls, and a returned
 * path belongs to the caller, until Pen.Fill takes it and disposes it.
 */
using SkiaSharp;

namespace Animals;

/// <summary>The outlines that pets are made of. Paths are in SVG's notation, y down.</summary>
static class Outlines
{
    /// <summary>A soft roll along a line: bodies, tails, legs, coils.</summary>
    /// <param name="girth">Its radii from the line's beginning to its end.</param>
    public static SKPath Tube(string line, params float[] girth)
    {
        // The 29 samples give two points each and the round ends 31 more: 89 points, whatever the
        // line's length.
        const int steps = 28, cap = 8;
        using var path = SKPath.ParseSvgPathData(line);
        using var measure = new SKPathMeasure(path);
        var length = measure.Length;
        List<SKPoint> left = [], right = [];
        for (var i = 0; i <= steps; i++)
        {
            var at = i / (float)steps;
            measure.GetPositionAndTangent(length * at, out var middle, out var ahead);
            var radius = At(girth, at);
            // How fast it widens turns the point where the outline touches the circle.
            var slope = Math.Clamp((At(girth, at + 0.01f) - At(girth, at - 0.01f)) / (0.02f * length), -0.9f, 0.9f);
            var heading = MathF.Atan2(ahead.Y, ahead.X);
            // An even girth has slope 0 and touches at a quarter turn; where the tube widens, the
            // angle grows and both points move back. The clamp to 0.9 keeps Acos within its
            // domain.
            var side = MathF.Acos(-slope);
            if (i == 0)
                for (var j = cap; j > 0; j--)
                    left.Add(On(middle, radius, heading + side + (MathF.PI - side) * j / cap));
            left.Add(On(middle, radius, heading + side));
            right.Add(On(middle, radius, heading - side));
            if (i == steps)
                for (var j = 1; j < cap * 2; j++)
                    left.Add(On(middle, radius, heading + side - side * j / cap));
            if (i == 0)
                right.InsertRange(0, Enumerable.Range(0, cap).Select(j => On(middle, radius, heading - side - (MathF.PI - side) * (cap - j) / cap)));
        }
        // One row runs forwards and round the front end, so the other must run backwards to close
        // the loop. Both hold the rear tip, so Smooth starts exactly there.
        right.Reverse();
        return Smooth([.. left, .. right]);
    }

    public static SKPath Oval(float x, float y, float rx, float ry)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - rx, y - ry, x + rx, y + ry));
        return path.Detach();
    }

    /// <summary>A head around the origin.</summary>
    /// <param name="cheeks">How far below its middle it is widest.</param>
    public static SKPath Head(float w, float h, float cheeks) => SKPath.ParseSvgPathData(FormattableString.Invariant(
        $"M0{-h}C{w * 0.6f} {-h} {w} {cheeks - h * 0.6f} {w} {cheeks}C{w} {cheeks + (h - cheeks) * 0.66f} {w * 0.56f} {h} 0 {h}C{-w * 0.56f} {h} {-w} {cheeks + (h - cheeks) * 0.66f} {-w} {cheeks}C{-w} {cheeks - h * 0.6f} {-w * 0.6f} {-h} 0 {-h}Z"));

    /// <summary>Gives an outline locks, as wool has them.</summary>
    /// <param name="sharp">Or spikes, which all point backwards.</param>
    public static SKPath Furry(SKPath area, float width, float depth, bool sharp = false)
    {
        using var measure = new SKPathMeasure(area);
        // Rounded down, then spread evenly: a length of 300 at width 26 gives 11 locks of about
        // 27.3.
        var count = Math.Max(5, (int)(measure.Length / width));
        var middle = new SKPoint(area.Bounds.MidX, area.Bounds.MidY);
        using var path = new SKPathBuilder();
        for (var i = 0; i <= count; i++)
        {
            var (gap, tip) = (On(i), On(i - 0.5f));
            var away = new SKPoint(tip.X - middle.X, tip.Y - middle.Y);
            var reach = depth / away.Length;
            // Pushes the tip outwards by depth, then spikes back to the left and locks down. A
            // curve gets only halfway to its control point, which is why QuadTo below adds the
            // outward push again.
            tip += new SKPoint(away.X * reach - (sharp ? depth * 0.7f : 0), away.Y * reach + depth * (sharp ? -0.1f : 0.35f));
            if (i == 0)
                path.MoveTo(gap);
            else if (sharp)
            {
                path.LineTo(tip);
                path.LineTo(gap);
            }
            else
                path.QuadTo(tip + new SKPoint(away.X * reach, away.Y * reach), gap);
        }
        path.Close();
        return path.Detach();

        SKPoint On(float i)
        {
            // Wraps around: the tip before gap 0 lies at count - 0.5, and gap count is gap 0
            // again.
            measure.GetPosition(measure.Length * ((i + count) % count) / count, out var point);
            return point;
        }
    }

    static float At(float[] values, float at)
    {
        var place = Math.Clamp(at, 0, 1) * (values.Length - 1);
        // A single radius serves as both neighbours and stays constant; an empty array fails here.
        var i = Math.Min((int)place, Math.Max(0, values.Length - 2));
        var (t, a, b) = (place - i, values[i], values[Math.Min(i + 1, values.Length - 1)]);
        var (before, after) = (values[Math.Max(i - 1, 0)], values[Math.Min(i + 2, values.Length - 1)]);
        // A Catmull-Rom curve through the radii: 10, 20, 30 at 0.75 gives 25.625. The floor of 0.5
        // catches curves that dip too low.
        return Math.Max(0.5f, a + 0.5f * t * (b - before + t * (2 * before - 5 * a + 4 * b - after + t * (3 * (a - b) + after - before))));
    }

    static SKPoint On(SKPoint middle, float radius, float angle) => new(middle.X + radius * MathF.Cos(angle), middle.Y + radius * MathF.Sin(angle));

    static SKPath Smooth(SKPoint[] points)
    {
        using var path = new SKPathBuilder();
        // The points only steer the curve, which passes through the midpoints between them and so
        // has no corners there.
        path.MoveTo(Half(points[^1], points[0]));
        for (var i = 0; i < points.Length; i++)
            path.QuadTo(points[i], Half(points[i], points[(i + 1) % points.Length]));
        path.Close();
        return path.Detach();
    }

    static SKPoint Half(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
