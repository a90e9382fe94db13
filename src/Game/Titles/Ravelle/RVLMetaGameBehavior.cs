/*
 * Answers yes when asked whether the golden multiplier manager is supported.
 */
namespace Game;

public sealed class RVLMetaGameBehavior : TDLMetaGameBehavior
{
    public override bool SupportsGoldenMultiplierManager() => true;
}
