/*
 * Draws an endless strip from a fixed list of symbols, by wrapping each one's distance from the
 * current place. View builds the window and fills the reel, so it must come before SpinTo. SpinTo
 * then animates the place through Show, which alone moves and hides symbols.
 */
using static Game.Look;

namespace Game;

/// <summary>A strip of symbols behind a window. It runs for some rounds and comes to rest on one of them.</summary>
public sealed class SlotMachineReel : Component
{
    const float WindUp = 0.35f, RoundSeconds = 0.16f, RestSeconds = 0.75f;

    readonly List<SceneObject> symbols = [];
    /// <summary>
    /// The place counts in symbols, with fractions, and is not wrapped: with 10 symbols, 37 shows
    /// symbol 7.
    /// </summary>
    float height, place;

    public static SceneObject View(SlotMachineReel reel, Vector2 size, IEnumerable<SceneObject> symbols)
    {
        var strip = new SceneObject("strip") { reel };
        reel.height = size.Y;
        foreach (var symbol in symbols)
        {
            reel.symbols.Add(symbol);
            strip.Add(symbol);
        }
        reel.Show(0);
        var window = new SceneObject("Reel") { new Shape { Fill = Palette.PanelFace, Radius = 30, Outline = new(8, Palette.SandEdge) }, new SceneObject("window") { new Clip { Radius = 26 }, strip }.Fill(8, 8, 8, 8) };
        window.Size = size;
        return window;
    }

    /// <summary>Text symbols, such as digits.</summary>
    public static SceneObject Symbol(string text) => Heading(text, 170).Object;

    public void SpinTo(int symbol, int rounds, Action? then = null)
    {
        // Rounding up to whole turns makes the strip end on the symbol from any place: with 10
        // symbols, place 3, 2 rounds and symbol 7, it is ceil(2.3) * 10 + 7 = 37. The list must
        // not be empty, as its count is the divisor.
        var (start, end) = (place, MathF.Ceiling(place / symbols.Count + rounds) * symbols.Count + symbol);
        new Sequence()
            .Append(Tweens.To(() => start, Show, start - 0.45f, WindUp).Ease(Ease.OutQuad))
            .Append(Tweens.To(() => start - 0.45f, Show, end - 1, rounds * RoundSeconds * symbols.Count / 4))
            .Append(Tweens.To(() => end - 1, Show, end, RestSeconds).Ease(Ease.OutBack))
            .On(this).Then(() => then?.Invoke());
    }

    /// <summary>Symbols move down as the place grows; each comes in again from above.</summary>
    void Show(float place)
    {
        this.place = place;
        for (var i = 0; i < symbols.Count; i++)
        {
            // The remainder keeps its sign, so it is folded to the shorter way round: with 10
            // symbols at place 9, symbol 0 gives -9, which becomes 1, the next to come in.
            var away = (i - place) % symbols.Count;
            away = away > symbols.Count / 2f ? away - symbols.Count : away < -symbols.Count / 2f ? away + symbols.Count : away;
            symbols[i].Position = new(0, away * height);
            symbols[i].Active = MathF.Abs(away) < 1.2f;
        }
    }
}
