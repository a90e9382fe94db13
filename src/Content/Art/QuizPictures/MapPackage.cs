/*
 * Turns the regions of a TopoJSON map into painters of their outlines. The constructor decodes all
 * arcs once and indexes one layer's regions by name. Load joins a region's arcs into rings, drops
 * tiny and remote parts, evens out the proportions and fits the rest into the icon box. Nothing
 * changes the fields afterwards, so several threads may load at once.
 */
using System.Text.Json;
using SkiaSharp;

namespace Content.Art;

/// <summary>An installed map. It keeps outlines as chains of arcs, each shared by the regions on both sides of it.</summary>
sealed class MapPackage
{
    /// <summary>
    /// The margin is in units of the icon box, the smallest part a share of the main part's area,
    /// and the farthest a share of its extent.
    /// </summary>
    const float Margin = 2, SmallestPart = 1 / 300f, FarthestPart = 0.3f;

    readonly Dictionary<string, JsonElement> regions;
    readonly SKPoint[][] arcs;

    public MapPackage(string file, string layer)
    {
        var map = JsonElement.Parse(File.ReadAllBytes(file));
        var (scale, origin) = (Pair(map.GetProperty("transform").GetProperty("scale")), Pair(map.GetProperty("transform").GetProperty("translate")));
        arcs = [.. map.GetProperty("arcs").EnumerateArray().Select(steps => Trace(steps, scale, origin))];
        // Of regions with the same name the first counts; without DistinctBy the second would make
        // ToDictionary throw.
        regions = map.GetProperty("objects").GetProperty(layer).GetProperty("geometries").EnumerateArray()
            .DistinctBy(Name).ToDictionary(Name);

        static string Name(JsonElement region) => region.GetProperty("properties").GetProperty("name").GetString()!;
    }

    /// <summary>The region's outline, as large as the icon box.</summary>
    public Action<SKCanvas> Load(string name)
    {
        if (!regions.TryGetValue(name, out var region))
            throw new ContentException($"the map has no outline of {name}");
        var rings = region.GetProperty("arcs").EnumerateArray();
        // A Polygon lists its rings, any other type is read as a list of polygons. Only the first
        // ring of each is taken, the outer one, so holes are filled. Sorting puts the largest part
        // first, as the main one.
        var parts = (region.GetProperty("type").GetString() == "Polygon" ? [rings.First()] : rings.Select(polygon => polygon[0])).Select(Ring).OrderByDescending(Area).ToList();
        // No islands on the other side of the world.
        var near = parts.Where(part => Area(part) > Area(parts[0]) * SmallestPart && Gap(part, parts[0]) < FarthestPart);
        // A degree of longitude shrinks with the cosine of the latitude, to half at 60 degrees, so
        // the main part's mean latitude sets the width. Y is negated below because latitude grows
        // upwards and the canvas downwards.
        var narrower = MathF.Cos(parts[0].Average(point => point.Y) * MathF.PI / 180);
        using var path = new SKPathBuilder();
        foreach (var part in near)
            path.AddPoly([.. part.Select(point => new SKPoint(point.X * narrower, -point.Y))], close: true);
        var outline = path.Detach();
        var bounds = outline.Bounds;
        var size = (IconBox.Size - 2 * Margin) / MathF.Max(bounds.Width, bounds.Height);
        // The order matters: the outline's middle goes to the origin, is scaled there and then
        // moves to the middle of the box.
        outline.Transform(SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY).PostConcat(SKMatrix.CreateScale(size, size)).PostConcat(SKMatrix.CreateTranslation(IconBox.Size / 2, IconBox.Size / 2)));
        return canvas =>
        {
            canvas.DrawPath(outline, Brush.Fill("#2F7FC1"));
            canvas.DrawPath(outline, Brush.Line("#174A75", 0.6f));
        };
    }

    /// <summary>
    /// A negative index means an arc run backwards, and ~ finds it: -1 is arc 0, -3 is arc 2.
    /// </summary>
    SKPoint[] Ring(JsonElement chain) => [.. chain.EnumerateArray().Select(index => index.GetInt32()).SelectMany(index => index < 0 ? arcs[~index].Reverse() : arcs[index])];

    static SKPoint[] Trace(JsonElement steps, SKPoint scale, SKPoint origin)
    {
        // Each step is relative to the one before, so the sums must run in order and in whole
        // numbers: [10, 5], [2, -1] give (10, 5), (12, 4) before scaling.
        var (x, y) = (0, 0);
        return [.. steps.EnumerateArray().Select(step => new SKPoint((x += step[0].GetInt32()) * scale.X + origin.X, (y += step[1].GetInt32()) * scale.Y + origin.Y))];
    }

    static SKPoint Pair(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());

    /// <summary>
    /// The shoelace formula; the first point is appended to close the ring, and Abs makes the
    /// direction irrelevant.
    /// </summary>
    static float Area(SKPoint[] ring) => MathF.Abs(ring.Zip(ring.Skip(1).Append(ring[0]), (a, b) => a.X * b.Y - b.X * a.Y).Sum()) / 2;

    /// <summary>How far a part lies from the main one, in widths of that.</summary>
    static float Gap(SKPoint[] part, SKPoint[] main)
    {
        return MathF.Max(Along(point => point.X), Along(point => point.Y));

        // Negative where the extents overlap, so the main part scores -1 against itself and stays.
        // With the main part from 0 to 10, a part that starts at 12 gives 0.2 and stays, one at 14
        // gives 0.4 and goes.
        float Along(Func<SKPoint, float> axis) =>
            MathF.Max(part.Min(axis) - main.Max(axis), main.Min(axis) - part.Max(axis)) / (main.Max(axis) - main.Min(axis));
    }
}
