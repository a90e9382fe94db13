/*
 * Holds the player's record as marked fields, with properties over them for the rest of the game,
 * and keeps what the features remember in a separate PlayerProperties object. Most properties only
 * pass a field through; a few turn a stored number or text into a bool, notify the tweak page or
 * fetch a value on first use. Fields without a mark last only for the run. Subclasses can write
 * the protected fields directly, which skips whatever the property's setter does besides.
 */
namespace Game;

/// <summary>
/// The player: ids, balances, level, purchases and what the server thinks of them. One lives for the whole process; the title decides its class.
/// Its marked fields are kept on the device under the first name and sent to the server under the second.
/// </summary>
public abstract partial class Player
{
    /// <summary>
    /// A constant, so that the attribute on clientCreated and the subclasses can share one storage
    /// name; changing the text would orphan the entries already on devices.
    /// </summary>
    protected const string key_created = "player_client_created";
    protected const string hacker_time_traveler = "Time Traveler", hacker_suspect = "Suspect";

    /// <summary>The <see cref="id"/> of a player whom no server knows yet.</summary>
    public const string NoId = " ";

    /// <summary>Nobody comes that far: a higher one was never reached.</summary>
    public const int HighestLevel = 1_000_000;

    /// <summary>Made in this run, until the app first comes back from the background.</summary>
    public bool isNew = true;

    /// <summary>The next answer of the server wins over the local record.</summary>
    public bool forceUpdateFromServer { get; set; }

    public bool playerCreated { get; protected set; }
    /// <summary>
    /// Outside code can only read the two flags; Player and its subclasses set them.
    /// </summary>
    public bool playerLoaded { get; protected set; }

    /// <summary>
    /// Starts as a single blank, not as empty text, so test for an unknown player by comparing with
    /// NoId; a length check would take the blank for an id.
    /// </summary>
    [SoftSaved("player_id")] public string id = NoId;
    [SoftSaved("player_uuid")] public string uuid = "";
    [SoftSaved("player_support")] public string support = "00-00-00";
    [SoftSaved("player_created_at")] public DateTime created_at;
    [SoftSaved("player_bucket"), HardSaved("bucket")] public string playerBucket = "A";
    [SoftSaved(key_created)] protected int clientCreated;
    /// <summary>
    /// SavedFields applies the bounds on reading: a stored 0 or 1000001 doesn't fit, so an earlier
    /// stored value is tried and otherwise the 1 stays. The level setter has no such check.
    /// </summary>
    [SoftSaved("player_level", Least = 1, Most = HighestLevel), HardSaved("level")] protected int _level = 1;
    [SoftSaved("dc_stars"), HardSaved("dc_stars")] public int dcStars;
    [SoftSaved("player_last_daily_credits"), HardSaved("last_daily_credits")] public DateTime last_daily_coins;
    [SoftSaved("player_last_daily_amount")] public int last_daily_amount;
    [SoftSaved("player_lifetime_plays"), HardSaved("lifetime_plays")] protected int lifetimePlays;
    [SoftSaved("player_email")] protected string email = "";
    [SoftSaved("player_levels_removed")] protected int levelsRemoved;
    [SoftSaved("player_num_ad_clicks")] protected int num_ad_clicks;
    [HardSaved("avg_hrs_played")] protected float _avg_hours_played;
    [SoftSaved("ChallengeData"), HardSaved("challenge_data")] protected string _challengeData = "";
    protected string country = "";

    // Purchases
    const int AdsShown = 1, AdsRemoved = 2;

    /// <summary>
    /// Of the stored numbers only 1 and 2 fit; 0 or 3 is passed over on loading, and ads stay shown
    /// unless another stored value fits. Go through RemovedAds to change it.
    /// </summary>
    [SoftSaved("player_no_ads", Least = AdsShown, Most = AdsRemoved), HardSaved("no_ads")] protected int no_ads = AdsShown;
    [SoftSaved("player_restored_transactions")] protected int restoredTransactions;
    [SoftSaved("player_last_purchase")] public DateTime last_purchase;
    /// <summary>
    /// A blank stands here until a purchase is recorded, so this text is never empty at the start.
    /// </summary>
    [SoftSaved("player_max_item_purchased")] protected string max_item_purchased = " ";
    [SoftSaved("player_last_item_purchased")] protected string last_item_purchased = " ";
    [SoftSaved("player_last_item_price")] protected float lastItemPrice;
    /// <summary>
    /// Kept as text, not as a bool. NetworkPurchaser compares it exactly with "true", so "True" or
    /// "1" would count as no.
    /// </summary>
    [SoftSaved("network_purchaser")] protected string network_purchaser = "false";
    [SoftSaved("player_total_purchased"), HardSaved("total_purchase")] protected float total_purchased;
    [SoftSaved("player_num_purchase")] protected int num_purchase;
    [SoftSaved("player_transactions_average_amount")] protected float transactionsAverageAmount;
    [SoftSaved("player_last_purchase_price")] protected float lastPurchasePrice;
    [SoftSaved("player_same_purchases")] protected bool samePurchases = true;
    /// <summary>
    /// Has no mark, so it is false at the start of each run until something sets it.
    /// </summary>
    public bool adExcludedNetworkPurchaser;

    // Marks
    [SoftSaved("player_is_hacker")] protected bool isHacker;
    [SoftSaved("player_is_troll")] protected bool isTroll;
    [SoftSaved("player_hacker_type")] protected string hackerType = "Unknown";
    [SoftSaved("player_is_lapsing_purchaser")] public bool IsLapsingPurchaser;
    [SoftSaved("player_is_lapsing_non_purchaser")] public bool IsLapsingNonPurchaser;
    bool synchedGoldenCurrency;

