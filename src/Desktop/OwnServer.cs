using System.ComponentModel;
using System.Diagnostics;
using Engine;

namespace Desktop;

/// <summary>The game server that belongs to one installation: a process beside the game, on a free port of this computer. It ends with the game.</summary>
static class OwnServer
{
    static readonly TimeSpan pause = TimeSpan.FromSeconds(2);

    /// <summary>The program that runs this one, and others built with it.</summary>
    public static string Runtime => Environment.ProcessPath is { } path && Path.GetFileNameWithoutExtension(path) == "dotnet" ? path : "dotnet";

    /// <summary>Its address; null when it can't be started.</summary>
    /// <param name="clock">The game's. Theirs begin together.</param>
    public static async Task<string?> Start(string data, TimeProvider clock)
    {
        if (Launch(data, clock, port: 0) is not { } process)
        {
            Log.Warning("There is no game server beside the game: it plays without one");
            return null;
        }
        var url = await process.StandardOutput.ReadLineAsync();
        if (url != null)
            _ = Keep(process, data, clock, new Uri(url).Port);
        return url;
    }

    /// <summary>One that breaks down comes back where the game looks for it.</summary>
    static async Task Keep(Process? process, string data, TimeProvider clock, int port)
    {
        while (process != null)
        {
            await process.WaitForExitAsync();
            if (process.ExitCode == 0)
                // Somebody has stopped it, together with the game or on purpose.
                return;
            Log.Warning($"The game server ended with {process.ExitCode} and is started again");
            await Task.Delay(pause);
            process = Launch(data, clock, port);
        }
    }

    /// <summary>The open end of its input tells it that the game lives.</summary>
    static Process? Launch(string data, TimeProvider clock, int port)
    {
        if (Find() is not { } program)
            return null;
        string[] time = clock == TimeProvider.System ? [] : ["--time", $"{clock.GetUtcNow():O}"];
        try
        {
            return Process.Start(new ProcessStartInfo(Runtime, [program, "--data", data, "--content", Resources.Root, "--port", $"{port}", "--local", "--child", .. time])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                CreateNoWindow = true,
            });
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    /// <summary>Built in the same way as the game, in the folder next to it.</summary>
    static string? Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        var program = Path.Combine(folder.Parent!.Parent!.FullName, "Server", folder.Name, "Server.dll");
        return File.Exists(program) ? program : null;
    }
}
