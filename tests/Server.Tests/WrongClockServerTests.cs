/*
 * Lets a server run 400 days ahead while a player uses a club and asks for login mails, sets the
 * clock back and repeats the same actions, which must not be held up by the later dates. One case
 * keeps the server running, the other restarts it on the same folder, so both what it remembers
 * and what it reads back are tried. Finally a week passes, and a new season result must reach a
 * player who has already taken one from the time ahead.
 */
namespace Server.Tests;

/// <summary>The server's clock was ahead for a while, or that of the computer it was started on.</summary>
public sealed class WrongClockServerTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Nothing_waits_for_the_date_that_it_showed(bool restart)
    {
        using var folder = new TemporaryFolder();
        // The test keeps this object and the options share it, so moving Time also moves the time
        // of a restarted server.
        var clock = new Game.Tests.MovableClock { Time = new(2031, 3, 4, 12, 0, 0, TimeSpan.Zero) };
        var options = new ServerOptions { Data = folder.Path, Port = 0, IsLocal = true, Clock = clock };
        var server = await GameServer.Start(options);
        try
        {
            using var anna = await new Installation(server.Url).Enter();
            using var ben = await new Installation(server.Url, "10.0.0.1").Enter();
            var club = (await anna.Must("POST", "/api/league/clubs", new { guild = new { name = "Owls", vip_req = 0 } })).GetProperty("guild").GetProperty("id").GetInt64();
            await ben.Must("POST", $"/api/league/clubs/{club}/join");

            // From 4 March 2031 to 7 April 2032; what follows, up to the step back, happens at
            // that date.
            clock.Time += TimeSpan.FromDays(400);
            await anna.Must("POST", $"/api/league/clubs/{club}/coins", new { coins = 50 });
            await anna.Must("POST", $"/api/league/clubs/{club}/points", new { points = 10, delivery = "1" });
            var ahead = await Result(anna);
            await Take(anna, ahead);
            for (var mail = 0; mail < 5; mail++)
                await anna.Must("POST", $"/api/imports/{anna.Id}/login", new { email = "anna@example.org" });

            // Five mails were asked for at the later date; the one after this step must still go
            // through.
            clock.Time -= TimeSpan.FromDays(400);
            if (restart)
            {
                // The old server is closed before the new one opens the same folder.
                await server.DisposeAsync();
                server = await GameServer.Start(options);
            }
            // Port 0 lets a restarted server listen elsewhere, so this takes the current address,
            // and the secret makes it Anna again.
            using var again = new Installation(server.Url, secret: anna.Secret);
            await again.Must("POST", $"/api/league/clubs/{club}/coins", new { coins = 50 });
            Assert.Equal(25, (await again.Must("POST", $"/api/league/clubs/{club}/points", new { points = 10, delivery = "2" })).GetProperty("reward").GetInt32());
            await again.Must("POST", $"/api/imports/{anna.Id}/login", new { email = "anna@example.org" });

            clock.Time += TimeSpan.FromDays(7);
            var result = await Result(again);
            // It is now 11 March 2031, long before the date shown earlier, yet the season number
            // must be above the one taken then, or a game would ignore the result.
            Assert.True(result.GetProperty("last_rank").GetInt32() > 0 && result.GetProperty("season").GetInt32() > ahead.GetProperty("season").GetInt32());
        }
        finally
        {
            await server.DisposeAsync();
        }

        static async Task<System.Text.Json.JsonElement> Result(Installation player) => (await player.Must("GET", "/api/league/clubs")).GetProperty("season_rewards");

        // As a game does: it takes only results with a higher number from then on.
        static async Task Take(Installation player, System.Text.Json.JsonElement result)
        {
            var membership = (await player.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
            await player.Must("PUT", $"/api/league/memberships/{membership}", new { name = "Anna", avatar = 1, level = 5, golden_currency = 0, season_taken = result.GetProperty("season").GetInt32() });
        }
    }
}
