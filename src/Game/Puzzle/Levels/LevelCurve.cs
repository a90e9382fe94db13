namespace Game;

/// <summary>The predefined levels of a language, as one group of players gets them.</summary>
public sealed record LevelCurve(string Language, string Bucket, List<GameLevel> Levels);
