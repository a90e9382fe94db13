namespace Game;

public static partial class Tools
{
    static readonly string[] invalidSceneIndices = ["Bootstrap"];

    /// <summary>Loads the scene in place of the open ones.</summary>
    public static SceneLoad LoadSceneImmediate(string sceneName)
    {
        LoadTimer.StartTimer(sceneName);
        return Scenes.Load(sceneName);
    }

    /// <summary>Ignored while another faded load runs.</summary>
    public static void FadeAndLoadScene(string sceneName)
    {
        if (invalidSceneIndices.Any(sceneName.Contains))
        {
            Log.Error($"Tools.FadeAndLoadScene(int) attempting to load invalid scene index {sceneName}. Please use a valid scene index.");
            return;
        }
        if (ScreenFaderV2.Instance is not { } fader)
            LoadSceneImmediate(sceneName);
        else
            fader.GotoScene(sceneName);
    }

    public static bool IsLoadingScene() => ScreenFaderV2.Instance is { } fader && (fader.isFading || fader.isLoadingScene);

    /// <summary>Loads the open scene again, in the look that is set now.</summary>
    public static void ReloadScene(bool useScreenFader)
    {
        var sceneName = ThemesHandler.SceneName(TitleScenes.WithoutTheme(Scenes.Active!.Name));
        if (useScreenFader)
            FadeAndLoadScene(sceneName);
        else
            LoadSceneImmediate(sceneName);
    }
}
