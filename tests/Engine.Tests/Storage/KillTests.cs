/*
 * Starts a writer process again and again on the same folder, kills it at a random moment, and
 * checks that the next run finds what the last one reported. Eight lanes do this side by side,
 * each with its own folder and random seed. Faults gathers complaints from the lines RunAndKill
 * returns.
 */
using System.Diagnostics;

namespace Engine.Tests;

public class KillTests
{
    const int Lanes = 8;

    /// <summary>KILLS=1000 runs the long form.</summary>
    static readonly int kills = int.TryParse(Environment.GetEnvironmentVariable("KILLS"), out var wanted) ? wanted : 40;

    [Fact]
    public void A_killed_process_loses_nothing_that_an_earlier_frame_wrote() =>
        Assert.Empty(ParallelEnumerable.Range(0, Lanes).WithDegreeOfParallelism(Lanes).SelectMany(Faults).ToArray());

    static List<string> Faults(int lane)
    {
        using var folder = new TemporaryFolder();
        var random = new Random(lane);
        var faults = new List<string>();
        var written = 0;
        // The division drops the rest: 40 kills are 5 rounds in each of 8 lanes.
        for (var round = 0; round < kills / Lanes; round++)
        {
            var lines = RunAndKill(folder.Path, random);
            faults.AddRange(lines.Where(line => !int.TryParse(line, out _)));
            var counts = lines.Where(line => int.TryParse(line, out _)).Select(int.Parse).ToArray();
            if (counts.Length == 0)
                continue;
            // The first number of a run is what it found. After a last line of 57, finding 58 is
            // fine, as a frame may be saved before its line is read, but 56 is a loss.
            if (counts[0] < written)
                faults.Add($"frame {written} was written, {counts[0]} was found");
            written = counts[^1];
        }
        if (written == 0)
            faults.Add("nothing was ever written");
        return faults;
    }

    static string[] RunAndKill(string folder, Random random)
    {
        using var writer = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(Writer).Assembly.Location, folder])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Read alongside, or a full error pipe could block the writer while its output is awaited.
        var errors = writer.StandardError.ReadToEndAsync();
        var seen = "";
        if (random.Next(4) == 0)
            Thread.Sleep(random.Next(150));
        else
            for (var frames = random.Next(2, 400); frames > 0; frames--)
                seen += writer.StandardOutput.ReadLine() + "\n";
        writer.Kill();
        var output = seen + writer.StandardOutput.ReadToEnd();
        // The kill may cut the last line short: of "12, 13, 1" the "1" would pass for a count.
        // Errors are added whole, and not being numbers they end up as faults.
        var complete = output[..(output.LastIndexOf('\n') + 1)] + errors.Result;
        return complete.Split('\n', StringSplitOptions.RemoveEmptyEntries);
    }
}
