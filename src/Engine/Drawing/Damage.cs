/*
 * Keeps a grid of squares over a picture and records which of them must be drawn again. Areas are
 * marked first, then Find collects the objects whose graphics touch them, together with their
 * ancestors, so that whole groups can be tested. Areas turns the marked squares into rectangles,
 * and Clear readies the grid for another round.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>The parts of a picture that must be drawn again, in squares of a few pixels.</summary>
sealed class Damage(int width, int height)
{
    const int Side = 8;

    /// <summary>From here on, drawing everything costs no more.</summary>
    const float MostlyAll = 0.6f;

    /// <summary>
    /// Rounded up so that a partial square at the edge counts: a width of 20 gives 27 / 8 = 3
    /// columns.
    /// </summary>
    readonly int columns = (width + Side - 1) / Side, rows = (height + Side - 1) / Side;
    readonly bool[] hit = new bool[((width + Side - 1) / Side) * ((height + Side - 1) / Side)];
    readonly List<SKRectI> areas = [];
    readonly HashSet<SceneObject> touched = [];
    int hits;

    public SKRectI Whole => new(0, 0, width, height);
    public bool IsEmpty => hits == 0;
    public bool IsAll => hits >= hit.Length * MostlyAll;

    public void Clear()
    {
        Array.Clear(hit);
        hits = 0;
        touched.Clear();
    }

    public void Mark(SKRectI area)
    {
        if (!Squares(area, out var left, out var top, out var right, out var bottom))
            return;
        for (var row = top; row <= bottom; row++)
            for (var at = row * columns + left; at <= row * columns + right; at++)
            {
                // A square marked twice counts once, which IsEmpty and IsAll rely on.
                hits += hit[at] ? 0 : 1;
                hit[at] = true;
            }
    }

    public bool Touches(SKRectI area)
    {
        if (!Squares(area, out var left, out var top, out var right, out var bottom))
            return false;
        for (var row = top; row <= bottom; row++)
            if (hit.AsSpan(row * columns + left, right - left + 1).Contains(true))
                return true;
        return false;
    }

    /// <summary>Something in this object is to be drawn again.</summary>
    public bool Touches(SceneObject group) => touched.Contains(group);

    /// <summary>Once all areas are marked: finds the objects that lie there.</summary>
    public void Find(List<Graphic> drawn)
    {
        // The climb stops at the first ancestor already in the set, because that one's own
        // ancestors were added along with it.
        foreach (var graphic in drawn)
            if (graphic.Footprint!.Touches(this))
                for (var at = graphic.Object; at != null && touched.Add(at); at = at.Parent) { }
    }

    /// <summary>As few rectangles as rows of squares give, none over another.</summary>
    public ReadOnlySpan<SKRectI> Areas()
    {
        areas.Clear();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                if (!hit[row * columns + column])
                    continue;
                var first = column;
                while (column < columns && hit[row * columns + column])
                    column++;
                // The run's end is exclusive, and squares that stick out are cut to the picture.
                Add(new(first * Side, row * Side, Math.Min(column * Side, width), Math.Min((row + 1) * Side, height)));
            }
        // The span looks into the list itself, so it holds just until the next call refills it.
        return CollectionsMarshal.AsSpan(areas);
    }

    /// <summary>Grows the one above where that is as wide.</summary>
    void Add(SKRectI run)
    {
        for (var i = areas.Count - 1; i >= 0 && areas[i].Bottom >= run.Top; i--)
            if (areas[i].Bottom == run.Top && areas[i].Left == run.Left && areas[i].Right == run.Right)
            {
                // Runs (0, 0, 16, 8) and (0, 8, 16, 16) become (0, 0, 16, 16).
                areas[i] = areas[i] with { Bottom = run.Bottom };
                return;
            }
        areas.Add(run);
    }

    /// <summary>
    /// Gives inclusive squares for an area whose right and bottom are exclusive, hence the - 1: 8
    /// to 16 is square 1 alone. When false, the area is empty or outside, and the numbers must not
    /// be used.
    /// </summary>
    bool Squares(SKRectI area, out int left, out int top, out int right, out int bottom)
    {
        (left, top) = (Math.Max(area.Left, 0) / Side, Math.Max(area.Top, 0) / Side);
        (right, bottom) = ((Math.Min(area.Right, width) - 1) / Side, (Math.Min(area.Bottom, height) - 1) / Side);
        return area.Left < width && area.Top < height && area.Right > 0 && area.Bottom > 0 && area.Right > area.Left && area.Bottom > area.Top;
    }
}
