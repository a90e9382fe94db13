namespace TDLPets;

/// <summary>One feeding, as it is tracked.</summary>
public class Tracking_FoodSpent
{
    public required TDLPet Pet;
    public int AmountSpent, PreviousFood, CurrentFood;
}
