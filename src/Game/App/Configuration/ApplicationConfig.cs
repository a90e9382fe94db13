/*
 * Holds a title's identity, service keys and addresses as public fields, and answers lookups on
 * them. AppConfigs.Fill replaces the whole record from the title's JSON, and fields missing there
 * keep the initial values given here. Platform settings are fetched from Free_Android by field
 * name through reflection, so renaming a field of AndroidConfig breaks callers that pass the old
 * name, without a compile error.
 */
using System.Reflection;

namespace Game;

public enum BonusCollectType
{
    None = 0,
    Login = 1,
    BonusWheel = 2,
    DailyTreasure = 3,
}

/// <summary>A title's names, addresses and service keys.</summary>
public class ApplicationConfig
{
    /// <summary>
    /// The limit itself is not enough: an amount of 90 still gets the ordinary support address, 91
    /// gets vip_email.
    /// </summary>
    const int VipPurchases = 90;

    public string gameName = "";
    public string gamePathName = "";
    public string internalAcronym = "";
    public BonusCollectType bonusCollectType;
    public string facebook_app_id = "";
    public string facebook_display_name = "";
    public string facebook_page_id = "";
    public string facebook_permissions = "email";
    public string amplitudeApiKey = "";
    public string companyName = "Brightmoor";
    public string gmsAppId = "";
    public string googleAnalyticsTrackingId = "";
    public string deeplinkScheme = "";

    /// <summary>The public key for links that give the player something, see <see cref="LinkSignature"/>. Without one no link does.</summary>
    public string linkSignatureKey = "";
    public string domainName = "";

    /// <summary>By which the help desk's server knows the maker's test devices.</summary>
    public string testDeviceAccess = "v7h";
    public string vip_email = "";
    public bool uploadLevelGenerationStatistics;
    public string levelGenerationUrl = "https://levels.brightmoor.example/";
    public AndroidConfig? Free_Android;
    public IosConfig? Free_Ios;
    public WebGLConfig? Free_Webgl;
    public string APPLOVIN_SDK_KEY = "SDK Key for AppLovin";
    public string propertiesFile = "(PROG) Ant Properties File";
    public string antProjectName = "(PROG) Ant Project Name";
    public string gameObjectName = "(PROG) Game Obj Name";
    public string StagingServerURL = "Staging Server URL";
    public string ProductionServerURL = "Production Server URL";

    /// <summary>The folder of the pictures that notifications show; without one they show none.</summary>
    public string notificationPicturesUrl = "";
    public string ResourcesDataPath = "Resources Data path for this game";
    public List<string> EnabledScenes = ["override_me"];
    public string[] ResourcesToDisable = ["override_me"];
    public bool isWordGame;
    public bool deprecated;
    public int priority = 1;
    public string googleSheetForMachines = "";
    public string staging_path = "";
    public string BuildTime = "";
    public string GitBranch = "";
    public string GDPR_TOS_URL = "";
    public string GDPR_Privacy_URL = "";

    public string Environment => "PRODUCTION";

    /// <summary>
    /// One key is answered from this record's own field; any other name is looked up among the
    /// platform settings.
    /// </summary>
    public string? Key(string key) => key == "applovinSdkKey" ? APPLOVIN_SDK_KEY : GetPropertyForPlatform(key);

    /// <summary>A platform setting by the name of its field.</summary>
    public string? GetPropertyForPlatform(string key)
    {
        // FlattenHierarchy adds public static fields inherited from base classes, which GetField
        // would otherwise miss. The name must match in case, and properties are not found. The
        // result is null when there is no Android record, no such field, or no value in it; other
        // values come back as text.
        const BindingFlags named = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;
        return Free_Android == null ? null : typeof(AndroidConfig).GetField(key, named)?.GetValue(Free_Android)?.ToString();
    }

    /// <summary>
    /// Gives the production address whatever StagingServerURL holds, in line with IsProduction and
    /// Environment, which are fixed as well.
    /// </summary>
    public string GetServerURL() => ProductionServerURL;
    public string GetServerProductionURL() => ProductionServerURL;
    /// <summary>
    /// Replaces each "api" in the address, not just the first: "api/v1/api" would become
    /// "admin/v1/admin". The match is case-sensitive, and an address without it comes back
    /// unchanged.
    /// </summary>
    public string GetAdminURL() => ProductionServerURL.Replace("api", "admin");
    public bool IsProduction() => true;
    public bool HasCustomEndpoint() => false;
    public ProductConfig? ChooseConfig() => Free_Android;
    public string? GetSupportUrl() => Free_Android?.supportUrl;
    /// <summary>
    /// The ordinary address is the platform setting "supportEmail" and may be null, while vip_email
    /// is an empty string until configured.
    /// </summary>
    public string? GetSupportEmail(int amountPurchased) => amountPurchased > VipPurchases ? vip_email : Key("supportEmail");
}
