using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>The outline of what the board shows, drawn on the pane with a finger; inside, the thing's own colour shines through.</summary>
public sealed class ThingOutline : Graphic
{
    const float Margin = 0.15f, Corner = 0.34f, Bridge = 0.34f, LineWidth = 0.06f, Opacity = 0.66f, Shade = 0.26f;

    static Dictionary<string, string>? colours;

    SKPath? outline;
    SKPathEffect? rounding;
    SKColor colour;
    float step;

    public ThingOutline() => Touchable = false;

    /// <param name="places">Of the tiles' middles, y up.</param>
    /// <param name="step">From one tile to the next.</param>
    public void Show(string thing, IEnumerable<Vector2> places, float step)
    {
        colours ??= BuiltInData.Read<Dictionary<string, string>>("game/Ombrel/things") ?? [];
        this.step = step;
        colour = colours.TryGetValue(thing, out var own) ? Palette.Hex(own) : Palette.Hex("#3F6A76");
        outline?.Dispose();
        outline = new SKPath();
        Redraw();
        rounding?.Dispose();
        rounding = SKPathEffect.CreateCorner(step * Corner);
        // Each tile's square reaches over half of the gap to the next, so that they run together. Those that touch at a corner get a bridge.
        var all = places.ToList();
        foreach (var place in all)
            Join(place, 0.5f + Margin);
        foreach (var (one, other) in all.SelectMany(one => all.Select(other => (one, other))).Where(pair => IsSlanting(pair.other - pair.one)))
            Join((one + other) / 2, Bridge);

        bool IsSlanting(Vector2 way) => way.X > step / 2 && way.X < step * 1.5f && MathF.Abs(way.Y) > step / 2 && MathF.Abs(way.Y) < step * 1.5f;

        void Join(Vector2 middle, float half)
        {
            using var builder = new SKPathBuilder();
            builder.AddRect(SKRect.Create(middle.X - half * step, -middle.Y - half * step, 2 * half * step, 2 * half * step));
            using var square = builder.Detach();
            var joined = outline.Op(square, SKPathOp.Union);
            outline.Dispose();
            outline = joined;
        }
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (outline == null)
            return;
        using var inside = Brush.Fill(colour.Toward(SKColors.Black, Shade).Fade(Opacity * Alpha));
        using var line = Brush.Line(SKColors.White.Fade(0.7f * Alpha), step * LineWidth);
        (inside.PathEffect, line.PathEffect) = (rounding, rounding);
        canvas.DrawPath(outline, inside);
        canvas.DrawPath(outline, line);
    }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => outline is { } path ? SKRect.Inflate(path.Bounds, step, step) : SKRect.Empty;
}
