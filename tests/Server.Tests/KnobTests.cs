/*
 * Checks the settings from two sides. The first test writes knobs.json into a server's data folder
 * and reads the result back through a player's answer. The second builds the knobs directly, hands
 * them to the game's category packs, and moves the clock that both share.
 */
namespace Server.Tests;

/// <summary>The settings that games take from their server.</summary>
public sealed class KnobTests : ServerWorld
{
    [Fact]
    public async Task A_mistake_in_the_settings_is_told_and_the_last_good_ones_count()
    {
        using var folder = new TemporaryFolder();
        var file = Path.Combine(folder.Path, "knobs.json");
        var options = new ServerOptions { Data = folder.Path, Port = 0, IsLocal = true };
        // In turn a good text with a trailing comma, one that lacks a colon on its second line,
        // one that is no object, and an empty one. Each round starts a new server on the same
        // folder, so the 50 must outlive the server that read it.
        foreach (var text in new[] { "{ \"all\": { \"word_gameplay\": { \"hint_cost\": 50 } }, }", "{ \"all\":\n{ \"word_gameplay\": { \"hint_cost\" 60 } } }", "[1]", "" })
        {
            await File.WriteAllTextAsync(file, text);
            await using var server = await GameServer.Start(options);
            using var player = await new Installation(server.Url).Enter();
            var answer = await player.Must("PUT", $"/api/users/{player.Id}", new { user = new { level = 1 } });
            Assert.Equal(50, answer.GetProperty("data").GetProperty("knobs").GetProperty("word_gameplay").GetProperty("hint_cost").GetInt32());
            var isTold = answer.GetProperty("user").TryGetProperty("notices", out var notices);
            Assert.Equal(text.Contains("60"), isTold && notices[0].GetProperty("msg").GetString()!.Contains($"{file}, line 2: "));
        }
    }

    [Theory]
    [InlineData("2031-02-14", "VALENTINE'S DAY")]
    [InlineData("2031-10-31", "HALLOWEEN")]
    [InlineData("2031-12-24", "CHRISTMAS")]
    [InlineData("2032-01-20", "WINTER")]
    public void Seasonal_packs_come_in_their_season_every_year(string day, string title)
    {
        Clock.Time = DateTimeOffset.Parse($"{day}T12:00Z");
        DateTimeCheat.Device = Clock;
        var knobs = new Knobs(new() { Data = Data, Clock = Clock }).For("Tandrel").GetProperty("word_gameplay");
        CategoryPackData.LimitPacks(Json.Read(knobs.GetProperty("cat").GetProperty("ltc").GetRawText()));
        var offered = CategoryPackData.packList.FindAll(pack => pack.IsTimeLimited && pack.IsAvailable);
        Assert.Contains(offered, pack => pack.FullTitle.StartsWith(title, StringComparison.Ordinal));
        // The upper bound catches packs that are offered outside their season.
        Assert.InRange(offered.Count, 1, 3);
    }
}
