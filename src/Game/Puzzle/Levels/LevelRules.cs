namespace Game;

/// <summary>How large the levels of a title get.</summary>
/// <param name="MostAnswers">Where a level asks for no number of its own.</param>
/// <param name="RemovalPercentage">The share of the answers that become extra words.</param>
/// <param name="IsCrossword">The answers cross, so they need a layout, and fewer of them fit.</param>
public sealed record LevelRules(int MostAnswers = 24, int RemovalPercentage = 20, bool IsCrossword = false)
{
    public const int MostCrossing = 14;

    public int MostAnswersOf(LevelBuildParams wanted)
    {
        var most = wanted.amountRequired < 0 ? MostAnswers : wanted.amountRequired;
        return IsCrossword ? Math.Min(most, MostCrossing) : most;
    }
}
