/*
 * Builds a column with a video button and a caption, and adds itself to that column as a
 * component. A click goes to Watch, which either starts the video or explains in the caption why
 * it can't; a video watched to its end leads to Earn.
 */
using static Game.Look;

namespace Game;

/// <summary>Coins for a video as a button on another screen. They fly out of it as soon as the video is over.</summary>
public sealed class RewardedVideoUI : Component
{
    /// <summary>
    /// Taken once per panel, so the amount on the button, the payment and the flight agree even if
    /// the player buys something in between.
    /// </summary>
    readonly VideoCoins coins = VideoCoins.Now;
    NetworkedButton watch = null!;
    Label caption = null!;

    public static SceneObject View(AdPlacementTag tag, string source)
    {
        var panel = new RewardedVideoUI();
        var amount = string.Format(Localization.Localize("wgrewardvideo_button", "+{0}"), LocalNumbers.Show(panel.coins.Total));
        panel.watch = Push<NetworkedButton>("WatchVideo", amount, Tone.Calm, 420, 128, "video");
        LabelOf(panel.watch.Object).Object.Parent!.Add(Icon("coin", 70));
        panel.caption = Paragraph(Localization.Localize("free_coins_for_video", "Free coins for a short video"), 38);
        panel.watch.OnConnectionClick = isConnected => panel.Watch(tag, source, isConnected);
        var view = InColumn(14, panel.watch, panel.caption);
        view.Add(panel);
        return view;
    }

    void Watch(AdPlacementTag tag, string source, bool isConnected)
    {
        // Both failures change only the caption, so the button can be tried again. Comparing with
        // true also covers a missing controller.
        if (!isConnected)
            caption.Text = Localization.Localize("internet_required_upper", "INTERNET REQUIRED");
        else if (AdsUIController.Instance?.ShowIncentivizedVideo(tag, adCapExempt: false, () => Earn(source)) != true)
            caption.Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time.");
    }

    void Earn(string source)
    {
        coins.Pay(source, until: this);
        // One payment for each panel: after it the button stays off.
        watch.Interactable = false;
        caption.Text = Localization.Localize("thank_you_e_upper", "THANK YOU!");
        Currency.Coins.Fly(watch.Object, coins.Total);
    }
}
