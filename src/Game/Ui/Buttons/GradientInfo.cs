using SkiaSharp;

namespace Game;

/// <summary>The look of a <see cref="UIGradient"/> in one state of a button.</summary>
public sealed record GradientInfo(SKColor m_color1, SKColor m_color2, float m_angle = 0)
{
    public GradientInfo() : this(SKColors.White, SKColors.White) { }
}
