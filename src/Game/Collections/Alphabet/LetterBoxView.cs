using static Game.Look;

namespace Game;

/// <summary>The places of the box, as far as they are filled.</summary>
static class LetterBoxView
{
    const float Gap = 0.14f;

    public static SceneObject Of(IReadOnlyList<string> letters, float size)
    {
        var filled = letters.Take(Alphabet2Manager.BoxSize).Select(letter => LetterGem.View(Alphabet2Manager.Instance!.RarityOf(letter), size));
        var view = InRow(size * Gap, [.. filled, .. Enumerable.Range(0, Math.Max(0, Alphabet2Manager.BoxSize - letters.Count)).Select(_ => LetterGem.Gap(size))]);
        return view.Named("box");
    }
}
