namespace Game;

/// <summary>Where others offer something for watching a video.</summary>
public partial class Feature
{
    /// <summary>One could be watched now.</summary>
    public virtual bool HasVideo => false;

    /// <summary>Shows one. The reward is given only when it was watched to its end, and only to this caller.</summary>
    /// <param name="placement">What offered it, for tracking and for the rules: the name of an <see cref="AdPlacementTag"/>.</param>
    public virtual void ShowVideo(string placement, Action watched) { }

    /// <summary>What it has for a video now and then when a level is done. One of all features' offers is drawn.</summary>
    public virtual IEnumerable<LevelOffer> LevelOffers => [];

    /// <summary>What it adds to the coins that a video brings.</summary>
    public virtual VideoBonus? VideoBonus(decimal coins) => null;
}

/// <param name="View">Its button, which shows the video.</param>
public sealed record LevelOffer(double Weight, Func<SceneObject> View);

/// <param name="TrackedAs">The name under which analytics learn of it.</param>
/// <param name="Icon">Of the icons folder.</param>
public sealed record VideoBonus(decimal Amount, string TrackedAs, string Icon);
