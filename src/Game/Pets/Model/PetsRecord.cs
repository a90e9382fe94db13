/*
 * Loads, saves and deletes one record as JSON under its preference key. Subclasses turn their
 * fields into a dictionary in Write and take them back in Read. Read is skipped unless the stored
 * text yields a dictionary, so a new player keeps the initial values.
 */
using System.Collections;
using Game;

namespace Pets;

/// <summary>Kept as one preference, in JSON.</summary>
public abstract class PetsRecord(string key)
{
    const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>What the stored text doesn't hold stays as it is.</summary>
    public void LoadFromJSON()
    {
        if (Json.Read(Preferences.GetText(key)) is IDictionary stored)
            Read(new(stored));
    }

    public void SaveToJSON()
    {
        Preferences.SetText(key, Json.Write(Write()));
        PreferenceSaver.SavePlayerPrefs();
    }

    public void Delete()
    {
        Preferences.Delete(key);
        PreferenceSaver.SavePlayerPrefs();
    }

    protected abstract Dictionary<string, object> Write();
    protected abstract void Read(JsonDictionary stored);

    /// <summary>
    /// Fractions of a second are dropped, so a loaded time can be slightly earlier than the saved
    /// one.
    /// </summary>
    protected static string Text(DateTime time) => time.ToString(DateFormat, System.Globalization.CultureInfo.InvariantCulture);
    protected static DateTime Date(JsonDictionary stored, string key, DateTime otherwise) => DateReader.Parse(stored.getString(key, ""), otherwise);
    /// <summary>
    /// A stored -3 comes back as 0.
    /// </summary>
    protected static int Count(JsonDictionary stored, string key, int otherwise) => Math.Max(0, stored.getInt(key, otherwise));
}
