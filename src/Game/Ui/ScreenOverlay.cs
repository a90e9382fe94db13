/*
 * Lays one full-screen image over the game and changes its colour and whether it takes touches.
 * Both toggles go through Cover and share that image, so the latest call decides what is seen.
 * Switching either off fades to a clear colour.
 */
using SkiaSharp;

namespace Game;

/// <summary>Darkens or whitens the whole screen and blocks touches while it does. What is put below its object stays above the dark.</summary>
public sealed class ScreenOverlay : Singleton<ScreenOverlay>
{
    const float Dark = 0.78f;

    public Graphic screenBlocker = null!;

    public static SceneObject View()
    {
        var blocker = new Image { Color = SKColors.Transparent, Touchable = false };
        return new SceneObject("ScreenOverlay")
        {
            new Canvas { Order = Depth.Overlay },
            new ScreenOverlay { screenBlocker = blocker },
            new SceneObject("blocker") { blocker }.Fill(),
        }.Fill();
    }

    public void ToggleDarkener(bool state, bool animated, float duration) => Cover(state, SKColors.Black.Fade(Dark), animated, duration);
    public void ToggleWhiteout(bool state, bool animated, float duration) => Cover(state, SKColors.White, animated, duration);
    public void SetColor(SKColor endColor) => screenBlocker.Color = endColor;

    void Cover(bool state, SKColor color, bool animated, float duration)
    {
        // Touches are blocked or let through at once, not when the fade ends.
        screenBlocker.Touchable = state;
        screenBlocker.KillTweens();
        var end = state ? color : color.WithAlpha(0);
        // A clear image takes the new hue first; otherwise clear white would pass through grey on
        // its way to black.
        if (screenBlocker.Color.Alpha == 0)
            SetColor(color.WithAlpha(0));
        if (animated)
            screenBlocker.ColorTo(end, duration);
        else
            SetColor(end);
    }
}
