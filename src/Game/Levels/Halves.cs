namespace Game;

/// <summary>What a level is played with, said once for every window: what one looks at, and what one touches.</summary>
/// <param name="Upper">What one looks at.</param>
/// <param name="Lower">What one touches.</param>
/// <param name="LowerShare">Of the screen's height, in an upright window.</param>
public sealed record Halves(SceneObject Upper, SceneObject Lower, float LowerShare)
{
    /// <param name="below">So much is left free on top.</param>
    public SceneObject View(float below)
    {
        Place(Lower, 0, LowerShare);
        Place(Upper, LowerShare, 1);
        Upper.SizeDelta = new(0, -below);
        Upper.Position = new(0, -below / 2);
        return new SceneObject("Play") { Upper, Lower }.Fill();
    }

    static void Place(SceneObject half, float low, float high)
    {
        half.Anchors = new(new(0, low), new(1, high));
        half.SizeDelta = Vector2.Zero;
    }
}
