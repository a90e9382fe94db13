/*
 * Describes the cats in their resting poses, each property building a new Pellix per read. Plain
 * values give the body, while delegates such as Snout, OnBody and OnHead draw what is special to
 * one cat, later strokes over earlier ones. Cats that sit, lie or crouch also have a Rise, a
 * function that takes the resting Pellix and returns a changed copy on its legs. What Rise doesn't
 * set carries over, so anything drawn for the resting pose alone must be cleared there.
 */
using SkiaSharp;
using static Animals.PetParts;
using static Animals.PellixRarity;

namespace Animals;

static class Cats
{
    public static Pellix Persian => new("Grumble", "Persian cat", Common, "#FFEFD8")
    {
        Middle = 15, Spine = "M-22-42L10-48", Girth = [42, 43], Fur = 7, Legs = [new(-30, -14, 11), new(26, -14, 11)],
        Tail = new(-52, -26, "M0 0C-20 8-36-6-34-30", 14, 21, 14) { Fur = 6 },
        Head = new(18, -100), HeadSize = new(57, 39), HeadFur = 6, Cheeks = 10, Ear = new(38, -28, Pointed, PointedInside) { Size = 0.66f, Turn = -8 }, Iris = SKColor.Parse("#F08A20"), Lids = 0.28f, Frown = 0.12f,
        Snout = pen => pen.At(0, -8, () =>
        {
            Nose(pen, 0, -1, 0.7f, Pink);
            // Only a mood above 0.5 gets the shared mouth. At 0.5 or less the curve runs from
            // (-11, 16) up to y = 10 and down to (11, 16), so the corners hang.
            if (pen.Pose.Mood > 0.5f)
                Mouth(pen, 7);
            else
                pen.Line("M0 5L0 9M-11 16C-8 8 8 8 11 16", Pen.Ink, 3);
        }),
        OnBody = pen => Bow(pen, 26, -56, 1.15f, "#C58BE8"),
    };

    public static Pellix Coon => new("Moose", "Maine coon", Common, "#8F5E40")
    {
        Size = 0.95f, Middle = 13, Spine = "M-36-54L26-62", Girth = [31, 36], Fur = 5, Chest = Cream, Legs = [new(-40, -40, 13), new(30, -40, 13)],
        Tail = new(-56, -62, "M0 0C-32 2-46-36-30-70C-22-88-8-92 2-86", 14, 24, 23, 10) { Fur = 6, Markings = pen => pen.Line("M-46-20L-16-28M-54-48L-14-50M-44-78L-12-66", Pen.Ink.WithAlpha(90), 9) },
        Head = new(32, -114), HeadSize = new(50, 39), HeadFur = 3, Ear = new(33, -22, "M-21 16C-30-8-32-34-28-58C-18-52-12-44-5-37C10-25 21-10 26 10Z", PointedInside), Iris = SKColor.Parse("#9BD03C"),
        HeadMarkings = pen => pen.Line("M-8-40L-4-24M8-40L8-22M24-40L20-24", Pen.Ink.WithAlpha(110), 6),
        Snout = pen =>
        {
            // Cat returns a delegate, which is run here at once so that the fishbone comes after
            // the snout and lies over it.
            Cat(Cream, null, 1.1f)(pen);
            Held(pen, () =>
            {
                pen.Roll("M-20 17L34 17", White, 3);
                // Three ribs that lean by 2: for x = -10 the path is "M-10 10L-8 24". The
                // invariant format keeps the minus sign a plain one in every culture, as a path
                // needs it.
                foreach (var x in new[] { -10, 0, 10 })
                    pen.Roll(FormattableString.Invariant($"M{x} 10L{x + 2} 24"), White, 2.6f);
                pen.Fill("M-18 17L-32 8L-32 26Z", White);
                pen.Oval(28, 17, 10, 8, White);
                pen.Dot(30, 15, 2, 2, Pen.Ink);
            });
        },
    };

