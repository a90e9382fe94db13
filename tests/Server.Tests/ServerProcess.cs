/*
 * Starts the server in a process of its own on a data folder, so that tests can end it abruptly
 * and look at what remains.
 */
using System.Diagnostics;

namespace Server.Tests;

/// <summary>The server as a program of its own, which can be killed.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    public string Url { get; }

    public ServerProcess(string data, int port = 0)
    {
        process = Process.Start(new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--data", data, "--port", port.ToString(), "--local", "--child"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        // Blocks until the server prints its address as its first line; null means that it ended
        // without one.
        Url = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server doesn't start");
    }

    public void Kill()
    {
        process.Kill();
        // Once this returns the process is gone, and another can take over its data.
        process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        process.Dispose();
    }
}
