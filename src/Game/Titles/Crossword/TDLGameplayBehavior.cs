/*
 * Turns the demo popup on and leaves the rest to CrosswordGameplayBehavior.
 */
namespace Game;

public sealed class TDLGameplayBehavior : CrosswordGameplayBehavior
{
    public override bool DemoPopupEnabled() => true;
}
