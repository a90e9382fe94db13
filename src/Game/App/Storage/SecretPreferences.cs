namespace Game;

/// <summary>Preferences that a player can't read or edit in the stored file. An entry that can't be deciphered or parsed reads as its default.</summary>
public static class SecretPreferences
{
    const string Moment = "yyyy-MM-dd HH:mm:ss";

    static bool _useRijndael = true;

    public static void useCipher(bool use) => _useRijndael = use;

    public static bool HasKey(string key) => Preferences.Has(key);
    public static void DeleteKey(string key) => Preferences.Delete(key);

    /// <summary>Empties the whole store, plain entries included.</summary>
    public static void DeleteAll() => Preferences.DeleteAll();

    public static void Save() => PreferenceSaver.SavePlayerPrefs();

    public static void SetString(string key, string val)
    {
        // The same value enciphers differently each time, and would be written to disk again.
        if (Read(key) != val)
            Preferences.SetText(key, _useRijndael ? PrefCipher.Encrypt(key, val) : val);
    }

    public static string GetString(string key, string defaultValue = "") => Read(key) ?? defaultValue;

    public static void SetInt(string key, int val)
    {
        if (_useRijndael)
            SetString(key, val.ToString());
        else
            Preferences.SetInt(key, val);
    }

    public static int GetInt(string key, int defaultValue = 0) => _useRijndael ? Parse(key, defaultValue) : Preferences.GetInt(key, defaultValue);

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);
    public static bool GetBool(string key, bool defaultValue = false) => HasKey(key) ? GetInt(key) == 1 : defaultValue;

    public static void SetLong(string key, long val) => SetString(key, val.ToString());
    public static long GetLong(string key, long defaultValue = 0) => Parse(key, defaultValue);

    public static void SetFloat(string key, float val) => SetString(key, val.ToString());
    public static float GetFloat(string key, float defaultValue = 0) => Parse(key, defaultValue);

    /// <summary>To the second. What is kept is taken as UTC.</summary>
    public static void SetTime(string key, DateTime time) => SetString(key, time.ToString(Moment));

    public static DateTime GetTime(string key, DateTime defaultValue = default) => DateReader.Parse(Read(key), defaultValue);

    /// <summary>Kept as plain text, unlike the others.</summary>
    public static void SetDouble(string key, double value) => Preferences.SetText(key, DoubleToString(value));

    public static double GetDouble(string key, double defaultValue = 0) =>
        HasKey(key) ? StringToDouble(Preferences.GetText(key)) : defaultValue;

    public static string DoubleToString(double value) => value.ToString("R");
    public static double StringToDouble(string? value) => double.TryParse(value, out var number) ? number : 0;

    static T Parse<T>(string key, T otherwise) where T : IParsable<T> => T.TryParse(Read(key), null, out var value) ? value : otherwise;

    static string? Read(string key) =>
        !HasKey(key) ? null
        : _useRijndael ? PrefCipher.Decrypt(key, Preferences.GetText(key)) : Preferences.GetText(key);
}
