using System.Globalization;

namespace Game;

/// <summary>Numbers as the player writes them. The process itself runs on the invariant culture.</summary>
public static class LocalNumbers
{
    const string Spanish = "es";

    static readonly NumberFormatInfo points = new() { NumberGroupSeparator = ".", NumberDecimalSeparator = "," };

    /// <summary>Where Spanish writes 1,250.50 as English does; elsewhere it is 1.250,50.</summary>
    static readonly string[] spanishWithCommas = ["419", "BZ", "CU", "DO", "GT", "HN", "MX", "NI", "PA", "PE", "PR", "SV", "US"];

    public static NumberFormatInfo Format =>
        Localization.instance?.currentLanguage != Spanish || spanishWithCommas.Contains(DeviceProperties.LocaleFromDevice.Split('-', '_')[^1])
            ? NumberFormatInfo.InvariantInfo : points;

    /// <summary>A whole amount, as on prices and rewards.</summary>
    public static string Show(decimal amount) => amount.ToString(App.getGameEcon.numberFormatInt, Format);
}
