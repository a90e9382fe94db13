/*
 * Shows a message card that goes away by itself. ShowMessage sets the text, and SetVisible builds
 * one sequence: 0.2 seconds to grow in, 4 to stay, 0.1 to fade out. The closing button runs only
 * the last part. canvasSeq holds the latest sequence, so that the next call can stop it.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>Says something over the board for a few seconds.</summary>
public sealed class FerrixMessageBanner : Component
{
    const float InSeconds = 0.2f, StaySeconds = 4, OutSeconds = 0.1f, Width = 760;

    readonly OpacityGroup canvasGroup = new() { Alpha = 0, Interactable = false, BlocksTouches = false };
    readonly Label labelMessage = Paragraph("", 46, Palette.Ink, "message");
    Tween? canvasSeq;

    public static FerrixMessageBanner View()
    {
        var banner = new FerrixMessageBanner();
        banner.labelMessage.Object.Width = Width - 2 * CardPadding;
        _ = new SceneObject("Banner") { Width = Width, Content = { banner, banner.canvasGroup, CardFace(48), new Column { Padding = new(CardPadding, 34) }, banner.labelMessage, Closer(() => banner.SetVisible(false)) } };
        return banner;
    }

    public void ShowMessage(string text)
    {
        labelMessage.Text = text;
        SetVisible(true);
    }

    public void SetVisible(bool isVisible)
    {
        // Otherwise the way out of an earlier message would hide the new one too soon.
        canvasSeq?.Kill();
        var steps = new Sequence();
        if (isVisible)
        {
            (canvasGroup.Alpha, canvasGroup.Interactable, canvasGroup.BlocksTouches, Object.Scale) = (0, true, true, Vector2.Zero);
            steps.Append(canvasGroup.FadeTo(1, InSeconds).Ease(Ease.Linear)).Join(Object.ScaleTo(1, InSeconds).Ease(Ease.OutBack)).Wait(StaySeconds);
        }
        // The card takes touches until it has faded; the last call lets them through again.
        canvasSeq = steps.Append(canvasGroup.FadeTo(0, OutSeconds).Ease(Ease.Linear)).Join(Object.ScaleTo(1.15f, OutSeconds).Ease(Ease.Linear))
            .Call(() => (canvasGroup.Interactable, canvasGroup.BlocksTouches) = (false, false)).On(this);
    }
}
