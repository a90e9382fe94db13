/*
 * Gathers what is known of the player into one dictionary, which AmplitudePlugin writes before
 * each event it lets through. DescribePlayer runs the game's own three steps first, then the
 * features, then App.Meta. All the steps here write into the same dictionary by key, so a later
 * one can replace what an earlier one set. The last access point is kept here too, but
 * AmplitudePlugin reads and clears it.
 */
namespace Game;

/// <summary>What product analytics know of the player with every event. Features add what is theirs.</summary>
public static class AmplitudePluginHelper
{
    /// <summary>
    /// Must be exceeded: a total of exactly 250 is not yet a whale. The ad limit below is already
    /// met by 30 clicks.
    /// </summary>
    const float Whale = 250;
    const int AdWhale = 30;

    /// <summary>The button or popup through which the player opened a feature; set just before it opens. The next event tells of it.</summary>
    public static FeatureAccessPoints LastFeatureAccessPoint { get; set; }

    static Player Player => App.Player;

    public static Dictionary<string, object> DescribePlayer()
    {
        // The capacity only spares the dictionary from growing step by step; it is no limit.
        var described = new Dictionary<string, object>(capacity: 160);
        AddPerson(described);
        AddHints(described);
        AddProgress(described);
        Features.Tell(feature => feature.DescribePlayer(described));
        // Passed by reference, so App.Meta may put another dictionary in its place; what is
        // returned is whatever stands here afterwards.
        App.Meta.AppendUserProperties(ref described);
        return described;
    }

    static void AddPerson(Dictionary<string, object> described)
    {
        var properties = Player.Properties;
        described["google_ad_id"] = DeviceIdPlugin.GetGoogleAdId();
        described["fbauid"] = Preferences.GetText("facebook_app_user_id");
        described["alt_payer"] = Preferences.GetInt("altPayer") == 1;
        described["halcor_crashed"] = Preferences.GetInt("halcor_crashed") == 1;
        // Every language other than "en" is told as Spanish, so a third language needs a change
        // here.
        described["Current Language"] = App.Meta.GetCurrentLanguage() == "en" ? "English" : "Spanish";
        described["imported_user"] = properties.imported ? 1 : 0;
        described["imported_old_support_id"] = properties.oldSupportId;
        described["Adjust Segment"] = AdSegmentation.Segment;
        // Without an audio controller both entries are missing rather than false.
        if (AudioController.Instance is { } audio)
        {
            // Each under the other's name: so the service has always known them.
            described["Music On"] = audio.IsSoundEnabled();
            described["Sound On"] = audio.IsMusicEnabled();
        }
        described["Notifications On"] = LocalNotificationsPlugin.AllOn;
        described["ads_clicked"] = Player.NumAdClicks;
        // Sent as the text "True" or "False", while repeat_purchaser below is a real bool.
        // Changing either kind changes what the service receives. This one goes by the money
        // spent, the other by the number of purchases.
        described["purchaser"] = $"{Player.TotalPurchase > 0}";
        described["Network Purchaser"] = $"{Player.NetworkPurchaser}";
        described["repeat_purchaser"] = Player.NumPurchase > 1;
        described["super_whale"] = Player.TotalPurchase > Whale;
        described["ad_whale"] = $"{Player.NumAdClicks >= AdWhale}";
        described["is_emulator"] = DeviceIdPlugin.IsEmulator();
        // The entry is present only where connecting is supported, so its absence differs from
        // false. The id must not be null here; an empty one means not connected.
        if (App.Meta.supportsFBConnect)
            described["connected_to_fb"] = properties.offline_fb_id.Length > 0;
        described["Level"] = Player.level;
        described["coin_balance"] = $"{Currency.Coins.Balance}";
        described["Last Seen"] = properties.LastSeenDateString;
        described["Hacker"] = Player.IsHacker;
        described["low_end_device"] = CompanyDevices.isLowEndDevice();
        described["Lapsing Purchaser"] = Player.IsLapsingPurchaser;
        described["Lapsing Non-purchaser"] = Player.IsLapsingNonPurchaser;
        described["total_transactions"] = Player.NumPurchase;
        described["total_purchase"] = Player.TotalPurchase;
    }

