namespace Game;

/// <summary>
/// Follows a finished level and shows one of two panels: the level's end, or that of a chapter with its reward. However it is closed, it leads on to the next level.
/// </summary>
public class LevelCompletePopup : Popup
{
    const float PauseBeforeMotion = 0.1f, LowerHeight = 202, WideLowerScale = 0.7f, OpenSeconds = 0.15f;

    public LevelClearPopup levelClearPopup = null!;
    public ChapterClearPopup chapterClearPopup = null!;

    /// <summary>The panels, and what features show below them. Those that fill the screen for a while fade them.</summary>
    public OpacityGroup allUpperUI = new(), allLowerUI = new();

    /// <summary>The row below the card, for what features show of the level.</summary>
    public SceneObject lower = null!;

    bool isChapterShown;

    /// <summary>Testers also open it where no level has ended.</summary>
    static bool FollowsLevel => LevelFlow.IsOver;

    public LevelCompletePopup() => Closed = GoOn;

    public override IWindowFamily? Family => WindowManager.Instance;
    protected override bool HasSound => false;
    protected override WindowTransitionTween Transition => new() { tweenDuration = OpenSeconds };

    protected override SceneObject View()
    {
        levelClearPopup = LevelEnd();
        chapterClearPopup = ChapterClearPopup.View(this);
        lower = new SceneObject("Lower") { Anchors = Anchors.StretchBottom, Pivot = new(0.5f, 0), Height = LowerHeight, Content = { allLowerUI, new Row { Spacing = 40 } } };
        var upper = new SceneObject("Upper") { allUpperUI, levelClearPopup, chapterClearPopup }.Fill();
        lower.Arrange(isWide =>
        {
            (lower.Y, lower.Scale) = isWide ? (0, new(WideLowerScale)) : (BottomStrip.Height, Vector2.One);
            Scenes.Find<BottomStrip>()?.Object.FadeTo(isWide ? 0 : 1, OpenSeconds);
            upper.Fill();
            if (isWide)
                (upper.Anchors, upper.Y, upper.Size) = (Anchors.Center, WideLowerScale * LowerHeight / 2 - Stage.Margin, ClearCard.WideRoom);
        });
        return Stage.View("panels", Look.Rays(2600, Palette.Hex("#FFE9A8").Fade(0.5f), 6).At(0, 250), Fitting.View(upper), lower);
    }

    /// <summary>The panel of an ordinary level's end.</summary>
    protected virtual LevelClearPopup LevelEnd() => LevelClearPopup.View(this);

    /// <summary>A title that has more to show of its levels does so at a chapter's end too, and then calls <see cref="Show"/>.</summary>
    protected virtual bool BeginsWithChapter => PlayMode.Current.IsChapterComplete;

    /// <summary>All that the level has earned is paid and on record.</summary>
    protected internal override void OnBackKey()
    {
        if (chapterClearPopup.Farewell != null)
            chapterClearPopup.Close();
        else if (FollowsLevel)
            App.Meta.OnClickHome();
        else
            Close();
    }

    /// <summary>A tap anywhere finishes what still moves.</summary>
    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            Tweens.CompleteBelow(Object);
    }

    /// <summary>The player's level is the next one already: a chapter has ended when that one begins a chapter.</summary>
    protected override void OnEnabled()
    {
        Show(BeginsWithChapter);
        Features.Tell(feature => feature.AddTo(this));
    }

    /// <param name="chapter">Its end in place of the level's.</param>
    protected void Show(bool chapter)
    {
        isChapterShown = chapter;
        chapterClearPopup.Setup(chapter, PlayMode.Current.PaysChapter);
        levelClearPopup.Setup(!chapter);
        After(PauseBeforeMotion, WaitAndPlayAnim);
    }

    void GoOn()
    {
        if (!FollowsLevel)
            return;
        if (isChapterShown)
            LevelFlow.GoOnToNextChapter();
        else
            LevelFlow.GoOn();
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
