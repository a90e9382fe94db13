namespace Game;

/// <summary>Something that a feature sells in the store beside the standard packs.</summary>
/// <param name="View">Made anew whenever the store shows its shelves.</param>
public sealed record StoreOffer(StoreCategory Category, Func<GameStoreUI, SceneObject> View)
{
    /// <summary>So many standard packs stand above it.</summary>
    public int Below { get; init; }
}
