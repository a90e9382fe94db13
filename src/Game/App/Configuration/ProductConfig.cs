/*
 * Base of the platform configs, which inherit these fields and their defaults. Some defaults are
 * descriptive text instead of an empty string, such as those of marketUrl and helpshiftDomainName,
 * so testing for empty doesn't show whether they were set.
 */
namespace Game;

/// <summary>What every platform's build and services need.</summary>
public class ProductConfig
{
    public string appName = "";
    public string packageName = "";
    public string gameCode = "";
    public string freeOrHd = "free|hd";
    public List<string> icons = [];
    public List<string> splashScreens = [];
    /// <summary>
    /// Each instance gets its own list, so changing one config's orientations leaves the others
    /// alone.
    /// </summary>
    public List<string> allowedOrientations = ["LANDSCAPE_RIGHT", "LANDSCAPE_LEFT"];
    public string marketUrl = "Marke URL of this app";
    public string applovinSdkKey = "";
    public string helpshiftApiKey = "";
    public string helpshiftDomainName = "Domain Name for Helpshift";
    public string helpshiftAppId = "";
    public string adjustAppToken = "";
    public string singularAppToken = "";
    public string bannerAdUnitId = "";
    public string rewardedVideAdUnitId = "";
    public string interstitialAdUnitId = "";
    public string safeDKAppId = "";
    public string safeDKAppKey = "";
    public string adMobAppID = "";
}
