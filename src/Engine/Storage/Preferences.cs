namespace Engine;

/// <summary>
/// What the game remembers between runs: whole numbers, fractions and texts under names of their own. Read from memory;
/// the changes of a frame are written together at its end. Without a folder nothing outlives the process.
/// </summary>
public static class Preferences
{
    static readonly Dictionary<string, object?> changes = [];
    static Dictionary<string, object> entries = [];
    static Task<PreferenceFile>? opening;
    static PreferenceFile? file;
    static string path = "";
    static bool hasFailed;

    /// <summary>Other files that outlive the process go into the same folder; null while nothing does.</summary>
    public static string? Folder => path.Length > 0 ? Path.GetDirectoryName(path) : null;

    static Dictionary<string, object> Entries
    {
        get
        {
            if (opening != null)
                FinishOpening();
            return entries;
        }
    }

    /// <summary>Starts to read the store in this folder; only the first use of an entry waits for it.</summary>
    public static void Open(string folder)
    {
        Close();
        path = Path.Combine(folder, "preferences.db");
        opening = Task.Run(() => new PreferenceFile(path));
    }

    /// <summary>Writes what is left and goes on with an empty store in memory.</summary>
    public static void Close()
    {
        Flush();
        file?.Dispose();
        (file, entries, hasFailed, path) = (null, [], false, "");
        changes.Clear();
    }

    public static int GetInt(string key, int otherwise = 0) => Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Get(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Get(key, otherwise);

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetText(string key, string value) => Set(key, value);

    public static bool Has(string key) => Entries.ContainsKey(key);

    public static void Delete(string key)
    {
        if (Entries.Remove(key))
            changes[key] = null;
    }

    public static void DeleteAll()
    {
        foreach (var key in Entries.Keys.ToArray())
            Delete(key);
    }

    /// <summary>Writes what changed since the last call, all or nothing. When it returns, a killed process can't lose it.</summary>
    public static void Flush()
    {
        if (opening != null)
            FinishOpening();
        if (changes.Count == 0)
            return;
        if (file != null)
            Try(Write);
        else
            changes.Clear();
    }

    static T Get<T>(string key, T otherwise) => Entries.TryGetValue(key, out var value) && value is T typed ? typed : otherwise;

    static void Set(string key, object value)
    {
        if (Entries.TryGetValue(key, out var before) && before.Equals(value))
            return;
        entries[key] = value;
        changes[key] = value;
    }

    static void FinishOpening()
    {
        var read = opening!;
        opening = null;
        Try(() =>
        {
            file = read.GetAwaiter().GetResult();
            entries = file.Entries;
        });
    }

    /// <summary>A damaged file is set aside, and what is in memory goes into a new one. Other trouble is reported once.</summary>
    static void Try(Action use)
    {
        try
        {
            use();
            hasFailed = false;
        }
        catch (InvalidDataException exception) when (use != Renew)
        {
            Log.Error($"The preferences are damaged and start anew: {exception.Message}");
            Try(Renew);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            if (!hasFailed)
                Log.Error($"The preferences can't be kept now: {exception.Message}");
            hasFailed = true;
        }
    }

    static void Renew()
    {
        file?.Dispose();
        file = null;
        PreferenceFile.SetAside(path);
        file = new PreferenceFile(path);
        foreach (var (key, value) in entries)
            changes[key] = value;
        Write();
    }

    static void Write()
    {
        file!.Write(changes);
        changes.Clear();
    }
}
