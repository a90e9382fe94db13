/*
 * Draws the pieces that pets share through a Pen and holds their colours and path texts. Methods
 * such as Nose, Fin and Leaf draw at once: pen.At moves, turns and scales fixed path coordinates
 * to where the caller wants them. Dog, Cat, Rodent and Beak return an Action<Pen> with its
 * settings bound, which a pet stores as its snout and runs when drawn. Mood, Toss and Wings are
 * read from pen.Pose during that run, so a stored action follows the pose of the pen it gets.
 * Later shapes cover earlier ones, so the order of calls matters.
 */
using SkiaSharp;

namespace Animals;

/// <summary>What several pets have alike: ears, noses, beaks, wings, and things to wear.</summary>
static class PetParts
{
    /// <summary>
    /// A colour text converts to a Coat, which offers shades such as Light, Mid, Far and Dark.
    /// Where a plain SKColor is needed, as in Flat, callers pass one of those shades.
    /// </summary>
    public static readonly Coat Cream = "#FFF1D6", White = "#FFFDF6", Pink = "#F58A98", Black = "#4A3848", Red = "#EE4B4B", Teal = "#128E9C", Yellow = "#FFC93C", Green = "#62B84A";

    static readonly SKColor throat = SKColor.Parse("#8A2440"), tongue = SKColor.Parse("#FF7F92");

    /// <summary>
    /// Standing ears have their root near 0,0 and rise to negative y; Hanging falls to y 58 instead
    /// and has no inside. Keep the root there when changing a path, or the ear comes loose from the
    /// place the pet gives it.
    /// </summary>
    public const string
        Pointed = "M-8 18C-22 4-28-26-22-41C-18-46-12-45-7-41C8-29 21-10 26 10Z", PointedInside = "M-15 12C-20-8-19-22-15-31C-4-24 8-8 12 8Z",
        Bat = "M-6 20C-26 4-32-42-17-56C-8-63 4-57 11-44C20-26 24-6 18 18Z", BatInside = "M-13 12C-22-8-22-34-12-45C0-46 9-24 11 10Z",
        Long = "M-13 12C-24-20-25-62-12-78C-4-86 8-82 12-72C19-50 16-14 13 12Z", LongInside = "M-7 6C-15-18-16-54-8-66C0-72 6-62 8-50C10-32 9-10 7 6Z",
        Hanging = "M12-16C-8-24-26-10-32 14C-37 38-32 56-18 58C-4 58 4 42 11 22C15 8 20-10 12-16Z",
        Round = "M-22-8C-22-36 22-36 22-8C22 16-22 16-22-8Z", RoundInside = "M-13-6C-13-25 13-25 13-6C13 10-13 10-13-6Z";

    /// <summary>The mouth of all: a smile, a laugh or a pout, as the mood is.</summary>
    public static void Mouth(Pen pen, float y, float width = 11, bool lips = true, float x = 0) => pen.At(x, y, () =>
    {
        // Above 0.5 laughs, below -0.5 pouts, and anything between smiles, the limits themselves
        // included. A mood on its way from 0 to 1 therefore switches the mouth at once, halfway.
        if (pen.Pose.Mood > 0.5f)
        {
            // The paths are made for a half width of 11, and At scales them by width / 11: a width
            // of 22 doubles the height as well. The tongue comes second to lie on the throat.
            pen.Flat("M-11-1C-6 1 6 1 11-1C13 12 7 19 0 19C-7 19-13 12-11-1Z", throat);
            pen.Flat("M-7 13C-4 6 4 6 7 13C4 18-4 18-7 13Z", tongue);
        }
        else if (pen.Pose.Mood < -0.5f)
            pen.Line("M-7 7C-4 1 4 1 7 7", Pen.Ink, 3);
        else
            pen.Line(lips ? "M-10 0C-9 7-1 7 0 0C1 7 9 7 10 0" : "M-11 0C-6 7 6 7 11 0", Pen.Ink, 3);
    }, 0, width / 11, width / 11);

    /// <summary>From ear to ear, if there were any.</summary>
    public static void WideMouth(Pen pen, float y, float width) => pen.At(2, y, () =>
    {
        // The laugh borrows Mouth inside the scale of this one, so both factors multiply: with a
        // width of 26 it reaches 21 * 26 / 34, about 16, to each side.
        if (pen.Pose.Mood > 0.5f)
            Mouth(pen, 3, 21, false);
        else
            pen.Line(pen.Pose.Mood < -0.5f ? "M-18 12C-8 2 8 2 18 12" : "M-34 0C-18 16 18 16 34 0", Pen.Ink, 3.6f);
    }, 0, width / 34, width / 34);

