/*
 * Shows the collection in one of two forms, chosen in View: progress with a way to close, or
 * completion with COLLECT. The field collect is set only in the second form, and OnStarted and
 * OnBackKey go by that. Collecting runs from Collect through Celebrate to ShowNext, which opens a
 * new popup of the same kind for what comes next.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>The present collection, the box, and what there is to win. A complete collection is collected here.</summary>
public sealed class AlphabetCollectionPopup : Popup
{
    const float Width = 980, BoardHeight = 600, GemSize = 108, CelebrationSeconds = 1.2f;

    AlphabetAnswerBoard board = null!;
    PushButton? collect;

    static Alphabet2Manager Alphabet => Alphabet2Manager.Instance!;

    protected override SceneObject View()
    {
        board = AlphabetAnswerBoard.View(Width - 2 * CardPadding, BoardHeight);
        return Alphabet.IsComplete ? Complete() : Progress();
    }

    SceneObject Progress()
    {
        var info = Disc("Info", "question-mark", 48);
        info.Clicked = () => LeadTo(new AlphabetInfoPopup(), () => new AlphabetCollectionPopup());
        // Takes the button out of the card's layout, so that it can sit in the corner.
        info.Object.Add(new LayoutItem { Ignored = true });
        info.Object.At(22, -22, Anchors.TopLeft);
        return Card(Width,
            Heading(Localization.Localize("alphabet_collection_upper", "ALPHABET COLLECTION"), 76),
            Paragraph(string.Format(Localization.Localize("collection_#", "Collection {0}"), Alphabet.CollectionsComplete + 1), 44),
            board.Object.Parent!.Parent,
            InColumn(14, LetterBoxView.Of(Alphabet.Box, GemSize), Paragraph(Localization.Localize("alphabet_box_hint", "Letters in your box"), 38)),
            AlphabetReward.View(120),
            info.Object, Closer(Close));
    }

    SceneObject Complete()
    {
        board.Object.Parent!.Parent!.Add(new Wave());
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect);
        return new SceneObject("complete")
        {
            Rays(2300, Palette.Gold.Fade(0.5f), 7),
            Card(Width, Heading(Localization.Localize("collection_complete_e_upper", "COLLECTION COMPLETE!"), 84), board.Object.Parent!.Parent, AlphabetReward.View(190), collect.Object),
        };
    }

    protected override void OnStarted()
    {
        if (collect == null)
            return;
        ThrowConfetti(Object);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ChapterComplete);
    }

    /// <summary>What waits to be collected isn't closed away.</summary>
    protected internal override void OnBackKey()
    {
        // In progress the key closes; on a complete collection it collects as the button would;
        // once collecting has begun it does nothing, as the button is off.
        if (collect == null)
            Close();
        else if (collect.Interactable)
            Collect();
    }

    void Collect()
    {
        // Comes before the payment, so that neither a second press nor the back key collects
        // twice.
        collect!.Interactable = false;
        var coins = Alphabet.Collect();
        // Nothing was paid, so there is nothing to celebrate or to fly.
        if (coins == 0)
        {
            Close();
            return;
        }
        // The manager has handed out the coins already; the counter holds them back so that they
        // seem to arrive with the flight.
        Currency.Coins.HoldBack(coins, until: this);
        StartRoutine(Celebrate(coins));
    }

    IEnumerator Celebrate(decimal coins)
    {
        // The star bursts at the middle cell: index 2 in a word of five letters and also in one of
        // four.
        foreach (var row in board.getLines)
            ParticleEffects.StarBurst.PlayOn(row.cells[row.cells.Count / 2].Object);
        yield return Wait.Seconds(CelebrationSeconds);
        Currency.Coins.Fly(collect!.Object, coins, then: ShowNext);
    }

    void ShowNext()
    {
        // If the popup began to close while the coins flew, no new one is opened.
        if (!IsClosing)
            Popups.OpenNext(new AlphabetCollectionPopup());
        Close();
    }
}
