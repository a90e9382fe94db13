namespace Game;

/// <summary>The looks a title offers, the default first.</summary>
public sealed class UIThemes
{
    public List<UITheme> themes = [];
}

public partial class AppConfigs
{
    public UIThemes Themes = new();
}
