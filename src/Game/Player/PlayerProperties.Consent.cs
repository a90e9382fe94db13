/*
 * Decides whether to ask for consent to data processing, from the country of the device's locale
 * and the saved gdprConsent.
 */
namespace Game;

public partial class PlayerProperties
{
    /// <summary>Countries whose players are asked before data is processed.</summary>
    public List<string> gdprCountries =
    [
        "AT", "BE", "BG", "HR", "CY", "CZ", "DK", "EE", "FI", "FR", "DE", "GR", "HU", "IE", "IT", "LV", "LT", "LU", "MT", "NL", "PL", "PT",
        "RO", "SK", "SI", "ES", "SE", "GF", "GP", "MQ", "ME", "YT", "RE", "MF", "GI", "AX", "PM", "GL", "BL", "SX", "AW", "CW", "WF", "PF",
        "NC", "TF", "AI", "BM", "IO", "VG", "KY", "FK", "MS", "PN", "SH", "GS", "TC", "AD", "LI", "MC", "SM", "VA", "JE", "GG", "GI",
    ];

    /// <summary>
    /// The match is exact and case-sensitive. With gdprConsent false, "FR" gives true and "US"
    /// gives false; once it is true, the result is false for every country.
    /// </summary>
    public bool ShouldShowGdprConsent()
    {
        if (!gdprCountries.Contains(DeviceIdPlugin.GetCountryFromLocale()))
            return false;
        Log.Info($"We are in the EU list. Have we consented? {gdprConsent} Should we show? {!gdprConsent}");
        return !gdprConsent;
    }
}
