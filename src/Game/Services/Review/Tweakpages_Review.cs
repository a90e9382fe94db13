/*
 * Edits ReviewManager's schedule and counter from a tweak page; NextReviewTime saves in its own
 * setter, while TimesShown needs Save called.
 */
namespace Game;

public sealed class Tweakpages_Review : FeaturePage<Tweakpages_Review, ReviewManager>
{
    [Option("Next request", Group = "Review")] public DateTime NextReview { get => Feature.NextReviewTime; set => Feature.NextReviewTime = value; }

    public int TimesAsked
    {
        get => Feature.TimesShown;
        set
        {
            Feature.TimesShown = value;
            Feature.Save();
        }
    }
}
