namespace Game;

/// <summary>
/// Follows a finished level and shows one of two panels: the level's end, or that of a chapter with its reward. What is closed leads on to the next level.
/// </summary>
public partial class LevelCompletePopup : Component
{
    const float PauseBeforeMotion = 0.1f;

    public LevelClearPopup levelClearPopup = null!;
    public ChapterClearPopup chapterClearPopup = null!;

    /// <summary>The panels, and what features show below them. Those that fill the screen for a while fade them.</summary>
    public OpacityGroup allUpperUI = null!, allLowerUI = null!;

    /// <summary>The row below the card, for what features show of the level.</summary>
    public SceneObject lower = null!;

    protected override void OnEnabled()
    {
        After(PauseBeforeMotion, WaitAndPlayAnim);
        Features.Tell(feature => feature.AddTo(this));
    }

    /// <summary>A tap anywhere finishes what still moves.</summary>
    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            Tweens.CompleteBelow(Object);
    }

    /// <summary>The player's level is the next one already: a chapter has ended when that one begins a chapter.</summary>
    public virtual void ShowWithEffects()
    {
        var chapterShown = PlayMode.Current.IsChapterComplete;
        chapterClearPopup.Setup(chapterShown, PlayMode.Current.PaysChapter);
        levelClearPopup.Setup(!chapterShown);
    }

    public virtual void HandleWindowClose(bool chapterClear)
    {
        Window.CloseWindow(Object);
        if (GameController.instance is not { } controller)
            return;
        if (chapterClear)
            controller.OnChapterClearClosed();
        else
            controller.OnLevelClearClosed();
    }

    public void HideLowerUI(float duration, float delay) => allLowerUI.FadeTo(0, duration).After(delay);
    public void HideUpperUI(float duration, float delay) => allUpperUI.FadeTo(0, duration).After(delay);
    public void ShowLowerUI(float duration, float delay) => allLowerUI.FadeTo(1, duration).After(delay);
    public void ShowUpperUI(float duration, float delay) => allUpperUI.FadeTo(1, duration).After(delay);

    protected virtual void WaitAndPlayAnim()
    {
        chapterClearPopup.PlayStartAnims();
        levelClearPopup.PlayStartAnims();
    }
}
