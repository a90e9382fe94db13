using Pets;

namespace Game;

public sealed partial class PetsManager
{
    /// <summary>False with too little food: then the store has opened.</summary>
    public bool FeedPet(Pet pet)
    {
        if (!Currency.PetFood.TryCharge(Math.Max(PetsEcon.FeedCost, 0), "Feed Pet", new() { ["Pet Fed"] = $"{pet.Info.Name}" }))
        {
            OpenStore(Currency.PetFood, FeatureScreens.Current is PetsScreenUI { Shown: null } ? TrackerPurchasePoints.PetsScreen_Food_OOF : TrackerPurchasePoints.PetDetailsScreen_Food_OOF);
            return false;
        }
        pet.MarkFed();
        pet.SaveToJSON();
        RemindWhenHungry(pet);
        return true;
    }

    /// <summary>One reminder at a time: for the pet that was fed last.</summary>
    static void RemindWhenHungry(Pet pet)
    {
        var until = pet.GetTimeCountdownToNextFeed();
        LocalNotificationsPlugin.PostNotification(NotificationType.TDL_PET_HUNGRY, DateTimeCheat.UtcNow + (until > TimeSpan.Zero ? until : TimeSpan.Zero),
            string.Format(Localization.Localize("reminder_pet", "Feed your Pet {0}, to activate benefits!"), pet.Info.Name),
            extraData: new() { ["notification_type"] = "feed_pet", ["opens"] = "Pets" });
    }

    /// <summary>Gives it potions, as many as it needs to rise or as there are. True when it rose; with none at all the store has opened.</summary>
    public bool UpgradePet(Pet pet)
    {
        if (pet.IsMaxLevel() || !pet.Unlocked)
            return false;
        if (Currency.PetPotions.Count == 0)
        {
            OpenStore(Currency.PetPotions, TrackerPurchasePoints.PetDetailsScreen_Potions_OOP);
            return false;
        }
        var missing = Math.Max(0, PotionsToRise(pet) - pet.PersistentPotionsProgressTowardsNextLevel);
        var payment = Math.Min(missing, Currency.PetPotions.Count);
        var rises = payment == missing;
        var tracked = new Dictionary<string, object> { ["Pet"] = $"{pet.Info.Name}", ["Level Up"] = rises };
        if (!rises)
            tracked["Potions Needed"] = missing - payment;
        if (!Currency.PetPotions.TryCharge(payment, "upgrade pet", tracked))
            return false;
        pet.PersistentPotionsProgressTowardsNextLevel = rises ? 0 : pet.PersistentPotionsProgressTowardsNextLevel + payment;
        if (rises)
            pet.LevelIndex++;
        pet.SaveToJSON();
        return rises;
    }

    public static int PotionsToRise(Pet pet) => PetsData.PotionsReqToLevel[Math.Clamp(pet.LevelIndex + 1, 0, PetsData.PotionsReqToLevel.Count - 1)];

    static void OpenStore(Currency currency, TrackerPurchasePoints point)
    {
        PurchaseProxy.CurrentPurchasePoint = point;
        Popups.Open(new Store_Pets { Currency = currency });
    }

    /// <summary>Once a day. It is paid as it is offered, so that it can't get lost.</summary>
    void GiveDailyFood()
    {
        if (!HasPets || !timer.IsReady || PetsEcon.DailyBonusFoodAmount <= 0)
            return;
        timer.MarkDailyBonusFoodCollected();
        Currency.PetFood.Pay(PetsEcon.DailyBonusFoodAmount, "Daily Bonus");
        Popups.Open(new PetsFreeFoodPopup { Amount = PetsEcon.DailyBonusFoodAmount });
    }
}
