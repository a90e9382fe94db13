namespace Game;

/// <summary>A text whose style can be changed as a whole, such as that of a tab when it is chosen. It keeps its size.</summary>
public sealed class ThemedText : Component
{
    public string textTypeTag = "";

    public void ApplyThemeTextSettings(ThemeTextSettings newText)
    {
        if (Get<Label>() is { } text)
            (text.Font, text.Color, text.Outline, text.Shadow) = (newText.font, newText.color, newText.outline, newText.shadow);
    }
}
