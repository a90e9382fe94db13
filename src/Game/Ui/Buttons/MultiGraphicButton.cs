/*
 * Spreads a button's state over further parts. Show handles the press: overlays, moved parts and
 * scaled parts, always reckoned from the rest values it stored on its first call. ShowDisabled
 * handles the switched-off look, either with overlays or by paling the extra graphics along with
 * the button. A subclass can override ShowDisabled to change when the button pales.
 */
namespace Game;

/// <summary>A button of several parts: some pale with it, some show only while it is pressed or switched off, and some move when it is pressed.</summary>
public class MultiGraphicButton : PushButton
{
    const float FadeSeconds = 0.1f;

    /// <summary>Graphics beside the button that pale with it.</summary>
    public List<Graphic> additionalGraphics = [];
    public float disabledAlpha = 0.4f;

    /// <summary>Switched off, the button shows these instead of paling.</summary>
    public bool useOverlay;
    public List<Graphic> overlays = [];

    public bool useOverlayWhenPressed;
    public List<Graphic> pressedOverlays = [];

    public List<SceneObject> offsetTransforms = [];
    public TransformType pressedOffsetType;
    public Vector2 pressedOffset;

    public List<SceneObject> scalingTransforms = [];
    public TransformType pressedScalingType;
    public Vector2 pressedScale = Vector2.One;

    /// <summary>
    /// Matched to the lists above by index, so those must be filled before the first Show; a part
    /// added later would have no rest value.
    /// </summary>
    List<Vector2>? initialOffsetTransformsPos, initialScalingTransformsValue;

    protected override void Show(ButtonState state, bool instant)
    {
        // Taken once, before anything is moved, and even while the object is inactive. Taken again
        // during a press, the pressed place would pass for the rest.
        initialOffsetTransformsPos ??= offsetTransforms.ConvertAll(part => part.Position);
        initialScalingTransformsValue ??= scalingTransforms.ConvertAll(part => part.Scale);
        if (!Object.IsActive)
            return;
        var pressed = state == ButtonState.Pressed;
        if (useOverlayWhenPressed)
            pressedOverlays.ForEach(overlay => overlay.Enabled = pressed);
        // Set from the rest position, not added to the current one, so repeated presses don't
        // drift: from (10, 20) an offset of (0, -6) gives (10, 14) each time, and release gives
        // (10, 20) back.
        for (var i = 0; i < offsetTransforms.Count; i++)
            offsetTransforms[i].Position = initialOffsetTransformsPos[i] + (pressed ? Offset : Vector2.Zero);
        // Pixel means the scale itself, otherwise it is a factor: for a part resting at 2, a
        // pressedScale of 0.9 gives 0.9 or 1.8.
        for (var i = 0; i < scalingTransforms.Count; i++)
            scalingTransforms[i].Scale = !pressed ? initialScalingTransformsValue[i]
                : pressedScalingType == TransformType.Pixel ? pressedScale : initialScalingTransformsValue[i] * pressedScale;
        base.Show(state, instant);
    }

    protected override void ShowDisabled(bool disabled, bool instant)
    {
        // With overlays the method ends here, so neither the extra graphics nor the base's own
        // look changes.
        if (useOverlay)
        {
            overlays.ForEach(overlay => overlay.Enabled = disabled);
            return;
        }
        SetAlpha(disabled ? disabledAlpha : 1, instant);
        base.ShowDisabled(disabled, instant);
    }

    public void SetAlpha(float targetAlpha, bool instant)
    {
        // Graphics that no longer exist are passed over, so the list needn't be tidied when one is
        // destroyed.
        foreach (var graphic in additionalGraphics.Where(graphic => graphic.Exists()))
            if (instant)
                graphic.Alpha = targetAlpha;
            else
                graphic.FadeTo(targetAlpha, FadeSeconds);
    }

    public Vector2 GetButtonDimension() => Object.Size * Object.Scale;

    /// <summary>
    /// Unless given in pixels, the offset is a share of the button's scaled size: (0, 0.1) on a
    /// button of 200 by 100 moves the parts by 10.
    /// </summary>
    Vector2 Offset => pressedOffsetType == TransformType.Pixel ? pressedOffset : pressedOffset * GetButtonDimension();
}
