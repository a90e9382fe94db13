namespace Engine;

/// <summary>
/// What the game remembers between runs: whole numbers, fractions and texts under names of their own. Read from memory;
/// the changes of a frame are written together at its end. Without a folder nothing outlives the process.
/// </summary>
public static class Preferences
{
    static readonly Dictionary<string, object?> changes = [];
    static Dictionary<string, object> entries = [];
    static Task<PreferenceStore>? opening;
    static PreferenceStore? store;
    static bool wasInTrouble;

    /// <summary>Other files that outlive the process go into the same folder; null while nothing does.</summary>
    public static string? Folder { get; private set; }

    /// <summary>The store was damaged when it was opened, and some of what it held may be lost.</summary>
    public static bool WereDamaged => store?.WasDamaged == true;

    /// <summary>Why what is remembered can't be written now. It is written as soon as that works.</summary>
    public static Exception? Trouble => store?.Trouble;

    static Dictionary<string, object> Entries
    {
        get
        {
            FinishOpening();
            return entries;
        }
    }

    /// <summary>Starts to read the store in this folder; only the first use of an entry waits for it.</summary>
    public static void Open(string folder)
    {
        Close();
        Folder = folder;
        opening = Task.Run(() => new PreferenceStore(folder));
    }

    /// <summary>Waits until the store is read.</summary>
    /// <exception cref="IOException">There is one, but it can't be read now.</exception>
    public static void FinishOpening()
    {
        if (opening == null)
            return;
        var read = opening;
        opening = null;
        store = read.GetAwaiter().GetResult();
        entries = store.Entries;
        if (store.WasDamaged)
            Log.Error("The preferences were damaged; what could still be read is there, the rest comes from earlier days");
        else if (store.WasMended)
            Log.Warning("One file of preferences was damaged; the other one had everything");
        Report();
    }

    /// <summary>Writes what is left and goes on with an empty store in memory. Gives what kept it from being written.</summary>
    public static Exception? Close()
    {
        Flush();
        store?.Dispose();
        var trouble = Trouble;
        (store, entries, wasInTrouble, Folder) = (null, [], false, null);
        changes.Clear();
        return trouble;
    }

    public static int GetInt(string key, int otherwise = 0) => Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Get(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Get(key, otherwise);

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetText(string key, string value) => Set(key, value);

    public static bool Has(string key) => Entries.ContainsKey(key);

    /// <summary>The entry's value, and after it those of earlier days: for who finds the present one unusable. None for an absent entry.</summary>
    public static IEnumerable<object> Values(string key) =>
        Entries.TryGetValue(key, out var value) ? (store?.Earlier(key) ?? []).Prepend(value) : [];

    public static void Delete(string key)
    {
        if (Entries.Remove(key))
            changes[key] = null;
    }

    /// <param name="keep">The entries that stay.</param>
    public static void DeleteAll(Predicate<string>? keep = null)
    {
        foreach (var key in Entries.Keys.Where(key => keep?.Invoke(key) != true).ToArray())
            Delete(key);
    }

    /// <summary>Writes what changed since the last call, all or nothing. When it returns, a killed process can't lose it.</summary>
    public static void Flush()
    {
        FinishOpening();
        if (changes.Count > 0 || Trouble != null)
            store?.Write(changes);
        changes.Clear();
        Report();
    }

    static T Get<T>(string key, T otherwise) => Entries.TryGetValue(key, out var value) && value is T typed ? typed : otherwise;

    static void Set(string key, object value)
    {
        if (Entries.TryGetValue(key, out var before) && before.Equals(value))
            return;
        entries[key] = value;
        changes[key] = value;
    }

    static void Report()
    {
        if (wasInTrouble == Trouble is not null)
            return;
        wasInTrouble = !wasInTrouble;
        if (Trouble != null)
            Log.Error($"The preferences can't be written now: {Trouble.Message}");
        else
            Log.Warning("The preferences can be written again");
    }
}
