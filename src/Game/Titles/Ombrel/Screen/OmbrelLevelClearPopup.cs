/*
 * Builds the level-end screen around the picture of the level just played. View creates the parts
 * and hands Place to the stage, which arranges them for a wide or a tall window; OnStarted then
 * animates the picture and the newest drop, so it needs View to have run. The base class's chapter
 * state decides whether the gift is shown and how many drops are lit.
 */
using SkiaSharp;
using Game;
using static Game.Look;

namespace Ombrel;

/// <summary>
/// After each level the picture that was spelled stands in the street for real, and the cat looks round. A drop on the sill lights up for each level of the
/// chapter; with the last one comes a gift.
/// </summary>
public sealed class OmbrelLevelClearPopup : OwnLevelClear
{
    const float ThingSize = 600, GiftSize = 280, DropWidth = 40, DropHeight = 47, SillWidth = 920, SillHeight = 92, SignSize = 124;

    static readonly SKColor mistColour = Palette.Hex("#D3E4E7");

    readonly string picture = LevelFlow.Current?.levelName ?? "";
    /// <summary>
    /// The lit drops alone, in the order of the chapter's levels; each lies on an unlit one.
    /// </summary>
    readonly List<SceneObject> drops = [];

    SceneObject thing = null!, gift = null!, scene = null!, clear = null!, sill = null!, way = null!;

    protected override SceneObject Prize => gift;

    protected override SceneObject View()
    {
        // Without a current level the umbrella stands in for the picture, and the name below is
        // hidden.
        thing = Part(picture.Length > 0 ? $"things/{picture}" : "umbrella", ThingSize, ThingSize);
        gift = Shining("gift", GiftSize);
        gift.Active = isChapterComplete;
        var name = Pill(picture.Replace('-', ' '), 58, 0.7f, "Thing");
        name.Object.Active = picture.Length > 0;
        // The picture's middle is at height 0, so its lower edge is at -300. Shadow, cat, gift and
        // name are placed from there and follow when ThingSize changes.
        const float ground = -ThingSize / 2;
        scene = new SceneObject("scene")
        {
            Shadow(ThingSize * 0.9f).At(-40, ground),
            thing.At(-40, 0),
            Part("cat-round", 300, 252).At(330, ground + 104),
            gift.At(-340, ground + 110),
            name.Object.At(-40, ground - 66),
        };
        clear = Part("clear", 1000, 434);
        sill = Sill();
        var button = WayOn();
        // The button shows the shape of the next board. It goes without at a chapter's end, and
        // after the last board, where Get returns null.
        if (!isChapterComplete && OmbrelLevels.Get(App.Meta.PlayerLevel) is { } next)
            button.Object.Find("content")!.Add(BoardSign.View(next, SignSize, Tone.Action.Text.Fade(0.75f)));
        way = new SceneObject("way") { new Beckoning(), button };
        var street = new SceneObject("street") { new Image(Glass.Street) { Fit = ImageFit.Cover } }.Fill();
        // The last mist, in which the word is written.
        var mist = new SceneObject("mist") { new Shape { Fill = new(mistColour, mistColour.Fade(0.84f), mistColour.Fade(0), mistColour.Fade(0), mistColour.Fade(0)), Touchable = false } }.Fill();
        // Only these four are arranged; street and mist fill the whole window behind them.
        var stage = Stage.View("stage", clear, scene, sill, way);
        stage.Arrange(Place);
        return new SceneObject("Clear") { street, mist, stage }.Fill();
    }

    /// <summary>
    /// Contain fits the sprite into the given size without distorting it, so pictures of any
    /// proportions can share one square.
    /// </summary>
    static SceneObject Part(string name, float width, float height)
    {
        var part = new SceneObject(name) { new Image(Resources.Sprite($"game/Ombrel/{name}")) { Fit = ImageFit.Contain, Touchable = false } };
        part.Size = new(width, height);
        return part;
    }

    static SceneObject Shadow(float width)
    {
        var shadow = new SceneObject("shadow") { new Shape { IsOval = true, Fill = Palette.Hex("#301A10").Fade(0.3f), Shadow = new(0, 16, Palette.Hex("#301A10").Fade(0.5f)), Touchable = false } };
        shadow.Size = new(width, 44);
        return shadow;
    }

    SceneObject Sill()
    {
        var chapter = ChapterName(44);
        chapter.Align = Align.Left;
        var row = new SceneObject("drops") { new Row { Spacing = 10 } };
        for (var i = 0; i < OmbrelGameEcon.LevelsPerChapter; i++)
        {
            var lit = Part("drop-lit", DropWidth, DropHeight);
            // The drop of the level just finished starts unseen: with Done at 4, the first three
            // are lit at once and the fourth is left for OnStarted to fade in.
            lit.Add(new OpacityGroup { Alpha = i < Done - 1 ? 1 : 0 });
            drops.Add(lit);
            var drop = Part("drop", DropWidth, DropHeight);
            // As a child of the unlit drop, the lit one covers it when it fades in, and the row
            // counts the two as one.
            drop.Add(lit);
            row.Add(drop);
        }
        var plate = new SceneObject("sill") { new Shape { Fill = Palette.Night.Fade(0.9f), Radius = Shape.Round, Touchable = false }, chapter.Object.Fill(44, 0, SillWidth - 340, 0), row.At(130, 0) };
        plate.Size = new(SillWidth, SillHeight);
        return plate;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ParticleEffects.Sparkle.PlayOn(scene);
        // Set before the growth begins, so that the picture doesn't show at full size during the
        // short delay.
        thing.Scale = new(0.3f);
        thing.ScaleTo(1, 0.6f).Ease(Ease.OutBack).After(0.1f);
        // Needs Done to be from 1 to the chapter's length, as it picks from the list.
        var newest = drops[Done - 1];
        // The picture has finished growing at 0.7 seconds (0.1 of delay and 0.6 of growth), so the
        // drop lights up after it.
        newest.FadeTo(1, 0.4f).After(0.9f);
        newest.PunchScale(0.6f, 0.6f, vibrato: 4).After(0.9f);
    }

    /// <summary>In a wide window what stands in the street is on the left, all else on the right.</summary>
    void Place(bool isWide)
    {
        // Wide windows place the parts by shares of the window, with no offset; tall ones hang
        // them from an edge or the centre by fixed distances. The title is 1000 across, so it
        // alone is shrunk, to 800, to fit the right side.
        Place(clear, isWide ? Anchors.At(0.74f, 0.78f) : Anchors.Top, 0, isWide ? 0 : -330, isWide ? 0.8f : 1);
        Place(scene, isWide ? Anchors.At(0.27f, 0.5f) : Anchors.Center, 0, isWide ? 0 : -60);
        // In a tall window the sill stands 400 above the lower edge and the button 220, which
        // keeps them apart.
        Place(sill, isWide ? Anchors.At(0.74f, 0.48f) : Anchors.Bottom, 0, isWide ? 0 : 400);
        Place(way, isWide ? Anchors.At(0.74f, 0.24f) : Anchors.Bottom, 0, isWide ? 0 : 220);
    }
}
