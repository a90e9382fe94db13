using QMB.Minigames;

namespace Game;

/// <summary>What the back key does where nothing else wants it: leaves a level for what lies behind it, and the lobby for good; a small game pauses.</summary>
public sealed class BackButtonSceneController : Component
{
    protected override void OnEnabled() => DeviceKeypressManager.AddBackAction(HandleBackAction);
    protected override void OnDisabled() => DeviceKeypressManager.RemoveBackAction(HandleBackAction);

    /// <summary>Stays for as long as its scene. While a popup is open or the scene changes, the key does nothing: nobody quits by pressing it once too often. Nor does one press right after another quit.</summary>
    void HandleBackAction()
    {
        DeviceKeypressManager.AddBackAction(HandleBackAction);
        var meta = App.Meta;
        if (meta.IsLoadingScene() || Popups.BlockGame)
            return;
        switch (meta.getActiveSceneType())
        {
            case SceneType.Lobby when !DeviceKeypressManager.IsRepeated:
                App.Quit();
                break;
            case SceneType.Game:
                meta.LoadScene(meta.BehindLevel, immediate: false);
                break;
            case SceneType.Minigame:
                MinigameManager.Instance?.HandlePauseClicked();
                break;
        }
    }
}
