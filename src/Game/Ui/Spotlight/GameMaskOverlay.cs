using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>
/// The tutorials' spotlight: darkens the screen and lifts the objects that matter above the dark. Each leaves a stand-in of its size, so that nothing
/// around it moves, and goes back to it at the end.
/// </summary>
public sealed class GameMaskOverlay : Singleton<GameMaskOverlay>
{
    const float DefaultDark = 0.65f, DefaultFade = 0.15f;

    public Canvas overlayCanvas = null!;
    public OpacityGroup overlayCanvasGroup = null!, backgroundCanvasGroup = null!;
    public SceneObject overlayObjectContainer = null!;
    public Graphic backgroundImage = null!;
    public SKColor backgroundColor = SKColors.Black.Fade(DefaultDark);
    public float bgFadeInDuration = DefaultFade, bgFadeOutDuration = DefaultFade;

    readonly List<OverlaidObject> overlaid = [];
    Tween? backgroundTween;
    bool blockRaycast = true;

    public event Action? OnOverlayOpened, OnOverlayClosed;

    /// <summary>Touches end here; otherwise they reach what lies below, also through the lifted objects.</summary>
    public bool BlockRaycasts
    {
        get => blockRaycast;
        set => overlayCanvasGroup.BlocksTouches = blockRaycast = value;
    }

    /// <summary>The dark itself takes no touches: beside the lifted objects the player can go on with the game.</summary>
    public bool LetsPlayGoOn { get => !backgroundImage.Touchable; set => backgroundImage.Touchable = !value; }

    public bool Interactable { get => overlayCanvasGroup.Interactable; set => overlayCanvasGroup.Interactable = value; }

    public float Alpha { get => overlayCanvasGroup.Alpha; set => overlayCanvasGroup.Alpha = value; }

    public static SceneObject View()
    {
        var overlay = new GameMaskOverlay
        {
            overlayCanvas = new() { Order = Depth.Spotlight, Visible = false },
            overlayCanvasGroup = new(),
            backgroundCanvasGroup = new() { Alpha = 0 },
            backgroundImage = new Image { Color = SKColors.Transparent },
            overlayObjectContainer = new SceneObject("Lifted").Fill(),
        };
        return new SceneObject("GameMaskOverlay")
        {
            overlay,
            overlay.overlayCanvas,
            overlay.overlayCanvasGroup,
            new SceneObject("dark") { overlay.backgroundCanvasGroup, overlay.backgroundImage }.Fill(),
            overlay.overlayObjectContainer,
        }.Fill();
    }

    /// <param name="bgColor">None keeps the last one.</param>
    public void SetOptions(SKColor? bgColor, float fadeInDuration, float fadeOutDuration)
    {
        backgroundColor = bgColor ?? backgroundColor;
        (bgFadeInDuration, bgFadeOutDuration) = (fadeInDuration, fadeOutDuration);
    }

    /// <summary>Lifts these above the dark, the last on top. While it is open, further ones join those already there.</summary>
    public void ShowOverlay(params ReadOnlySpan<SceneObject?> contentToOverlay)
    {
        backgroundTween?.Complete();
        overlayCanvas.Visible = true;
        (overlayCanvasGroup.Alpha, overlayCanvasGroup.BlocksTouches) = (1, blockRaycast);
        foreach (var content in contentToOverlay)
            if (content.Exists())
                Lift(content);
        backgroundTween = new Sequence()
            .Append(backgroundCanvasGroup.FadeTo(1, bgFadeInDuration).Ease(Ease.Linear))
            .Join(backgroundImage.ColorTo(backgroundColor, bgFadeInDuration).Ease(Ease.Linear))
            .On(this);
        OnOverlayOpened?.Invoke();
    }

    public void CloseOverlay(Action? onClosed = null) => CloseOverlay(forceImmediate: false, onClosed);

    public void CloseOverlay(bool forceImmediate, Action? onClosed = null)
    {
        backgroundTween?.Complete();
        if (!forceImmediate)
        {
            backgroundTween = backgroundCanvasGroup.FadeTo(0, bgFadeOutDuration).Ease(Ease.Linear).Then(() => Close(onClosed)).On(this);
            return;
        }
        backgroundCanvasGroup.Alpha = 0;
        Close(onClosed);
    }

    /// <summary>What holds the object's place while it is lifted.</summary>
    public SceneObject? GetStandInTransformForObject(SceneObject original) => overlaid.Find(lifted => lifted.transform == original)?.StandIn.OrNone();

    /// <summary>Where something in the overlay stands over this object, as <see cref="SceneObject.ScreenPosition"/>.</summary>
    public Vector2 TransformPositionToOverlaySpace(SceneObject objectTransform) => objectTransform.ScreenPosition;

    protected override void OnEnabled() => Screen.Resized += FollowScreen;
    protected override void OnDisabled() => Screen.Resized -= FollowScreen;

    void Lift(SceneObject content)
    {
        if (overlaid.Find(lifted => lifted.transform == content) is { } known)
            known.MoveToFront();
        else if (content.Parent is { } parent)
            overlaid.Add(new(content, parent, overlayObjectContainer));
    }

    void Close(Action? onClosed)
    {
        StopAllRoutines();
        PutBack();
        (overlayCanvasGroup.BlocksTouches, overlayCanvasGroup.Alpha, LetsPlayGoOn) = (false, 0, false);
        overlayCanvas.Visible = false;
        onClosed?.Invoke();
        OnOverlayClosed?.Invoke();
    }

    SceneObject[] PutBack()
    {
        var back = overlaid.Select(lifted => lifted.transform).ToArray();
        foreach (var lifted in overlaid)
            lifted.Return();
        overlaid.Clear();
        return back;
    }

    /// <summary>In a window of another size all things are laid out anew, in their own places: for one frame they go back.</summary>
    void FollowScreen()
    {
        if (overlaid.Count > 0)
            StartRoutine(LiftAgain(PutBack()));
    }

    IEnumerator LiftAgain(SceneObject[] contents)
    {
        yield return Wait.EndOfFrame;
        foreach (var content in contents)
            if (content.Exists())
                Lift(content);
    }
}
