using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A drawn piece of a figure that turns about its joint, with the pieces that hang on it.</summary>
/// <param name="draw">Draws with y down and the joint at the origin; recorded once.</param>
public sealed class FigurePart(string name, Action<SKCanvas> draw)
{
    static readonly SKRect boundless = new(-10000, -10000, 10000, 10000);

    SKPicture? picture;

    public FigurePart(string name, params VectorShape[] shapes) : this(name, canvas =>
    {
        foreach (var shape in shapes)
            shape.Draw(canvas);
    }) { }

    public string Name => name;

    /// <summary>The joint in the coordinates of the part it hangs on, y up.</summary>
    public Vector2 At { get; init; }

    /// <summary>Degrees at rest.</summary>
    public float Turn { get; init; }

    /// <summary>Drawn behind the part it hangs on.</summary>
    public bool IsBehind { get; init; }

    /// <summary>Shown only when an animation says so, such as a closed eye.</summary>
    public bool IsHidden { get; init; }

    /// <summary>The pieces that hang on it, the last drawn on top.</summary>
    public List<FigurePart> Parts { get; } = [];

    internal IEnumerable<FigurePart> All => Parts.SelectMany(part => part.All).Prepend(this);

    /// <summary>Its place among all parts of the figure.</summary>
    internal int Index { get; set; }

    internal void Draw(SKCanvas canvas)
    {
        if (picture == null)
        {
            using var recorder = new SKPictureRecorder();
            draw(recorder.BeginRecording(boundless));
            picture = recorder.EndRecording();
        }
        canvas.DrawPicture(picture);
    }
}
