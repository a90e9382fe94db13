namespace Engine;

/// <summary>
/// The folder with what is remembered: two files that each hold all of it, so that damage to one costs nothing, and copies from earlier days for
/// what neither still has.
/// </summary>
sealed class PreferenceStore : IDisposable
{
    /// <summary>Milliseconds between attempts to write what can't be written.</summary>
    const int Pause = 2000;

    readonly PreferenceLog[] logs;
    readonly PreferenceCopies copies;
    readonly PreferenceState state = new();
    List<PreferenceState>? earlier;
    long nextTry;

    /// <exception cref="IOException">There is something to read, but it can't be read now.</exception>
    public PreferenceStore(string folder)
    {
        logs = [new(Path.Combine(folder, "preferences.1")), new(Path.Combine(folder, "preferences.2"))];
        copies = new(Path.Combine(folder, "earlier"));
        Read(Path.Combine(folder, "preferences.db"));
        KeepUp();
        KeepCopy();
    }

    /// <summary>The keys with their int, float or string values.</summary>
    public Dictionary<string, object> Entries
    {
        get
        {
            var entries = new Dictionary<string, object>(state.Entries.Count);
            foreach (var (key, entry) in state.Entries)
                if (entry.Value is { } value)
                    entries[key] = value;
            return entries;
        }
    }

    /// <summary>One file was damaged, and the other had everything.</summary>
    public bool WasMended { get; private set; }

    /// <summary>Something that was remembered may be lost.</summary>
    public bool WasDamaged { get; private set; }

    /// <summary>Why nothing can be written now.</summary>
    public Exception? Trouble { get; private set; }

    /// <summary>The entry's values on earlier days, the latest first.</summary>
    public IEnumerable<object> Earlier(string key)
    {
        earlier ??= [.. copies.Read().OrderByDescending(copy => copy.Last)];
        return earlier.Select(copy => copy.Entries.GetValueOrDefault(key)?.Value).OfType<object>();
    }

    /// <summary>Stores all changes in one step; a null value deletes its entry. What can't be written now is written as soon as that works.</summary>
    public void Write(IReadOnlyDictionary<string, object?> changes)
    {
        Exception? obstacle = null;
        if (changes.Count > 0)
        {
            var text = state.Change(changes);
            foreach (var log in logs.Where(log => !log.IsBehind))
                obstacle = Try(() => log.Append(text)) ?? obstacle;
        }
        KeepUp(obstacle);
    }

    void Read(string database)
    {
        var read = ReadLogs(out var obstacle);
        // Another program, such as a backup, may hold the files for a moment.
        for (var end = Environment.TickCount64 + Pause; obstacle != null && Environment.TickCount64 < end; read = ReadLogs(out obstacle))
            Thread.Sleep(100);

        if (obstacle != null)
            throw new IOException(obstacle.Message, obstacle);

        var found = read.OfType<PreferenceState>().ToList();
        WasMended = found.Exists(log => !log.IsWhole);
        // Cut short, a file looks as if it had always ended there.
        if (WasMended || found.Count < logs.Length || found.Exists(log => log.Last != found[0].Last))
            found.AddRange(copies.Read());
        if (found.Count == 0 && PreferenceDatabase.Read(database) is { } before)
            state.Change(before);

        var best = found.Where(text => text.IsWhole).MaxBy(text => text.Last);
        // Only who tells of later changes knows something that a whole one doesn't.
        found.RemoveAll(other => other != best && other.Last <= best?.Last);
        WasDamaged = found.Exists(text => !text.IsWhole || !read.Contains(text));
        found.ForEach(state.Add);
        for (var i = 0; i < logs.Length; i++)
            if (read[i] is { IsWhole: true } whole && whole.Last == state.Last)
                Try(() => logs[i].GoOn(whole));
    }

    /// <param name="obstacle">Why one can't be read, unless the other holds everything.</param>
    PreferenceState?[] ReadLogs(out Exception? obstacle)
    {
        var read = new PreferenceState?[logs.Length];
        Exception? found = null;
        for (var i = 0; i < logs.Length; i++)
            found = Try(() => read[i] = logs[i].Read()) ?? found;
        obstacle = read.Any(log => log is { IsWhole: true }) ? null : found;
        return read;
    }

    /// <summary>Begins a file anew that lacks something or has grown long. Then the other one is left alone until that has reached the disk.</summary>
    /// <param name="obstacle">Why a file has just fallen behind.</param>
    void KeepUp(Exception? obstacle = null)
    {
        var now = Environment.TickCount64;
        Exception? trouble = null;
        foreach (var log in logs)
            if (log.IsBehind ? now >= nextTry : log.Growth > PreferenceLog.LongestGrowth && logs.All(other => other.IsSettled))
                trouble = Renew(log) ?? trouble;
        if (trouble != null)
            nextTry = now + Pause;
        Trouble = logs.All(log => log.IsBehind) ? trouble ?? obstacle ?? Trouble : null;
    }

    Exception? Renew(PreferenceLog log)
    {
        var text = state.ToText();
        var trouble = Try(() => log.Renew(text));
        // A full disk has no room for a new file beside the old ones.
        if (trouble != null && OwnFiles.IsDiskFull(trouble))
            Try(() =>
            {
                if (IsSafeElsewhere(log))
                    log.Overwrite(text);
            });
        return log.IsBehind ? trouble : null;
    }

    /// <summary>The other file has reached the disk with all that this one has.</summary>
    bool IsSafeElsewhere(PreferenceLog log) =>
        logs.Any(other => other != log && other.IsSettled && other.Read() is { IsWhole: true } read && read.Last >= (log.Read()?.Last ?? 0));

    void KeepCopy()
    {
        if (state.Entries.Count > 0)
            Try(() => copies.Keep(state));
    }

    static Exception? Try(Action use)
    {
        try
        {
            use();
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception;
        }
    }

    /// <summary>Tries once more to write what couldn't be written.</summary>
    public void Dispose()
    {
        nextTry = 0;
        KeepUp();
        KeepCopy();
        foreach (var log in logs)
        {
            Try(log.Settle);
            log.Dispose();
        }
    }
}
