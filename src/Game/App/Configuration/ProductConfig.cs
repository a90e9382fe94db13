namespace Game;

/// <summary>What every platform's build and services need.</summary>
public class ProductConfig
{
    public string appName = "";
    public string packageName = "";
    public string gameCode = "";
    public string freeOrHd = "free|hd";
    public List<string> icons = [.. new[] { 196, 144, 96, 72, 48, 36 }.Select(size => $"Assets/Game/UI/Tandrel/Icons/{size}.png")];
    public List<string> splashScreens = ["Assets/Game/UI/Tandrel/Splash/splash.png"];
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
