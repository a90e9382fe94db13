namespace Tessim;

/// <summary>Keeps the levels that the game makes from being a wall or a walk, and lets a chapter rise in waves. It finds out by playing them.</summary>
sealed class DifficultyCurve(MorvaneGameEcon econ)
{
    /// <summary>Of all games, so many are to be won.</summary>
    const double Least = 0.62, Most = 0.92;

    /// <summary>A few games tell what is far too hard; the others are played on until chance has little say.</summary>
    const int FirstGames = 12, Games = 72, Attempts = 30;

    const double Hopeless = 0.5;

    /// <summary>The place of each level among those of the chapter, from the easiest to the hardest.</summary>
    static readonly int[] waves = [0, 3, 6, 1, 4, 7, 2, 5, 8, 9];

    readonly LevelRating rating = new(econ.shapeBlockList);

    /// <param name="redo">Draws a level anew, for the so many-th time.</param>
    public List<LevelRef> Arrange(List<LevelRef> levels, Action<LevelRef, int> redo)
    {
        var won = new Dictionary<LevelRef, double>();
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var unfit = levels.Where(level => !won.TryGetValue(level, out var share) || share is < Least or > Most).ToArray();
            if (attempt > 0)
                foreach (var level in unfit)
                    redo(level, attempt);
            foreach (var (level, share) in unfit.AsParallel().Select(level => (level, Rate(level, FirstGames) is < Hopeless and var few ? few : Rate(level))).ToArray())
                won[level] = share;
        }
        var byHardness = levels.OrderByDescending(level => won[level]).ToArray();
        return waves.Length == levels.Count ? [.. waves.Select(place => byHardness[place])] : [.. byHardness];
    }

    /// <summary>The share of games that are won. Levels made by hand say their number, by which they get their pieces.</summary>
    public double Rate(LevelRef level, int games = Games)
    {
        var isEarly = level.levelId > 0 && level.levelId <= econ.tutorialPieceListEndLevel;
        return rating.Play(LevelBuilder.CreateLevel(level, econ.gridLayoutDefinitions, new(1)), isEarly ? econ.allowedShapeIdsChallengeModeTutorial : econ.allowedShapeIdsChallengeMode,
            games, isEasy: isEarly && level.levelId <= econ.tutorialEasyModeLevels).Won;
    }
}
