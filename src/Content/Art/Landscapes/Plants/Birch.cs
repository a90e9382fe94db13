/*
 * Paints a birch as thirty hanging boughs, lowest first, and then the trunk over their roots. Both
 * follow one curve, lean times the height squared, so it must change in both methods together.
 * Heights count upwards and are negated for the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A slender white trunk with hanging branches, one unit tall, standing on the origin.</summary>
static class Birch
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, float lean = 0)
    {
        foreach (var bough in Enumerable.Range(0, 30).Select(_ => random.Between(.42f, .96f)).Order())
        {
            canvas.Save();
            canvas.Translate(lean * bough * bough, -bough);
            canvas.Scale(.3f * (1.25f - bough));
            var side = random.Next(2) * 2 - 1;
            // Leaves grow as the bough's scale shrinks: at .42, .249 times .065 gives .016, and at
            // .96, .087 times .13 gives .011, so they stay nearly even over the tree.
            Bough.Paint(canvas, foliage with { Bark = Tone.Of("#6B5A50") }, random, new(side * random.Between(.6f, .95f), random.Between(.25f, .7f)), .75f, 13, .07f / (1.5f - bough));
            canvas.Restore();
        }
        PaintTrunk(canvas, random, lean);
    }

    static void PaintTrunk(SKCanvas canvas, Random random, float lean)
    {
        const float ring = .012f;
        using var mark = Brush.Line("#4E4846", .002f);
        for (var height = -.01f; height < .93f; height += ring)
        {
            var half = .0125f * (1 - height * .85f);
            var x = lean * height * height;
            using var bark = Brush.Along(new(x - half, 0), new(x + half, 0), "#A9A7A4", "#F4F0E6", "#FFFDF4", "#C9C2B8");
            // Slices are 1.2 rings tall, so neighbours overlap and no gap shows.
            canvas.DrawRect(SKRect.Create(x - half, -height - ring * 1.1f, half * 2, ring * 1.2f), bark);
            if (random.Next(3) == 0)
                continue;
            var from = random.Between(-half, half * .2f);
            mark.StrokeWidth = random.Between(.0012f, .0036f);
            // The end is held at half, so that no mark runs off the trunk on the right.
            canvas.DrawLine(x + from, -height, x + Math.Min(from + random.Between(.003f, half * 1.2f), half), -height - .001f, mark);
        }
    }
}
