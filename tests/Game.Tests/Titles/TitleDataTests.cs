/*
 * Reads the names, languages and economy settings that the titles ship with and checks that they
 * make sense. The first test goes over every title, the second picks three for their language, and
 * the third loads the stored knobs of each title that WheelTitles supplies.
 */
using Engine;
using varnholt.storage;
using static Game.WordGames;

namespace Game.Tests;

/// <summary>The data that the titles ship with.</summary>
public class TitleDataTests : GameWorld
{
    public static TheoryData<GameNames> All => [.. Enum.GetValues<GameNames>().Where(title => title != GameNames.None)];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_title_can_say_its_name(GameNames title)
    {
        var app = AppConfigs.Of(title).appConfig;
        // Quizmoor alone shows a name that differs from its enum name; its path name still follows
        // the enum.
        Assert.Equal((title == GameNames.Quizmoor ? "Orlinde" : title.ToString(), title.ToString()), (app.gameName, app.gamePathName));
        Assert.NotNull(app.Free_Android);
    }

    [Theory]
    [InlineData(GameNames.Tandrel, "Monedas")]
    [InlineData(GameNames.Ravelle, "Monedas")]
    [InlineData(GameNames.Caskel, "Coins")]
    public void Only_titles_with_spanish_levels_speak_spanish(GameNames title, string coins)
    {
        App.Game = title;
        Preferences.SetText("Language", "es");
        // Title and language are set before Localization is created. Caskel gets the English word
        // although "es" is asked for.
        Scenes.Create("languages", new Localization());
        Assert.Equal(coins, Localization.Localize("Coins"));
    }

    [Theory, WheelTitles]
    public void Playable_titles_have_an_economy_of_their_own(GameNames title)
    {
        var configs = AppConfigs.Of(title);
        var storage = new StorageManager($"{configs.appConfig.ResourcesDataPath}/{configs.appConfig.gamePathName}");
        storage.initialize(new() { ["knobs"] = typeof(KnobsModel) });
        var econ = new GameEcon(configs.econConfig);
        // Taken between the config's values and the stored knobs. If the tables below were missing
        // or changed nothing, the hint would cost the same as before and NotEqual would fail.
        var before = econ.HintCost;
        foreach (var table in GameEcon.WordGameplayKnobs)
            table.Read(econ, storage.getKnobs().getWordGameplayKnobs()!.getData());
        GameEcon.GameplayKnobs.Read(econ, storage.getKnobs().getGameplayKnobs()!.getData());

        Assert.NotEqual(before, econ.HintCost);
        // A new player can pay for at least three hints.
        Assert.True(econ.InitialPlayerCoins >= 3 * econ.HintCost);
        Assert.True(econ.HintCost < econ.HintPickerCost && econ.HintPickerCost < econ.HintMEGACost);
        // Thresholds are text. The first tier has to start at "0", so that no bonus falls below
        // the lowest tier.
        Assert.Equal("0", econ.dailyBonusTiers[0].threshold);
        Assert.All(econ.dailyBonusTiers.Values, tier => Assert.NotEmpty(tier.rewards));
    }
}
