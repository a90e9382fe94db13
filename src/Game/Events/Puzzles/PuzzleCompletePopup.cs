/*
 * Celebrates a whole picture and hands over to its prize. Coins were paid when the picture was
 * completed, so it is settled on showing and the button plays their flight before the next picture
 * opens. A bonus game is started by the button and settles the picture through a callback.
 */
using static Game.Look;

namespace Game;

/// <summary>A picture made whole, and its prize. The next one follows.</summary>
public sealed class PuzzleCompletePopup : Popup
{
    const float Width = 900, PictureSide = 660;

    public required PuzzlePicture Picture;

    PushButton collect = null!;

    static PuzzleCollectionHandler Event => Features.Get<PuzzleCollectionHandler>()!;

    public static PuzzleCompletePopup Example() => new() { Picture = PuzzlePicture.All[0] };

    protected override SceneObject View() => Card(Width,
        Heading(Picture.FullTitle, 76),
        Picture.View(PictureSide),
        Paragraph(Localization.Localize("puzzle_complete", "The picture is complete and joins your collection!"), 42),
        EventLook.Prize(Event.Prize),
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect));

    protected override void OnStarted()
    {
        ThrowConfetti(Object);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        if (Event.Prize.Game == BonusGame.None)
            Event.Settle(Picture);
    }

    void Collect()
    {
        // Switched off first, so that a second touch can't start the flight or the game again.
        collect.Interactable = false;
        if (Event.Prize.Game == BonusGame.None)
            Currency.Coins.Fly(from: Object, amount: Event.Prize.Coins, then: ShowNext);
        else
        {
            // Until the game calls back, the picture stays queued and the event's popup shows it
            // again.
            Features.Any(feature => feature.Play(Event.Prize.Game, "PuzzleCollection", () => Event.Settle(Picture)));
            Close();
        }
    }

    void ShowNext()
    {
        // The coins take time to fly, and the event may have ended or the popup been closed
        // meanwhile.
        if (Event.IsOn && !IsClosing)
            Popups.OpenNext(new PuzzleProgressPopup());
        Close();
    }
}
