/*
 * Describes the dogs, each property building a new Pellix per read from plain values and drawing
 * delegates. The order of calls within a delegate decides what covers what, most of all in Snout,
 * where something held can go before or after the muzzle. The two dogs that sit, Golden and Fox,
 * have a Rise that returns a standing copy; the others are on their legs already. Cords is a
 * helper for the Komondor, whose locks it works out by formula instead of by fixed paths.
 */
using SkiaSharp;
using static Animals.PetParts;
using static Animals.PellixRarity;

namespace Animals;

static class Dogs
{
    public static Pellix Golden => new("Biscuit", "Golden retriever", Common, "#F5B04A")
    {
        Spine = "M-24-36Q-8-62 10-80", Girth = [36, 33, 27], Chest = Cream, Legs = [new(-26, -28, 12, 25), new(24, -58)],
        Tail = new(-46, -26, "M0 0C-20 2-34-10-36-36", 8, 16, 6) { Fur = 5 },
        Head = new(22, -120), HeadSize = new(46, 41), Tilt = -5, Ear = new(43, -18, Hanging) { Size = 0.9f, Hangs = true, Coat = "#DD8A2C" },
        Snout = pen =>
        {
            // The muzzle goes first here, so that the ball lies in front of it.
            Dog(Cream, 8, 1.1f)(pen);
            Held(pen, () => pen.Oval(10, 23, 12, 12, "#CDE63C", () => pen.Line("M0 12C8 18 8 28 2 34M22 14C16 20 16 28 22 34", SKColors.White, 2.5f)));
        },
        Rise = sitting => sitting with
        {
            Spine = "M-30-58L24-64", Girth = [31, 33], Legs = [new(-36, -44, 12), new(28, -44, 12)], Tail = sitting.Tail! with { X = -54, Y = -68 }, Head = new(36, -116),
        },
    };

    public static Pellix Frenchie => new("Gaston", "French bulldog", Common, "#8792B4")
    {
        Spine = "M-34-40L22-44", Girth = [26, 35], Legs = [new(-36, -30, 12), new(28, -30, 13)],
        Tail = new(-58, -48, "M0 0L-6-6", 7, 6), Head = new(30, -94), HeadSize = new(55, 38), Cheeks = 10, Ear = new(35, -24, Bat, BatInside) { Size = 0.82f },
        BodyMarkings = pen =>
        {
            // The shirt. Its left edge at x = -30 lies just right of the spine's start at -34, so
            // the rear keeps the coat's colour; the other edges reach past the body. Six stripes
            // follow, 16 apart from x = -30 to 50, each bent 6 to the left at its controls.
            pen.Flat("M-30-100L70-100L70 10L-30 10Z", White.Mid);
            pen.Line("M-30-80C-36-50-36-30-30 0M-14-84C-20-50-20-30-14 0M2-84C-4-50-4-30 2 0M18-84C12-50 12-30 18 0M34-84C28-50 28-30 34 0M50-84C44-50 44-30 50 0", Red.Mid, 6);
        },
        Snout = Dog(White, 4, 1.15f, true),
    };

    public static Pellix Yorkie => new("Duchess", "Yorkshire terrier", Common, "#E8A650")
    {
        Spine = "M-20-40L16-44", Girth = [30, 30], Head = new(18, -94), HeadSize = new(42, 35), Ear = new(30, -22, Pointed, PointedInside) { Size = 0.72f },
        Legs = [new(-24, -10, 10), new(30, -10, 10)],
        OnBody = pen => pen.Fill("M-62-12C-64-44-48-76-12-78C26-84 52-64 56-6C54-3 45-3 42-9C38-2 30-2 27-8C23-2 15-2 12-8C8-2 0-2-3-8C-7-2-15-2-18-8C-22-2-30-2-33-8C-37-2-45-2-48-8C-52-2-60-2-62-12Z", "#66749C",
            () => pen.Line("M-46-6C-48-30-40-56-26-68M-30-4C-32-30-24-54-14-66M-14-4C-14-28-10-48-4-60M4-4C4-24 4-40 4-50M22-4C24-24 22-40 18-50M40-6C40-30 38-44 30-56", Pen.Ink.WithAlpha(60), 3)),
        Snout = pen =>
        {
            pen.Fill("M-20-2C-27 14-22 30-12 32C-5 32-2 26 2 20C6 28 10 32 17 30C27 26 28 10 22-2C12-10-10-10-20-2Z", "#FFD892");
            Mouth(pen, 8, 8, x: 1);
            // Last, since the muzzle's fill would cover it.
            Nose(pen, 1, -2, 0.85f, Black);
        },
        OnHead = pen =>
        {
            pen.Fill("M-5-32C-8-44-30-40-33-54C-28-66-14-64-7-60C-3-72 12-72 15-60C22-66 38-64 41-52C38-40 17-44 13-32Z", "#F8C878", () => pen.Line("M2-36C0-46-10-50-20-50M4-36L4-60M7-36C10-46 18-50 28-50", Pen.Ink.WithAlpha(70), 2.6f));
            // The topknot narrows at y = -32 between x = -5 and 13. The bow sits at the middle of
            // that, x = 4, and is drawn after it to hide the gathered hair.
            Bow(pen, 4, -35, 0.95f, Red);
        },
    };

