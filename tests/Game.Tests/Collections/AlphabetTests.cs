/*
 * Follows letter tiles from the board into the box and on to their places in the words of a
 * collection. Begin opens a level that holds a tile; finding other words pushes the tile along its
 * row, and finding its own row puts the letter into Box. Bought or given letters wait in Loose
 * instead. Place assigns letters to places, Keep records them, and Collect pays for a complete
 * collection. Progress lies in the player's properties, which the tests also set directly to reach
 * rare states.
 */
using Pets;
using static Game.Alphabet2Manager;

namespace Game.Tests;

/// <summary>Letter tiles in levels, and the words that they complete.</summary>
public sealed class AlphabetTests : BoardWorld
{
    static Alphabet2Manager Alphabet => Instance!;
    static PlayerProperties Player => App.Player.Properties;

    /// <summary>
    /// Gives the answer of the tile's row and the index of its letter. The cast to a nullable makes
    /// a board without a tile give null instead of an empty pair, and SingleOrDefault throws if
    /// there are two tiles.
    /// </summary>
    static (string Row, int Letter)? Tile => Board.getLines.SelectMany(row => row.cells.Select((cell, index) => (row, cell, index)))
        .Where(place => place.cell.Object.Find("EventTile") != null).Select(place => ((string, int)?)(place.row.answer, place.index)).SingleOrDefault();

    /// <summary>
    /// Opens a level at 99 first, then sets the player to 120 and loads the game scene again with a
    /// level of that number. A zero in ab_nextLevel stands for a player who has not had a tile yet.
    /// </summary>
    void Begin(bool hasSeenTile = true)
    {
        Open(Level("P|L|A|N|E|T", "NET|TEN|LANE|PLAN|PLANE"), playerLevel: 99);
        App.Player.level = 120;
        Player.ab_nextLevel = hasSeenTile ? 1 : 0;
        var level = Level("P|L|A|N|E|T", "NET|TEN|LANE|PLAN|PLANE");
        level.playerLevel = 120;
        PlayingLevel.SetLevel(GameplayMode.NormalProgression, level, null, skipSaving: true);
        Scenes.Load("Game");
        Frame(90);
        CloseOffers();
        // Makes sure that each test starts with a tile, even if the level came without one.
        if (Tile == null)
            Alphabet.HackAddTile();
        Frame(2);
    }

    /// <summary>Finds answers other than the tile's.</summary>
    static void FindOther()
    {
        // Needs a tile on the board. Each word found this way moves the tile by one letter.
        Swipe(Board.getLines.First(row => !row.isShown && row.answer != Tile!.Value.Row).answer);
        Frame(40);
    }

    [Fact]
    public void The_tile_moves_on_with_other_words_and_outlives_a_restart()
    {
        Begin();
        var (word, letter) = Tile!.Value;
        Assert.Equal(0, letter);
        FindOther();
        Assert.Equal((word, 1), Tile);
        PlayingLevel.Save();
        Frame();
        Restart();
        CloseOffers();
        Assert.Equal((word, 1), Tile);
        // The tile's row is kept out of the lines that are available to others.
        Assert.DoesNotContain(Board.getLines.IndexOf(Row(word)), Board.getAvailableLineIndices);
        Swipe(word);
        Frame(5);
        Assert.Null(Tile);
        Assert.Single(Alphabet.Box);
        // Loading the scene again must bring neither a second tile nor a second letter.
        Scenes.Load("Game");
        Frame(90);
        Assert.Null(Tile);
        Assert.Single(Alphabet.Box);
    }

    [Fact]
    public void A_pet_saves_the_tile_once()
    {
        Begin();
        var (pets, word) = (PetsManager.Instance!, Tile!.Value.Row);
        var hammer = pets.AllPets.Single(pet => pet.Info.Name == PetName.HAMMER);
        hammer.MarkFed();
        pets.UnlockPet(hammer);
        // Opens each letter but the last, which drives the tile to the end of its row, where the
        // next word would push it off.
        for (var letter = 0; letter < word.Length - 1; letter++)
            Board.DoFreeHint(Row(word), Row(word).cells[letter]);
        Frame(40);
        Assert.Equal((word, word.Length - 1), Tile);
        FindOther();
        Picture("rescue");
        Frame(300);
        // The pet has kept the tile in its place. It does so once: after the next word the tile is
        // gone.
        Assert.Equal((word, word.Length - 1), Tile);
        FindOther();
        Assert.Null(Tile);
        Assert.Null(Alphabet.OwnRow);
    }

    [Fact]
    public void The_first_tile_fills_the_box()
    {
        Begin(hasSeenTile: false);
        // The box is filled up to one short of its size, so this single tile completes it.
        Assert.Equal(BoxSize - 1, Alphabet.Box.Count);
        Swipe(Tile!.Value.Row);
        Frame(150);
        Tap("OpenBox");
        Tap("Skip");
        Frame(200);
        Assert.True(Alphabet.IsBoxFull);
        // Counted before Continue empties the box. Distinct, because several letters may fall on
        // the same place, which is marked once.
        var places = Alphabet.Place(areLoose: false).Distinct().Count();
        Tap("Continue");
        Assert.Empty(Alphabet.Box);
        Assert.Equal(places, Alphabet.Words.Sum(word => ProgressOf(word).Count(mark => mark == '1')));
    }

