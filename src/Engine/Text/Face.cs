using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>One font file, ready to shape and to draw. Lengths are in font sizes.</summary>
sealed class Face
{
    /// <summary>How far letters lean where a family has no italics.</summary>
    const float Slant = -.2f;

    const int MostSizes = 64;

    readonly SKTypeface typeface;
    readonly HarfBuzzSharp.Font shaper;
    readonly SKFont probe;
    readonly Dictionary<(float Size, bool Slanted), SKFont> sizes = [];

    public Face(SKTypeface typeface)
    {
        this.typeface = typeface;
        probe = typeface.ToFont(1, 1, 0);
        shaper = new(new HarfBuzzSharp.Face(ReadFile(out var index), index));
        shaper.SetFunctionsOpenType();
        var metrics = typeface.ToFont(UnitsPerEm, 1, 0).Metrics;
        CapHeight = (metrics.CapHeight > 0 ? metrics.CapHeight : -metrics.Ascent * .75f) / UnitsPerEm;
    }

    public string Family => typeface.FamilyName;
    public int Weight => typeface.FontWeight;
    public bool IsItalic => typeface.IsItalic;
    public float CapHeight { get; }
    public int UnitsPerEm => Math.Max(1, typeface.UnitsPerEm);

    public bool Has(int character) => probe.ContainsGlyph(character);

    public void Shape(HarfBuzzSharp.Buffer text) => shaper.Shape(text);

    /// <summary>Glyphs are drawn without hinting, at fractions of a pixel, so that words keep their shape at every size and while they move.</summary>
    public SKFont At(float size, bool slanted)
    {
        if (sizes.TryGetValue((size, slanted), out var font))
            return font;
        // Text whose size is animated passes through hundreds.
        if (sizes.Count == MostSizes)
            sizes.Clear();
        return sizes[(size, slanted)] = new(typeface, size, 1, slanted ? Slant : 0)
        {
            Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias,
        };
    }

    Blob ReadFile(out int index)
    {
        var stream = typeface.OpenStream(out index);
        if (stream?.GetMemoryBase() is { } start and not 0)
            return new(start, stream.Length, MemoryMode.ReadOnly, stream.Dispose);
        var file = new byte[stream?.Length ?? 0];
        stream?.Read(file, file.Length);
        stream?.Dispose();
        var pinned = GCHandle.Alloc(file, GCHandleType.Pinned);
        return new(pinned.AddrOfPinnedObject(), file.Length, MemoryMode.ReadOnly, () => pinned.Free());
    }
}
