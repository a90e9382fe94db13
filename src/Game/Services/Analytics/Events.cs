namespace Game;

/// <summary>What analytics hear of, by name. Some names are templates, some the beginnings of others; many also say what a gain or a spending is for.</summary>
public static class Events
{
    // Session, device and profile
    public const string
        PLAY_PORTRAIT = "Play Portrait", PLAY_LANDSCAPE = "Play Landscape", APP_OPENED = "App Opened", LOGIN = "Login", SIGN_UP_FTUX = "Sign Up",
        BUCKET = "Bucket", PROCESSOR_TYPE = "Processor Type", PROCESSOR_COUNT = "Processor Count", SYSTEM_MEMORY_SIZE = "System Memory Size",
        GRAPHICS_MEMORY_SIZE = "Graphics Memory Size", GRAPHICS_DEVICE_NAME = "Graphics Device Name", GRAPHICS_DEVICE_VENDOR = "Graphics Device Vendor",
        GAME_INITIATED_FTUX = "Game Initiated", APPLICATION_VERSION = "Application Version";

    // Economy and progress
    public const string
        TRANSACTION = "Transaction", PURCHASE_CREDITS = "Purchase Credits", PERIODIC_CREDITS = "Periodic Credits", LEVEL_UP = "Level Up",
        CURRENT_LEVEL = "Current Level", OUT_OF_CREDITS = "Out of Credits", PURCHASE_INTENT = "Purchase Intent",
        MOST_RECENT_PURCHASE = "Most Recent Purchase", LIFETIME_REVENUE = "Lifetime Revenue", FOOD_SPENT = "Food Spent", POTIONS_SPENT = "Potions Spent",
        NEW_PET_UNLOCKED = "New Pet Unlocked";

    // Launch, daily bonus, hints and sound
    public const string
        APP_LAUNCHED = "app_launched", DAILY_BONUS = "daily_bonus", HINT_USED = "hint_used", HINT_USED_16 = "hint_used_16", HINT_USED_20 = "hint_used_20",
        HINT_USED_25 = "hint_used_25", HINT_USED_30 = "hint_used_30", HINT_USED_35 = "hint_used_35", HINT_USED_40 = "hint_used_40",
        HINT_USED_50 = "hint_used_50", DAILY_CHALLENGE_BUY_GUESS = "dc_buy_guess", STRUGGLE_HINT_USED = "struggle_hint_used", SOUND_ON = "sound_on",
        SOUND_OFF = "sound_off";

    // Purchases
    public const string
        REVENUE_IAP = "revenue_iap", FIRST_PURCHASE = "first_purchase", REPEAT_PURCHASER = "repeat_purchaser", PURCHASE_099 = "purchase_099",
        PURCHASE_199 = "purchase_199", PURCHASE_299 = "purchase_299", PURCHASE_399 = "purchase_399", PURCHASE_499 = "purchase_499",
        PURCHASE_599 = "purchase_599", PURCHASE_799 = "purchase_799", PURCHASE_999 = "purchase_999", PURCHASE_1199 = "purchase_1199",
        PURCHASE_1499 = "purchase_1499", PURCHASE_1699 = "purchase_1699", PURCHASE_1999 = "purchase_1999", PURCHASE_4999 = "purchase_4999",
        PURCHASE_9999 = "purchase_9999", PURCHASE_19999 = "purchase_19999", TOTAL_PURCHASE_THRESHOLD_50 = "total_purchase_threshold_50",
        TOTAL_PURCHASE_THRESHOLD_100 = "total_purchase_threshold_100", TOTAL_PURCHASE_THRESHOLD_500 = "total_purchase_threshold_500",
        TOTAL_PURCHASE_THRESHOLD_1000 = "total_purchase_threshold_1000", SUBSCRIPTION_PURCHASE = "subscription_purchase",
        STARTERPACK_PURCHASE = "purchase_499_starter_pack", BUNDLE_PURCHASE = "purchase_bundle", PURCHASE_GEMS = "purchase_gems",
        PURCHASE_FOOD = "purchase_food", PURCHASE_POTIONS = "purchase_potions", PURCHASE_2499 = "purchase_2499", PURCHASE_HOURS_01 = "purchase_hours_01",
        PURCHASE_HOURS_12 = "purchase_hours_12", PURCHASE_HOURS_24 = "purchase_hours_24", PURCHASE_HOURS_168 = "purchase_hours_168";

