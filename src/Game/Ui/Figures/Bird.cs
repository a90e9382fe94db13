/*
 * Describes the bird as a tree of vector parts and, for each animation, tracks of (seconds, value)
 * keys that move them. A track finds its part by name, so renaming a part means renaming it in the
 * tracks too. Parts nest: what turns or scales the body also carries tail, head and wing, while
 * the feet hang on the root and stay put. Paths count y downwards, but At and the Y channel count
 * it upwards.
 */
using SkiaSharp;

namespace Game;

/// <summary>A small round bird that looks to the right: "Idle", "Happy", "Fly" and "Sleep".</summary>
public static class Bird
{
    /// <summary>
    /// Static fields are set in the order they are written, and Data builds the parts from these
    /// colours at once, so they must stay above it.
    /// </summary>
    static readonly Gradient body = new(new(0x74, 0xD6, 0xFC), new(0x35, 0x9B, 0xE8)), feathers = new(new(0x3B, 0xA2, 0xEC), new(0x1F, 0x6E, 0xC2));
    static readonly Gradient belly = new(new(0xFF, 0xFB, 0xF0), new(0xF7, 0xDF, 0xB6)), beak = new(new(0xFF, 0xD0, 0x55), new(0xF4, 0x8B, 0x1C));
    static readonly SKColor crest = new(0x6C, 0xC4, 0xF8, 0x90), orange = new(0xF0, 0x7F, 0x16), mouth = new(0xD9, 0x5F, 0x10);
    static readonly SKColor ink = new(0x22, 0x2C, 0x4A), blush = new(0xFF, 0x7A, 0x8C, 0x78);

    /// <summary>
    /// A leg of 26 with three toes at its end. It starts at 0, 0, so the foot swings from the top
    /// of the leg.
    /// </summary>
    const string Toes = "M0 0L-1 26M-1 26L16 31M-1 26L4 35M-1 26L-13 31";

    /// <summary>
    /// X and Y are offsets from a part's At, and a negative rotation turns clockwise: -26 opens the
    /// lower beak, -72 lifts the wing. Tracks with one key hold for the whole animation; "Happy"
    /// and "Sleep" use them to swap Eye for another eye, and both tracks are needed or there would
    /// be two eyes or none. In "Fly" the body leans by -14 and the head turns back by 12, so it is
    /// only 2 off level. Each "Happy" jump lands at 0.48 or 0.96, with the deepest squash 0.02
    /// later.
    /// </summary>
    public static readonly FigureData Data = new(Parts(), new(240, 260))
    {
        Animations =
        {
            ["Idle"] = new()
            {
                { "Body", Channel.ScaleY, (0, 1), (1.2f, 1.035f), (2.4f, 1) },
                { "Body", Channel.ScaleX, (0, 1), (1.2f, 0.985f), (2.4f, 1) },
                { "Head", Channel.Rotation, (0, 0), (0.5f, -3), (1.3f, 4), (2.4f, 0) },
                { "Tail", Channel.Rotation, (1.5f, 0), (1.62f, 12), (1.74f, -4), (1.86f, 8), (2, 0) },
                { "Eye", Channel.ScaleY, (1.9f, 1), (1.97f, 0.08f), (2.06f, 1) },
            },
            ["Happy"] = new()
            {
                { "Bird", Channel.Y, (0.12f, 0), (0.3f, 46), (0.48f, 0), (0.6f, 0), (0.78f, 46), (0.96f, 0), (1.2f, 0) },
                { "Body", Channel.ScaleY, (0, 1), (0.12f, 0.86f), (0.26f, 1.1f), (0.5f, 0.84f), (0.72f, 1.1f), (0.98f, 0.84f), (1.2f, 1) },
                { "Body", Channel.ScaleX, (0, 1), (0.12f, 1.1f), (0.26f, 0.94f), (0.5f, 1.12f), (0.72f, 0.94f), (0.98f, 1.12f), (1.2f, 1) },
                { "Wing", Channel.Rotation, (0.1f, 0), (0.2f, -72), (0.3f, -30), (0.4f, -72), (0.52f, -10), (0.66f, -72), (0.76f, -30), (0.86f, -72), (1.1f, 0) },
                { "Head", Channel.Rotation, (0, 0), (0.3f, 10), (0.6f, -4), (0.78f, 10), (1.2f, 0) },
                { "LowerBeak", Channel.Rotation, (0.1f, 0), (0.2f, -26), (0.4f, -8), (0.6f, -26), (0.8f, -8), (0.95f, -26), (1.15f, 0) },
                { "Eye", Channel.Active, (0, 0) },
                { "SmilingEye", Channel.Active, (0, 1) },
            },
            ["Fly"] = new()
            {
                { "Bird", Channel.Y, (0, 30), (0.1f, 38), (0.3f, 30) },
                { "Body", Channel.Rotation, (0, -14), (0.3f, -14) },
                { "Head", Channel.Rotation, (0, 12), (0.3f, 12) },
                { "Wing", Channel.Rotation, (0, -10), (0.1f, -80), (0.3f, -10) },
                { "Foot", Channel.Rotation, (0, -50), (0.3f, -50) },
                { "FarFoot", Channel.Rotation, (0, -42), (0.3f, -42) },
                { "Tail", Channel.Rotation, (0, 6), (0.1f, -6), (0.3f, 6) },
            },
            ["Sleep"] = new()
            {
                { "Body", Channel.ScaleY, (0, 0.9f), (1.8f, 0.96f), (3.6f, 0.9f) },
                { "Body", Channel.ScaleX, (0, 1.05f), (1.8f, 1.02f), (3.6f, 1.05f) },
                { "Head", Channel.Rotation, (0, -16), (1.8f, -13), (3.6f, -16) },
                { "Head", Channel.Y, (0, -12), (1.8f, -9), (3.6f, -12) },
                { "Eye", Channel.Active, (0, 0) },
                { "SleepingEye", Channel.Active, (0, 1) },
            },
        },
    };

