/*
 * Measures how fast the game server answers when its database is full. Run has Fill write players
 * and clubs straight into the database, then starts a server on the same folder and lets random
 * players make their calls one after another, at four moments set through the shared clock. Each
 * call adds its duration to one dictionary, from which Run picks the kinds that are too slow and
 * Report prints them all, so Report is empty before Run. Fill and Play derive ids, secrets and
 * forest levels from the player's number by the same formulas, which must stay in step.
 */
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using Server;

namespace Trials;

/// <summary>
/// Calls a server that has very many players and clubs, while a leaderboard and a clash of clubs go on, and over the end of a season. Each kind of call
/// is timed one by one: half of them may take two milliseconds at most, and none may hold up the others for long, however busy this computer is beside.
/// </summary>
public sealed class LoadTrial(int players) : IDisposable
{
    public const int ManyPlayers = 10_000;

    /// <summary>
    /// The number of players should be a multiple of ten: Fill makes players / 10 clubs, so with 25
    /// players the last five would belong to a club 3 that has no row.
    /// </summary>
    const int PlayersInClub = 10, Rounds = 300;
    /// <summary>
    /// Milliseconds: the first limit is for the median of a kind, the second for its slowest single
    /// call.
    /// </summary>
    const double LongestUsually = 2, LongestOfAll = 150;

