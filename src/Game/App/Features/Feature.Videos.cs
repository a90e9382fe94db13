namespace Game;

/// <summary>Where others offer something for watching a video.</summary>
public partial class Feature
{
    /// <summary>One could be watched now.</summary>
    public virtual bool HasVideo => false;

    /// <summary>Shows one. The reward is given only when it was watched to its end, and only to this caller.</summary>
    /// <param name="placement">What offered it, for tracking and for the rules.</param>
    public virtual void ShowVideo(string placement, Action watched) { }
}
