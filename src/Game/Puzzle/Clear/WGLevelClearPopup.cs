namespace Game;

/// <summary>The end of an ordinary level: praise, and the way on.</summary>
public partial class WGLevelClearPopup : Component
{
    const float ContinueDelay = 2, ContinueFade = 0.5f;

    public LevelCompletePopup levelCompletePopup = null!;
    public PushButton buttonContinue = null!;
    public OpacityGroup tapToContinueCanvasGroup = null!;
    public Label praise = null!, text_progress = null!;
    public ClearStars stars = null!;

    Action? onEnableAction;

    public void Setup(bool shouldBeShowing)
    {
        Object.Active = shouldBeShowing;
        if (!shouldBeShowing)
            return;
        if (IsActive)
            Init();
        else
            onEnableAction = Init;
    }

    protected override void OnEnabled()
    {
        var action = onEnableAction;
        onEnableAction = null;
        action?.Invoke();
    }

    protected override void OnStarted() => buttonContinue.Clicked = OnClick_TapToContinue;

    void Init()
    {
        praise.Text = WGCompliment.Any();
        text_progress.Text = string.Format(Localization.Localize("level_#_complete", "Level {0} complete"), App.getBehavior.metaGameBehavior.PlayerLevel - 1);
        tapToContinueCanvasGroup.Alpha = 0;
        stars.Play();
        WGAudioController.Instance?.sound?.PlayGeneralSound(WGAudioDefinition.GeneralClip.LevelComplete);
    }

    public virtual void PlayStartAnims()
    {
        if (IsActive)
            tapToContinueCanvasGroup.FadeTo(1, ContinueFade).After(ContinueDelay);
    }

    /// <summary>Not before the button stands there fully.</summary>
    public virtual void OnClick_TapToContinue()
    {
        if (tapToContinueCanvasGroup.Alpha < 1)
            return;
        buttonContinue.Clicked = null;
        levelCompletePopup.HandleWindowClose(chapterClear: false);
    }
}
