/*
 * Decides by filter whether a log call is written, builds one line and passes it to the engine's
 * log. The methods differ in how they make the text: joined, formatted or asked of a callback. All
 * but Report check the filter before that, and all end in Write. The class is hidden from stack
 * traces, so that a trace leads to the caller.
 */
using System.Diagnostics;

namespace Game;

/// <summary>
/// Developer-filtered logging: a line is written only when its filter is enabled, client errors always.
/// Lines read "filter : developer : text".
/// </summary>
[StackTraceHidden]
public static class ClientErrors
{
    /// <summary>
    /// Write picks the log level by these; any other word counts as info.
    /// </summary>
    public const string vLog = "log", vWarn = "warn", vError = "error";

    /// <summary>The enabled filters.</summary>
    public static readonly List<string> typeList = [];

    public static void Report(string developer, string filter, IMortal? context, params object?[] strings) =>
        Write(vError, developer, filter, context, string.Concat(strings));

    /// <summary>
    /// The parts are joined without separators, and a null among them adds nothing.
    /// </summary>
    public static void Log(string developer, string filter, string visualType, IMortal? context, params object?[] strings)
    {
        if (IsEnabled(filter))
            Write(visualType, developer, filter, context, string.Concat(strings));
    }

    /// <summary>
    /// The condition comes on top of the filter: both must hold.
    /// </summary>
    public static void LogB(string developer, string filter, string visualType, bool show, IMortal? context, params object?[] strings)
    {
        if (show)
            Log(developer, filter, visualType, context, strings);
    }

    /// <summary>
    /// An unfit format string throws only while its filter is enabled, so try a new one with the
    /// filter on.
    /// </summary>
    public static void LogF(string developer, string filter, string visualType, string formatString, IMortal? context, params object?[] strings)
    {
        if (IsEnabled(filter))
            Write(visualType, developer, filter, context, string.Format(formatString, strings));
    }

    /// <summary>For texts that cost something to make: asks for them only when they are written.</summary>
    public static void LogC(Func<object?> callback, string developer, string filter, string visualType, IMortal? context) =>
        LogC("{0}", callback, developer, filter, visualType, context);

    public static void LogC(string formatString, Func<object?> callback, string developer, string filter, string visualType, IMortal? context)
    {
        // The callback runs once, and only past this check.
        if (IsEnabled(filter))
            Write(visualType, developer, filter, context, string.Format(formatString, callback()));
    }

    public static void LogS(params object?[] strings) => Log(DFilters.dev.NA, DFilters.DEFAULT, vLog, null, strings);

    /// <summary>
    /// DFilters.ALL in the list opens every filter.
    /// </summary>
    static bool IsEnabled(string filter) => typeList.Contains(DFilters.ALL) || typeList.Contains(filter);

    static void Write(string visualType, string developer, string filter, IMortal? context, string text)
    {
        var line = $"{filter} : {developer} : {text}";
        switch (visualType)
        {
            case vWarn:
                Engine.Log.Warning(line, context);
                break;
            case vError:
                Engine.Log.Error(line, context);
                break;
            default:
                Engine.Log.Info(line, context);
                break;
        }
    }
}
