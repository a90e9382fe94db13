namespace Game;

/// <summary>One visual theme: its kind, the board's colours, and the templates of its own, found on first request.</summary>
public sealed class UITheme
{
    const string WordIQ = "WordIQ";

    readonly Dictionary<string, Template> templates = [];

    public Themes themeType = Themes.None;
    public ThemeSettings themeSettings = new();

    /// <summary>Read by the screens of the word IQ and of the category packs.</summary>
    public Template? wordIQCell, wordIQNewWordTag, categoryLetterCell;
    public Sprite? wordIQMilestoneColorableSprite, wordIQMilestoneMasterSprite;

    public Template? WordIQNewWordAnswered => Find(WordIQ, "WordIQLineAnim");

    Template? Find(string feature, string name)
    {
        if (!templates.TryGetValue(name, out var template) && TemplateLoader.LoadTemplate(feature, name) is { } found)
            templates[name] = template = found;
        return template;
    }
}
