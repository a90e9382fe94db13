/*
 * Holds ready-made recipes for particle effects, which Particles plays and Swarm reads at each
 * birth and each step. A recipe says how many particles come (Burst at once, Rate a second), where
 * and how fast they start, and how size and opacity run over a life. Angles are in degrees with 90
 * pointing up, so a negative Y in Gravity pulls down. Static fields are set in the order they are
 * written: the palettes and curves must stand above the effects that use them, and Petals above
 * Leaves and Snow. Treasure is a method because its picture and count come from the caller.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Effects ready to use; vary them with <c>ParticleEffects.Confetti with { Burst = 60 }</c>.</summary>
public static class ParticleEffects
{
    /// <summary>
    /// Swarm picks one entry at random for each particle, all with the same chance, so about one
    /// scrap in seven gets a given colour. Entering a colour twice would make it twice as frequent.
    /// </summary>
    static readonly SKColor[] party = [new(0xFF, 0x5A, 0x5F), new(0xFF, 0xB4, 0x2E), new(0xFF, 0xE1, 0x4D), new(0x3E, 0xCF, 0x8E), new(0x3D, 0xA5, 0xF4), new(0xA5, 0x6B, 0xF0), new(0xFF, 0x8A, 0xC4)];
    /// <summary>
    /// Shared by the stars of StarBurst and the lights below them, so that both layers keep the
    /// same tones when these change.
    /// </summary>
    static readonly SKColor[] gold = [new(0xFF, 0xF3, 0xB0), new(0xFF, 0xD9, 0x4A), new(0xFF, 0xB3, 0x2B)];

    /// <summary>
    /// Pairs of life share and size factor. A star of size 40 starts at 8, overshoots to 46 after
    /// 12% of its life, is back at 40 after 30% and shrinks to nothing. Particles.RadiusOf
    /// multiplies by the curve's highest value, so the overshoot counts in the reported bounds.
    /// </summary>
    static readonly Curve popAndShrink = Curve.Smooth((0, 0.2f), (0.12f, 1.15f), (0.3f, 1), (1, 0));
    /// <summary>
    /// Opacity for effects whose particles begin and end in plain sight. One that lives 10 seconds
    /// fades in for 1.2, stays full until 7.5 and fades out over the last 2.5, so none pops in or
    /// out.
    /// </summary>
    static readonly Curve inAndOut = Curve.Smooth((0, 0), (0.12f, 1), (0.75f, 1), (1, 0));
    /// <summary>
    /// Falls evenly to zero over the last quarter of a life: confetti that lives 2 seconds fades
    /// during its final half second.
    /// </summary>
    static readonly Curve outAtEnd = Curve.Straight((0.75f, 1), (1, 0));

    /// <summary>Paper shot upwards that tumbles down.</summary>
    public static readonly ParticleEffect Confetti = new()
    {
        Pictures = new(ParticleShapes.Paper, ParticleShapes.Paper, ParticleShapes.Disc, ParticleShapes.Streamer),
        Burst = 110,
        Lifetime = (1.8f, 3.4f),
        Direction = (50, 130),
        Speed = (1100, 3700),
        Drag = 2.6f,
        Gravity = new(0, -1100),
        Size = (32, 58),
        Rotation = (0, 360),
        Spin = (-260, 260),
        Tumble = 1.3f,
        Sway = 90,
        SwayRate = 0.9f,
        Colors = party,
        AlphaOverLife = outAtEnd,
    };

    /// <summary>A few sparkles around something that wants to be seen.</summary>
    public static readonly ParticleEffect Sparkle = new()
    {
        Pictures = new(ParticleShapes.Sparkle),
        Rate = 14,
        Duration = 0.9f,
        From = BirthPlace.Circle(70),
        Lifetime = (0.4f, 0.8f),
        Speed = (10, 50),
        Size = (34, 80),
        Rotation = (-12, 12),
        Spin = (-50, 50),
        Colors = [SKColors.White, new(0xFF, 0xF6, 0xC8), new(0xFF, 0xE5, 0x8A)],
        SizeOverLife = Curve.Smooth((0, 0), (0.4f, 1), (1, 0)),
        Glows = true,
    };

    /// <summary>Stars that fly apart behind a flash: for a reward, a word found, a counter that grows.</summary>
    public static readonly ParticleEffect StarBurst = new()
    {
        Pictures = new(ParticleShapes.Star),
        Burst = 13,
        From = BirthPlace.Ring(24),
        Outward = true,
        Lifetime = (0.55f, 0.95f),
        Speed = (500, 1100),
        Drag = 3.6f,
        Gravity = new(0, -260),
        Size = (26, 52),
        Rotation = (0, 360),
        Spin = (-240, 240),
        Colors = gold,
        SizeOverLife = popAndShrink,
        Below =
        [
            new()
            {
                // The shock wave is one single particle that grows instead of flying. Its plain
                // numbers become a Spread with equal ends, so it looks the same at each burst: 57
                // wide at birth, 323 at half its life and 380 after 0.45 seconds, while its
                // opacity falls evenly to zero.
                Pictures = new(ParticleShapes.Ring),
                Burst = 1,
                Lifetime = 0.45f,
                Size = 380,
                Colors = [new(0xFF, 0xE9, 0xA6, 0xC0)],
                SizeOverLife = Curve.Smooth((0, 0.15f), (0.5f, 0.85f), (1, 1)),
                AlphaOverLife = Curve.Straight((0, 1), (1, 0)),
                Glows = true,
            },
            new()
            {
                Pictures = new(ParticleShapes.Glow),
                Burst = 22,
                Outward = true,
                From = BirthPlace.Ring(20),
                Lifetime = (0.3f, 0.7f),
                Speed = (300, 1300),
                Drag = 3,
                Size = (14, 30),
                Colors = gold,
                SizeOverLife = popAndShrink,
                Glows = true,
            },
        ],
    };

    /// <summary>Dust where something lands or vanishes.</summary>
    public static readonly ParticleEffect Puff = new()
    {
        Pictures = new(ParticleShapes.Puff),
        Burst = 16,
        From = BirthPlace.Circle(50),
        Outward = true,
        Lifetime = (0.35f, 0.7f),
        Speed = (120, 330),
        Drag = 4.5f,
        Gravity = new(0, 60),
        Size = (80, 150),
        Rotation = (0, 360),
        Spin = (-60, 60),
        Colors = [SKColors.White, new(0xF4, 0xF0, 0xE6)],
        SizeOverLife = Curve.Smooth((0, 0.4f), (0.4f, 1), (1, 1.15f)),
        AlphaOverLife = Curve.Smooth((0, 0.85f), (0.3f, 0.7f), (1, 0)),
        Below =
        [
            new()
            {
                // One soft light that swells from 136 to 340 while it fades. It is gone after 0.4
                // seconds, before the longest-lived clouds, which last up to 0.7.
                Pictures = new(ParticleShapes.Glow),
                Burst = 1,
                Lifetime = 0.4f,
                Size = 340,
                SizeOverLife = Curve.Smooth((0, 0.4f), (1, 1)),
                AlphaOverLife = Curve.Straight((0, 0.9f), (1, 0)),
            },
        ],
    };

    /// <summary>Blossom that drifts down over the object's whole rectangle.</summary>
    public static readonly ParticleEffect Petals = new()
    {
        Pictures = new(ParticleShapes.Petal),
        Rate = 5,
        Duration = 1,
        Loop = true,
        Prewarmed = true,
        From = BirthPlace.TopEdge,
        Lifetime = (9, 14),
        Direction = (250, 280),
        Speed = (130, 230),
        Size = (26, 46),
        Rotation = (0, 360),
        Spin = (-50, 50),
        Tumble = 0.22f,
        Sway = 90,
        SwayRate = 0.22f,
        Colors = [new(0xFF, 0xD3, 0xE2), new(0xFF, 0xB7, 0xD0), new(0xFF, 0xEE, 0xF4)],
        AlphaOverLife = inAndOut,
    };

    /// <summary>
    /// Copies Petals and replaces only what is listed, so lifetime, direction, speed, tumbling,
    /// looping and prewarming follow any change made there. Two births a second with a mean life of
    /// 11.5 seconds keep about 23 leaves in the air. Prewarming runs the longest lifetime, 14
    /// seconds, in steps of a twentieth when play begins, so the air is already full.
    /// </summary>
    public static readonly ParticleEffect Leaves = Petals with
    {
        Pictures = new(ParticleShapes.Leaf),
        Rate = 2,
        Size = (34, 54),
        Spin = (-70, 70),
        Sway = 150,
        Colors = [new(0xE8, 0x8B, 0x2D), new(0xF2, 0xB1, 0x34), new(0xC9, 0x5B, 0x2B), new(0xA7, 0xA8, 0x3A)],
    };

    /// <summary>
    /// Also built on Petals. Pictures are picked evenly by position in the list, so naming Glow
    /// twice makes half of the snow soft dots, with a quarter each for discs and crystals. At 14
    /// births a second about 160 are in flight, which makes Rate the number to lower first if snow
    /// costs too much.
    /// </summary>
    public static readonly ParticleEffect Snow = Petals with
    {
        Pictures = new(ParticleShapes.Glow, ParticleShapes.Glow, ParticleShapes.Disc, ParticleShapes.Flake),
        Rate = 14,
        Size = (10, 34),
        Speed = (110, 240),
        Tumble = 0,
        Sway = 45,
        Colors = [SKColors.White, new(0xE6, 0xF2, 0xFF, 0xD0)],
    };

    /// <summary>Drops that run down a pane as large as the object.</summary>
    public static readonly ParticleEffect Rain = new()
    {
        Pictures = new(ParticleShapes.Drop),
        Rate = 1.5f,
        Duration = 1,
        Loop = true,
        Prewarmed = true,
        From = BirthPlace.Inside,
        Lifetime = (2.5f, 6),
        Direction = 270,
        Speed = (50, 280),
        Sway = 9,
        SwayRate = 0.4f,
        Size = (60, 125),
        Colors = [new(0xE6, 0xF2, 0xF6, 0xB0), new(0xC8, 0xDE, 0xE6, 0x90)],
        AlphaOverLife = inAndOut,
    };

    /// <summary>Small lights that wander through the object's rectangle.</summary>
    public static readonly ParticleEffect Fireflies = new()
    {
        Pictures = new(ParticleShapes.Glow),
        Rate = 4,
        Duration = 1,
        Loop = true,
        Prewarmed = true,
        From = BirthPlace.Inside,
        Lifetime = (4, 8),
        Speed = (25, 80),
        Wander = 110,
        Size = (34, 80),
        Twinkle = 0.8f,
        Colors = [new(0xFF, 0xD8, 0x3D), new(0xE6, 0xE8, 0x3C), new(0xFF, 0xB8, 0x2E)],
        AlphaOverLife = inAndOut,
        Glows = true,
    };

    /// <summary>Coins, or whatever the picture shows, that burst apart; let them fly to a counter with <see cref="Particles.FlyTo"/>.</summary>
    public static ParticleEffect Treasure(Sprite picture, int count) => new()
    {
        Pictures = picture,
        Burst = count,
        From = BirthPlace.Circle(40),
        Lifetime = (0.75f, 1.25f),
        Outward = true,
        Speed = (350, 1000),
        Drag = 2.2f,
        Gravity = new(0, -500),
        Size = (70, 84),
        Rotation = (-25, 25),
        Spin = (-120, 120),
        SizeOverLife = Curve.Smooth((0, 0.3f), (0.2f, 1.1f), (0.35f, 1), (1, 0.75f)),
    };
}
