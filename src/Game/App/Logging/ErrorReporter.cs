/*
 * Listens to the engine's log and turns new errors into dictionaries of text, which company
 * devices post together with device and player data. Receive brings entries from other threads
 * over to the frame loop, and Record filters, describes, posts and counts them. The list errorLog
 * holds what no answer has cleared yet; it is both the content of the next report and the memory
 * by which repeated errors are dropped. A run records five errors unless IgnoreMaxSent is set.
 */
using System.Collections.Concurrent;

namespace Game;

/// <summary>Collects the errors of a run and, on test devices, sends them to the game server with what is known of device and player.</summary>
public sealed class ErrorReporter : Singleton<ErrorReporter>
{
    const int totalMaximumErrors = 7, maxSent = 5;
    const int TimeOutSeconds = 10;
    const string Red = "#FF0000", Path = "/api/errors";

    /// <summary>Lifts the limit of errors that one run records.</summary>
    public static bool IgnoreMaxSent;

    readonly List<Dictionary<string, string>> errorLog = [];
    readonly ConcurrentQueue<LogEntry> fromOtherThreads = [];
    int currentError, timesSent, hasResumed;
    bool isRecording;

    public static string LastError { get; private set; } = "";
    public static string LastStackTrace { get; private set; } = "";

    /// <summary>Posts a report to a path of the game server and says when the answer, of whatever kind, is there.</summary>
    public static Action<string, Dictionary<string, object>, int, Action> Post { get; set; } =
        (path, report, timeOut, answered) => App.ApiRequester?.DoPost(path, report, (_, _) => answered(), timeOut);

    public override void InitMonoSingleton() => Object.Keep();

    protected override void OnEnabled()
    {
        // A second instance must not subscribe, or one error would be recorded by both.
        if (Instance != this)
            return;
        Log.Written += Receive;
        FlushErrorDefinition();
    }

    protected override void OnDisabled() => Log.Written -= Receive;

    protected override void OnFrame()
    {
        while (fromOtherThreads.TryDequeue(out var entry))
            Record(entry);
    }

    protected override void OnPause(bool paused) => hasResumed = 1;

    void Receive(LogEntry entry)
    {
        // Other threads only enqueue, and OnFrame records their entries, so recording stays on the
        // loop's thread.
        if (Loop.IsOnThread)
            Record(entry);
        else
            fromOtherThreads.Enqueue(entry);
    }

    /// <summary>
    /// Runs on enabling and when a report is answered. Until then the errors stay listed and go
    /// along with the next report.
    /// </summary>
    void FlushErrorDefinition()
    {
        errorLog.Clear();
        currentError = 0;
    }

    void Record(LogEntry entry)
    {
        // What goes wrong while an error is being recorded or sent would lead back here.
        if (isRecording || entry.Text.Contains(Path) || entry.Kind < LogKind.Error || IsKnown(entry) || !IgnoreMaxSent && timesSent >= maxSent)
            return;
        // The count returns to 0 after a successful record, so it grows only through records that
        // throw: after seven of them without a reset, the eighth attempt switches the component
        // off.
        if (++currentError > totalMaximumErrors)
        {
            Enabled = false;
            return;
        }
        isRecording = true;
        try
        {
            // Stored first, so that the mark remains even if describing or posting the error
            // throws.
            Preferences.SetInt("halcor_crashed", 1);
            errorLog.Add(Describe(entry));
            if (CompanyDevices.CompanyDevice())
                Post(Path, BuildReport(), TimeOutSeconds, FlushErrorDefinition);
            currentError = 0;
            timesSent++;
            DebugConsole.Log(LastError, Red, isError: true);
        }
        finally
        {
            isRecording = false;
        }
    }

    bool IsKnown(LogEntry entry)
    {
        // The stored text has a prefix before the entry's own, hence Contains and not equality. Of
        // the stack only the first line counts, so the same error reached by another route is
        // still known.
        var origin = entry.Stack.Split('\n')[0];
        return errorLog.Exists(known => known["exception"].Contains(entry.Text) && known["stack"].Contains(origin));
    }

    Dictionary<string, string> Describe(LogEntry entry)
    {
        LastError = $"{(CompanyDevices.CompanyDevice() ? "[DEV]" : "")}{DeviceIdPlugin.GetClientVersion()}_[Engine {ProjectConstants.GameEngine}]{entry.Text}";
        LastStackTrace = entry.Stack;
        return new()
        {
            ["exception"] = LastError,
            ["stack"] = entry.Stack,
            ["scene"] = Scenes.Active?.Name ?? "",
            ["game_state"] = "",
            ["time"] = Clock.SinceSceneLoad.ToString(),
            ["resumed"] = hasResumed.ToString(),
        };
    }

    Dictionary<string, object> BuildReport()
    {
        var report = new Dictionary<string, object>
        {
            ["errorLog"] = errorLog.ToArray(),
            ["deviceId"] = DeviceIdPlugin.GetDeviceId(),
            ["clientVersion"] = DeviceIdPlugin.GetClientVersion(),
            ["macAddress"] = DeviceIdPlugin.GetMacAddress(),
            ["platform"] = "android",
            ["version"] = "free",
        };
        if (App.Meta.GetCurrentLanguage() is { Length: > 0 } language)
            report["language"] = language;
        if (App.HasAppStarted)
            report["user_id"] = App.Player.id;
        return report;
    }
}
