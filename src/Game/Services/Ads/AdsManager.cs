namespace Game;

/// <summary>
/// Knows whether an ad of some kind may be shown to this player now. What the server has set, the daily number of videos and the times without ads are
/// in the other files of this class.
/// </summary>
public sealed partial class AdsManager : Feature
{
    public readonly AdConfig videoConfig = new(), bannerConfig = new(), interstitialConfig = new();

    public static AdsManager? Instance => Features.Get<AdsManager>();

    /// <summary>Ads not clicked above which a player counts as one who never does.</summary>
    public static int getNonClickerThreshold => Instance?.nonClickerThreshold ?? 6;

    /// <summary>The level from which another game is recommended each day.</summary>
    public static int playerLevel_gotd { get; private set; } = 12;

    static int Level => App.Meta.PlayerLevel;
    static DateTime Now => DateTimeCheat.ServerNow;

    /// <summary>The player hasn't paid to be without ads.</summary>
    public static bool AdsAllowed() => !App.Player.RemovedAds && SubscriptionManager.Instance is not { hasAnySubscription: true } && VideoAdsAllowed();

    /// <summary>Nor earned some time without them.</summary>
    public static bool AdsCanShow => AdsAllowed() && !isInPurchaseCooldown && !isInVideoCooldown
        && !App.Player.networkPurchaserExcludedFromAds && !App.Player.Properties.ShouldShowGdprConsent();

    public static bool AdsAllowedByScene => App.Meta.AdsAllowedByScene();

    public bool InterstitialEnabled() => AdsAllowed() && interstitialConfig.Enabled && Level >= interstitialConfig.UnlockLevel && !HasFreeLevels;

    /// <summary>A yes after a level counts as an ad shown: the next one waits for its time.</summary>
    public bool InterstitialContextEnabled(InterstitialContext context)
    {
        if (!interstitialConfig.AllowedContext.Contains(context) || !InterstitialEnabled())
            return false;
        if (context != InterstitialContext.OnLevelComplete)
            return true;
        if ((Now - interstitialConfig.LastInterstitial).TotalSeconds < interstitialConfig.InterstitialSeconds)
            return false;
        interstitialConfig.LastInterstitial = Now;
        return true;
    }

    public bool BannerEnabled() => AdsAllowed() && bannerConfig.Enabled && (App.Meta.BannerAdsSkipPlayerLevelCheck() || Level >= bannerConfig.UnlockLevel && !HasFreeLevels);

    /// <summary>Videos for rewards stay open to players without ads.</summary>
    public static bool VideoAdsAllowed() => !DeviceIdPlugin.IsEmulator() && ServerHandler.Instance is not { AllowServerConnection: false };

    public bool VideoAllowedAndUnlocked() => VideoAdsAllowed() && Level >= videoConfig.UnlockLevel;
    public bool VideoEnabledAndUnlocked() => videoConfig.Enabled && VideoAllowedAndUnlocked();

    public bool AnyAdsLevelReached() => Level >= Math.Min(interstitialConfig.UnlockLevel, bannerConfig.UnlockLevel);
    public bool AdsControlEnabled() => App.Meta.supportAdsControl && AdsAllowed() && AnyAdsLevelReached();

    /// <summary>There are ads that the player could be rid of.</summary>
    public static bool ShowAdsControlMenuItem() => Instance is { } ads && ads.AdsControlEnabled() && !isInPurchaseCooldown && !App.Player.networkPurchaserExcludedFromAds;

    public static bool ShowAdsControlButtons(bool fromSettings) => ShowAdsControlMenuItem() && (fromSettings
        ? GameEcon.IsEnabledAndLevelMet(App.Player.level, App.getGameEcon.adsControlPopupLevel)
        : GameEcon.IsEnabledAndLevelNotExceeded(App.Player.level, App.getGameEcon.adsControlButtonLevel_max));

    public override void OnReady() => ReadFromKnobs();

    public override void OnServerSync()
    {
        ReadFromKnobs();
        CalculateCurrentVideoCap();
    }

    public override void OnPurchased(PurchaseModel purchase) => HandlePurchase();
}
