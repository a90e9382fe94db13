/*
 * Wraps any sprite in a figure with a single part, which the shared keyframes then stretch, turn
 * and lift. The keyframes find that part by the name "Picture", so From and the table must agree
 * on it. The one static dictionary goes to each figure made here, so a change to it while the game
 * runs would reach them all. The joint is in the middle of the lower edge, which keeps the feet in
 * place while the picture squashes or leans.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Brings any picture to life, as a paper puppet on its lower edge: "Idle" breathes, "Happy" hops, "Run" bounces along, "Fall" flutters,
/// "Squash" lands and springs back, "Sad" droops.
/// </summary>
public static class PictureFigure
{
    /// <summary>
    /// The Y keyframes are measured against this: the 24 in "Happy" lifts a picture by about a
    /// quarter of its height. Changed alone, it would make hops look higher or lower.
    /// </summary>
    const float Height = 100;

    /// <summary>Lengths follow from the height of 100, so all pictures share them.</summary>
    static readonly Dictionary<string, Animation> animations = new()
    {
        ["Idle"] = new()
        {
            { "Picture", Channel.ScaleY, (0, 1), (1.1f, 1.04f), (2.2f, 1) },
            { "Picture", Channel.ScaleX, (0, 1), (1.1f, 0.98f), (2.2f, 1) },
            { "Picture", Channel.Rotation, (0, 0), (0.55f, 1.5f), (1.65f, -1.5f), (2.2f, 0) },
        },
        ["Happy"] = new()
        {
            { "Picture", Channel.Y, (0.12f, 0), (0.3f, 24), (0.48f, 0), (0.58f, 0), (0.74f, 18), (0.9f, 0), (1.1f, 0) },
            { "Picture", Channel.ScaleY, (0, 1), (0.12f, 0.82f), (0.24f, 1.12f), (0.4f, 1.06f), (0.52f, 0.82f), (0.68f, 1.1f), (0.94f, 0.86f), (1.1f, 1) },
            { "Picture", Channel.ScaleX, (0, 1), (0.12f, 1.14f), (0.24f, 0.92f), (0.4f, 0.96f), (0.52f, 1.14f), (0.68f, 0.93f), (0.94f, 1.1f), (1.1f, 1) },
            { "Picture", Channel.Rotation, (0.12f, 0), (0.3f, 8), (0.52f, 0), (0.74f, -8), (0.94f, 0) },
        },
        ["Run"] = new()
        {
            { "Picture", Channel.Y, (0, 0), (0.11f, 9), (0.22f, 0), (0.33f, 9), (0.44f, 0) },
            { "Picture", Channel.ScaleY, (0, 0.92f), (0.11f, 1.05f), (0.22f, 0.92f), (0.33f, 1.05f), (0.44f, 0.92f) },
            { "Picture", Channel.Rotation, (0, -9), (0.11f, -3), (0.22f, -9), (0.33f, -14), (0.44f, -9) },
        },
        ["Fall"] = new()
        {
            { "Picture", Channel.ScaleY, (0, 1.1f), (0.16f, 1.14f), (0.32f, 1.1f) },
            { "Picture", Channel.ScaleX, (0, 0.92f), (0.16f, 0.9f), (0.32f, 0.92f) },
            { "Picture", Channel.Rotation, (0, 0), (0.08f, 5), (0.24f, -5), (0.32f, 0) },
        },
        ["Squash"] = new()
        {
            { "Picture", Channel.ScaleY, (0, 1.1f), (0.08f, 0.6f), (0.22f, 1.16f), (0.36f, 0.93f), (0.5f, 1) },
            { "Picture", Channel.ScaleX, (0, 0.92f), (0.08f, 1.3f), (0.22f, 0.9f), (0.36f, 1.05f), (0.5f, 1) },
        },
        ["Sad"] = new()
        {
            { "Picture", Channel.ScaleY, (0, 0.92f), (1.6f, 0.89f), (3.2f, 0.92f) },
            { "Picture", Channel.ScaleX, (0, 1.04f), (1.6f, 1.06f), (3.2f, 1.04f) },
            { "Picture", Channel.Rotation, (0, -4), (1.6f, -6), (3.2f, -4) },
        },
    };

    /// <summary>
    /// The size is read at once, but the sprite's image only when the part is first drawn and
    /// recorded.
    /// </summary>
    public static FigureData From(Sprite sprite)
    {
        // Keeps the sprite's proportions: 200 by 400 becomes 50 by 100.
        var size = new Vector2(Height * sprite.Size.X / sprite.Size.Y, Height);
        // The canvas has y down and the joint at the origin, so the picture must lie above it: a
        // width of 50 spans -25 to 25 across and -100 to 0 down.
        return new(new("Picture", canvas => canvas.DrawImage(sprite.Image, SKRect.Create(-size.X / 2, -size.Y, size.X, size.Y),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear))), size) { Animations = animations };
    }
}
