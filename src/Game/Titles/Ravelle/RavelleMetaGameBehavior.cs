/*
 * Answers yes when asked whether the golden multiplier manager is supported.
 */
namespace Game;

public sealed class RavelleMetaGameBehavior : TandrelMetaGameBehavior
{
    public override bool SupportsGoldenMultiplierManager() => true;
}
