using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>A row of lamps for steps that are done one after the other. The newest lights up a moment later than the rest.</summary>
public sealed class Lamps : Component
{
    const float Wait = 0.5f, Swell = 0.6f, Seconds = 0.5f;

    /// <param name="size">Of each.</param>
    /// <param name="colors">One for each lamp, dark where nothing was done yet.</param>
    /// <param name="newest">Null when nothing is new.</param>
    public static SceneObject View(float size, IEnumerable<SKColor> colors, int? newest = null)
    {
        var row = new SceneObject("lamps") { new Row { Spacing = size * 0.5f }, new Lamps { newest = newest } };
        foreach (var color in colors)
        {
            var lamp = new SceneObject("lamp") { new Shape { IsOval = true, Fill = new(color.Toward(SKColors.White, 0.5f), color), Shadow = new(0, size * 0.3f, color.Fade(color == Dark ? 0 : 0.8f)), Touchable = false } };
            lamp.Size = new(size);
            row.Add(lamp);
        }
        return row;
    }

    public static readonly SKColor Dark = Palette.Hex("#5A3A66"), Lit = Palette.Hex("#FFC24A"), Right = Palette.Hex("#2FBF8E"), Wrong = Palette.Hex("#E0406A");

    int? newest;

    protected override void OnStarted()
    {
        if (newest is { } index)
            After(Wait, () => Object.Children[index].PunchScale(Swell, Seconds));
    }
}
