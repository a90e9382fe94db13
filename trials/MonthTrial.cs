using System.Globalization;
using Server;
using varnholt.Autopilot;

namespace Trials;

/// <summary>
/// Lives through a month as one kind of player, each visit a run of the program with real touches, and tells what the game asked by itself. Nothing may be asked twice in a row or
/// while a level is played, and not much may come at once.
/// </summary>
/// <param name="pictures">Folder for one of each popup; null for none.</param>
public sealed class MonthTrial(string program, string title, Habit habit, string? pictures = null) : IDisposable
{
    public const int Days = 30;

    /// <summary>Popups that a player bears before a level, gifts among them.</summary>
    const int MostAtOnce = 4;

    const double HoursAwake = 14;

    const int MostSteps = 80, StepsToForget = 12, MostAnswers = 4, MostMoves = 200, MostParts = 8, SecondsForMove = 3, SecondsOfClip = 30;

    /// <summary>What ends a request, for those who want it and for those who don't.</summary>
    static readonly string[] consents = ["Pay", "Collect", "Allow", "Watch", "Install", "Star5", "Submit", "Subscribe", "Mystery"],
        refusals = ["NoThanks", "NotNow", "Decline", "Cancel", "CancelPick", "Close"];

    /// <summary>As titles call what helps for coins or gems.</summary>
    static readonly string[] hints = ["Hint", "Fifty", "Bomb", "Trash", "Shuffle"];

    /// <summary>The player has led there, or they pass by themselves.</summary>
    static readonly string[] own = ["LevelCompletePopup", "HouseClip", "EventNotice", "ReminderFlyout", "AlphabetCollectionFlyout"];

    /// <param name="Popups">The front one first.</param>
    /// <param name="Move">The next one in the level; empty when there is something else to do first.</param>
    /// <param name="Places">Of all that can be tapped.</param>
    sealed record Moment(string[] Popups, string Move, Dictionary<string, string> Places, int Level);

    static readonly DateTimeOffset first = new(2027, 3, 1, 8, 0, 0, TimeSpan.Zero);

    readonly string root = Directory.CreateTempSubdirectory("month").FullName;
    readonly MovableClock clock = new() { Time = first };
    readonly Random random = new(1);
    readonly HashSet<string> seen = [];
    readonly List<string> faults = [];
    readonly SortedDictionary<string, List<int>> popups = [];
    readonly SortedDictionary<string, string> asked = [];
    readonly List<(int Day, string Request)> requests = [];

    PlayedGame game = null!;
    int day, level, idle;

    /// <summary>On which days each request came, and how often each popup.</summary>
    public string Report => $"{habit.Name}, {habit.Visits} x {habit.Levels} levels a day, up to level {level}\n"
        + string.Concat(asked.Keys.Select(name => $"  {name,-16} {string.Join(' ', requests.Where(one => one.Request == name).Select(one => one.Day))}\n"))
        + "  " + string.Join(", ", popups.Select(popup => $"{popup.Key} {popup.Value.Count}"));

    public IReadOnlyCollection<string> Run(int days)
    {
        var server = GameServer.Start(new() { Data = Path.Combine(root, "server"), Port = 0, IsLocal = true, Clock = clock }).Result;
        try
        {
            for (day = 1; day <= days; day++)
                for (var visit = 0; visit < habit.Visits; visit++)
                {
                    clock.Time = first.AddDays(day - 1).AddHours((visit + random.NextDouble()) * HoursAwake / habit.Visits);
                    Visit(server.Url, isFirst: visit == 0);
                }
        }
        catch (InvalidOperationException exception)
        {
            Blame(exception.Message);
        }
        finally
        {
            server.DisposeAsync().AsTask().Wait();
        }
        foreach (var (one, next) in requests.Zip(requests.Skip(1)))
            if (one.Request == next.Request)
                faults.Add($"{habit.Name} is asked twice in a row for {one.Request}, on day {one.Day} and on day {next.Day}");
        return faults;
    }

    void Blame(string fault) => faults.Add($"{habit.Name}, day {day}, level {level}: {fault}");

    void Visit(string server, bool isFirst)
    {
        using var started = game = new PlayedGame(program, Path.Combine(root, "game"), options: ["--size", "540x960", "--title", title, "--server", server, "--date", $"{clock.Time:O}"]);
        game.Do("until Play", "wait 4");
        if (isFirst && day == 1 && habit.Begins > 1)
            game.Do($"set Level {habit.Begins}", "wait 1", "dismiss");
        if (isFirst && day == habit.PaysOn)
            Buy();
        Play();
        var told = game.Quit();
        if (told.Split('\n').FirstOrDefault(line => line.Length > 0 && !line.StartsWith("Warning", StringComparison.Ordinal)) is { } trouble)
            Blame(trouble);
    }

