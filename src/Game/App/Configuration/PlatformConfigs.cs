/*
 * Extends the shared settings of ProductConfig with one subclass per platform, whose instance
 * fields get their defaults at construction. Four of the subclasses declare their own supportUrl
 * and the base has none, so code holding a ProductConfig must cast to the platform's type to read
 * it.
 */
namespace Game;

public class AndroidConfig : ProductConfig
{
    /// <summary>
    /// A constant belongs to the type and can't be set per instance; fcmSenderId is a separate
    /// field that starts empty and doesn't follow it.
    /// </summary>
    public const string GCM_SENDER_ID = "100000000001";

    public string fcmSenderId = "";
    public string loadingDialogTitle = "TODO-SET-THIS";
    public string loadingDialogMessage = "";
    public string loadingDialogCurrency = "coins";
    public string supportUrl = "https://support.brightmoor.example/";
    public string supportText = "Support text stuff";
    public string androidPlatform = "google|kindle";
    public string leaderboardId = "";
    public string googlePlayKey = "Google purchases key";
    public string cloudzillaKey = "Cloudzilla purchases key";
    public string displayName = "";
    public List<string> pushNotificationsIcons = [];
}

public class IosConfig : ProductConfig
{
    public string KEYCHAIN_ACCESS_GROUP = "TEAMID.com.brightmoor";
    public string adjustUniversalLinkUrl = "TODO-SET-THIS";
    public string supportUrl = "https://support.brightmoor.example/";
    public bool firebaseAnalyticsEnabled;
}

public class WebGLConfig : ProductConfig
{
    public string bundleVersion = "1.0";
    public string supportUrl = "https://support.brightmoor.example/";
}

public class WindowsConfig : ProductConfig
{
    public string supportUrl = "Support url for help";
}

public class MacConfig : ProductConfig
{
    public string appleId = "iTunes Connect Apple ID";
}

/// <summary>
/// Adds nothing to the inherited fields; only its type sets it apart.
/// </summary>
public class FacebookConfig : ProductConfig;
