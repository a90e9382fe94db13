/*
 * Checks what becomes of stored data when things go wrong: a damaged file at start, calls that
 * throw halfway, and a table that gains a step later.
 */
namespace Server.Tests;

public sealed class DatabaseTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Only_a_server_for_one_player_begins_anew_when_its_data_is_damaged(bool isLocal)
    {
        using var folder = new TemporaryFolder();
        var file = Path.Combine(folder.Path, "players.db");
        // Text that no database can be read from; the same text must turn up in the .damaged file
        // at the end, whether the server or the test moved it.
        await File.WriteAllTextAsync(file, new string('x', 10_000));
        var options = new ServerOptions { Data = folder.Path, Port = 0, IsLocal = isLocal };
        if (isLocal)
            await (await GameServer.Start(options)).DisposeAsync();
        else
        {
            await Assert.ThrowsAsync<Refusal>(() => GameServer.Start(options));
            // Whoever runs it decides so.
            File.Move(file, file + ".damaged");
            await (await GameServer.Start(options)).DisposeAsync();
        }
        Assert.Equal(new string('x', 10_000), await File.ReadAllTextAsync(file + ".damaged"));
    }

    [Fact]
    public async Task A_call_that_fails_leaves_nothing_and_takes_no_other_with_it()
    {
        using var folder = new TemporaryFolder();
        using var database = new Database(new() { Data = folder.Path });
        await database.Prepare("notes", ["create table notes (text text not null)"]);
        // Each call inserts its row before it may throw, so a refused one has something to undo. i
        // = 0, 3, ... 99 are 34 refusals, which leaves 66 rows.
        var calls = Enumerable.Range(0, 100).Select(i => database.Run(() =>
        {
            database.Run($"insert into notes values ({i})");
            return i % 3 == 0 ? throw new Refusal("no") : i;
        })).ToArray();
        foreach (var (i, call) in calls.Index())
            if (i % 3 == 0)
                await Assert.ThrowsAsync<Refusal>(() => call);
            else
                Assert.Equal(i, await call);
        Assert.Equal(66, await database.Run(() => database.First($"select count(*) from notes", row => row.Int(0))));

        // A later version brings one more step.
        await database.Prepare("notes", ["create table notes (text text not null)", "alter table notes add column author text"]);
        // Creating the table again would fail, so just the added step has run, and the 66 rows are
        // still there. `Run` returns the number of rows changed.
        Assert.Equal(66, await database.Run(() => database.Run($"update notes set author = {"Anna"}")));
    }
}
