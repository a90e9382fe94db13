/*
 * Defines furry pets as data plus small drawing actions. Reading a property builds a new Pellix
 * from a name, a kind, a rarity and a coat, then sets its spine, legs, head and decorations. The
 * actions don't run at that moment: they get the Pen when the pet is drawn, and parts from
 * PetParts read the pose from it. Body positions count from the feet, with negative y above the
 * ground, while snouts and things on the head use small coordinates of the head's own. Within an
 * action, later shapes cover earlier ones.
 */
using SkiaSharp;
using static Animals.PetParts;
using static Animals.PellixRarity;

namespace Animals;

/// <summary>And all others with fur.</summary>
static class Rodents
{
    public static Pellix Bunny => new("Clover", "Bunny", Common, "#CDC2F0")
    {
        Middle = -12, Hops = true, Spine = "M-24-36L14-44", Girth = [36, 30], Chest = White, Legs = [new(-22, -26, 12, 26), new(24, -24, 10)],
        Tail = new(-58, -34, "M0 0L-4-2", 15, 15) { Fur = 4, Coat = White }, Head = new(24, -90), HeadSize = new(45, 37), Ear = new(18, -26, Long, LongInside) { Turn = -4, OtherTurn = -52 },
        Snout = pen =>
        {
            // Rodent(White) only builds the action and the second call runs it. The carrot
            // follows, so it lies over the mouth; inside Held its parts rise and tumble together
            // with Toss.
            Rodent(White)(pen);
            Held(pen, () =>
            {
                // Both leaves start at the thick end of the carrot and fan out 20 degrees to
                // either side of straight left, which is -90.
                Leaf(pen, -14, 16, 0.5f, -70, Green);
                Leaf(pen, -14, 16, 0.5f, -110, Green);
                pen.Roll("M-10 16L34 20", "#FF8A2A", 8, 8, 3);
            });
        },
    };

    public static Pellix Hamster => new("Cookie", "Hamster", Common, "#F4A24A")
    {
        Size = 1.14f,
        Spine = "M-2-44L4-60", Girth = [46, 40], BodyMarkings = pen => pen.Soft(14, -34, 34, 42, White.Mid, 0.7f),
        Head = new(6, -88), HeadSize = new(60, 38), Cheeks = 14, Ear = new(36, -28, Round, RoundInside) { Size = 0.74f },
        HeadMarkings = pen =>
        {
            // The cheeks are centred on x 5 rather than 0, as the face is turned a little to the
            // right.
            pen.Soft(-44, 18, 30, 24, White.Mid, 0.6f);
            pen.Soft(54, 18, 30, 24, White.Mid, 0.6f);
        },
        OnBody = pen =>
        {
            pen.Oval(-14, -4, 13, 7, Pink);
            pen.Oval(24, -4, 13, 7, Pink);
            pen.Oval(14, -36, 18, 17, "#D08A48", () =>
            {
                // The inner action keeps the coordinates of the body: these crumbs lie around the
                // biscuit's centre at 14, -36, not around 0,0. Moving the biscuit means moving
                // them too.
                foreach (var (x, y) in new[] { (6, -42), (16, -30), (22, -42), (6, -28), (15, -46) })
                    pen.Dot(x, y, 3.2f, 3, SKColor.Parse("#6A3A28"));
            });
            // The paws sit exactly on the biscuit's edges, 14 - 18 = -4 and 14 + 18 = 32, and come
            // after it so that they seem to hold it.
            pen.Oval(-4, -36, 8, 7, Pink);
            pen.Oval(32, -36, 8, 7, Pink);
        },
        Snout = Rodent(White),
    };

