/*
 * Shows one letter in an object as large as a board square and keeps its cell and whether it is
 * used. ToastBoard calls Choose as the trace takes or leaves the letter, and Use when jam covers
 * it. Nothing sets IsUsed back, so a new level needs new tiles.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordFill;

/// <summary>A letter on the bread.</summary>
sealed class ToastLetter : Component
{
    const float Size = 128, Chosen = 1.12f;

    readonly Label letter = Skin.Wear(MinigameSkin.Instance, static () => Heading(name: "letter"));

    public Cell Cell { get; private init; }
    public string Text => letter.Text;

    /// <summary>Under jam.</summary>
    public bool IsUsed { get; private set; }

    public static ToastLetter View(char letter, Cell cell)
    {
        var tile = new ToastLetter { Cell = cell };
        tile.letter.Text = $"{letter}";
        (tile.letter.Size, tile.letter.Wraps) = (Size, false);
        new SceneObject($"letter {letter}") { tile, tile.letter }.Size = new(ToastBoard.Square);
        return tile;
    }

    public void Choose(bool isChosen) => Object.ScaleTo(isChosen ? Chosen : 1, 0.12f).Ease(Ease.OutBack);

    public void Use()
    {
        IsUsed = true;
        letter.ColorTo(SKColors.White, 0.2f);
        Choose(false);
    }
}
