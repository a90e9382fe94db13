namespace Game;

/// <summary>Makes its object larger or smaller with the shape of the picture, from narrow to wide.</summary>
public sealed class ScaleBasedOnAspectRatio : Component
{
    public float aspectRatioMin = 1, aspectRatioMax = 1.33f, scaleToAtMin = 1, scaleToAtMax = 1.2f;
    public bool onlyUpdateOnce;

    protected override void OnFrame()
    {
        Object.Scale = new(ScaleAt(Screen.Pixels.X / Screen.Pixels.Y));
        if (onlyUpdateOnce)
            Destroy();
    }

    public float ScaleAt(float aspectRatio) =>
        float.Lerp(scaleToAtMin, scaleToAtMax, Math.Clamp(UIGradientUtils.InverseLerp(aspectRatioMin, aspectRatioMax, aspectRatio), 0, 1));
}
