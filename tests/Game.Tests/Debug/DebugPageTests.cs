/*
 * Checks how debug pages turn their members into options, and how scripts reach those options by
 * text. A small page, Sky, has one member of each sort, so that order, headings, typed values and
 * refusals can be tested alone. The later tests go through DebugPages, which searches all pages
 * for a name or label, and check that the change arrives in the player, the preferences or the
 * feature behind it.
 */
using Engine;

namespace Game.Tests;

/// <summary>Every option of every page can be reached by its name, with a clear answer to what can't be done.</summary>
public class DebugPageTests : TitleWorld
{
    public enum Weather { Sun, Rain }

    /// <summary>
    /// The order of the members matters, as the first test expects the options in it. A heading
    /// holds for the members after it until another one comes, so everything from Degrees on is
    /// under Air.
    /// </summary>
    sealed class Sky : BrightmoorTweakpagesParent<Sky>
    {
        public Weather Weather { get; set; }
        [Option("How warm", Group = "Air")] public float Degrees { get; set; }
        public bool IsWindy { get; set; }
        /// <summary>
        /// The private setter makes this an option that can be read but not set.
        /// </summary>
        public int Clouds { get; private set; }
        public void AddCloud() => Clouds++;
    }

    /// <summary>
    /// Fails if a name is missing or found twice, so a test can't act on the wrong option.
    /// </summary>
    static DebugOption Option(string name) => Sky.Instance.Options.Single(option => option.Name == name);

    [Fact]
    public void Members_are_options_in_their_order_under_the_last_heading()
    {
        Assert.Equal(["Weather", "How warm", "Is Windy", "Clouds", "Add Cloud"], Sky.Instance.Options.Select(option => option.Label));
        Assert.Equal(["", "Air", "Air", "Air", "Air"], Sky.Instance.Options.Select(option => option.Group));
    }

    [Fact]
    public void Texts_set_typed_values()
    {
        // Names of enum values match in any case: "rain" becomes Weather.Rain.
        Option("Weather").Set("rain");
        Option("Degrees").Set("-3.5");
        Option("IsWindy").Set("on");
        Option("AddCloud").Press!();
        Assert.Equal((Weather.Rain, -3.5f, true, 1), (Sky.Instance.Weather, Sky.Instance.Degrees, Sky.Instance.IsWindy, Sky.Instance.Clouds));
    }

    /// <summary>
    /// Messages use the member's name and not its label, so Degrees is named although it is shown
    /// as "How warm". A reader of a failed script thus sees the word the script used.
    /// </summary>
    [Theory]
    [InlineData("Weather", "snow", "Weather is one of Sun, Rain, not snow")]
    [InlineData("Degrees", "warm", "Degrees takes a number, not warm")]
    [InlineData("IsWindy", "maybe", "IsWindy is on or off, not maybe")]
    [InlineData("Clouds", "3", "Clouds can only be read")]
    [InlineData("AddCloud", "3", "AddCloud is a button: press it")]
    public void What_cannot_be_set_says_why(string name, string text, string why) =>
        Assert.Equal(why, Assert.Throws<FormatException>(() => Option(name).Set(text)).Message);

    [Fact]
    public void Options_of_all_pages_are_found_by_name_or_label()
    {
        // Three ways to find an option: a name in any case, a page and a name with a dot, and a
        // label. The +10 button adds to the level just set, hence 140.
        DebugPages.Set("level", "130");
        DebugPages.Set("Player.Coins", "5000");
        DebugPages.Press("+10");
        Assert.Equal((140, 5000), (App.Meta.PlayerLevel, Currency.Coins.Balance));
        Assert.Contains("no debug page has Levle", Assert.Throws<ArgumentException>(() => DebugPages.Press("Levle")).Message);
    }

    [Fact]
    public void Whatever_is_saved_can_be_set_and_is_kept()
    {
        // The feature has to exist before its saved list can be found by name. Lists are given as
        // JSON, so "A B" is refused with a message that asks for a list.
        Features.Create([new Alphabet2Manager()]);
        DebugPages.Set("MysteryGiftReceived", "on");
        DebugPages.Set("Saved.dcStars", "12");
        DebugPages.Set("Loose", """["A", "B"]""");
        Assert.Equal(["A", "B"], Alphabet2Manager.Instance!.Loose);
        Assert.Equal((true, 12), (App.Player.Properties.MysteryGiftReceived, App.Player.dcStars));
        // The stored preference is read as well, because setting only the value in memory would be
        // lost at the next start.
        Assert.Equal(12, Preferences.GetInt("dc_stars"));
        Assert.Contains("a list", Assert.Throws<FormatException>(() => DebugPages.Set("Loose", "A B")).Message);
    }

    [Fact]
    public void The_social_account_can_be_left_as_if_it_had_never_been()
    {
        Features.Create([new FacebookSettings()]);
        DebugPages.Set("SocialAccount", "on");
        Assert.True(FacebookPlugin.IsLoggedIn);
        // Leaving must clear the user's id too, not just the login.
        DebugPages.Set("SocialAccount", "off");
        Assert.Equal((false, null), (FacebookPlugin.IsLoggedIn, FacebookPlugin.userFbid));
    }

    /// <summary>Scripts rely on the plain names: a new page must not make them ambiguous.</summary>
    [Theory]
    [InlineData("Level"), InlineData("Coins"), InlineData("Gems"), InlineData("Keys"), InlineData("NextDay"), InlineData("CompleteLevel"), InlineData("LastLevelOfChapter")]
    public void Names_that_scripts_use_stay_unique(string name) => Assert.Equal(name, DebugPages.Find(name).Name);

    [Fact]
    public void Only_test_devices_take_the_steps()
    {
        // A script's set step has to fail on other devices, and its message names the switch that
        // is needed.
        CompanyDevicesHelper.cachedValue = false;
        Assert.Contains("--test-device", Assert.Throws<ScriptException>(() => GameSteps.All["set"]("Level 3")).Message);
    }
}
