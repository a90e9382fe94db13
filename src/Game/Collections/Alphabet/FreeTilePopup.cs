/*
 * Builds the same kind of letter-for-a-video button through VideoOffer.Button, which gets the
 * placement and both callbacks. Earn disables the button and collects the letter; ShowEarned opens
 * the collection flyout only if it finds the button disabled.
 */
using static Game.Look;

namespace Game;

/// <summary>One more letter for a video.</summary>
static class FreeTilePopup
{
    public static SceneObject View()
    {
        var alphabet = Alphabet2Manager.Instance!;
        var watch = VideoOffer.Button("FreeTile", Localization.Localize("one_more_letter_upper", "ONE MORE LETTER"), AdPlacementTag.rewarded_level_complete, Earn, ShowEarned);
        LabelOf(watch.Object).Object.Parent!.Add(LetterGem.View(alphabet.RarityOf(alphabet.VideoLetter), 84));
        return watch.Object;
    }

    static void Earn(NetworkedButton watch)
    {
        watch.Interactable = false;
        Alphabet2Manager.Instance!.CollectVideoLetter();
    }

    static void ShowEarned(NetworkedButton watch)
    {
        if (!watch.Interactable)
            Popups.Open(new AlphabetCollectionFlyout());
    }
}
