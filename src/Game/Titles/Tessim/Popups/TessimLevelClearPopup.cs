using Game;
using static Game.Look;

namespace Tessim;

/// <summary>A level's end: its tiles stay in the wall as a star, which is gilded by one more point. A chapter ends with its gift.</summary>
public sealed class TessimLevelClearPopup : Popup
{
    const float StarAboveMiddle = 150, SettleSeconds = 0.4f, GildAfter = 0.4f, GildSeconds = 0.8f, CollectSeconds = 0.8f, BorderHeight = 360;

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
        var ways = InRow(34, continueButton, isChapterComplete ? null : FreeCoins());
        star.Size = new(StarJoy.LargestStar);
        var starPlace = new SceneObject("StarPlace") { Fitting.View(star) };
        starPlace.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(starPlace);
            else
                starPlace.At(0, StarAboveMiddle, Anchors.Center).Size = star.Size;
        });
        return new SceneObject("Clear")
        {
            new SceneObject("Ground") { new Image(Resources.Sprite(Landscapes.PathOf(Background.Current))) { Fit = ImageFit.Cover } }.Fill(),
            Wall.View(BorderHeight),
            Stage.View("Parts", CounterView.AtTopRight(Currency.Coins), Plaster.Place(heading.Object, -240, -340), starPlace, Plaster.Place(state, BorderHeight + 140, 600), Plaster.Place(ways, 203, 410)),
        }.Fill();
    }

    /// <summary>While there is a video to watch.</summary>
    static NetworkedButton? FreeCoins()
    {
        if (AdsUIController.Instance?.HasVideo != true || !GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel - 1, App.getGameEcon.postLevelRewardedVideo_Level))
            return null;
        var (coins, caption) = (VideoCoins.Now, Caption(Localization.Localize("free_coins_upper", "FREE COINS"), 40));
        (caption.Color, caption.Object.Size) = (Plaster.Ink, new(270, 50));
        caption.FitLine(40, 24);
        var offer = Push<NetworkedButton>("FreeCoins", "", Tone.Quiet, 306, 190);
        offer.Object.Add(InRow(24, Icon("video", 84), Icon("coin", 84)).At(0, 28));
        offer.Object.Add(caption.Object.At(0, -48));
        return offer.Offer(AdPlacementTag.rewarded_level_complete, watched =>
        {
            coins.Pay(Events.AD_SEEN_REW_VID_PL, until: watched);
            watched.Interactable = false;
            Currency.Coins.Fly(watched.Object, coins.Total);
        });
    }

    static string NextLevel => string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Meta.PlayerLevel);

    void Show(float share)
    {
        rosette.Gilded = share * Rosette.Points;
        progress.Text = $"{MathF.Floor(share * 100 + 0.01f)}%";
    }

    protected override void OnStarted()
    {
        if (GameBoardGenerator.Instance is { } board)
        {
            // Where it was laid on the board.
            rosette.Object.ScreenPosition = board.Object.ScreenPosition;
            rosette.Object.MoveTo(Vector2.Zero, SettleSeconds).Ease(Ease.InOutSine);
        }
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
        Currency.Coins.Fly(rosette.Object, App.getGameEcon.ChapterClearedReward);
        // Nobody has to wait for the last coin.
        After(CollectSeconds, () =>
        {
            LabelOf(continueButton.Object).Text = NextLevel;
            continueButton.Clicked = Close;
        });
    }
}
