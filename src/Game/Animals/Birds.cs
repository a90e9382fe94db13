/*
 * Describes the birds as shapes, colours and drawing delegates. Each property builds a new Pellix
 * whenever it is read, so a caller that needs one lasting instance has to keep it. Shapes are SVG
 * paths with y growing downwards, so what is higher up has the smaller y. A colour given as a
 * string turns into a Coat of three shades through its implicit conversion, and one that can't be
 * parsed fails only when its property is read or its delegate runs.
 */
using SkiaSharp;
using static Animals.PetParts;
using static Animals.PellixRarity;

namespace Animals;

static class Birds
{
    static readonly Coat claws = "#F0A878";

    /// <summary>
    /// Both wings are drawn at 0, 0 within At, so that they turn about their own origin: the far
    /// one by -150 in Behind, the near one by 62 in OnBody. The other birds need no turn and give
    /// Wing its place directly.
    /// </summary>
    public static Pellix Parakeet => new("Disco", "Parakeet", Common, "#76CE46")
    {
        Size = 1.12f, Hops = true, Spine = "M-10-38L6-58", Girth = [29, 32], Behind = pen => pen.At(26, -62, () => Wing(pen, 0, 0, 0.8f, "#3F9A34", "#5CB83E"), -150), Legs = [new(2, -14, 6) { Sock = claws }], Tail = new(-26, -28, "M0 0L-50 20", 11, 9, 3) { Coat = "#3E9CC8" },
        Head = new(10, -94), HeadSize = new(41, 36), HeadCoat = "#FFE052", Snout = Beak("#FF9E3C", 0.78f), HeadMarkings = pen => Blush(pen, 32, 16, "#4A7CE0"),
        OnBody = pen => pen.At(-16, -58, () => Wing(pen, 0, 0, 0.86f, "#4FAE3C", "#A4E05A"), 62),
        OnHead = pen =>
        {
            pen.Roll("M-37 2C-42-50 40-52 41-4", Red, 4.5f);
            // Comes after the band, to cover its end at (-37, 2).
            pen.Oval(-37, 4, 10, 14, Red);
        },
    };

    public static Pellix Cockatiel => new("Rocket", "Cockatiel", Uncommon, "#A2ABBE")
    {
        Middle = 12, Hops = true, Spine = "M-14-46L6-74", Girth = [25, 29], Legs = [new(0, -18, 6) { Sock = claws }], Tail = new(-26, -34, "M0 0L-42 28", 12, 9, 4), Head = new(12, -112), HeadSize = new(38, 34), HeadCoat = "#FFEC8A",
        Snout = Beak("#9A90A8", 0.72f),
        HeadMarkings = pen =>
        {
            // The cheeks lie 30 to either side of x = 10, the middle of the turned face; the far
            // one is narrower, 9 against 11.
            pen.Dot(-20, 16, 11, 10, SKColor.Parse("#FF7A2C"));
            pen.Dot(40, 16, 9, 10, SKColor.Parse("#FF7A2C"));
        },
        OnBody = pen => Wing(pen, -8, -72, 0.9f, "#8089A0", White),
        OnHead = pen =>
        {
            pen.Roll("M8-28C10-48 2-64-14-76", "#FFE052", 8, 8, 3);
            pen.Roll("M2-28C-2-46-14-56-32-62", "#FFE052", 8, 8, 3);
            pen.Roll("M-4-26C-12-36-26-42-42-42", "#FFE052", 7, 7, 3);
        },
    };

    public static Pellix Grey => new("Professor", "Grey parrot", Rare, "#A6AEC2")
    {
        Size = 1.06f, Hops = true, Spine = "M-10-44L6-64", Girth = [33, 35], Legs = [new(0, -14, 7) { Sock = Black }], Tail = new(-30, -26, "M0 0L-28 12", 14, 14, 12) { Coat = Red },
        Head = new(14, -106), HeadSize = new(43, 39), Tilt = -12, HeadMarkings = pen => pen.Soft(10, 6, 44, 26, White.Mid, 0.5f), Snout = Beak("#5A5468", 1.1f), Eye = 11,
        OnBody = pen => Wing(pen, -10, -62, 0.95f, "#8790AA"),
        OnHead = pen =>
        {
            pen.Fill("M-24-26C-10-36 20-36 34-24L32-42L-22-44Z", Black);
            // Lies over the top of the band before it. The cord then starts near the middle of
            // this diamond, at (6, -45), and the tassel hides its lower end.
            pen.Fill("M-44-44L8-60L56-42L2-28Z", Black);
            pen.Line("M6-45C-14-44-32-40-38-34L-39-20", Yellow.Mid, 3.5f);
            pen.Oval(-39, -16, 4, 6, Yellow);
        },
        OnFace = pen =>
        {
            // An SVG arc can't end where it starts, so each lens is two half arcs: the first runs
            // from x = -37 to -3 and back, a circle of radius 17 around (-20, 4).
            pen.Line("M-37 4A17 17 0 1 0-3 4A17 17 0 1 0-37 4M4 4A15 17 0 1 0 34 4A15 17 0 1 0 4 4M-3 1L4 1M-37 1L-50-5", SKColor.Parse("#D0342C"), 4);
        },
    };

    public static Pellix Macaw => new("Captain", "Macaw", UltraRare, "#EE3E3E")
    {
        Hops = true, Spine = "M-12-64L8-90", Girth = [29, 33], Legs = [new(0, -34, 7) { Sock = Black }], Tail = new(-24, -50, "M0 0L-52 46", 14, 12, 3) { Markings = pen => pen.Soft(-50, 44, 34, 34, SKColor.Parse("#2C7CE0"), 0.6f) },
        Head = new(14, -128), HeadSize = new(42, 37), Snout = Beak("#6A5E74", 1.2f), HeadMarkings = pen => pen.Soft(10, 6, 44, 22, White.Mid, 0.6f),
        OnBody = pen => Wing(pen, -8, -88, 1.05f, "#EE3E3E", Yellow, "#2C7CE0"),
        OnHead = pen =>
        {
            pen.Fill("M-48-18C-52-30-34-34-28-44C-18-62 30-64 38-46C42-34 58-32 54-20C30-34-20-34-48-18Z", "#4A3848");
            // The two strokes cross at (6, -44), and have to follow the hat's fill to be seen on
            // it.
            pen.Line("M-4-50L16-38M16-50L-4-38", SKColors.White, 5);
        },
    };
}
