using SkiaSharp;

namespace Content.Art;

/// <summary>Many of one thing, heaped up row by row: what the store sells.</summary>
static class Heap
{
    /// <param name="item">The drawing that is heaped.</param>
    /// <param name="rows">How many lie in each row, from the hindmost.</param>
    public static Action<SKCanvas> Of(Action<SKCanvas> item, params int[] rows) => canvas =>
    {
        var random = new Random(rows.Length);
        using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 1.5f, 1.5f, 1.5f, SKColor.Parse("#90401A00")) };
        var size = 1.5f / (rows.Max() + .6f);
        for (var row = 0; row < rows.Length; row++)
        {
            foreach (var place in FromTheSides(rows[row]))
            {
                canvas.SaveLayer(shadow);
                canvas.Translate(50 + (place - (rows[row] - 1) / 2f) * size * 66, 50 + row * size * 52);
                canvas.RotateDegrees((random.NextSingle() - .5f) * 26);
                canvas.Scale(size);
                canvas.Translate(-50, -50);
                item(canvas);
                canvas.Restore();
            }
        }
    };

    /// <summary>The middle one comes last and lies on top.</summary>
    static IEnumerable<int> FromTheSides(int count) =>
        Enumerable.Range(0, count).OrderByDescending(place => Math.Abs(place - (count - 1) / 2f));
}
