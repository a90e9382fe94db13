/*
 * Has a FrameSkipper call CheckDimensions, which resizes the bar once the source's width differs
 * from maxWidth by more than Tolerance.
 */
namespace Game;

/// <summary>A progress bar whose full width follows the layout.</summary>
public class ExtraProgressFlexible : ExtraProgress
{
    const float Tolerance = 0.01f;

    FrameSkipper? skipper;

    public override void Init()
    {
        base.Init();
        skipper = Object.GetOrAdd<FrameSkipper>();
        skipper.updateLogic = CheckDimensions;
    }

    public override void UpdateUI()
    {
        // Must come before the base computes the bar from maxWidth; the first time, Init measures
        // it instead.
        if (hasInitialized && sourceTransform != null)
            maxWidth = sourceTransform.Width;
        base.UpdateUI();
    }

    public void CheckDimensions()
    {
        if (sourceTransform != null && Math.Abs(sourceTransform.Width - maxWidth) > Tolerance)
            UpdateUI();
    }
}
