namespace Game;

/// <summary>What the back key does where nothing else wants it: leaves the game for the lobby, and the lobby for good.</summary>
public sealed class BackButtonSceneController : Component
{
    protected override void OnEnabled() => DeviceKeypressManager.AddBackAction(HandleBackAction);
    protected override void OnDisabled() => DeviceKeypressManager.RemoveBackAction(HandleBackAction);

    void HandleBackAction()
    {
        if (WGWindowManager.Instance is { } windows && (windows.HasQueuedWindows() || windows.CurrentWindow.Exists()))
        {
            DeviceKeypressManager.AddBackAction(HandleBackAction);
            return;
        }
        var meta = App.getBehavior.metaGameBehavior;
        switch (meta.getActiveSceneType())
        {
            case SceneType.Lobby:
                App.Quit();
                break;
            case SceneType.Game:
                meta.LoadScene(SceneType.Lobby, immediate: false);
                break;
        }
    }
}
