/*
 * Keeps the pets' counts for the running level and for the player's lifetime, and reports them.
 * The gameplay adds potions to LevelTracking word by word until EndLevel closes that record and
 * starts a new one. Lifetime counts go through Count, which saves after each change.
 */
using Pets;

namespace Game;

public sealed partial class PetsManager
{
    public LevelTracking LevelTracking { get; private set; } = new();
    public LifetimeTracking LifetimeTracking { get; private set; } = new();

    /// <summary>
    /// Without a manager the amount is dropped silently.
    /// </summary>
    public static void Tracking_LifetimeFoodIncreased(int amount) => Instance?.Count(tracking => tracking.Food += amount);
    public static void Tracking_LifetimePotionsIncreased(int amount) => Instance?.Count(tracking => tracking.Potions += amount);

    void Count(Action<LifetimeTracking> change)
    {
        change(LifetimeTracking);
        LifetimeTracking.SaveToJSON();
    }

    /// <summary>Of the level just finished.</summary>
    public int PotionsOfLastLevel { get; private set; }

    /// <summary>The potions were paid word by word; here they are reported, in one amount.</summary>
    internal void EndLevel()
    {
        ResetPetStats();
        // Copied before the record is replaced, because the level's results read it afterwards.
        PotionsOfLastLevel = LevelTracking.PotionsEarned;
        if (PotionsOfLastLevel > 0)
            App.Player.TrackNonCoinReward("Potions Earned from Completing Required Words", "", "Potions", $"{PotionsOfLastLevel}");
        LevelTracking = new();
        LevelTracking.SaveToJSON();
    }

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        // Runs over the full table, so pets this title lacks are reported too; GOLDIE becomes "Pet
        // Goldie Status".
        foreach (var info in PetsData.PetsInfo)
            tracked[$"Pet {$"{info.Name}"[0]}{$"{info.Name}"[1..].ToLowerInvariant()} Status"] = GetPetStatus(info.Name);
        tracked["Lifetime Food"] = LifetimeTracking.Food;
        tracked["Lifetime Potions"] = LifetimeTracking.Potions;
    }
}
