namespace Game;

/// <summary>
/// Follows a finished level and shows one of two panels: the level's end, or that of a chapter with its reward. What is closed leads on to the next level.
/// </summary>
public partial class LevelCompletePopup : Component
{
    const float PauseBeforeMotion = 0.1f;

    public WGLevelClearPopup levelClearPopup = null!;
    public WGChapterClearPopup chapterClearPopup = null!;

    protected override void OnEnabled() => After(PauseBeforeMotion, WaitAndPlayAnim);

    /// <summary>The player's level is the next one already: a chapter has ended when that one begins a chapter.</summary>
    public virtual void ShowWithEffects()
    {
        var (chapterShown, rewards) = CategoryPacksManager.IsPlaying && CategoryPacksManager.Instance is { } packs
            ? (packs.IsChapterCompleted, packs.IsChapterCompleted && !packs.IsPackNewlyCompleted)
            : (ChapterBookLogic.ShowChapterComplete(App.Player.level), !App.getBehavior.metaGameBehavior.supportsLibrary || !ChapterBookLogic.ShowBookComplete(App.Player.level));
        chapterClearPopup.Setup(chapterShown, rewards);
        levelClearPopup.Setup(!chapterShown);
    }

    public virtual void HandleWindowClose(bool chapterClear)
    {
        QMBWindow.CloseWindow(Object);
        if (MainController.instance is not { } controller)
            return;
        if (CategoryPacksManager.IsPlaying && CategoryPacksManager.Instance is { IsPackNewlyCompleted: true })
            controller.OnCategoryPackCompletedClosed();
        else if (chapterClear)
            controller.OnChapterClearClosed();
        else
            controller.OnLevelClearClosed();
    }

    protected virtual void WaitAndPlayAnim()
    {
        chapterClearPopup.PlayStartAnims();
        levelClearPopup.PlayStartAnims();
    }
}
