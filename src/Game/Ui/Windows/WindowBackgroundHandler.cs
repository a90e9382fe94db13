namespace Game;

/// <summary>The backdrop between the scene and a family's popups: changes with the shown popup, fades in with the first, out with the last.</summary>
public sealed class WindowBackgroundHandler : Component
{
    public OpacityGroup alphaCanvas = null!;
    public SceneObject bg_darken = null!, bg_vignette = null!, bg_vignette_dark = null!, bg_blurred = null!;
    public float fadeDuration = 0.3f;

    /// <summary>The backdrop with its layers. It fills its family and catches every touch that no popup takes.</summary>
    internal static SceneObject View(WindowBackgroundHandler handler)
    {
        var root = new SceneObject("Backdrop") { Active = false, Content = { (handler.alphaCanvas = new()), new TouchArea() } }.Fill();
        root.Add(handler.bg_darken = new SceneObject("darken") { new Image { Color = Palette.Deep.Fade(0.72f) } }.Fill());
        root.Add(handler.bg_vignette = new SceneObject("vignette") { new Vignette(0.3f, 0.85f) }.Fill());
        root.Add(handler.bg_vignette_dark = new SceneObject("dark vignette") { new Vignette(0.62f, 0.96f) }.Fill());
        root.Add(handler.bg_blurred = new SceneObject("blurred") { new Frost(), new Image { Color = Palette.Deep.Fade(0.4f) } }.Fill());
        return new SceneObject("Background") { handler, root }.Fill();
    }

    WindowBackgroundType currentState = WindowBackgroundType.UNBLOCKED;
    Tween? fadingTween;

    SceneObject Backdrop => alphaCanvas.Object;

    public void HandleWindowShowing(WindowBackgroundType type) => SetState(type);

    public void CloseBackgrounds() => SetState(WindowBackgroundType.UNBLOCKED);

    /// <summary>Kept until it is changed again.</summary>
    public void SetDarkenedBackgroundAlpha(float alpha)
    {
        var image = bg_darken.Get<Graphic>()!;
        image.Enabled = alpha > 0.001f;
        if (image.Enabled)
            image.Alpha = alpha;
    }

    void SetState(WindowBackgroundType next)
    {
        if (next == currentState)
            return;
        var wasSeen = IsSeen(currentState);
        currentState = next;
        // What still fades out after the last popup holds nobody up.
        alphaCanvas.BlocksTouches = next != WindowBackgroundType.UNBLOCKED;
        // One takes the other's place at once, also while that still fades in.
        if (wasSeen && IsSeen(next))
        {
            Activate(next);
            return;
        }
        fadingTween?.Kill();
        if (IsSeen(next))
        {
            if (!Backdrop.Active)
                alphaCanvas.Alpha = 0;
            Activate(next);
            fadingTween = alphaCanvas.FadeTo(1, fadeDuration);
        }
        else if (next != WindowBackgroundType.EXCLUSIVE && Backdrop.Active && alphaCanvas.Alpha > 0)
            fadingTween = alphaCanvas.FadeTo(0, fadeDuration).Then(() => Activate(next));
        else
        {
            alphaCanvas.Alpha = 0;
            Activate(next);
        }
    }

    void Activate(WindowBackgroundType type)
    {
        Backdrop.Active = type != WindowBackgroundType.UNBLOCKED;
        if (type == WindowBackgroundType.EXCLUSIVE)
            return;
        bg_darken.Active = type == WindowBackgroundType.DARKEN;
        bg_vignette.Active = type == WindowBackgroundType.VIGNETTE;
        bg_vignette_dark.Active = type == WindowBackgroundType.VIGNETTE_DARK;
        bg_blurred.Active = type is WindowBackgroundType.BLUR_TRANSLUCENT or WindowBackgroundType.BLUR_EXCLUSIVE;
    }

    static bool IsSeen(WindowBackgroundType type) =>
        type is not (WindowBackgroundType.UNBLOCKED or WindowBackgroundType.INVISIBLE or WindowBackgroundType.EXCLUSIVE);
}
