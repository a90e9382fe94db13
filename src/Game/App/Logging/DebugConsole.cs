namespace Game;

/// <summary>A short trail of coloured lines for the debug panel. It ends with the first error, so that what led there stays readable.</summary>
public static class DebugConsole
{
    const int maxLength = 10_000;

    static string logs = "";
    static bool errorOccurred;

    public static string GetLogs() => logs;

    public static void Log(string logMessage, string colorHash, bool isError)
    {
        if (errorOccurred)
            return;
        errorOccurred = isError;
        logs += $"{Clock.RealNow:0000.00}s: <color={colorHash}>{logMessage}</color>\n";
        if (logs.Length > maxLength)
            logs = logs[^maxLength..];
    }

    internal static void Reset() => (logs, errorOccurred) = ("", false);
}
