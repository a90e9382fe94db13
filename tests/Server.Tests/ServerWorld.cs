/*
 * Gives each test a server with a folder and clock of its own, and a running title that is
 * connected to it. The constructor starts the server, points the title at it and waits until the
 * player has an id. Tests then act through the title or the client and run frames until the answer
 * is there, since answers are only taken up while frames run. They can look straight into the
 * database to compare both sides.
 */
using System.Collections;
using System.Diagnostics;
using System.Text.Json;
using Game.Tests;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>A real server, and a title that plays with it.</summary>
public abstract class ServerWorld : TitleWorld
{
    /// <summary>However busy this computer is.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    readonly TemporaryFolder folder = new();

    protected string Data => folder.Path;

    /// <summary>The resources that the server shares with games.</summary>
    protected string Content => Path.Combine(Data, "resources");

    internal MovableClock Clock { get; } = new();

    protected GameServer Server { get; }

    protected ServerWorld()
    {
        // Port 0 lets the system choose a free one, so the address is known only after the start.
        // The limit on calls is lifted because tests call faster than players do.
        Server = GameServer.Start(new() { Data = Data, Content = Content, Port = 0, IsLocal = true, Clock = Clock, CallsAtOnce = int.MaxValue }).Result;
        ServerAddress.Chosen = Server.Url;
        // An id of one space means that the server hasn't given one yet. Tests may rely on a
        // registered player whose first sync is over.
        Until(() => App.Player.id != " " && !ServerHandler.Instance!.IsSyncing);
    }

    /// <summary>Runs frames until it is so: answers take real time.</summary>
    protected internal static void Until(Func<bool> isSo)
    {
        // The condition is checked before the first frame, so nothing runs if it holds already.
        for (var start = Stopwatch.GetTimestamp(); !isSo();)
        {
            Assert.True(Stopwatch.GetElapsedTime(start) < patience, "It never came to be so");
            Thread.Sleep(1);
            Frame();
        }
    }

    /// <summary>The answer to a call of the game's client.</summary>
    protected static IDictionary? Answer(Action<Action<string, IDictionary?>> call)
    {
        IDictionary? answer = null;
        // Kept apart from the answer, because null is an answer too and must end the wait.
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

    protected string LastCode(string to = "") => Mailbox.LastCode(Data, to);

    /// <summary>As the help desk does it, beside the running server.</summary>
    internal string Help(Func<HelpDesk, string> help) => GameServer.Help(new() { Data = Data, Clock = Clock }, help).Result;

    /// <summary>The player's progress is the same on both sides.</summary>
    protected static void AssertAgreement(string data)
    {
        var stored = Ask(data, command =>
        {
            command.CommandText = "select record from users where id = $user";
            command.Parameters.AddWithValue("$user", App.Player.id);
            return JsonSerializer.Deserialize<JsonElement>((string)command.ExecuteScalar()!);
        });
        // Compared as text, so that it doesn't matter whether the record holds 60 or "60".
        Assert.Equal((App.Player.level.ToString(), Currency.Coins.Balance.ToString(), Currency.Gems.Balance.ToString()),
            (stored.GetProperty("level").ToString(), stored.GetProperty("credits").ToString(), stored.GetProperty("gems").ToString()));
    }

    protected static T Ask<T>(string data, Func<SqliteCommand, T> ask)
    {
        using var database = new SqliteConnection($"Data Source={Path.Combine(data, "players.db")};Pooling=False");
        database.Open();
        using var command = database.CreateCommand();
        return ask(command);
    }

    public override void Dispose()
    {
        // The server stops before its folder goes, as it has files open there.
        ServerAddress.Chosen = "";
        Server.DisposeAsync().AsTask().Wait();
        base.Dispose();
        folder.Dispose();
        GC.SuppressFinalize(this);
    }
}
