namespace Tessim;

/// <summary>Keeps the levels that the game makes from being a wall or a walk, and lets a chapter rise in waves. It finds out by playing them.</summary>
sealed class DifficultyCurve(MorvaneGameEcon econ)
{
    /// <summary>Of all games, so many are to be won.</summary>
    const double Least = 0.63, Most = 0.89;

    const int Attempts = 40;

    /// <summary>A few games tell what is far too hard or easy; the others are played on until chance has little say.</summary>
    static readonly (int Games, double Doubt)[] trials = [(12, 0.14), (60, 0.05), (240, 0)];

    /// <summary>The player is at the chapter's last level meanwhile, and must not feel it.</summary>
    static readonly int threads = Math.Max(1, Environment.ProcessorCount / 2);

    /// <summary>The place of each level among those of the chapter, from the easiest to the hardest.</summary>
    static readonly int[] waves = [0, 3, 6, 1, 4, 7, 2, 5, 8, 9];

    readonly LevelRating rating = new(econ.shapeBlockList);

    /// <param name="redo">Draws a level anew, for the so many-th time.</param>
    public List<LevelRef> Arrange(List<LevelRef> levels, Action<LevelRef, int> redo)
    {
        var won = new Dictionary<LevelRef, double>();
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var unfit = levels.Where(level => !won.TryGetValue(level, out var share) || !IsFit(share)).ToArray();
            if (attempt > 0)
                foreach (var level in unfit)
                    redo(level, attempt);
            foreach (var (level, share) in unfit.AsParallel().WithDegreeOfParallelism(threads).Select(level => (level, Judge(level))).ToArray())
                won[level] = share;
        }
        var byHardness = levels.OrderByDescending(level => won[level]).ToArray();
        return waves.Length == levels.Count ? [.. waves.Select(place => byHardness[place])] : [.. byHardness];
    }

    static bool IsFit(double share, double doubt = 0) => share >= Least - doubt && share <= Most + doubt;

    double Judge(LevelRef level)
    {
        var share = 0.0;
        foreach (var (games, doubt) in trials)
            if (!IsFit(share = Rate(level, games), doubt))
                break;
        return share;
    }

    /// <summary>The share of games that are won. Levels made by hand say their number, by which they get their pieces.</summary>
    public double Rate(LevelRef level, int games)
    {
        var isEarly = level.levelId > 0 && level.levelId <= econ.tutorialPieceListEndLevel;
        return rating.Play(LevelBuilder.CreateLevel(level, econ.gridLayoutDefinitions, new(1)), isEarly ? econ.allowedShapeIdsChallengeModeTutorial : econ.allowedShapeIdsChallengeMode,
            games, isEasy: isEarly && level.levelId <= econ.tutorialEasyModeLevels).Won;
    }
}
