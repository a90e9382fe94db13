/*
 * Puts load on the game server with players who share clubs. The first 20 players found one club
 * each, and the others wait for theirs and join it. Each player's preparation ends by returning a
 * function that sends the next request of a fixed round, and Servers.Repeat gets that function.
 * The rate, failures and slowest answer of it all become the rows.
 */
using System.Text.Json;

namespace Benchmark;

/// <summary>Members of clubs who chat, win points and look at each other without a pause.</summary>
static class ClubServer
{
    const int Members = 200, Clubs = 20;
    const string Path = "/api/league/clubs/";

    public static IEnumerable<Row> Measure()
    {
        var load = Servers.Load(Play);
        yield return new($"{Members} members of {Clubs} clubs at the game server", load.Rate, "/s");
        yield return new("Failed requests", load.Failed, "", 0);
        yield return new("Slowest answer", load.Slowest, "s", 1);
    }

    static async Task<ServerLoad> Play(HttpClient client)
    {
        // One promise for each club, kept by its founder with the id that the server gave. Player
        // 47 waits for clubs[7], which player 7 founds, so the founders must not have to wait
        // until the others are ready.
        var clubs = Enumerable.Range(0, Clubs).Select(_ => new TaskCompletionSource<long>()).ToArray();
        return await Servers.Repeat(Members, async player =>
        {
            var secret = Servers.SecretOf(player);
            await Servers.Introduce(client, secret);
            var founded = clubs[player % Clubs];
            if (player < Clubs)
                founded.SetResult(Id(await Ask(HttpMethod.Post, Path, $$"""{"guild":{"vip_req":0,"name":"Club {{player}}"} }"""), "guild"));
            var club = await founded.Task;
            if (player >= Clubs)
                await Ask(HttpMethod.Post, $"{Path}{club}/join", "{}");
            // Asked for only after founding or joining, so that the answer holds the membership
            // under "myself".
            var membership = Id(await Ask(HttpMethod.Get, Path, ""), "myself");
            await Ask(HttpMethod.Put, $"/api/league/memberships/{membership}", $$"""{"name":"Player {{player}}","avatar":1,"level":150,"golden_currency":10}""");
            // As a game does that has the clubs open, only without waiting.
            var requests = new (HttpMethod Method, string Path, string Body)[]
            {
                (HttpMethod.Get, Path, ""), (HttpMethod.Get, $"{Path}{club}", ""), (HttpMethod.Get, $"{Path}{club}/ranks", ""), (HttpMethod.Get, $"{Path}{club}/chat?count=0", ""),
                (HttpMethod.Post, $"{Path}{club}/chat", """{"message":"Hello, everybody!","delivery":"%"}"""), (HttpMethod.Post, $"{Path}{club}/points", """{"points":3,"delivery":"%"}"""),
                (HttpMethod.Get, "/api/game_events", ""),
            };
            // Lets neighbours start with different requests: player 9 begins with number 9 % 7 =
            // 2, the ranks.
            var next = player;
            return () =>
            {
                var (method, path, body) = requests[next++ % requests.Length];
                // next has already moved on, so a player's deliveries differ from each other:
                // player 4 first sends a chat message marked 5 and a round later one marked 12.
                return Ask(method, path, body.Replace("%", $"{next}"));
            };

            Task<string?> Ask(HttpMethod method, string path, string body) => Servers.Send(client, method, path, body, secret);
        });
    }

    /// <summary>
    /// Throws if there is no answer or it lacks the property, so a failed preparation doesn't go on
    /// with a wrong id.
    /// </summary>
    static long Id(string? answer, string of) => JsonDocument.Parse(answer!).RootElement.GetProperty(of).GetProperty("id").GetInt64();
}
