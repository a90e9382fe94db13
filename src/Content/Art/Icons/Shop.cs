/*
 * Paints the stall from back to front on a field of about 100 by 100 units. Paint lays down the
 * wall, the window and the door, then a shadow, and hangs the awning over them strip by strip from
 * the paths that Cloth cuts. The rail goes on last and hides the straight upper edges of the
 * strips.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A market stall under a striped awning.</summary>
static class Shop
{
    const int Stripes = 5;

    public static void Paint(SKCanvas canvas)
    {
        canvas.DrawRoundRect(11, 44, 78, 50, 6, 6, Brush.Down(44, 94, "#FFE9C4", "#F5C98C"));
        // The fill on the next line covers the inner half of this outline, so 2 of its 4 units
        // stay visible.
        canvas.DrawRoundRect(19, 56, 34, 25, 4, 4, Brush.Line("#B4662A", 4));
        canvas.DrawRoundRect(19, 56, 34, 25, 4, 4, Brush.Along(new(19, 56), new(53, 81), "#C6EEFF", "#7CC9F7"));
        canvas.DrawRoundRect(61, 56, 20, 38, 4, 4, Brush.Line("#B4662A", 4));
        canvas.DrawRoundRect(61, 56, 20, 38, 4, 4, Brush.Down(56, 94, "#D98A45", "#B4662A"));
        canvas.DrawCircle(77, 76, 1.8f, Brush.Fill("#FFE28A"));
        canvas.DrawRoundRect(7, 90, 86, 7, 3.5f, 3.5f, Brush.Fill("#B4662A"));

        canvas.DrawRect(10, 46, 80, 9, Brush.Down(46, 55, "#60803A10", "#00803A10"));
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            using var cloth = Cloth(stripe);
            canvas.DrawPath(cloth, stripe % 2 == 0 ? Brush.Down(8, 54, "#FF7A5C", "#F04A34", "#C92A26") : Brush.Down(8, 54, "#FFFFFF", "#F3F5FF", "#C9D1EA"));
        }
        canvas.DrawRoundRect(13, 5, 74, 8, 4, 4, Brush.Down(5, 13, "#FFA48C", "#E8452F"));
    }

    static SKPath Cloth(int stripe)
    {
        // Strips widen downwards from 14.4 to 18.8 units: strip 0 spans 14 to 28.4 at the top and
        // 3 to 21.8 at y 43.
        const float top = 72f / Stripes, bottom = 94f / Stripes;
        var (left, right) = (14 + stripe * top, 14 + (stripe + 1) * top);
        var (low, high) = (3 + stripe * bottom, 3 + (stripe + 1) * bottom);
        using var path = new SKPathBuilder();
        path.MoveTo(left, 9);
        path.LineTo(right, 9);
        path.LineTo(high, 43);
        // Control points at 57 pull the hem down to 43 + .75 * 14 = 53.5, just inside the gradient
        // that ends at 54.
        path.CubicTo(high, 57, low, 57, low, 43);
        path.Close();
        return path.Detach();
    }
}
