using static Game.Look;

namespace Game;

/// <summary>A balloon that explains something on the screen: it stays inside its area and points its tip at the thing.</summary>
public sealed class TutorialTooltip : Component
{
    /// <summary>The share of the balloon's width from its middle to where the tip stops.</summary>
    const float TipReach = 0.4f;

    /// <summary>From the thing to the balloon, as a share of its height.</summary>
    const float Distance = 0.2f;
    const float TipInset = 4;

    public SceneObject parentRectTransform = null!, tooltipRectTransform = null!;
    public Margins paddingForSpeechBubble;
    public Graphic bubbleTipImage = null!;

    /// <param name="area">What the balloon must not leave.</param>
    public static TutorialTooltip View(SceneObject area, string text, float width = 700)
    {
        var message = Paragraph(text, 46, Palette.Ink);
        message.Object.Width = width - 2 * CardPadding;
        var tip = new SceneObject("tip") { Rotation = 45, Content = { new Shape { Fill = Palette.Cream, Radius = 10, Touchable = false }, new LayoutItem { Ignored = true } } };
        tip.Size = new(56);
        var tooltip = new TutorialTooltip { parentRectTransform = area, paddingForSpeechBubble = 30, bubbleTipImage = tip.Get<Shape>()! };
        tooltip.tooltipRectTransform = new SceneObject("Tooltip")
        {
            tooltip,
            CardFace(48),
            new Column { Padding = new(CardPadding, 40) },
            tip.At(0, TipInset, Anchors.Bottom),
            message,
        };
        tooltip.tooltipRectTransform.Pivot = new(0.5f, -Distance);
        return tooltip;
    }

    /// <summary>Stands over something, or below it where there is no room above.</summary>
    public void PointAt(SceneObject thing)
    {
        var box = thing.ScreenBox;
        var isBelow = box.Max.Y + tooltipRectTransform.Height * (1 + Distance) > parentRectTransform.ScreenBox.Max.Y;
        tooltipRectTransform.Pivot = new(0.5f, isBelow ? 1 + Distance : -Distance);
        bubbleTipImage.Object.At(0, isBelow ? -TipInset : TipInset, isBelow ? Anchors.Top : Anchors.Bottom);
        Reposition(new Vector2(box.Center.X, isBelow ? box.Min.Y : box.Max.Y) / Screen.PointsPerUnit);
    }

    /// <param name="worldPos">What it points at, in world units.</param>
    public void Reposition(Vector2 worldPos)
    {
        var balloon = tooltipRectTransform;
        balloon.WorldPosition = worldPos;
        var (area, own, scale) = (parentRectTransform.ScreenBox, balloon.ScreenBox, parentRectTransform.ScreenScale);
        var low = area.Min + new Vector2(paddingForSpeechBubble.Left, paddingForSpeechBubble.Bottom) * scale;
        var high = area.Max - new Vector2(paddingForSpeechBubble.Right, paddingForSpeechBubble.Top) * scale;
        balloon.ScreenPosition += Vector2.Max(low - own.Min, Vector2.Zero) - Vector2.Max(own.Max - high, Vector2.Zero);
        var reach = TipReach * balloon.Width;
        bubbleTipImage.Object.X = Math.Clamp(balloon.FromScreen(worldPos * Screen.PointsPerUnit).X, -reach, reach);
    }
}
