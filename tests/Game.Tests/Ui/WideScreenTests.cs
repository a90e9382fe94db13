/*
 * Checks that a full-screen feature spreads over a wide window and returns to one page in a tall
 * one. One open screen is resized twice, so it has to arrange itself anew while it shows, and it
 * gets 60 frames each time before the places are read.
 */
using Engine;

namespace Game.Tests;

public sealed class WideScreenTests : BoardWorld
{
    /// <summary>
    /// Functions rather than screens, so that each screen is made after the lobby is open.
    /// </summary>
    public static TheoryData<Func<FeatureScreen>> Screens => [() => new GameStoreUI(), () => new PetsScreenUI()];

    [Theory, MemberData(nameof(Screens))]
    public void A_full_screen_feature_takes_both_halves_of_a_wide_window_and_one_page_of_a_tall_one(Func<FeatureScreen> screen)
    {
        OpenLobby(playerLevel: 60);
        FeatureScreens.Open(screen());
        Frame(60);
        Assert.All(Places(), place => Assert.InRange(place, -Screen.DesignWidth / 2, Screen.DesignWidth / 2));
        Screen.Resize(1920, 1080);
        Frame(60);
        Assert.Contains(Places(), place => place < -Screen.DesignWidth / 4);
        // One page in the middle ends at half the design width, so a place beyond it proves that
        // the other half is used.
        Assert.Contains(Places(), place => place > Screen.DesignWidth / 2);
        Screen.Resize(1080, 1920);
        Frame(60);
        Assert.All(Places(), place => Assert.InRange(place, -Screen.DesignWidth / 2, Screen.DesignWidth / 2));
        Assert.Empty(Errors);
    }

    /// <summary>Of what can be tapped below the head, from the middle.</summary>
    static float[] Places() => [.. Elements.Tappable().Select(element => element.ScreenBox.Center).Where(center => center.Y < Screen.Points.Y / 2 - 360).Select(center => center.X)];
}
