/*
 * Shows the praise for a finished level and leads on to the next. Setup fills the panel through
 * Init, at once or when it is next enabled. PlayStartAnims then brings in the button, whose press
 * closes the window through LevelCompletePopup.
 */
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

    /// <summary>
    /// Holds Init while the panel was set up but isn't active yet.
    /// </summary>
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
        // Cleared before the call, so enabling the panel again doesn't repeat the stars and the
        // sound.
        onEnableAction = null;
        action?.Invoke();
    }

    protected override void OnStarted() => buttonContinue.Clicked = OnClick_TapToContinue;

    void Init()
    {
        praise.Text = WGCompliment.Any();
        // The player's level is already the next one: 13 reads as level 12 complete.
        text_progress.Text = string.Format(Localization.Localize("level_#_complete", "Level {0} complete"), App.getBehavior.metaGameBehavior.PlayerLevel - 1);
        (tapToContinueCanvasGroup.Alpha, tapToContinueCanvasGroup.BlocksTouches) = (0, false);
        stars.Play();
        WGAudioController.Instance?.sound?.PlayGeneralSound(WGAudioDefinition.GeneralClip.LevelComplete);
    }

    /// <summary>The button can't be touched before it stands there fully.</summary>
    public virtual void PlayStartAnims()
    {
        if (IsActive)
            tapToContinueCanvasGroup.FadeTo(1, ContinueFade).After(ContinueDelay).Then(() => tapToContinueCanvasGroup.BlocksTouches = true);
    }

    public virtual void OnClick_TapToContinue()
    {
        // Drops the handler first, so a second tap can't close the window and advance again.
        buttonContinue.Clicked = null;
        levelCompletePopup.HandleWindowClose(chapterClear: false);
    }
}
