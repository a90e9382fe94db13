using SkiaSharp;

namespace Game;

/// <summary>Two colours over the object's rectangle. At angle 0 the first is at the top, at 90 to the right.</summary>
public sealed class UIGradient : MeshGradient
{
    public SKColor m_color1 = SKColors.White, m_color2 = SKColors.White;
    public float m_angle;

    /// <summary>Whether the angle is that of the square which is stretched to the rectangle, or the one that is seen.</summary>
    public bool m_ignoreRatio = true;

    public GradientInfo Shown => new(m_color1, m_color2, m_angle);

    public void Show(GradientInfo look)
    {
        (m_color1, m_color2, m_angle) = look;
        Refresh();
    }

    protected override Func<int, Vector2, SKColor> Colors()
    {
        var dir = UIGradientUtils.RotationDir(m_angle);
        var place = UIGradientUtils.LocalPositionMatrix(Object.Box, m_ignoreRatio ? dir : UIGradientUtils.CompensateAspectRatio(Object.Box, dir));
        return (_, position) => m_color2.Toward(m_color1, Math.Clamp(Vector2.Transform(position, place).Y, 0, 1));
    }
}
