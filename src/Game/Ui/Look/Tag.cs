using static Game.Look;

namespace Game;

/// <summary>The small dark plate that hangs below a round button: a price with its coin, a count, or a word such as FREE.</summary>
public sealed class Tag : Component
{
    const float Size = 38, Drop = 6;

    readonly Label text = Caption(size: Size, name: "text");
    readonly Image icon = Icon("coin", Size * 1.15f);

    /// <summary>Hangs it below the button.</summary>
    public static Tag On(SceneObject button)
    {
        var tag = new Tag();
        tag.text.Wraps = false;
        button.Add(new SceneObject("tag") { tag, Plate(0.9f), new Row { Spacing = 6, Padding = new(18, 5), Align = Align.Center }, tag.icon, tag.text }.At(0, -Drop, Anchors.Bottom));
        return tag;
    }

    /// <summary>In whole coins.</summary>
    public void ShowPrice(decimal price) => Show(LocalNumbers.Show(price), Currency.Coins.Icon);

    /// <summary>Without a text it is hidden.</summary>
    /// <param name="icon">Of the icons folder.</param>
    public void Show(string text, string? icon = null)
    {
        this.text.Text = text;
        this.icon.Object.Active = icon != null;
        if (icon != null)
            this.icon.Sprite = Resources.Sprite("icons/" + icon);
        Object.Active = text.Length > 0;
    }
}