    public static Pellix Husky => new("Frosty", "Husky", Uncommon, "#66759E")
    {
        Spine = "M-34-58L24-62", Girth = [30, 33], Chest = White, Legs = [new(-40, -44, 12) { Sock = White }, new(28, -44, 12) { Sock = White }],
        Tail = new(-54, -72, "M0 0C-28-8-34-42-10-50C8-54 14-40 6-32", 11, 18, 16, 8) { Fur = 4, Markings = pen => pen.Soft(4, -36, 22, 20, White.Mid, 0.5f) },
        Head = new(28, -116), HeadSize = new(49, 40), Ear = new(33, -24, Pointed, PointedInside), Iris = SKColor.Parse("#6FDCFF"),
        HeadMarkings = pen => pen.Flat("M9-4C14-26 44-30 50-2L56 60L-56 60L-46 0C-38-30 2-26 9-4Z", White.Mid),
        Snout = pen =>
        {
            // Held comes before the muzzle here, the other way round than for the Golden, so that
            // the muzzle hides the near end of the stick. The stick runs to x = 14 and the ice
            // starts at 12, which leaves no gap between them.
            Held(pen, () => pen.At(14, 15, () =>
            {
                pen.Roll("M0 0L14 0", "#F2C890", 3);
                pen.Fill("M12-11L36-11C48-11 48 11 36 11L12 11Z", "#FF6F9C", () => pen.Flat("M24-20L60-20L60 20L24 20Z", SKColor.Parse("#58D0F0")));
            }, 14));
            Dog(White, 8)(pen);
        },
    };

    /// <summary>
    /// The cape is drawn around its own origin, which At puts on the shoulders at (26, -62), so it
    /// swings about that point by 0.3 of the pose's wing angle. Without a turn its far corner
    /// (-108, -34) comes to (-82, -96) on the body.
    /// </summary>
    public static Pellix Corgi => new("Turbo", "Corgi", Uncommon, "#F39A3A")
    {
        Middle = -10, Spine = "M-46-38L34-40", Girth = [30, 28], Chest = White, Legs = [new(-48, -20, 11) { Sock = White }, new(38, -20, 11) { Sock = White }],
        BodyMarkings = pen => pen.Soft(-76, -30, 30, 30, White.Mid, 0.5f),
        Head = new(46, -84), HeadSize = new(45, 36), Ear = new(31, -22, Bat, BatInside) { Size = 0.9f, Turn = -8 },
        HeadMarkings = pen => pen.Flat("M8-40C2-20 4-8-8 10L-20 50L44 50L28 10C16-8 18-20 14-40Z", White.Mid), Snout = Dog(White, 8, 1, true),
        OnBody = pen => pen.At(26, -62, () => pen.Fill("M14 8C-10-14-50-18-108-34C-102-18-116-8-110 8C-80 2-40 16-4 20Z", Red), pen.Pose.Wings * 0.3f),
    };

    public static Pellix Shiba => new("Mochi", "Shiba", Rare, "#E4873A")
    {
        Spine = "M-30-56L22-60", Girth = [29, 31], Legs = [new(-34, -42, 11) { Sock = Cream }, new(26, -42, 11) { Sock = Cream }],
        Tail = new(-42, -78, "M0 0C-30 0-40-34-14-42C8-48 16-22-2-18", 11, 14, 14, 9) { Markings = pen => pen.Soft(-6, -20, 20, 16, Cream.Mid, 0.5f) },
        Head = new(26, -112), HeadSize = new(51, 40), Cheeks = 12, Tilt = 4, Ear = new(34, -26, Pointed, PointedInside) { Size = 0.82f }, Lids = 0.34f, Frown = -0.1f,
        HeadMarkings = pen =>
        {
            // Pale cheeks first, then the brows, small dots 22 to either side of the face's middle
            // at x = 10.
            pen.Soft(-34, 24, 26, 20, Cream.Mid, 0.6f);
            pen.Soft(46, 24, 26, 20, Cream.Mid, 0.6f);
            pen.Dot(-12, -20, 7, 4.5f, Cream.Mid);
            pen.Dot(32, -20, 7, 4.5f, Cream.Mid);
        },
        Snout = Dog(Cream, 6),
        OnBody = pen => pen.Fill("M-12-84C6-66 44-66 62-84L64-74C56-56 40-42 28-38C14-44-6-58-14-74Z", Teal, () =>
        {
            foreach (var (x, y) in new[] { (2, -66), (20, -60), (38, -62), (52, -70), (28, -48) })
                pen.Dot(x, y, 3, 3, SKColors.White);
        }),
    };

