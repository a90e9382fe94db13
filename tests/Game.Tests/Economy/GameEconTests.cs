/*
 * Checks how GameEcon takes its values from JSON knobs, and the prices and rewards it derives from
 * them. Read passes one JSON object through each of the WordGameplayKnobs tables, which lets a
 * test set values without saved preferences. The last two tests call ReadFromKnobs instead, which
 * finds its JSON by itself. Some knobs land in static members of other classes, such as PetsEcon
 * or LeaguesEconomy, rather than in econ.
 */
using System.Collections;
using Engine;
using varnholt.storage;

namespace Game.Tests;

public class GameEconTests : TitleWorld
{
    readonly GameEcon econ = new(new EconConfig());

    void Read(string json)
    {
        foreach (var table in GameEcon.WordGameplayKnobs)
            table.Read(econ, (IDictionary)Json.Read(json)!);
    }

    [Fact]
    public void Values_that_cant_be_read_count_as_nothing_unless_the_knob_says_otherwise()
    {
        Read("""
            { "hint_cost": "cheap", "ft_e": "maybe", "mh_c": "12.5", "ios_na_am": 300, "android_na_am": "600",
              "s_p": { "t": "long", "wd": 2 }, "fr_in": [1], "pets": { "f_dur": 0 }, "tl": { "lvl_p_ch": 0 }, "caf": { "lvl": 9 } }
            """);
        // Unreadable text gives 0 or false, but a number written as text, "12.5", is read. Both
        // na_am knobs set the same field, and the 600 wins over the 300.
        Assert.Equal((0m, false, 12.5m, 600), (econ.HintCost, econ.tutorialTutorialEnabled, econ.HintMEGACost, econ.NoAdsStarterPackCoinAmount));
        // An unreadable duration becomes 24 hours rather than zero, while the delay of 2 is read
        // as days.
        Assert.Equal((TimeSpan.FromHours(24), TimeSpan.FromDays(2)), (econ.starterPackTimeSpan, econ.starterPackWaterfallDelay));
        // The zeros for f_dur and lvl_p_ch are not taken over, as the results are 4 and 10. The
        // reward of 50 stands because the "caf" group leaves it out.
        Assert.Equal((10, 4, 10, 9, 50m), (econ.FInviterLevelComplete, Pets.PetsEcon.FedDurationHours, ChapterBookLogic._LevelsPerChapter, econ.caf_unlockLevel, econ.caf_reward_coins));
    }

    [Fact]
    public void Lists_follow_their_own_rules()
    {
        Read("""{ "wiq": { "m_t": ["0", "-1", "120"] }, "bgw": { "c": ["10", "x", "30"], "gc": [], "p": [] }, "h_d_l": [5, "x", "8"], "dly_bn_v2": { "rv": ["20", 30] } }""");
        // Milestones drop the negative entry but keep 0. Wheel coins turn "x" into 0 so that the
        // other prizes keep their places, whereas hard levels simply leave it out. An empty list
        // leaves the wheel its 100, 250 and 500.
        Assert.Equal([0, 120], econ.WIQ_Milestones);
        Assert.Equal([10, 0, 30], econ.bonusGameWheelAwardCoins);
        Assert.Equal([100, 250, 500], econ.bonusGameWheelAwardGoldenCurrency);
        Assert.Equal([5, 8], econ.HardLevels);
        Assert.Equal([20, 30], econ.dailyBonusVideoRewards);
    }

    [Fact]
    public void Daily_tiers_once_read_stay()
    {
        Read("""{ "dly_bn_v2": { "cbt": [{ "cb": "0", "cr": [1] }, { "cb": "100", "cr": [2] }] } }""");
        // The first two positions are taken, so "5" and "6" change nothing; only the third tier,
        // 700, is new.
        Read("""{ "dly_bn_v2": { "cbt": [{ "cb": "5" }, { "cb": "6" }, { "cb": "700", "cr": [3] }] } }""");
        Assert.Equal(["0", "100", "700"], econ.dailyBonusTiers.OrderBy(tier => tier.Key).Select(tier => tier.Value.threshold));
    }

