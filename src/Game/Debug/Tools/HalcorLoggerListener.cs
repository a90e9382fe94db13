/*
 * Listens to Log.Written once registered and keeps the texts of entries of kind Error and above,
 * ten at most. Writing and reading share one lock, and readers get a copy that later entries don't
 * change.
 */
namespace Game;

/// <summary>On test devices: the last errors with their stack traces, oldest first.</summary>
public static class HalcorLoggerListener
{
    const int MAX_LOGS = 10;

    static readonly Lock _threadLock = new();
    static readonly List<string> entries = [];
    static bool isListening;

    public static string[] _allConsoleEntries
    {
        get
        {
            lock (_threadLock)
                return [.. entries];
        }
    }

    public static void RegisterForLogs()
    {
        // A second call must not subscribe again, or each error would arrive twice.
        if (isListening || !CompanyDevices.CompanyDevice())
            return;
        isListening = true;
        Log.Written += Keep;
    }

    static void Keep(LogEntry entry)
    {
        if (entry.Kind < LogKind.Error)
            return;
        var text = $"{entry.Text}\n{entry.Stack}\n\n";
        lock (_threadLock)
        {
            // Only the last entry is compared: A, A, B, A is kept as A, B, A.
            if (entries.LastOrDefault() == text)
                return;
            entries.Add(text);
            if (entries.Count > MAX_LOGS)
                entries.RemoveAt(0);
        }
    }
}
