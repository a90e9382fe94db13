namespace Game;

public partial class ReviewManager
{
    /// <summary>From this level on players are asked for a review.</summary>
    public static int ReviewPopupLevel { get; set; } = 15;

    /// <summary>Days until a player who gave five stars is asked again.</summary>
    public static int ReviewFiveStarDelay = 16;
}
