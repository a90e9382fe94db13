/*
 * Defines fish, reptiles and frogs as data plus drawing actions that run later, when a pet is
 * drawn with a Pen. Behind, OnBody, OnHead and InFront let one pet be built in layers, so a bowl,
 * a pot or a shell can lie partly behind and partly before the animal. Fins add Tail or Wings from
 * the pose to a resting angle, so they move without being defined anew. Spots and Diamonds repeat
 * one marking at the places given, in whichever coordinates the calling action uses. Several
 * colours are repeated as text and have to match the pet's coat.
 */
using SkiaSharp;
using static Animals.PetParts;
using static Animals.PellixRarity;

namespace Animals;

/// <summary>Fish, reptiles and frogs. Fish bring their water along.</summary>
static class Scales
{
    /// <summary>
    /// Shared by the parts of the Koi's pot, which are spread over three layers and must look like
    /// one piece.
    /// </summary>
    static readonly Coat china = "#FFFFFF", blue = "#2F6FD0";

    public static Pellix Goldfish => new("Bubbles", "Goldfish", Common, "#FF8A1E")
    {
        Size = 1.2f, Hops = true, Spine = "M-26-56L4-58", Girth = [14, 36], Head = new(14, -58), HeadSize = new(46, 37), Cheeks = 4, EyesApart = 23, Eye = 14, Snout = Fish,
        Behind = pen =>
        {
            // The bowl and its water lie behind the fish; the shine, bubbles and rim follow in
            // InFront, so the fish appears to be inside. The rim there, at y -121 and 38 to each
            // side, fits this path's top at -120 and 36.
            pen.Fill("M-36-120C-92-92-84-8-40-3C-20 0 20 0 40-3C84-8 92-92 36-120Z", "#D8F6FC", () => pen.Flat("M-100-100C-60-108-30-92 0-100C30-108 60-92 100-100L100 0L-100 0Z", SKColor.Parse("#9BE2F4")));
            // The tail fin rests at -40 degrees and the pose swings it about that: a Tail of 10
            // gives -30.
            Fin(pen, -28, -56, pen.Pose.Tail - 40, "#FFB23C", 0.76f, true);
            Fin(pen, 0, -86, -24, "#FFB23C", 0.9f);
        },
        HeadMarkings = pen => pen.Line("M-30-12C-22 0-22 12-30 22M-12-26C-8-20-2-20 2-26M6-26C10-20 16-20 20-26", SKColor.Parse("#D85A10"), 3),
        OnHead = pen => Fin(pen, -30, 10, 236 - pen.Pose.Wings * 0.4f, "#FFB23C", 0.7f),
        InFront = pen =>
        {
            pen.Flat("M-54-94C-70-74-72-46-60-28C-62-50-58-74-44-92Z", SKColors.White.WithAlpha(210));
            pen.Dot(-56, -18, 4, 5, SKColors.White.WithAlpha(210));
            // Each bubble is made of two half arcs, since an arc that ends where it starts draws
            // nothing in path data.
            pen.Line("M50-84A4 4 0 1 0 58-84A4 4 0 1 0 50-84M42-96A3 3 0 1 0 48-96A3 3 0 1 0 42-96", SKColors.White, 2.4f);
            pen.Roll("M-38-121L38-121", "#F2FDFF", 5.5f);
        },
    };

