using System.Collections;

namespace Game;

/// <summary>How many videos the player may watch for rewards in a day.</summary>
public partial class AdsManager
{
    const string CountKey = "rewVidCap";
    const int NoCap = -1;
    const decimal LowPrice = 4.99m;

    /// <summary>The day of the videos begins at seven in the morning, UTC.</summary>
    static readonly TimeSpan dayOffset = TimeSpan.FromHours(17);

    int videosWatchedToday;
    DateTime? countedDay;

    /// <summary>None before the server has answered.</summary>
    public int rewardedVideoCap { get; private set; } = NoCap;

    public static DateTime offsetServerTime => Now + dayOffset;

    /// <summary>In UTC, by the server's clock.</summary>
    public static DateTime NextVideoDay => offsetServerTime.Date.AddDays(1) - dayOffset;

    public int VideosWatchedToday
    {
        get
        {
            if (countedDay == null)
                Restore();
            if (countedDay != offsetServerTime.Date)
                (countedDay, videosWatchedToday) = (offsetServerTime.Date, 0);
            return videosWatchedToday;
        }
        set
        {
            (countedDay, videosWatchedToday) = (offsetServerTime.Date, value);
            SecretPreferences.SetString(CountKey, Json.Write(new Dictionary<string, object> { ["date"] = offsetServerTime.ToString(), ["watched"] = value }));
            SecretPreferences.Save();
        }
    }

    /// <summary>A video that the player chose is also the break: no other ad follows it at once.</summary>
    public void CountVideo()
    {
        VideosWatchedToday++;
        interstitialConfig.LastInterstitial = Now;
    }

    public bool rewardVideoCapReached => rewardedVideoCap != NoCap && VideosWatchedToday >= rewardedVideoCap;

    /// <summary>By what the player has bought so far.</summary>
    public void CalculateCurrentVideoCap()
    {
        var econ = App.getGameEcon;
        rewardedVideoCap = App.Player.NumPurchase switch
        {
            0 => econ.nonPurchaserCap,
            1 => (decimal)App.Player.MaxPurchasePrice < LowPrice ? econ.lowPurchaserCap : econ.highPurchaserCap,
            _ => econ.repeatPurchaserCap,
        };
    }

    void Restore()
    {
        var record = Json.Read(SecretPreferences.GetString(CountKey, "{}")) as IDictionary;
        countedDay = DateReader.Parse(record?["date"] as string, offsetServerTime).Date;
        videosWatchedToday = LooseValue.Read(record?["watched"], 0);
    }
}
