namespace Game;

/// <summary>
/// A folder of templates that may differ with the look. Those of the default look stand in the folder itself and serve every look
/// that has none of its own in the subfolder of its name.
/// </summary>
static class ThemedFolder
{
    public static string Current(string folder) => IsDefaultLook ? folder : $"{folder}/{Theme}";

    /// <param name="caller">Who looks, for the log.</param>
    public static Template? Find(string folder, string name, string caller)
    {
        var path = $"{Current(folder)}/{name}";
        if (GameResources.Load<Template>(path) is { } template)
            return template;
        Log.Warning($"{caller} No prefab found for type {path}");
        if (IsDefaultLook)
            return null;
        Log.Info($"{caller} Attempting to load backup prfab from {folder}/{name}");
        return GameResources.Load<Template>($"{folder}/{name}");
    }

    static bool IsDefaultLook => Theme is Themes.None or Themes.Skeuomorphic;

    static Themes Theme => App.ThemesHandler?.CurrentTheme.themeType ?? Themes.None;
}
