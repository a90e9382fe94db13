/*
 * Keeps a theme's sprites, colours, templates and text styles, with lookups by name for the last
 * two. Each lookup is built from its list when first read and then kept, so later changes to the
 * list don't reach it. Entries that can't be keyed are logged and left out.
 */
using SkiaSharp;

namespace Game;

/// <summary>What a theme is made of, by name.</summary>
public sealed class ThemeAssetTable
{
    public Dictionary<string, Sprite> sprites = [];
    public Dictionary<string, SKColor> contextColors = [];
    public UIThemeTemplate[] templates = [];
    public ThemeSettings themeSettings = new();
    public List<ThemeTextSettings?> themeTextSettings = [];

    Dictionary<string, UIThemeTemplate>? themeTemplates;
    Dictionary<string, ThemeTextSettings>? textSettings;

    /// <summary>By the name of the picture they show; the first of a name wins.</summary>
    public IReadOnlyDictionary<string, UIThemeTemplate> CachedThemeTemplates => themeTemplates ??= FindTemplates();

    /// <summary>By what they are for.</summary>
    public IReadOnlyDictionary<string, ThemeTextSettings> CachedTextSettings => textSettings ??= FindTextSettings();

    Dictionary<string, UIThemeTemplate> FindTemplates()
    {
        var found = new Dictionary<string, UIThemeTemplate>();
        // A second template for the same picture is dropped without a log entry; only one without
        // a picture is reported.
        foreach (var template in templates)
            if (template.gameObject.Get<Image>()?.Sprite is { } sprite)
                found.TryAdd(sprite.Name, template);
            else
                Log.Error($"Couldn't cache theme template for {template.gameObject.Name} because no Image or RawImage was found on the template object.");
        return found;
    }

    Dictionary<string, ThemeTextSettings> FindTextSettings()
    {
        var found = new Dictionary<string, ThemeTextSettings>();
        // Unlike with templates, duplicates are reported too: of "Title", null, "Title", index 0
        // is kept while 1 and 2 are logged.
        for (var i = 0; i < themeTextSettings.Count; i++)
            if (themeTextSettings[i] is not { useCaseName.Length: > 0 } style || !found.TryAdd(style.useCaseName, style))
                Log.Error($"Couldn't cache index {i} of theme's ThemeTextSettings. Either the list has a null in it, or an undefined use case, or a duplicate use case.");
        return found;
    }
}
