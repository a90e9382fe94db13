using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>Words that one chooses between have one size, or the odd one would show by its looks.</summary>
static class EvenWords
{
    public static Label Word(SKColor? color = null)
    {
        var word = Skin.Wear(MinigameSkin.Instance, () => Heading(size: 60, color: color));
        word.Wraps = false;
        return word;
    }

    /// <param name="room">The width that the longest one may take.</param>
    public static void Fit(IReadOnlyCollection<Label> words, float room, float largest)
    {
        foreach (var word in words)
            word.Size = largest;
        var size = largest * MathF.Min(1, room / words.Max(word => word.PreferredWidth));
        foreach (var word in words)
            word.Size = size;
    }
}
