namespace Game;

/// <summary>Marks a scene in which the level challenge is tried out.</summary>
public sealed class LevelChallengeTestHelper : Component;
