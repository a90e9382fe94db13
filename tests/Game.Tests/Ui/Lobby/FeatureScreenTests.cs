/*
 * Opens feature screens over the lobby and checks what is covered, what comes back and which
 * popups may show meanwhile. Page is a bare screen whose window family and kind each test chooses,
 * and Sees asks whether an element of a given name is visible. The tests let 40 or 60 frames pass
 * after opening, so that the screen has arrived before they look.
 */
using Engine;

namespace Game.Tests;

/// <summary>Full-screen features over the lobby, also over each other.</summary>
public sealed class FeatureScreenTests : BoardWorld
{
    /// <summary>
    /// Heading and content take their names from the kind: SceneType.Pets gives "PetsContent", the
    /// name that the tests look for.
    /// </summary>
    sealed class Page<T>(SceneType kind) : FeatureScreen<T> where T : WindowFamily<T>, new()
    {
        public override SceneType Kind => kind;
        protected override string Heading => $"{kind}";
        protected override SceneObject Content() => new SceneObject($"{kind}Content") { new TouchArea() }.Fill();
    }

    static Message Say(string title) => Popups.Open(new Message { Title = title, Text = "" });

    [Fact]
    public void Each_rests_what_it_covers_and_gives_it_back()
    {
        var left = new List<string>();
        OpenLobby();
        FeatureScreens.Open(new Page<PetsWindowManager>(SceneType.Pets) { Closed = () => left.Add("pets") });
        Frame(40);
        FeatureScreens.Open(new Page<GameStoreWindowManager>(SceneType.Store) { Closed = () => left.Add("store") });
        Frame(40);
        // The upper screen hides the lower one as well as the lobby. Each press of Back then takes
        // away one layer, so Play returns only after the second.
        Assert.Equal((false, false, true), (Sees("Play"), Sees("PetsContent"), Sees("StoreContent")));
        PressBack();
        Assert.Equal((false, true), (Sees("Play"), Sees("PetsContent")));
        PressBack();
        Assert.Equal((true, false), (Sees("Play"), Sees("PetsContent")));
        // Closed is called as each screen goes, the upper one first.
        Assert.Equal(["store", "pets"], left);
    }

    [Fact]
    public void Popups_open_in_front_and_those_of_the_lobby_wait()
    {
        OpenLobby();
        var offer = Say("offer");
        // Queued behind the offer. It belongs to the lobby, so it must not come up when the offer
        // closes under the pets screen; it has to wait until that screen is left.
        Say("waits");
        FeatureScreens.Open(new Page<PetsWindowManager>(SceneType.Pets));
        Frame(40);
        offer.Close();
        Frame(40);
        Assert.Null(WindowManager.Instance!.CurrentWindow);
        // Opened while the screen is there, so this one shows over it at once, ahead of the
        // waiting one. Back closes it before the screen.
        Say("pets");
        Frame(40);
        Assert.True(Sees("Message"));
        PressBack();
        Assert.True(Sees("PetsContent"));
        PressBack();
        Assert.Equal("waits", ((Message)WindowManager.Instance.CurrentWindow!).Title);
    }

    [Fact]
    public void A_second_tap_opens_nothing_more()
    {
        OpenLobby();
        FeatureScreens.Open(new Page<PetsWindowManager>(SceneType.Pets));
        // No frame runs between the two calls, as with a quick double tap. The second must be
        // dropped even though the first screen is still opening.
        FeatureScreens.Open(new Page<PetsWindowManager>(SceneType.Pets));
        Frame(60);
        Assert.Single(Scenes.FindAll<FeatureScreen>());
    }

    [Fact]
    public void Screens_write_their_own_headings()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 60);
        FeatureScreens.Open(new ClubsScreen());
        Frame(60);
        Assert.True(Sees("Profile"));
        PressBack();
        FeatureScreens.Open(new PetsScreenUI { Shown = PetsManager.Instance!.AllPets[0] });
        Frame(60);
        // The heading comes from the pet that is shown, here the first of AllPets.
        Assert.Equal("GOLDIE", Elements.TextOf(Elements.FindVisible("Heading")!));
    }

    static bool Sees(string name) => Elements.FindVisible(name) != null;
}
