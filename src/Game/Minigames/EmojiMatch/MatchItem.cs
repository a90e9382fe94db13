/*
 * Builds and restyles one item of a matching game, either a picture card or a phrase. Card and
 * Phrase are the ways in: both call the private constructor for the plain face and then add their
 * content to Object. Show swaps fill, lip and scale for a state; Complete records the outcome,
 * goes through Show and adds a badge. Cards hold their thread at the right edge and phrases at the
 * left, so the badge goes to the other side.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.EmojiMatch;

/// <summary>
/// The numbers of these states index faces and edges, so a new or moved state needs the same change
/// in both arrays.
/// </summary>
enum MatchDisplayState { Unselected, Selected, Correct, Incorrect }

/// <summary>A card with pictures, or a phrase.</summary>
sealed class MatchItem
{
    const float Corner = 56, Edge = 14, Mark = 84, Selected = 1.05f;

    static readonly Gradient[] faces = [MinigameSkin.Instance.Cream, Palette.Hex("#FFF0C8"), Palette.Hex("#D8F6E4"), Palette.Hex("#FFD9D4")];
    static readonly Lip[] edges = [new(Edge, Palette.Hex("#A592DC")), new(Edge, Palette.Hex("#E2A83C")), new(Edge, Palette.Hex("#5CBE92")), new(Edge, Palette.Hex("#D8685C"))];

    readonly Shape face = new() { Radius = Corner, Shadow = new(14, 16, Palette.Hex("#301870").Fade(0.34f)) };

    /// <summary>Belongs to the one of the other kind with the same number.</summary>
    public int Index { get; }

    public bool IsCard { get; }
    public bool IsCompleted { get; private set; }
    public SceneObject Object { get; }

    MatchItem(int index, bool isCard, Vector2 size)
    {
        (Index, IsCard) = (index, isCard);
        Object = new($"{(isCard ? "Card" : "Phrase")}{index + 1}") { face };
        Object.Size = size;
        Show(MatchDisplayState.Unselected);
    }

    /// <summary>Where threads are tied: the edge that looks at the others.</summary>
    public Vector2 GetLinePosition() => new(Object.X + (IsCard ? 1 : -1) * (Object.Width / 2 - 8), Object.Y);

    /// <summary>The finger is well inside.</summary>
    public bool IsMeant(Vector2 finger) => Vector2.Abs(Object.FromScreen(finger)) is var way && way.X < Object.Width / 4 && way.Y < Object.Height / 4;

    public static MatchItem Card(int index, string emojis, Vector2 size)
    {
        var item = new MatchItem(index, isCard: true, size);
        var names = emojis.Split(',');
        // Each picture gets a square cell, limited by the height or by its share of the width. On
        // a 400 by 200 card three names get min(148, 120) = 120, with centres at -120, 0 and 120.
        // Split gives at least one entry, so nothing is divided by zero.
        var room = MathF.Min(size.Y * 0.74f, (size.X - 40) / names.Length);
        for (var i = 0; i < names.Length; i++)
            item.Object.Add(EmojiDisplay.View(room * 0.94f, names[i]).At((i - (names.Length - 1) / 2f) * room, 0));
        return item;
    }

    public static MatchItem Phrase(int index, string phrase, Vector2 size, float letters)
    {
        var item = new MatchItem(index, isCard: false, size);
        var text = Skin.Wear(MinigameSkin.Instance, () => Heading(phrase));
        text.Size = letters;
        item.Object.Add(text.Object.Fill(24, 12, 24, 12));
        return item;
    }

    public void Show(MatchDisplayState state)
    {
        (face.Fill, face.Lip) = (faces[(int)state], edges[(int)state]);
        Object.ScaleTo(state == MatchDisplayState.Selected ? Selected : 1, 0.12f).Ease(Ease.OutBack);
    }

    public void Complete(bool matched)
    {
        // After a wrong match it stays false, though the item is marked as well.
        IsCompleted = matched;
        Show(matched ? MatchDisplayState.Correct : MatchDisplayState.Incorrect);
        var mark = new SceneObject("mark") { new Shape { IsOval = true, Fill = matched ? MinigameSkin.Instance.Green : Palette.Hex("#D8485C"), Outline = new(7, SKColors.White), Touchable = false }, Icon(matched ? "check" : "close", Mark * 0.6f) };
        mark.Size = new(Mark);
        // The badge sits at the top corner away from the thread, drawn inwards by 25.2 for a card
        // and -25.2 for a phrase.
        mark.At((IsCard ? 1 : -1) * Mark * 0.3f, -Mark * 0.2f, IsCard ? Anchors.TopLeft : Anchors.TopRight);
        Object.Add(mark);
        mark.Scale = new(0.3f);
        mark.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        if (!matched)
            Object.ShakeRotation(5, 0.4f);
    }
}
