using static Game.Look;

namespace Game;

/// <summary>A line of the settings: an icon, what it is, and at the right how it stands. All of it can be tapped.</summary>
public static class SettingsRow
{
    public const float Width = 768;

    const float Height = 124, Padding = 34, IconSize = 72;

    public static SceneObject View(string name, string icon, string text, SceneObject state, Action clicked)
    {
        var label = Paragraph(text, 46, Palette.Ink, "label");
        label.FitLine(46, 26);
        label.Align = Align.Left;
        state.Pivot = new(1, 0.5f);
        var row = new SceneObject(name)
        {
            Field(40),
            new PushButton { Clicked = clicked },
            new ButtonSound(),
            Icon(icon, IconSize).Object.At(Padding + IconSize / 2, 0, Anchors.Left),
            label.Object.Fill(2 * Padding + IconSize, 0, Padding + state.Width + 20),
            state.At(-Padding, 0, Anchors.Right),
        };
        row.Size = new(Width, Height);
        return row;
    }
}
