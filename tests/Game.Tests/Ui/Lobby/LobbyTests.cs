/*
 * Fills the lobby with invented features and checks that a newly unlocked one is announced once
 * and that the way to a screen and back works in several window shapes. Both tests hand Many to
 * Features.Create before they open the lobby. Many supplies the buttons, and one of them opens
 * PetsPage over the lobby. Pictures are taken along the way for the eye, while the assertions
 * cover only the announcement and whether Play can be seen.
 */
using Engine;

namespace Game.Tests;

/// <summary>The lobby with many features at once. Set PICTURES to a folder to look at it.</summary>
public sealed class LobbyTests : BoardWorld
{
    sealed class Many : Feature
    {
        /// <summary>
        /// Each read builds new buttons, so nothing that must last can be kept in them; that
        /// Calendar was announced is noted in the preferences under "calendar_told". The entries
        /// mix places, menu rows, notes and levels, with some far out of reach. Only Paw leads to a
        /// screen, the others do nothing when tapped.
        /// </summary>
        public override IEnumerable<LobbyButton> LobbyButtons =>
        [
            new("Calendar", "calendar", "daily_challenge_upper", "Daily Challenge", Nothing) { Row = MenuRow.DailyChallenge, UnlockLevel = 6, HasNews = () => true, AnnouncedAs = "calendar_told" },
            new("Puzzles", "puzzle", "categories_upper", "CATEGORIES", Nothing) { Row = MenuRow.Categories, UnlockLevel = 150 },
            new("Letters", "letters", "", "Letters", Nothing) { UnlockLevel = 100 },
            new("Brain", "brain", "word_iq_upper", "Word IQ", Nothing) { Row = MenuRow.WordIQ },
            new("Games", "joystick", "", "Minigames", Nothing) { Row = MenuRow.Minigames },
            new("Books", "books", "library_upper", "LIBRARY", Nothing) { Place = LobbyPlace.Right, Row = MenuRow.Library, UnlockLevel = 31 },
            new("Paw", "paw", "pets_upper", "PETS", OpenPets) { Place = LobbyPlace.Right, Row = MenuRow.Pets },
            new("Present", "gift", "", "Gift", Nothing) { Place = LobbyPlace.Right, Note = () => "1 h 20 min", HasNews = () => true },
            new("Offer", "label", "", "Sale", Nothing) { Place = LobbyPlace.Right, Note = () => "23:14" },
            new("Cart", "cart", "store_upper", "STORE", Nothing) { Place = LobbyPlace.Bar },
            new("World", "globe", "the_league_upper", "The League", Nothing) { Place = LobbyPlace.Bar, Row = MenuRow.League },
            new("Ball", "crystal-ball", "events_upper", "EVENTS", Nothing) { Place = LobbyPlace.Bar, Row = MenuRow.Events, HasNews = () => true },
            new("List", "clipboard", "goals_upper", "GOALS", Nothing) { Place = LobbyPlace.Bar, Row = MenuRow.Goals, UnlockLevel = 25 },
            new("Later", "rocket", "", "Later", Nothing) { UnlockLevel = 300, DisplayLevel = 200 },
            new("Never", "bomb", "", "Never", Nothing) { UnlockLevel = -1 },
        ];

        static void Nothing() { }
        static void OpenPets() => FeatureScreens.Open(new PetsPage());
    }

    /// <summary>
    /// A screen with two counters and empty content. It is enough to cover the lobby, so Play must
    /// not be visible while it is open.
    /// </summary>
    sealed class PetsPage : FeatureScreen<PetsWindowManager>
    {
        public override SceneType Kind => SceneType.Pets;
        protected override string Heading => "PETS";
        protected override IReadOnlyList<Currency> Counters => [Currency.PetFood, Currency.Coins];
        protected override SceneObject Content() => new SceneObject("pets").Fill();
    }

    [Fact]
    public void An_opened_feature_is_announced_once()
    {
        Features.Create([new Many()]);
        // One level below the 6 at which Calendar unlocks, so nothing may be noted as told yet.
        OpenLobby(playerLevel: 5);
        Assert.Equal(0, Preferences.GetInt("calendar_told"));
        OpenLobby(playerLevel: 6);
        // 84 frames in steps of 14, with a picture after each, show how the announcement opens.
        // With the 60 after them, it has to stand there after 144 frames.
        for (var i = 0; i < 6; i++)
        {
            Frame(14);
            Picture($"opening-{i}");
        }
        Frame(60);
        Assert.Equal("NEW FEATURE UNLOCKED!", Elements.TextOf(Elements.FindVisible("ToolTip/box")!));
        // A popup over the lobby takes the announcement away; it must not stay in front or behind.
        Popups.Open(new Message { Title = "Over it", Text = "" });
        Frame(20);
        Assert.Null(Elements.FindVisible("ToolTip/box"));
        OpenLobby(playerLevel: 6);
        // Longer than the 144 frames in which the announcement came the first time, so its absence
        // means that it was not repeated and not that it is late.
        Frame(200);
        Assert.Null(Elements.FindVisible("ToolTip/box"));
    }

    /// <summary>
    /// Two upright phones, an upright tablet and a window wider than high.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(1080, 2340)]
    [InlineData(1536, 2048)]
    [InlineData(1600, 900)]
    public void Features_stand_around_the_way_into_the_next_level(int width, int height)
    {
        Features.Create([new Many()]);
        OpenLobby(width: width, height: height);
        Picture($"lobby-{width}x{height}");
        App.Meta.OpenPauseMenu();
        Frame(60);
        Picture($"menu-{width}x{height}");
        // The menu has to be gone, with its 60 frames of closing, before the lobby's buttons can
        // be tapped again.
        Popups.CloseAll();
        Frame(60);
        // Puzzles unlocks only at level 150, so the picture shows what a tap on a locked entrance
        // brings.
        Tap("Puzzles");
        Picture($"locked-{width}x{height}");
        Tap("Paw");
        Picture($"screen-{width}x{height}");
        Assert.Null(Elements.FindVisible("Play"));
        Tap("Back");
        Assert.NotNull(Elements.FindVisible("Play"));
    }
}
