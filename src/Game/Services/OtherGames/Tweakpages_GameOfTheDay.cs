/*
 * Shows testers the stored state behind GameOfTheDay and the daily bonus of MoreGamesManager, and
 * lets them move the dates.
 */
namespace Game;

public sealed class Tweakpages_GameOfTheDay : FeaturePage<Tweakpages_GameOfTheDay, GameOfTheDay>
{
    static PlayerProperties Properties => App.Player.Properties;

    /// <summary>
    /// Set back by more than a day, it no longer holds up the next recommendation.
    /// </summary>
    [Option("Last GOTD shown", Group = "Game of the day")]
    public DateTime LastGame { get => Properties.GOTDLastShownTime; set => Properties.GOTDLastShownTime = value; }

    [Option("Don't show GOTD until")]
    public DateTime NoGameUntil { get => Properties.GOTDDontShowUntil; set => Properties.GOTDDontShowUntil = value; }

    /// <summary>
    /// Falls back to 0 after an installation or when a pause begins.
    /// </summary>
    public int DaysSeenWithoutInstallation => Properties.GOTDDaysSeenWoInstallation;

    public int MoreGamesBonus => MoreGamesManager.Instance?.TotalBonus ?? 0;
    /// <summary>
    /// Without a manager it reads as the default date, and setting it does nothing.
    /// </summary>
    public DateTime MoreGamesCollectedUntil { get => MoreGamesManager.Instance?.NextCollectTime ?? default; set => MoreGamesManager.Instance?.NextCollectTime = value; }

    public void PromotedGames() => ShowText("Promoted Games", () => PrettyPrint.printJSON(App.Player.PromotedGames));
    public void LastResponse() => ShowText("Last Response", () => InstalledAppsPlugin.LastResponse);
}
