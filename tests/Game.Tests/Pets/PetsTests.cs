/*
 * Tests the rules of the pets without playing a level: meals, upgrades, unlocking, storage,
 * abilities and prices. The constructor puts a movable clock under a PetsManager that is the only
 * feature, and Have unlocks a pet, fed unless told otherwise. Tests then change currencies, time
 * or level and ask the manager or the pet for the outcome.
 */
using System.Collections;
using Pets;
using static Pets.PetsTriggeredAbility;
using static Pets.PetsUnlockCondition;

namespace Game.Tests;

public sealed class PetsTests : BoardWorld
{
    readonly MovableClock clock = new();
    readonly PetsManager pets = new();

    public PetsTests()
    {
        OpenLobby();
        DateTimeCheat.Device = clock;
        // Forgetting must come before creating, or the manager in use could be another than the
        // one in the field.
        Features.Forget();
        Features.Create([pets]);
    }

    Pet Have(PetName name, bool isFed = true)
    {
        var pet = pets.AllPets.Single(pet => pet.Info.Name == name);
        if (isFed)
            pet.MarkFed();
        pets.UnlockPet(pet);
        return pet;
    }

    /// <summary>
    /// The end is exclusive: at exactly four hours the pet is hungry again.
    /// </summary>
    [Theory]
    [InlineData(3.99, PetStatus.ACTIVE)]
    [InlineData(4, PetStatus.INACTIVE)]
    public void A_meal_lasts_four_hours(double hours, PetStatus status)
    {
        var pet = Have(PetName.GOLDIE, isFed: false);
        Assert.Equal(PetStatus.INACTIVE, pet.GetStatus());
        Currency.PetFood.Set(1);
        Assert.True(pets.FeedPet(pet));
        clock.Time += TimeSpan.FromHours(hours);
        Assert.Equal(status, pet.GetStatus());
        // The one portion is used up, so a second meal is refused whether the pet is hungry or
        // not, and the count stays at 0.
        Assert.False(pets.FeedPet(pet));
        Assert.Equal(0, Currency.PetFood.Count);
    }

    [Fact]
    public void Potions_are_paid_in_parts_until_the_pet_rises()
    {
        var pet = Have(PetName.GOLDIE);
        Currency.PetPotions.Set(100);
        // The first level costs 150. All 100 potions are taken as a part payment, which does not
        // raise the pet yet; of the next 70 the missing 50 are used and 20 remain.
        Assert.False(pets.UpgradePet(pet));
        Assert.Equal((0, 100, 0), (pet.LevelIndex, pet.PersistentPotionsProgressTowardsNextLevel, Currency.PetPotions.Count));
        Currency.PetPotions.Set(70);
        Assert.True(pets.UpgradePet(pet));
        Assert.Equal((1, 0, 20), (pet.LevelIndex, pet.PersistentPotionsProgressTowardsNextLevel, Currency.PetPotions.Count));
        // At the highest index an upgrade is refused before any potion is taken.
        pet.LevelIndex = pet.Info.MaxLevel - 1;
        Assert.False(pets.UpgradePet(pet));
        Assert.Equal(20, Currency.PetPotions.Count);
    }

    [Fact]
    public void Pets_come_fed_when_their_goal_is_reached_and_are_kept()
    {
        // One coin short of 10,000, so the level alone brings a pet here. The last coin and the
        // prize add two more.
        Currency.Coins.Pay(9_999, "test");
        App.Player.level = 30;
        pets.CheckNonAccumulativePetsUnlockCondition();
        Assert.Equal([PetName.GOLDIE], pets.UnlockedPets.Select(pet => pet.Info.Name));
        Currency.Coins.Pay(1, "test");
        pets.AlphabetPrize!.Take();
        Assert.Null(pets.AlphabetPrize);

        // A new manager has nothing in memory and must find the pets, and that they are fed, in
        // what was stored.
        var again = new PetsManager();
        Features.Forget();
        Features.Create([again]);
        Assert.Equal([PetName.GOLDIE, PetName.PERSIA, PetName.HAMMER], again.UnlockedPets.Select(pet => pet.Info.Name));
        Assert.All(again.UnlockedPets, pet => Assert.True(pet.IsActive()));
    }

