/*
 * Starts the real program as a process of its own with SDL's dummy drivers and feeds it a script
 * through standard input. The script prints the game's time before and after a wait of three
 * seconds, and the test compares the two.
 */
using System.Diagnostics;
using System.Globalization;

namespace Desktop.Tests;

/// <summary>The program in its window, on a display that is only imagined.</summary>
public sealed class WindowTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("window").FullName;

    [Fact]
    public void A_second_of_the_game_takes_a_second()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Desktop.dll"), "--data", folder, "--server", "none", "--script", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        (start.Environment["SDL_VIDEO_DRIVER"], start.Environment["SDL_AUDIO_DRIVER"]) = ("dummy", "dummy");
        using var game = Process.Start(start)!;
        game.StandardInput.Write("until Play\ntime\nwait 3\ntime\nquit\n");
        game.StandardInput.Close();
        // Reading to the end waits until the game closes the stream, which it does at the latest
        // when it exits. The two short time lines wait in the output pipe meanwhile.
        Assert.Equal("", game.StandardError.ReadToEnd());
        var begun = Time();
        // Each call to Time takes the next output line, so begun must be read first. The range
        // leaves room around 3 seconds for frames that come late.
        Assert.InRange(Time() - begun, 2.8, 4);

        double Time() => double.Parse(game.StandardOutput.ReadLine()!.Split(' ')[0], CultureInfo.InvariantCulture);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
