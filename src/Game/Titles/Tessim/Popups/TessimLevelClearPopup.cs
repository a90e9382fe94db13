using Game;
using static Game.Look;

namespace Tessim;

/// <summary>A level's end: its tiles stay in the wall as a star, which is gilded by one more point. A chapter ends with its gift.</summary>
public sealed class TessimLevelClearPopup : Popup
{
    const float RosetteSize = 1010, GildAfter = 0.25f, GildSeconds = 0.8f, BorderHeight = 360;

    static readonly Anchors rightFoot = Anchors.At(0.75f, 0), rightTop = Anchors.At(0.75f, 1);

    readonly Rosette rosette = new();
    readonly Label progress = Plaster.Number("", 62, "percent");
    readonly PushButton continueButton = Push("Continue", "", Tone.Action, 600, 190);
    readonly bool isChapterComplete = PlayMode.Current.IsChapterComplete;
    readonly LevelRef level;
    readonly ChapterRef chapter;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.EXCLUSIVE;
    protected override bool HasSound => false;

    /// <summary>Of the level just played: the player is in the next one already.</summary>
    public TessimLevelClearPopup()
    {
        chapter = LevelManager.Instance.CurrentChapter;
        level = chapter.Find(App.Meta.PlayerLevel - 1) ?? chapter.LastLevel;
        Closed = LevelFlow.GoOn;
    }

    /// <summary>How much of the star was golden before this level.</summary>
    public static float GildedBefore(int levelId) => Rosette.Points * ShareAt(LevelManager.Instance.CurrentChapter, levelId - 1);

    static float ShareAt(ChapterRef chapter, int levelId) => Math.Clamp((levelId - chapter.FirstLevel.levelId + 1f) / chapter.levels.Count, 0, 1);

    protected override SceneObject View()
    {
        var heading = Plaster.Number(string.Format(Localization.Localize("level_#_clear_upper", "LEVEL {0} CLEAR"), level.levelId), 112, "heading");
        heading.Object.Size = new(960, 140);
        var star = new SceneObject("Rosette") { rosette };
        progress.Object.Size = new(180, 80);
        var pill = new SceneObject("Progress") { new Shape { Fill = Plaster.Lemon, Radius = Shape.Round }, progress };
        pill.Size = new(200, 88);
        var name = Plaster.Number(string.Format(Localization.Localize("chapter_#_upper", "CHAPTER {0}"), chapter.chapterId), 68, "chapter");
        name.Object.Size = new(400, 90);
        Show(ShareAt(chapter, level.levelId - 1));
        continueButton.Clicked = isChapterComplete ? Collect : Close;
        LabelOf(continueButton.Object).Text = isChapterComplete ? Localization.Localize("collect_upper", "COLLECT") : NextLevel;
        var state = InRow(40, name, pill);
        heading.Object.Arrange(isWide => heading.Object.At(0, isWide ? -340 : -240, isWide ? rightTop : Anchors.Top));
        state.Arrange(isWide => state.At(0, isWide ? 600 : BorderHeight + 140, isWide ? rightFoot : Anchors.Bottom));
        continueButton.Object.Arrange(isWide => continueButton.Object.At(0, isWide ? 410 : 203, isWide ? rightFoot : Anchors.Bottom));
        star.Arrange(isWide => Place(star, isWide));
        return new SceneObject("Clear")
        {
            new SceneObject("Ground") { new Image(Resources.Sprite(Landscapes.PathOf(Background.Current))) { Fit = ImageFit.Cover } }.Fill(),
            Wall.View(BorderHeight),
            Stage.View("Parts", CounterView.AtTopRight(Currency.Coins), heading.Object, star, state, continueButton.Object),
        }.Fill();
    }

    /// <summary>Where it was laid on the board.</summary>
    static void Place(SceneObject star, bool isWide)
    {
        star.At(0, isWide ? -74 : 160, isWide ? Anchors.At(0.25f, 0.5f) : Anchors.Center).Size = new(isWide ? 850 : RosetteSize);
        if (star.Parent != null && GameBoardGenerator.Instance is { } board)
            (star.ScreenPosition, star.Size) = (board.Object.ScreenPosition, board.Object.Size * StarJoy.StarSize);
    }

    static string NextLevel => string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Meta.PlayerLevel);

    void Show(float share)
    {
        rosette.Gilded = share * Rosette.Points;
        progress.Text = $"{MathF.Floor(share * 100 + 0.01f)}%";
    }

    protected override void OnStarted()
    {
        Place(rosette.Object, Screen.IsWide);
        var share = ShareAt(chapter, level.levelId - 1);
        Tweens.To(() => share, value => Show(share = value), ShareAt(chapter, level.levelId), GildSeconds).Ease(Ease.OutBack).After(GildAfter).On(this);
        if (!isChapterComplete)
            return;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ChapterComplete);
        ThrowConfetti(Object);
    }

    /// <summary>The coins are on the player's account already: the gift shows how they get there.</summary>
    void Collect()
    {
        continueButton.Clicked = null;
        Currency.Coins.Fly(rosette.Object, App.getGameEcon.ChapterClearedReward, then: () =>
        {
            LabelOf(continueButton.Object).Text = NextLevel;
            continueButton.Clicked = Close;
        });
    }
}
