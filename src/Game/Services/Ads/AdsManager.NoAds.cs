namespace Game;

/// <summary>The times without ads: after a purchase, for watched videos, and for some levels.</summary>
public partial class AdsManager
{
    public const int CooldownMonths = 1, CooldownHours = 24, RequiredVideos = 5;

    const string CountOfWatched = "wg_ads_watched_count", EndOfEarned = "wg_ads_watched_cooldown", FirstFreeLevel = "no_ads_start_lvl";

    static PlayerProperties Properties => App.Player.Properties;

    public static bool isInPurchaseCooldown => Properties.NoAdsEndTime > Now;
    public static bool isInVideoCooldown => AdsCooldownEnd > Now;

    /// <summary>How long no ads will show.</summary>
    public static TimeSpan TimeWithoutAds => Left(Properties.NoAdsEndTime) + Left(AdsCooldownEnd);

    /// <summary>When the time that videos have earned is over.</summary>
    public static DateTime AdsCooldownEnd
    {
        get => SecretPreferences.GetTime(EndOfEarned);
        set
        {
            SecretPreferences.SetTime(EndOfEarned, value);
            SecretPreferences.Save();
        }
    }

    /// <summary>Videos watched for the next time without ads: with the last one it begins, or becomes longer, and the count starts over.</summary>
    public static int AdsWatched
    {
        get => SecretPreferences.GetInt(CountOfWatched);
        set
        {
            if (value == RequiredVideos)
            {
                value = 0;
                GiveTimeWithoutAds(TimeSpan.FromHours(CooldownHours));
                App.Tracker.track(Events.ADS_DISABLED_REW);
            }
            SecretPreferences.SetInt(CountOfWatched, value);
            SecretPreferences.Save();
        }
    }

    /// <summary>The player level with which some levels without ads have begun; −1 for none.</summary>
    public static int noAdsStartLevel { get => Preferences.GetInt(FirstFreeLevel, -1); set => Preferences.SetInt(FirstFreeLevel, value); }

    static bool HasFreeLevels
    {
        get
        {
            if (noAdsStartLevel < 0)
                return false;
            if (App.Player.level < noAdsStartLevel + App.getGameEcon.postLevelAdsControl_duration)
                return true;
            noAdsStartLevel = -1;
            return false;
        }
    }

    /// <summary>A month without ads comes with every purchase; with another one it becomes longer.</summary>
    public static void HandlePurchase()
    {
        EndPurchasePeriod(Later(Properties.NoAdsEndTime).AddMonths(CooldownMonths));
        Instance?.CalculateCurrentVideoCap();
    }

    public static void AddNoAdsCooldown(double seconds) => EndPurchasePeriod(Later(Properties.NoAdsEndTime).AddSeconds(seconds));

    /// <summary>In addition to what the player has.</summary>
    public static void GiveTimeWithoutAds(TimeSpan time) => AdsCooldownEnd = Later(AdsCooldownEnd) + time;

    /// <summary>For records of versions that kept no such time.</summary>
    public static void AddPurchaseCooldownFromVersionUpdate()
    {
        if (App.Player.last_purchase.AddMonths(CooldownMonths) is var end && end > Now)
            EndPurchasePeriod(end);
    }

    /// <inheritdoc cref="AddPurchaseCooldownFromVersionUpdate"/>
    public static void AddAdsWatchedFromVersionUpdate() => AdsCooldownEnd = Later(AdsCooldownEnd).AddMonths(CooldownMonths);

    static void EndPurchasePeriod(DateTime end)
    {
        Properties.NoAdsEndTime = end;
        App.Player.SaveState();
    }

    static DateTime Later(DateTime end) => end > Now ? end : Now;
    static TimeSpan Left(DateTime end) => end > Now ? end - Now : TimeSpan.Zero;
}