    // Ads and sign-in
    public const string
        AD_SEEN_NON_REWARDED = "ad_seen_non_rewarded", FB_LOGIN = "fb_login", AD_SEEN_ALL = "ad_seen_all", AD_SEEN_REW_VID = "ad_seen_rewarded_video",
        AD_SEEN_REW_VID_OOC = "ad_seen_rewarded_video_ooc", AD_SEEN_REW_VID_FTUX = "ad_seen_rewarded_video_auto",
        AD_SEEN_REW_VID_DB = "ad_seen_rewarded_video_db", AD_SEEN_REW_VID_PA_DB = "ad_seen_rewarded_pick_another_db",
        AD_SEEN_REW_VID_BUTTON = "ad_seen_rewarded_video_button", AD_SEEN_REW_VID_PL = "ad_seen_rewarded_level_complete",
        AD_SEEN_REW_LEAGUES_CONTRIBUTE = "ad_seen_rewarded_club_contribute", AD_SEEN_REW_LEAGUES_CREATE = "ad_seen_rewarded_club_create",
        AD_SEEN_REW_VID_MG_OOC = "ad_seen_rewarded_video_mg_ooc", AD_SEEN_REW_VID_WATERFALL = "ad_seen_rewarded_video_waterfall",
        AD_SEEN_INT = "ad_seen_interstitial", AD_SEEN_BANNER = "ad_seen_banner", REW_VID_05 = "rewarded_video_05", REW_VID_10 = "rewarded_video_10",
        REW_VID_15 = "rewarded_video_15", REW_VID_20 = "rewarded_video_20", REW_VID_25 = "rewarded_video_25", REW_VID_50 = "rewarded_video_50",
        REW_VID_100 = "rewarded_video_100", REW_VID_250 = "rewarded_video_250", REW_VID_500 = "rewarded_video_500", AD_CLICK_05 = "ad_clicked_05",
        AD_CLICK_10 = "ad_clicked_10", AD_CLICK_15 = "ad_clicked_15", AD_CLICK_20 = "ad_clicked_20", AD_CLICK_30 = "ad_clicked_30",
        AD_CLICK_50 = "ad_clicked_50", AD_CLICK_100 = "ad_clicked_100", ADS_DISABLED_REW = "ad_disabled_rewarded";

    // Piggy bank, offer wall and surveys
    public const string
        PIGGY_NONBUYER = "purchase_piggy_nonbuyer", PIGGY_LAPSE1 = "purchase_piggy_lapse1", PIGGY_LAPSE2 = "purchase_piggy_lapse2",
        PIGGY_LAPSE3 = "purchase_piggy_lapse3", OFFER_WALL_COMPLETE = "offer_wall_complete", OFFER_WALL_05 = "offer_wall_05", OFFER_WALL_10 = "offer_wall_10",
        OFFER_WALL_15 = "offer_wall_15", OFFER_WALL_20 = "offer_wall_20", OFFER_WALL_25 = "offer_wall_25", OFFER_WALL_50 = "offer_wall_50",
        SURVEY_COMPLETE = "survey_complete", SURVEY_05 = "survey_05", SURVEY_10 = "survey_10", SURVEY_15 = "survey_15", SURVEY_20 = "survey_20",
        SURVEY_25 = "survey_25", SURVEY_50 = "survey_50";

