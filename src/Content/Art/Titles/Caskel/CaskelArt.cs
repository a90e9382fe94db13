using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>Coloured glass in lead.</summary>
public sealed class CaskelArt : TitleArt
{
    protected override IReadOnlyList<Picture> Pictures => [Logo(1000, 330, PaintLogo)];

    void PaintLogo(SKCanvas canvas)
    {
        using var font = new SKFont(Face("cinzel-decorative/900Black/CinzelDecorative_900Black.ttf"), 200);
        using var name = font.GetTextPath("CASKEL");
        var box = name.TightBounds;
        var scale = 930 / box.Width;
        name.Transform(SKMatrix.CreateScaleTranslation(scale, scale, 500 - box.MidX * scale, 165 - box.MidY * scale));
        canvas.DrawPath(name, Brush.Line("#C0060A24", 50).Blurred(14));
        canvas.DrawPath(name, Brush.Line("#10163A", 36));
        canvas.DrawPath(name, Brush.Down(name.Bounds.Top, name.Bounds.Bottom, "#FFFBE6", "#FFD766", "#F0942A"));
    }
}
