/*
 * Shows a card that turns between a sleeping face and a word by narrowing to nothing, swapping
 * sides and widening again. View has to be called before the card is turned or leaves, as it
 * builds what these animate. The table moves and scales the outer Place, while the card's own
 * animations scale the inner view, so neither disturbs the other. IsFaceUp changes when a turn
 * begins, not when the word appears.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordMemory;

/// <summary>A card with a sleeping face on its back and a word on its front.</summary>
sealed class CardItem(string word)
{
    public const float Size = 300;

    const float TurnSeconds = 0.12f, LeaveSeconds = 0.35f;

    static readonly Gradient asleep = new(Palette.Hex("#A06ADE"), Palette.Hex("#7A3EBA"));

    readonly Shape face = new() { Radius = Size * 0.17f, Lip = new(Size * 0.05f, Palette.Hex("#4B2278")), Shadow = new(8, 10, SKColors.Black.Fade(0.3f)) };
    readonly Label label = Skin.Wear(MinigameSkin.Instance, () => Heading(word, Size * 0.26f));
    SceneObject view = null!;

    public Action? Clicked;
    public string Word => word;
    public bool IsFaceUp { get; private set; }
    public bool HasLeft { get; private set; }

    /// <summary>Where it lies, in any size.</summary>
    public SceneObject Place { get; private set; } = null!;

    public SceneObject View()
    {
        view = Box("Card", Size, Size);
        label.FitLine(Size * 0.26f, Size * 0.12f);
        label.Object.Size = new(Size * 0.88f, Size * 0.4f);
        view.Add(face);
        // Clicked is read at the touch, so it may also be set after View.
        view.Add(new PushButton { Clicked = () => Clicked?.Invoke() });
        view.Add(label);
        Show(isUp: false);
        return Place = new SceneObject("Place") { view };
    }

    public void FaceUp() => Turn(isUp: true);
    public void FaceDown() => Turn(isUp: false);

    /// <summary>It bumps against its twin and hops off the table.</summary>
    public void Leave()
    {
        // From here on Turn does nothing, and IsFaceUp stays true. The new name takes the card out
        // of those that can be found as "Card".
        HasLeft = true;
        view.Name = "Gone";
        view.Jump(60, LeaveSeconds);
        view.ScaleTo(0, LeaveSeconds).Ease(Ease.InBack);
    }

    void Turn(bool isUp)
    {
        if (IsFaceUp == isUp || HasLeft)
            return;
        IsFaceUp = isUp;
        // A turn still under way would go on changing the same scale.
        view.KillTweens();
        view.ScaleTo(new Vector2(0, 1.06f), TurnSeconds).Then(() =>
        {
            // The sides are swapped at zero width, 0.12 seconds in, where the change can't be
            // seen.
            Show(isUp);
            view.ScaleTo(1, TurnSeconds).Ease(Ease.OutBack);
        });
    }

    void Show(bool isUp)
    {
        face.Fill = isUp ? MinigameSkin.Instance.Cream : asleep;
        face.Finish = isUp ? null : new(PaintSleeper);
        label.Object.Active = isUp;
    }

    /// <summary>Closed eyes, a small mouth, warm cheeks.</summary>
    static void PaintSleeper(SKCanvas canvas, SKRect bounds)
    {
        // All measures are shares of the width: at 300 the eyes lie 57 to either side. Arcs from
        // 20 degrees over 140 follow the lower edge of their ovals, which makes lids and mouth
        // curve downwards.
        var (x, y, s) = (bounds.MidX, bounds.MidY, bounds.Width);
        using var line = Brush.Line("#3A1668", s * 0.028f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.DrawArc(SKRect.Create(x + side * s * 0.19f - s * 0.075f, y - s * 0.1f, s * 0.15f, s * 0.12f), 20, 140, false, line);
            using var cheek = Brush.Fill("#66FF8AB8");
            canvas.DrawOval(x + side * s * 0.3f, y + s * 0.09f, s * 0.07f, s * 0.045f, cheek);
        }
        canvas.DrawArc(SKRect.Create(x - s * 0.05f, y + s * 0.03f, s * 0.1f, s * 0.07f), 20, 140, false, line);
    }
}
