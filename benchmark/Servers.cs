/*
 * Measures how many requests a second a server answers while many players write at once. Measure
 * starts a fresh server for each round through Load, which hands a client to Play; Play prepares
 * the players, and Repeat keeps them asking and counts. Repeat, Introduce and Send know nothing of
 * which server is asked, so other measures can use them with requests of their own.
 */
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;

namespace Benchmark;

/// <summary>Many players who all send their records again and again, to the game server and to a bare one.</summary>
static class Servers
{
    const int Players = 1000, WarmUpSeconds = 3, Seconds = 10, Rounds = 3;

    public static IEnumerable<Row> Measure()
    {
        var (ours, bare, failed, slowest) = (new List<double>(), new List<double>(), 0, 0.0);
        for (var round = 0; round < Rounds; round++)
        {
            // Both servers take their turn in each round, so that a slow spell of the computer is
            // less likely to weigh on one alone.
            var plain = Load(StartedServer.Bare, client => Play(client, knowsPlayers: false));
            var game = Load(client => Play(client, knowsPlayers: true));
            bare.Add(plain.Rate);
            ours.Add(game.Rate);
            // Rates go through a median, but failures add up and the slowest answer is kept over
            // all rounds, so a single bad round shows.
            failed += game.Failed;
            slowest = Math.Max(slowest, game.Slowest);
        }
        yield return new($"A bare API with one write for each request, {Players} players", Row.Median(bare), "/s");
        yield return new($"The game server, {Players} players in step", Row.Median(ours), "/s");
        // At 9000 bare and 6000 own answers a second this is 1.5, within the limit of 2.
        yield return new("Bare rate by the game server's", Row.Median(bare) / Row.Median(ours), "", 2);
        yield return new("Failed requests", failed, "", 0);
        yield return new("Slowest answer", slowest, "s", 10);
    }

    /// <summary>What comes of it when all these players are at the game server.</summary>
    public static ServerLoad Load(Func<HttpClient, Task<ServerLoad>> play) => Load(StartedServer.Game, play);

    static ServerLoad Load(Func<StartedServer> start, Func<HttpClient, Task<ServerLoad>> play)
    {
        using var server = start();
        // Allows each player a connection, so that requests don't queue up within the client.
        using var client = new HttpClient(new SocketsHttpHandler { MaxConnectionsPerServer = Players }) { BaseAddress = new(server.Url) };
        // Blocks until the load is over; only then do the client and, after it, the server go.
        return play(client).Result;
    }

    static Task<ServerLoad> Play(HttpClient client, bool knowsPlayers) => Repeat(Players, async player =>
    {
        var secret = SecretOf(player);
        // The game server gives out the id that its path needs; the bare one is simply sent the
        // player's number.
        var id = knowsPlayers ? await Introduce(client, secret) : player.ToString();
        var level = 0;
        // The level lives on between calls, so each request of a player carries a new record.
        return () => Send(client, HttpMethod.Put, "/api/users/" + id, Record(++level), secret);
    });

    /// <summary>Each player asks again as soon as the answer is there.</summary>
    /// <param name="begin">Gives the player's next request. An answer without success is a failure.</param>
    public static async Task<ServerLoad> Repeat(int players, Func<int, Task<Func<Task<string?>>>> begin)
    {
        var (answered, failed, slowest) = (0, 0, 0.0);
        // All players are ready before the clock starts, so introductions don't count in the rate.
        var requests = await Task.WhenAll(Enumerable.Range(0, players).Select(begin));
        var start = Stopwatch.StartNew();
        await Task.WhenAll(requests.Select(request => Task.Run(async () =>
        {
            while (start.Elapsed.TotalSeconds < WarmUpSeconds + Seconds)
            {
                var asked = Stopwatch.GetTimestamp();
                var isFine = await request() is { } answer && answer.StartsWith("{\"success\":true");
                // Goes by when the answer came: one asked for at 2.9 s and answered at 3.1 s
                // counts, with its whole wait.
                if (start.Elapsed.TotalSeconds < WarmUpSeconds)
                    continue;
                // Many players count at once, hence the interlocked step on whichever counter the
                // answer belongs to.
                Interlocked.Increment(ref isFine ? ref answered : ref failed);
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(asked).TotalSeconds);
            }
        })));
        // Requests under way at the end are still awaited and counted, so the real time divides:
        // 51000 answers in 13.2 s are 51000 / 10.2 = 5000 a second.
        return new(answered / (start.Elapsed.TotalSeconds - WarmUpSeconds), failed, slowest);
    }

    /// <summary>
    /// The number padded to 64 digits: different for each player, and the same again whenever that
    /// player asks.
    /// </summary>
    public static AuthenticationHeaderValue SecretOf(int player) => new("Bearer", $"{player:D64}");

    public static async Task<string> Introduce(HttpClient client, AuthenticationHeaderValue secret)
    {
        // A null answer throws here, which ends the whole measurement before its clock has
        // started.
        var answer = JsonDocument.Parse((await Send(client, HttpMethod.Post, "/api/users", "{}", secret))!);
        return answer.RootElement.GetProperty("user").GetProperty("id").GetString()!;
    }

    /// <summary>Null when no good answer came.</summary>
    public static async Task<string?> Send(HttpClient client, HttpMethod method, string path, string body, AuthenticationHeaderValue secret)
    {
        using var request = new HttpRequestMessage(method, path) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        request.Headers.Authorization = secret;
        request.Headers.UserAgent.ParseAdd("Tandrel/1.0");
        try
        {
            using var answer = await client.SendAsync(request);
            // A refusal and a broken connection both become null, which Repeat counts as a failure
            // instead of stopping.
            return answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync() : null;
        }
        catch (HttpRequestException)
        {
            return null;
        }
    }

    /// <summary>As long as a game's own.</summary>
    static string Record(int level) =>
        $$"""{"versions":{"knobs":"1"},"user":{"level":"{{level}}","total_purchase":"0","credits":"{{500 + level}}",{{string.Join(',', Enumerable.Range(0, 70).Select(i => $"\"statistic_{i}\":\"{i * level}\""))}}},"ps_knobs":true}""";
}

/// <param name="Rate">Good answers a second.</param>
/// <param name="Slowest">The longest wait, in seconds.</param>
sealed record ServerLoad(double Rate, int Failed, double Slowest);
