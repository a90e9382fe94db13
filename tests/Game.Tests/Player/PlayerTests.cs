/*
 * Checks how a player is created, stored, read back and merged with a record from the server.
 * Tests change App.Player and Currency, then either call Restart, which forgets the app's state so
 * that the next App.Player is built from Preferences, or pass JSON through Server to UpdateData. A
 * record is weighed against the local one as a whole, and its values are checked one by one as
 * well.
 */
using System.Collections;
using Engine;

namespace Game.Tests;

public class PlayerTests : TitleWorld
{
    /// <summary>
    /// The text must hold a JSON object at its root, since the cast to IDictionary fails on a bare
    /// number or text.
    /// </summary>
    static IDictionary Server(string json) => (IDictionary)Json.Read(json)!;

    /// <summary>The player as the next start of the app finds it.</summary>
    static Player Restart()
    {
        App.Forget();
        return App.Player;
    }

    [Fact]
    public void A_first_start_makes_a_player_that_the_next_one_finds()
    {
        var player = App.Player;
        Assert.Equal((" ", 500m, 14, 0, 1, true, false), (player.id, Currency.Coins.Balance, Currency.Gems.Count, Currency.Golden.Count, player.level, player.isNew, player.RemovedAds));
        Assert.Contains(player.playerBucket, new[] { "A", "B" });
        Assert.Equal((10, -1), (player.Properties.gridSize, player.Properties.GoldenMultiplier));

        player.level = 7;
        player.RemovedAds = true;
        player.PLAYER_STATS["best"] = 2.5m;
        player.PromotedGames["x"] = "y";
        player.Email = "a@b";
        player.last_purchase = new(2030, 1, 2, 3, 4, 5);
        player.Properties.MGCoinsRewarded = 1.25m;
        player.Properties.ab_currentCollectionBox = ["A", "B"];
        player.Properties.CategoryPacksProgress[12] = 4;
        player.Properties.fb_access_token = "secret";
        player.Properties.LastGemSpent = new(2030, 1, 3);
        player.Properties.TutorialWasBlockedByKnob = true;
        player.SaveState();

        // NotSame shows that the values below were read from storage and not from the object that
        // was just changed.
        var again = Restart();
        Assert.NotSame(player, again);
        Assert.Equal((7, true, 2.5m, "y", "a@b", 1, player.last_purchase, player.playerBucket, player.uuid),
            (again.level, again.RemovedAds, again.PLAYER_STATS["best"], again.PromotedGames["x"], again.Email, again.LifetimePlays, again.last_purchase, again.playerBucket, again.uuid));
        Assert.Equal((1.25m, "A,B", 4, "secret"),
            (again.Properties.MGCoinsRewarded, string.Join(",", again.Properties.ab_currentCollectionBox), again.Properties.CategoryPacksProgress[12], again.Properties.fb_access_token));
        Assert.Equal((player.Properties.LastGemSpent, true), (again.Properties.LastGemSpent, again.Properties.TutorialWasBlockedByKnob));
        // The token comes back as it was set, yet its stored entry must not show it in plain text.
        Assert.DoesNotContain("secret", Preferences.GetText("fb_access_token"));
    }

    [Fact]
    public void Records_of_older_versions_are_completed()
    {
        // This entry marks the record as an existing player's, so missing values are filled with
        // 10 food, 500 potions and grid size 6, where a new player gets grid size 10. Coins stored
        // as an integer and a token stored as plain text are still read.
        Preferences.SetInt("player_client_created", 1);
        Preferences.SetInt("player_credits", 321);
        Preferences.SetText("fb_access_token", "plain");
        var player = App.Player;
        Assert.Equal((321m, 10, 500, 14), (Currency.Coins.Balance, Currency.PetFood.Count, Currency.PetPotions.Count, Currency.Gems.Count));
        Assert.Equal((6, 1, 0, "plain"), (player.Properties.gridSize, player.Properties.GoldenMultiplier, player.Properties.WWWEventProgress, player.Properties.fb_access_token));
    }

    [Theory]
    [InlineData("player_client_created", 0)]
    [InlineData("player_client_created", "x")]
    [InlineData("player_level", -1)]
    [InlineData("player_level", int.MaxValue)]
    [InlineData("player_level", "23")]
    [InlineData("player_gems", -5)]
    [InlineData("player_credits", "-1e9")]
    [InlineData("player_credits", "")]
    [InlineData("player_no_ads", 7)]
    public void One_bad_entry_spoils_nothing_else_and_comes_from_an_earlier_day(string key, object bad)
    {
        using var folder = new TemporaryFolder();
        // The good state is saved under the first opening and the bad entry is written only after
        // the second, so there is an earlier state to take the one value from. With player_gems at
        // -5, gems come back as 77 while level 23 and 1234.5 coins stay.
        Preferences.Open(folder.Path);
        (App.Player.level, App.Player.RemovedAds) = (23, true);
        Currency.Gems.Set(77);
        Currency.Coins.Set(1234.5m);
        App.Player.SaveState();
        Preferences.Open(folder.Path);
        if (bad is int number)
            Preferences.SetInt(key, number);
        else
            Preferences.SetText(key, (string)bad);

        Restart();
        Assert.Equal((23, true, 77, 1234.5m), (App.Player.level, App.Player.RemovedAds, Currency.Gems.Count, Currency.Coins.Balance));
        // Comes before the using declaration disposes of the folder at the end of the method.
        Preferences.Close();
    }

