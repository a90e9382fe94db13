namespace Content.Sound;

/// <summary>Plays every piece of an authored folder into a sound file in the folder of the same name.</summary>
public abstract class ScoreMaker(string folder, int rate) : Maker
{
    public override IEnumerable<string> Inputs => [folder, ScoreFolder.Instruments];

    protected virtual string Extension => "wav";
    protected virtual byte[] Pack(Clip clip) => WavFile.Write(clip);

    public override void Make(Workspace workspace)
    {
        var faults = ScoreFolder.Read(workspace, folder).AsParallel().SelectMany(score =>
        {
            var clip = Performer.Play(score, rate);
            workspace.Write($"{folder}/{score.Name}.{Extension}", Pack(clip));
            return Inspection.Faults(clip, score.Loop).Select(fault => $"{score.Name}: {fault}");
        }).ToList();
        if (faults.Count > 0)
            throw new ContentException(string.Join(Environment.NewLine, faults));
    }
}
