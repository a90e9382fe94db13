using System.Globalization;
using Server;

namespace Trials;

/// <summary>
/// Lives through the live events day by day, with a server whose clock goes with the game's. Each is announced the day before. Of each kind the first run is won and collected when its
/// time is up, the second is collected at once, and the third is lost. A prize must come once, and only to who has won.
/// </summary>
public sealed class EventTrial(string program, string title = "Tandrel") : IDisposable
{
    /// <summary>Three runs of those that come every other week.</summary>
    public const int WholeCycles = 44;

    const int PlayerLevel = 60, MostTaps = 30, DaysBetweenKills = 4;

    enum Plan { CollectAtTheEnd, CollectAtOnce, Lose }

    /// <param name="Standing">Open, Won, Collected or Hidden.</param>
    sealed record State(string Type, string Run, string Phase, string Standing);

    /// <summary>What leads from an event to its prize, and out of the prize again. The first that can be tapped is.</summary>
    static readonly string[] ways = ["Collect", "Spin", "Chest1", "Chest2", "Chest3", "Done", "Continue", "Ok", "Close"];

    /// <summary>Earned all the time: nobody can help winning a little.</summary>
    static readonly string[] races = ["Leaderboard", "CrownClashPvP"];

    /// <summary>These come unannounced.</summary>
    static readonly string[] offers = ["VipParty", "GoldenGala", "PiggyBank"];

    static readonly string[] currencies = ["Coins", "Golden", "Gems", "Keys", "PetFood", "PetPotions"];

    readonly string root = Directory.CreateTempSubdirectory("events").FullName;
    readonly MovableClock clock = new();
    readonly Dictionary<string, List<string>> runs = [];
    readonly List<(string Type, string Outcome)> outcomes = [];

    /// <summary>Prizes that were paid when they were won; the player still has to see them.</summary>
    readonly HashSet<(string Type, string Run)> paid = [];
    readonly List<string> faults = [];

    /// <summary>The day before; null on the first.</summary>
    string[]? announced;

    PlayedGame game = null!;

    /// <summary>A line for each kind.</summary>
    public string Report => string.Join('\n', runs.OrderBy(kind => kind.Key).Select(kind => $"{kind.Key} came {kind.Value.Count} times"
        + string.Concat(outcomes.Where(one => one.Type == kind.Key).CountBy(one => one.Outcome).Select(outcome => $", {outcome.Key} {outcome.Value}"))));

    public IReadOnlyCollection<string> Run(int days)
    {
        var server = GameServer.Start(new() { Data = Path.Combine(root, "server"), Port = 0, IsLocal = true, Clock = clock }).Result;
        try
        {
            Start(server.Url);
            game.Do($"set Level {PlayerLevel}", "wait 1", "until Play");
            for (var day = 1; day <= days; day++)
            {
                game.Do("press NextDay", "wait 1");
                if (day % DaysBetweenKills == 0)
                {
                    game.Kill();
                    Start(server.Url);
                }
                Live();
            }
            if (game.Quit() is { Length: > 0 } trouble)
                faults.Add(trouble);
        }
        finally
        {
            game.Dispose();
            server.DisposeAsync().AsTask().Wait();
        }
        return faults;
    }

    void Start(string server)
    {
        game = new PlayedGame(program, Path.Combine(root, "game"), options: ["--title", title, "--server", server]);
        game.Do("until Play", "wait 4");
    }

    void Live()
    {
        game.Do("dismiss");
        clock.Time = DateTime.Parse(game.Option("DateTime.Date"), CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal);
        Renew();
        foreach (var state in States())
        {
            if (!runs.TryGetValue(state.Type, out var known))
                runs[state.Type] = known = [];
            if (!known.Contains(state.Run))
            {
                known.Add(state.Run);
                if (state.Standing is "Won" or "Collected")
                    faults.Add($"{state.Type} begins {state.Standing}");
                if (announced != null && !offers.Contains(state.Type))
                    Expect(state, announced.Contains(state.Type), "announced");
            }
            Play(state, (Plan)(known.IndexOf(state.Run) % 3));
        }
        announced = game.Option("Events.AnnouncedEvents").Split(", ");
    }

    void Play(State state, Plan plan)
    {
        if (plan == Plan.Lose)
        {
            if (state.Phase == "Ended" && !races.Contains(state.Type))
                Expect(state, state.Standing == "Hidden", "lost");
            return;
        }
        if (state is { Phase: "Running", Standing: "Open" })
        {
            var poorer = Owned();
            game.Do($"set WinEvent {state.Type}", "wait 1");
            if (Owned() > poorer)
                paid.Add((state.Type, state.Run));
            TapOn();
            state = Now(state);
            if (state.Standing == "Collected")
                Expect(state, Owned() > poorer, "paid as it was won");
        }
        if (state.Standing != "Won" || plan == Plan.CollectAtTheEnd && state.Phase != "Ended")
            return;
        var (before, prize) = (Owned(), Prize(state.Type));
        game.Do("until Events", "tap Events", $"until {state.Type}", $"tap {state.Type}", "wait 1");
        TapOn();
        Expect(state, (Owned() > before || paid.Contains((state.Type, state.Run))) && Now(state).Standing != "Won", $"collected {(state.Phase == "Ended" ? "at the end" : "at once")}");
        if (prize != null && !paid.Contains((state.Type, state.Run)) && Owned() - before is var got && got != prize)
            faults.Add($"{state.Type} pays {got} instead of {prize}");
        Renew();
        if (Now(state).Standing == "Won")
            faults.Add($"{state.Type} can be collected again");
    }

    void Expect(State state, bool isSo, string outcome)
    {
        if (isSo)
            outcomes.Add((state.Type, outcome));
        else
            faults.Add($"{state.Type} should be {outcome}, but it is {Now(state)}");
    }

    /// <summary>Until nothing lies over the lobby any more.</summary>
    void TapOn()
    {
        for (var tap = 0; tap < MostTaps; tap++)
        {
            var there = game.Tappable();
            if (there.Contains("Play") || ways.FirstOrDefault(there.Contains) is not { } way)
                return;
            game.Do("tap " + way, "wait 8");
        }
    }

    /// <summary>Answers take real time.</summary>
    void Renew()
    {
        game.Do("set AsksForEvents on");
        while (game.Option("Events.AsksForEvents") != "False")
        {
            Thread.Sleep(10);
            game.Do("wait 0.1");
        }
    }

    decimal Owned()
    {
        var options = game.Options();
        return currencies.Sum(currency => decimal.Parse(options["Player." + currency], CultureInfo.InvariantCulture));
    }

    /// <summary>What a won event brings; null when that is for chance to decide.</summary>
    decimal? Prize(string type) => game.Option("Events.EventPrizes").Split(", ").Select(text => text.Split(' ')).Where(parts => parts[0] == type)
        .Select(parts => (decimal?)decimal.Parse(parts[1], CultureInfo.InvariantCulture)).FirstOrDefault();

    List<State> States() => [.. game.Option("Events.EventStates").Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(text => text.Split(' ')).Select(parts => new State(parts[0], parts[1], parts[2], parts[3]))];

    State Now(State state) => States().Find(one => one.Type == state.Type && one.Run == state.Run) ?? state with { Standing = "Gone" };

    public void Dispose() => Folders.Delete(root);
}
