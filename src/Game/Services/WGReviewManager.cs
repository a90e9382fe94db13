namespace Game;

public partial class WGReviewManager
{
    /// <summary>Days until a player who gave five stars is asked again.</summary>
    public static int ReviewFiveStarDelay = 16;
}
