using System.Diagnostics;

namespace Trials;

/// <summary>
/// Goes through everything for which the game calls its server, and has one answer after the other come to harm. Whatever it is, all must end as if it had
/// arrived once. What the journeys are stands with the tests of the server, which try some of it each time.
/// </summary>
/// <param name="root">Of the sources.</param>
sealed class AnswerTrial(string root)
{
    public static readonly string[] Kinds = ["Swallowed", "Halved", "Failed", "Outage", "Killed"];

    /// <param name="journey">A word of its name; null for all.</param>
    public IEnumerable<string> Run(int kinds, string? journey)
    {
        Do("build", "tests/Server.Tests", "-v", "quiet", "-clp:ErrorsOnly");
        foreach (var kind in Kinds.Take(kinds))
            if (Do("test", "tests/Server.Tests", "--no-build", "--filter", "FullyQualifiedName~.AnswerTests" + (journey == null ? "" : $"&DisplayName~{journey}"), "-e", $"HARM={kind}") is { } failures)
                yield return $"{kind}: {failures}";
    }

    /// <summary>What it said if it failed.</summary>
    string? Do(params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { WorkingDirectory = root, RedirectStandardOutput = true, RedirectStandardInput = true })!;
        process.StandardInput.Close();
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        var harms = output.Split('\n').Select(line => line.Trim()).Where(line => line.StartsWith('('));
        return process.ExitCode == 0 ? null : harms.Any() ? string.Join(' ', harms) : output;
    }
}
