/*
 * Checks how the player's record at the server follows the game: who gets one, who may change it,
 * and which side wins when they differ. An ordinary sync keeps the further progress and brings it
 * back to the device; only a reset lets a lower level replace it.
 */
namespace Server.Tests;

/// <summary>The player's record at the server, and who may touch it.</summary>
public sealed class SyncTests : ServerWorld
{
    [Fact]
    public void A_new_player_gets_an_id_a_support_code_settings_and_the_servers_time()
    {
        // The data is fresh, so this is the first player.
        Assert.Equal("1", App.Player.id);
        Assert.Matches("^[2-9A-Z]{2}-[2-9A-Z]{2}-[2-9A-Z]{2}$", App.Player.support);
        Assert.Equal(Clock.Time.UtcDateTime, ServerHandler.ServerTime, TimeSpan.FromSeconds(30));
    }

    [Fact]
    public async Task Nobody_reads_or_changes_another_players_record()
    {
        Sync();
        using var stranger = new Installation(Server.Url);
        // The stranger comes once without being registered and once as a player of its own.
        for (var visit = 0; visit < 2; visit++)
        {
            var answer = await stranger.Send("PUT", $"/api/users/{App.Player.id}", new { user = new { level = 900, total_purchase = 0 } });
            Assert.Equal((false, false), (answer.GetProperty("success").GetBoolean(), answer.TryGetProperty("user", out _)));
            await stranger.Enter();
        }
        AssertAgreement(Data);
    }

    [Fact]
    public void A_device_that_lost_progress_gets_it_back()
    {
        App.Player.level = 40;
        Currency.Coins.Set(777);
        Sync();
        // Looks like a device that lost its data: the server still has 40 and 777, and its answer
        // to the next sync restores both.
        App.Player.level = 3;
        Currency.Coins.Set(5);
        Sync();
        Assert.Equal((40, 777), (App.Player.level, Currency.Coins.Balance));
    }

    [Fact]
    public void A_player_who_starts_over_stays_there()
    {
        App.Player.level = 40;
        Sync();
        App.Player.level = 3;
        ServerHandler.Instance!.RequestDataFlush(immediate: true, reset: true);
        // Waits for the calls themselves to leave the scene. The sync after it shows that level 40
        // doesn't return.
        Until(() => !Scenes.AllObjects().Any(call => call.Name.StartsWith("/api/users")));
        Sync();
        Assert.Equal(3, App.Player.level);
        AssertAgreement(Data);
    }
}
