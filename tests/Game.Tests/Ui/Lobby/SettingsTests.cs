/*
 * Walks through the settings and menus by tapping elements by name, as a player would, and checks
 * the state of sound, language, sign-in and popups behind them. OpenSettings goes from the open
 * lobby through the menu. Three of the tests end with Restart, to see that the choices were stored
 * and don't just live in memory.
 */
using Engine;

namespace Game.Tests;

public sealed class SettingsTests : BoardWorld
{
    [Fact]
    public void Silence_takes_the_music_along_and_sound_alone_doesnt_bring_it_back()
    {
        OpenLobby();
        OpenSettings();
        var audio = AudioController.Instance!;
        // Switching sound off also switches music off. Switching it on again leaves music off
        // until Music is tapped.
        Tap("Sound");
        Assert.Equal((false, false, false), (audio.IsSoundEnabled(), audio.IsMusicEnabled(), audio.IsMusicPlaying()));
        Tap("Sound");
        Assert.Equal((true, false), (audio.IsSoundEnabled(), audio.IsMusicEnabled()));
        Tap("Music");
        Tap("Notifications");
        Restart();
        // Fetched anew, because the controller from before the restart belongs to the game that
        // has ended.
        audio = AudioController.Instance!;
        Assert.Equal((true, true, false), (audio.IsSoundEnabled(), audio.IsMusicEnabled(), LocalNotificationsPlugin.AllOn));
    }

    [Fact]
    public void A_language_is_taken_when_confirmed_and_stays()
    {
        OpenLobby();
        OpenSettings();
        Tap("Language");
        Tap("es");
        // Choosing a language isn't enough: Close leaves it at "en", and only Confirm takes it
        // over.
        Tap("Close");
        Assert.Equal("en", App.Meta.GetCurrentLanguage());
        Tap("Language");
        Tap("es");
        Tap("Confirm");
        // The popup that is still open and the lobby behind it both change their texts at once,
        // without being opened again.
        Assert.Equal("AJUSTES", Popups.Find<SettingsMiniPopup>()!.Object.GetBelow<Label>()!.Text);
        Assert.Equal("NIVEL 20", Elements.TextOf(Elements.FindVisible("Play")!));
        Restart();
        Assert.Equal("es", App.Meta.GetCurrentLanguage());
    }

    [Fact]
    public void The_first_social_sign_in_earns_coins_and_a_cancelled_one_nothing()
    {
        OpenLobby();
        // Set before the settings open, so that they meet a connection from the start.
        NetworkConnectivityPinger.Connected = true;
        OpenSettings();
        Picture("settings-social");
        // Kept for all three comparisons: equal after the cancelled sign-in, one bonus more after
        // the real one.
        var before = Currency.Coins.Balance;
        Tap("FbConnect");
        Tap("Cancel");
        Frame(30);
        Assert.Equal((before, false), (Currency.Coins.Balance, FacebookPlugin.IsLoggedIn));
        Tap("FbConnect");
        Elements.FindVisible("FirstName")!.Get<TextInput>()!.Text = "Anna";
        Tap("SignIn");
        Frame(30);
        Assert.Equal((before + App.getGameEcon.fbConnectBonus, "Anna"), (Currency.Coins.Balance, SocialManager.ProfileName));
        Assert.Equal((null, true), (Elements.FindVisible("FbConnect"), Elements.FindVisible("FbShare") != null));
        // The account's picture takes the place of the chosen one.
        Assert.Equal((true, FacebookPlugin.MyPicture), (FacebookPlugin.MyPicture != null, Avatars.Mine));
        Restart();
        // Still exactly one bonus after the restart: it is neither lost nor paid again because the
        // account is signed in.
        Assert.Equal((true, before + App.getGameEcon.fbConnectBonus), (FacebookPlugin.IsLoggedIn, Currency.Coins.Balance));
    }

    [Fact]
    public void Every_way_out_of_the_menu_leads_back_to_it_one_step_at_a_time()
    {
        var left = 0;
        OpenLobby();
        // The action counts how often the menu is really left. Going on to Help and HowToPlay and
        // coming back must keep it at 0; only the last Back, which closes the menu itself, makes
        // it 1.
        Popups.Open(new FeatureMenu { OnNonHomeCloseAction = () => left++ });
        Frame(40);
        Tap("Help");
        Tap("HowToPlay");
        PressBack();
        Assert.True(Popups.IsOpen<HelpMenuPopup>());
        PressBack();
        Assert.Equal((true, 0), (Popups.IsOpen<FeatureMenu>(), left));
        PressBack();
        Assert.Equal((false, 1), (Popups.AreShown, left));
    }

    static void OpenSettings()
    {
        Tap("Menu");
        Tap("Settings");
    }
}
