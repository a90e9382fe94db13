/*
 * Checks the backdrop that WindowBackgroundHandler lays behind windows: how far it has faded in,
 * which background is active and whether it stops touches. Show asks for a type and lets frames
 * pass; Alpha and BlocksTouches then read the outcome from the scene.
 */
using Engine;
using static Game.WindowBackgroundType;

namespace Game.Tests;

public sealed class BackdropTests : GameWorld
{
    readonly WindowBackgroundHandler handler = new();

    public BackdropTests() => Scenes.Active!.Add(WindowBackgroundHandler.View(handler));

    void Show(WindowBackgroundType type, int frames)
    {
        handler.HandleWindowShowing(type);
        Frame(frames);
    }

    /// <summary>
    /// An inactive canvas counts as 0, whatever alpha it still holds.
    /// </summary>
    float Alpha => handler.alphaCanvas.Object.Active ? handler.alphaCanvas.Alpha : 0;

    bool BlocksTouches => Hits.Front(default) != null;

    [Fact]
    public void The_first_fades_in_and_the_last_out()
    {
        Show(DARKEN, frames: 5);
        Assert.InRange(Alpha, 0.05f, 0.95f);
        Frame(20);
        Assert.Equal((1f, true, true), (Alpha, handler.bg_darken.Active, BlocksTouches));
        handler.CloseBackgrounds();
        Frame(5);
        var left = Alpha;
        Assert.InRange(left, 0.05f, 0.95f);

        // Shown again halfway through fading out, it goes on from the alpha it had reached and
        // doesn't drop to 0 first.
        Show(DARKEN, frames: 1);
        Assert.InRange(Alpha, left, 1);
        handler.CloseBackgrounds();
        Frame(25);
        Assert.Equal((0f, false), (Alpha, BlocksTouches));
    }

    [Fact]
    public void One_follows_the_other_without_a_fade()
    {
        Show(DARKEN, frames: 25);
        // A single frame is enough here: the backgrounds change places while alpha stays 1.
        Show(BLUR_TRANSLUCENT, frames: 1);
        Assert.Equal((1f, false, true), (Alpha, handler.bg_darken.Active, handler.bg_blurred.Active));
        Show(EXCLUSIVE, frames: 1);
        // EXCLUSIVE shows no backdrop, but touches are still stopped.
        Assert.Equal((0f, true), (Alpha, BlocksTouches));
    }

    [Fact]
    public void An_invisible_one_only_blocks_touches()
    {
        Show(INVISIBLE, frames: 1);
        Assert.Equal((0f, true), (Alpha, BlocksTouches));
        handler.CloseBackgrounds();
        // No frame runs after the close, so the blocking has to end within the call.
        Assert.False(BlocksTouches);
    }
}
