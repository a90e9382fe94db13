/*
 * Damages the files of a server in many ways and checks that it recovers. A fixture has played
 * once and left a folder with a copy in it; each attempt clones that folder, spoils the clone and
 * opens the database on it twice. The fixture's folder is shared by the tests, so only clones may
 * be changed. Two more tests use running servers: one checks the lock that keeps other programs
 * from clearing the log, the other damages the data under a server that goes on answering.
 */
using System.Text;

namespace Server.Tests;

/// <summary>Whatever happens to the server's files, it comes back by itself with what the last copy had.</summary>
public sealed class SpoiledDataTests(PlayedServer played) : IClassFixture<PlayedServer>
{
    /// <summary>Another number tries it for longer.</summary>
    static readonly int Times = int.TryParse(Environment.GetEnvironmentVariable("SPOILS"), out var wanted) ? wanted : 15;

    /// <summary>
    /// Runs are shorter than this, as the upper bound of Next is excluded.
    /// </summary>
    const int Longest = 5000;

    [Theory]
    [InlineData("players.db")]
    [InlineData("players.db-wal")]
    [InlineData("players.sums")]
    [InlineData("players.db-shm")]
    [InlineData("players.lock")]
    public async Task Any_part_of_a_file_can_be_spoiled(string file)
    {
        var good = File.ReadAllBytes(Path.Combine(played.Data, file));
        for (var time = 0; time < Times; time++)
        {
            // Half of the runs are a single byte. The start may be the very end of the file and
            // the length may be 0, in which case nothing changes; that must work too.
            var (at, length) = (Random.Shared.Next(good.Length + 1), Random.Shared.Next(2) == 0 ? 1 : Random.Shared.Next(Longest));
            var bytes = good.ToArray();
            // A run is cut off at the end of the file: 300 bytes from 4000 on in a file of 4096
            // change only 96. The mask is 1 to 255 and never 0, so each byte in the run really
            // changes.
            foreach (ref var one in bytes.AsSpan(at, Math.Min(length, bytes.Length - at)))
                one ^= (byte)Random.Shared.Next(1, 256);
            await Try($"{length} bytes of {file} from {at} on", data => File.WriteAllBytes(Path.Combine(data, file), bytes));
        }
        await Try($"{file} cut short", data => File.WriteAllBytes(Path.Combine(data, file), good[..(good.Length / 2)]));
        await Try($"{file} emptied", data => File.WriteAllBytes(Path.Combine(data, file), []));
        await Try($"{file} missing", data => File.Delete(Path.Combine(data, file)));
        await Try($"a folder in place of {file}", data =>
        {
            File.Delete(Path.Combine(data, file));
            // With something inside, the folder can't be removed as an empty one.
            Directory.CreateDirectory(Path.Combine(data, file, "inside"));
        });
    }

    [Fact]
    public async Task Several_can_be_spoiled_at_once()
    {
        await Try("data and sums are missing", data =>
        {
            foreach (var file in new[] { "players.db", "players.sums", "players.db-wal", "players.db-shm" })
                File.Delete(Path.Combine(data, file));
        });
        await Try("all are empty", data =>
        {
            // Takes only the files directly in the folder. Those in copies stay whole, and
            // everything has to come from there.
            foreach (var file in Directory.GetFiles(data))
                File.WriteAllBytes(file, []);
        });
        await Try("files in place of folders", data =>
        {
            foreach (var folder in new[] { "copies", "mail", "content" }.Select(name => Path.Combine(data, name)))
            {
                // A file can't be written where a folder of that name exists.
                if (Directory.Exists(folder))
                    Directory.Delete(folder, recursive: true);
                File.WriteAllText(folder, "x");
            }
        });
        await Try("noise in the copy", data =>
        {
            // Here the data itself is whole, so a useless copy mustn't do it any harm.
            foreach (var file in Directory.GetFiles(Path.Combine(data, "copies"), "*", SearchOption.AllDirectories))
                File.WriteAllBytes(file, Encoding.ASCII.GetBytes("noise"));
        });
    }

