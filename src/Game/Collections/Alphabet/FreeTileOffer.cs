/*
 * Builds a button that offers one more letter for a video, with a gem in the letter's rarity
 * beside its label. A click without a connection, or when no video can be shown, ends in a
 * tooltip. Otherwise Earn and ShowEarned are handed over as callbacks, and the button's
 * Interactable is the state they share.
 */
using static Game.Look;

namespace Game;

/// <summary>One more letter for a video, as a button on a level's end.</summary>
static class FreeTileOffer
{
    public static SceneObject View()
    {
        var alphabet = Alphabet2Manager.Instance!;
        var watch = Push<NetworkedButton>("FreeTile", Localization.Localize("one_more_letter_upper", "ONE MORE LETTER"), Tone.Calm, 620, 128, "video");
        LabelOf(watch.Object).Object.Parent!.Add(LetterGem.View(alphabet.RarityOf(alphabet.VideoLetter), 84));
        watch.OnConnectionClick = isConnected =>
        {
            if (!isConnected)
                DynamicToolTip.Show(watch.Object, Localization.Localize("internet_required_upper", "INTERNET REQUIRED"));
            else if (AdsUIController.Instance?.ShowIncentivizedVideo(AdPlacementTag.rewarded_level_complete, adCapExempt: false, () => Earn(watch), () => ShowEarned(watch)) != true)
                DynamicToolTip.Show(watch.Object, Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."));
        };
        return watch.Object;
    }

    static void Earn(NetworkedButton watch)
    {
        watch.Interactable = false;
        Alphabet2Manager.Instance!.CollectVideoLetter();
    }

    /// <summary>
    /// Interactable doubles as the sign that Earn has run: while it is still true no letter was
    /// collected, and the flyout stays closed.
    /// </summary>
    static void ShowEarned(NetworkedButton watch)
    {
        if (!watch.Interactable)
            Popups.Open(new AlphabetCollectionFlyout());
    }
}
