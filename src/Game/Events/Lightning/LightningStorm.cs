namespace Game;

/// <summary>The time after lightning has struck. It begins with the next touch, and stands still when the player can't play.</summary>
public sealed class LightningStorm(LightningEvent lightning) : Component
{
    const float LongestStep = 0.25f;

    bool isAway;

    public bool HasBegun { get; private set; }

    protected override void OnFrame()
    {
        if (Popups.BlockGame || isAway || Object.Scene is { IsResting: true })
            return;
        HasBegun |= Pointer.WasPressed;
        if (HasBegun)
            lightning.Pass(MathF.Min(Clock.Delta, LongestStep));
    }

    protected override void OnPause(bool paused)
    {
        isAway = paused;
        if (paused)
            lightning.KeepTime();
    }

    protected override void OnQuit() => lightning.KeepTime();
    protected override void OnDestroyed() => lightning.KeepTime();
}
