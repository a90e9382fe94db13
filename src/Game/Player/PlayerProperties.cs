/*
 * Declares the features' values with their starting values and storage names. For an existing
 * player LoadFromLocal sets a few other starting values, lets SavedFields fill the marked fields
 * and then restores what needs its own reading: the categories and the access token. Save writes
 * the fields back through EasySaver, and UpdateData and TrustServerData overwrite them from the
 * server. The initial values therefore matter twice: for new players, and wherever no usable entry
 * is stored.
 */
namespace Game;

/// <summary>What the features remember about the player. Marked values are kept on the device under the first name and sent to the server under the second.</summary>
public partial class PlayerProperties
{
    /// <summary>
    /// AccessToken names the token's entry on the device, enciphered or clear, as well as its name
    /// at the server; changing it would lose the stored logins.
    /// </summary>
    const string None = "None", AccessToken = "fb_access_token";

    // Social logins
    [SoftSaved("player_offline_fb_id")] public string offline_fb_id = "";
    /// <summary>
    /// Has no SoftSaved mark, so SavedFields passes it over. Save writes it through
    /// SecretPreferences, and LoadFromLocal reads it from there.
    /// </summary>
    [HardSaved(AccessToken)] public string fb_access_token = "";
    /// <summary>
    /// The two names differ here, and UpdateData takes the value by the second, "word_fbid"; the
    /// second name and the key there have to change together.
    /// </summary>
    [SoftSaved("player_online_fb_id"), HardSaved("word_fbid")] public string online_fb_id = "";
    [SoftSaved("apple_user_id"), HardSaved("apple_user_id")] public string appleUserId = "";
    [SoftSaved("verified_email"), HardSaved("verified_email")] public bool verifiedEmail;
    [SoftSaved("imported_user")] public bool imported;
    [SoftSaved("old_support_id")] public string oldSupportId = "";

    // Minigames
    [SoftSaved("inst_mg_deeplink"), HardSaved("inst_mg_deeplink")] public bool InstalledFromMGDeeplink;
    [SoftSaved("mg_play_ct"), HardSaved("mg_play_ct")] public int MGPlaysCount;
    [SoftSaved("mg_coins_rwd"), HardSaved("mg_coins_rwd")] public decimal MGCoinsRewarded;
    [SoftSaved("mg_ads_ct"), HardSaved("mg_ads_ct")] public int MGAdsCount;
    [SoftSaved("mg_hnts_ct"), HardSaved("mg_hnts_ct")] public int MGHintsCount;

    // Hints
    [SoftSaved("total_hnts"), HardSaved("total_hnts")] public int LifetimeHints;
    [SoftSaved("free_hnts"), HardSaved("free_hnts")] public int LifetimeFreeHints;
    [SoftSaved("str_hints"), HardSaved("str_hints")] public int LifetimeStruggleHints;
    [SoftSaved("dc_hnts"), HardSaved("dc_hnts")] public int LifetimeDCHints;
    [SoftSaved("total_hntpck"), HardSaved("total_hntpck")] public int LifetimeHintPickers;
    [SoftSaved("total_mga_hnt"), HardSaved("total_mga_hnt")] public int LifetimeMegaHints;
    [SoftSaved("total_chk_hnt"), HardSaved("total_chk_hnt")] public int LifetimeCheckHints;
    [SoftSaved("ch_no_hnts"), HardSaved("ch_no_hnts")] public int ChaptersPlayedWithoutHints;
    [SoftSaved("hnts_used_ch"), HardSaved("hnts_used_ch")] public int HintsUsedOnCurrentChapter;

    // Play
    [SoftSaved("pp_grid_size"), HardSaved("pp_grid_size")] public float gridSize = 10;
    [SoftSaved("pp_skp_t")] public bool SkippedTutorial;
    [SoftSaved("pp_adv_l")] public int AdvancedSkipLevel;
    [SoftSaved("ftux_tracking")] public bool TutorialWasBlockedByKnob;
    [SoftSaved("last_seen_date")] public string LastSeenDateString = "unknown";
    [SoftSaved("story_mode_vote")] public string story_mode_vote = None;
    [SoftSaved("defs_seen")] public int LifetimeDefinitionsViewed;
    [SoftSaved("word_player_iq"), HardSaved("word_player_iq")] public float PlayerIQ;
    [SoftSaved("largest_word_streak"), HardSaved("largest_word_streak")] public int LifetimeLargestStreak;
    [SoftSaved("lt_extra_word_apples"), HardSaved("lt_extra_word_apples")] public int LifetimeGoldenFromExtraWords;
    /// <summary>
    /// New players start at -1 and existing records without an entry at 1, set in LoadFromLocal. A
    /// server value that can't be read makes it 0.
    /// </summary>
    [SoftSaved("g_mult"), HardSaved("g_mult")] public float GoldenMultiplier = -1;

