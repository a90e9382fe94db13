namespace Game;

public partial class CategoryPacksManager
{
    public static bool featureEnabled = true;

    public static bool FeatureAvailable
    {
        get => featureEnabled;
        set => featureEnabled = value;
    }

    /// <summary>A category-pack level is being played.</summary>
    public static bool IsPlaying { get; set; }

    /// <summary>The packs, while one of them is played.</summary>
    public static CategoryPacksManager? Played => IsPlaying ? Instance : null;
}
