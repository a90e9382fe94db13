namespace Game;

/// <summary>The ways to play, each with a level of its own. Stored by name.</summary>
public enum GameplayMode
{
    NormalProgression = 1,
    DailyChallenges = 2,
    MissedDailyChallenges = 3,
    CategoryPacks = 4,
}
