/*
 * Reads and writes the feature's current multiplier directly, with no copy kept here.
 */
namespace Game;

public sealed class Tweakpages_GoldenMultiplier : FeaturePage<Tweakpages_GoldenMultiplier, GoldenMultiplierManager>
{
    public float Multiplier { get => Feature.currentMultiplier; set => Feature.currentMultiplier = value; }
    public int NextCost => Feature.GetNextCost();
}
