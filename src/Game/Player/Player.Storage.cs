/*
 * Makes, loads and keeps the player on this device. Initialize picks between CreateNewPlayer and
 * LoadFromLocal by the stored keys, then builds the reflected lists and the properties and saves.
 * SaveState gathers fields, balances and properties before it asks for the write. HardReset goes
 * through CreateNewPlayer again, with the present id.
 */
using System.Collections;

namespace Game;

public abstract partial class Player
{
    const int MostPlays = int.MaxValue - 1;

    /// <summary>Every field; the caller asks for the write.</summary>
    public abstract void Save();

    /// <summary>Adds what the server keeps of the title's record.</summary>
    public abstract void AddHardSaves(ref Dictionary<string, object?> record);

    /// <summary>
    /// Initialize calls it once the fields are loaded or set, but before it makes Properties, so an
    /// override can't count on those.
    /// </summary>
    public virtual void BuildReflectedLists() { }

    /// <summary>Loads the player kept on this device, or makes a new one.</summary>
    public void Initialize()
    {
        // A damaged entry alone makes nobody a new player.
        var isFirst = !new[] { key_created, "player_level", "player_uuid" }.Any(Preferences.Has);
        if (isFirst)
            CreateNewPlayer(NoId);
        else
            LoadFromLocal();
        BuildReflectedLists();
        // SaveState uses Properties, so they must be there before it is called.
        Properties = new PlayerProperties(isFirst);
        SaveState();
    }

    public void SaveState()
    {
        Save();
        Balances.Save();
        Properties.Save(false);
        // Comes last, so that the write includes what the three calls above have stored.
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>Starts over under the same server id.</summary>
    public void HardReset()
    {
        CreateNewPlayer(id);
        Properties = new PlayerProperties(isPlayerNew: true);
        // The features are told only when both the player and the properties are new, so they
        // don't read old values.
        Features.Tell(feature => feature.OnNewPlayer());
    }

    public virtual void CreateNewPlayer(string id)
    {
        this.id = id;
        uuid = DeviceIdPlugin.GetDeviceId();
        support = "00-00-00";
        // The object itself is replaced, so a reference to the old Balances no longer follows this
        // player.
        Balances = new();
        Balances.Begin();
        _experience = 0;
        created_at = DateTimeCheat.UtcNow;
        playerBucket = DrawBucket();
        clientCreated = 1;
        level = 1;
        dcStars = last_daily_amount = lifetimePlays = num_purchase = num_ad_clicks = restoredTransactions = 0;
        last_daily_coins = last_purchase = DateTime.MinValue;
        no_ads = AdsShown;
        max_item_purchased = last_item_purchased = " ";
        network_purchaser = "false";
        lastItemPrice = lastPurchasePrice = total_purchased = transactionsAverageAmount = _avg_hours_played = 0;
        email = _challengeData = country = "";
        playerStats = [];
        promotedGames = [];
        // Like playerLoaded after a load, playerCreated lets LivesPlayer.CreditLife save from now
        // on.
        samePurchases = isNew = playerCreated = true;
        isHacker = isTroll = IsLapsingPurchaser = IsLapsingNonPurchaser = false;
        hackerType = "Unknown";
    }

    public virtual void LoadFromLocal()
    {
        (created_at, last_daily_coins) = (DateTimeCheat.UtcNow, DateTimeCheat.UtcNow.AddDays(-1));
        // Drawn before the saved fields are loaded, so that a stored value can replace it; the
        // other way round the draw would overwrite it.
        playerBucket = DrawBucket();
        SavedFields.Load(this);
        (level, clientCreated) = (_level, 1);
        lifetimePlays = OneMorePlay(lifetimePlays);
        // Map gives null when the text isn't a JSON object, and the present dictionary then stays.
        playerStats = Map(Preferences.GetText("player_stats"), value => LooseValue.Read(value, 0m)) ?? playerStats;
        promotedGames = Map(Preferences.GetText("player_promoted_games"), LooseValue.TextOf) ?? promotedGames;
        synchedGoldenCurrency = Preferences.Has("player_synched_gc");
        CountHoursBetweenPlays();
        playerLoaded = true;
    }

    void CountHoursBetweenPlays()
    {
        var now = DateTimeCheat.UtcNow;
        var last = DateReader.Parse(Preferences.GetText("player_last_login"), now);
        // Needs the previous login, so the new one is stored only afterwards. The fallback for the
        // previous login is now, which makes the gap 0 hours.
        _avg_hours_played = new AverageEventCalculator("avg_hours_btween_played").CalculateCurrent((float)(now - last).TotalHours);
        Preferences.SetText("player_last_login", now.ToString());
    }

    /// <summary>
    /// Limited before the addition, so it can't overflow: 5 gives 6, and int.MaxValue gives
    /// MostPlays.
    /// </summary>
    static int OneMorePlay(int plays) => Math.Min(plays, MostPlays - 1) + 1;

    /// <summary>
    /// Next leaves out its upper bound, so it draws 1 to 10: 1 to 5 is "A", 6 to 10 is "B", half
    /// each.
    /// </summary>
    static string DrawBucket() => Random.Shared.Next(1, 11) <= 5 ? "A" : "B";

    static Dictionary<string, T>? Map<T>(string json, Func<object?, T> convert) =>
        Json.Read(json) is IDictionary map ? map.Keys.Cast<string>().ToDictionary(key => key, key => convert(map[key])) : null;
}
