/*
 * Runs a server as a child process that lives until Dispose, for callers that need only its Url.
 */
using System.Diagnostics;

namespace Benchmark;

/// <summary>A server in a process of its own, with an empty folder for its data. Both go with it.</summary>
sealed class StartedServer : IDisposable
{
    static readonly string programs = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../.."));

    readonly DataFolder data = new();
    readonly Process process;

    StartedServer(string program, Func<string, string[]> arguments)
    {
        process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(programs, program), .. arguments(data.Path)]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        // Waits for the first line of output, which is taken as the address; null means that the
        // output ended without one.
        Url = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{program} didn't start");
    }

    public string Url { get; }

    public static StartedServer Game() => new("Server/ready/Server.dll", folder => ["--data", folder, "--port", "0", "--local", "--child"]);

    public static StartedServer Bare() => new("BareServer/release/BareServer.dll", folder => [folder]);

    public void Dispose()
    {
        // The end of its input is the only sign to stop that the server gets, and the wait has no
        // limit. The folder goes last, when no process uses it any more.
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
        data.Dispose();
    }
}