    /// <summary>
    /// Rise swaps the steep spine, which climbs from y = -28 to -90, for a nearly level one from
    /// -58 to -62. Legs is replaced as a whole, so the socks are given again, while the tail is
    /// copied with only its place changed and keeps its path, widths and coat. That copy needs a
    /// Tail to be set here: the "!" only quiets the compiler, and a null would throw.
    /// </summary>
    public static Pellix Siamese => new("Pretzel", "Siamese cat", Common, "#F8E6C8")
    {
        Spine = "M-18-28Q-8-64 8-90", Girth = [30, 22, 18], Legs = [new(-20, -24, 9, 22) { Sock = "#6A4640" }, new(18, -70, 8) { Sock = "#6A4640" }],
        Tail = new(-42, -14, "M0 0C-30 8-52-14-44-36C-38-52-18-48-20-36C-22-24-46-26-50-46C-52-60-48-68-40-74", 7, 6, 6, 5) { Coat = "#6A4640" },
        Head = new(18, -128), HeadSize = new(43, 35), Tilt = 4, Ear = new(30, -19, Pointed) { Size = 1.08f, Turn = -6, Coat = "#6A4640" }, Iris = SKColor.Parse("#4FB4FF"),
        HeadMarkings = pen => pen.Soft(10, 12, 36, 34, SKColor.Parse("#6A4640"), 0.35f), Snout = Cat("#A27868"),
        Rise = sitting => sitting with
        {
            Spine = "M-30-58Q0-64 24-62", Girth = [23, 22, 24], Legs = [new(-36, -46, 9) { Sock = "#6A4640" }, new(28, -46, 9) { Sock = "#6A4640" }], Tail = sitting.Tail! with { X = -46, Y = -62 }, Head = new(30, -112),
        },
    };

    public static Pellix Ragdoll => new("Snooze", "Ragdoll cat", Uncommon, "#FFF7EA")
    {
        Spine = "M-44-26L20-27", Girth = [26, 27], Fur = 5, Tail = new(-64, -20, "M0 0C-12 0-30 4-36-16", 11, 17, 10) { Fur = 5, Coat = "#A98B80" },
        Behind = pen =>
        {
            // The stretched limbs of the lying pose, which has no Legs. Rise sets Behind to null
            // and adds Legs instead; with both, the standing cat would still have these two along
            // the ground.
            pen.Roll("M20-14L86-9", "#E8D8CC", 10, 9);
            pen.Roll("M-50-10L-88-8", "#E8D8CC", 11, 9);
        },
        Head = new(36, -52), HeadSize = new(49, 37), Tilt = 8, Ear = new(34, -20, Pointed, PointedInside) { Coat = "#A98B80", Size = 0.9f, Turn = -8 }, Iris = SKColor.Parse("#5AAEFF"), Lids = 1,
        HeadMarkings = pen =>
        {
            pen.Soft(-18, 0, 26, 26, SKColor.Parse("#B4968A"), 0.4f);
            pen.Soft(38, 0, 26, 26, SKColor.Parse("#B4968A"), 0.4f);
        },
        Snout = Cat(White),
        OnHead = pen =>
        {
            // Drawn from the back to the front: the hanging tip, the cap over its root, the cream
            // rim along the cap's lower edge, and last the bobble over the tip's end at (-54,
            // -30).
            pen.Roll("M2-46C-20-62-46-56-54-30", Teal, 17, 12, 5);
            pen.Fill("M-30-26C-26-62 28-64 34-28Z", Teal);
            pen.Roll("M-28-27C-10-37 16-38 33-29", Cream, 6);
            pen.Oval(-55, -24, 10, 10, Cream);
        },
        // It goes on sleeping.
        Rise = lying => lying with
        {
            Spine = "M-32-54L24-58", Girth = [28, 30], Legs = [new(-38, -42, 12), new(28, -42, 12)], Behind = null, Tail = lying.Tail! with { X = -56, Y = -60 }, Head = new(32, -100),
        },
    };

