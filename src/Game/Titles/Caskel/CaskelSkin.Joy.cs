/*
 * Lays a tilted grid of faint glass patches over the screen and lets it drift for WanderSeconds.
 * The drift runs from (-160, 90) to (160, -90), so it passes the centre halfway.
 */
using SkiaSharp;

namespace Game;

/// <summary>The colours of the glass wander over the screen, like the sun's on a floor.</summary>
public sealed partial class CaskelSkin
{
    const float WanderSeconds = 2.2f, Lean = -24, Patch = 190;

    static readonly SKColor[] glass = [Palette.Hex("#FF4A70"), Palette.Hex("#FFC24A"), Palette.Hex("#3CC48E"), Palette.Hex("#6A94FF"), Palette.Hex("#B06AF0")];

    public override SceneObject Joy(IReadOnlyList<Box> words)
    {
        const int columns = 5, rows = 7;
        var window = new SceneObject("window") { Rotation = Lean, Position = new(-160, 90) };
        for (var i = 0; i < columns * rows; i++)
        {
            var (column, row) = (i % columns, i / columns);
            // One column on shifts the colour by 2 and one row on by 3, out of five, so patches
            // side by side or one above the other differ.
            var light = new SceneObject("light") { new Shape { Fill = glass[(column * 2 + row * 3) % glass.Length].Fade(0.3f), Radius = 8, Touchable = false } };
            (light.Size, light.Position) = (new(Patch * 0.93f, Patch * 1.36f), new((column - columns / 2) * Patch, (rows / 2 - row) * Patch * 1.43f));
            window.Add(light);
        }
        window.MoveBy(new(320, -180), WanderSeconds).Ease(Ease.InOutSine);
        return Show(WanderSeconds, window);
    }
}
