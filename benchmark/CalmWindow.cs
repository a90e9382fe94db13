/*
 * Starts the game as a process of its own, steers it with script lines on its standard input and
 * measures the processor time it spends while it is left alone. The three rows come from the same
 * process, one after the other, so each begins in the state that the steps before it left.
 */
using System.Diagnostics;

namespace Benchmark;

/// <summary>How busy the game keeps the machine while nobody plays: its window, drawn in software, with the sound on.</summary>
static class CalmWindow
{
    static readonly TimeSpan watched = TimeSpan.FromSeconds(10);

    public static IEnumerable<Row> Measure()
    {
        using var data = new DataFolder();
        var start = new ProcessStartInfo("dotnet", [Starts.Game, "--data", data.Path, "--size", "540x960", "--script", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        using var game = Process.Start(start)!;
        // A redirected stream has to be read, or the game would block once the pipe is full.
        game.BeginErrorReadLine();
        yield return new("A lobby left alone, of one core", Share("until Play", "wait 5", "dismiss", "wait 3"), "%", 20);
        yield return new("A level left alone", Share("tap Play", "until Wheel", "wait 5", "dismiss", "wait 3"), "%", 20);
        yield return new("The same minimised", Share("pause", "wait 1"), "%", 1);
        game.StandardInput.WriteLine("quit");
        game.WaitForExit();

        double Share(params string[] steps)
        {
            foreach (var step in steps.Append("time"))
                game.StandardInput.WriteLine(step);
            // Waits for the line that answers "time", the last step sent, so that the watch starts
            // after the others. Null means that the output has ended.
            if (game.StandardOutput.ReadLine() == null)
                throw new InvalidOperationException("The game ended before it was calm");
            game.Refresh();
            var (spent, since) = (game.TotalProcessorTime, Stopwatch.GetTimestamp());
            Thread.Sleep(watched);
            game.Refresh();
            // Time on all cores over time on the clock: half a second spent in ten gives 5, and
            // two cores busy throughout give 200.
            return (game.TotalProcessorTime - spent) / Stopwatch.GetElapsedTime(since) * 100;
        }
    }
}
