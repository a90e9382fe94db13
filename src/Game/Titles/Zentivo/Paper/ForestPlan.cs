using System.Runtime.CompilerServices;
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>
/// Where things stand in a forest: a winding way, trees in the order in which they grow, from the light towards the eye, places to dig, and what lies about.
/// Everything shrinks until nothing is in another's way.
/// </summary>
sealed class ForestPlan
{
    public const int Digs = 4;
    const float LargestTree = .44f, Smaller = .96f, DigHalf = .55f;
    const int Attempts = 12000, AttemptsBetweenChecks = 40;

    const int PointsOfWay = 81;

    readonly SKPoint[] way = new SKPoint[PointsOfWay];

    /// <summary>Of the way, at each of its points.</summary>
    readonly float[] breadths = new float[PointsOfWay];
    readonly Spot[] all;

    public SKSize Window { get; }

    /// <summary>The part of the window that nothing else covers.</summary>
    public SKRect Safe { get; }

    public float Horizon { get; }

    /// <summary>Of a tree in the middle distance.</summary>
    public float Size { get; private set; }

    public Spot[] Trees { get; }
    public Spot[] DigSpots { get; }
    public Spot[] Finds { get; }

    public IReadOnlyList<Spot> All => all;

    /// <summary>Where the way ends, far away.</summary>
    public SKPoint WayEnd => way[0];

    /// <param name="trees">Half their widths, as parts of their heights.</param>
    public ForestPlan(int seed, float[] trees, int finds, SKSize window, SKRect safe)
    {
        var random = new Random(seed);
        (Window, Safe) = (window, safe);
        Horizon = safe.Top + safe.Height * (.17f + random.NextSingle() * .13f);
        Wind(random);
        all = [.. trees.Select((half, i) => new Spot(SpotRole.Tree, i, half)), .. Enumerable.Range(0, Digs + finds).Select(i => new Spot(i < Digs ? SpotRole.Dig : SpotRole.Find, i, DigHalf))];
        for (Size = safe.Height * LargestTree; !Settle(random);)
            Size *= Smaller;
        Trees = [.. all.Where(spot => spot.Role == SpotRole.Tree)];
        DigSpots = [.. all.Where(spot => spot.Role == SpotRole.Dig)];
        Finds = [.. all.Where(spot => spot.Role == SpotRole.Find).OrderBy(spot => spot.Y)];
    }

    /// <summary>What is near is larger, most of all in a tall window.</summary>
    public float Near(float y) => .5f + (Safe.Height > Safe.Width * .9f ? .86f : .56f) * (y - Horizon) / (Safe.Bottom - Horizon);

    /// <summary>Of the way.</summary>
    public float Breadth(float y) => Safe.Height * .064f * MathF.Pow(Math.Max(0, y - Horizon + 30) / (Safe.Bottom - Horizon), .8f);

    /// <summary>The middle of the way at this height.</summary>
    public SKPoint On(float y)
    {
        var along = Math.Clamp((y - way[0].Y) / (way[^1].Y - way[0].Y) * (way.Length - 1), 0, way.Length - 1.01f);
        var (a, b) = (way[(int)along], way[(int)along + 1]);
        return new(a.X + (b.X - a.X) * (along % 1), y);
    }

    void Wind(Random random)
    {
        var (bends, phase, swing) = (.6f + random.NextSingle() * 1.3f, random.Next(2) * .5f + random.NextSingle() * .12f, Safe.Height * (.08f + random.NextSingle() * .1f));
        var (from, to) = (Safe.MidX + Safe.Width * (random.NextSingle() - .5f) * .44f, Safe.MidX + Safe.Width * (random.NextSingle() - .5f) * .4f);
        for (var i = 0; i < way.Length; i++)
        {
            var along = i / (way.Length - 1f);
            var aside = swing * MathF.Min(1.1f, along * 2.4f) * MathF.Sin((phase + bends * MathF.Pow(along, .8f)) * Turn);
            way[i] = new(from + (to - from) * along + aside, Horizon - 6 + (Window.Height + 40 - Horizon) * along);
            breadths[i] = Breadth(way[i].Y);
        }
    }

