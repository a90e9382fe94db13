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

    public WordIQLevelCompleteDisplayAnim? iqDisplayAnim;
    public ChapterBookLevelCompleteDisplay? chapterBookLevelComplete;

    /// <summary>While a category pack is played, its progress stands here.</summary>
    public SceneObject? categoryInfoDisplayContainer;
    public Template<CategoryPackCompleteDisplay>? catPackCompleteDisplayTemplate;

    static CategoryPacksManager? Packs => CategoryPacksManager.Played;

    protected override void OnEnabled()
    {
        if (App.Meta.supportsWordIQ)
            iqDisplayAnim?.Setup();
        After(PauseBeforeMotion, WaitAndPlayAnim);
        ShowWherePlayerStands();
        ShowGoldenCurrency();
    }

    /// <summary>The player's level is the next one already: a chapter has ended when that one begins a chapter.</summary>
    public virtual void ShowWithEffects()
    {
        var (chapterShown, rewards) = Packs is { } packs
            ? (packs.IsChapterCompleted, packs.IsChapterCompleted && !packs.IsPackNewlyCompleted)
            : (ChapterManager.ChapterComplete, !App.Meta.supportsLibrary || !ChapterBookLogic.ShowBookComplete(App.Player.level));
        chapterClearPopup.Setup(chapterShown, rewards);
        levelClearPopup.Setup(!chapterShown);
    }

    public virtual void HandleWindowClose(bool chapterClear)
    {
        Window.CloseWindow(Object);
        if (GameController.instance is not { } controller)
            return;
        if (Packs?.IsPackCompleted(-1) == true)
            controller.OnCategoryPackCompletedClosed();
        else if (chapterClear)
            controller.OnChapterClearClosed();
        else
            controller.OnLevelClearClosed();
        if (DifficultySettingManager.Instance is { DifficultyChangedOnLevelComplete: true })
            App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    public void HideLowerUI(float duration, float delay) => allLowerUI.FadeTo(0, duration).After(delay);
    public void HideUpperUI(float duration, float delay) => allUpperUI.FadeTo(0, duration).After(delay);
    public void ShowLowerUI(float duration, float delay) => allLowerUI.FadeTo(1, duration).After(delay);
    public void ShowUpperUI(float duration, float delay) => allUpperUI.FadeTo(1, duration).After(delay);

    /// <summary>The difficulty is chosen in between; then this popup comes back.</summary>
    public void OnClick_DifficultySettingButton()
    {
        if (WindowManager.Instance is not { } windows || windows.ShowPopup<DifficultySettingPopup>(showNext: true) is not { } difficulty)
            return;
        difficulty.Get<Window>()?.Action_OnClose = () => windows.ShowPopup<LevelCompletePopup>(showNext: false)?.ShowWithEffects();
        Window.CloseWindow(Object);
    }

    protected virtual void WaitAndPlayAnim()
    {
        if (App.Meta.supportsWordIQ)
            iqDisplayAnim?.Play();
        chapterClearPopup.PlayStartAnims();
        levelClearPopup.PlayStartAnims();
    }

    void ShowWherePlayerStands()
    {
        chapterBookLevelComplete?.Object.Active = Packs == null;
        categoryInfoDisplayContainer?.Active = Packs != null;
        if (Packs is not { } packs)
            chapterBookLevelComplete?.Display(App.Player.level, PauseBeforeMotion);
        else if (catPackCompleteDisplayTemplate?.Create(categoryInfoDisplayContainer) is { } pack)
        {
            pack.Init(this);
            pack.Show(packs.IsChapterCompleted, packs.IsPackNewlyCompleted);
        }
    }
}
