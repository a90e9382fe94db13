namespace Engine;

/// <summary>A motion that ends where it began. Any number of them, and other tweens, can move the same object at once.</summary>
abstract class JoltTween : Tween
{
    readonly SceneObject target;
    readonly float seconds;
    Jolt added;

    protected JoltTween(SceneObject target, float seconds)
    {
        (this.target, this.seconds) = (target, seconds);
        Owner = target;
    }

    protected internal override double Length => seconds;

    protected abstract Jolt At(float progress);

    protected override void Begin() { }

    protected override void Render(double time, bool silently) => Add(time < seconds ? At((float)(time / seconds)) : default);

    protected override void OnKilled() => Add(default);

    void Add(Jolt jolt)
    {
        target.Jolt += jolt - added;
        added = jolt;
    }
}
