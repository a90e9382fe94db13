using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>Between a card's sides and what is written on it.</summary>
    public const float CardPadding = 56;

    /// <summary>The cream card that popups are written on.</summary>
    public static Shape Card(float radius = 70) => new()
    {
        Fill = Palette.PanelFace,
        Radius = radius,
        Lip = new(14, Palette.Hex("#E0C79E")),
        Shadow = new(26, 34, Palette.Deep.Fade(0.55f)),
    };

    /// <summary>A tinted field on a card, for what matters in it.</summary>
    public static Shape Field(float radius = 44) => new() { Fill = Palette.Sand, Radius = radius };

    /// <summary>A dark plate for white text over the landscape.</summary>
    public static Shape Plate(float alpha = 0.72f) => new() { Fill = Palette.Night.Fade(alpha), Radius = Shape.Round, Outline = new(3, SKColors.White.Fade(0.26f)), Shadow = Shade(6) };

    /// <summary>A short text on a dark plate.</summary>
    public static Label Pill(string text, float size = 44, float alpha = 0.62f, string name = "pill")
    {
        var label = new Label(text)
        {
            Font = Display, Size = size, Padding = new(size * 0.62f, size * 0.34f), Wraps = false, Touchable = false,
        };
        _ = new SceneObject(name) { Plate(alpha), label };
        return label;
    }

    /// <summary>A popup: its content from top to bottom on a card that grows with it. The card lands with a little spring.</summary>
    public static SceneObject Popup(Component popup, float width, params ReadOnlySpan<SceneObject?> content)
    {
        var card = Box("card", width);
        card.Add(Card());
        card.Add(new Landing());
        card.Add(new Column { Spacing = 34, Padding = new(CardPadding, 60), Align = Align.Center });
        foreach (var part in content)
            card.Add(part);
        return new SceneObject { popup, new WindowTransitionTween(), card }.Fill();
    }

    /// <summary>Puts a part, such as the closing cross, over the card's upper right corner.</summary>
    public static void AtCorner(this SceneObject card, Component part)
    {
        part.Object.Add(new LayoutItem { Ignored = true });
        card.Add(part.Object.At(-22, -22, Anchors.TopRight));
    }
}
