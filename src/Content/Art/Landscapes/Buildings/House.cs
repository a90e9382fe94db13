using SkiaSharp;

namespace Content.Art;

/// <summary>A gabled house seen from its corner, one unit tall, standing on the origin.</summary>
/// <param name="Front">The colour of the gable wall.</param>
/// <param name="Side">The colour of the long wall.</param>
sealed record House(string Front, string Side, string Roof, string Window, string Wood)
{
    public void Paint(SKCanvas canvas, bool chimney = true)
    {
        if (chimney)
            canvas.Shape(Side, "M.3 -1.08 L.42 -1.08 L.42 -.8 L.3 -.8 Z");
        canvas.Shape(Side, "M-.1 0 L-.1 -.5 L.74 -.5 L.74 0 Z");
        canvas.Shape(Front, "M-.62 0 L-.62 -.48 L-.36 -.98 L-.1 -.48 L-.1 0 Z");
        foreach (var x in new[] { .06f, .32f, .56f })
            Pane(canvas, x, -.36f, .11f, .16f);
        Pane(canvas, -.42f, -.66f, .11f, .14f);
        Pane(canvas, -.55f, -.36f, .12f, .16f);
        canvas.Shape(Wood, "M-.32 0 L-.32 -.33 L-.18 -.33 L-.18 0 Z");
        canvas.Shape(Roof, "M-.38 -1 L.5 -1 L.8 -.44 L-.04 -.44 Z");
        canvas.Shape(Roof, "M-.36 -1.02 L-.7 -.4 L-.62 -.4 L-.34 -.9 Z");
    }

    void Pane(SKCanvas canvas, float x, float y, float width, float height)
    {
        using var frame = Brush.Fill(Wood);
        canvas.DrawRect(x - .014f, y - .014f, width + .028f, height + .028f, frame);
        using var glass = Brush.Fill(Window);
        canvas.DrawRect(x, y, width, height, glass);
        canvas.DrawRect(x + width / 2 - .006f, y, .012f, height, frame);
        canvas.DrawRect(x, y + height / 2 - .006f, width, .012f, frame);
    }
}
