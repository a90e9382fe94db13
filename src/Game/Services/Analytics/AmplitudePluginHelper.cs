namespace Game;

public static class AmplitudePluginHelper
{
    /// <summary>The button or popup through which the player opened a feature; set just before it opens.</summary>
    public static FeatureAccessPoints LastFeatureAccessPoint { get; set; }
}
