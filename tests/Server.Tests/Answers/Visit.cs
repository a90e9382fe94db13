using System.Diagnostics;
using System.Text.RegularExpressions;
using Game.Tests;
using Microsoft.AspNetCore.Http;
using varnholt.net;

namespace Server.Tests;

/// <summary>One player's way through a journey, with a server of its own. One of the calls may come to harm.</summary>
sealed partial class Visit : VisitWorld
{
    const int MostTries = 4, FramesToSettle = 240;

    /// <summary>Seconds, however busy this computer is.</summary>
    const int Patience = 30;

    sealed class GameKilled : Exception;

    readonly MovableClock clock;
    readonly TemporaryFolder folder;
    readonly GameServer server;
    readonly Weather weather;
    readonly (string Call, int Number, Harm Harm)? trouble;
    readonly Dictionary<string, int> calls = [];
    bool isOnTheWay, isOut, mustDie;
    int idle;

    Visit(GameNames title, MovableClock clock, TemporaryFolder folder, GameServer server, Weather weather, (string, int, Harm)? trouble) : base(title) =>
        (this.clock, this.folder, this.server, this.weather, this.trouble) = (clock, folder, server, weather, trouble);

    public static Visit Begin(Journey journey, (string Call, int Number, Harm Harm)? trouble)
    {
        // A leaderboard goes on for another day.
        var clock = new MovableClock { Time = new(2027, 1, 9, 12, 0, 0, TimeSpan.Zero) };
        var folder = new TemporaryFolder();
        var server = GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true, Clock = clock, CallsAtOnce = int.MaxValue }).Result;
        var weather = new Weather { Server = server.Url };
        ServerAddress.Chosen = weather.Url;
        var visit = new Visit(journey.Title, clock, folder, server, weather, trouble);
        weather.Swallows = context => visit.Meets(context) == Harm.Swallowed;
        weather.Does = visit.Answer;
        return visit;
    }

    public string Data => folder.Path;
    public string Server => server.Url;

    /// <summary>That of the game and of the server.</summary>
    public DateTimeOffset Time { get => clock.Time; set => clock.Time = value; }

    /// <summary>As the help desk does it, beside the running server.</summary>
    public void Help(Func<HelpDesk, string> help) => GameServer.Help(new() { Data = Data, Clock = clock }, help).Wait();

    /// <summary>How often each call was made on the way.</summary>
    public IReadOnlyDictionary<string, int> Calls => calls;

    /// <summary>What a player would complain of.</summary>
    public List<string> Complaints { get; } = [];

    /// <summary>What the player has done and remembers, whatever the game does.</summary>
    public HashSet<string> Done { get; } = [];

    /// <summary>Another player's, which this one plays.</summary>
    public string Challenge { get; set; } = "";

    /// <summary>Another player's, which this one visits.</summary>
    public int Forest { get; set; }

    /// <summary>Goes through all of it, and returns how everything stands at the end.</summary>
    public async Task<string> Go(Journey journey)
    {
        await journey.Prepare(this);
        isOnTheWay = true;
        if (!IsIn)
            Enter();
        foreach (var wish in journey.Wishes)
            Fulfil(wish);
        isOnTheWay = false;
        Settle();
        WaitAWhile();
        Complaints.AddRange(Errors.Where(error => error.Kind == LogKind.Exception).Select(error => error.Text));
        return $"{ServerState.Of(Data)}\nlevel {App.Player.level}, coins {Currency.Coins.Balance}, gems {Currency.Gems.Balance}, golden {Currency.Golden.Balance}";
    }

    void Fulfil(Wish wish)
    {
        for (var tries = 0; !wish.IsSo(this); tries++)
        {
            if (tries == MostTries)
            {
                Complaints.Add($"{wish.Name}: it can't be had");
                return;
            }
            bool? told = null;
            try
            {
                wish.Try(this, success => told = success);
                Until(() => told != null || wish.IsSo(this) || IsIdle);
                Settle();
            }
            catch (GameKilled)
            {
                told = null;
                Restart();
            }
            // The second time nothing is in the way any more.
            if (told == false && wish.IsSo(this) && tries > 0)
                Complaints.Add($"{wish.Name}: it is said to have failed");
            if (told == true && !wish.IsSo(this))
                Complaints.Add($"{wish.Name}: it is said to be done");
        }
    }

    static bool IsIdle => NetworkThreadingHandler.Count == 0;

    /// <summary>Runs frames until it is so.</summary>
    public void Until(Func<bool> isSo)
    {
        for (var start = Stopwatch.GetTimestamp(); !isSo();)
        {
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < Patience, "It never came to be so");
            Thread.Sleep(1);
            Live();
        }
    }

    /// <summary>Asks for something; false when no answer comes.</summary>
    public bool Gets(Action ask, Func<bool> isThere)
    {
        ask();
        Quiet();
        return isThere();
    }

    public new void Play(params string[] steps)
    {
        var script = new Script(new ScriptLines(steps), TextWriter.Null);
        while (!script.IsOver)
        {
            if (script.IsWaiting && !IsIdle)
                Thread.Sleep(1);
            script.Frame(1 / 60.0);
            Live();
        }
    }

    public void Pass(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            Live();
    }

    void Live()
    {
        if (mustDie)
        {
            mustDie = false;
            throw new GameKilled();
        }
        Frame();
        // The game has given up.
        idle = IsIdle ? idle + 1 : 0;
        isOut &= idle < FramesToSettle;
    }

    /// <summary>Whatever was under way is over, the connection is good again, and both sides have told each other everything.</summary>
    public void Settle()
    {
        Quiet();
        isOut = false;
        for (var round = 0; round < 2; round++)
        {
            ServerHandler.Instance!.RequestDataFlush(immediate: false, reset: false);
            Quiet();
        }
    }

    void Quiet()
    {
        for (var quiet = 0; quiet < FramesToSettle; quiet = IsIdle ? quiet + 1 : 0)
        {
            if (!IsIdle)
                Thread.Sleep(1);
            Live();
        }
    }

    static bool IsIn => Scenes.Active?.Name == "Lobby";

    /// <summary>Comes to the lobby, however often the game is killed on the way.</summary>
    public void Enter()
    {
        while (true)
            try
            {
                DateTimeCheat.Device = clock;
                Play("until Play", "wait 1");
                Popups.CloseAll();
                Settle();
                return;
            }
            catch (GameKilled)
            {
                KillAndStart();
            }
    }

    /// <summary>Until everything that is done now and then was done.</summary>
    void WaitAWhile()
    {
        for (var frame = 0; frame < 1000; frame++)
        {
            Frame(1, seconds: 0.1);
            if (!IsIdle)
                Thread.Sleep(1);
        }
        Quiet();
    }

    public void Restart()
    {
        KillAndStart();
        Enter();
    }

    /// <summary>None for all calls but one.</summary>
    Harm? Meets(HttpContext context)
    {
        if (!isOnTheWay)
            return null;
        var call = $"{context.Request.Method} {Ids().Replace(context.Request.Path.Value!, "/*")}";
        lock (calls)
        {
            var number = (int)(context.Items["number"] ?? (calls[call] = calls.GetValueOrDefault(call) + 1));
            context.Items["number"] = number;
            return trouble is var (harmed, which, harm) && harmed == call && which == number ? harm : null;
        }
    }

    Task Answer(HttpContext context, byte[] answer)
    {
        switch (Meets(context))
        {
            case Harm.Failed:
                return Weather.Failure(context, answer);
            case Harm.Halved:
                return Weather.HalfABody(context, answer);
            case Harm.Outage:
                isOut = true;
                break;
            case Harm.Killed:
                mustDie = true;
                return Weather.HalfABody(context, answer);
        }
        return isOut ? Weather.HalfABody(context, answer) : Weather.Fair(context, answer);
    }

    [GeneratedRegex(@"/[^/]*\d[^/]*")]
    private static partial Regex Ids();

    public override void Dispose()
    {
        ServerAddress.Chosen = "";
        // Each harm is one.
        Errors.Clear();
        base.Dispose();
        weather.DisposeAsync().AsTask().Wait();
        server.DisposeAsync().AsTask().Wait();
        folder.Dispose();
    }
}
