using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rubblon;

/// <summary>
/// The pixels of the foil over a card. Each keeps how far it lies from the torn edge; a stroke lowers that to its own distance. The grain belongs to the foil and
/// not to the stroke, so the same way leaves the same track, however fast it was drawn.
/// </summary>
sealed class Foil
{
    /// <summary>Steps of a kept distance that are one pixel; at Edge it is torn.</summary>
    public const int Unit = 8;

    const int Edge = 64, ShadowDrop = 4, PixelsPerCrumb = 300;

    /// <summary>The ink of shadows and torn rims, and the light on foil.</summary>
    const uint Shade = 0xFF2B1520, Rim = 0xFF4A5566, Light = 0xFFFFFFFF;

    static readonly byte[] shine = Shine();

    readonly int width, height;
    readonly uint[] covered, shown;
    readonly byte[] left, cell;
    readonly (int First, int Last)[] rows;
    readonly SKRectI[] bounds;
    readonly SKPixmap pixels;
    int tilt;

    /// <summary>What came off in the last strokes: a point with its colour for each so many pixels.</summary>
    public List<(SKPoint At, SKColor Colour)> Crumbs { get; } = [];

    /// <summary>Pixels for each point of the card.</summary>
    public float Scale { get; }

    /// <param name="picture">The whole foil, as large as the card.</param>
    public Foil(SKImage picture, CardPrint print, float scale)
    {
        (Scale, width, height) = (scale, (int)MathF.Ceiling(CardPrint.Width * scale), (int)MathF.Ceiling(CardPrint.Height * scale));
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        (covered, shown, cell) = (Pinned<uint>(), Pinned<uint>(), Pinned<byte>());
        using (var sheet = SKSurface.Create(info, Address(covered), info.RowBytes))
            sheet.Canvas.DrawImage(picture, info.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using (var map = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Alpha8), Address(cell), width))
            foreach (var (index, place) in print.Cells.Index())
            {
                using var mark = new SKPaint { Color = new(0, 0, 0, (byte)(index + 1)), BlendMode = SKBlendMode.Src };
                map.Canvas.DrawRoundRect(place.Outline(Scaled(place.Bounds), scale), mark);
            }
        pixels = new(info, Address(shown));
        (left, rows) = (new byte[width * height], new (int, int)[height]);
        Array.Fill(left, byte.MaxValue);
        bounds = [.. print.Cells.Select(place => Inside(Scaled(place.Bounds)))];
        Tilt(0);

