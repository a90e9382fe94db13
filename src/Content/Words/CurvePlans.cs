namespace Content.Words;

/// <summary>How the levels of a curve grow, as authored.</summary>
/// <param name="First">What curves begin with, by language or by the name that a title gives: the letters in wheel order, and the answers.</param>
public sealed record CurvePlans(
    Dictionary<string, Dictionary<string, string[]>> First,
    Dictionary<string, CurveStage[]> Plans);
