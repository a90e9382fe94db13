/*
 * Plain data holders without behaviour: WordGameConfig nests one Admob, and
 * ListPlatformGameVersion wraps a list of PlatformGameVersion entries. Strings start empty and
 * nested objects and lists start as new instances, so a freshly made record holds no nulls.
 */
namespace Game;

// Records that older title data may still hold. Nothing reads them.

public class Admob
{
    public string androidInterstitial = "", iosInterstitial = "", androidBanner = "", iosBanner = "", androidRewarded = "", iosRewarded = "";
}

public class WordGameConfig
{
    public Admob admob = new();
    public int adPeriod, rewardedVideoPeriod, rewardedVideoAmount;
    public string androidPackageID = "", iosAppID = "", facebookPageID = "";
}

public enum Platform
{
    Android = 0,
    Ios = 1,
    Windowphone = 2,
    Blacberry = 3,
}

public class PlatformGameVersion
{
    /// <summary>
    /// Android is 0, so an entry whose platform was never set reads as Android.
    /// </summary>
    public Platform PlatformType { get; set; }
    public string Version { get; set; } = "";
    public string StoreUrl { get; set; } = "";
    public bool ForceUpdate { get; set; }
    public string Message { get; set; } = "";
}

public class ListPlatformGameVersion
{
    public List<PlatformGameVersion> PlatFormGameVersions { get; set; } = [];
}
