namespace Engine;

/// <summary>Shows an animation on an object and its children, and can take all of it away again.</summary>
sealed class AnimationTween : Tween
{
    readonly Animation animation;
    readonly SceneObject target;
    readonly List<Puppet> puppets = [];

    public AnimationTween(Animation animation, SceneObject target)
    {
        (this.animation, this.target) = (animation, target);
        Owner = target;
    }

    protected internal override double Length => animation.Length;

    protected override void Begin()
    {
        foreach (var part in animation.Parts)
            if ((part.Name == "" ? target : target.Find(part.Name)) is { } found)
                puppets.Add(new(found, part));
            else
                Log.Error($"{target} has no part '{part.Name}'", target);
    }

    protected override void Render(double time, bool silently)
    {
        foreach (var puppet in puppets)
            puppet.Show((float)time);
    }

    protected override void OnKilled() => Undo(0);

    /// <summary>Everything as it was before; what was moved, turned or scaled takes this long to go back.</summary>
    public void Undo(float seconds)
    {
        foreach (var puppet in puppets)
            puppet.Rest(seconds);
    }
}
