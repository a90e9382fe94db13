/*
 * Holds the general tuning values of GameEcon and the table that lets the server change them.
 * Field initializers run first and take their values from the title's EconConfig or from the
 * constants here. ReadFromKnobs later passes the instance through ownKnobs, whose rows hand out
 * references to these fields, so the table writes straight into them. Code that copies a value
 * before that read keeps the older one.
 */
using System.Collections;

namespace Game;

public partial class GameEcon(EconConfig config)
{
    // New players
    public decimal InitialPlayerCoins = config.DefaultPlayerCoins;
    /// <summary>
    /// Not taken from EconConfig: it starts at 14 whatever the title's record says, until
    /// "initial_gems" replaces it.
    /// </summary>
    public int InitialPlayerGems = 14;
    public int InitialPlayerGoldenCurrency = 0;
    public bool tutorialTutorialEnabled = true;
    public int newUserTaskUnlock = 3;
    public int definitionTutorialLevel = 3;
    /// <summary>
    /// GoldenIntroduction compares the player's level with this on each gain of golden currency,
    /// and explains the currency once the level is reached.
    /// </summary>
    public int goldenTutorialLevel = 6;

    // Formats of amounts
    public string numberFormatInt = config.NumberFormat;
    /// <summary>
    /// Static, so it can't use the constructor's config and asks the current configuration each
    /// time.
    /// </summary>
    public static string numberFormatDecimal => App.Configuration.econConfig.NumberFormatDecimal;

    // Rewards of play
    protected internal decimal InitialChapterClearedReward = config.ChapterCompleteBonus;
    /// <summary>
    /// ChapterClearedReward multiplies as float and caps the product at int.MaxValue; a base of 16
    /// times 1 stays 16.
    /// </summary>
    public float ChapterClearedRewardMultiplier = 1;
    public float extraChapterEventMultiplier = 2;
    public decimal wordCoinBonus = config.WordCoinBonus;
    public decimal ratingReward = config.RateBonus;
    public decimal fbConnectBonus = config.FacebookConnectBonus;

    // Prompts
    public int emailCollectTimeoutDays = config.EmailPromptFrequency;
    public int emailCollectPopupLevel = config.EmailPromptUnlockLevel;
    public int emailCollectReward = config.IncentivizedEmailPrompt;
    /// <summary>
    /// Starts switched off; "spl" can supply a level.
    /// </summary>
    public int storyPopupLevel = -1;
    public int notificationPromptUnlockLevel = 30;
    public int notificationUnlockInterval = 7;

    // Events and minigames
    public int events_unlockLevel = 6;
    /// <summary>
    /// Null until the server sends a dictionary with at least one entry.
    /// </summary>
    public IDictionary? minigameUnlockLevels;

    // Levels below which the lobby hides a button
    public int storeButtonDisplayLevel;
    public int friendInvButtonDisplayLevel;
    public int alphButtonDisplayLevel;
    public int iqButtonDisplayLevel;
    public int dcButtonDisplayLevel;
    public int leaguesButtonDisplayLevel;
    /// <summary>
    /// Hidden up to level 109. The thresholds without a value here start at 0, which hides nothing
    /// from level 0 up.
    /// </summary>
    public int categoriesButtonDisplayLevel = 110;
    public int libraryButtonDisplayLevel = 6;
    public int eventButtonDisplayLevel;

    /// <summary>The knobs as last read; a later read without any keeps them.</summary>
    public JsonDictionary knobsConfigjs = new();
    /// <summary>
    /// ReadFromKnobs returns before it reaches this one when the word gameplay knobs hold fewer
    /// than two entries, so it then keeps its last content.
    /// </summary>
    public JsonDictionary otherKnobsConfigjs = new();

    /// <summary>
    /// One table serves all instances, as each row gets the GameEcon to write to. Rows need a
    /// field, since a property can't be returned by ref. Two rows differ: "5_star_review_delay"
    /// sets a static of ReviewManager, and "mg_ulk_lvls" keeps the levels it has when given an
    /// empty or unsuitable value.
    /// </summary>
    static readonly KnobTable<GameEcon> ownKnobs = new()
    {
        { "initial_coins", econ => ref econ.InitialPlayerCoins },
        { "initial_gems", econ => ref econ.InitialPlayerGems },
        { "ccr_v2", econ => ref econ.InitialChapterClearedReward },
        { "ecrem", econ => ref econ.extraChapterEventMultiplier },
        { "starred_word_reward", econ => ref econ.wordCoinBonus },
        { "rating_reward", econ => ref econ.ratingReward },
        { "facebook_connect_bonus", econ => ref econ.fbConnectBonus },
        { "email_collect_days", econ => ref econ.emailCollectTimeoutDays },
        { "email_collect_reward", econ => ref econ.emailCollectReward },
        { "ec_l", econ => ref econ.emailCollectPopupLevel },
        { "5_star_review_delay", _ => ref ReviewManager.ReviewFiveStarDelay },
        { "spl", econ => ref econ.storyPopupLevel },
        { "nf_un_lvl", econ => ref econ.notificationPromptUnlockLevel },
        { "nf_un_intvl", econ => ref econ.notificationUnlockInterval },
        { "mg_ulk_lvls", (econ, levels) => econ.minigameUnlockLevels = levels is IDictionary { Count: > 0 } given ? given : econ.minigameUnlockLevels },
        { "eul", econ => ref econ.events_unlockLevel },
        { "h_s.store", econ => ref econ.storeButtonDisplayLevel },
        { "h_s.fr_in", econ => ref econ.friendInvButtonDisplayLevel },
        { "h_s.alph", econ => ref econ.alphButtonDisplayLevel },
        { "h_s.iq", econ => ref econ.iqButtonDisplayLevel },
        { "h_s.d_c", econ => ref econ.dcButtonDisplayLevel },
        { "h_s.leag", econ => ref econ.leaguesButtonDisplayLevel },
        { "h_s.cat", econ => ref econ.categoriesButtonDisplayLevel },
        { "h_s.lib", econ => ref econ.libraryButtonDisplayLevel },
        { "h_s.event", econ => ref econ.eventButtonDisplayLevel },
        { "ft_e", econ => ref econ.tutorialTutorialEnabled },
        { "wd_fl", econ => ref econ.definitionTutorialLevel },
        { "gcp_ftux", econ => ref econ.goldenTutorialLevel },
        { "nutul", econ => ref econ.newUserTaskUnlock },
    };
}
