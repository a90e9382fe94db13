namespace Game;

public sealed class CaskelMetaGameBehavior : CrosswordMetaGameBehavior
{
    public override string GetGoldenAppleNameForGame() => Localization.Localize("acorns", "Acorns", false);
    public override string GetGoldenAppleNameForGameUpper() => Localization.Localize("acorns_upper", "ACORNS", false);
    public override TutorialDemoWindow? CreateTutorial() => new CaskelTutorialDemoWindow();

    /// <summary>Also from the lobby itself.</summary>
    protected override void GoHome() => LoadScene(SceneType.Lobby, immediate: false);
}
