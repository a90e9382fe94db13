/*
 * Darkens the screen through the one GameMaskOverlay, leaving the lit objects bright, until Hide
 * closes it. Show needs the overlay's instance to exist.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Darkens the screen but for what is needed now.</summary>
static class Dimmer
{
    const float Dark = 0.785f, FadeSeconds = 0.15f;

    public static bool IsShown => GameMaskOverlay.Instance is { overlayCanvas.Visible: true };

    public static void Show(params ReadOnlySpan<SceneObject> lit) => Show(SKColors.Black.Fade(Dark), lit);

    public static void Show(SKColor color, params ReadOnlySpan<SceneObject> lit)
    {
        GameMaskOverlay.Instance!.SetOptions(color, FadeSeconds, FadeSeconds);
        GameMaskOverlay.Instance.ShowOverlay(lit);
    }

    /// <summary>
    /// Without an overlay instance nothing happens, and then isn't passed on to be run.
    /// </summary>
    public static void Hide(Action? then = null) => GameMaskOverlay.Instance?.CloseOverlay(then);
}
