/*
 * Turns a simple TrueType glyph into a path and a path back into a glyph. Read unpacks contour
 * ends, flags and coordinates and has Trace draw each contour; Write gets whole-numbered points
 * from Contours and packs them. ReadLengths and AddLength mirror each other, so a change to the
 * flag bits of one needs the same in the other. The caller must keep out empty glyphs and composed
 * ones, whose contour count is negative.
 */
using SkiaSharp;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Content.Art;

/// <summary>A simple glyph of a font file, as a path in font units.</summary>
static class GlyphOutline
{
    const int HeaderSize = 10;
    const byte OnCurve = 1, Repeated = 8;

    readonly record struct Point(int X, int Y, bool IsOnCurve);

    public static SKPath Read(ReadOnlySpan<byte> glyph)
    {
        var ends = new int[ReadInt16BigEndian(glyph)];
        // The file stores each contour's last point; one more makes it the open end of a range.
        // Stored 3 and 7 become 4 and 8, for the points 0..4 and 4..8.
        for (var i = 0; i < ends.Length; i++)
            ends[i] = ReadUInt16BigEndian(glyph[(HeaderSize + i * 2)..]) + 1;
        var rest = glyph[(HeaderSize + ends.Length * 2)..];
        // Skips the hinting instructions together with the two bytes that hold their length.
        rest = rest[(2 + ReadUInt16BigEndian(rest))..];

        var flags = new List<byte>();
        while (flags.Count < ends[^1])
        {
            // The byte after such a flag counts the further copies: 9 followed by 3 stands for
            // four points with flag 9.
            var isRepeated = (rest[0] & Repeated) != 0;
            flags.AddRange(Enumerable.Repeat(rest[0], isRepeated ? 1 + rest[1] : 1));
            rest = rest[(isRepeated ? 2 : 1)..];
        }
        // All x lie before all y and each call moves rest onwards, so the two can't change places.
        var xs = ReadLengths(flags, 1, ref rest);
        var ys = ReadLengths(flags, 2, ref rest);
        var points = flags.Select((flag, i) => new Point(xs[i], ys[i], (flag & OnCurve) != 0)).ToArray();

        using var path = new SKPathBuilder();
        var start = 0;
        foreach (var end in ends)
        {
            Trace(points[start..end], path);
            start = end;
        }
        return path.Detach();
    }

    /// <param name="original">Its extent and hence its side bearings stay.</param>
    public static byte[] Write(SKPath path, ReadOnlySpan<byte> original, out int points, out int contours)
    {
        var drawn = Contours(path);
        (points, contours) = (drawn.Sum(contour => contour.Count), drawn.Count);
        var bytes = new List<byte>();
        AddShort(bytes, drawn.Count);
        bytes.AddRange(original[2..HeaderSize]);
        // Starts at -1 because the index of the last point is stored: contours of 4 and 3 points
        // give 3 and 6.
        var end = -1;
        foreach (var contour in drawn)
            AddShort(bytes, end += contour.Count);
        // No instructions: the old ones refer to points by number, and the new outline has other
        // points.
        AddShort(bytes, 0);

        var (flags, xs, ys) = (new List<byte>(), new List<byte>(), new List<byte>());
        // Each point is stored as the step from the one before, across contours too; the first
        // counts from 0, 0.
        var last = default(Point);
        foreach (var point in drawn.SelectMany(contour => contour))
        {
            flags.Add((byte)((point.IsOnCurve ? OnCurve : 0) | AddLength(xs, point.X - last.X, 1) | AddLength(ys, point.Y - last.Y, 2)));
            last = point;
        }
        return [.. bytes, .. flags, .. xs, .. ys];
    }

    /// <summary>A length takes one byte, two, or none where it is 0: two bits of the point's flag say so.</summary>
    static int AddLength(List<byte> bytes, int length, int axis)
    {
        // For x the bits are 2 and 16, for y 4 and 32. An x step of 5 stores one byte and gives
        // 18, -5 gives 2, and 300 stores two bytes and gives 0.
        var (isShort, sign) = (1 << axis, 8 << axis);
        if (length == 0)
            return sign;
        if (Math.Abs(length) > byte.MaxValue)
        {
            AddShort(bytes, length);
            return 0;
        }
        bytes.Add((byte)Math.Abs(length));
        return length > 0 ? isShort | sign : isShort;
    }

