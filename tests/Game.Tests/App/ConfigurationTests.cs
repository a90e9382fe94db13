/*
 * Checks how ApplicationConfig answers for settings by key and derives addresses from them, and
 * how AppConfigs fills its records from JSON. The shared config has an Android record for the
 * lookups, while the tests of missing records and of JSON build their own objects.
 */
using System.Text.Json;

namespace Game.Tests;

public class ConfigurationTests : GameWorld
{
    static readonly ApplicationConfig config = new()
    {
        APPLOVIN_SDK_KEY = "ads",
        vip_email = "vip@home",
        ProductionServerURL = "http://api.home/api",
        Free_Android = new() { googlePlayKey = "play", adjustAppToken = "adjust" },
    };

    /// <summary>
    /// The ads key comes from the config itself, the next two from its Free_Android record and the
    /// sender id from a constant. GoogleplayKey differs from a known name only in its case and
    /// still gives null.
    /// </summary>
    [Theory]
    [InlineData("applovinSdkKey", "ads")]
    [InlineData("googlePlayKey", "play")]
    [InlineData("adjustAppToken", "adjust")]
    [InlineData("GCM_SENDER_ID", AndroidConfig.GCM_SENDER_ID)]
    [InlineData("GoogleplayKey", null)]
    [InlineData("supportEmail", null)]
    public void Platform_settings_are_found_by_their_exact_name(string key, string? expected) => Assert.Equal(expected, config.Key(key));

    [Fact]
    public void Without_a_platform_record_only_the_ads_key_is_known()
    {
        var bare = new ApplicationConfig();
        Assert.Equal("SDK Key for AppLovin", bare.Key("applovinSdkKey"));
        Assert.Null(bare.Key("googlePlayKey"));
    }

    [Fact]
    public void Addresses_follow_from_the_settings()
    {
        // Both the host's first part and the path change from api to admin.
        Assert.Equal("http://admin.home/admin", config.GetAdminURL());
        // The VIP address is given at 91 and not at 90, which pins the boundary.
        Assert.Equal("vip@home", config.GetSupportEmail(91));
        Assert.NotEqual("vip@home", config.GetSupportEmail(90));
    }

    [Fact]
    public void Records_keep_the_defaults_of_what_a_title_leaves_out_and_refuse_what_they_dont_know()
    {
        var configs = new AppConfigs();
        configs.Fill("""{ "appConfig": { "gameName": "Here", "Free_Android": { "packageName": "a.b" } }, "gameConfig": { "allowedThemes": ["Neon"] } }""");
        // companyName and freeOrHd aren't in the JSON, so these values are the records' defaults.
        Assert.Equal(("Here", "Brightmoor", "a.b", "free|hd"),
            (configs.appConfig.gameName, configs.appConfig.companyName, configs.appConfig.Key("packageName"), configs.appConfig.Free_Android!.freeOrHd));
        Assert.Equal([Themes.Neon], configs.gameConfig.allowedThemes);
        // An unknown name is refused both inside a section and as a section, so a typing error
        // can't pass unnoticed.
        Assert.Throws<JsonException>(() => configs.Fill("""{ "econConfig": { "hintCost": 1 } }"""));
        Assert.Throws<JsonException>(() => configs.Fill("""{ "ecoConfig": {} }"""));
    }
}
