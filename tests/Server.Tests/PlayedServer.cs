namespace Server.Tests;

/// <summary>The data of a server that was killed: one day's progress is in the copy, and the next day's partly still in the log.</summary>
public sealed class PlayedServer : IDisposable
{
    public const int Players = 40, CopiedLevel = 10, LastLevel = 20;

    readonly TemporaryFolder folder = new();

    public PlayedServer() => Play(folder.Path).Wait();

    public string Data => folder.Path;

    /// <returns>The players' secrets.</returns>
    internal static async Task<string[]> Play(string data)
    {
        var secrets = Enumerable.Range(0, Players).Select(player => $"{player:00}{new string('s', 40)}").ToArray();
        using (var first = new ServerProcess(data))
            await Reach(first.Url, CopiedLevel);
        foreach (var copy in Directory.GetDirectories(Path.Combine(data, "copies")))
            Directory.Delete(copy, recursive: true);
        using (var second = new ServerProcess(data))
        {
            await Reach(second.Url, CopiedLevel);
            await WaitForCopy(data);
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

    /// <summary>That of today, which a server makes when it has started.</summary>
    internal static async Task WaitForCopy(string data)
    {
        for (var wait = 0; wait < 100 && !Directory.Exists(Path.Combine(data, "copies", $"{DateTime.UtcNow:yyyy-MM-dd}")); wait++)
            await Task.Delay(100);
    }

    public void Dispose() => folder.Dispose();
}
