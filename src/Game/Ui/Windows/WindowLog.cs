/*
 * Add stamps and colours each operation into a trail, which Text puts under a header and Report
 * sets below the names of the queued popups.
 */
namespace Game;

/// <summary>What a window family did, in coloured lines for the debug panel.</summary>
sealed class WindowLog
{
    public const string Show = "#E973EE", Activate = "#E9991D", Enqueue = "#23D5F5", Close = "#D7F377", ShowAvailablePopups = "#99BBCC";
    /// <summary>
    /// Header leaves its size tag open so that the lines after it are small; Report closes it
    /// behind Text.
    /// </summary>
    const string Scene = "#F37CBE", Header = "\n-= operations history =-<size=9>";

    DebugTrail trail = new();

    /// <summary>
    /// An empty trail gives the header alone, without a line break.
    /// </summary>
    public string Text => $"{trail}" is { Length: > 0 } lines ? $"{Header}\n{lines}" : Header;

    public void Add(string info, string hexColor) => trail.Add($"<color={hexColor}>{Clock.RealNow}: {info}</color>");

    public void Clear() => trail = new();

    public string Report(IEnumerable<Popup> queue) =>
        $"<color={Scene}>Current Screen Id: {SceneDictator.GetActiveSceneType()}</color>\n WindowFamily Queued Windows:<color=#B5DB11>\n"
        + $"{string.Concat(queue.Select(window => window.Name + "\n"))}</color>{Text}\n\n\n</size>{{end of log}}\n\n\n";
}
