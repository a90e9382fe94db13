using SkiaSharp;

namespace Game;

/// <summary>The colours that everything on screen is made of.</summary>
public static class Palette
{
    public static readonly SKColor Ink = Hex("#1F2A52"), SoftInk = Hex("#6A749B"), Cream = Hex("#FFF8EA"), Night = Hex("#14235A"), Deep = Hex("#0A1030");
    public static readonly SKColor Sand = Hex("#FFE7C4"), SandEdge = Hex("#E3C79A"), Mist = Hex("#E9EEFB"), MistEdge = Hex("#C9D3EE");
    public static readonly SKColor Orange = Hex("#FF8A1F"), DeepOrange = Hex("#D65F06"), Green = Hex("#35B66B"), Gold = Hex("#FFC93C");

    public static readonly Gradient TileFace = new(SKColors.White, Hex("#FFF1D6")), PanelFace = new(SKColors.White, Hex("#FFF4E0"));
    public static readonly Gradient DiscFace = new(SKColors.White, Mist), BarFace = new(Hex("#7BE3A4"), Green);

    public static SKColor Hex(string text) => SKColor.Parse(text);
    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)(alpha * 255));
}
