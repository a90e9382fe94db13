namespace Pets;

/// <summary>One payment towards a pet's next level, as it is tracked.</summary>
public class Tracking_PotionsSpent
{
    public required Pet Pet;
    public int ActualPayment;
    public bool LeveledUp;

    /// <summary>What the next level still needs.</summary>
    public int AmountLackingoLevelUp;
}