    public static Pellix Mouse => new("Gouda", "Mouse", Common, "#AAB6D0")
    {
        Spine = "M-18-30L8-40", Girth = [30, 24], Chest = White, Legs = [new(-18, -14, 8) { Sock = Pink }, new(16, -14, 8) { Sock = Pink }],
        Tail = new(-44, -18, "M0 0C-24 10-36-8-30-28C-26-44-44-50-50-40", 5, 4, 4, 3) { Coat = Pink }, Head = new(18, -78), HeadSize = new(39, 33), Ear = new(40, -20, Round, RoundInside) { Size = 1.5f },
        Snout = Rodent(White),
        OnHead = pen => pen.Fill("M-24-26C-10-34 16-36 30-30C34-40 26-52 14-58C2-52-16-42-24-26Z", Yellow, () =>
        {
            // The holes use the coordinates of the head, like the wedge around them, so they have
            // to move along with its path.
            pen.Dot(-4, -36, 5, 4, SKColor.Parse("#E89A18"));
            pen.Dot(14, -44, 4, 4, SKColor.Parse("#E89A18"));
            pen.Dot(22, -34, 4.5f, 3.5f, SKColor.Parse("#E89A18"));
        }),
    };

    public static Pellix GuineaPig => new("Rocky", "Guinea pig", Uncommon, "#D08040")
    {
        Middle = -8, Size = 1.1f,
        Spine = "M-40-37L28-38", Girth = [36, 36], Legs = [new(-36, -10, 9) { Sock = Pink }, new(28, -10, 9) { Sock = Pink }],
        BodyMarkings = pen =>
        {
            // The patches run from y -90 to 10, well past a body that is about 36 thick to each
            // side of its spine. Small changes to the spine or girth thus leave no bare strip
            // above or below.
            pen.Flat("M-30-90C-40-60-26-40-34 10L20 10L20-90Z", White.Mid);
            pen.Flat("M-90-90L-46-90C-54-60-42-40-50 10L-90 10Z", Black.Mid);
        },
        Head = new(40, -54), HeadSize = new(47, 37), Cheeks = 10, Ear = new(38, -18, Hanging) { Size = 0.46f, Hangs = true, Coat = Black }, Snout = pen =>
        {
            // Here the leaf comes before the snout, unlike the Bunny's carrot, so nose and teeth
            // lie over its upper edge.
            Held(pen, () => pen.Fill("M6 10C14 2 22 8 26 2C34 4 32 12 38 16C34 22 36 28 28 28C22 32 16 26 10 26C4 22 2 16 6 10Z", "#8ED44C"));
            Rodent(White)(pen);
        },
        HeadMarkings = pen => pen.Flat("M4-40C0-20 0 0-8 16L30 16C20 0 20-20 18-40Z", White.Mid),
        OnHead = pen =>
        {
            // Three tufts leave nearly the same root, to the left, up and to the right, each
            // ending thin with a girth of 3.
            pen.Roll("M6-30C0-44-14-50-26-46", White, 8, 9, 3);
            pen.Roll("M6-30C2-50 0-58-8-66", White, 8, 9, 3);
            pen.Roll("M10-30C14-46 24-54 34-54", White, 8, 9, 3);
        },
    };

    /// <summary>
    /// The snout is made without teeth, so none show in any mood. The ears bring their own path and
    /// a matching inside instead of one from PetParts.
    /// </summary>
    public static Pellix Chinchilla => new("Splash", "Chinchilla", Uncommon, "#8C9DC6")
    {
        Middle = 11, Spine = "M-10-46L6-46", Girth = [47, 45], Chest = White, Legs = [new(-18, -24, 11, 25), new(24, -14, 9)], Head = new(14, -84), HeadSize = new(48, 37),
        Ear = new(36, -20, "M-12 18C-32 4-34-46-8-48C18-48 24-8 14 16Z", "M-9 8C-22-4-22-34-7-36C9-36 14-10 8 8Z") { Turn = -14 },
        Tail = new(-48, -20, "M0 0C-22 8-40-8-38-30", 10, 17, 15) { Fur = 5, Coat = "#6A7AA8" }, Snout = Rodent(White, false),
        OnHead = pen => pen.At(4, -34, () =>
        {
            // The shape, its orange tip and its eye are placed about 4, -34 by At, so they can be
            // moved as one. Tip and eye come later to lie on the yellow.
            pen.Fill("M-24-8C-20-20-10-12-2-12C-8-34 22-34 18-12C24 4-20 8-24-8Z", Yellow);
            pen.Fill("M17-24C26-26 30-20 27-16C22-14 18-16 17-24Z", "#FF7A2C");
            pen.Dot(10, -21, 2.4f, 2.8f, Pen.Ink);
        }),
    };

