/*
 * Lets three installations call a server over HTTP: one makes a challenge and the two others play
 * it. Make must run first in a test that uses them, since it also enters all three. Decided reads
 * what the maker is still to be told, which is how the tests see each step's effect.
 */
using System.Text.Json;

namespace Server.Tests;

/// <summary>The first friend who plays a challenge decides it, and its maker is told until the game has heard it.</summary>
public sealed class ChallengeTests : IAsyncLifetime
{
    readonly TemporaryFolder folder = new();
    GameServer server = null!;
    Installation maker = null!, friend = null!, other = null!;

    public async Task InitializeAsync()
    {
        server = await GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true });
        (maker, friend, other) = (new(server.Url), new(server.Url), new(server.Url));
    }

    async Task<string> Make()
    {
        foreach (var one in new[] { maker, friend, other })
            await one.Enter();
        return (await maker.Must("POST", "/api/challenges", new { level_data = "{}", score = 2.5 })).GetProperty("unique_id").GetString()!;
    }

    async Task<JsonElement[]> Decided() => [.. (await maker.Must("GET", "/api/challenges")).GetProperty("unrewarded_challenges").EnumerateArray()];

    /// <summary>
    /// The challenge stands at 2.5 and the higher score wins: against 2.4 or 0 the maker wins,
    /// against 2.6 the friend does.
    /// </summary>
    [Theory]
    [InlineData(2.4, true)]
    [InlineData(2.6, false)]
    [InlineData(0, true)]
    public async Task The_first_friend_decides(double score, bool makerWins)
    {
        var id = await Make();
        // The maker's own try at the challenge must not decide it.
        await maker.Send("PUT", $"/api/challenges/{id}", new { score = 0 });
        Assert.Empty(await Decided());
        await friend.Must("PUT", $"/api/challenges/{id}", new { score });
        // This score would turn the result round if a second friend still counted: 9 beats the
        // maker's 2.5, 0 loses to it.
        await other.Send("PUT", $"/api/challenges/{id}", new { score = makerWins ? 9 : 0 });

        var result = Assert.Single(await Decided());
        Assert.Equal((id, makerWins, friend.Support), (result.GetProperty("unique_id").GetString(), result.GetProperty("is_winner").GetBoolean(), result.GetProperty("challenged_support").GetString()));
        // Only the maker can confirm having heard it; the friend's word leaves the result on the
        // list.
        await friend.Send("PUT", $"/api/challenges/{id}", new { rewarded = true });
        Assert.Single(await Decided());
        await maker.Must("PUT", $"/api/challenges/{id}", new { rewarded = true });
        Assert.Empty(await Decided());
    }

    [Fact]
    public async Task The_page_of_a_link_names_the_command_and_nothing_else()
    {
        using var browser = new HttpClient();
        // The quote, the semicolon and the angle brackets must reach the page still
        // percent-encoded, so that they stay part of the link and don't become markup.
        var page = await browser.GetStringAsync($"{server.Url}/challenge?g=" + Uri.EscapeDataString("e30=' ; rm <b>"));
        Assert.Contains("orlinde://e30%3D%27%20%3B%20rm%20%3Cb%3E", page);
    }

    public async Task DisposeAsync()
    {
        foreach (var one in new[] { maker, friend, other })
            one.Dispose();
        await server.DisposeAsync();
        folder.Dispose();
    }
}