    /// <summary>It starts, and everybody is there with what the copy had at least. What it then writes down is whole.</summary>
    async Task Try(string how, Action<string> spoil)
    {
        using var folder = new TemporaryFolder();
        foreach (var one in Directory.GetFiles(played.Data, "*", SearchOption.AllDirectories))
        {
            // The rest of the path starts with a separator, so it is appended as text.
            // Path.Combine would take it for an absolute path and drop the folder.
            var place = folder.Path + one[played.Data.Length..];
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            File.Copy(one, place, overwrite: true);
        }
        spoil(folder.Path);
        // The second start reads what the first one left behind, which shows that the repair was
        // written down and not only held in memory.
        for (var start = 0; start < 2; start++)
        {
            using var database = new Database(new() { Data = folder.Path });
            var levels = await database.Run(() => database.All($"select level from users order by id", row => row.Int(0)));
            // Nobody may be missing, but levels may be higher than in the copy, since less damage
            // lets more of the later play survive.
            Assert.True(levels.Count == PlayedServer.Players && levels.TrueForAll(level => level >= PlayedServer.CopiedLevel), $"{how}, start {start + 1}: {string.Join(' ', levels)}");
            Assert.True(await database.Run(() => database.First($"pragma integrity_check", row => row.Text(0))) == "ok", how);
        }
    }

    /// <summary>Other programs see by a lock that the server uses its data, also after it has copied it: otherwise the last of them to leave would clear its log away.</summary>
    [Fact]
    public async Task Who_looks_at_the_data_takes_nothing_away()
    {
        // The range of bytes in a database file that SQLite locks for its readers.
        const int FirstLocked = 0x4000_0002, Locked = 510;
        using var folder = new TemporaryFolder();
        using var server = new ServerProcess(folder.Path);
        using var player = await new Installation(server.Url).Enter();
        await PlayedServer.WaitForCopy(folder.Path);
        await using var data = new FileStream(Path.Combine(folder.Path, "players.db"), FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
        try
        {
            if (!OperatingSystem.IsMacOS())
                data.Lock(FirstLocked, Locked);
        }
        catch (IOException)
        {
            // The lock was refused, so the server holds it: this is the good outcome. On macOS,
            // where FileStream can't lock, the test ends below without having tried.
            return;
        }
        Assert.True(OperatingSystem.IsMacOS(), "Nobody uses it");
    }

    [Fact]
    public async Task It_mends_itself_while_it_runs()
    {
        using var folder = new TemporaryFolder();
        var secrets = await PlayedServer.Play(folder.Path);
        await using var server = await GameServer.Start(new() { Data = folder.Path, Port = 0 });
        await using (var file = new FileStream(Path.Combine(folder.Path, "players.db"), FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
        {
            // Overwrites the middle half: of 400 pages, 100 to 299. The server has the file open,
            // hence the shared access.
            file.Position = file.Length / 4;
            file.Write(Enumerable.Repeat((byte)0xAB, (int)(file.Length / 2)).ToArray());
        }
        var failures = 0;
        for (var player = 0; player < PlayedServer.Players; player++)
        {
            using var installation = new Installation(server.Url, secret: secrets[player]);
            try
            {
                // Secrets count from 0 and ids from 1, so player 0 has the id 1.
                await installation.Must("GET", $"/api/word/libraries/{player + 1}");
                await installation.Must("PUT", $"/api/users/{player + 1}", new { user = new { level = PlayedServer.LastLevel + 1, total_purchase = 0 } });
            }
            catch (HttpRequestException)
            {
                failures++;
                // The same player is tried again after a failure. The range check below keeps this
                // from going on forever.
                player--;
            }
            Assert.InRange(failures, 0, 2);
        }
        // One call runs into the damage and fails; after that everybody is served, including the
        // player whose call it was.
        Assert.Equal(1, failures);
    }
}