    public static Pellix Koi => new("Earl", "Koi", Uncommon, "#FFF2E2")
    {
        Middle = -14, Hops = true, Spine = "M-4-40Q-12-80 8-106", Girth = [24, 29, 28], Head = new(14, -128), HeadSize = new(43, 32), Cheeks = 4, EyesApart = 22,
        Snout = pen =>
        {
            // Fish draws lips and hole; the two feelers come after it and start at the sides of
            // the lips.
            Fish(pen);
            pen.Line("M-10 7C-17 8-20 14-18 21M14 7C21 8 24 14 22 21", SKColor.Parse("#F08A60"), 4);
        },
        HeadMarkings = pen =>
        {
            pen.Dot(6, -26, 28, 20, SKColor.Parse("#FF5A36"));
            pen.Dot(-44, 14, 16, 14, SKColor.Parse("#FF5A36"));
            pen.Line("M-30-12C-22 0-22 12-30 22", SKColor.Parse("#E0A890"), 3);
        },
        BodyMarkings = pen => pen.Dot(-28, -84, 24, 18, SKColor.Parse("#FF5A36")),
        Behind = pen =>
        {
            Fin(pen, -20, -96, -58, "#FF7A50", 0.95f);
            // The handle is drawn behind the body, and the pot that OnBody draws covers both of
            // its ends.
            pen.Roll("M-46-60C-92-72-94-16-48-20", china, 7);
            // The tail fin is drawn before the spout, whose end at 84, -70 hides the fin's root at
            // 84, -72. So the fish seems to pass through the pot; move both together.
            Fin(pen, 84, -72, pen.Pose.Tail + 40, "#FF5A36", 0.7f, true);
            pen.Roll("M40-28C70-28 64-60 84-70", china, 13, 10, 8);
        },
        OnBody = pen =>
        {
            // This layer covers the lower body, so the fish rises out of the pot. The rim follows
            // to cover the pot's upper edge, and the fins come last to hang over the rim.
            pen.Fill("M-34-74C-76-62-70-8-38-3C-20 0 20 0 38-3C70-8 76-62 34-74Z", china, () =>
            {
                pen.Line("M-70-22C-56-32-46-12-32-22C-18-32-8-12 4-22C16-32 26-12 38-22C50-32 60-12 72-22", blue.Mid, 5);
                foreach (var x in new[] { -32, 0, 32 })
                    pen.Dot(x, -46, 6, 6, blue.Mid);
            });
            pen.Roll("M-38-74L38-74", china, 5);
            // The fins rest at 180 + 34 and 180 - 34 degrees, to either side of straight down.
            // Opposite signs keep them mirrored: with Wings at 20 they stand at 206 and 154.
            Fin(pen, -30, -88, 214 - pen.Pose.Wings * 0.4f, "#FFD8C4", 0.7f);
            Fin(pen, 34, -88, 146 + pen.Pose.Wings * 0.4f, "#FFD8C4", 0.7f);
        },
        OnHead = pen =>
        {
            // The knob reaches down to y -43, slightly below the top of the lid, so the lid has to
            // follow to cover its foot.
            pen.Oval(6, -50, 7, 7, blue);
            pen.Fill("M-28-26C-24-50 36-52 40-28Z", china, () =>
            {
                foreach (var x in new[] { -12, 6, 24 })
                    pen.Dot(x, -35, 4, 4, blue.Mid);
            });
            pen.Roll("M-31-25C-10-33 20-34 43-27", china, 4.5f);
        },
    };

    public static Pellix Turtle => new("Daisy", "Turtle", Common, "#A8D45E")
    {
        Size = 1.08f,
        Spine = "M-40-24L24-26", Girth = [16, 20], Legs = [new(-42, -24, 12), new(18, -24, 12)], Tail = new(-60, -18, "M0 0L-14 4", 8, 3), Head = new(54, -70), HeadSize = new(37, 32), HeadMarkings = pen => Blush(pen, 30, 16),
        OnBody = pen =>
        {
            // This piece is the neck: it bridges the body and the head at 54, -70, in the pet's
            // own coat. The shell comes later and hides its lower end.
            pen.Roll("M26-34L50-56", "#A8D45E", 14);
            Leaf(pen, -12, -96, 0.6f, -60, Green);
            Leaf(pen, -12, -96, 0.6f, 50, Green);
            // The stem runs from inside the shell's top, at y -100, to the flower, which covers
            // its upper end. That is why the plant is drawn before the shell.
            pen.Roll("M-12-94L-12-120", Green, 3);
            Daisy(pen, -12, -126, 1.2f);
            pen.Fill("M-70-28C-72-78-40-100-10-100C20-100 46-76 46-28Z", "#C9803E", () =>
            {
                // Three plates below and two above, set over the gaps: the lower ones are 34
                // apart, and -28 and 8 lie about midway between them.
                foreach (var (x, y) in new[] { (-44, -50), (-10, -50), (24, -50), (-28, -78), (8, -78) })
                    pen.Dot(x, y, 14, 11, SKColor.Parse("#EDB060"));
            });
            pen.Roll("M-68-28L44-28", "#F2C47C", 8);
        },
    };

