using static Game.Look;

namespace Game;

/// <summary>Something for a video, as a button on a level's end. Without a connection or a video it says so.</summary>
static class VideoOffer
{
    /// <param name="watched">Called with the button when the video was watched to its end.</param>
    /// <param name="closed">The player is back, watched or not.</param>
    public static NetworkedButton Button(string name, string text, AdPlacementTag tag, Action<NetworkedButton> watched, Action<NetworkedButton>? closed = null) =>
        Push<NetworkedButton>(name, text, Tone.Calm, 620, 128, "video").Offer(tag, watched, closed);

    /// <summary>The same for a button that looks different.</summary>
    public static NetworkedButton Offer(this NetworkedButton watch, AdPlacementTag tag, Action<NetworkedButton> watched, Action<NetworkedButton>? closed = null)
    {
        watch.OnConnectionClick = isConnected =>
        {
            if (!isConnected)
                DynamicToolTip.Show(watch.Object, Localization.Localize("internet_required_upper", "INTERNET REQUIRED"));
            else if (AdsUIController.Instance?.ShowIncentivizedVideo(tag, adCapExempt: false, () => watched(watch), () => closed?.Invoke(watch)) != true)
                DynamicToolTip.Show(watch.Object, Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."));
        };
        return watch;
    }
}