    // Weekend event
    [SoftSaved("www_ts"), HardSaved("www_ts")] public int WWWServerTimestamp = -1;
    [SoftSaved("www_prg"), HardSaved("www_prg")] public int WWWEventProgress = -1;
    /// <summary>
    /// Stored and sent as a number, used as a bool through WWWEventCollected. LoadFromLocal passes
    /// it through that property once, which turns any stored number but 1 into 0.
    /// </summary>
    [SoftSaved("www_col"), HardSaved("www_col")] protected int wWWEventCollected;

    // Ads
    [SoftSaved("total_ivds"), HardSaved("total_ivds")] public int incentivisedVideosWatched;
    [SoftSaved("ads_not_clicked")] public int adsNotClicked;
    [SoftSaved("ads_last_clicked_time")] public DateTime AdsLastClickedTime;
    /// <summary>
    /// The device keeps this as a date, while the server gets and returns seconds. That is why the
    /// field has no HardSaved mark: noAdsEndTimestamp sends it, and UpdateData converts it back.
    /// </summary>
    [SoftSaved("no_ads_end")] public DateTime NoAdsEndTime;
    [SoftSaved("ads_segment")] public string ads_segment = "mediumval";
    [SoftSaved("gotd_last_shown_time")] public DateTime GOTDLastShownTime;
    [SoftSaved("gotd_days_seen_wo_installation")] public int GOTDDaysSeenWoInstallation;
    [SoftSaved("gotd_dont_show_until")] public DateTime GOTDDontShowUntil;

    // Profile
    [SoftSaved("player_profile_name")] protected string _profile_name = "Player";
    [SoftSaved("player_profile_avatar_id")] public int profile_avatar_id = -1;
    [SoftSaved("player_profile_location")] public string profile_location = "";
    [SoftSaved("profile_avatar_changes")] public int LifetimeProfileAvatarChanges;
    [SoftSaved("profile_name_changes")] public int LifetimeProfileNameChanges;

    // Consent
    [SoftSaved("player_gdpr_consent"), HardSaved("gdpr_consent")] public bool gdprConsent;

    // Spending
    [SoftSaved("lvls_post_purch"), HardSaved("lvls_post_purch")] public int LevelsPlayedPostPurchase = -1;
    /// <summary>
    /// Write through CoinsPurchased, whose setter turns a negative amount into 0; the field itself
    /// has no lower bound.
    /// </summary>
    [SoftSaved("pp_credits_purchas")] protected decimal coins_purchased;
    [SoftSaved("pp_gems_spent")] protected int gems_spent;
    [SoftSaved("LastCoinSpent"), HardSaved("LastCoinSpent")] public DateTime LastCoinSpent;
    [SoftSaved("LastGemSpent"), HardSaved("LastGemSpent")] public DateTime LastGemSpent;
    [SoftSaved("vip_party_lifetime_purchases")] public int LifetimeVipPartyPurchases;
    [SoftSaved("mystery_gift_received")] public bool MysteryGiftReceived;
    [SoftSaved("hasGoldenTicketSub")] public bool has_Active_Subscription;
    [SoftSaved("numSubscriptionPurchases")] public int numSubscriptionsPurchased;
    [SoftSaved("numTrialSubs")] public int numTrialSubs;
    [SoftSaved("hasSilverTicketSub")] public bool has_Active_Subscription_Silver;
    [SoftSaved("numSubscriptionPurchasesSilver")] public int numSubscriptionsPurchased_Silver;
    [SoftSaved("numTrialSubsSilver")] public int numTrialSubs_Silver;

    /// <summary>The server's notes about the player, kept for it as they are.</summary>
    [SoftSaved("pl_vars_tok"), HardSaved("pl_vars_tok")] public string PlayerVarsTokenized = "";

