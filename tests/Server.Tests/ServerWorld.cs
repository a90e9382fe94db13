using System.Collections;
using Game.Tests;

namespace Server.Tests;

/// <summary>A real server, and a title that plays with it.</summary>
public abstract class ServerWorld : TitleWorld
{
    readonly TemporaryFolder folder = new();

    internal MovableClock Clock { get; } = new();

    protected GameServer Server { get; private set; }

    protected ServerWorld()
    {
        Server = StartServer();
        ServerAddress.Chosen = Server.Url;
        Until(() => App.Player.id != " ");
    }

    GameServer StartServer() => GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true, Clock = Clock }).Result;

    /// <summary>Runs frames until it is so: answers take real time.</summary>
    protected static void Until(Func<bool> isSo)
    {
        for (var frame = 0; !isSo(); frame++)
        {
            Assert.True(frame < 5000, "It never came to be so");
            Thread.Sleep(1);
            Frame();
        }
    }

    /// <summary>The answer to a call of the game's client.</summary>
    protected static IDictionary? Answer(Action<Action<string, IDictionary?>> call)
    {
        IDictionary? answer = null;
        var isThere = false;
        call((_, map) => (answer, isThere) = (map, true));
        Until(() => isThere);
        return answer;
    }

    protected static void Sync()
    {
        ServerHandler.Instance!.RequestDataFlush(immediate: false, reset: false);
        Until(() => !ServerHandler.Instance.IsSyncing);
    }

    public override void Dispose()
    {
        ServerAddress.Chosen = "";
        Server.DisposeAsync().AsTask().Wait();
        base.Dispose();
        folder.Dispose();
        GC.SuppressFinalize(this);
    }
}
