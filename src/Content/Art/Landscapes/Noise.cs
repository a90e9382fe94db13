namespace Content.Art;

/// <summary>Smooth randomness in the plane: the same place always gives the same value.</summary>
static class Noise
{
    /// <summary>One layer of hills and hollows, one unit wide, from -1 to 1.</summary>
    public static float At(float x, float y, int seed = 0)
    {
        var (left, top) = (MathF.Floor(x), MathF.Floor(y));
        var (column, row) = ((int)left, (int)top);
        var (u, v) = (x - left, y - top);
        var (blendU, blendV) = (Ease(u), Ease(v));
        var upper = Lerp(Slope(column, row, seed, u, v), Slope(column + 1, row, seed, u - 1, v), blendU);
        var lower = Lerp(Slope(column, row + 1, seed, u, v - 1), Slope(column + 1, row + 1, seed, u - 1, v - 1), blendU);
        return Lerp(upper, lower, blendV) * 1.5f;
    }

    /// <summary>Layers of ever finer hills: soft, natural unevenness, about -1 to 1.</summary>
    public static float Rough(float x, float y, int layers, int seed = 0)
    {
        var (sum, size) = (0f, .5f);
        for (var layer = 0; layer < layers; layer++)
        {
            sum += At(x, y, seed + layer) * size;
            size *= .5f;
            (x, y) = (x * 1.6f + y * 1.2f, y * 1.6f - x * 1.2f);
        }
        return sum;
    }

    /// <summary>Sharp crests with spurs that run down from them, about 0 to 1.</summary>
    public static float Ridged(float x, float y, int layers, int seed = 0)
    {
        var (sum, size, weight) = (0f, .5f, 1f);
        for (var layer = 0; layer < layers; layer++)
        {
            var crest = 1 - MathF.Abs(At(x, y, seed + layer));
            crest *= crest * weight;
            sum += crest * size;
            weight = Math.Clamp(crest * 1.6f, 0, 1);
            size *= .5f;
            (x, y) = (x * 1.6f + y * 1.2f, y * 1.6f - x * 1.2f);
        }
        return sum;
    }

    /// <summary>An even random value from 0 to 1 for a whole-numbered place.</summary>
    public static float Pick(int x, int y, int seed = 0) => (Hash(x, y, seed) >> 8) * (1f / (1 << 24));

    static float Slope(int column, int row, int seed, float x, float y)
    {
        var hash = Hash(column, row, seed);
        var (u, v) = ((hash & 4) == 0 ? x : y, (hash & 4) == 0 ? y : x);
        return ((hash & 1) == 0 ? u : -u) + ((hash & 2) == 0 ? v : -v) * .5f;
    }

    static uint Hash(int x, int y, int seed)
    {
        var hash = (uint)x * 0x9E3779B1u ^ (uint)y * 0x85EBCA77u ^ (uint)seed * 0xC2B2AE3Du;
        hash = (hash ^ hash >> 15) * 0x2C1B3C6Du;
        hash = (hash ^ hash >> 12) * 0x297A2D39u;
        return hash ^ hash >> 15;
    }

    static float Ease(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static float Lerp(float from, float to, float part) => from + (to - from) * part;
}
