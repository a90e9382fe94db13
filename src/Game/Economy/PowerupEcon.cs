namespace Game;

/// <summary>When a power-up of the quiz opens, is shown, is free and reminds of itself, and what it costs in gems.</summary>
public class PowerupEcon(int unlockLevel, int ftuxLevel, int freeLevelLimit, int reminderTimeRemaining, int cost)
{
    public int unlockLevel = unlockLevel, ftuxLevel = ftuxLevel, freeLevelLimit = freeLevelLimit, reminderTimeRemaining = reminderTimeRemaining, cost = cost;
}
