namespace Game;

/// <summary>One visual theme: its kind, the board's colours, and the templates of counters and collect animations, found on first request.</summary>
public sealed class UITheme
{
    const string StatViews = "StatViews", WordIQ = "WordIQ";

    readonly Dictionary<string, Template> templates = [];

    public Themes themeType = Themes.None;
    public ThemeSettings themeSettings = new();

    /// <summary>Read by the screens of the word IQ and of the category packs.</summary>
    public Template? wordIQCell, wordIQNewWordTag, categoryLetterCell;
    public Sprite? wordIQMilestoneColorableSprite, wordIQMilestoneMasterSprite;

    public Template? StatViewTemplate => Find(StatViews, "StatView_Coins");
    public Template? GridCoinCollectAnimation => Find(StatViews, "GridCoinCollectAnimation");
    public Template? AnimatedCoin => Find(StatViews, "AnimatedCoin");
    public Template? CoinsGainedAnimContents => Find(StatViews, "Anim_Coins");
    public Template? GoldenCurrencyStatViewTemplate => Find(StatViews, "StatView_GoldCurrency");
    public Template? GoldCurrencyParticleSystem => Find(StatViews, "Anim_GoldCurrency_Particles");
    public Template? GemCurrencyStatViewTemplate => Find(StatViews, "StatView_Gems");
    public Template? GemCurrencyParticleSystem => Find(StatViews, "Anim_Gems_Particles");
    public Template? CoinCurrencyStatViewTemplate => Find(StatViews, "StatView_Coins_Particles");
    public Template? CoinCurrencyParticleSystem => Find(StatViews, "Anim_Coins_Particles");
    public Template? PetsFoodStatViewTemplate => Find(StatViews, "StatView_PetFood");
    public Template? PetsFoodCurrencyParticleSystem => Find(StatViews, "Anim_PetFood_Particles");
    public Template? PetsPotionsStatViewTemplate => Find(StatViews, "StatView_PetPotions");
    public Template? PetsPotionsCurrencyParticleSystem => Find(StatViews, "Anim_PetPotions_Particles");
    public Template? WordIQNewWordAnswered => Find(WordIQ, "WordIQLineAnim");

    Template? Find(string feature, string name)
    {
        if (!templates.TryGetValue(name, out var template) && TemplateLoader.LoadTemplate(feature, name) is { } found)
            templates[name] = template = found;
        return template;
    }
}
