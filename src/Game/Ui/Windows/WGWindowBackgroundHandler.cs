/*
 * Keeps one group of layers, of which at most one is active, and moves it between backdrop types.
 * View builds the group and must run first, since it fills the handler's fields. The window family
 * then calls HandleWindowShowing or CloseBackgrounds, and both end in SetState, which compares the
 * wanted type with currentState. From there FadeOutOldDarkness either leads to the next type
 * itself or leaves that to FadeInNextDarkness.
 */
namespace Game;

/// <summary>The backdrop between the scene and a family's popups: changes with the shown popup, fades in with the first, out with the last.</summary>
public sealed class WGWindowBackgroundHandler : Component
{
    public OpacityGroup alphaCanvas = null!;
    public SceneObject bg_darken = null!, bg_vignette = null!, bg_vignette_dark = null!, bg_blurred = null!;
    public float fadeDuration = 0.3f;

    /// <summary>The backdrop with its layers. It fills its family and catches every touch that no popup takes.</summary>
    internal static SceneObject View(WGWindowBackgroundHandler handler)
    {
        var root = new SceneObject("Backdrop") { Active = false, Content = { (handler.alphaCanvas = new()), new TouchArea() } }.Fill();
        root.Add(handler.bg_darken = new SceneObject("darken") { new Image { Color = Palette.Deep.Fade(0.72f) } }.Fill());
        root.Add(handler.bg_vignette = new SceneObject("vignette") { new Vignette(0.3f, 0.85f) }.Fill());
        root.Add(handler.bg_vignette_dark = new SceneObject("dark vignette") { new Vignette(0.62f, 0.96f) }.Fill());
        root.Add(handler.bg_blurred = new SceneObject("blurred") { new Frost(), new Image { Color = Palette.Deep.Fade(0.4f) } }.Fill());
        return new SceneObject("Background") { handler, root }.Fill();
    }

    /// <summary>
    /// Matches the inactive root that View builds, so closing before any popup was shown does
    /// nothing.
    /// </summary>
    WGWindowBackgroundType currentState = WGWindowBackgroundType.UNBLOCKED;
    Tween? fadingTween;

    SceneObject Backdrop => alphaCanvas.Object;

    public void HandleWindowShowing(QMBWindowSetting? setting) => SetState(setting?.backgroundType ?? WGWindowBackgroundType.DARKEN);

    public void CloseBackgrounds() => SetState(WGWindowBackgroundType.UNBLOCKED);

    /// <summary>Kept until it is changed again.</summary>
    public void SetDarkenedBackgroundAlpha(float alpha)
    {
        var image = bg_darken.Get<Graphic>()!;
        // At 0 the image is switched off and keeps its former alpha; touches are still caught by
        // the root's TouchArea.
        image.Enabled = alpha > 0.001f;
        if (image.Enabled)
            image.Alpha = alpha;
    }

    void SetState(WGWindowBackgroundType next)
    {
        if (next == currentState)
            return;
        if (!FadeOutOldDarkness(currentState, next))
            FadeInNextDarkness(next, fadeDuration);
        // Set while a fade may still run: a popup that opens during a fade-out finds an unseen old
        // type, and FadeInNextDarkness stops that fade.
        currentState = next;
    }

    /// <summary>True when a fade-out began that leads to the next backdrop itself.</summary>
    bool FadeOutOldDarkness(WGWindowBackgroundType old, WGWindowBackgroundType next)
    {
        if (IsUnseen(old))
            return false;
        if (old == WGWindowBackgroundType.EXCLUSIVE)
        {
            alphaCanvas.Alpha = 0;
            Backdrop.Active = false;
            return false;
        }
        // Only a change to an unseen type takes time. DARKEN to VIGNETTE gets 0 and swaps layers
        // at full alpha, so the scene doesn't flash through between two popups.
        var fadeTime = IsUnseen(next) ? fadeDuration : 0;
        fadingTween?.Kill();
        if (fadeTime == 0)
            FadeInNextDarkness(next, 0);
        else
            fadingTween = alphaCanvas.FadeTo(0, fadeTime).Then(() => FadeInNextDarkness(next, fadeTime));
        return true;
    }

    void FadeInNextDarkness(WGWindowBackgroundType next, float duration)
    {
        fadingTween?.Kill();
        ActivateBackgroundType(next);
        if (IsUnseen(next))
            return;
        alphaCanvas.Alpha = 0;
        Backdrop.Active = true;
        // Stays at alpha 0 but active: nothing is drawn, yet touches don't reach the scene.
        if (next == WGWindowBackgroundType.EXCLUSIVE)
            return;
        if (duration == 0)
            alphaCanvas.Alpha = 1;
        else
            fadingTween = alphaCanvas.FadeTo(1, duration);
    }

    void ActivateBackgroundType(WGWindowBackgroundType type)
    {
        if (type == WGWindowBackgroundType.EXCLUSIVE)
            return;
        bg_darken.Active = type == WGWindowBackgroundType.DARKEN;
        bg_vignette.Active = type == WGWindowBackgroundType.VIGNETTE;
        bg_vignette_dark.Active = type == WGWindowBackgroundType.VIGNETTE_DARK;
        bg_blurred.Active = type is WGWindowBackgroundType.BLUR_TRANSLUCENT or WGWindowBackgroundType.BLUR_EXCLUSIVE;
        // INVISIBLE has no layer but keeps the root active to catch touches; only UNBLOCKED lets
        // them through.
        Backdrop.Active = type != WGWindowBackgroundType.UNBLOCKED;
    }

    static bool IsUnseen(WGWindowBackgroundType type) => type is WGWindowBackgroundType.UNBLOCKED or WGWindowBackgroundType.INVISIBLE;
}
