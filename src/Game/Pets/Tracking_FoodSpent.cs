namespace Pets;

/// <summary>One feeding, as it is tracked.</summary>
public class Tracking_FoodSpent
{
    public required Pet Pet;
    public int AmountSpent, PreviousFood, CurrentFood;
}
