using Game;

namespace Pets;

/// <summary>All food and potions that the player ever had.</summary>
public sealed class LifetimeTracking() : PetsRecord("tdlpet_lifetime_tracking")
{
    public int Food = 10, Potions = 500;

    protected override Dictionary<string, object> Write() => new() { ["food"] = Food, ["potions"] = Potions };
    protected override void Read(JsonDictionary stored) => (Food, Potions) = (Count(stored, "food", Food), Count(stored, "potions", Potions));
}
