namespace Game;

/// <summary>The end of an ordinary level: praise, what was earned, and the way on.</summary>
public partial class LevelClearPopup : Component
{
    public LevelCompletePopup levelCompletePopup = null!;
    public PushButton buttonContinue = null!;
    public Label praise = null!, text_progress = null!;
    public Crest crest = null!;

    Action? onEnableAction;

    /// <summary>Below the progress, for what features offer after a level.</summary>
    public SceneObject offers = null!;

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

    protected override void OnStarted()
    {
        buttonContinue.Clicked = OnClick_TapToContinue;
    }

    protected virtual void Init()
    {
        praise.Text = Compliment.Any();
        text_progress.Text = PlayMode.Current.LevelDone;
        crest.Set(LevelResult.All);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
    }

    public virtual void PlayStartAnims()
    {
        if (IsActive)
            crest.Play();
    }

    public virtual void OnClick_TapToContinue()
    {
        buttonContinue.Clicked = null;
        levelCompletePopup.Close();
    }
}
