using System.Collections.Concurrent;
using SkiaSharp;

namespace Animals;

/// <summary>Pets that stand still, drawn ahead on another thread: so a list of many runs past without a late frame.</summary>
sealed class PetPictures(IReadOnlyList<Pellix> pets) : IDisposable
{
    ConcurrentDictionary<PellixType, SKImage> drawn = [];
    float height, asked;

    /// <summary>Facing right, with its feet in <see cref="PetFigure.Feet"/>. Null while it isn't drawn yet.</summary>
    /// <param name="pixels">How high its place is. Other ones are drawn as soon as that stays the same.</param>
    public SKImage? Of(Pellix pet, float pixels)
    {
        if (pixels == height)
            return drawn.GetValueOrDefault(pet.Type);
        if (pixels == asked)
        {
            height = pixels;
            var pictures = drawn = [];
            Task.Run(() =>
            {
                foreach (var next in pets)
                    if (pictures == drawn)
                        pictures[next.Type] = Draw(next, pixels);
            });
        }
        asked = pixels;
        return null;
    }

    static SKImage Draw(Pellix pet, float pixels)
    {
        var (size, feet) = PetFigure.Feet(pixels);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Translate(feet);
        surface.Canvas.Scale(pixels / PetFigure.Height);
        PetDrawing.Draw(surface.Canvas, pet, new());
        return surface.Snapshot();
    }

    public void Dispose()
    {
        var pictures = drawn;
        drawn = [];
        foreach (var picture in pictures.Values)
            picture.Dispose();
    }
}
