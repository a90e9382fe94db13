using SkiaSharp;

namespace Content.Art;

/// <summary>
/// A white sign for a control, to be tinted by the game. It is written as path data on a grid of 24 units and drawn with
/// one round pen; closed outlines are filled as well. A finer pen cuts out what stands behind a "|".
/// </summary>
static class Glyph
{
    const float Grid = 24;
    const float Pen = 3.4f;
    const float FinePen = 2;

    public static Action<SKCanvas> Read(string data)
    {
        var parts = data.Split('|');
        var lines = SKPath.ParseSvgPathData(parts[0]);
        var areas = SKPath.ParseSvgPathData(string.Concat(parts[0].Split('M').Where(outline => outline.Contains('Z')).Select(outline => "M" + outline)));
        var cuts = SKPath.ParseSvgPathData(parts.ElementAtOrDefault(1) ?? "");
        return canvas =>
        {
            canvas.Scale(IconBox.Size / Grid);
            canvas.DrawPath(lines, Brush.Line(SKColors.White, Pen));
            canvas.DrawPath(areas, Brush.Fill(SKColors.White));
            var eraser = Brush.Line(SKColors.White, FinePen);
            eraser.BlendMode = SKBlendMode.DstOut;
            canvas.DrawPath(cuts, eraser);
        };
    }
}