    [Fact]
    public void A_place_takes_one_letter_and_turns_others_into_coins()
    {
        Begin();
        // CATTLE begins with CAT, but its marks must not be taken for those of the shorter word.
        Player.ab_currentCollectionProgress.Add("CATTLE111111");
        Assert.Equal("000", ProgressOf("CAT"));
        Alphabet.Keep([new("O", "DOG", 1), new("O", "DOG", 1), new("D", "DOG", 0), new("G", "DOG", 2), new("G", "DOG", 2)], areLoose: false);
        Assert.Equal("111", ProgressOf("DOG"));
        // The second O and the second G find their places taken and add 1 + 5 coins to the basic
        // 1000.
        Assert.Equal(1000 + 1 + 5, Alphabet.Reward);
        Assert.False(Alphabet.IsComplete);
    }

    [Fact]
    public void A_damaged_collection_goes_on()
    {
        Begin();
        (Player.ab_currentLanguage, Player.ab_currentCollectionBox, Player.ab_currentCollectionProgress) = ("xx", ["", "E", "?"], ["", "HE1"]);
        Assert.True(Alphabet.IsAvailable);
        // Two of the three stored box entries still find a place, despite the unknown language and
        // the broken progress.
        Assert.Equal(2, Alphabet.Place(areLoose: false).Count);
        Preferences.SetInt("ab_curr_coll_ind", -1);
        Restart();
        CloseOffers();
        Assert.NotEmpty(Alphabet.Words);
    }

    [Fact]
    public void A_complete_collection_pays_once()
    {
        Begin();
        // Nothing is paid while the collection is incomplete.
        Assert.Equal(0, Alphabet.Collect());
        Alphabet2Manager.Prize!.Take();
        Frame();
        Popups.CloseAll();
        Alphabet.HackComplete();
        var (coins, words) = (Currency.Coins.Balance, Alphabet.Words);
        Player.ab_currentCollectionBonus = 7;
        // The basic 1000 and the bonus of 7 are paid together. Collecting also moves on to new
        // words and clears the bonus, so a second call pays 0.
        Assert.Equal(1007, Alphabet.Collect());
        Assert.Equal(0, Alphabet.Collect());
        Assert.Equal((coins + 1007, 1000), (Currency.Coins.Balance, Alphabet.Reward));
        Assert.NotEqual(words, Alphabet.Words);
    }

    [Fact]
    public void Bought_letters_wait_until_they_have_found_their_places()
    {
        Begin();
        Alphabet.OnPurchased(new(PackagesManager.Catalogue.Bundles.First(bundle => bundle.Letters.Count > 0)));
        Assert.Equal(8, Alphabet.Loose.Count);
        Frame();
        Restart();
        Assert.Equal(8, Alphabet.Loose.Count);
        Assert.True(Popups.IsOpen<AlphabetCollectionBoxPopup>());
        // The coins suffice for exactly one redraw, so the second is refused and the letters stay
        // as they are.
        Currency.Coins.Set(RedrawCost);
        Assert.True(Alphabet.TryRedraw(areLoose: true));
        Assert.False(Alphabet.TryRedraw(areLoose: true));
        Assert.Equal(8, Alphabet.Loose.Count);
        // Letters leave Loose when they are kept, not when they are shown.
        Alphabet.Keep(Alphabet.Place(areLoose: true), areLoose: true);
        Assert.Empty(Alphabet.Loose);
    }

    [Fact]
    public void More_letters_than_the_screen_holds_come_one_after_the_other()
    {
        Begin();
        Alphabet.Give(Rarity.COMMON, 23, "Test");
        Restart();
        // Each round takes up to ten letters, so 23 are left as 23, 13 and 3 before the loop ends.
        for (var left = 23; left > 0; left -= 10)
        {
            Assert.Equal(left, Alphabet.Loose.Count);
            Frame(60);
            Tap("Skip");
            Frame(200);
            Tap("Continue");
            Frame(30);
            Popups.CloseAll();
            Frame(120);
        }
        Assert.Empty(Alphabet.Loose);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Every_collection_can_be_completed(string language)
    {
        Begin();
        Localization.instance!.currentLanguage = language;
        for (var i = 0; i < AlphabetData.Read(language).Count; i++)
        {
            (Player.ab_currentCollectionIndex, Player.ab_currentLanguage) = (i, language);
            // A box can't fill more places than it has letters, so the letters of all words
            // divided by the box size are the lower bound.
            Assert.InRange(Alphabet.HackSample(), Alphabet.Words.Sum(word => word.Length) / Alphabet2Manager.BoxSize, 400);
        }
    }

    /// <summary>
    /// The limits belong to the rarer side: 6.01 is still common, 6 is not.
    /// </summary>
    [Theory]
    [InlineData(6.01f, Rarity.COMMON)]
    [InlineData(6, Rarity.UNCOMMON)]
    [InlineData(2.2f, Rarity.RARE)]
    [InlineData(0.5f, Rarity.SUPER)]
    public void Usual_letters_are_common(float weight, Rarity rarity) => Assert.Equal(rarity, AlphabetData.RarityOf(weight));
}
