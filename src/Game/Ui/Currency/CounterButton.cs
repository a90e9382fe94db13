namespace Game;

/// <summary>A counter that can be tapped. It stays as bright when it can't.</summary>
public sealed class CounterButton : PushButton
{
    protected override void ShowDisabled(bool disabled, bool instant) { }
}
