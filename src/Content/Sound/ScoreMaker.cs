using System.Text.Json;

namespace Content.Sound;

/// <summary>Plays every piece in a folder of scores into files of the same folder's name.</summary>
public abstract class ScoreMaker(string folder, int rate) : Maker
{
    static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    public override IEnumerable<string> Inputs => [folder, "instruments.json"];

    public override void Make(Workspace workspace)
    {
        var instruments = JsonSerializer.Deserialize<Dictionary<string, Instrument>>(File.ReadAllText(workspace.Authored("instruments.json")), Format)!;
        var scores = Directory.EnumerateFiles(workspace.Authored(folder), "*.score").Order(StringComparer.Ordinal)
            .SelectMany(file => ScoreReader.Read(file, instruments));

        var faults = scores.AsParallel().SelectMany(score =>
        {
            var clip = Performer.Play(score, rate);
            workspace.Write($"{folder}/{score.Name}.wav", WavFile.Write(clip));
            return Inspection.Faults(clip, score.Loop).Select(fault => $"{score.Name}: {fault}");
        }).ToList();
        if (faults.Count > 0)
            throw new ContentException(string.Join(Environment.NewLine, faults));
    }
}

/// <summary>Makes the sound effects.</summary>
public sealed class EffectsMaker() : ScoreMaker("sounds", 44100);

/// <summary>Makes the music. Nothing in it sounds above half its rate, which keeps a minute below six megabytes.</summary>
public sealed class MusicMaker() : ScoreMaker("music", 24000);
