using System.Diagnostics;

namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

public readonly record struct LogEntry(LogKind Kind, string Text, string Stack, object? Context);

/// <summary>The engine's log: written to standard error, and handed to whoever listens. An error's stack begins where it was reported.</summary>
[StackTraceHidden]
public static class Log
{
    public static event Action<LogEntry>? Written;

    /// <summary>Entries below this kind are not printed; listeners get all.</summary>
    public static LogKind PrintFrom { get; set; } = LogKind.Warning;

    public static void Info(object? text, object? context = null) => Write(LogKind.Info, text, "", context);
    public static void Warning(object? text, object? context = null) => Write(LogKind.Warning, text, "", context);
    public static void Error(object? text, object? context = null) => Write(LogKind.Error, text, new StackTrace(fNeedFileInfo: true).ToString(), context);

    public static void Exception(Exception exception, object? context = null) =>
        Write(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "", context);

    static void Write(LogKind kind, object? text, string stack, object? context)
    {
        var entry = new LogEntry(kind, text?.ToString() ?? "", stack, context);
        if (kind >= PrintFrom)
            Console.Error.WriteLine(kind == LogKind.Exception ? $"{kind}: {entry.Text}\n{stack}" : $"{kind}: {entry.Text}");
        Written?.Invoke(entry);
    }
}