    static void AddHints(Dictionary<string, object> described)
    {
        var (properties, rules) = (Player.Properties, App.getBehavior.gameplayBehavior);
        // Adds up six counters whether or not the game supports each kind of hint. Free and
        // struggle hints are not part of the sum and are told on their own. With 5 hints, 2 in
        // daily challenges, 1 picker, 0 mega, 3 checks and 4 in minigames it is 15.
        described["Lifetime Hint Usage"] = properties.LifetimeHints + properties.LifetimeDCHints + properties.LifetimeHintPickers + properties.LifetimeMegaHints
            + properties.LifetimeCheckHints + properties.MGHintsCount;
        described["Lifetime Original Hints"] = properties.LifetimeHints;
        described["Lifetime Free Hints"] = properties.LifetimeFreeHints;
        described["Lifetime Struggle Hints"] = properties.LifetimeStruggleHints;
        // Kinds of hint the game doesn't support are left out instead of being told as zero.
        if (rules.SupportsPickerHint())
            described["Lifetime Picker Hints"] = properties.LifetimeHintPickers;
        if (rules.SupportsMegaHint())
            described["Lifetime Mega Hints"] = properties.LifetimeMegaHints;
        if (rules.SupportsCheckHint())
            described["Lifetime Checks Used"] = properties.LifetimeCheckHints;
    }

    static void AddProgress(Dictionary<string, object> described)
    {
        var (properties, rules, econ) = (Player.Properties, App.getBehavior.gameplayBehavior, App.getGameEcon);
        described["Gems"] = Currency.Gems.Count;
        // Grows with each chapter played without hints, up to a limit. With a default of 1, an
        // increment of 2 and a limit of 5, one such chapter gives 3, while three would give 7 and
        // are cut to 5.
        if (rules.SupportExtraWords())
            described["Extra Required Words Levels"] = Math.Min(
                econ.extraReqDefaultLevelsPerChapter + properties.ChaptersPlayedWithoutHints * econ.extraReqIncrement, econ.extraReqMaxLevelsPerChapter);
        if (rules.SupportSkipTutorial())
            described["Skip Tutorial"] = properties.SkippedTutorial;
        if (rules.SupportAdvancedPlayerPopup())
            described["Skip Advanced Used"] = properties.AdvancedSkipLevel;
        described["Lifetime Definitions Viewed"] = properties.LifetimeDefinitionsViewed;
        described["Goal Extra Words"] = properties.GoalExtraWords;
        described["Goal Use Hints"] = properties.GoalUseHints;
        described["Goal Golden Currency"] = properties.GoalGoldenCurrency;
        described["Goal Daily Challenge"] = properties.GoalDailyChallenge;
        described["Goal Twitter Post"] = properties.GoalTwitterPosts;
        described["Goal Friend Inviter"] = properties.GoalFriendInvites;
        described["Story Mode Vote"] = properties.story_mode_vote;
        described["Lifetime Alphabet Collections Completed"] = properties.ab_totalCollectionsComplete;
        described["Lifetime Alphabet Redraw Used"] = properties.ab_lifeftime_redraws;
        described["Levels Removed"] = Player.LevelsRemoved;
        described["Lifetime VIP Purchases"] = properties.LifetimeVipPartyPurchases;
        described["Lifetime Largest Word Streak"] = properties.LifetimeLargestStreak;
        // Without the multiplier both are told as switched off.
        described["Golden Multiplier"] = described["Total Multiplier"] = false;
        described["User IQ"] = properties.PlayerIQ;
        // True only once the player is past the tutorial's last level: with a limit of 5, a
        // blocked tutorial is still told as false at level 5 and as true from level 6.
        described["Tutorial Was Disabled"] = App.Meta.PlayerLevel > TutorialManager.FTUX_LEVEL_LIMIT && properties.TutorialWasBlockedByKnob;
    }
}