    public static Pellix Ferret => new("Socks", "Ferret", Rare, "#EBD2A8")
    {
        Spine = "M-48-30C-40-104 14-104 26-44", Girth = [21, 22, 22, 19], Legs = [new(-48, -22, 8) { Sock = "#7A5644" }, new(26, -30, 8) { Sock = "#7A5644" }],
        Tail = new(-62, -22, "M0 0C-16 8-30 0-36-16", 8, 11, 4) { Fur = 4, Coat = "#7A5644" }, Head = new(44, -76), HeadSize = new(39, 29), Ear = new(28, -20, Round) { Size = 0.6f },
        HeadMarkings = pen =>
        {
            pen.Soft(-14, 2, 20, 17, SKColor.Parse("#7A5644"), 0.6f);
            pen.Soft(32, 2, 20, 17, SKColor.Parse("#7A5644"), 0.6f);
        },
        Snout = pen =>
        {
            // The stripes are wider than the cloth in places and belong to its inner action. Held
            // stands outside Dog, so the muzzle's size of 0.72 doesn't shrink the cloth, and the
            // muzzle drawn next covers its upper end.
            Held(pen, () => pen.Fill("M4 10L22 10L22 34C30 38 42 36 42 46C42 54 16 54 8 48C4 44 4 30 4 10Z", Red, () => pen.Line("M0 18L30 18M0 28L30 28M0 38L30 38M30 30L28 60", SKColors.White, 4.5f)));
            Dog(White, 6, 0.72f)(pen);
        },
    };

    public static Pellix MiniPig => new("Puddle", "Mini pig", Rare, "#FFA2B4")
    {
        Spine = "M-28-62L18-62", Girth = [33, 34], Legs = [new(-32, -44, 12) { Sock = Teal }, new(22, -44, 12) { Sock = Teal }],
        Tail = new(-58, -70, "M0 0C-12 0-18-12-10-16C-2-18 0-6-12-6C-22-8-26-18-20-28", 4, 4, 3.5f, 3), Head = new(26, -104), HeadSize = new(48, 38), Ear = new(34, -24, Pointed, PointedInside) { Size = 0.86f, Turn = -26 },
        HeadMarkings = pen => Blush(pen, 36, 18),
        Snout = pen =>
        {
            // The snout ends at 3 + 13 = 16, so a mouth at 17 appears just below it. The nostrils
            // lie 6 to either side of the snout's middle at x 5; move the three together.
            Mouth(pen, 17, 11, x: 4);
            pen.Oval(5, 3, 18, 13, "#FF7E9A");
            pen.Dot(-1, 4, 3.2f, 4.6f, Pen.Ink);
            pen.Dot(11, 4, 3.2f, 4.6f, Pen.Ink);
        },
    };

    public static Pellix Squirrel => new("Hazel", "Squirrel", Rare, "#CE5C2C")
    {
        Middle = 19, Spine = "M-6-34L6-60", Girth = [31, 24], Chest = Cream, Legs = [new(-4, -22, 10, 20)],
        Tail = new(-26, -18, "M0 0C-46 8-62-46-44-86C-34-114-4-114-6-92", 12, 26, 31, 15) { Fur = 5 }, Head = new(20, -92), HeadSize = new(40, 32),
        Ear = new(28, -18, "M-14 12C-22-8-28-24-24-42C-10-36 10-20 16 6Z"), Snout = Rodent(White),
        OnBody = pen =>
        {
            // The nut comes first, then the cap over its top, then the paw on its side. The paw
            // repeats the pet's own coat as text, so a new coat has to be entered in both places.
            pen.Oval(26, -42, 11, 13, "#D99A4C");
            pen.Fill("M12-46C12-58 40-58 40-46C32-42 20-42 12-46Z", "#7E5236");
            pen.Oval(14, -38, 7, 6, "#CE5C2C");
        },
        OnHead = pen =>
        {
            // The stalk starts at y -42, a little below the top of the cap, which is drawn next
            // and hides that end.
            pen.Roll("M4-42L8-54", "#7E5236", 3, 3.5f);
            pen.Fill("M-26-20C-24-50 30-52 33-22C18-32-10-30-26-20Z", "#8A5C3C", () => pen.Line("M-16-40L-4-24M-4-46L10-24M10-48L24-24M-24-28L-4-48M-10-24L14-48M8-24L28-44", Pen.Ink.WithAlpha(90), 2.5f));
        },
    };