        T[] Pinned<T>() => GC.AllocateArray<T>(width * height, pinned: true);
        static nint Address<T>(T[] array) => Marshal.UnsafeAddrOfPinnedArrayElement(array, 0);
    }

    SKRect Scaled(SKRect area) => new(area.Left * Scale, area.Top * Scale, area.Right * Scale, area.Bottom * Scale);

    SKRectI Inside(SKRect area)
    {
        var around = SKRectI.Ceiling(area, outwards: true);
        around.Intersect(new(0, 0, width, height));
        return around;
    }

    /// <summary>Shows the living pixels: to be drawn at once, and unscaled.</summary>
    public SKImage Take() => SKImage.FromPixels(pixels);

    /// <summary>Moves the light over the foil, as when the card is turned in the hand.</summary>
    public void Tilt(int by)
    {
        tilt = by;
        foreach (var area in bounds)
            for (var y = area.Top; y < area.Bottom; y++)
                Paint(y, area.Left, area.Right);
    }

    /// <summary>Rubs from one point to the next, in pixels.</summary>
    /// <param name="only">The one cell that is rubbed; all without it.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Rub(SKPoint from, SKPoint to, float radius, int? only = null)
    {
        var (dx, dy, reach, one, grain) = (to.X - from.X, to.Y - from.Y, radius + FoilGrain.Reach, only + 1 ?? 0, FoilGrain.Holds);
        var (square, inner, outer) = (MathF.Max(dx * dx + dy * dy, 1e-6f), MathF.Pow(MathF.Max(radius - FoilGrain.Reach, 0), 2), reach * reach);
        var (top, bottom) = (Math.Max(0, (int)(MathF.Min(from.Y, to.Y) - reach)), Math.Min(height, (int)(MathF.Max(from.Y, to.Y) + reach) + 1));
        for (var y = top; y < bottom; y++)
        {
            // The part of the way that can reach this row.
            var (begin, end) = MathF.Abs(dy) < 1e-3f ? (0, 1) : ((y - reach - from.Y) / dy, (y + reach - from.Y) / dy);
            var (a, b) = (from.X + dx * Math.Clamp(begin, 0, 1), from.X + dx * Math.Clamp(end, 0, 1));
            var (x0, x1) = (Math.Max(0, (int)(MathF.Min(a, b) - reach)), Math.Min(width, (int)(MathF.Max(a, b) + reach) + 1));
            var (first, last) = (width, 0);
            for (var x = x0; x < x1; x++)
            {
                var i = y * width + x;
                if (left[i] == 0 || cell[i] == 0 || one != 0 && one != cell[i])
                    continue;
                var (px, py) = (x - from.X, y - from.Y);
                var along = MathF.Min(1, MathF.Max(0, (px * dx + py * dy) / square));
                var (ex, ey) = (px - along * dx, py - along * dy);
                var far = ex * ex + ey * ey;
                if (far > outer)
                    continue;
                var now = far < inner ? 0 : Math.Clamp(Edge + (int)((MathF.Sqrt(far) - radius) * Unit) + grain[(y & FoilGrain.Side - 1) * FoilGrain.Side + (x & FoilGrain.Side - 1)], 0, 255);
                if (now >= left[i])
                    continue;
                if (now < Edge && left[i] >= Edge && Chance(i) % PixelsPerCrumb == 0)
                    Crumbs.Add((new(x, y), (SKColor)covered[i]));
                left[i] = (byte)now;
                first = Math.Min(first, x);
                last = x + 1;
            }
            rows[y] = (first, last);
        }
        Repaint(top, bottom);
    }

    /// <summary>A row changes with itself, and with the one that throws its shadow on it.</summary>
    void Repaint(int top, int bottom)
    {
        for (var y = top; y < Math.Min(height, bottom + ShadowDrop); y++)
        {
            var (own, above) = (y < bottom ? rows[y] : (width, 0), y - ShadowDrop >= top ? rows[y - ShadowDrop] : (width, 0));
            var (x0, x1) = (Math.Min(own.Item1, above.Item1), Math.Min(width, Math.Max(own.Item2, above.Item2) + ShadowDrop));
            if (x0 < x1)
                Paint(y, x0, x1);
        }
    }

    /// <summary>Nothing where it is bare, but for the hard shadow of what is left; else the foil with its light, dark where it is torn and bright where it curls up.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Paint(int y, int x0, int x1)
    {
        for (var x = x0; x < x1; x++)
        {
            var i = y * width + x;
            if (cell[i] == 0)
                continue;
            var (far, under) = (left[i], 0u);
            if (far < Edge + 4 && i - ShadowDrop * width - ShadowDrop is >= 0 and var caster && cell[caster] != 0 && left[caster] >= Edge)
                under = Mix(0, Shade, 80);
            if (far <= Edge - 4)
            {
                shown[i] = under;
                continue;
            }
            var foil = covered[i];
            var light = shine[x + y / 2 + tilt & shine.Length - 1];
            if (light > 0)
                foil = Mix(foil, Light, light);
            if (far < Edge + 12)
                foil = Mix(foil, Rim, 150);
            else if (far < Edge + 34)
                foil = Mix(foil, Light, 170);
            shown[i] = far >= Edge + 4 ? foil : Mix(under, foil, (far - Edge + 4) * 32);
        }
    }

    /// <summary>A broad light, a thin one beside it, and a faint swell between them.</summary>
    static byte[] Shine()
    {
        var light = new byte[1024];
        for (var i = 0; i < light.Length; i++)
        {
            var (broad, thin) = (MathF.Abs(i - 200) / 80, MathF.Abs(i - 330) / 18);
            var beam = MathF.Max(broad < 1 ? 160 * (1 - broad * broad) : 0, thin < 1 ? 130 : 0);
            light[i] = (byte)(beam > 40 ? beam : 20 - 20 * MathF.Cos(i * MathF.PI / 128));
        }
        return light;
    }

    static uint Chance(int place)
    {
        var hash = (uint)place * 2654435761u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        return hash ^ hash >> 13;
    }

    /// <param name="share">Of the second colour, in 256ths.</param>
    static uint Mix(uint a, uint b, int share)
    {
        var (second, first) = ((uint)share, 256 - (uint)share);
        return ((a & 0xFF00FF) * first + (b & 0xFF00FF) * second >> 8 & 0xFF00FF) | (((a >> 8 & 0xFF00FF) * first + (b >> 8 & 0xFF00FF) * second) & 0xFF00FF00);
    }
}
