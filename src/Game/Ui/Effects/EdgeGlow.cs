/*
 * Draws four strips along the edges, each with a gradient that fades inwards. Draw has Paint
 * rebuild the gradients only when the rectangle or colour differs from paintedFor, then fills the
 * strips that Side gives. Index 0 to 3 means left, right, top and bottom in Side, sides and ways
 * alike, so their order must match.
 */
using SkiaSharp;

namespace Game;

/// <summary>Light that comes in from all four edges.</summary>
public sealed class EdgeGlow(float depth = 130) : Graphic
{
    static readonly float[] stops = [0, 0.3f, 1];

    readonly SKPaint[] sides = [new(), new(), new(), new()];
    (SKRect, SKColor) paintedFor;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        // The gradients hold absolute coordinates, so a moved rectangle needs new ones even at the
        // same size.
        if (paintedFor != (bounds, Color))
            Paint(bounds);
        for (var i = 0; i < sides.Length; i++)
            canvas.DrawRect(Side(i, bounds), sides[i]);
    }

    SKRect Side(int index, SKRect bounds) => index switch
    {
        0 => bounds with { Right = bounds.Left + depth },
        1 => bounds with { Left = bounds.Right - depth },
        2 => bounds with { Bottom = bounds.Top + depth },
        _ => bounds with { Top = bounds.Bottom - depth },
    };

    protected override void AddParts(SKRect bounds, List<SKRect> parts)
    {
        for (var i = 0; i < sides.Length; i++)
            parts.Add(Side(i, bounds));
    }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => bounds;

    void Paint(SKRect bounds)
    {
        paintedFor = (bounds, Color);
        // With depth 130 and alpha 255, the light falls to 89 at 39 from the edge and to 0 at 130.
        SKColor[] light = [Color, Color.WithAlpha((byte)(Color.Alpha * 0.35f)), Color.WithAlpha(0)];
        (SKPoint From, SKPoint To)[] ways =
        [
            (new(bounds.Left, 0), new(bounds.Left + depth, 0)), (new(bounds.Right, 0), new(bounds.Right - depth, 0)),
            (new(0, bounds.Top), new(0, bounds.Top + depth)), (new(0, bounds.Bottom), new(0, bounds.Bottom - depth)),
        ];
        for (var i = 0; i < sides.Length; i++)
        {
            // A shader holds native memory, so the old one is released before it is replaced.
            sides[i].Shader?.Dispose();
            sides[i].Shader = SKShader.CreateLinearGradient(ways[i].From, ways[i].To, light, stops, SKShaderTileMode.Clamp);
        }
    }
}
