using SkiaSharp;

namespace Game;

/// <summary>Darkens or whitens the whole screen and blocks touches while it does.</summary>
public sealed class ScreenOverlay : MonoSingleton<ScreenOverlay>
{
    const byte Dark = 199;

    public Graphic screenBlocker = null!;

    protected override void OnStarted()
    {
        SetColor(SKColors.Transparent);
        screenBlocker.Touchable = false;
        screenBlocker.Object.Active = true;
    }

    public void ToggleDarkener(bool state, bool animated, float duration) => Cover(state, SKColors.Black.WithAlpha(Dark), SKColors.Transparent, animated, duration);
    public void ToggleWhiteout(bool state, bool animated, float duration) => Cover(state, SKColors.White, SKColors.White.WithAlpha(0), animated, duration);
    public void SetColor(SKColor endColor) => screenBlocker.Color = endColor;

    void Cover(bool state, SKColor on, SKColor off, bool animated, float duration)
    {
        screenBlocker.Touchable = state;
        screenBlocker.Object.KillTweens();
        if (animated)
            screenBlocker.ColorTo(state ? on : off, duration);
        else
            SetColor(state ? on : off);
    }
}
