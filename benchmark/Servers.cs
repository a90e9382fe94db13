using System.Diagnostics;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;

namespace Benchmark;

/// <summary>Many players who all send their records again and again, to the game server and to a bare one.</summary>
static class Servers
{
    const int Players = 1000, WarmUpSeconds = 3, Seconds = 10, Rounds = 3;

    static readonly string programs = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../.."));

    public static IEnumerable<Row> Measure()
    {
        var (ours, bare, failed, slowest) = (new List<double>(), new List<double>(), 0, 0.0);
        for (var round = 0; round < Rounds; round++)
        {
            var plain = Load("BareServer/release/BareServer.dll", folder => [folder], knowsPlayers: false);
            var game = Load("Server/ready/Server.dll", folder => ["--data", folder, "--port", "0", "--local", "--child"], knowsPlayers: true);
            bare.Add(plain.Rate);
            ours.Add(game.Rate);
            failed += game.Failed;
            slowest = Math.Max(slowest, game.Slowest);
        }
        yield return new($"A bare API with one write for each request, {Players} players", Row.Median(bare), "/s");
        yield return new($"The game server, {Players} players in step", Row.Median(ours), "/s");
        yield return new("Bare rate by the game server's", Row.Median(bare) / Row.Median(ours), "", 2);
        yield return new("Failed requests", failed, "", 0);
        yield return new("Slowest answer", slowest, "s", 10);
    }

    static (double Rate, int Failed, double Slowest) Load(string program, Func<string, string[]> arguments, bool knowsPlayers)
    {
        var folder = Directory.CreateTempSubdirectory("benchmark").FullName;
        using var process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(programs, program), .. arguments(folder)]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        var url = process.StandardOutput.ReadLine()!;
        using var client = new HttpClient(new SocketsHttpHandler { MaxConnectionsPerServer = Players }) { BaseAddress = new(url) };
        var result = Play(client, knowsPlayers).Result;
        process.StandardInput.Close();
        process.WaitForExit();
        Directory.Delete(folder, recursive: true);
        return result;
    }

    static async Task<(double, int, double)> Play(HttpClient client, bool knowsPlayers)
    {
        var (answered, failed, slowest) = (0, 0, 0.0);
        var begin = Stopwatch.StartNew();
        await Task.WhenAll(Enumerable.Range(0, Players).Select(player => Task.Run(async () =>
        {
            var secret = new AuthenticationHeaderValue("Bearer", $"{player:D64}");
            var id = knowsPlayers ? await Introduce(client, secret) : player.ToString();
            for (var level = 1; begin.Elapsed.TotalSeconds < WarmUpSeconds + Seconds; level++)
            {
                var asked = Stopwatch.GetTimestamp();
                var isFine = await Send(client, HttpMethod.Put, "/api/users/" + id, Record(level), secret) is { } answer && answer.StartsWith("{\"success\":true");
                if (begin.Elapsed.TotalSeconds < WarmUpSeconds)
                    continue;
                Interlocked.Increment(ref isFine ? ref answered : ref failed);
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(asked).TotalSeconds);
            }
        })));
        return (answered / (begin.Elapsed.TotalSeconds - WarmUpSeconds), failed, slowest);
    }

    static async Task<string> Introduce(HttpClient client, AuthenticationHeaderValue secret)
    {
        var answer = JsonDocument.Parse((await Send(client, HttpMethod.Post, "/api/users", "{}", secret))!);
        return answer.RootElement.GetProperty("user").GetProperty("id").GetString()!;
    }

    /// <summary>Null when no good answer came.</summary>
    static async Task<string?> Send(HttpClient client, HttpMethod method, string path, string body, AuthenticationHeaderValue secret)
    {
        using var request = new HttpRequestMessage(method, path) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        request.Headers.Authorization = secret;
        request.Headers.UserAgent.ParseAdd("Tandrel/1.0");
        try
        {
            using var answer = await client.SendAsync(request);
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