    /// <summary>
    /// Adds the steps up to places. The second bit has two meanings: with a one-byte step it stands
    /// for plus, without one it says that the place stays and no byte follows.
    /// </summary>
    static int[] ReadLengths(List<byte> flags, int axis, ref ReadOnlySpan<byte> rest)
    {
        var (isShort, sign) = (1 << axis, 8 << axis);
        var places = new int[flags.Count];
        var at = 0;
        for (var i = 0; i < places.Length; i++)
        {
            var hasSign = (flags[i] & sign) != 0;
            if ((flags[i] & isShort) != 0)
            {
                at += hasSign ? rest[0] : -rest[0];
                rest = rest[1..];
            }
            else if (!hasSign)
            {
                at += ReadInt16BigEndian(rest);
                rest = rest[2..];
            }
            places[i] = at;
        }
        return places;
    }

    /// <summary>
    /// High byte first; a negative value comes out as its two's complement.
    /// </summary>
    static void AddShort(List<byte> bytes, int value) => bytes.AddRange([(byte)(value >> 8), (byte)value]);

    /// <summary>Between two points off the curve lies one on it that isn't stored.</summary>
    static void Trace(Point[] points, SKPathBuilder path)
    {
        // Without a point on the curve, first is -1: the path starts midway between the last point
        // and the first, and the loop's first step lands on index 0. Otherwise the loop begins
        // behind the starting point and ends on it.
        var first = Array.FindIndex(points, point => point.IsOnCurve);
        var start = first < 0 ? Middle(points[0], points[^1]) : At(points[first]);
        path.MoveTo(start);
        for (var i = 1; i <= points.Length; i++)
        {
            var (point, next) = (points[(first + i) % points.Length], points[(first + i + 1) % points.Length]);
            if (point.IsOnCurve)
                path.LineTo(At(point));
            else
                path.QuadTo(At(point), i == points.Length ? start : next.IsOnCurve ? At(next) : Middle(point, next));
        }
        path.Close();
    }

    static SKPoint At(Point point) => new(point.X, point.Y);
    static SKPoint Middle(Point a, Point b) => new((a.X + b.X) / 2f, (a.Y + b.Y) / 2f);

    /// <summary>
    /// Gives each contour's points, rounded to font units. Cubic and conic pieces can't be stored
    /// and throw.
    /// </summary>
    static List<List<Point>> Contours(SKPath path)
    {
        var contours = new List<List<Point>>();
        using var iterator = path.CreateRawIterator();
        var points = new SKPoint[4];
        for (var verb = iterator.Next(points); verb != SKPathVerb.Done; verb = iterator.Next(points))
            switch (verb)
            {
                case SKPathVerb.Move:
                    contours.Add([Round(points[0], true)]);
                    break;
                case SKPathVerb.Line:
                    // The first entry repeats the place where the piece starts, which is already
                    // in the list.
                    contours[^1].Add(Round(points[1], true));
                    break;
                case SKPathVerb.Quad:
                    contours[^1].AddRange([Round(points[1], false), Round(points[2], true)]);
                    break;
                case SKPathVerb.Close:
                    break;
                default:
                    throw new ContentException($"A glyph's outline has a {verb}, which the font format doesn't know");
            }
        // A contour closes by itself in the format, so a last point equal to the first would be
        // double. What then has fewer than three points encloses nothing and goes.
        foreach (var contour in contours)
            if (contour.Count > 1 && contour[^1] == contour[0])
                contour.RemoveAt(contour.Count - 1);
        contours.RemoveAll(contour => contour.Count < 3);
        return contours;
    }

    /// <summary>
    /// Halves go to the even number: 2.5 becomes 2, and 3.5 becomes 4.
    /// </summary>
    static Point Round(SKPoint point, bool isOnCurve) => new((int)MathF.Round(point.X), (int)MathF.Round(point.Y), isOnCurve);
}
