/*
 * Gives the inherited array code SecretPreferences as its store, through Store, but keeps string
 * arrays itself, as JSON directly in Preferences.
 */
namespace Game;

/// <summary>Typed arrays in enciphered entries; only the texts of string arrays are plain.</summary>
public sealed class SecretArrays : PrefArrays<SecretArrays.Store>
{
    public static bool SetStringArray(string key, string[] stringArray)
    {
        Preferences.SetText(key, Json.Write(stringArray));
        return true;
    }

    /// <summary>
    /// The defaults are for a missing key only: JSON that isn't a list reads as an empty array.
    /// </summary>
    public static string[] GetStringArray(string key, string defaultValue = "", int defaultSize = 0) =>
        Preferences.Has(key) ? [.. PreferenceTexts.Texts(Preferences.GetText(key))] : Filled(defaultValue, defaultSize);

    /// <summary>
    /// Ints read here without a default, so a missing entry gives 0, just like a stored 0.
    /// </summary>
    public readonly struct Store : IArrayStore
    {
        public static bool AcceptsEmptyArrays => false;
        public static bool Has(string key) => SecretPreferences.HasKey(key);
        public static string GetText(string key) => SecretPreferences.GetString(key);
        public static void SetText(string key, string value) => SecretPreferences.SetString(key, value);
        public static int GetInt(string key) => SecretPreferences.GetInt(key);
        public static void SetInt(string key, int value) => SecretPreferences.SetInt(key, value);
    }
}