    [Fact]
    public void The_ad_segment_may_have_a_value_of_its_own()
    {
        Read("""{ "fh_l": 30, "fh_l_segment": { "m": 40, "h": 50 }, "plop_segment": { "h": { "ow": { "rv": 0.9 } } }, "plop": { "ow": { "rv": 0.2 } } }""");
        // The segment's 40 goes before the plain 30. The second knob has a segment value only for
        // "h", which doesn't apply here, so the plain 0.2 counts.
        Assert.Equal((40, 0.2f), (econ.freeHintPopupLevel, econ.postLevelRewardedVideo_freq));
    }

    [Fact]
    public void Prices_and_rewards_follow_from_the_values()
    {
        Assert.Equal((120m, 60m, 16m), (econ.HintCost, econ.HintCostDiscounted, econ.ChapterClearedReward));
        econ.ChapterClearedRewardMultiplier = 2.5f;
        // 16 times 2.5.
        Assert.Equal(40m, econ.ChapterClearedReward);
        Read("""{ "ccr_v2": 1e27, "ecrem": 1e300 }""");
        // An enormous multiplier must neither overflow nor give a boundless reward, and 1e300 is
        // read as 0.
        Assert.True(econ.ChapterClearedReward is > 1_000_000_000 and < 3_000_000_000 && econ.extraChapterEventMultiplier == 0);
        Assert.Equal((10, 100), (econ.ExtraWordsTarget, econ.maxBonusGameWheelAwardCoins));
        // A level of -1 means switched off, even though 5 is above it. Both checks include the
        // limit itself, as 6 against 6 shows.
        Assert.Equal((false, true, false, true),
            (GameEcon.IsEnabledAndLevelMet(5, -1), GameEcon.IsEnabledAndLevelMet(6, 6), GameEcon.IsEnabledAndLevelNotExceeded(7, 6), GameEcon.IsEnabledAndLevelNotExceeded(6, 6)));
    }

    [Fact]
    public void A_start_reads_the_titles_knobs_and_a_sync_the_servers()
    {
        (Configs.appConfig.ResourcesDataPath, Configs.appConfig.gamePathName) = ("titles", "Tandrel");
        econ.ReadFromKnobs();
        // The title's own knobs replace the 120 that a new GameEcon starts with.
        Assert.Equal(100, econ.HintCost);

        Preferences.SetText("word_gameplay", """{ "hint_cost": 70, "hp_c": 90 }""");
        Preferences.SetText("gameplay", """{ "c_m": { "c_s": 0, "m_io": [0.3, 0] } }""");
        econ.ReadFromKnobs();
        Assert.Equal((70m, 90m, 500m, 100m, 4), (econ.HintCost, econ.HintPickerCost, econ.HintMEGACost, LeaguesEconomy.MultiplierCostScale, LeaguesEconomy.MultiplierOptions.Length));

        // The saved values have been taken by now, so a later change must not alter prices in the
        // running game.
        Preferences.SetText("word_gameplay", """{ "hint_cost": 1 }""");
        econ.ReadFromKnobs();
        Assert.Equal(70, econ.HintCost);
    }

    [Fact]
    public void The_scratch_card_title_reads_its_own_settings_alone()
    {
        var scratching = new RubblonEcon();
        Preferences.SetText("scratch_gameplay", """{ "sec": 50, "minco_bb": "2050" }""");
        Preferences.SetText("word_gameplay", """{ "hint_cost": 1 }""");
        scratching.ReadFromKnobs();
        // The hint cost stays at 120 although word_gameplay says 1, because this class doesn't
        // read that setting.
        Assert.Equal((50, 2050, 120m), (scratching.rvkStandardEntryCost, scratching.rvkMinimumCashOutBankBalance, scratching.HintCost));
    }
}
