namespace Game;

/// <summary>How a title tells of its chapters.</summary>
public partial class Skin
{
    /// <summary>One of the chapter's levels: they stand side by side, and those that are done have come to life. Null where a bar tells how far it is.</summary>
    /// <param name="index">Counts from 0.</param>
    public virtual SceneObject? Step(int index, bool isDone) => null;

    /// <summary>What they stand on.</summary>
    public virtual Shape? StepGround() => null;

    /// <summary>When the latest step comes to life.</summary>
    public virtual void CheerStep(SceneObject step) => ParticleEffects.Sparkle.PlayOn(step);

    /// <summary>Puts a new chapter's ground together over the old one; it then stays. Null where the ground fades in.</summary>
    /// <param name="room">What it fills, in points.</param>
    public virtual SceneObject? Compose(Sprite ground, Vector2 room, float seconds) => null;
}