    /// <summary>
    /// Legs holds just the hind one, as the front ones reach forward as rolls: the far one in
    /// Behind in a darker orange, the near one in OnBody in the coat's own colour. Rise clears both
    /// delegates, and the ball goes with them, before it gives the cat two standing legs.
    /// </summary>
    public static Pellix Bengal => new("Pounce", "Bengal cat", Uncommon, "#F2AA3E")
    {
        Middle = -11, Spine = "M-36-76Q-6-56 24-34", Girth = [27, 25, 23], Legs = [new(-40, -60, 11)],
        Tail = new(-50, -92, "M0 0C-20-12-24-42-6-58C4-66 16-62 14-52", 8, 8, 8, 7) { Markings = pen => pen.Line("M-28-20L-6-22M-26-38L-8-34M-10-66L0-48", Pen.Ink.WithAlpha(150), 6) },
        Behind = pen => pen.Roll("M24-22L66-9", "#D98C34", 11, 10),
        BodyMarkings = pen => Rosettes(pen, (-48, -84), (-24, -88), (-34, -64), (-8, -70), (-14, -48), (12, -54), (4, -30)),
        OnBody = pen =>
        {
            pen.Roll("M18-20L52-9", "#F2AA3E", 12, 10);
            pen.Oval(84, -16, 15, 15, Red, () => pen.Line("M70-20C80-28 92-26 98-16M70-12C82-20 92-16 96-8M78-2C78-14 84-24 92-30", White.Mid.WithAlpha(170), 2.5f));
        },
        Head = new(34, -66), HeadSize = new(46, 36), Tilt = 6, Ear = new(33, -21, Pointed, PointedInside) { Size = 0.9f }, Iris = SKColor.Parse("#4CC46A"),
        HeadMarkings = pen => pen.Line("M-8-40L-4-24M8-40L8-22M24-40L20-24M-50 4L-36 6M-48 14L-36 14", Pen.Ink.WithAlpha(160), 5), Snout = Cat(White),
        Rise = crouching => crouching with
        {
            Spine = "M-32-60L22-62", Girth = [26, 27], Legs = [new(-38, -46, 10), new(26, -46, 10)], Behind = null, OnBody = null, Tail = crouching.Tail! with { X = -50, Y = -74 }, Head = new(30, -106),
        },
    };

    static void Rosettes(Pen pen, params (int X, int Y)[] places)
    {
        foreach (var (x, y) in places)
        {
            // The light dot is smaller and 1 off to the lower right, so the dark one shows as an
            // uneven ring. At (-48, -84) it is 5 wide on the left (-56 to -51) and 3 on the right
            // (-43 to -40).
            pen.Dot(x, y, 8, 7, SKColor.Parse("#7A3E22"));
            pen.Dot(x + 1, y + 1, 4, 3.5f, SKColor.Parse("#E08A2C"));
        }
    }

    public static Pellix Sphynx => new("Fluffy", "Sphynx cat", Rare, "#F6BEAE")
    {
        Spine = "M-28-56Q0-62 22-60", Girth = [25, 24, 25], Legs = [new(-34, -46, 8), new(26, -46, 8)],
        Tail = new(-48, -64, "M0 0C-26-4-26-40-46-46", 5, 4, 3, 3), Head = new(26, -110), HeadSize = new(43, 34), Ear = new(36, -14, Bat, BatInside) { Size = 1.08f, Turn = -24 }, Iris = SKColor.Parse("#5AD0C0"),
        BodyMarkings = pen =>
        {
            // The jumper: its left edge at x = -40 is the one meant to show, and the others lie
            // beyond the body. The four ribs, 20 apart from x = -26 to 34, must follow this fill
            // or it would cover them. The collar comes later, in OnBody.
            pen.Flat("M-40-100L60-100L60 0L-40 0Z", Teal.Mid);
            pen.Line("M-26-90C-32-60-32-50-26-20M-6-90C-12-60-12-50-6-20M14-90C8-60 8-50 14-20M34-90C28-60 28-50 34-20", Cream.Mid, 7);
        },
        HeadMarkings = pen => pen.Line("M-8-24C2-20 14-20 24-24M-4-17C4-14 12-14 20-17", Pen.Ink.WithAlpha(90), 2.5f),
        OnBody = pen => pen.Roll("M4-78C14-72 34-72 44-78", Cream, 9), Snout = Cat(White),
    };
}
