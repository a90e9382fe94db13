using System.Collections.Concurrent;
using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>What is wrong with the server's files: whoever runs it has to know. A player who has a server of their own is told by the game.</summary>
public sealed class Troubles(ServerOptions options, ILogger<Troubles> log)
{
    readonly ConcurrentQueue<string> untold = [];
    readonly ConcurrentDictionary<string, bool> known = [];

    /// <summary>Each is told once, however often it is met.</summary>
    public void Add(string text)
    {
        if (!known.TryAdd(text, true))
            return;
        log.LogError("{Trouble}", text);
        if (options.IsLocal)
            untold.Enqueue(text);
    }

    /// <summary>The next one that the player doesn't know yet.</summary>
    public string? Take() => untold.TryDequeue(out var text) ? text : null;
}
