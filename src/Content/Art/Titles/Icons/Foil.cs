/*
 * Draws a silver foil that is partly rubbed away, with red rays showing in the gap and a gem and a
 * coin on top. The rays are a shader, and the strokes of the rubbing decide where it is seen.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Foil(SKCanvas canvas)
    {
        const string ink = "#2B1520";
        canvas.DrawRect(0, 0, 100, 100, Brush.Along(new(0, 0), new(100, 100), "#EEF2F6", "#AEB6C2", "#F6F8FA", "#98A2B0"));
        // Rays, as far as the coin has rubbed them free.
        var rays = Enumerable.Range(0, 48);
        // Two stops of one colour bound each of the 24 rays, and neighbours share a position,
        // which makes the edge hard: stops 1 and 2 both lie at 1/24.
        using var burst = SKShader.CreateSweepGradient(new(59, 0), [.. rays.Select(i => SKColor.Parse(i / 2 % 2 == 0 ? "#E23B26" : "#F0683E"))], [.. rays.Select(i => (i + 1) / 2 / 24f)]);
        var rubbed = string.Concat(Enumerable.Range(-6, 13).Select(i => $"M-80 {i * 12}H{(i % 2 == 0 ? 82 : 91)}"));
        // The turn also carries the rays' centre, from 59, 0 to about 42, 42 behind the gem.
        canvas.Outlined(ink, 1.8f, () => canvas.At(0, 0, () => canvas.Shape(Brush.Shaded(burst).Stroked(15), rubbed), 45));
        canvas.Outlined(ink, 2.4f, () =>
        {
            canvas.Shape("#3CC8C4", "M11 34L26 14H60L75 34L43 72Z");
            canvas.Shape("#C9FFF2", "M26 14L31 34H11ZM60 14L55 34H75ZM31 34H55L43 72Z");
            canvas.Stroke(ink, 2, "M11 34H75M26 14L31 34L43 72L55 34L60 14M31 34L43 14L55 34");
        }, 3.4f, 2.6f);
        canvas.Outlined(ink, 2, () =>
        {
            canvas.Disc(77, 76, 15, "#FFC02E");
            canvas.Shape("#FFF1D2", Drawing.Star(77, 76.5f, 10, 5, 5));
        }, 3, 2.4f);
    }
}
