using SkiaSharp;

namespace Content.Art.Titles.Ferrix;

/// <summary>What stands and hangs in the yard.</summary>
static class Furniture
{
    /// <summary>Where the pets land, with room around it.</summary>
    public static void DrawMattress(SKCanvas canvas)
    {
        const float width = 1000, height = 92;
        canvas.Translate(30, 10);
        var mattress = Paths.Round(0, 0, width, height, 44);
        canvas.Shadow(mattress, 16, 14, "#80702410");
        canvas.DrawPath(mattress, Brush.Down(0, height, "#FFFFFF", "#FFE9D0"));
        canvas.Inside(mattress, () =>
        {
            for (var x = 25f; x < width; x += 96)
                canvas.DrawRect(x, 0, 46, height, Brush.Down(0, height, "#FF8C78", "#E0524A"));
            canvas.DrawRect(0, 62, width, 30, Brush.Fill("#28702410"));
        });
    }

    /// <summary>A bulb that hangs on a line; lit, it glows around itself.</summary>
    public static void DrawLamp(SKCanvas canvas, bool isLit)
    {
        if (isLit)
            canvas.DrawCircle(70, 74, 66, Brush.Glow(70, 74, 66, "#C0FFE08A", "#00FFC850"));
        canvas.DrawPath(Paths.Round(59, 34, 22, 22, 5), Brush.Fill("#3A1438"));
        canvas.DrawOval(70, 74, 21, 26, isLit ? Brush.Glow(65, 66, 30, "#FFFFFF", "#FFEFA0", "#FFC23A") : Brush.Glow(64, 64, 34, "#B07A9C", "#6A3A64"));
    }
}
