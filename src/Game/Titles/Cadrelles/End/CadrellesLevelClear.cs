using SkiaSharp;
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>
/// After each level the big wheel turns on by a cabin, with the number that was played in its middle. At a chapter's end a gift takes the number's place. The way
/// on comes down on balloons.
/// </summary>
public sealed class CadrellesLevelClear : Popup
{
    const float ButtonWidth = 780, ButtonHeight = 190, SignHeight = 124, NumberHeight = 480, GiftSize = 380, ButtonDelay = 0.7f, Descent = 900;

    readonly int played = App.Meta.PlayerLevel - 1;
    readonly bool isChapterComplete = PlayMode.Current.IsChapterComplete;
    readonly BigWheel wheel = BigWheel.View();

    SceneObject main = null!, praise = null!, sign = null!, way = null!;
    PushButton button = null!;
    Label percent = null!;

    static int LevelsPerChapter => CadrellesGameEcon.LevelsPerChapter;

    /// <summary>Levels of its chapter that are done, the one just played included.</summary>
    int Done => (played - 1) % LevelsPerChapter + 1;

    public CadrellesLevelClear() => Closed = isChapterComplete ? LevelFlow.GoOnToNextChapter : LevelFlow.GoOn;

    public override IWindowFamily? Family => WindowManager.Instance;
    public override WindowBackgroundType Backdrop => WindowBackgroundType.EXCLUSIVE;
    protected override bool HasSound => false;

    /// <summary>All that the level has earned is on the player's account.</summary>
    protected internal override void OnBackKey() => App.Meta.OnClickHome();

    protected override SceneObject View()
    {
        main = isChapterComplete ? Shining("gift", GiftSize) : FoilNumber.View(played, NumberHeight, BigWheel.Radius * 1.7f, delay: 0.25f);
        praise = new SceneObject("praise") { CardFace(60), Heading(Localization.Localize(isChapterComplete ? "chapter_clear_upper" : "level_clear_upper", isChapterComplete ? "CHAPTER CLEAR!" : "LEVEL CLEAR!"), 82).Object.Fill(40, 0, 40, 0) };
        praise.Size = new(680, 120);
        sign = Sign();
        way = Way();
        // That of the chapter just played, while the player's is the next one already.
        var ground = Scenes.Find<Background>()?.Picture ?? Background.Current;
        var sky = new SceneObject("sky") { new Image(Resources.Sprite(Landscapes.PathOf(ground))) { Fit = ImageFit.Cover } }.Fill();
        var stage = Stage.View("stage", new SceneObject("middle") { wheel, main }, praise, sign, way);
        stage.Arrange(Place);
        return new SceneObject("Clear") { sky, stage }.Fill();
    }

    SceneObject Sign()
    {
        var chapter = Caption(string.Format(Localization.Localize("chapter_upper_#", "CHAPTER {0}"), (played - 1) / LevelsPerChapter + 1), 50);
        percent = Caption(size: 46, name: "percent");
        percent.Color = Palette.Hex("#FFE27A");
        var plate = new SceneObject("chapter") { new Shape { Fill = Tone.Calm.Face, Lip = new(9, Tone.Calm.Edge), Radius = 40, Shadow = Shade(10), Touchable = false }, chapter.Object.At(0, 24), percent.Object.At(0, -28) };
        plate.Size = new(408, SignHeight);
        return plate;
    }

    /// <summary>The button with the bunches that carry it.</summary>
    SceneObject Way()
    {
        var text = isChapterComplete ? Localization.Localize("collect_upper", "COLLECT") : $"{Localization.Localize("level_upper", "LEVEL")} {App.Meta.PlayerLevel}";
        button = Push("Continue", text, Tone.Action, GoOn, ButtonWidth, ButtonHeight);
        var carried = new SceneObject("carried");
        foreach (var side in new[] { -1, 1 })
        {
            var bunch = new SceneObject("bunch") { new Image(Resources.Sprite("game/Cadrelles/bunch")) { Fit = ImageFit.Contain, Touchable = false } };
            bunch.Size = new(300, 382);
            carried.Add(bunch.At(side * (ButtonWidth / 2 - 90), ButtonHeight / 2 + 150));
        }
        carried.Add(button);
        carried.Size = new(ButtonWidth, ButtonHeight);
        return new SceneObject("way") { carried };
    }

    protected override void OnStarted()
    {
        AudioController.Sounds?.PlayGeneralSound(isChapterComplete ? AudioDefinition.GeneralClip.ChapterComplete : AudioDefinition.GeneralClip.LevelComplete);
        ThrowConfetti(Object);
        wheel.Play(Done, delay: 0.5f);
        Tweens.Count((Done - 1) * 100 / LevelsPerChapter, Done * 100 / LevelsPerChapter, 0.8f, share => percent.Text = $"{share}%").After(0.6f).On(this);
        var carried = way.Children[0];
        carried.Y = Descent;
        carried.MoveYTo(0, 0.8f).Ease(Ease.OutBackBy(0.8f)).After(ButtonDelay);
    }

    /// <summary>In a wide window the wheel stands on the left, all else on the right.</summary>
    void Place(bool isWide)
    {
        Place(wheel.Object.Parent!, isWide ? Anchors.At(0.27f, 0.47f) : Anchors.Center, 0, isWide ? 0 : 140, isWide ? 0.86f : 1);
        Place(praise, isWide ? Anchors.At(0.74f, 0.76f) : Anchors.Top, 0, isWide ? 0 : -250);
        Place(sign, isWide ? Anchors.At(0.74f, 0.6f) : Anchors.Bottom, 0, isWide ? 0 : 430);
        Place(way, isWide ? Anchors.At(0.74f, 0.24f) : Anchors.Bottom, 0, isWide ? 0 : 200);
    }

    static void Place(SceneObject part, Anchors anchors, float x, float y, float scale = 1)
    {
        part.At(x, y, anchors);
        part.Scale = new(scale);
    }

    void GoOn()
    {
        if (!isChapterComplete)
        {
            Close();
            return;
        }
        button.Interactable = false;
        AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
        ParticleEffects.StarBurst.PlayOn(main);
        Currency.Coins.Fly(main, App.getGameEcon.ChapterClearedReward, departure: Departure.Thrown, then: Close);
    }
}
