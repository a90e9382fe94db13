namespace Game;

/// <summary>Lets its icon jump when the player hasn't touched the screen for a while.</summary>
public sealed class HintReminderAnimation : Component
{
    const float JumpHeight = 50, JumpSeconds = 1;

    public float idleTriggerTime = 13;
    public required SceneObject icon;

    double nextTime;

    protected override void OnStarted() => Wait();

    protected override void OnFrame()
    {
        if (Pointer.IsPressed || Popups.AreShown)
            Wait();
        else if (Clock.Now >= nextTime)
        {
            icon.Jump(JumpHeight, JumpSeconds, count: 2);
            ParticleEffects.Sparkle.PlayOn(icon);
            Wait();
        }
    }

    void Wait() => nextTime = Clock.Now + idleTriggerTime;
}
