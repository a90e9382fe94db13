using varnholt.plugins;

namespace Game;

/// <summary>The first page of titles that have none of their own, with the latest errors.</summary>
public sealed class BrightmoorTweakpagesMain : BoardPage
{
    public static BrightmoorTweakpagesMain Instance { get; } = new();

    static string Errors => string.Concat(HalcorLoggerListener._allConsoleEntries);

    [Option(Group = "Logs")]
    public void CopyClientErrors() => ClipboardHelper.clipBoard = Errors;

    public void ShareClientErrors()
    {
        CopyClientErrors();
        SharePlugin.Share(Errors, "", "Latest Error Logs", Errors, "");
    }

    public void ShowClientErrors() => ShowText("Latest Error Logs", () => RichText.Escape(string.Concat(HalcorLoggerListener._allConsoleEntries.Reverse())));
}
