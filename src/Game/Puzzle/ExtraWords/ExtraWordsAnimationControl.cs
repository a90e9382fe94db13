namespace Game;

/// <summary>Lets a full jar jump for joy: once when it appears, then rocking until it is emptied.</summary>
public sealed class ExtraWordsAnimationControl : Component
{
    const float JumpHeight = 70, JumpSeconds = 0.6f, RockDegrees = 7, RockSeconds = 0.9f, Pause = 0.7f;

    Tween? motion;

    protected override void OnEnabled()
    {
        ParticleEffects.Sparkle.PlayOn(Object);
        Object.Jump(JumpHeight, JumpSeconds, count: 2);
        motion = new Sequence().Wait(JumpSeconds + Pause).Append(Object.PunchRotation(RockDegrees, RockSeconds, vibrato: 4)).Loop().On(this);
    }

    protected override void OnDisabled() => motion?.Kill();
}
