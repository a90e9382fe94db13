namespace Server.Tests;

/// <summary>Whatever happens to the server's files, it comes back by itself with what the last copy had.</summary>
public sealed class SpoiledDataTests
{
    const int Players = 40, CopiedLevel = 10, LastLevel = 20;

    [Theory]
    [InlineData("players.db", 40)]
    [InlineData("players.db-wal", 15)]
    [InlineData("players.sums", 10)]
    [InlineData("players.db-shm", 5)]
    [InlineData("players.lock", 2)]
    public async Task Any_part_of_a_file_can_be_spoiled(string file, int times)
    {
        using var good = new TemporaryFolder();
        var secrets = await Play(good.Path);
        Assert.True(File.Exists(Path.Combine(good.Path, file)));
        var random = new Random(7);
        for (var time = 0; time < times; time++)
        {
            using var folder = new TemporaryFolder();
            foreach (var one in Directory.GetFiles(good.Path, "*", SearchOption.AllDirectories))
            {
                var place = folder.Path + one[good.Path.Length..];
                Directory.CreateDirectory(Path.GetDirectoryName(place)!);
                File.Copy(one, place, overwrite: true);
            }
            var how = Spoil(Path.Combine(folder.Path, file), random);
            await using var server = await GameServer.Start(new() { Data = folder.Path, Port = 0 });
            for (var player = 0; player < Players; player++)
            {
                using var installation = new Installation(server.Url, secret: secrets[player]);
                var user = (await installation.Must("POST", "/api/users")).GetProperty("user");
                Assert.True(user.GetProperty("id").GetString() == $"{player + 1}", how);
                // The server gives back what is further on than this.
                var known = await installation.Must("PUT", $"/api/users/{player + 1}", new { user = new { level = CopiedLevel - 1, total_purchase = 0 } });
                Assert.True(known.GetProperty("user").GetProperty("level").GetInt32() >= CopiedLevel, how);
            }
        }
    }

    [Fact]
    public async Task It_mends_itself_while_it_runs()
    {
        using var folder = new TemporaryFolder();
        var secrets = await Play(folder.Path);
        await using var server = await GameServer.Start(new() { Data = folder.Path, Port = 0 });
        await using (var file = new FileStream(Path.Combine(folder.Path, "players.db"), FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
        {
            file.Position = file.Length / 4;
            file.Write(Enumerable.Repeat((byte)0xAB, (int)(file.Length / 2)).ToArray());
        }
        var failures = 0;
        for (var player = 0; player < Players; player++)
        {
            using var installation = new Installation(server.Url, secret: secrets[player]);
            try
            {
                await installation.Must("GET", $"/api/word/libraries/{player + 1}");
                await installation.Must("PUT", $"/api/users/{player + 1}", new { user = new { level = LastLevel + 1, total_purchase = 0 } });
            }
            catch (HttpRequestException)
            {
                failures++;
                player--;
            }
            Assert.InRange(failures, 0, 2);
        }
        Assert.Equal(1, failures);
    }

    /// <summary>One day's progress is in the copy, and the next day's partly still in the log when the server is killed.</summary>
    static async Task<string[]> Play(string data)
    {
        var secrets = Enumerable.Range(0, Players).Select(player => $"{player:00}{new string('s', 40)}").ToArray();
        using (var first = new ServerProcess(data))
            await Reach(first.Url, CopiedLevel);
        foreach (var copy in Directory.GetDirectories(Path.Combine(data, "copies")))
            Directory.Delete(copy, recursive: true);
        // The copy is made at the start.
        using (var second = new ServerProcess(data))
        {
            await Reach(second.Url, CopiedLevel);
            for (var wait = 0; wait < 100 && !Directory.Exists(Path.Combine(data, "copies", $"{DateTime.UtcNow:yyyy-MM-dd}")); wait++)
                await Task.Delay(100);
            await Reach(second.Url, LastLevel);
            second.Kill();
        }
        return secrets;

        async Task Reach(string server, int level)
        {
            foreach (var (player, secret) in secrets.Index())
            {
                using var installation = new Installation(server, secret: secret);
                await installation.Must("POST", "/api/users");
                await installation.Must("PUT", $"/api/users/{player + 1}", new { user = new { level, total_purchase = 0, name = new string('x', 2000) } });
            }
        }
    }

    static string Spoil(string file, Random random)
    {
        var bytes = File.ReadAllBytes(file);
        if (bytes.Length == 0 || random.Next(8) == 0)
        {
            File.WriteAllBytes(file, bytes[..random.Next(bytes.Length + 1)]);
            return $"{Path.GetFileName(file)} cut short";
        }
        var at = random.Next(bytes.Length);
        var length = random.Next(2) == 0 ? 1 : Math.Min(random.Next(5000), bytes.Length - at);
        for (var i = at; i < at + length; i++)
            bytes[i] ^= (byte)random.Next(1, 256);
        File.WriteAllBytes(file, bytes);
        return $"{length} bytes of {Path.GetFileName(file)} from {at} on";
    }
}
