using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>A large button with a text, and an icon before it if wanted.</summary>
    public static T Push<T>(string name, string text, Tone tone, float width = 620, float height = 150, string? icon = null) where T : Component, new()
    {
        var radius = MathF.Min(height / 2, 56);
        var size = height * 0.52f;
        var label = Caption(text, size, "label");
        label.Color = tone.Text;
        label.Wraps = false;
        label.Lip = tone.Text == SKColors.White ? new(3, tone.Edge.Fade(0.7f)) : null;
        var content = new SceneObject("content") { new Row { Spacing = size * 0.3f, Align = Align.Center }, label };
        if (icon != null)
            Icon(icon, size * 1.15f).Object.MoveTo(content, index: 0);

        var button = new T();
        var push = new SceneObject(name)
        {
            new Shape { Fill = tone.Face, Radius = radius, Lip = new(height * 0.085f, tone.Edge), Shadow = Shade(18), Gloss = tone.Text == SKColors.White ? 0.36f : 0 },
            new PushButton(),
            content.At(0, height * 0.01f),
        };
        if (button is not PushButton)
            push.Add(button);
        push.Size = new(width, height);
        return button is PushButton ? push.Get<T>()! : button;
    }

    public static PushButton Push(string name, string text, Tone tone, float width = 620, float height = 150, string? icon = null) =>
        Push<PushButton>(name, text, tone, width, height, icon);

    /// <summary>A white disc with a colour icon.</summary>
    public static PushButton Disc(string name, string icon, float radius = 66, float iconShare = 1.15f)
    {
        var button = new PushButton();
        var disc = new SceneObject(name)
        {
            new Shape { Fill = Palette.DiscFace, IsOval = true, Lip = new(8, Palette.MistEdge), Shadow = Shade(12) },
            button,
            Icon(icon, radius * iconShare),
        };
        disc.Size = new(radius * 2);
        return button;
    }

    /// <summary>A small plate at a button's lower edge, such as its price.</summary>
    public static Label Badge(this Button button, string text, string? icon = null, float size = 34)
    {
        var label = Caption(text, size, "badge text");
        label.Wraps = false;
        var badge = new SceneObject("badge") { Plate(0.92f), new Row { Spacing = 8, Padding = new(18, 9), Align = Align.Center } };
        if (icon != null)
            badge.Add(Icon(icon, size * 1.2f));
        badge.Add(label);
        button.Object.Add(badge.At(0, -6, Anchors.Bottom));
        return label;
    }

    /// <summary>The cross at a card's corner.</summary>
    public static PushButton Closer(string name = "close")
    {
        var button = new PushButton();
        var closer = new SceneObject(name)
        {
            new Shape { Fill = new(Palette.Hex("#FF8A8F"), Palette.Red), IsOval = true, Lip = new(7, Palette.Hex("#B02F3A")), Shadow = Shade(8) },
            button,
            Icon("close", 46),
        };
        closer.Size = new(96);
        return button;
    }
}
