/*
 * Copies the server's answers into the player's fields through ServerRecord, which checks each
 * value before it is stored. UpdateData covers the few values that any answer may change;
 * TrustServerData runs it first, then takes the rest of the record and tells listeners by
 * notification. What a bad value does depends on the method that takes it: Take and TakeCount
 * leave the field alone, while TakeOrReset sets it to its type's default.
 */
using System.Collections;

namespace Game;

public partial class PlayerProperties
{
    /// <summary>What every answer of the server may change, whichever record is the newer one.</summary>
    public void UpdateData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        server.Take("word_fbid", ref online_fb_id);
        server.TakeCount("total_ivds", ref incentivisedVideosWatched);
        server.TakeTime("no_ads_end", ref NoAdsEndTime);
        // Only the presence of the key counts: any value but null, even false, clears the flag.
        if (server.Has("signed_out"))
            verifiedEmail = false;
    }

    /// <summary>The server's record wins.</summary>
    public void TrustServerData(IDictionary diff)
    {
        UpdateData(diff);
        var server = new ServerRecord(diff);
        server.Take("inst_mg_deeplink", ref InstalledFromMGDeeplink);
        server.TakeCount("mg_play_ct", ref MGPlaysCount);
        server.TakeCount("mg_coins_rwd", ref MGCoinsRewarded);
        server.TakeCount("mg_ads_ct", ref MGAdsCount);
        server.TakeCount("mg_hnts_ct", ref MGHintsCount);
        server.TakeCount("total_hnts", ref LifetimeHints);
        server.TakeCount("free_hnts", ref LifetimeFreeHints);
        server.TakeCount("str_hints", ref LifetimeStruggleHints);
        server.TakeCount("dc_hnts", ref LifetimeDCHints);
        server.TakeCount("total_hntpck", ref LifetimeHintPickers);
        server.TakeCount("total_mga_hnt", ref LifetimeMegaHints);
        server.TakeCount("ch_no_hnts", ref ChaptersPlayedWithoutHints);
        server.TakeCount("hnts_used_ch", ref HintsUsedOnCurrentChapter);
        // Take and not TakeCount for this and the next: both start at -1, and TakeCount would skip
        // a number below 0.
        server.Take("www_ts", ref WWWServerTimestamp);
        server.Take("www_prg", ref WWWEventProgress);
        // Only 1 means collected. Another number clears the mark, and a missing or unreadable one
        // leaves it as it was.
        if (server.TryGet<int>("www_col", out var collected))
            WWWEventCollected = collected == 1;
        server.Take("lvls_post_purch", ref LevelsPlayedPostPurchase);
        server.Take("gdpr_consent", ref gdprConsent);
        server.Take("pl_vars_tok", ref PlayerVarsTokenized);
        server.TakeCount("lt_extra_word_apples", ref LifetimeGoldenFromExtraWords);
        if (server.Has("LastCoinSpent"))
            LastCoinSpent = DateReader.Parse(server.Text("LastCoinSpent"), DateTime.MinValue);
        // Without that group Inner wraps null, so Has is false for every key and the takes change
        // nothing.
        TakeAlphabet(server.Inner("alphabet_progress"));
        server.TakeOrReset("word_player_iq", ref PlayerIQ);
        server.TakeOrReset("largest_word_streak", ref LifetimeLargestStreak);
        server.TakeOrReset("profile_avatar_changes", ref LifetimeProfileAvatarChanges);
        server.TakeOrReset("profile_name_changes", ref LifetimeProfileNameChanges);
        if (server.Has("categories"))
            ReadCategories(server.Text("categories"));
        server.TakeOrReset("g_mult", ref GoldenMultiplier);
        // Assigned without a check for the key, and after UpdateData, so this value replaces what
        // "signed_out" did there.
        verifiedEmail = LooseValue.Read(diff["verified_email"], false);
        server.Take("apple_user_id", ref appleUserId);
        // Comes last, so that listeners find the whole record taken.
        TellFeatures();
    }

    /// <summary>Goes to the server flat and comes back in a group of its own.</summary>
    void TakeAlphabet(ServerRecord progress)
    {
        progress.TakeCount("ab_next_lvl", ref ab_nextLevel);
        progress.TakeCount("ab_curr_coll_bns", ref ab_currentCollectionBonus);
        progress.TakeCount("ab_curr_coll_ind", ref ab_currentCollectionIndex);
        progress.Take("ab_curr_lng", ref ab_currentLanguage);
        progress.TakeCount("ab_tot_coll_com", ref ab_totalCollectionsComplete);
        progress.TakeCount("ab_tot_red", ref ab_lifeftime_redraws);
        // Arrives as JSON text; when Texts gives null, the list already held stays.
        ab_currentCollectionBox = progress.Texts("ab_curr_coll_box") ?? ab_currentCollectionBox;
        ab_currentCollectionProgress = progress.Texts("ab_curr_coll_prg") ?? ab_currentCollectionProgress;
    }

    /// <summary>
    /// An exception out of the notification is reported and ends here, so TrustServerData still
    /// returns normally.
    /// </summary>
    static void TellFeatures()
    {
        try
        {
            NotificationCenter.DefaultCenter.PostNotification(null, "OnServerDataReceived");
        }
        catch (Exception exception)
        {
            ClientErrors.Report($"PlayerProperties.Update : {exception.Message}, {exception.StackTrace}", DFilters.DEFAULT, null);
        }
    }
}
