/*
 * Builds the panel that shows a text over a drawn outline, and pops it whenever the text changes.
 * View must run before Say, because it creates the scene object that Say animates. The outline is
 * computed from whatever bounds the shape is given, so it follows the panel's size.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordQuiz;

/// <summary>Says the clue.</summary>
sealed class SpeechBubble
{
    const float Corner = 60, Lip = 14;

    readonly Label text = Skin.Wear(MinigameSkin.Instance, static () => Heading(size: 92));

    public SceneObject Object { get; private set; } = null!;

    public SceneObject View()
    {
        (text.Size, text.MaxSize, text.MinSize, text.Balances) = (0, 92, 44, true);
        return Object = new SceneObject("Clue")
        {
            new Shape { Form = Outline, Fill = MinigameSkin.Instance.Cream, Lip = new(Lip, Palette.Hex("#B9B0E4")), Shadow = new(16, 18, MinigameSkin.Instance.Night.Fade(0.4f)) },
            text.Object.Fill(50, 40, 50, 90),
        };
    }

    public void Say(string clue)
    {
        text.Text = clue;
        // Ends a pop still running from the previous clue, so that two tweens don't fight over the
        // scale.
        Object.KillTweens();
        Object.Scale = new(0.9f);
        Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    /// <summary>With a tail at its lower left.</summary>
    static SKPath Outline(SKRect bounds)
    {
        const float tail = 64;
        using var bubble = new SKPathBuilder();
        bubble.AddRoundRect(new(bounds.Left, bounds.Top, bounds.Right, bounds.Bottom - tail), Corner, Corner);
        using var point = new SKPathBuilder();
        // The tail starts 40 above the body's lower edge and its right corner lies 1 inside it, so
        // the shapes overlap and the union is one outline without a seam.
        point.MoveTo(bounds.Left + 110, bounds.Bottom - tail - 40);
        point.LineTo(bounds.Left + 110, bounds.Bottom);
        point.LineTo(bounds.Left + 210, bounds.Bottom - tail - 1);
        point.Close();
        using var box = bubble.Detach();
        using var end = point.Detach();
        return box.Op(end, SKPathOp.Union);
    }
}
