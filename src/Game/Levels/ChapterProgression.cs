namespace Game;

/// <summary>One level after another, in chapters of equal length.</summary>
/// <param name="levels">In each chapter.</param>
public class ChapterProgression(int levels) : PlayMode
{
    const int EveryLevelTrackedUntil = 9, LaterLevelsTrackedEvery = 10;

    static int Level => App.Meta.PlayerLevel;

    public override int Chapter => (Level - 1) / levels + 1;
    public override (int Done, int All) ChapterProgress => ((Level - 1) % levels, levels);
    public override bool IsChapterComplete => Level > 1 && ChapterProgress.Done == 0;

    public override void Complete()
    {
        App.Meta.PlayerLevel++;
        App.Player.SaveState();
        TrackReached(Level);
    }

    /// <summary>Each of the first levels, then each tenth.</summary>
    protected internal static void TrackReached(int level)
    {
        if (level <= EveryLevelTrackedUntil || level % LaterLevelsTrackedEvery == 0)
            App.Tracker.track($"{Events.LEVEL_REACHED}_{level}");
    }
}
