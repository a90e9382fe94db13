/*
 * Debug page for clubs, which reads and drives the LeaguesManager through Feature and opens a
 * sample season result or text panels on demand.
 */
namespace Game;

public sealed class Tweakpages_Clubs : FeaturePage<Tweakpages_Clubs, LeaguesManager>
{
    [Option(Group = "Clubs")] public string Club => Feature.Data.MyGuild?.Name ?? "none";
    public DateTime SeasonEnd => Feature.SeasonEnd;
    public int PointsUnderWay => Feature.PointsUnderWay;
    public void RefreshClubs() => Feature.ResetRefreshTime();
    [Option("+100 club points")] public void Add100ClubPoints() => GoldenApplesManager.AwardApple(100, "HACKS");
    public void ShowSeasonResult() => Popups.Open(new SeasonResult_Window { Season = SeasonResult.Example() });

    [Option(Group = "Texts")]
    public void LeaguesTrace() => ShowText("Leagues Trace HUD", Feature.DebugLogicLogs.ToString);

    /// <summary>Of the clubs' own screen.</summary>
    public void QueuedClubWindows()
    {
        // Checked here before the panel opens, and again at each reading, because the panel's
        // callback may run after the window manager has gone.
        if (LeaguesWindowManager.Instance != null)
            HUDWindow.SetupHUD("Queued Windows", () => LeaguesWindowManager.Instance?.DebugQueuedWindows() ?? "");
    }
}
