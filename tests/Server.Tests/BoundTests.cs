/*
 * Starts a real server on a folder of its own for each test and lets installations call it over
 * HTTP, with more calls, members or friends than honest play needs. The tests then look at what is
 * left for the others: whether their calls succeed, their chat stands and the server answers or
 * ends in time. Must insists on success, while Send hands back refusals as well, so Send is used
 * where some calls are meant to be turned down.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>What one player can do to a server that others play on.</summary>
public sealed class BoundTests : IAsyncLifetime
{
    readonly TemporaryFolder folder = new();
    /// <summary>
    /// Set by InitializeAsync, which xUnit awaits before each test on a new instance of the class,
    /// so no test meets another's data.
    /// </summary>
    GameServer server = null!;

    public async Task InitializeAsync() => server = await GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true });

    Task<Installation> Enter(string? address = null) => new Installation(server.Url, address).Enter();

    [Fact]
    public async Task Nobody_fills_the_server_or_calls_without_a_pause()
    {
        using var greedy = await Enter();
        using var other = await Enter();
        // The same 1000 names go into each call, so a call that is let through is a big one.
        var books = Enumerable.Range(0, 1000).Select(i => $"book {i}").ToArray();
        var answers = new List<string>();
        for (var call = 0; call < 400; call++)
        {
            var answer = await greedy.Send("POST", $"/api/word/libraries/{greedy.Id}/skus", new { source = "purchased", skus = books });
            answers.Add(answer.TryGetProperty("errors", out var errors) ? errors[0].GetString()! : "done");
        }
        // Exactly 5 of the 400 calls pass; the other 395 must carry an error, and at least one of
        // these is about the number of calls.
        Assert.Equal(5, answers.Count(answer => answer == "done"));
        Assert.Contains("Too many calls", answers);
        // The limit must not spill over to another player who comes from the same computer.
        await other.Must("POST", $"/api/word/libraries/{other.Id}/skus", new { source = "purchased", skus = books });
    }

    [Fact]
    public async Task A_new_member_cant_wipe_a_clubs_chat()
    {
        using var leader = await Enter();
        using var vandal = await Enter();
        var club = (await leader.Must("POST", "/api/league/clubs", new { guild = new { name = "Owls", vip_req = 0 } })).GetProperty("guild").GetProperty("id").GetInt64();
        await leader.Must("POST", $"/api/league/clubs/{club}/chat", new { message = "Remember this", delivery = "1" });
        await vandal.Must("POST", $"/api/league/clubs/{club}/join");
        // Each message has a delivery of its own, so none passes as a repeat. The one with i = 1
        // shares "1" with the leader's and must succeed all the same.
        for (var i = 0; i < 110; i++)
            await vandal.Must("POST", $"/api/league/clubs/{club}/chat", new { message = $"Spam {i}", delivery = $"{i}" });
        var membership = (await vandal.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
        // The membership's number is read once, before the loop, so each round also relies on its
        // staying the same through leaving and joining.
        for (var i = 0; i < 60; i++)
        {
            await vandal.Must("DELETE", $"/api/league/clubs/{club}/members?membership_id_to_remove={membership}");
            await vandal.Must("POST", $"/api/league/clubs/{club}/join");
        }
        Assert.Contains("Remember this", (await leader.Must("GET", $"/api/league/clubs/{club}/chat?count=0")).ToString());
    }

    [Fact]
    public async Task Made_up_friends_accept_no_invitation()
    {
        using var inviter = await Enter();
        var code = (await inviter.Must("GET", $"/api/recruits?id={inviter.Id}")).GetProperty("profile").GetProperty("m_id").GetInt32();
        var accepted = 0;
        for (var i = 0; i < 120; i++)
        {
            using var friend = await Enter($"10.0.0.{i / 2 % 15}");
            accepted += (await friend.Send("POST", "/api/recruits", new { id = friend.Id, amb_code = code })).GetProperty("success").GetBoolean() ? 1 : 0;
        }
        Assert.Equal(20, accepted);
    }

    [Fact]
    public async Task A_call_whose_data_cant_be_written_is_answered()
    {
        using var player = await Enter();
        await using var other = new SqliteConnection($"Data Source={Path.Combine(folder.Path, "players.db")};Pooling=False");
        await other.OpenAsync();
        // Not deferred, so it takes SQLite's write lock at once and holds it until the block ends,
        // where it is rolled back.
        await using (var holding = other.BeginTransaction(deferred: false))
        {
            var start = Stopwatch.GetTimestamp();
            await Assert.ThrowsAsync<HttpRequestException>(() => player.Send("GET", "/api/game_events"));
            Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0, 9);
        }
        await player.Must("GET", "/api/game_events");
    }

    [Fact]
    public async Task A_game_that_stops_in_the_middle_of_a_call_doesnt_hold_up_the_end()
    {
        var address = new Uri(server.Url);
        using var caller = new TcpClient(address.Host, address.Port);
        // It announces 100 bytes and sends one, so the server is left waiting for the other 99.
        await caller.GetStream().WriteAsync(Encoding.ASCII.GetBytes("POST /api/users HTTP/1.1\r\nHost: x\r\nContent-Length: 100\r\n\r\n{"));
        await Task.Delay(100);
        var start = Stopwatch.GetTimestamp();
        // DisposeAsync below ends the same server again, so ending it twice must do no harm.
        await server.DisposeAsync();
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0, 6);
    }

    public async Task DisposeAsync()
    {
        await server.DisposeAsync();
        folder.Dispose();
    }
}
