/*
 * Shows the word being formed in a TextPreview bubble, with a button on either side. The buttons
 * decide nothing themselves: they raise Decided, and the grid judges or drops the word. Show is
 * called for each change of the word, ShowButtons after a tap, and Leave at the end, to colour the
 * bubble, play the sound and fade out.
 */
using Game;
using static Game.Look;

namespace Ombrel;

/// <summary>The word that is being formed. One that is tapped letter by letter has a button to submit it and one to drop it.</summary>
public sealed class OmbrelTextPreview : Component
{
    const float ButtonRadius = 50, Beside = 26;

    readonly TextPreview bubble;
    readonly PushButton submit = Disc("Submit", "check-sign", ButtonRadius), deny = Disc("Deny", "close", ButtonRadius);

    OmbrelTextPreview(TextPreview bubble) => this.bubble = bubble;

    /// <summary>The word is submitted, or dropped (false).</summary>
    public event Action<bool>? Decided;

    public static OmbrelTextPreview View()
    {
        var bubble = TextPreview.View();
        var preview = new OmbrelTextPreview(bubble.Get<TextPreview>()!);
        preview.submit.Clicked = () => preview.Decided?.Invoke(true);
        preview.deny.Clicked = () => preview.Decided?.Invoke(false);
        _ = new SceneObject("Letters") { preview, bubble, preview.deny, preview.submit };
        return preview;
    }

    protected override void OnStarted() => ShowButtons(false);

    public void Show(string word)
    {
        bubble.SetText(word);
        bubble.SetActive(true, false);
        bubble.FadeIn();
        // Each new word hides the buttons, so a swipe doesn't show them. Whoever wants them must
        // call ShowButtons after Show.
        ShowButtons(false);
        // Posted at every change of the word, taps included, not just when a drag begins.
        NotificationCenter.DefaultCenter.PostNotification(this, TextPreview.ON_DRAG_BEGIN);
    }

    public void ShowButtons(bool areShown)
    {
        deny.Object.Active = submit.Object.Active = areShown;
        // Measured from the bubble's width at this moment, so the text must be set before. A
        // bubble 300 wide puts the buttons at 150 + 50 + 26 = 226 to each side, which leaves a gap
        // of 26.
        var aside = bubble.backgroundRT.Width / 2 + ButtonRadius + Beside;
        (deny.Object.Position, submit.Object.Position) = (new(-aside, 0), new(aside, 0));
    }

    /// <param name="verdict">Null for a word that nobody judges.</param>
    public void Leave(WordVerdict? verdict)
    {
        ShowButtons(false);
        // Null matches no case: the bubble fades in the colour it has, without a sound.
        switch (verdict)
        {
            // Both count as right and share the colour; only the sound tells them apart.
            case WordVerdict.Target or WordVerdict.Extra:
                bubble.SetAnswerColor();
                AudioController.Sounds?.PlayGeneralSound(verdict == WordVerdict.Target ? AudioDefinition.GeneralClip.WordFound : AudioDefinition.GeneralClip.ExtraWordFound);
                break;
            case WordVerdict.Known:
                bubble.SetExistColor();
                AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordExist);
                break;
            case WordVerdict.Wrong:
                bubble.SetWrongColor();
                AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordIncorrect);
                break;
        }
        bubble.FadeOut();
    }
}