    [Fact]
    public void What_the_server_kept_comes_back_within_bounds()
    {
        Have(PetName.GOLDIE).LevelIndex = 4;
        Assert.Equal("""{"GOLDIE":4}""", App.Player.Encode()["pets"]);
        // Merging keeps Goldie, whom the server leaves out. Simon's 99 is cut to 9, while the
        // unknown REX and the unreadable level of COCO are skipped.
        pets.TrustServerData(new Hashtable { ["pets"] = """{"HUSKY":3,"SIMON":99,"REX":1,"COCO":"many"}""" });
        Assert.Equal([(PetName.GOLDIE, 4), (PetName.HUSKY, 3), (PetName.SIMON, 9)], pets.UnlockedPets.Select(pet => (pet.Info.Name, pet.LevelIndex)));
        // Unreadable text must not throw.
        pets.TrustServerData(new Hashtable { ["pets"] = "nonsense" });
    }

    [Fact]
    public void Only_fed_pets_help_and_their_limits_hold()
    {
        var coco = Have(PetName.COCO);
        Assert.True(pets.IsPetTriggeredAbilityConditionMet(SAVES_PLAYER_STREAK));
        // The first question uses up the rescue, so asking has an effect and the same call now
        // answers false.
        Assert.False(pets.IsPetTriggeredAbilityConditionMet(SAVES_PLAYER_STREAK));
        Have(PetName.PERSIA);
        // Every fifth extra word earns a hint, so among 1 to 12 just 5 and 10 do.
        Assert.Equal([5, 10], Enumerable.Range(1, 12).Where(words => pets.IsPetTriggeredAbilityConditionMet(COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT, words)));
        Assert.Equal(0.1f, pets.GetLevelCurveModifier(PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS));
        coco.Starve();
        Assert.Equal(0, pets.GetLevelCurveModifier(PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(100)]
    public void No_price_falls_below_nothing(int price)
    {
        // All pets at index 9 give the largest discounts, which exceed a small price such as 3
        // most easily.
        foreach (var name in Enum.GetValues<PetName>())
            Have(name).LevelIndex = 9;
        App.getGameEcon._HintCost = price;
        Assert.InRange(HintPrice.Of(null).Cost, 0, price);
        Assert.InRange(pets.RetryDiscount(price), 0, price);
    }

    [Fact]
    public void The_curve_bends_where_it_is_told()
    {
        var info = PetsData.PetsInfo[0] with { PassiveAbilityIncrementChangeLevelIndex = 3, PassiveAbilityNewIncrement = 2 };
        // Indexes -1 to 5 are asked. Below zero counts as index 0 with 5; up to index 3 each step
        // adds 1, which makes 8, and after it each adds 2, hence 10 and 12.
        Assert.Equal([5, 5, 6, 7, 8, 10, 12], Enumerable.Range(-1, 7).Select(info.PassiveAbilityAt));
    }

    [Fact]
    public void Arrows_lead_to_hungry_pets_first()
    {
        var (goldie, coco, simon) = (Have(PetName.GOLDIE), Have(PetName.COCO), Have(PetName.SIMON, isFed: false));
        // Simon is the one unfed pet, so the arrow goes to him. Back from Coco nobody is hungry,
        // and the arrow leads to Persia, though she is not unlocked. Before Goldie there is no
        // pet, hence null.
        Assert.Equal(simon, pets.NextFrom(goldie, 1));
        Assert.Equal(PetName.PERSIA, pets.NextFrom(coco, -1)!.Info.Name);
        Assert.Null(pets.NextFrom(goldie, -1));
    }
}
