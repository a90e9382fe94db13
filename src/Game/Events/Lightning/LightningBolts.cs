/*
 * Draws jagged lines along the four sides of its object and keeps redrawing them with new random
 * points. OnCreated makes the lines, stored side by side in one list, and draws them all; after
 * that OnFrame has Flicker redraw one side at a time.
 */
using SkiaSharp;

namespace Game;

/// <summary>Bolts flicker around their object.</summary>
public sealed class LightningBolts : Component
{
    const int FramesBetween = 4, Sides = 4;
    const byte Faintest = 70;

    static readonly SKColor color = new(140, 220, 255);

    readonly List<Polyline> bolts = [];
    int frames;

    public int BoltsASide { get; init; } = 3;
    public int Points { get; init; } = 10;
    public float Jitter { get; init; } = 13;
    public float Thickness { get; init; } = 5;

    protected override void OnCreated()
    {
        for (var i = 0; i < Sides * BoltsASide; i++)
        {
            var bolt = new Polyline { Width = Thickness };
            bolts.Add(bolt);
            Object.Add(new SceneObject("bolt") { bolt });
        }
        for (var side = 0; side < Sides; side++)
            Flicker(side);
    }

    protected override void OnFrame()
    {
        // The counter stands still while the game is blocked or the scene rests. It has already
        // gone up when the side is worked out: frames 0, 4, 8 and 12 give sides 0 to 3, so each
        // side changes every 16 frames.
        if (!Popups.BlockGame && Object.Scene is not { IsResting: true } && frames++ % FramesBetween == 0)
            Flicker(frames / FramesBetween % Sides);
    }

    /// <summary>One side after the other: drawn again together, they would cost most of a frame.</summary>
    void Flicker(int side)
    {
        var half = Object.Size / 2;
        // The corners go round in order, so each side runs from its own corner to the next, and
        // the last back to the first.
        Vector2[] corners = [new(-half.X, -half.Y), new(-half.X, half.Y), half, new(half.X, -half.Y)];
        var (from, to) = (corners[side], corners[(side + 1) % Sides]);
        foreach (var bolt in bolts.Slice(side * BoltsASide, BoltsASide))
        {
            // A unit vector at right angles to the side, so that the jitter is the greatest
            // distance in either direction.
            var aside = Vector2.Normalize(new(to.Y - from.Y, from.X - to.X));
            var points = new Vector2[Points];
            // The first and last points stay on the corners, so the bolts of neighbouring sides
            // meet.
            for (var at = 0; at < Points; at++)
                points[at] = Vector2.Lerp(from, to, at / (Points - 1f)) + (at == 0 || at == Points - 1 ? Vector2.Zero : aside * Jitter * (2 * Random.Shared.NextSingle() - 1));
            bolt.SetPoints(points);
            bolt.Color = color.WithAlpha((byte)Random.Shared.Next(Faintest, 256));
        }
    }
}