    [Fact]
    public void The_server_cant_send_what_no_player_can_have()
    {
        App.Player.level = 12;
        App.Player.RemovedAds = true;
        // The override makes this record win in spite of its level 0, so it is up to the checks of
        // single values to keep the impossible ones out.
        App.Player.UpdateData(Server("""
            { "override_user_data": true, "level": 0, "credits": -5, "gems": "-1", "no_ads": 5, "experience_bind": -3, "num_purchases": -1, "mg_play_ct": -2147483648 }
            """));
        // Being above 12, this level would win without an override, so it has to be refused for
        // its size.
        App.Player.UpdateData(Server("""{ "level": 2147483647 }"""));
        Assert.Equal((12, 500m, 14, true, 0, 0, 0), (App.Player.level, Currency.Coins.Balance, Currency.Gems.Count, App.Player.RemovedAds, App.Player.experience, App.Player.NumPurchase, App.Player.Properties.MGPlaysCount));
    }

    [Theory]
    [InlineData("""{ "level": 10 }""", false)]
    [InlineData("""{ "level": "13" }""", true)]
    [InlineData("""{ "level": 10, "total_purchase": 5.5 }""", true)]
    [InlineData("""{ "level": 10, "total_purchase": 5 }""", false)]
    [InlineData("""{ "level": 10, "override_user_data": true }""", true)]
    [InlineData("""{ "total_purchase": 9 }""", false)]
    public void The_record_that_is_further_on_wins(string json, bool serverWins)
    {
        // Against level 12 and purchases of 5, level 13 wins even as text. Level 10 wins with
        // purchases of 5.5 but not with an equal 5, and purchases of 9 without a level don't win.
        var player = App.Player;
        (player.level, player.TotalPurchase) = (12, 5);
        var answer = Server(json);
        // The coins tell who won: 77 if the record was taken, 500 if the starting balance stayed.
        answer["credits"] = "77";
        player.UpdateData(answer);
        Assert.Equal(serverWins ? 77 : 500, Currency.Coins.Balance);
    }

    [Fact]
    public void A_winning_record_is_taken_whole_but_for_what_cant_be_read_and_what_never_goes_down()
    {
        var player = App.Player;
        Currency.Golden.Set(50);
        player.RemovedAds = true;
        // Golden stays at 50 against 40 stars, gems stay at 14 because "many" is no number, and
        // "1e3" is read as 1000 coins. A last_purchase of 60 means 60 seconds after the start of
        // 1970. The 1e15 in no_ads_end is more seconds than a DateTime can hold and must not stop
        // the rest.
        player.UpdateData(Server("""
            { "id": "u1", "support": "12-34", "level": 9, "credits": "1e3", "stars": 40, "gems": "many", "pet_food": 8, "no_ads": 1, "last_purchase": 60, "no_ads_end": 1e15,
              "mg_play_ct": "x", "mg_ads_ct": "6", "total_ivds": 3, "profile_avatar_changes": 3, "profile_name_changes": 5, "g_mult": "abc",
              "alphabet_progress": { "ab_next_lvl": 4, "ab_curr_coll_box": "[\"Q\"]" },
              "categories": "{\"ctpk_lvls\": {\"12\": 4, \"x\": 2}, \"ctpk_rewtar\": 3}" }
            """));
        Assert.Equal(("u1", "12-34", 9, 1000m, 50, 14, 8, true), (player.id, player.support, player.level, Currency.Coins.Balance, Currency.Golden.Count, Currency.Gems.Count, Currency.PetFood.Count, player.RemovedAds));
        Assert.Equal(new DateTime(1970, 1, 1, 0, 1, 0), player.last_purchase);
        var properties = player.Properties;
        // An unreadable g_mult gives 0 and not the -1 that a new player starts with.
        Assert.Equal((0, 6, 3, 3, 5, 0f), (properties.MGPlaysCount, properties.MGAdsCount, properties.incentivisedVideosWatched, properties.LifetimeProfileAvatarChanges, properties.LifetimeProfileNameChanges, properties.GoldenMultiplier));
        // The collection box and the categories are JSON inside text. In ctpk_lvls the key "x" is
        // no number and is dropped, so Single finds just the 4 of pack 12.
        Assert.Equal((4, "Q", 4, 3), (properties.ab_nextLevel, properties.ab_currentCollectionBox.Single(), properties.CategoryPacksProgress.Single().Value, properties.CategoryRewardTargetPacks));

        // A record without a level loses, so the id stays. The restart finds level 9 although
        // SaveState isn't called here, so the record that was taken must have been stored along
        // the way.
        player.UpdateData(Server("""{ "id": "u2" }"""));
        Assert.Equal("u1", player.id);
        Assert.Equal(9, Restart().level);
    }

    [Fact]
    public void The_server_gets_every_value_as_text()
    {
        // The 12.6 is sent rounded as 13, a date as seconds since 1970 and an empty list as a pair
        // of brackets.
        App.Player.experience = 12.6m;
        App.Player.Properties.NoAdsEndTime = new(1970, 1, 1, 0, 1, 0);
        var record = App.Player.Encode();
        Assert.Equal(("500", "1", "13", "60", "[]"), (record["credits"], record["level"], record["experience_bind"], record["no_ads_end"], record["ab_curr_coll_box"]));
        Assert.All(record, value => Assert.IsType<string>(value.Value));
        Assert.Equal("android", App.Player.GetDeviceProperties()["platform"]);
    }
}
