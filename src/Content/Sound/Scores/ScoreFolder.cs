/*
 * Loads the instruments once, then has ScoreReader turn each score file of a folder into pieces
 * that share them.
 */
using System.Text.Json;

namespace Content.Sound;

/// <summary>The pieces that lie in an authored folder.</summary>
static class ScoreFolder
{
    public const string Instruments = "instruments.json";

    static readonly JsonSerializerOptions format = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    public static IReadOnlyList<Score> Read(Workspace workspace, string folder)
    {
        var instruments = JsonSerializer.Deserialize<Dictionary<string, Instrument>>(File.ReadAllText(workspace.Authored(Instruments)), format)!;
        // Ordinal order keeps the list independent of the culture and of the order in which the
        // directory gives its files.
        return [.. Directory.EnumerateFiles(workspace.Authored(folder), "*.score").Order(StringComparer.Ordinal)
            .SelectMany(file => ScoreReader.Read(file, instruments))];
    }
}