    /// <summary>An hour before a season ends, with the clash under way.</summary>
    static readonly DateTimeOffset before = new(2027, 1, 3, 23, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Also decides which run Fill enters the leaderboard rows for, so that they belong to the race
    /// under way when the clock gets here.
    /// </summary>
    static readonly DateTimeOffset race = new(2027, 1, 7, 12, 0, 0, TimeSpan.Zero);

    readonly string data = Directory.CreateTempSubdirectory("load").FullName;
    readonly MovableClock clock = new() { Time = before };
    /// <summary>
    /// A fixed seed, so that each run with as many players has the same data and the same order of
    /// callers.
    /// </summary>
    readonly Random random = new(1);
    readonly SortedDictionary<string, List<double>> times = [];

    /// <summary>A line for each kind of call.</summary>
    public string Report => string.Join('\n', times.Select(kind => $"{Median(kind.Value),7:0.00} ms, {kind.Value.Max(),7:0.00} at most: {kind.Key}"));

    public async Task<IReadOnlyCollection<string>> Run()
    {
        await Fill();
        await using var server = await GameServer.Start(new() { Data = data, Port = 0, IsLocal = true, Clock = clock });
        using var client = new HttpClient { BaseAddress = new(server.Url) };
        // What happens once, such as compiling, isn't the players' number.
        for (var round = 0; round < Rounds / 5; round++)
            await Play(client, random.Next(players));
        times.Clear();
        // The moments go forward only. 1.01 hours after 23:00 is 36 seconds past midnight, just
        // inside the new season.
        foreach (var (name, time) in new[] { ("in the season", before), ("as it ends", before.AddHours(1.01)), ("a day later", before.AddDays(1)), ("in a leaderboard", race) })
        {
            clock.Time = time;
            for (var round = 0; round < Rounds; round++)
                await Play(client, random.Next(players), name);
        }
        return [.. times.Where(kind => Median(kind.Value) > LongestUsually || kind.Value.Max() > LongestOfAll).Select(kind => $"{kind.Key} takes {Median(kind.Value):0.00} ms, up to {kind.Value.Max():0.00}")];
    }

    /// <summary>What a game asks for as it starts, and while its player looks at the clubs.</summary>
    async Task Play(HttpClient client, int player, string when = "")
    {
        var (user, club) = (player + 1, player / PlayersInClub + 1);
        client.DefaultRequestHeaders.Authorization = new("Bearer", Secret(player));
        await Call("PUT", "/api/users/{0}", new { user = new { level = 200, total_purchase = 0, name = "Player" } });
        await Call("GET", "/api/game_events");
        // Fill leaves the numbering of memberships to the database, so the id has to be asked for.
        var membership = (await Call("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
        // The last argument names the kind; otherwise the id in the path would make a kind of its
        // own for each member.
        await Call("PUT", $"/api/league/memberships/{membership}", new { name = $"Player {user}", avatar = 1, level = 200, golden_currency = 50 }, "/api/league/memberships/{1}");
        await Call("GET", "/api/league/clubs/open");
        await Call("GET", "/api/league/clubs/search?q=Cl");
        await Call("GET", "/api/league/clubs/{1}");
        await Call("GET", "/api/league/clubs/{1}/ranks");
        await Call("GET", "/api/league/clubs/{1}/chat?count=0");
        await Call("POST", "/api/league/clubs/{1}/points", new { points = 5, delivery = Guid.NewGuid().ToString("N") });
        await Call("POST", "/api/league/clubs/{1}/chat", new { message = "Hello", delivery = Guid.NewGuid().ToString("N") });
        await Call("GET", "/api/word/libraries/{0}");
        await Call("PUT", "/api/words/forests/{0}", new { level = Forest(player), acorns = 5000 });
        await Call("GET", $"/api/words/forests/raid/pool?forest_id={user}&base_level={Forest(player)}");
        await Call("GET", $"/api/words/forests/attack/pool?forest_id={user}&base_level={Forest(player)}");

        // The path's {0} becomes the user and {1} the club, but the time is filed under the
        // unfilled path without its query, so that calls of different players count as one kind.
        // An answer without success throws and ends the trial, lest a quick refusal pass for a
        // quick answer.
        async Task<JsonElement> Call(string method, string path, object? body = null, string? kind = null)
        {
            var start = Stopwatch.GetTimestamp();
            using var request = new HttpRequestMessage(new(method), string.Format(path, user, club)) { Content = body == null ? null : JsonContent.Create(body) };
            using var response = await client.SendAsync(request);
            var answer = await response.Content.ReadAsByteArrayAsync();
            var took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            var result = JsonElement.Parse(answer);
            if (!result.GetProperty("success").GetBoolean())
                throw new InvalidOperationException($"{method} {path}: {result}");
            var name = $"{method} {(kind ?? path).Split('?')[0]} {when}";
            if (!times.TryGetValue(name, out var known))
                times[name] = known = [];
            known.Add(took);
            return result;
        }
    }

    /// <summary>
    /// Of 300 times this takes the 151st in order. The list must not be empty.
    /// </summary>
    static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);

    /// <summary>Most players are in one of the first.</summary>
    static int Forest(int player) => 2 + player % 8;

    static string Secret(int player) => $"{player:00000000}{new string('s', 40)}";

    /// <summary>Writes the players down, as if they had come one by one.</summary>
    async Task Fill()
    {
        // Started and stopped at once, only to have the server create the database and its tables.
        await (await GameServer.Start(new() { Data = data, Port = 0, IsLocal = true, Clock = clock })).DisposeAsync();
        // The server would take the players for damage.
        File.Delete(Path.Combine(data, "players.sums"));
        // A pooled connection would keep the file open after it is disposed, when the next server
        // needs it.
        await using var connection = new SqliteConnection($"Data Source={Path.Combine(data, "players.db")};Pooling=False");
        await connection.OpenAsync();
        // One transaction for some 250,000 inserts; committing each by itself would take far
        // longer.
        await using var transaction = (SqliteTransaction)await connection.BeginTransactionAsync();
        var record = JsonSerializer.Serialize(Enumerable.Range(0, 150).ToDictionary(i => $"value_{i}", i => "12345678901234567890"));
        // Whole weeks since a Monday: 208 here, with 209 beginning an hour later. The run below
        // counts from a Wednesday at ten and gives 209, begun 26 hours before the race's moment.
        var season = (int)((before - new DateTimeOffset(2023, 1, 2, 0, 0, 0, TimeSpan.Zero)) / TimeSpan.FromDays(7));
        var run = (int)((race - new DateTimeOffset(2023, 1, 4, 10, 0, 0, TimeSpan.Zero)) / TimeSpan.FromDays(7));
        // Club 47 gets tier 4 and band 4; club 230 gets tier 1 again, but band 16.
        for (var club = 1; club <= players / PlayersInClub; club++)
            Do("insert into clubs (id, name, motto, avatar, is_private, requirement, is_own, tier, band, room, season, points) values ($0, $1, 'Hello', 1, 0, 0, 0, $2, $3, 20, $4, $5)",
                club, $"Club {club}", 1 + club / 15 % 15, 1 + club / 15, season, random.Next(5000));
        for (var player = 0; player < players; player++)
        {
            // Only the hash of the secret is stored, while Play sends the secret itself.
            Do("insert into users (id, secret, support, title, created, seen, level, record) values ($0, $1, $2, 'Tandrel', $3, $3, 200, $4)",
                player + 1, SHA256.HashData(Encoding.UTF8.GetBytes(Secret(player))), $"{player:00-00-00}", before.ToUnixTimeSeconds(), record);
            Do("insert into club_members (user, club, role, name, level, seen, season, points) values ($0, $1, $2, $3, 200, $4, $5, $6)",
                player + 1, player / PlayersInClub + 1, player % PlayersInClub == 0 ? 2 : 0, $"Player {player}", before.ToUnixTimeSeconds(), season, random.Next(500));
            // Must come right after the insert into club_members, whose new row
            // last_insert_rowid() refers to.
            Do("insert into club_requests (member, club, is_invitation, at) values (last_insert_rowid(), $0, $1, $2)", random.Next(players / PlayersInClub) + 1, player % 5 > 0, before.ToUnixTimeSeconds());
            Do("insert into leaderboard (user, run, apples) values ($0, $1, $2)", player + 1, run, random.Next(3000));
            Do("insert into forests (user, level, acorns, trees, seen) values ($0, $1, 5000, '11111111110000000000', $2)", player + 1, Forest(player), before.ToUnixTimeSeconds());
            // Offers the forests of up to 20 users just before this one: user 4 gets 3, 2 and 1,
            // and user 1 gets none.
            for (var offer = 1; offer <= Math.Min(player, 20); offer++)
                Do("insert into forest_offers (user, forest, at) values ($0, $1, $2)", player + 1, player + 1 - offer, before.ToUnixTimeSeconds());
        }
        await transaction.CommitAsync();

        void Do(string statement, params object[] values)
        {
            using var command = connection.CreateCommand();
            command.CommandText = statement;
            // Values are bound by position, the first as $0, and a statement may use one twice, as
            // the users' $3.
            foreach (var (index, value) in values.Index())
                command.Parameters.AddWithValue($"${index}", value);
            command.ExecuteNonQuery();
        }
    }

    public void Dispose() => Folders.Delete(data);
}