    // Retention and early-life milestones
    public const string
        RETENTION_D1 = "retention_d1", RETENTION_D2 = "retention_d2", RETENTION_D3 = "retention_d3", RETENTION_D6 = "retention_d6",
        RETENTION_D7 = "retention_d7", RETENTION_D30 = "retention_d30", RETENTION_D2_CONSECUTIVE = "retention_d2_consecutive",
        RETENTION_D3_CONSECUTIVE = "retention_d3_consecutive", RETENTION_D6_CONSECUTIVE = "retention_d6_consecutive",
        RETENTION_D7_CONSECUTIVE = "retention_d7_consecutive", RETENTION_D30_CONSECUTIVE = "retention_d30_consecutive",
        D1_SUB_PURCHASE = "d1_subscription_purchase", D3_SUB_PURCHASE = "d3_subscription_purchase", D1_AD_CLICKED_10 = "d1_ad_clicked_10",
        D1_REW_VID_05 = "d1_rewarded_video_05", D3_AD_CLICKED_10 = "d3_ad_clicked_10", D3_REW_VID_05 = "d3_rewarded_video_05",
        PUR_RET_0101 = "purchase_retention_0101", PUR_RET_0103 = "purchase_retention_0103", PUR_RET_0107 = "purchase_retention_0107",
        PUR_RET_0501 = "purchase_retention_0501", PUR_RET_0503 = "purchase_retention_0503", PUR_RET_0507 = "purchase_retention_0507",
        PUR_RET_1001 = "purchase_retention_1001", PUR_RET_1003 = "purchase_retention_1003", PUR_RET_1007 = "purchase_retention_1007";

    // Levels and word IQ
    public const string
        LEVEL_REACHED = "level", D1_LEVEL_100 = "d1_lvl_100", D3_LEVEL_100 = "d3_lvl_100", IQ_MILESTONE = "iq_milestone", IQ_MILESTONE_1 = "iq_milestone_1",
        IQ_MILESTONE_2 = "iq_milestone_2", IQ_MILESTONE_3 = "iq_milestone_3", IQ_MILESTONE_4 = "iq_milestone_4";

    // Store, settings and quit dialog
    public const string
        STORE_PACK_SELECTED = "Pack clicked", STORE_PURCHASE_SUCCESS = "Purchase successful", STORE_PURCHASE_FAILED = "Purchase failed",
        NOTIFICATAION_ALL = "All notification changed", NOTIFICATAION_BONUS_CREDITS = "Bonus credits notification changed",
        NOTIFICATAION_HAPPY_HOUR = "Happy hour notification changed", NOTIFICATAION_DAILY_REMINDER = "Daily reminder notification changed",
        NOTIFICATAION_REBUYBONUS_REMINDER = "Rebuy bonus reminder notification changed", GAMEPLAY_QUIT = "Quit pop up open",
        GAMEPLAY_QUIT_BUTTON_YES = "Yes quit button", GAMEPLAY_QUIT_BUTTON_NO = "No quit button", GAMEPLAY_EXIT_APP = "App closed",
        GAMEPLAY_GET_KEY = "Received Free Key", BUY_BUTTON = "Buy Button";

