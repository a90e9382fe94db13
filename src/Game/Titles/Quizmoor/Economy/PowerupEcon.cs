namespace Quizmoor;

/// <summary>When a power-up opens, is shown, is free and reminds of itself, and what it costs in gems.</summary>
public class PowerupEcon(int unlockLevel, int tutorialLevel, int freeLevelLimit, int reminderTimeRemaining, int cost)
{
    public int unlockLevel = unlockLevel, tutorialLevel = tutorialLevel, freeLevelLimit = freeLevelLimit, reminderTimeRemaining = reminderTimeRemaining, cost = cost;
}