    public static Pellix Iguana => new("Ray", "Iguana", Uncommon, "#58B64C")
    {
        Middle = 11, Spine = "M-44-36Q0-38 32-60", Girth = [20, 26, 20], Chest = "#D8F08A", Legs = [new(-40, -26, 9), new(20, -30, 9)],
        Tail = new(-56, -32, "M0 0C-24 8-46 0-48-24C-50-42-36-48-30-40", 16, 10, 6, 3) { Markings = pen => pen.Line("M-14-20L-16 20M-30-20L-32 20M-60-14L-36-10", Pen.Ink.WithAlpha(70), 6) },
        Head = new(42, -88), HeadSize = new(44, 30), Cheeks = 8,
        Behind = pen =>
        {
            // Position and turn of each spike along the back, neck and head. They are drawn behind
            // the pet, so the body hides their feet; a changed spine or head position needs new
            // values here.
            foreach (var (x, y, turn) in new[] { (-56, -52, -20), (-38, -58, -14), (-20, -62, -14), (-4, -70, -30), (4, -84, -50), (4, -100, -60), (12, -114, -40), (26, -120, -14) })
                pen.At(x, y, () => pen.Fill("M-9 8C-6-8-4-16-6-24C4-18 10-4 10 8Z", "#FF9A3C"), turn);
        },
        Snout = pen =>
        {
            pen.Roll("M-6 2L16 4", "#78CC5C", 17, 14);
            pen.Dot(22, -3, 2, 2.4f, Pen.Ink);
            Mouth(pen, 8, 13, false, 10);
            // The throat flap comes last and hangs from y 17 down to 42, in front of the chin.
            pen.Fill("M-8 17C2 20 12 20 18 16C20 30 10 42 0 42C-8 38-10 26-8 17Z", "#FFB84A");
        },
        OnFace = pen =>
        {
            // The glasses are one path with both lenses and the bridge; the two pale strokes on
            // them follow the same slant, 10 across and 12 down.
            pen.Fill("M-42-8C-30-12-10-12-2-8L6-8C14-12 32-12 40-8C42 10 34 18 24 18C12 18 6 10 4-2L0-2C-2 10-10 18-22 18C-36 18-44 8-42-8Z", Black);
            pen.Line("M-32-3L-22 9M14-3L24 9", SKColors.White.WithAlpha(190), 4);
        },
    };

    public static Pellix Gecko => new("Slurp", "Gecko", Uncommon, "#FFD34A")
    {
        Size = 1.04f, Middle = 10, Spine = "M-42-26L24-28", Girth = [18, 20], Legs = [new(-38, -20, 8), new(20, -20, 8)],
        Tail = new(-52, -26, "M0 0C-30 6-50-14-44-42C-42-56-34-60-26-54", 10, 16, 13, 4) { Markings = pen => pen.Line("M-14-20L-16 20M-30-14L-42 16M-66-14L-30-22M-66-36L-26-38", SKColor.Parse("#7A4A9A"), 6) },
        BodyMarkings = pen => Spots(pen, (-46, -34), (-30, -40), (-16, -30), (-4, -42), (10, -34)), Head = new(36, -60), HeadSize = new(51, 29), Cheeks = 5, Bulge = 19, Eye = 14, EyesApart = 25, EyesDown = -18,
        HeadMarkings = pen => Spots(pen, (-40, -4), (-36, 12), (50, 2)),
        Snout = pen =>
        {
            // A width of 34 is the one the path was made for, so this mouth isn't scaled.
            WideMouth(pen, -12, 34);
            // The tongue shows at a mood of exactly 0, and comes after the mouth so that it lies
            // over the line.
            if (pen.Pose.Mood == 0)
                pen.Roll("M12-2C22 10 44 4 40-14C38-22 34-26 30-30", Pink, 5, 6, 6, 6);
        },
    };

    static void Spots(Pen pen, params (int X, int Y)[] places)
    {
        // The colour is the same as that of the tail's stripes above, written there a second time;
        // change both to keep the pattern whole. Without places nothing is drawn.
        foreach (var (x, y) in places)
            pen.Dot(x, y, 5, 4.5f, SKColor.Parse("#7A4A9A"));
    }

    /// <summary>
    /// A negative EyesDown lifts the eyes, here by 24, to the top of the flat head, where Bulge
    /// gives them room. The crown is placed between them at x 10, the middle that EyesApart is also
    /// counted from in the head's coordinates.
    /// </summary>
    public static Pellix Frog => new("Majesty", "Frog", Rare, "#74CC3E")
    {
        Middle = -9, Size = 1.2f,
        Hops = true, Spine = "M-16-30L8-36", Girth = [31, 32], Chest = "#E6F6A0", Legs = [new(-28, -22, 11, 24), new(24, -22, 9)], Head = new(10, -70), HeadSize = new(58, 30), Cheeks = 6, Bulge = 21, Eye = 15, EyesApart = 29, EyesDown = -24,
        HeadMarkings = pen => Blush(pen, 44, 8), Snout = pen => WideMouth(pen, -12, 35),
        OnHead = pen => pen.At(10, -30, () => pen.Fill("M-18 6L-22-20L-10-10L0-26L10-10L22-20L18 6Z", Yellow, () => pen.Dot(0, -2, 4, 4, Red.Mid))),
    };

