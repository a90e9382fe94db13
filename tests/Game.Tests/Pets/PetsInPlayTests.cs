/*
 * Plays real levels with PetsManager, which owns the pets, and PetsManager_Gameplay, which lets
 * them act, registered beside the streak, extra word and hint features. OpenWith sets this up and
 * unlocks the pets a test asks for, already fed. The tests then swipe, buy hints, leave the level
 * or let time pass, and compare letters, coins and potions.
 */
using Pets;

namespace Game.Tests;

/// <summary>The pets help in a level once each time, and nobody is paid twice.</summary>
public sealed class PetsInPlayTests : BoardWorld
{
    readonly PetsManager pets = new();
    readonly PetsManager_Gameplay play = new();

    void OpenWith(params PetName[] fed)
    {
        OpenLobby(playerLevel: 20);
        // The lobby's own features have to go first, so that the pets held in this test's fields
        // are the ones in play.
        Features.Forget();
        Features.Create([new WordStreak(), new ExtraWord(), new LevelHints(), pets, play]);
        Open(Level("C|A|T|S", "ACT|CAT|CATS|SCAT", "ACTS|CAST|SAT|TAC|CATS|SAC"), playerLevel: 20);
        foreach (var pet in pets.AllPets.Where(pet => fed.Contains(pet.Info.Name)))
        {
            pet.MarkFed();
            pets.UnlockPet(pet);
        }
        // The pets were unlocked after the level had opened, so the button must work out its price
        // again.
        HintButton.instance!.Refresh();
    }

    static int Shown => Board.getLines.Sum(row => row.cells.Count(cell => cell.isShown));

    [Fact]
    public void The_first_pet_comes_with_its_level_although_there_was_other_news_just_before()
    {
        OpenLobby(playerLevel: 29);
        Preferences.SetInt("last_start_news", 29);
        App.Player.level = 30;
        Scenes.Load("LaunchScene");
        Frame(120);
        Assert.True(PetsManager.IsFeatureUnlocked());
    }

    [Fact]
    public void A_hint_is_cheaper_and_brings_another_letter()
    {
        OpenWith(PetName.GOLDIE);
        // Goldie takes 5 off the price.
        var (coins, cost) = (Currency.Coins.Balance, App.getGameEcon.HintCost - 5);
        Tap("Hint");
        Assert.Equal(coins - cost, Currency.Coins.Balance);
        Frame(120);
        // One letter is from the hint, the other from the pet.
        Assert.Equal(2, Shown);
    }

    [Fact]
    public void A_letter_that_a_pet_was_about_to_bring_comes_when_the_level_goes_on()
    {
        OpenWith(PetName.GOLDIE);
        Board.HintClick(free: false);
        Frame(10);
        Assert.Equal(1, Shown);
        // The first return brings the letter still owed; the second proves that it does not come
        // twice.
        for (var visit = 0; visit < 2; visit++)
        {
            Scenes.Load("LaunchScene");
            Frame(120);
            Scenes.Load("Game");
            Frame(120);
            Assert.Equal(2, Shown);
        }
    }

    /// <summary>
    /// A 9 wins and the whole price comes back, so nothing is paid; a 10 misses. The shown coins
    /// must agree with the balance.
    /// </summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    public void A_lucky_hint_gives_its_price_back_once(int dice, int paid)
    {
        OpenWith(PetName.GOLDIE, PetName.SIMON);
        pets.Dice = () => dice;
        var (coins, cost) = (Currency.Coins.Balance, HintPrice.Of(Board.gameLevel).Cost);
        Tap("Hint");
        Frame(240);
        Assert.Equal((coins - paid * cost, coins - paid * cost), (Currency.Coins.Balance, Currency.Coins.Shown));
    }

    [Fact]
    public void Words_earn_potions_and_a_saved_run_goes_on()
    {
        OpenWith(PetName.COCO);
        var (potions, golden) = (Currency.PetPotions.Count, Currency.Golden.Count);
        Swipe("ACT");
        Swipe("CAT");
        Frame(20);
        // TAS is in neither word list. The first miss is forgiven and the streak stays at 2, the
        // second sets it to 0.
        Swipe("TAS");
        Frame(120);
        Assert.Equal(2, WordStreak.CurrentStreak);
        Swipe("TAS");
        Frame(60);
        Assert.Equal(0, WordStreak.CurrentStreak);
        Swipe("CATS");
        Swipe("SCAT");
        Frame(240);
        // Four words found make four potions. At the end of the level the count moves from the
        // running tracking to the last level's.
        Assert.Equal(potions + 4, Currency.PetPotions.Count);
        Assert.Equal((4, 0), (pets.PotionsOfLastLevel, pets.LevelTracking.PotionsEarned));
        Assert.True(pets.AllPets.Single(pet => pet.Info.Name == PetName.COCO).CanTriggerAbility());
        Assert.True(Currency.Golden.Count > golden);
    }

    [Fact]
    public void What_others_would_lose_is_saved_once_and_only_while_the_level_lasts()
    {
        OpenWith(PetName.HUSKY, PetName.HAMMER);
        var saved = 0;
        Assert.True(play.SavesPoint(() => saved++));
        Assert.True(play.SavesPiece(Board.getLines[0].cells[0].Object, () => saved++));
        Assert.False(play.SavesPiece(Board.getLines[0].cells[0].Object, () => saved++));
        // True is just a promise: the action runs later, when the pet has done its part.
        Assert.Equal(0, saved);
        Frame(300);
        Assert.Equal(2, saved);
        Assert.True(play.SavesPoint(() => saved++));
        Scenes.Load("LaunchScene");
        Frame(300);
        // The third rescue was accepted too, but the level was left before it could happen, so its
        // action must not run.
        Assert.Equal(2, saved);
    }
}
