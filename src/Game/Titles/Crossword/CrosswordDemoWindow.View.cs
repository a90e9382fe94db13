/*
 * Builds the demonstration's view around a given window and fills in its skip button and hand. The
 * title's lights are added first, then a front layer whose canvas is ordered above the spotlight,
 * which keeps hand and button visible over the darkness. The back button can't close the window.
 */
using static Game.Look;

namespace Game;

public abstract partial class CrosswordDemoWindow
{
    /// <summary>What the title lights up with lies below the hand and the way out, which stand above the darkness.</summary>
    protected static SceneObject View(CrosswordDemoWindow window, params ReadOnlySpan<SceneObject> lights)
    {
        var skip = Push("SkipTutorial", Localization.Localize("skip_tutorial_upper", "SKIP TUTORIAL"), Tone.Dim, 360, 84);
        skip.Clicked = window.OnSkipTutorialClick;
        window.SkipTutorialBtn = skip.Object;
        var view = new SceneObject { window, new WindowSetting { backgroundType = WindowBackgroundType.UNBLOCKED, backButtonCanClose = false } }.Fill();
        foreach (var light in lights)
            view.Add(light);
        view.Add(new SceneObject("Front")
        {
            new Canvas { Order = Depth.Spotlight + 1 },
            skip.Object.At(0, -GameArea.TopBarHeight - 70, Anchors.Top),
            SwipingHand.View(window.handCursor = new()),
        }.Fill());
        return view;
    }
}
