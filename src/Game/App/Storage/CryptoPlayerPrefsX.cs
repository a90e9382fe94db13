/*
 * Binds the array formats of PrefArrays to CPlayerPrefs by way of Store, while string arrays
 * bypass both and go to Preferences as JSON.
 */
namespace Game;

/// <summary>Typed arrays in enciphered entries; only the texts of string arrays are plain.</summary>
public sealed class CryptoPlayerPrefsX : PrefArrays<CryptoPlayerPrefsX.Store>
{
    public static bool SetStringArray(string key, string[] stringArray)
    {
        Preferences.SetText(key, Json.Write(stringArray));
        return true;
    }

    /// <summary>
    /// The default serves only a missing key; a stored empty array doesn't bring it back.
    /// </summary>
    public static string[] GetStringArray(string key, string defaultValue = "", int defaultSize = 0) =>
        Preferences.Has(key) ? [.. PlayerPrefsExtension.Texts(Preferences.GetText(key))] : Filled(defaultValue, defaultSize);

    public readonly struct Store : IArrayStore
    {
        /// <summary>
        /// Setters therefore log an empty array, return false and leave the stored entry as it was.
        /// </summary>
        public static bool AcceptsEmptyArrays => false;
        public static bool Has(string key) => CPlayerPrefs.HasKey(key);
        public static string GetText(string key) => CPlayerPrefs.GetString(key);
        public static void SetText(string key, string value) => CPlayerPrefs.SetString(key, value);
        public static int GetInt(string key) => CPlayerPrefs.GetInt(key);
        public static void SetInt(string key, int value) => CPlayerPrefs.SetInt(key, value);
    }
}
