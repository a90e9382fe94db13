namespace Tessim;

/// <summary>The lesson that is being given.</summary>
public static class TutorialSteps
{
    static readonly Dictionary<PowerUpType, TutorialId> lessons = new()
    {
        [PowerUpType.Trash] = TutorialId.POWERUP_TRASH, [PowerUpType.Bomb] = TutorialId.POWERUP_BOMB, [PowerUpType.Fill] = TutorialId.POWERUP_FILL,
    };

    public static TutorialId Current { get; set; }

    public static TutorialId Of(PowerUpType type) => lessons[type];

    /// <summary>A powerup costs nothing while it is being explained.</summary>
    public static bool IsFree(PowerUpType type) => Current != TutorialId.NONE && Current == Of(type);
}
