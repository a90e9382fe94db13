/*
 * Prepares what club tests share: the game's requests go to `weather`, which passes them on to the
 * server, and `PlayWith` starts the manager once level and coins are set.
 */
using static Game.WordGames;

namespace Server.Tests;

/// <summary>A player with coins who has just met the clubs, behind a weather that tests can change.</summary>
public abstract class ClubWorld : ServerWorld
{
    private protected readonly Weather weather = new();
    private protected LeaguesManager manager = new();

    protected ClubWorld()
    {
        weather.Server = Server.Url;
        App.ApiRequester!.ServerURL = weather.Url;
        App.Game = GameNames.Tandrel;
        Scenes.Load("LaunchScene", additive: true, _ => { });
        Frame(3);
        Scenes.SetActive(Scenes.Open[^1]);
        App.Player.level = 20;
        Currency.Coins.Set(1000);
        PlayWith(manager);
        Until(() => Data.IsKnown);
    }

    /// <summary>
    /// Hides the base class's `Data`, and follows `manager` when a test replaces it.
    /// </summary>
    private protected new LeaguesDataController Data => manager.Data;

    public override void Dispose()
    {
        // Closed before the server behind it.
        weather.DisposeAsync().AsTask().Wait();
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