    /// <summary>Moves whatever is in another's way until nothing is; false if there is no room at this size.</summary>
    bool Settle(Random random)
    {
        foreach (var spot in all)
            if (spot.Size == 0)
                Throw(spot, random, isFar: true);
            else
                spot.Put(spot.X, spot.Y, Size * Near(spot.Y), Safe);
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var one = all[random.Next(all.Length)];
            var trouble = Trouble(one);
            if (trouble == 0)
            {
                if (attempt % AttemptsBetweenChecks == 0 && Array.TrueForAll(all, spot => Trouble(spot) == 0))
                    return true;
                continue;
            }
            var (x, y, size) = (one.X, one.Y, Size * Near(one.Y));
            Throw(one, random, isFar: attempt % 3 == 0);
            // At first also what is a little worse is tried.
            var patience = Size * Size * .02f * MathF.Pow(1 - attempt / (float)Attempts, 2) + 1e-6f;
            if (MathF.Exp((trouble - Trouble(one)) / patience) < random.NextSingle())
                one.Put(x, y, size, Safe);
        }
        return false;
    }

    /// <summary>A tree keeps to its own stretch of the way, so that the forest grows towards the eye.</summary>
    void Throw(Spot spot, Random random, bool isFar)
    {
        var (first, last) = spot.Role == SpotRole.Tree ? (Down((spot.Order - .8f) / TreeCount), Down((spot.Order + 1.8f) / TreeCount)) : (Down(0), Down(1));
        var y = isFar ? first + (last - first) * random.NextSingle() : Math.Clamp(spot.Y + random.Next(-30, 31), first, last);
        spot.Put(isFar ? Safe.Left + Safe.Width * random.NextSingle() : spot.X + random.Next(-50, 51), y, Size * Near(y), Safe);

        float Down(float part) => Horizon + 26 + (Safe.Bottom - Horizon - 26) * MathF.Pow(Math.Clamp(part, 0, 1), 1.1f);
    }

    int TreeCount => field != 0 ? field : field = all.Count(spot => spot.Role == SpotRole.Tree);

    /// <summary>Asked ten thousand times: compiled ahead of time, each side of each rectangle would be a call.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float Trouble(Spot spot)
    {
        var sum = spot.Y - spot.Size < Safe.Top ? 1e5f : 0;
        foreach (var other in all)
            if (other != spot)
                sum += Between(spot, other);
        var (top, bottom) = (spot.Body.Top - 8, spot.Foot.Bottom + 8);
        for (var i = 0; i < way.Length; i += 2)
        {
            var (x, y) = (way[i].X, way[i].Y);
            if (y < top || y > bottom)
                continue;
            var breadth = breadths[i];
            sum += Shared(spot.Foot, Band(.5f)) * 2 + Shared(spot.Body, Band(spot.Role == SpotRole.Tree ? .25f : .5f));

            SKRect Band(float wide) => new(x - breadth * wide, y - 8, x + breadth * wide, y + 8);
        }
        var view = new SKRect(WayEnd.X - Safe.Height * .1f, Horizon - Safe.Height * .2f, WayEnd.X + Safe.Height * .1f, Horizon);
        return sum + Shared(spot.Body, view) * .5f;
    }

    /// <summary>Trees may stand before each other a little, but never on another's foot.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float Between(Spot a, Spot b)
    {
        var (front, back) = a.Y > b.Y ? (a, b) : (b, a);
        var (feet, hidden, both) = (Shared(a.Foot, b.Foot), Shared(front.Body, back.Foot), Shared(a.Body, b.Body));
        if (a.Role == SpotRole.Dig && b.Role == SpotRole.Dig)
            return Shared(a.Reach, b.Reach);
        return feet + (a.Role == SpotRole.Tree && b.Role == SpotRole.Tree
            ? Math.Max(0, hidden - (front.Order < back.Order ? 0 : Area(back.Foot) * .6f)) + Math.Max(0, both - Area(back.Body) * .3f)
            : hidden + both);
    }

    static float Area(SKRect area) => area.Width * area.Height;

    static float Shared(SKRect a, SKRect b) =>
        Math.Max(0, Math.Min(a.Right, b.Right) - Math.Max(a.Left, b.Left)) * Math.Max(0, Math.Min(a.Bottom, b.Bottom) - Math.Max(a.Top, b.Top));
}
