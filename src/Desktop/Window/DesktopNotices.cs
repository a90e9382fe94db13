using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using Engine;

namespace Desktop;

/// <summary>Notices through the program that Linux desktops bring for them.</summary>
sealed class DesktopNotices(string game)
{
    /// <summary>The desktop's own name for a tap on the notice itself.</summary>
    const string Tap = "default";

    static readonly string? program = !OperatingSystem.IsLinux() ? null : (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
        .Select(folder => Path.Combine(folder, "notify-send")).FirstOrDefault(File.Exists);

    readonly ConcurrentQueue<Action> tapped = [];

    public static bool ArePossible => program != null;

    public void Show(string title, string text, Action then) => _ = Wait(title, text, then);

    /// <summary>What to do for a notice that was tapped since.</summary>
    public bool TryTake(out Action then) => tapped.TryDequeue(out then!);

    async Task Wait(string title, string text, Action then)
    {
        try
        {
            var call = new ProcessStartInfo(program!, ["--app-name", game, "--action", $"{Tap}={game}", "--", title, text]) { RedirectStandardOutput = true };
            using var notice = Process.Start(call)!;
            if ((await notice.StandardOutput.ReadToEndAsync().ConfigureAwait(false)).Trim() == Tap)
                tapped.Enqueue(then);
        }
        catch (Exception exception) when (exception is Win32Exception or IOException)
        {
            Log.Warning($"The desktop shows no notices: {exception.Message}");
        }
    }
}
