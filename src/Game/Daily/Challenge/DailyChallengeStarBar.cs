/*
 * Shows progress on a bar that has one star for each threshold of the mode. View has to run first:
 * it fills the star list and measures the full width on which OnStarted and Refresh rely.
 * OnStarted sets the state without effects, Refresh animates towards the new one. The count of
 * stars already shown is kept between calls, so a star is celebrated only once.
 */
using static Game.Look;

namespace Game;

/// <summary>How many suns or moons were collected, and where on the way the stars are.</summary>
public sealed class DailyChallengeStarBar(DailyChallengeMode mode) : Component
{
    const float Width = 760, Height = 54, StarSize = 92, GrowSeconds = 0.3f;

    readonly List<Image> stars = [];
    SceneObject fill = null!;
    float fullWidth;
    int shown;

    /// <summary>Where the next one flies to.</summary>
    public SceneObject NextStar => stars[Math.Min(mode.Stars, stars.Count - 1)].Object;

    public SceneObject View()
    {
        var track = Bar("Stars", Width, Height);
        fill = track.Find("fill")!;
        // Measured before OnStarted narrows the fill, because each later width is a share of this
        // one.
        fullWidth = fill.Width;
        track.Add(this);
        track.Add(Icon(mode.Challenge.Icon, StarSize).Object.At(0, 0, Anchors.Left));
        foreach (var percent in mode.Econ.StarThresholds)
        {
            var star = Icon("star-empty", StarSize);
            stars.Add(star);
            track.Add(star.Object.At(percent / 100f * Width, 0, Anchors.Left));
        }
        return track;
    }

    protected override void OnStarted()
    {
        fill.Width = mode.Share * fullWidth;
        ShowStars(isNew: false);
    }

    public void Refresh()
    {
        fill.SizeTo(new(mode.Share * fullWidth, fill.Height), GrowSeconds);
        stars[Math.Min(shown, stars.Count - 1)].Object.PunchScale(0.15f, 0.35f);
        ShowStars(isNew: true);
    }

    void ShowStars(bool isNew)
    {
        // Goes on from where the last call stopped: with 1 shown and 3 won, only the second and
        // third star change.
        for (; shown < mode.Stars; shown++)
        {
            stars[shown].Sprite = Resources.Sprite("icons/star");
            if (!isNew)
                continue;
            stars[shown].Object.PunchScale(0.5f, 0.5f);
            ParticleEffects.StarBurst.PlayOn(stars[shown].Object);
            AudioController.Sounds?.PlayGameSpecificSound("Star", 0);
        }
    }
}
