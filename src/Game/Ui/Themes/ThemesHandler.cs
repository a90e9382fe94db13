namespace Game;

/// <summary>Holds the active theme for the whole run and switches it on request.</summary>
public sealed class ThemesHandler : Singleton<ThemesHandler>
{
    const string ChosenTheme = "chosen_theme", OnThemeChanged = "Notification_OnThemeChanged";

    UITheme? theme;

    /// <summary>The player's choice, else the title's first theme, else a plain one without templates.</summary>
    public UITheme CurrentTheme => theme ??= Chosen() ?? Configured.FirstOrDefault() ?? new UITheme();

    public string CurrentThemeName => CurrentTheme.themeType == Themes.None ? "" : CurrentTheme.themeType.ToString();

    static IReadOnlyList<UITheme> Configured => App.Configuration.OrNone()?.Themes?.themes ?? [];

    /// <summary>The scene's name in the running title's look: with the theme's name behind it where there is one.</summary>
    public static string SceneName(string baseName) =>
        App.ThemesHandler?.CurrentThemeName is { Length: > 0 } name ? $"{baseName}_{name}" : baseName;

    public void SwapTheme(Themes swapTo)
    {
        if (Configured.FirstOrDefault(configured => configured.themeType == swapTo) is not { } found)
        {
            Log.Error("ThemesHandler.SwapTheme(). Could not find theme: " + swapTo);
            return;
        }
        theme = found;
        Preferences.SetText(ChosenTheme, swapTo.ToString());
        App.Meta.ReloadScene(fadeOut: true);
        NotificationCenter.DefaultCenter.PostNotification(this, OnThemeChanged);
    }

    static UITheme? Chosen() =>
        Enum.TryParse<Themes>(Preferences.GetText(ChosenTheme), out var chosen) ? Configured.FirstOrDefault(configured => configured.themeType == chosen) : null;
}
