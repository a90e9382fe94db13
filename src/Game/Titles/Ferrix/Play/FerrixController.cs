/*
 * Starts levels by way of the scene. LoadGame only notes the mode and asks for the game scene;
 * when that has loaded, OnSceneChange starts the level in the noted mode.
 */
using Game;

namespace Ferrix;

/// <summary>Holds the modes, and begins a level whenever its scene has loaded.</summary>
public sealed class FerrixController : Singleton<FerrixController>
{
    public enum Mode { ChapterMode = 0, DailyChallenge = 1 }

    FerrixGameMode? chapterMode, dailyChallenge;
    Mode currentMode;

    /// <summary>
    /// Each mode is made on first use and then kept, so its count of lost tries outlives a change
    /// of scene.
    /// </summary>
    public FerrixGameMode currentGame => currentMode == Mode.ChapterMode ? chapterMode ??= new FerrixChapterMode() : dailyChallenge ??= new FerrixDailyChallenge();

    public override void InitMonoSingleton() => SceneDictator.Instance.OnSceneLoaded += OnSceneChange;

    protected override void OnDestroyed()
    {
        // Asks first, as the SceneDictator may have gone before this object.
        if (SceneDictator.InstanceExists)
            SceneDictator.Instance.OnSceneLoaded -= OnSceneChange;
    }

    public void LoadGame(Mode mode)
    {
        currentMode = mode;
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    void OnSceneChange(SceneType sceneType)
    {
        if (sceneType == SceneType.Game)
            currentGame.StartLevel();
    }
}
