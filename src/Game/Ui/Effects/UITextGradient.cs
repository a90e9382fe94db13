/*
 * Colours the four vertices of each letter by their corner in a unit square, so the letter's size
 * and place don't matter.
 */
using SkiaSharp;

namespace Game;

/// <summary>Two colours over every letter.</summary>
public sealed class UITextGradient : MeshGradient
{
    static readonly Box Letter = new(Vector2.Zero, Vector2.One);

    public SKColor m_color1 = SKColors.White, m_color2 = SKColors.White;
    public float m_angle;

    protected override Func<int, Vector2, SKColor> Colors()
    {
        var place = UIGradientUtils.LocalPositionMatrix(Letter, UIGradientUtils.RotationDir(m_angle));
        // At angle 0 the upper corners give 1, which is m_color1, and the lower ones 0, which is
        // m_color2.
        return (index, _) => m_color2.Toward(m_color1, Math.Clamp(Vector2.Transform(UIGradientUtils.VerticePositions[index % 4], place).Y, 0, 1));
    }
}
