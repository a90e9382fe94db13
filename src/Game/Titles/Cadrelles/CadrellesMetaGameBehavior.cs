/*
 * Sets the rules by which this title differs from others outside its levels: which coin packs the
 * store shows, how titles and shared links are written, and which features are there. It has
 * events, but neither challenges nor gems.
 */
using Game;

namespace Cadrelles;

public sealed class CadrellesMetaGameBehavior : MetaGameBehavior
{
    static readonly float[] prices = [0.99f, 2.99f, 4.99f, 9.99f, 19.99f, 49.99f, 99.99f];

    public override Type getDefinitions<T>() => typeof(CadrellesPackageDefinitions);
    /// <summary>
    /// Compares floats exactly, which works while both sides come from the same literals. A pack at
    /// a price that isn't in the list, such as 7.99, silently stays out of the store.
    /// </summary>
    public override List<PurchaseModel> FilterStoreCoinPacksPerGame(List<PurchaseModel> unfiltered) => [.. unfiltered.Where(pack => prices.Contains(pack.SalePrice))];
    public override void WildWeekendOnContinue() => LoadScene(SceneType.Game, immediate: false);
    public override string GetUrlSharePrefix() => "https://{0}/word/invite?";
    public override string GetTitleFormat() => ThemesHandler.Instance?.CurrentTheme.themeType == Themes.Skeuomorphic ? "•{0}•" : "{0}";
    public override bool supportsEvents => true;
    public override bool supportsChallenges => false;
    public override bool GemsUnlocked() => false;
    public override string GetLevelForTracking() => $"{PlayerLevel}";
    public override string GetLevelNameForTracking() => LevelFlow.Current?.levelName ?? "";
}
