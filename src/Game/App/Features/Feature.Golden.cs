namespace Game;

/// <summary>Where a feature takes part in the golden currency and in the runs of right words that earn it.</summary>
public partial class Feature
{
    /// <summary>Makes more of the golden currency that the player earns.</summary>
    public virtual GoldenBoost? GoldenBoost => null;

    /// <summary>Pays at the level's end for its runs of right words, with all boosts: until then they bring nothing.</summary>
    public virtual bool PaysStreaksAtEnd => false;

    /// <summary>Golden currency was earned: for goals, clubs and events that count it.</summary>
    public virtual void OnGoldenEarned(int amount) { }

    /// <summary>A wrong word or a break ends no run.</summary>
    public virtual bool SavesStreak => false;

    /// <summary>A run would have ended but for <see cref="SavesStreak"/>.</summary>
    public virtual void OnStreakSaved() { }

    /// <summary>The player was away for no known reason.</summary>
    public virtual void OnStreakBroken() { }
}

/// <param name="Multiplier">2 doubles what is earned.</param>
/// <param name="TrackedAs">The name under which analytics learn of its share.</param>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Text">Says where it comes from, in the player's language, with {0} for the multiplier.</param>
/// <param name="IsForAll">Also of what is earned outside levels.</param>
public sealed record GoldenBoost(float Multiplier, string TrackedAs, string Icon, string Text, bool IsForAll = false)
{
    public static List<GoldenBoost> All => Features.Collect(feature => feature.GoldenBoost is { Multiplier: > 0 } boost ? [boost] : Array.Empty<GoldenBoost>());

    /// <summary>None is added to single gains.</summary>
    public static bool WaitsForLevelEnd => Features.Any(feature => feature.PaysStreaksAtEnd);

    /// <summary>What comes on top of an amount earned anywhere.</summary>
    public static int On(int amount) => All.Where(boost => boost.IsForAll).Sum(boost => (int)MathF.Round(amount * boost.Multiplier) - amount);
}