    protected Dictionary<string, string> promotedGames = [];
    protected Dictionary<string, decimal> playerStats = [];
    /// <summary>
    /// This and the next are properties, and SavedFields.Load goes through fields only: the text is
    /// made afresh from the dictionary at each read, and the dictionaries have to be filled from it
    /// elsewhere.
    /// </summary>
    [SoftSaved("player_promoted_games")] protected string network_promo_json => Json.Write(promotedGames);
    [SoftSaved("player_stats")] protected string playerStats_json => Json.Write(playerStats);

    /// <summary>
    /// Starts as null in spite of its type; assign it before anything reads the features' values,
    /// or that read throws.
    /// </summary>
    public PlayerProperties Properties { get; set; } = null!;

    /// <summary>
    /// Change the level through this property: writing _level directly leaves the tweak page with
    /// the old number. The notification goes out even when the value is the same.
    /// </summary>
    public virtual int level
    {
        get => _level;
        set
        {
            _level = value;
            Tweakpages_Player.NotifyPropertyChanged("Level");
        }
    }

    /// <summary>
    /// This and the plain properties below pass values through without a check, so what a caller
    /// sets is what gets saved.
    /// </summary>
    public int LifetimePlays { get => lifetimePlays; set => lifetimePlays = value; }
    public string Email { get => email; set => email = value; }
    public string MaxItemPurchased { get => max_item_purchased; set => max_item_purchased = value; }
    public string LastItemPurchased { get => last_item_purchased; set => last_item_purchased = value; }
    public float LastItemPrice { get => lastItemPrice; set => lastItemPrice = value; }
    public int LevelsRemoved { get => levelsRemoved; set => levelsRemoved = value; }
    public float TotalPurchase { get => total_purchased; set => total_purchased = value; }
    public int NumPurchase { get => num_purchase; set => num_purchase = value; }
    public int NumAdClicks { get => num_ad_clicks; set => num_ad_clicks = value; }
    public float TransactionsAverageAmount { get => transactionsAverageAmount; set => transactionsAverageAmount = value; }
    public float avg_hours_btween_played { get => _avg_hours_played; set => _avg_hours_played = value; }
    public string challengeData { get => _challengeData; set => _challengeData = value; }

    /// <summary>The highest price paid so far.</summary>
    public float MaxPurchasePrice { get => lastPurchasePrice; set => lastPurchasePrice = value; }
    public bool SamePurchases { get => samePurchases; set => samePurchases = value; }
    /// <summary>
    /// Has neither a field of its own with a mark nor a mark itself, so it begins at 0 in each run.
    /// </summary>
    public int TotalRevenue { get; set; }
    public bool IsHacker { get => isHacker; set => isHacker = value; }
    public bool IsTroll { get => isTroll; set => isTroll = value; }
    public string HackerType { get => hackerType; set => hackerType = value; }
    public Dictionary<string, decimal> PLAYER_STATS { get => playerStats; set => playerStats = value; }
    /// <summary>
    /// Hands out the live dictionary, so an entry added through it also shows up in
    /// network_promo_json.
    /// </summary>
    public Dictionary<string, string> PromotedGames => promotedGames;

    /// <summary>
    /// Maps the stored 1 and 2 to a bool: setting true stores 2, setting false stores 1.
    /// </summary>
    public bool RemovedAds { get => no_ads == AdsRemoved; set => no_ads = value ? AdsRemoved : AdsShown; }
    /// <summary>
    /// Only a stored 1 reads as true; any other number reads as false.
    /// </summary>
    public bool RestoredTransactions { get => restoredTransactions == 1; set => restoredTransactions = value ? 1 : 0; }

    /// <summary>
    /// Setting true also writes the preference; setting false changes only this object and leaves a
    /// preference written earlier in place.
    /// </summary>
    public bool SynchedGoldenCurrency
    {
        get => synchedGoldenCurrency;
        set
        {
            synchedGoldenCurrency = value;
            if (value)
                Preferences.SetInt("player_synched_gc", 10);
        }
    }

    /// <summary>Bought something in another of the maker's titles.</summary>
    public bool NetworkPurchaser => network_purchaser == "true";
    /// <summary>
    /// Both must hold: a network purchaser still isn't excluded while adExcludedNetworkPurchaser is
    /// false.
    /// </summary>
    public bool networkPurchaserExcludedFromAds => NetworkPurchaser && adExcludedNetworkPurchaser;

    /// <summary>
    /// Asks the plugin on first use and keeps the answer for the run. An empty answer isn't kept as
    /// known, so the next read asks again.
    /// </summary>
    public string Country => country.Length > 0 ? country : country = DeviceIdPlugin.GetCountry();

    public string GetLevelForTracking() => App.Meta.GetLevelForTracking();
    public string GetLevelNameForTracking() => App.Meta.GetLevelNameForTracking();
    /// <summary>
    /// This and the next two go through the current gameplay behaviour, so App.getBehavior and its
    /// gameplayBehavior must exist when they are called; the level and its name come from App.Meta
    /// instead.
    /// </summary>
    public string GetDifficultyForTracking() => App.getBehavior.gameplayBehavior.GetDifficultyForTracking();
    public string GetProgressForTracking() => App.getBehavior.gameplayBehavior.GetProgressForTracking();
    public string GetProgressTypeForTracking() => App.getBehavior.gameplayBehavior.GetProgressTypeForTracking();
}
