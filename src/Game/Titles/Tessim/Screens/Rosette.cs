/*
 * Draws a tiled star of ten equal sectors, whose outer points turn golden one after another as
 * Gilded rises. Draw paints a round ground, lays each sector's tiles through Lay, and ends with
 * the boss and the small star from Core. Corners are given as a distance, in shares of 455 units,
 * and a direction, in twentieths of a turn. The static paints are shared and changed while
 * drawing, so each step must set the colour it needs and leave no shader behind.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>The star that a chapter's tiles are laid to: one of its ten points is gilded for each tenth of the chapter.</summary>
public sealed class Rosette : Graphic
{
    public const int Points = 10;

    /// <summary>
    /// Each tile is shrunk to this share about its middle, which leaves the joints between
    /// neighbours.
    /// </summary>
    const float Joint = 0.94f;

    static readonly SKPaint fill = new() { IsAntialias = true };
    static readonly SKPaint soft = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
    static readonly SKPaint edge = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, Color = SKColors.White.Fade(0.5f) };

    static readonly Dictionary<char, (SKColor Light, SKColor Body, SKColor Deep)> glazes = new()
    {
        ['b'] = Glaze("#5C9BFF", "#1F5FD6", "#123C96"), ['g'] = Glaze("#62CF86", "#1F9A52", "#0E6234"), ['p'] = Glaze("#B98AF0", "#7B45C6", "#4C2488"),
        ['r'] = Glaze("#FF8674", "#DB3F36", "#931E20"), ['t'] = Glaze("#5FD9DC", "#149BA8", "#0A616E"), ['y'] = Glaze("#FFDC6A", "#F2AE16", "#A86A06"),
        ['.'] = Glaze("#DDE5F0", "#D0DAE8", "#B8C6DA"),
    };

    /// <summary>
    /// Built once, since its size is in the star's own units and Draw scales the canvas.
    /// </summary>
    static readonly SKPath core = Core();

    float gilded;

    public Rosette() => Touchable = false;

    /// <summary>How many points are golden; a part of one while it is being laid.</summary>
    public float Gilded { get => gilded; set => Set(ref gilded, value); }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => bounds;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        // Only the width counts, and the circles go round the canvas's origin.
        var radius = bounds.Width / 2;
        fill.Color = SKColors.White;
        canvas.DrawCircle(0, 0, radius, fill);
        fill.Color = Palette.Hex("#E6ECF5");
        canvas.DrawCircle(0, 0, radius * 0.975f, fill);
        canvas.Save();
        // Puts 455 units at 0.875 of the radius, so the farthest corner, at 1.08, reaches 0.945
        // and stays on the inner disc.
        canvas.Scale(radius * 0.875f / 455);
        for (var point = 0; point < Points; point++)
        {
            // Twenty directions make a turn, so ten sectors are two apart: a is the sector's axis,
            // and a + 1 lies halfway to the next.
            var (a, isOdd) = (2 * point, point % 2 == 1);
            Lay(canvas, 'b', (0.62f, a + 1), (0.78f, a + 0.12f), (0.89f, a + 1), (0.78f, a + 1.88f));
            Lay(canvas, isOdd ? 'p' : 'r', (0.44f, a), (0.60f, a + 0.9f), (0.77f, a), (0.60f, a - 0.9f));
            Lay(canvas, 't', (0.30f, a + 1), (0.43f, a + 0.1f), (0.585f, a + 1), (0.43f, a + 1.9f));
            Lay(canvas, isOdd ? 'b' : 'g', (0, a), (0.29f, a + 0.95f), (0.42f, a), (0.29f, a - 0.95f));
            (float, float)[] outer = [(0.80f, a), (0.905f, a + 0.62f), (1.08f, a), (0.905f, a - 0.62f)];
            // The pale tile is laid for every point, so a point not yet golden, or only partly,
            // still shows its place.
            Lay(canvas, '.', outer);
            // At 3.4, points 0 to 2 are wholly golden, point 3 has a share of 0.4 and the rest get
            // none. A partial tile grows from 0.94 on the axis: at 0.4 its inner corner is at
            // 0.884 instead of 0.80.
            if (Math.Clamp(gilded - point, 0, 1) is > 0 and var share)
                Lay(canvas, 'y', [.. outer.Select(corner => (0.94f + (corner.Item1 - 0.94f) * share, a + (corner.Item2 - a) * share))]);
        }
        // The deep circle lies 5 lower, so it shows as a rim beneath the light one.
        fill.Color = glazes['y'].Deep;
        canvas.DrawCircle(0, 5, 78, fill);
        fill.Color = glazes['y'].Light;
        canvas.DrawCircle(0, 0, 78, fill);
        fill.Color = glazes['y'].Body;
        canvas.DrawPath(core, fill);
        canvas.Restore();
    }

    /// <param name="corners">How far out, and in which direction: twenty go round.</param>
    static void Lay(SKCanvas canvas, char glaze, params ReadOnlySpan<(float Out, float Way)> corners)
    {
        var points = new SKPoint[corners.Length];
        for (var i = 0; i < points.Length; i++)
        {
            // Direction 0 points up, because y grows downwards and the cosine is negated; 5 points
            // right and 10 down.
            var (sin, cos) = MathF.SinCos(corners[i].Way * MathF.PI / Points);
            points[i] = new(455 * corners[i].Out * sin, -455 * corners[i].Out * cos);
        }
        // The mean of the corners is the point that the tile shrinks towards.
        var middle = new SKPoint(points.Average(point => point.X), points.Average(point => point.Y));
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. points.Select(point => new SKPoint(middle.X + (point.X - middle.X) * Joint, middle.Y + (point.Y - middle.Y) * Joint))], close: true);
        using var piece = builder.Detach();
        var (light, body, deep) = glazes[glaze];
        // Painted from the bottom up: a blurred shadow, then the deep glaze 5 down, of which the
        // face leaves only the lower rim.
        Under(6, Palette.Hex("#203050").Fade(0.4f), soft);
        Under(5, deep, fill);
        var bounds = piece.Bounds;
        // Body stands twice, so the light fades out by the middle of the diagonal from the upper
        // left.
        using var shader = SKShader.CreateLinearGradient(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), [light, body, body], SKShaderTileMode.Clamp);
        // With a shader only the alpha of the paint's colour counts, so an opaque colour keeps the
        // face solid.
        fill.Color = SKColors.White;
        fill.Shader = shader;
        canvas.DrawPath(piece, fill);
        // The shader is disposed when Lay returns, and left on the shared paint it would override
        // the next plain colour.
        fill.Shader = null;
        canvas.Save();
        // The outline is moved right and down but clipped to the tile, so it shows mainly as a
        // highlight along the upper left.
        canvas.ClipPath(piece, antialias: true);
        canvas.Translate(2, 3);
        canvas.DrawPath(piece, edge);
        canvas.Restore();

        void Under(float down, SKColor color, SKPaint paint)
        {
            paint.Color = color;
            canvas.Translate(0, down);
            canvas.DrawPath(piece, paint);
            canvas.Translate(0, -down);
        }
    }

    /// <summary>A little star in the middle.</summary>
    static SKPath Core()
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, 2 * Points).Select(corner =>
        {
            // Even corners lie 62 out and odd ones 36, so twenty corners make ten points, the
            // first straight up.
            var (sin, cos) = MathF.SinCos(corner * MathF.PI / Points);
            return corner % 2 == 0 ? new SKPoint(62 * sin, -62 * cos) : new SKPoint(36 * sin, -36 * cos);
        })], close: true);
        return builder.Detach();
    }

    static (SKColor, SKColor, SKColor) Glaze(string light, string body, string deep) => (Palette.Hex(light), Palette.Hex(body), Palette.Hex(deep));
}
