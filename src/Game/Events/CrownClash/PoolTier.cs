namespace Game;

/// <summary>What the better side of a clash has when both together have earned so much.</summary>
/// <param name="Pool">The crowns of both.</param>
public sealed record PoolTier(int Pool, int Coins, int Golden)
{
    /// <param name="tiers">The smallest pool first; it takes nothing.</param>
    public static PoolTier Reached(IReadOnlyList<PoolTier> tiers, int pool) => tiers.LastOrDefault(tier => tier.Pool <= pool) ?? tiers[0];
}