    // What happens in the game, and what gains are for
    public const string
        VIP_POINTS_COLLECTED = "Vip Points Collected", DEEPLINK_PARSED = "Deeplink Parsed", LUCKY_DAY = "Lucky Day", REVIEW_PROMPT = "Review Prompt",
        SESSION_START = "Start Session", SESSION_ENDS = "End Session", NOTIFICATION_OPEN = "Notification Opened ", DO_NOT_TRACK = "Not Tracked",
        PURCHASES_HANDLER = "PurchasesHandler", MOREGAMES = "MoreGamesBonus", AWARD = "Award", LOW_MEMORY = "LowMemory", WG_FREE_COINS = "Free Coins",
        WG_NON_COIN_AWARD = "NonCoin Award", WG_DAILY_BONUS_HINT_DISCOUNT = "Daily Bonus Hint Discount",
        WG_ADS_CONTROL_TIME_FROM_ADS = "Ads Control Time From Ads", WG_DAILY_BONUS = "Daily Bonus Reward {0}", WG_CHAPTER_CLEAR = "Chapter Complete",
        WG_CHAPTER_CLEAR_HINT_DISCOUNT = "Chapter Complete Hint Discount", WG_EXTRA_WORDS = "Extra Words", WG_WORD_COIN = "Word Coin Bonus",
        WG_RATE_BONUS = "Rate Bonus", WG_FRIEND_INVITER = "Friend Inviter", WG_FB_CONNECT = "FB Connect Bonus",
        WG_DAILY_CHALLENGE = "Daily Challenge Stage {0}", WG_CREDITS_SPENT = "Coins Spent", WG_HINT = "Hint", WG_PICKER_HINT = "Picker Hint",
        WG_MEGA_HINT = "Mega Hint", WG_AD_DISPLAY = "Ad Display", WG_AD_CLICK = "Ad Clicked", WG_LEVEL_START = "Level Start",
        WG_LEVEL_COMPLETE = "Level Complete", WG_LEVEL_END = "Level End", WG_DAILY_CHALLENGE_STAGE_COMPLETE = "Daily Challenges",
        WG_WILD_WEEKEND_COMPLETE = "Wild Weekend Complete", WG_EMAIL_COLLECTION_PROMPT = "Email Collection", WG_DAILY_BONUS_FB = "Daily Bonus FB Friends",
        WG_GOTD_Shown = "GOTD Shown", WG_GOTD_Clicked = "GOTD Clicked", WG_SPEED_CHALLENGE_REW_SOURCE = "Speed Challenge Reward",
        WG_SPEED_CHALLENGE_TIME_REW_SOURCE = "Speed Challenge Time From Ad", WG_SPEED_CHALLENGE_STAGE_END = "Speed Challenge End",
        WG_SPEED_CHALLENGE_START = "Speed Challenge Start", WG_PARTNER_REWARD_SOURCE = "Daily Challenge Partner Reward",
        WG_DC_GUESS_AGAIN = "Daily Challenge Guess Again", WG_MINIGAME_CONTINUE = "MG Continue From Ads", WG_MINIGAME_LIVES = "MG Lives From Ads",
        WG_ALPHABET_COLLECTION = "Alphabet Collection", WG_ALPHABET_TILE_VID_REW = "Video_Ad_Alphabet_Tile", WG_BONUSGAME_WHEEL = "Bonus Game Wheel",
        WG_BONUSGAME_SLOTMACHINE = "Bonus Game Slot Machine", LEAGUES_FIRST_JOIN_REWARD = "Leagues Join Reward", LEAGUES_GUILD_JOIN = "Leagues Join Club",
        LEAGUES_GUILD_LEAVE = "Leagues Leave Club", LEAGUES_DAILY_ROLLOVER = "Leagues Daily Rollover", LEAGUES_SEASON_ROLLOVER = "Leagues Season Rollover",
        LEAGUES_SEASON_REWARD = "Leagues Season Reward", LEAGUES_CONTRIBUTION = "Leagues Contribution",
        LEAGUES_DAILY_REWARD = "Daily First Golden Currency Reward", CLUB_WALL_POSTS_MADE_TOTAL = "Total Club Wall Posts Made", WG_CHECK = "Check",
        WG_SUD_LEVEL_UP = "Level Up {0}", WG_LEVEL_CHALLENGE = "Level_Challenge", WG_LEVEL_CHALLENGE_ALT = "Level Challenge",
        WG_ALPHABET_HINT_DISCOUNT = "Alphabet Hint Discount Reward", WG_MYSTERY_GIFT_REWARD = "Mystery Gift", WG_MINIGAME_SESSION = "Mini Game Session",
        WG_TIMELINE = "Timeline", GOLDEN_CURRENCY_SPENT = "Golden Currency Spent", WG_GEMS_SPENT = "Gems Spent", AUTO_BREADCRUMB = "auto_breadcrumb",
        AUTO_ERROR = "auto_errors", AUTO_STOP_ACTIONS = "auto_stop_actions", HXR_ZEN_MODE_START = "Zen Mode Start",
        HXR_ZEN_MODE_COMPLETE = "Zen Mode Complete", QZT_Level_Start = "QZT Level Start", QZT_Level_Complete = "QZT Level Complete",
        Challenge_Friend_Issued = "Challenge Friend", Challenge_Friend_Ended = "Challenge Friend End", ZNV_INITIAL_FOREST_ENTRY = "Initial Forest Entry",
        RAID_COMPLETE = "Raid Complete", RAIDED = "Raided", ATTACK_COMPLETE = "Attack Complete", ATTACKED = "Attacked";
}
