/*
 * Sets up a prize service, a network in front of it and the game that calls them. Serve runs as
 * the argument of the base constructor, so the address is chosen before the game's world is built.
 * That is why the fields are static, and why two of these worlds can't exist at the same time.
 */
using Game.Tests;
using Rubblon;

namespace Server.Tests;

/// <summary>The scratch cards' title with a prize service of its own.</summary>
public abstract class CardWorld() : VisitWorld(Serve()), IDisposable
{
    static TemporaryFolder folder = null!;
    static GameServer server = null!;

    /// <summary>Between the game and the service.</summary>
    private protected static Weather Network { get; private set; } = null!;

    /// <summary>Of the service's data.</summary>
    protected static string Folder => folder.Path;

    static GameNames Serve()
    {
        folder = new();
        server = GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true, CallsAtOnce = int.MaxValue }).Result;
        Network = new() { Server = server.Url };
        ServerAddress.Chosen = Network.Url;
        return GameNames.Rubblon;
    }

    protected static void WaitForService() => ServerWorld.Until(() => SweepstakesController.InstanceExists && SweepstakesController.Instance.IsReady);

    public override void Dispose()
    {
        // The game ends first, then the network, then the service, and last the folder that holds
        // its data.
        ServerAddress.Chosen = "";
        base.Dispose();
        Network.DisposeAsync().AsTask().Wait();
        server.DisposeAsync().AsTask().Wait();
        folder.Dispose();
    }
}