    // Goals
    [SoftSaved("goal_extra_words"), HardSaved("goal_extra_words")] public int GoalExtraWords;
    /// <summary>
    /// TrustServerData doesn't read the goal counters, so the device's numbers stand even when the
    /// server's record wins.
    /// </summary>
    [SoftSaved("goal_use_hints"), HardSaved("goal_use_hints")] public int GoalUseHints;
    [SoftSaved("goal_golden_curr"), HardSaved("goal_golden_curr")] public int GoalGoldenCurrency;
    [SoftSaved("goal_daily_chal"), HardSaved("goal_daily_chal")] public int GoalDailyChallenge;
    [SoftSaved("goal_twitter_post"), HardSaved("goal_twitter_post")] public int GoalTwitterPosts;
    [SoftSaved("goal_friend_invite"), HardSaved("goal_friend_invite")] public int GoalFriendInvites;

    // Alphabet collection
    [SoftSaved("ab_curr_coll_ind", Least = 0), HardSaved("ab_curr_coll_ind")] public int ab_currentCollectionIndex;
    [SoftSaved("ab_tot_coll_com"), HardSaved("ab_tot_coll_com")] public int ab_totalCollectionsComplete;
    [SoftSaved("ab_curr_coll_bns"), HardSaved("ab_curr_coll_bns")] public decimal ab_currentCollectionBonus;
    /// <summary>
    /// This list and the next are read back from JSON text. Text that gives no list is passed over,
    /// and the empty list stays unless another stored value can be read.
    /// </summary>
    [SoftSaved("ab_curr_coll_box"), HardSaved("ab_curr_coll_box")] public List<string> ab_currentCollectionBox = [];
    [SoftSaved("ab_curr_coll_prg"), HardSaved("ab_curr_coll_prg")] public List<string> ab_currentCollectionProgress = [];
    [SoftSaved("ab_next_lvl"), HardSaved("ab_next_lvl")] public int ab_nextLevel;
    [SoftSaved("ab_curr_lng"), HardSaved("ab_curr_lng")] public string ab_currentLanguage = "";
    [SoftSaved("ab_tot_red"), HardSaved("ab_tot_red")] public int ab_lifeftime_redraws;

    // Category packs
    protected Dictionary<int, int> cpPackProgress = [];
    /// <summary>
    /// Runs before the constructor's body, so App.getGameEcon must be ready before a
    /// PlayerProperties is made. The getter in CategoryRewardTargetPacks applies the bounds later.
    /// </summary>
    protected int cpRewardTargetPacks = App.getGameEcon.categoryCompletionGoal;
    protected int cpRewardCurrentPacks;

    /// <summary>
    /// Computed from AdsManager at each read and sent to the server only; nothing is kept on the
    /// device under this name.
    /// </summary>
    [HardSaved("ads_w_cooldown")] public long adsWatchedCooldown => JsonDictionary.TotalSeconds(AdsManager.AdsCooldownEnd);
    [HardSaved("no_ads_end")] public long noAdsEndTimestamp => JsonDictionary.TotalSeconds(NoAdsEndTime);

    public string profile_name { get => _profile_name; set => _profile_name = value; }
    /// <summary>
    /// The bool view of the stored number: true writes 1, false writes 0.
    /// </summary>
    public bool WWWEventCollected { get => wWWEventCollected == 1; set => wWWEventCollected = value ? 1 : 0; }

    /// <summary>Coins bought and not yet spent.</summary>
    public decimal CoinsPurchased { get => coins_purchased; set => coins_purchased = Math.Max(value, 0); }
    /// <summary>
    /// A negative value is stored as 0: setting -5 gives 0, setting 5 gives 5.
    /// </summary>
    public int GemsSpent { get => gems_spent; set => gems_spent = Math.Max(value, 0); }
    /// <summary>
    /// Can only raise the record: with a best of 12, setting 9 leaves 12 and setting 15 stores 15.
    /// TrustServerData writes the field itself and so can lower it.
    /// </summary>
    public int SetLifetimeLargestStreak { set => LifetimeLargestStreak = Math.Max(value, LifetimeLargestStreak); }

    /// <summary>
    /// The threshold itself isn't enough: with a threshold of 5, 5 ads not clicked give false and 6
    /// give true.
    /// </summary>
    public bool nonClicker => adsNotClicked > AdsManager.getNonClickerThreshold;
}
