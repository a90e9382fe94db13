/*
 * Names the golden currency acorns, in mixed and in upper case, and makes the way home load the
 * lobby scene, not immediately.
 */
namespace Game;

public sealed class CaskelMetaGameBehavior : CrosswordMetaGameBehavior
{
    public override string GetGoldenCurrencyName() => Localization.Localize("acorns", "Acorns", false);
    public override string GetGoldenCurrencyNameUpper() => Localization.Localize("acorns_upper", "ACORNS", false);

    /// <summary>Also from the lobby itself.</summary>
    protected override void GoHome() => LoadScene(SceneType.Lobby, immediate: false);
}
