namespace Game;

public sealed class Tweakpages_Clubs : FeaturePage<Tweakpages_Clubs, LeaguesManager>
{
    [Option(Group = "Clubs")] public string Club => Feature.Data.MyGuild?.Name ?? "none";
    public DateTime SeasonEnd => Feature.SeasonEnd;
    public int PointsUnderWay => Feature.PointsUnderWay;
    public void RefreshClubs() => Feature.ResetRefreshTime();
    [Option("+100 club points")] public void Add100ClubPoints() => GoldenApplesManager.AwardApple(100, "HACKS");
    public void ShowSeasonResult() => Popups.Open(new SeasonResultPopup { Season = SeasonResult.Example() });
}
