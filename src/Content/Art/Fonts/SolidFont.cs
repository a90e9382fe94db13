using SkiaSharp;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Content.Art;

/// <summary>
/// A font whose letters are one outline each. Designers build letters from strokes that lie over each other; where two edges coincide, both
/// are smoothed, and large letters show a step there.
/// </summary>
static class SolidFont
{
    const int LongOffsets = 50, MostPoints = 6, MostContours = 8;

    public static byte[] From(byte[] font)
    {
        var file = new FontFile(font);
        var (head, limits, glyphs) = (file["head"], file["maxp"], new MemoryStream());
        var starts = Starts(file["loca"], ReadInt16BigEndian(head.AsSpan(LongOffsets)) == 1);
        var places = new byte[starts.Length * 4];
        for (var i = 0; i + 1 < starts.Length; i++)
        {
            glyphs.Write(Unite(file["glyf"].AsSpan(starts[i]..starts[i + 1]), limits));
            glyphs.SetLength(glyphs.Position = glyphs.Length + 3 & ~3);
            WriteInt32BigEndian(places.AsSpan((i + 1) * 4), (int)glyphs.Length);
        }
        WriteInt16BigEndian(head.AsSpan(LongOffsets), 1);
        (file["glyf"], file["loca"]) = (glyphs.ToArray(), places);
        return file.ToBytes();
    }

    static int[] Starts(byte[] places, bool areLong) => areLong
        ? [.. Enumerable.Range(0, places.Length / 4).Select(i => ReadInt32BigEndian(places.AsSpan(i * 4)))]
        : [.. Enumerable.Range(0, places.Length / 2).Select(i => ReadUInt16BigEndian(places.AsSpan(i * 2)) * 2)];

    /// <summary>Glyphs composed of others, such as accented letters, stay as they are: their parts become solid.</summary>
    static ReadOnlySpan<byte> Unite(ReadOnlySpan<byte> glyph, byte[] limits)
    {
        if (glyph.IsEmpty || ReadInt16BigEndian(glyph) <= 0)
            return glyph;
        using var drawn = GlyphOutline.Read(glyph);
        using var simple = drawn.Simplify();
        using var solid = simple?.ToWinding();
        if (solid == null)
            return glyph;
        var united = GlyphOutline.Write(solid, glyph, out var points, out var contours);
        Raise(limits.AsSpan(MostPoints), points);
        Raise(limits.AsSpan(MostContours), contours);
        return united;
    }

    static void Raise(Span<byte> limit, int value) => WriteUInt16BigEndian(limit, (ushort)Math.Max(ReadUInt16BigEndian(limit), value));
}
