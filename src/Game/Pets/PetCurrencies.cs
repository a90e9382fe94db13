/*
 * Defines the two currencies of pets and reports their changes. Each Track passes the change to
 * TrackForPets, which adds gains to the lifetime count and tracks an award, but tracks spending
 * only if the change carries Details.
 */
using Pets;

namespace Game;

public partial class Currency
{
    /// <summary>
    /// The amounts are lambdas, so AtStart reads PetsEcon when it is called and sees a default
    /// changed since this field was set up.
    /// </summary>
    public static readonly Currency PetFood = new("pets_food")
    {
        Icon = "pet-food", Shelf = StoreCategory.PetFood, Saved = "player_pet_food", Sent = "pet_food", Notification = "OnPetsFoodUpdated",
        IsKnown = () => PetsManager.Instance != null, AtStart = () => PetsEcon.DefaultFoodQuantity, AtFirstUpdate = () => 10,
        Track = change => TrackForPets(change, "Food", "Food", PetsManager.Tracking_LifetimeFoodIncreased),
    };

    /// <summary>
    /// Awards use the singular and spending the plural, giving "Previous Potion" and "Previous
    /// Potions" as separate keys.
    /// </summary>
    public static readonly Currency PetPotions = new("pets_potions")
    {
        Icon = "potion", Shelf = StoreCategory.PetPotions, Saved = "player_pet_potions", Sent = "pet_potion", Notification = "OnPetsPotionsUpdated",
        IsKnown = () => PetsManager.Instance != null, AtStart = () => PetsEcon.DefaultPotionsQuantity, AtFirstUpdate = () => 500,
        Track = change => TrackForPets(change, "Potions", "Potion", PetsManager.Tracking_LifetimePotionsIncreased),
    };

    /// <summary>What was spent is tracked when the charge tells more about it, such as which pet was fed.</summary>
    static void TrackForPets(CurrencyChange change, string type, string piece, Action<int> countForLife)
    {
        var now = change.Currency.Count;
        // An amount of 0 goes to the other branch. Spending arrives negative and is sent positive:
        // -3 becomes 3.
        if (change.Amount > 0)
        {
            countForLife((int)change.Amount);
            change.TrackAward(type, new() { [$"Previous {piece}"] = (int)change.Before, [$"Current {piece}"] = now, ["Daily Challenge"] = PlayMode.IsDailyChallenge });
        }
        else if (change.Details is { } details)
            App.Tracker.track($"{type} Spent", new(details) { ["Amount Spent"] = (int)-change.Amount, [$"Previous {type}"] = (int)change.Before, [$"Current {type}"] = now });
    }
}
