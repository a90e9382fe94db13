using System.Diagnostics;

namespace Desktop;

/// <summary>The game server that belongs to one installation: a process beside the game, on a free port of this computer. It ends with the game.</summary>
static class OwnServer
{
    /// <summary>The open end of its input tells it that the game lives.</summary>
    static Process? process;

    /// <summary>The program that runs this one, and others built with it.</summary>
    public static string Runtime => Environment.ProcessPath is { } path && Path.GetFileNameWithoutExtension(path) == "dotnet" ? path : "dotnet";

    /// <summary>Its address; null when it can't be started.</summary>
    public static async Task<string?> Start(string dataFolder)
    {
        if (Find() is not { } program)
        {
            Engine.Log.Warning("There is no game server beside the game: it plays without one");
            return null;
        }
        process = Process.Start(new ProcessStartInfo(Runtime, [program, "--data", dataFolder, "--content", Engine.Resources.Root, "--port", "0", "--local", "--child"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            CreateNoWindow = true,
        })!;
        return await process.StandardOutput.ReadLineAsync();
    }

    /// <summary>Built in the same way as the game, in the folder next to it.</summary>
    static string? Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        var program = Path.Combine(folder.Parent!.Parent!.FullName, "Server", folder.Name, "Server.dll");
        return File.Exists(program) ? program : null;
    }
}