    /// <summary>
    /// The feet come before the body, which covers the tops of the legs. The body's origin is near
    /// its lower edge, so breathing and squashing stretch it upwards from there instead of lifting
    /// it off its feet.
    /// </summary>
    static FigurePart Parts() => new("Bird")
    {
        Parts =
        {
            new("FarFoot", new VectorShape(Toes, orange, 7)) { At = new(-20, 36) },
            new("Foot", new VectorShape(Toes, orange, 7)) { At = new(20, 32) },
            new("Body",
                new("M-66-52C-68-92-36-112 4-112C48-112 70-88 68-50C66-12 38 6 0 6C-38 6-64-14-66-52Z", body),
                new("M-26-10C-36-52 0-84 46-82C62-78 69-64 68-48C65-12 38 6 0 6C-12 6-22 2-26-10Z", belly))
            {
                At = new(0, 26),
                Parts = { Tail, Head, Wing },
            },
        },
    };

    /// <summary>
    /// Its origin is at the root, on the body's left side, so that it wags from there.
    /// </summary>
    static FigurePart Tail => new("Tail", new VectorShape("M10 12C-18 16-50 8-66-10C-71-17-64-24-56-20C-63-30-54-37-46-31C-46-41-35-42-30-35C-16-24 4-14 16-4Z", feathers))
    {
        At = new(-50, 42),
        IsBehind = true,
    };

    /// <summary>
    /// The path runs down and to the left from the shoulder at its origin. Turning clockwise
    /// therefore raises the tip, as the flaps in "Happy" and "Fly" do.
    /// </summary>
    static FigurePart Wing => new("Wing",
        new("M4-8C-22-14-48 4-54 34C-55 42-47 45-42 40C-42 49-32 51-28 44C-25 51-15 51-13 43C4 34 20 14 14 0C12-5 8-7 4-8Z", feathers),
        new("M-34 30C-30 22-24 16-16 12M-20 36C-15 28-9 21-2 16", crest, 4))
    {
        At = new(-14, 74),
    };

    /// <summary>
    /// The origin is at the neck, about which the head nods. The three eyes share one place, the
    /// sleeping one 4 lower, and only Eye is visible until an animation swaps it. The lower beak
    /// comes before the upper one, which overlaps its hinge.
    /// </summary>
    static FigurePart Head => new("Head",
        new("M-62-44C-62-84-34-106 2-106C40-106 66-80 66-44C66-8 38 12 2 12C-36 12-62-8-62-44Z", body),
        new("M22-68C38-74 58-64 64-50C68-10 38 12 4 12C-10 12-18 4-14-8C-8-22 2-24 6-40C8-54 12-64 22-68Z", belly),
        new("M6-14a12 9 0 1 0 24 0a12 9 0 1 0-24 0Z", blush))
    {
        At = new(12, 92),
        Parts =
        {
            new("Crest", new VectorShape("M-12 8C-22-8-26-24-16-32C-10-28-8-22-6-16C-6-30 0-42 12-44C16-34 12-24 8-14C16-22 24-24 30-20C28-8 18 4 8 10Z", feathers))
            {
                // The head reaches up to 106, so the root at 92 lies within it and no gap shows
                // when the head tilts.
                At = new(-6, 92),
                IsBehind = true,
            },
            new("Eye",
                new("M-12 0a12 15 0 1 0 24 0a12 15 0 1 0-24 0Z", ink),
                new("M-1-6a5 5.5 0 1 0 10 0a5 5.5 0 1 0-10 0Z", SKColors.White),
                new("M-7 6a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0-5.2 0Z", SKColors.White))
            {
                At = new(20, 46),
            },
            new("SmilingEye", new VectorShape("M-12 4C-8-9 8-9 12 4", ink, 6)) { At = new(20, 46), IsHidden = true },
            new("SleepingEye", new VectorShape("M-12-2C-8 8 8 8 12-2", ink, 6)) { At = new(20, 42), IsHidden = true },
            new("LowerBeak", new VectorShape("M-4-2C8-2 18 0 24 4C18 13 4 14-6 8Z", mouth)) { At = new(58, 32) },
            new("Beak", new VectorShape("M-8 6C-10-8 2-15 12-10C22-6 30 0 34 6C24 9 8 10-8 6Z", beak)) { At = new(56, 34) },
        },
    };
}
