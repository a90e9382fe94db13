namespace Game;

/// <summary>The end of an ordinary level: praise, what was earned, and the way on.</summary>
public partial class LevelClearPopup : Component
{
    public LevelCompletePopup levelCompletePopup = null!;
    public PushButton buttonContinue = null!;
    public Label praise = null!, text_progress = null!;
    public Crest crest = null!;

    Action? onEnableAction;
    bool isFeast;

    /// <summary>The chapter's bar, and what features show of the way ahead: one takes the other's place.</summary>
    public SceneObject progress = null!;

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
        var results = LevelResult.All;
        praise.Text = Skin.Current.InNameFont(results[0].Praise ?? Compliment.Any());
        text_progress.Text = Features.Ask(feature => feature.Novelty) ?? Features.Ask(feature => feature.Remark) ?? PlayMode.Current.LevelDone;
        crest.Set(results);
        isFeast = results[0].IsFeast;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
    }

    public virtual void PlayStartAnims()
    {
        if (!IsActive)
            return;
        crest.Play();
        if (!isFeast)
            return;
        Look.ThrowConfetti(Object);
        AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
    }

    public virtual void OnClick_TapToContinue()
    {
        buttonContinue.Clicked = null;
        levelCompletePopup.Close();
    }
}
