namespace Game;

/// <summary>What a level is played with, said once for every window: what one looks at, and what one touches.</summary>
/// <param name="Upper">What one looks at: above, or in a wide window on the left.</param>
/// <param name="Lower">What one touches: below, or on the right.</param>
/// <param name="LowerShare">Of the screen's height, in a tall window.</param>
public sealed record Halves(SceneObject Upper, SceneObject Lower, float LowerShare)
{
    /// <param name="below">So much is left free on top.</param>
    public SceneObject View(float below)
    {
        Lower.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutRight(Lower);
            else
                Place(Lower, 0, LowerShare, 0);
        });
        Upper.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(Upper);
            else
                Place(Upper, LowerShare, 1, below);
        });
        return new SceneObject("Play") { Upper, Lower }.Fill();
    }

    static void Place(SceneObject half, float low, float high, float below)
    {
        half.Anchors = new(new(0, low), new(1, high));
        half.SizeDelta = new(0, -below);
        half.Position = new(0, -below / 2);
    }
}