    public static Pellix Boa => new("Diva", "Boa", Rare, "#A274D8")
    {
        Middle = -14, Size = 1.1f,
        Hops = true, Spine = "M-40-19L42-19", Girth = [19, 19], Tail = new(50, -16, "M0 0C20 6 36-4 34-22", 12, 9, 3), Head = new(12, -118), HeadSize = new(42, 29), Cheeks = 5,
        Behind = pen =>
        {
            // The neck joins the upper coil to the head at 12, -118. It comes first, so the coil
            // covers its lower end.
            pen.Roll("M2-76L10-104", "#A274D8", 15);
            pen.Roll("M-16-72L22-72", "#A274D8", 16);
            // The coils lie at y -72, -46 and, as the body itself, -19. These steps of 26 and 27
            // are less than two girths, so the coils overlap and the lower one covers the upper.
            // Fill is used here because Roll takes no inner action for the markings. The diamonds
            // are shifted against the row below, like bricks.
            pen.Fill(Outlines.Tube("M-30-46L34-46", 18), "#A274D8", () => Diamonds(pen, -46, -32, -8, 16, 40));
        },
        BodyMarkings = pen => Diamonds(pen, -19, -46, -22, 2, 26, 50),
        OnBody = pen => pen.Fill(Outlines.Furry(Outlines.Tube("M-24-92C-10-76 34-76 46-92C50-84 48-64 40-48", 10, 11, 10), 12, 6), "#FF7FB4"),
        Snout = pen =>
        {
            Mouth(pen, 2, 16, false);
            // The forked tongue doesn't depend on the mood, and is drawn over the mouth.
            pen.Line("M4 9L4 17L0 22M4 17L8 22", Red.Mid, 3);
        },
    };

    static void Diamonds(Pen pen, float y, params int[] places)
    {
        // A diamond is 18 wide, so places 24 apart, as the Boa uses, leave gaps of 6.
        foreach (var x in places)
            pen.At(x, y, () => pen.Flat("M-9 0L0-9L9 0L0 9Z", Yellow.Mid));
    }

    public static Pellix GlassFrog => new("Valentine", "Glass frog", UltraRare, "#B2F0A4")
    {
        Middle = -25, Hops = true, Spine = "M-6-36L4-58", Girth = [27, 25], Legs = [new(-14, -22, 8, 18)], Head = new(6, -92), HeadSize = new(47, 28), Cheeks = 5, Bulge = 18, Eye = 13, EyesApart = 25, EyesDown = -18, Iris = SKColor.Parse("#F0B020"),
        Behind = pen =>
        {
            // The stalk goes first and the leaf covers its upper end. Both are behind the frog, so
            // the leaf stands over its head like a shade.
            pen.Roll("M48-40L50-150", Green, 4);
            pen.Fill("M-52-140C-40-186 40-206 104-150C84-148 74-140 62-146C50-138 34-138 22-146C8-136-8-138-18-146C-30-136-42-136-52-140Z", "#3FA858", () => pen.Line("M40-190L46-140M40-190C10-180-4-164-10-146M40-190C66-182 76-166 82-150", SKColor.Parse("#9BE08A"), 3));
        },
        BodyMarkings = pen =>
        {
            // The pale belly must come before the heart, which would otherwise be veiled by it.
            pen.Soft(6, -46, 26, 28, SKColor.Parse("#F4FFE8"), 0.5f);
            pen.Flat("M6-34C-8-46-4-58 2-56C5-55 6-52 6-52C6-52 7-55 10-56C16-58 20-46 6-34Z", Red.Mid);
        },
        OnBody = pen =>
        {
            // The arm ends at 48, -62, right where the stalk from Behind passes, and the fingers
            // lie around that point. Shift the arm, fingers and stalk together, or the frog lets
            // go of its leaf.
            pen.Roll("M18-56C32-44 40-50 48-62", "#B2F0A4", 7, 6);
            foreach (var (x, y) in new[] { (42, -70), (52, -72), (57, -62) })
                pen.Oval(x, y, 5.5f, 5.5f, "#B2F0A4");
        },
        Snout = pen => WideMouth(pen, -12, 26),
    };
}
