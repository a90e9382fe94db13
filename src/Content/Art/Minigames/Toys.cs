/*
 * Paints two toys around the canvas's origin, layer upon layer, so the order of the calls decides
 * what covers what.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Minigames;

/// <summary>A hole in the cheese, and a hammer that squeaks.</summary>
static class Toys
{
    public static void DrawHole(SKCanvas canvas)
    {
        using var oval = new SKPathBuilder();
        oval.AddOval(SKRect.Create(-163, -80, 326, 160));
        using var hole = oval.Detach();
        canvas.DrawPath(hole, Brush.Fill("#B86A10"));
        canvas.DrawHollow(hole, 28, 15, "#C0582A00");
        canvas.DrawPath(hole.Moved(0, 4), Brush.Line("#70FFF3B0", 6));
    }

    /// <summary>Its head lies in the middle, the handle points to the right.</summary>
    public static void DrawHammer(SKCanvas canvas)
    {
        // Centres the hammer as a whole: its reach from -112 to 390 becomes -242 to 260, which
        // fits the 280 on each side of its picture.
        canvas.Translate(-130, 0);
        canvas.DrawSolid(Box(SKRect.Create(60, -23, 330, 46), 22), Brush.Down(-23, 23, "#FFF6E0", "#E8C890"), "#A8702C", 8, "#60582A00");
        canvas.DrawSolid(Box(SKRect.Create(-92, -110, 184, 220), 44), Brush.Along(new(-92, 0), new(92, 0), "#FF6A62", "#E23A44", "#C02438"), "#8E1630", 10, "#70582A00");
        // The two caps run from -118 to -56 and from 56 to 118, so they stand out 8 beyond the
        // head's ends at 110.
        foreach (var y in new[] { -118f, 56 })
            canvas.DrawSolid(Box(SKRect.Create(-112, y, 224, 62), 26), Brush.Fill("#FFFDF7"), "#D2C8E0", 7, "#00000000");
    }
}
