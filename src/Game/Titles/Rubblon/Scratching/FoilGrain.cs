/*
 * Builds, once, a square table of small offsets that Foil.Rub adds to the distance from a stroke,
 * so that the foil tears along flakes and not along a smooth line. Break gives each pixel the hold
 * of its nearest flake, and Soften averages neighbours and turns pixels into Foil.Unit steps. Both
 * wrap around at the borders, so the square repeats without a seam.
 */
namespace Rubblon;

/// <summary>Foil breaks in flakes: each lets go a little earlier or later than its neighbours. A square that repeats.</summary>
static class FoilGrain
{
    /// <summary>
    /// Must stay a power of two, since Foil finds its place with a mask of Side - 1.
    /// </summary>
    public const int Side = 256;

    /// <summary>The most that a flake differs, in pixels.</summary>
    public const int Reach = 11;

    const int FlakeSize = 16, Flakes = Side / FlakeSize;

    /// <summary>In parts of a pixel.</summary>
    public static readonly sbyte[] Holds = Soften(Break());

    /// <summary>How firmly the nearest flake holds, for each pixel.</summary>
    static float[] Break()
    {
        // The fixed seed gives the same grain each time.
        var random = new Random(7);
        var flakes = new (float X, float Y, float Hold)[Flakes * Flakes];
        for (var i = 0; i < flakes.Length; i++)
            flakes[i] = ((i % Flakes + random.NextSingle()) * FlakeSize, (i / Flakes + random.NextSingle()) * FlakeSize, (random.NextSingle() + random.NextSingle() - 1) * Reach);
        var holds = new float[Side * Side];
        for (var i = 0; i < holds.Length; i++)
        {
            var (x, y, nearest) = (i % Side, i / Side, float.MaxValue);
            // Two squares each way are needed: the flake of the pixel's own square may be up to 22
            // pixels off, one two squares away little more than 16, but one three away is beyond
            // 32.
            for (var row = y / FlakeSize - 2; row <= y / FlakeSize + 2; row++)
                for (var column = x / FlakeSize - 2; column <= x / FlakeSize + 2; column++)
                {
                    var flake = flakes[Wrap(row, Flakes) * Flakes + Wrap(column, Flakes)];
                    // A flake taken from the opposite border is moved by a whole Side, to where
                    // the repeated square would have it.
                    var (across, down) = (flake.X + Beyond(column) - x, flake.Y + Beyond(row) - y);
                    if (across * across + down * down < nearest)
                        (nearest, holds[i]) = (across * across + down * down, flake.Hold);
                }
        }
        return holds;

        static float Beyond(int place) => place < 0 ? -Side : place >= Flakes ? Side : 0;
    }

    static sbyte[] Soften(float[] sharp)
    {
        var soft = new sbyte[sharp.Length];
        for (var i = 0; i < soft.Length; i++)
        {
            var sum = 0f;
            for (var down = -1; down <= 1; down++)
                for (var across = -1; across <= 1; across++)
                    sum += sharp[Wrap(i / Side + down, Side) * Side + Wrap(i % Side + across, Side)];
            // At most 11 * 8 = 88 either way, which fits an sbyte; a larger Reach or Unit must
            // keep within 127.
            soft[i] = (sbyte)(sum / 9 * Foil.Unit);
        }
        return soft;
    }

    static int Wrap(int place, int length) => (place + length) % length;
}
