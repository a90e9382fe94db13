using SkiaSharp;
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>
/// After each level the big wheel turns on by a cabin, with the number that was played in its middle. At a chapter's end a gift takes the number's place. The way
/// on comes down on balloons.
/// </summary>
public sealed class CadrellesLevelClear : OwnLevelClear
{
    const float SignHeight = 124, NumberHeight = 480, GiftSize = 380, ButtonDelay = 0.5f;

    readonly BigWheel wheel = BigWheel.View();

    SceneObject main = null!, praise = null!, sign = null!, way = null!;
    Label percent = null!;

    protected override SceneObject Prize => main;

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
        var chapter = ChapterName(50);
        percent = Caption(size: 46, name: "percent");
        percent.Color = Palette.Hex("#FFE27A");
        var plate = new SceneObject("chapter") { new Shape { Fill = Tone.Calm.Face, Lip = new(9, Tone.Calm.Edge), Radius = 40, Shadow = Shade(10), Touchable = false }, chapter.Object.At(0, 24), percent.Object.At(0, -28) };
        plate.Size = new(408, SignHeight);
        return plate;
    }

    /// <summary>The button with the bunches that carry it.</summary>
    SceneObject Way()
    {
        var button = WayOn();
        var carried = new SceneObject("carried");
        foreach (var side in new[] { -1, 1 })
        {
            var bunch = new SceneObject("bunch") { new Image(Resources.Sprite("game/Cadrelles/bunch")) { Fit = ImageFit.Contain, Touchable = false } };
            bunch.Size = new(300, 382);
            carried.Add(bunch.At(side * (button.Object.Width / 2 - 90), button.Object.Height / 2 + 150));
        }
        carried.Add(button);
        carried.Size = button.Object.Size;
        return new SceneObject("way") { carried };
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ThrowConfetti(Object);
        wheel.Play(Done, delay: 0.5f);
        Tweens.Count((Done - 1) * 100 / CadrellesGameEcon.LevelsPerChapter, Done * 100 / CadrellesGameEcon.LevelsPerChapter, 0.8f, share => percent.Text = $"{share}%").After(0.6f).On(this);
        var carried = way.Children[0];
        carried.Y = Object.Height;
        carried.MoveYTo(0, 0.9f).Ease(Ease.OutBackBy(0.4f)).After(ButtonDelay);
    }

    /// <summary>In a wide window the wheel stands on the left, all else on the right.</summary>
    void Place(bool isWide)
    {
        BigWheel.Place(wheel.Object.Parent!, isWide, across: 0.27f);
        Place(praise, isWide ? Anchors.At(0.74f, 0.76f) : Anchors.Top, 0, isWide ? 0 : -250);
        Place(sign, isWide ? Anchors.At(0.74f, 0.6f) : Anchors.Bottom, 0, isWide ? 0 : 430);
        Place(way, isWide ? Anchors.At(0.74f, 0.24f) : Anchors.Bottom, 0, isWide ? 0 : 200);
    }
}
