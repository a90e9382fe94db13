/*
 * Describes a gloved hand as vector parts, with three animations that move it by name. The fingers
 * and thumb are single lines drawn as thick as Finger, and the palm and cuff are filled outlines.
 * As in any static class, fields are set from top to bottom, so the colours must stay above Data,
 * which uses them at once.
 */
using SkiaSharp;

namespace Game;

/// <summary>The hand that shows what to do, its fingertip up on the left: "Point" nods towards it, "Tap" presses it, "Hold" stays on it.</summary>
public static class Hand
{
    static readonly Gradient glove = new(SKColors.White, SKColors.White, new(0xDE, 0xE6, 0xF6)), cuff = new(new(0x5A, 0xB8, 0xF5), new(0x2B, 0x7F, 0xD4));
    static readonly SKColor edge = new(0x2A, 0x3B, 0x6B), crease = new(0x2A, 0x3B, 0x6B, 0xB0);

    const string Palm = "M-33-96L66-88V-52C66-22 46-6 16-6C-12-6-33-26-33-58Z";
    /// <summary>
    /// The end of Index, with the hand's At and Turn, decides where Fingertip is: 0.19 * 200 = 38
    /// from the left and 0.87 * 230 = 200 from the bottom. Change one and the other must follow.
    /// </summary>
    const string Index = "M-18-92L-18-184", Middle = "M8-90V-116", Ring = "M32-86V-110", Little = "M54-80V-98", Thumb = "M-22-40C-36-48-46-60-54-78";
    /// <summary>
    /// Outlines are strokes wider by Edge, which leaves 6 visible on either side: 42 under 30 for a
    /// finger.
    /// </summary>
    const float Finger = 30, Edge = 12;

    /// <summary>An object with this pivot is placed by the fingertip.</summary>
    public static readonly Vector2 Fingertip = new(0.19f, 0.87f);

    /// <summary>
    /// "Tap" comes from 26 to the right and 42 below, rests from 0.3 to 0.55 seconds and is back at
    /// 1. The ripple appears as the hand arrives and fades while it grows. The hand ends each
    /// animation on its first values, so a repeat doesn't jump.
    /// </summary>
    public static readonly FigureData Data = new(Parts(), new(200, 230))
    {
        Animations =
        {
            ["Point"] = new()
            {
                { "Hand", Channel.X, (0, 0), (0.35f, 12), (0.8f, 0) },
                { "Hand", Channel.Y, (0, 0), (0.35f, -16), (0.8f, 0) },
                { "Hand", Channel.Rotation, (0, 0), (0.35f, -3), (0.8f, 0) },
            },
            ["Tap"] = new()
            {
                { "Hand", Channel.X, (0, 26), (0.3f, 0), (0.55f, 0), (1, 26) },
                { "Hand", Channel.Y, (0, -42), (0.3f, 0), (0.55f, 0), (1, -42) },
                { "Hand", Channel.Scale, (0, 1.06f), (0.3f, 0.95f), (0.55f, 0.95f), (1, 1.06f) },
                { "Ripple", Channel.Active, (0.29f, 0), (0.3f, 1), (0.85f, 1), (0.86f, 0) },
                { "Ripple", Channel.Scale, (0.3f, 0.2f), (0.85f, 1) },
                { "Ripple", Channel.Alpha, (0.3f, 1), (0.85f, 0) },
            },
            ["Hold"] = new() { { "Hand", Channel.Scale, (0, 0.95f), (0.6f, 0.97f), (1.2f, 0.95f) } },
        },
    };

    /// <summary>
    /// The ripple is beside the hand, not within it, so it stays on the spot while the hand moves.
    /// In the hand, the outlines come first and the fills cover them, so no dark line parts the
    /// fingers from the palm.
    /// </summary>
    static FigurePart Parts() => new("Pointer")
    {
        Parts =
        {
            new("Ripple", new VectorShape("M-46 0a46 46 0 1 0 92 0a46 46 0 1 0-92 0Z", SKColors.White, 10)) { At = new(-54, 174), IsHidden = true },
            new("Hand",
                new("M-16-4L46-4L42 20H-12Z", edge, Edge + 8),
                new(Palm, edge, Edge),
                new(Index, edge, Finger + Edge), new(Middle, edge, Finger + Edge), new(Ring, edge, Finger + Edge), new(Little, edge, Finger + Edge), new(Thumb, edge, Finger + Edge),
                new("M-16-4L46-4L42 20H-12Z", cuff, 8), new("M-16-4L46-4L42 20H-12Z", cuff),
                new(Thumb, SKColors.White, Finger),
                new(Palm, glove),
                new(Index, SKColors.White, Finger), new(Middle, SKColors.White, Finger), new(Ring, SKColors.White, Finger), new(Little, SKColors.White, Finger),
                new("M-5-108V-84M19-104V-80M41-98V-76", crease, 5))
            {
                At = new(10, 14),
                Turn = 16,
            },
        },
    };
}
