/*
 * Turns the demo popup on and leaves the rest to CrosswordGameplayBehavior.
 */
namespace Game;

public sealed class TandrelGameplayBehavior : CrosswordGameplayBehavior
{
    public override bool DemoPopupEnabled() => true;
}
