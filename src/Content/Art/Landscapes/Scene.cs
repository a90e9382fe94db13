namespace Content.Art;

/// <summary>One landscape. Its resource is named after its class.</summary>
abstract class Scene
{
    /// <summary>The colour that stands out in it, for the game's highlights over it.</summary>
    public abstract string Accent { get; }

    /// <summary>What drifts through the air: one of the game's effects, such as "Petals".</summary>
    public virtual string Drift => "";

    /// <param name="painting">The empty sheet.</param>
    /// <param name="figures">Icons that serve as small figures: animals, boats.</param>
    public abstract void Paint(Painting painting, IconPackage figures);
}
