namespace Game;

public partial class Currency
{
    /// <summary>Each stops one attack on the player's forest.</summary>
    public static readonly Currency Shields = new("shields") { Icon = "shield", Saved = "znv_shields" };
}