    /// <summary>
    /// The long reach of 16 makes a pointed face: scaled by 0.78, the mouth lies near x 10 and the
    /// nose near 13.
    /// </summary>
    public static Pellix Hedgehog => new("Crumble", "Hedgehog", Rare, "#86593E")
    {
        Middle = 9, Size = 1.18f,
        Spine = "M-22-46L2-50", Girth = [37, 37], Fur = 15, HasSpikes = true, Legs = [new(-24, -8, 8) { Sock = Cream }, new(20, -8, 8) { Sock = Cream }],
        Head = new(32, -42), HeadSize = new(38, 30), HeadCoat = "#FFDDB0", Ear = new(26, -22, Round) { Size = 0.5f, Coat = "#E8B080" }, Snout = Dog("#FFEFD6", 16, 0.78f), HeadMarkings = pen => Blush(pen, 34, 18),
        OnBody = pen =>
        {
            Leaf(pen, -40, -84, 0.9f, -60, "#F0A030");
            // One leaf is already drawn and stays behind the fruit. The stalk starts at the dip of
            // the fruit, -22, -94, and must follow it, as must the green leaf.
            pen.Fill("M-22-94C-32-104-46-94-42-82C-38-68-26-66-20-70C-12-66-2-70 0-84C2-96-14-102-22-94Z", Red);
            pen.Roll("M-22-94L-18-106", "#7E5236", 2.5f);
            Leaf(pen, -18, -98, 0.42f, 60, Green);
        },
    };

    public static Pellix Pony => new("Cocoa", "Pony", UltraRare, "#A5643E")
    {
        Middle = 17, Spine = "M-34-70C-4-66 10-74 24-102", Girth = [28, 26, 25, 19], Legs = [new(-38, -58, 10) { Sock = Cream }, new(20, -58, 10) { Sock = Cream }],
        Tail = new(-56, -80, "M0 0C-28-8-36 26-24 56", 8, 18, 17, 5) { Coat = Cream, Fur = 4 }, Head = new(30, -128), HeadSize = new(41, 34), Ear = new(25, -24, Pointed, PointedInside) { Size = 0.72f },
        Snout = pen =>
        {
            // A broad muzzle of its own takes the place of Dog. Its front end is at x 16, so
            // nostrils and mouth are shifted right to sit around it; the mouth spans 8 to 26.
            pen.Roll("M-2 2L16 9", "#F2CFA4", 18, 17);
            pen.Dot(12, 2, 2.6f, 3.6f, Pen.Ink);
            pen.Dot(25, 3, 2.2f, 3.4f, Pen.Ink);
            Mouth(pen, 14, 9, false, 17);
        },
        OnBody = pen => pen.Fill(Outlines.Furry(Outlines.Tube("M-2-152C-26-134-24-104-8-84", 10, 18, 9), 18, 5), Cream),
        OnHead = pen =>
        {
            // The forelock belongs to the head, whereas the mane above is placed on the body and
            // reaches up to y -152, past the head at -128. Moving the head means adjusting the
            // mane as well. The flower comes last, over the hair.
            pen.Fill("M-8-40C14-52 40-36 36-8C28-16 24-14 20-20C16-12 6-12 2-20C-4-14-14-18-8-40Z", Cream);
            Daisy(pen, -26, -26, 1.1f);
        },
    };
}
