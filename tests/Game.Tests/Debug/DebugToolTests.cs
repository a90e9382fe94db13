/*
 * Checks what the debug buttons do to coins, level and saved data, and which devices show the
 * panel and its messages. The tests press options by name through DebugPages and read the result
 * from the player or the screen. Limits matter most here: values stop at their lowest instead of
 * going below it, and a reset spares what the server knows the player by.
 */
using Engine;

namespace Game.Tests;

/// <summary>What the debug panel does to the player, and who gets to see it.</summary>
public class DebugToolTests : TitleWorld
{
    /// <summary>
    /// Half of 7 is cut to 3, so halving leaves 3 and adding half gives 10. A hint costs no less
    /// than the 100 coins, and the balance stops at 0.
    /// </summary>
    [Theory]
    [InlineData(7, "HalveCoins", 3)]
    [InlineData(7, "AddHalfTheCoins", 10)]
    [InlineData(100, "TakeOneHint", 0)]
    public void Coins_are_stepped_in_whole_pieces_down_to_none(int coins, string option, int expected)
    {
        Currency.Coins.Set(coins);
        DebugPages.Press(option);
        Assert.Equal(expected, Currency.Coins.Balance);
    }

    [Fact]
    public void Steps_below_the_first_level_stop_there()
    {
        DebugPages.Set("Level", "50");
        DebugPages.Press("Take100Levels");
        Assert.Equal(1, App.Meta.PlayerLevel);
    }

    [Fact]
    public void A_reset_player_stays_the_same_one_to_the_server()
    {
        // One entry must survive the reset and the other must not, which shows that the reset
        // clears by exception and not by a list of known names.
        Preferences.SetText("server own secret", "abc");
        Preferences.SetInt("anything", 3);
        DebugPages.Set("Level", "50");
        DebugPages.Press("ResetPlayer");
        Assert.Equal(("abc", false, 1), (Preferences.GetText("server own secret"), Preferences.Has("anything"), App.Meta.PlayerLevel));
    }

    [Fact]
    public void The_players_record_is_shown_without_what_would_let_others_in()
    {
        App.Player.Email = "me@example.org";
        App.Player.Properties.fb_access_token = "opensesame";
        var text = Tweakdeck_Instantiator.getPlayerAllInfoString();
        // Looking for the level first proves that the text isn't just empty, which would pass the
        // two checks after it.
        Assert.Contains("Level", text, StringComparison.OrdinalIgnoreCase);
        Assert.DoesNotContain("me@example.org", text);
        Assert.DoesNotContain("opensesame", text);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Only_test_devices_have_the_panel(bool isTestDevice)
    {
        CompanyDevicesHelper.cachedValue = isTestDevice;
        Scenes.Create("debug", new Tweakdeck_Instantiator());
        Frame(3);
        // On a test device the panel and its visible button must both be there; elsewhere at least
        // one of them must be missing.
        Assert.Equal(isTestDevice, Scenes.Find<DebugPanel>() != null && Elements.FindVisible("Debug") != null);
    }

    [Fact]
    public void A_later_message_takes_the_place_and_the_time_of_the_earlier_one()
    {
        DebugMessageDisplay.DisplayMessage("first", 3);
        // With sixty frames to a second, the first message would end at frame 180. The second
        // starts at 60 and so must still show at 240, and be gone by 300.
        Frame(60);
        DebugMessageDisplay.DisplayMessage("second", 3);
        Frame(60 * 3);
        Assert.Equal("second", Elements.TextOf(Elements.FindVisible("message")!));
        Frame(60);
        Assert.Null(Elements.FindVisible("message"));
    }
}
