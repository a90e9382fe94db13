/*
 * Checks that scene changes happen behind the fader's cover and that cover and overlay hold
 * touches back only as long as they should. The constructor puts a fader into the active scene and
 * lets 30 frames pass, so each test starts with it at rest. The tests then stop at chosen frames
 * of a fade and compare the scene's name, the alpha and what Hits finds at the front.
 */
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class FaderTests : GameWorld
{
    readonly ScreenFaderV2 fader;

    public FaderTests()
    {
        // Every name but "missing" gives a scene, built by an action that adds nothing to it.
        Scenes.Source = name => name == "missing" ? null : _ => { };
        Scenes.Active!.Add(ScreenFaderV2.View());
        fader = ScreenFaderV2.Instance!;
        Frame(30);
    }

    [Fact]
    public void A_scene_changes_behind_the_cover_and_one_change_comes_at_a_time()
    {
        fader.GotoScene("first");
        // Dropped, because the first change is under way: the scene that follows is "first".
        fader.GotoScene("second");
        Frame(6);
        Assert.Equal(("test", true, true), (Scenes.Active!.Name, fader.isFading, Hits.Front(default) != null));
        Frame(10);
        Assert.Equal("first", Scenes.Active!.Name);
        Assert.InRange(fader.canvasGroup.Alpha, 0.5f, 1);
        Frame(20);
        Assert.Equal((0f, false, null), (fader.canvasGroup.Alpha, fader.isFading, Hits.Front(default)));
    }

    [Fact]
    public void A_scene_can_be_left_while_it_fades_in()
    {
        fader.GotoScene("first");
        // At frame 17 the new scene is there and still fades in, but touches pass again. From here
        // on another change is accepted.
        Frame(17);
        Assert.Equal(("first", true, null), (Scenes.Active!.Name, fader.isFading, Hits.Front(default)));
        fader.GotoScene("second");
        Frame(40);
        Assert.Equal(("second", 0f, false), (Scenes.Active!.Name, fader.canvasGroup.Alpha, fader.isFading));
    }

    [Fact]
    public void A_missing_scene_leaves_the_old_one_in_sight()
    {
        fader.GotoScene("missing");
        Frame(40);
        Assert.Equal(("test", 0f, false), (Scenes.Active!.Name, fader.canvasGroup.Alpha, fader.isLoadingScene));
        // The failed load reports exactly one error, which is taken off the list once it has been
        // checked.
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void The_overlay_blocks_touches_at_once_and_lets_them_through_while_it_fades()
    {
        Scenes.Active!.Add(ScreenOverlay.View());
        var overlay = ScreenOverlay.Instance!;
        overlay.ToggleDarkener(state: true, animated: false, duration: 0);
        Assert.Equal((SKColors.Black.Fade(0.78f), true), (overlay.screenBlocker.Color, Hits.Front(default) != null));
        overlay.ToggleDarkener(state: false, animated: true, duration: 0.3f);
        // 5 of the 18 frames that 0.3 s take: the darkness is still on its way out, but touches
        // already go through.
        Frame(5);
        Assert.Null(Hits.Front(default));
        Assert.InRange(overlay.screenBlocker.Alpha, 0.05f, 0.75f);
        Frame(20);
        Assert.Equal(0, overlay.screenBlocker.Alpha);
    }
}
