/*
 * Blends four corner colours at each vertex by its place, from (0, 0) at the bottom left to (1, 1)
 * at the top right; the base class multiplies the result into the vertex.
 */
using SkiaSharp;

namespace Game;

/// <summary>A colour in each corner of the object's rectangle.</summary>
public class UICornersGradient : MeshGradient
{
    public SKColor m_topLeftColor = SKColors.White, m_topRightColor = SKColors.White, m_bottomRightColor = SKColors.White, m_bottomLeftColor = SKColors.White;

    protected override Func<int, Vector2, SKColor> Colors()
    {
        // UnitX means no turn: the matrix only moves and scales the box to 0..1.
        var place = UIGradientUtils.LocalPositionMatrix(Object.Box, Vector2.UnitX);
        return (_, position) => ColorAt(Vector2.Transform(position, place));
    }

    protected SKColor ColorAt(Vector2 place) => UIGradientUtils.Bilerp(m_bottomLeftColor, m_bottomRightColor, m_topLeftColor, m_topRightColor, place);
}

/// <summary>A colour in each corner of every letter.</summary>
public sealed class UITextCornersGradient : UICornersGradient
{
    /// <summary>
    /// Relies on four vertices a letter, beginning at the top left: index 5 takes corner 1, the top
    /// right.
    /// </summary>
    protected override Func<int, Vector2, SKColor> Colors() => (index, _) => ColorAt(UIGradientUtils.VerticePositions[index % 4]);
}
