/*
 * Picks another game for the lobby's start popup and remembers it, so that the next pick can judge
 * whether the player installed it. The popup's check calls Choose, which first runs Judge on the
 * stored game, then respects a pause, then picks. GameOfTheDayWindow shows the result and calls
 * JustShown, which starts the wait of a day. The stored game is in Preferences, its outcome in
 * PromotedGames, the count and dates in the player's properties.
 */
using System.Collections;

namespace Game;

/// <summary>One other game a day is recommended in the lobby. Who never follows is left alone for some weeks.</summary>
public sealed class GameOfTheDay : Feature
{
    const string PromotedKey = "current_game_of_the_day", Installed = "INSTALLED", NotInstalled = "NON_INSTALLED";
    const int Patience = 6, PauseDays = 21;

    static readonly TimeSpan day = TimeSpan.FromDays(1);

    public override bool IsOn => App.Meta.supportsGOTDPopup;

    static PlayerProperties Properties => App.Player.Properties;
    static DateTime Now => DateTimeCheat.UtcNow;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.GameOfTheDay, StartKind.Request, visit =>
    {
        // Choose must stay last: it judges, saves and stores a new game, which may happen only if
        // the window is about to open.
        if (!visit.IsInLevel && Now - KeptTime.Last(Properties.GOTDLastShownTime) > day && InstalledAppsPlugin.Fetched && App.Meta.PlayerLevel >= AdsManager.playerLevel_gotd && Choose() is { } game)
            Popups.Open(new GameOfTheDayWindow { Game = game });
    }) { Rest = TimeSpan.FromDays(3) }];

    internal static void JustShown()
    {
        Properties.GOTDLastShownTime = Now;
        Properties.Save(writePrefs: true);
    }

    /// <summary>First looks what became of the last recommendation.</summary>
    static GameApp? Choose()
    {
        if (InstalledAppsPlugin.PackagesToCheck is not { Count: > 0 } games)
            return null;
        // Comes before the check of the pause, because it may have just begun one.
        Judge();
        if (Now < KeptTime.Until(Properties.GOTDDontShowUntil, PauseDays))
            return null;
        Properties.GOTDDontShowUntil = DateTime.MinValue;
        // Only the first game's IsPick is looked at; otherwise chance decides among the new ones.
        var chosen = games[0].IsPick && IsNew(games[0]) ? games[0] : Any([.. games.Where(IsNew)]);
        if (chosen == null)
            Log.Info("Cannot pick a game from networkPromos");
        else
        {
            Preferences.SetText(PromotedKey, Json.Write(chosen.Write()));
            App.Player.PromotedGames[chosen.PackageName] = NotInstalled;
        }
        App.Player.SaveState();
        return chosen;
    }

    /// <summary>
    /// Settles one stored recommendation; without readable JSON there is nothing to settle.
    /// </summary>
    static void Judge()
    {
        if (Json.Read(Preferences.GetText(PromotedKey)) is not IDictionary promoted)
            return;
        var package = GameApp.Read(promoted).PackageName;
        if (InstalledAppsPlugin.IsInstalled(package))
            App.Player.PromotedGames[package] = Installed;
        // Once marked as installed, a game counts as a success even if it was removed later.
        if (App.Player.PromotedGames.GetValueOrDefault(package) == Installed)
            Properties.GOTDDaysSeenWoInstallation = 0;
        else if (++Properties.GOTDDaysSeenWoInstallation >= Patience)
            (Properties.GOTDDaysSeenWoInstallation, Properties.GOTDDontShowUntil) = (0, DateTimeCheat.ServerNow.AddDays(PauseDays));
        // Deleted so that the same recommendation isn't counted twice.
        Preferences.Delete(PromotedKey);
        App.Player.SaveState();
    }

    static bool IsNew(GameApp game) =>
        game.PackageName != App.Configuration.appConfig.Key("packageName") && !InstalledAppsPlugin.IsInstalled(game.PackageName) && App.Player.PromotedGames.GetValueOrDefault(game.PackageName) != Installed;

    /// <summary>
    /// The empty case is caught first, as indexing an empty array would throw.
    /// </summary>
    static GameApp? Any(GameApp[] games) => games.Length == 0 ? null : games[Random.Shared.Next(games.Length)];
}