    void Play()
    {
        var (now, arrival, tapped, levels) = (Look(), new List<string>(), new HashSet<string>(), 0);
        for (var (goal, step) = (now.Level + habit.Levels, 0); step < MostSteps * habit.Levels; step++, now = Look())
        {
            foreach (var popup in now.Popups.Except(arrival).ToList())
            {
                arrival.Add(popup);
                (popups.TryGetValue(popup, out var days) ? days : popups[popup] = []).Add(day);
            }
            if (pictures != null && now.Popups is [var shown, ..] && seen.Add(shown))
                game.Do("wait 1", $"picture {Path.Combine(pictures, title, shown)}.png");
            if (now.Move.Length == 0)
            {
                // A tap may have come too early.
                if (step % StepsToForget == 0)
                    tapped.Clear();
                Answer(now, tapped);
                continue;
            }
            if (arrival.Except(own).Where(popup => !popup.StartsWith(title, StringComparison.Ordinal)).ToList() is { Count: > MostAtOnce } many)
                Blame($"{many.Count} popups at once, {string.Join(", ", many)}");
            if (now.Level >= goal || levels >= MostParts * habit.Levels)
                return;
            arrival.Clear();
            PlayLevel(now, useHint: levels++ < 2);
        }
        throw new InvalidOperationException($"there is no way on from {string.Join(' ', now.Popups)}, where one can tap {string.Join(", ", now.Places.Keys)}");
    }

    /// <summary>As far as it goes without anything in between.</summary>
    void PlayLevel(Moment now, bool useHint)
    {
        if (useHint && hints.FirstOrDefault(now.Places.ContainsKey) is { } hint)
            game.Do($"touch {now.Places[hint]}", "wait 2");
        Note();
        var (count, move) = (requests.Count, game.Do("next"));
        for (var moves = 0; move.Length > 0 && moves < MostMoves; move = game.Do("next"), moves++)
        {
            game.Do(move, $"wait {SecondsForMove}");
            if (moves > 0)
                continue;
            Note();
            if (requests.Count > count)
                Blame($"{requests[^1].Request} comes in the middle of a level");
        }
    }

    /// <summary>Of the ways on, the first that suits the player and wasn't just tried.</summary>
    void Answer(Moment now, HashSet<string> tapped)
    {
        Note();
        if (!tapped.Contains(now.Popups.FirstOrDefault("")))
            tapped.Clear();
        tapped.Add(now.Popups.FirstOrDefault(""));
        var known = (habit.Accepts && tapped.Count <= MostAnswers ? consents.Except(tapped) : []).Concat(refusals.Except(tapped)).Concat(AutopilotTools.WaysOn).FirstOrDefault(now.Places.ContainsKey);
        idle = known == null ? idle + 1 : 0;
        var way = known ?? (idle > PlayedGame.MostIdle ? now.Places.Keys.Except(PlayedGame.Besides).Except(tapped).FirstOrDefault() : null);
        if (way != null)
            tapped.Add(way);
        else if (idle > PlayedGame.MostIdle)
            tapped.Clear();
        // A video that was chosen is watched to its end.
        game.Do(now.Popups.Contains("HouseClip") ? $"wait {SecondsOfClip}" : "wait 0", way != null ? $"touch {now.Places[way]}" : "wait 1", "wait 3");
    }

    void Buy()
    {
        game.Do("dismiss", "tap Store", "wait 3");
        game.Do($"tap {Look().Places.Keys.First(name => name.StartsWith("id_credits", StringComparison.Ordinal))}", "tap Pay", "wait 5");
        if (game.Option("Store.Purchases") != "1")
            Blame("nothing was bought");
    }

    Moment Look()
    {
        var lines = game.Do("popups", "next", "options Player.Level", "list").Split('\n');
        var places = PlayedGame.PlacesIn(lines);
        places.Remove("Player.Level", out var number);
        level = int.Parse(number!, CultureInfo.InvariantCulture);
        return new(lines[0].Split(' ', StringSplitOptions.RemoveEmptyEntries), lines[1].Contains('\t') ? "" : lines[1], places, level);
    }

    /// <summary>What was asked since the last time.</summary>
    void Note()
    {
        foreach (var request in game.Option("Screens.Requests").Split(", ").Select(text => text.Split(' ')).Where(parts => parts.Length > 1))
        {
            if (!request[1].StartsWith("0001", StringComparison.Ordinal) && asked.GetValueOrDefault(request[0]) != request[1])
                requests.Add((day, request[0]));
            asked[request[0]] = request[1];
        }
    }

    public void Dispose() => Folders.Delete(root);
}