    public static void Nose(Pen pen, float x, float y, float size, Coat coat) => pen.At(x, y, () =>
    {
        // The path is 20 wide, so a size of 0.6 gives a nose 12 wide.
        pen.Flat("M-10-4C-9-9 9-9 10-4C10 2 4 7 0 7C-4 7-10 2-10-4Z", coat.Mid);
        pen.Dot(-3, -4, 4, 1.8f, SKColors.White.WithAlpha(150));
    }, 0, size, size);

    /// <summary>Held with the mouth; while the pet laughs it tumbles over its head.</summary>
    public static void Held(Pen pen, Action thing) => pen.At(0, pen.Pose.Toss * -105, thing, pen.Pose.Toss * 200);

    /// <param name="reach">How far it stands out in front.</param>
    public static Action<Pen> Dog(Coat muzzle, float reach = 6, float size = 1, bool tongueOut = false) => pen => pen.At(0, 0, () =>
    {
        // The reach becomes path text, where a comma separates numbers. The invariant culture
        // keeps 6.5 from being written as "6,5" and read as two numbers.
        pen.Fill(Outlines.Tube(FormattableString.Invariant($"M-5 6L{reach} 7"), 18, 15), muzzle);
        // Needs a mood of exactly 0, so the slightest laugh or pout hides the tongue. It is drawn
        // ahead of the mouth, whose line then covers its upper edge.
        if (tongueOut && pen.Pose.Mood == 0)
            pen.Flat("M0 14C0 10 13 10 13 14C14 24 12 29 6.500 29C1 29-1 24 0 14Z", tongue);
        // Mouth and nose move out with the muzzle: a reach of 16 puts them at 12.8 and 17, before
        // size scales the whole.
        Mouth(pen, 9, 10, x: reach * 0.8f);
        Nose(pen, reach + 1, -3, 0.95f, Black);
    }, 0, size, size);

    public static Action<Pen> Cat(Coat muzzle, Coat? nose = null, float size = 1) => pen => pen.At(0, 0, () =>
    {
        pen.Soft(-8, 6, 14, 11, muzzle.Light, 0.6f);
        pen.Soft(8, 6, 14, 11, muzzle.Light, 0.6f);
        Mouth(pen, 4, 10);
        Nose(pen, 0, -1, 0.62f, nose ?? Pink);
        pen.Line("M-28 2L-45-2M-28 8L-45 9M30 2L43-2M30 8L43 9", SKColors.White.WithAlpha(170), 2);
    }, 0, size, size);

    /// <summary>A small nose and two teeth.</summary>
    public static Action<Pen> Rodent(Coat muzzle, bool teeth = true) => pen =>
    {
        pen.Soft(-9, 5, 15, 12, muzzle.Light, 0.6f);
        pen.Soft(9, 5, 15, 12, muzzle.Light, 0.6f);
        // The teeth stay for a smile and a pout. In a laugh the open throat takes their place.
        if (teeth && pen.Pose.Mood <= 0.5f)
            pen.Flat("M-5 7L5 7L4.500 15C4 17 1 17 0 15C-1 17-4 17-4.500 15Z", SKColors.White);
        Mouth(pen, 4, 9);
        Nose(pen, 0, -1, 0.6f, Pink);
    };

    /// <summary>Bent like a parrot's.</summary>
    public static Action<Pen> Beak(Coat coat, float size = 1) => pen => pen.At(3, -8, () =>
    {
        var isOpen = pen.Pose.Mood > 0.5f;
        // The lower half and the tongue come first, so the upper half covers their top edge. That
        // half alone turns back by 22 degrees to open the beak.
        if (isOpen)
            pen.Fill("M-12 8C-14 26-4 36 6 32C10 26 12 16 10 8Z", coat.Far, () => pen.Dot(0, 20, 6, 8, tongue));
        pen.At(0, 0, () =>
        {
            pen.Fill("M-14 2C-12-14 10-16 17-2C22 8 20 22 12 28C10 18 2 16-6 15C-13 13-15 9-14 2Z", coat);
            pen.Dot(-3, -3, 2, 2.4f, Pen.Ink.WithAlpha(120));
        }, isOpen ? -22 : 0);
    }, 0, size, size);