    /// <summary>
    /// The body's locks start along a curve that is flat in the middle and drops steeply at the
    /// ends, which the cube brings about: the top is -100 at x = -6, but about -62 at x = -64 and
    /// about -52 at the last lock, x = 57.
    /// </summary>
    public static Pellix Komondor => new("Moppet", "Komondor", Rare, "#F6E8CA")
    {
        Spine = "M-32-56L22-62", Girth = [34, 38], Head = new(32, -112), HeadSize = new(42, 40), Snout = Dog(White, 8, 1.05f, true),
        OnBody = pen => Cords(pen, -64, 58, x => -100 + MathF.Pow(MathF.Abs(x + 6) / 62, 3) * 46, -10),
        OnHead = pen =>
        {
            // The locks at the side of the head hang down to about 34. The second call makes a
            // short fringe that ends near -4, so that the face below stays free.
            Cords(pen, -48, -14, x => -36 + MathF.Abs(x) * 0.5f, 34);
            Cords(pen, -12, 50, x => -38 + MathF.Abs(x) * 0.5f, x: 1, bottom: -4);
            foreach (var (x, y) in new[] { (-28, -34), (34, -36), (4, -44) })
            {
                pen.Oval(x, y, 14, 13, "#FF6FA0");
                // A spiral from the middle of the flower outwards. All its points are offsets from
                // x and y, so a flower is moved or added in the list alone.
                pen.Line(FormattableString.Invariant($"M{x} {y}C{x + 5} {y - 5} {x + 8} {y + 4} {x} {y + 6}C{x - 9} {y + 6} {x - 9} {y - 8} {x + 1} {y - 8}"), White.Mid, 2.6f);
            }
        },
    };

    /// <summary>Felted locks, each a little different.</summary>
    static void Cords(Pen pen, int from, int to, Func<float, float> top, float bottom, int x = 0)
    {
        // Locks stand 11 apart and "to" is included, but the last may fall short of it: from -48
        // to -14 gives -48, -37, -26 and -15. A "to" below "from" draws none.
        for (var i = 0; from + i * 11 <= to; i++)
        {
            var at = from + i * 11;
            // The remainders vary the locks without chance, so that they look the same in each
            // drawing: the lower end shifts by -1 to 1 sideways and by -4 to 4 in height. For the
            // body's i = 2 the lock runs from (-42, -91) to (-41, -6). The x only shifts this
            // pattern and must not be negative, or the remainders could leave these ranges. The
            // invariant format matters, since a decimal comma would split one number of the path
            // into two.
            pen.Roll(FormattableString.Invariant($"M{at} {top(at)}L{at + (i + x) % 3 - 1} {bottom + (i * 7 + x) % 5 * 2 - 4}"), "#F6E8CA", 6.5f, 7.5f);
        }
    }

    /// <summary>
    /// The white mask reaches beyond the head on both sides and below, so only its wavy upper edge
    /// shows, which dips to (8, 8) between the eyes. Rise copies the tail with a new place, and its
    /// white tip moves along because Markings belongs to the tail; the legs are new ones and need
    /// their black socks again.
    /// </summary>
    public static Pellix Fox => new("Maple", "Red fox", UltraRare, "#F0672E")
    {
        Size = 0.95f, Middle = 22, Spine = "M-18-32Q-6-58 10-78", Girth = [31, 27, 22], Chest = White, Legs = [new(-18, -26, 10, 23) { Sock = Black }, new(22, -60, 9) { Sock = Black }],
        Tail = new(-36, -20, "M0 0C-36 16-70-14-58-52C-52-72-46-80-38-90", 10, 26, 27, 4) { Fur = 4, Markings = pen => pen.Soft(-44, -86, 32, 30, White.Mid, 0.7f) },
        Head = new(20, -116), HeadSize = new(52, 34), Cheeks = 10, Ear = new(34, -20, Pointed, PointedInside) { Size = 1.2f, Lining = Black },
        HeadMarkings = pen => pen.Flat("M-60 2C-36-2-14 18 8 8C26 18 46-2 66 2L66 60L-60 60Z", White.Mid), Snout = Dog(White, 14, 0.85f),
        OnHead = pen => Leaf(pen, 2, -31, 0.8f, -24, Green),
        Rise = sitting => sitting with
        {
            Spine = "M-30-56L24-60", Girth = [26, 28], Legs = [new(-36, -44, 10) { Sock = Black }, new(28, -44, 10) { Sock = Black }], Tail = sitting.Tail! with { X = -46, Y = -56 }, Head = new(32, -108),
        },
    };
}
