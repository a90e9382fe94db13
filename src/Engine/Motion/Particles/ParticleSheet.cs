using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The pictures of an effect, of which each particle takes one. They are drawn into one image, as large as they are shown, so that a whole
/// effect is a single draw; a tumbling one has each picture in several tilts.
/// </summary>
public sealed class ParticleSheet
{
    /// <summary>The square that a shape is drawn in, its centre at the origin.</summary>
    public const float Side = 100;

    const int Tilts = 8, Smallest = 16, Largest = 256, Margin = 1;

    readonly Action<SKCanvas>[] shapes;
    readonly Dictionary<(int Cell, bool Tumbles), Atlas> atlases = [];
    float reach;

    public ParticleSheet(params Action<SKCanvas>[] shapes) => this.shapes = shapes;

    public ParticleSheet(params Sprite[] sprites) : this([.. sprites.Select(Drawing)]) { }

    public int Count => shapes.Length;

    /// <summary>How far the pictures reach from their centre, as a share of the square's width: half of it for what is round.</summary>
    internal float Reach => reach > 0 ? reach : reach = FindReach();

    public static implicit operator ParticleSheet(Sprite sprite) => new(sprite);

    internal sealed class Atlas(SKImage image, int cell, int tilts)
    {
        public SKImage Image => image;

        /// <summary>Pixels of a shape's square.</summary>
        public int Cell => cell;

        /// <param name="tilt">0 to 1: from full view to seen from its edge.</param>
        public SKRect Find(int shape, float tilt)
        {
            var column = Math.Min((int)(tilt * tilts), tilts - 1);
            return SKRect.Create(column * (cell + 2 * Margin) + Margin, shape * (cell + 2 * Margin) + Margin, cell, cell);
        }
    }

    /// <param name="pixels">How large the largest particle is on the canvas.</param>
    internal Atlas At(float pixels, bool tumbles)
    {
        var cell = Smallest;
        while (cell < pixels && cell < Largest)
            cell *= 2;
        if (!atlases.TryGetValue((cell, tumbles), out var atlas))
            atlases[(cell, tumbles)] = atlas = Draw(cell, tumbles ? Tilts : 1);
        return atlas;
    }

    float FindReach()
    {
        const int cell = 64, edge = 1;
        using var pixels = new SKBitmap(cell, cell);
        using var canvas = new SKCanvas(pixels);
        canvas.Translate(cell / 2f, cell / 2f);
        canvas.Scale(cell / Side);
        foreach (var shape in shapes)
            shape(canvas);
        var farthest = 0f;
        for (var y = 0; y < cell; y++)
            for (var x = 0; x < cell; x++)
                if (pixels.GetPixel(x, y).Alpha > 0)
                    farthest = MathF.Max(farthest, new Vector2(x + .5f - cell / 2, y + .5f - cell / 2).Length());
        return (farthest + edge) / cell;
    }

    Atlas Draw(int cell, int tilts)
    {
        var step = cell + 2 * Margin;
        using var surface = SKSurface.Create(new SKImageInfo(step * tilts, step * shapes.Length));
        var canvas = surface.Canvas;
        for (var shape = 0; shape < shapes.Length; shape++)
            for (var tilt = 0; tilt < tilts; tilt++)
            {
                var saved = canvas.Save();
                canvas.Translate((tilt + .5f) * step, (shape + .5f) * step);
                canvas.Scale(cell / Side, cell / Side * MathF.Cos((float)tilt / tilts * MathF.PI / 2));
                shapes[shape](canvas);
                canvas.RestoreToCount(saved);
            }
        return new(surface.Snapshot(), cell, tilts);
    }

    static Action<SKCanvas> Drawing(Sprite sprite) => canvas =>
    {
        var size = sprite.Size * (Side / MathF.Max(sprite.Size.X, sprite.Size.Y));
        canvas.DrawImage(sprite.Image, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    };
}