    /// <summary>Thick lips that say "o".</summary>
    public static void Fish(Pen pen)
    {
        // A laugh opens the hole from 3.4 to 5.1 and the lips from 10 to 11.5, half heights each.
        // A pout looks like a smile here.
        var open = pen.Pose.Mood > 0.5f ? 1.5f : 1;
        pen.Oval(2, 5, 12, 7 + 3 * open, "#FFC49A");
        pen.Dot(2, 5, 6, 3.4f * open, throat);
    }

    /// <summary>
    /// Both fins grow upwards from a root near 0,0, so a turn in Fin swings them about that root.
    /// </summary>
    public const string TailFin = "M0 4C-16-4-40-12-46-34C-32-40-20-36-12-28C-12-44-2-56 14-60C20-40 18-12 0 4Z", SmallFin = "M-9 2C-18-12-14-32 4-40C14-30 16-10 9 2Z";

    public static void Fin(Pen pen, float x, float y, float turn, Coat coat, float size = 1, bool isTail = false) => pen.At(x, y, () =>
    {
        pen.Fill(isTail ? TailFin : SmallFin, coat);
        pen.Line(isTail ? "M-6-6L-30-26M-2-10L-10-24M2-10L8-44" : "M-3-4L-6-24M2-4L4-28", coat.Dark, 2.6f);
    }, turn, size, size);

    /// <summary>Folded at rest, its joint at the shoulder.</summary>
    public static void Wing(Pen pen, float x, float y, float size, Coat coat, Coat? middle = null, Coat? tip = null) => pen.At(x, y, () =>
        pen.Fill("M16-10C26 8 18 34 0 46C-14 56-32 58-42 52C-34 44-34 34-30 22C-26 0-6-22 16-10Z", coat, () =>
        {
            // The middle band starts near y 12 and the tip near 28, both ending at 70. The tip
            // must come second, as it covers the lower part of the band. A null coat leaves its
            // band out.
            if (middle != null)
                pen.Flat("M26 12C4 26-20 22-40 12L-50 70L30 70Z", middle.Mid);
            if (tip != null)
                pen.Flat("M26 28C2 42-20 38-40 28L-50 70L30 70Z", tip.Mid);
            pen.Line("M-8 26C-14 36-22 43-32 46M6 28C0 40-8 47-16 50", Pen.Ink.WithAlpha(80), 2.5f);
        }), pen.Pose.Wings, size, size);

    public static void Bow(Pen pen, float x, float y, float size, Coat coat) => pen.At(x, y, () =>
    {
        pen.Fill("M0 0C-10-14-24-14-25-8C-27 0-26 10-22 12C-16 14-8 8 0 0Z", coat);
        pen.Fill("M0 0C10-14 24-14 25-8C27 0 26 10 22 12C16 14 8 8 0 0Z", coat);
        pen.Oval(0, 0, 6.5f, 7, coat.Far);
    }, 0, size, size);

    public static void Daisy(Pen pen, float x, float y, float size) => pen.At(x, y, () =>
    {
        // Six petals at 0 to 300 degrees, 60 apart; the yellow centre comes last to hide where
        // they meet.
        for (var i = 0; i < 6; i++)
            pen.At(0, 0, () => pen.Oval(0, -9, 5.5f, 7, White), i * 60);
        pen.Oval(0, 0, 5.5f, 5.5f, Yellow);
    }, 0, size, size);

    public static void Leaf(Pen pen, float x, float y, float size, float turn, Coat coat) => pen.At(x, y, () =>
    {
        // The stalk end is at 0,0 and the tip 42 above it, so turn swings the leaf about its
        // stalk: -90 lays it to the left.
        pen.Fill("M0 0C-16-8-18-28 0-42C18-28 16-8 0 0Z", coat);
        pen.Line("M0 0L0-30M0-12L-7-19M0-12L7-19", coat.Dark.WithAlpha(150), 2);
    }, turn, size, size);

    public static void Roll(this Pen pen, string line, Coat coat, params float[] girth) => pen.Fill(Outlines.Tube(line, girth), coat);

    public static void Blush(Pen pen, float x, float y, string color = "#FF6F86")
    {
        // x is the distance of both cheeks from the middle: 36 gives -36 and 36.
        pen.Soft(-x, y, 11, 8, SKColor.Parse(color).WithAlpha(130), 0.2f);
        pen.Soft(x, y, 10, 8, SKColor.Parse(color).WithAlpha(130), 0.2f);
    }
}
