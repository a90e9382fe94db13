/*
 * Declares which level packs and languages the title supports, and names its golden currency
 * through localisation keys that each come with an English text.
 */
namespace Game;

public class TandrelMetaGameBehavior : CrosswordMetaGameBehavior
{
    public override bool supportsCategoryLevelPacks => true;
    public override bool supportsSpanish => true;
    public override bool supportsAlphabet => true;
    public override string GetGoldenCurrencyName() => Localization.Localize("golden_apples", "Golden Apples", false);
    public override string GetGoldenCurrencyNameUpper() => Localization.Localize("golden_apples_upper", "GOLDEN APPLES", false);
}
