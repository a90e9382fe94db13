namespace Game;

/// <summary>Something that a feature sells in the store beside the standard packs.</summary>
/// <param name="View">Made anew whenever the store shows its shelves.</param>
public sealed record StoreOffer(StoreCategory Category, Func<GameStoreUI, SceneObject> View)
{
    /// <summary>So many standard packs stand above it.</summary>
    public int Below { get; init; }

    /// <summary>It won't be there for ever: the way into the store tells of it.</summary>
    public bool IsSale { get; init; } = true;
}
