using System.Globalization;

namespace Engine;

/// <summary>Where characters stand in a text of one line.</summary>
public sealed partial class Label
{
    /// <summary>From the beginning of the line to the character of this index.</summary>
    internal float CaretAt(int index)
    {
        var glyphs = Shape().Glyphs;
        var x = 0f;
        for (var i = 0; i < glyphs.Count && glyphs[i].Index < index; i++)
        {
            // One glyph may stand for several characters.
            var next = i + 1 < glyphs.Count ? glyphs[i + 1].Index : text.Length;
            var covered = Math.Max(1, next - glyphs[i].Index);
            x += glyphs[i].Advance * MathF.Min(1, (index - glyphs[i].Index) / (float)covered);
        }
        return x;
    }

    /// <summary>The place between two characters that is nearest to this distance from the beginning of the line.</summary>
    internal int IndexAt(float x)
    {
        var nearest = 0;
        for (var place = 0; place < text.Length;)
        {
            place += StringInfo.GetNextTextElementLength(text.AsSpan(place));
            if (MathF.Abs(CaretAt(place) - x) < MathF.Abs(CaretAt(nearest) - x))
                nearest = place;
        }
        return nearest;
    }
}
