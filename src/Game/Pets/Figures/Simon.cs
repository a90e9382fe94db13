/*
 * Describes the monkey's figure: eye colour, the places where parts are attached, and a drawing
 * callback for each part. PetFigures reads Anatomy and calls Build on it. Each read of Anatomy
 * makes a new object, while the coats are shared by all its callbacks.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A little monkey with a curly tail and a bow tie.</summary>
static class Simon
{
    /// <summary>
    /// The tail and the nostrils repeat the middle colour of brown, #7E4A30, as text of their own,
    /// so a new brown has to be entered there as well.
    /// </summary>
    static readonly Coat brown = new("#B67C56", "#7E4A30", "#47241A"), skin = new("#FFEBD2", "#FBCF9F", "#D29560"), tie = new("#8CD8FF", "#2E93EA", "#1756B0");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#7A4420"),
        Eye = new(-40, 12),
        Mouth = new(0, -42),
        EarAt = new(-116, 98),
        TailAt = new(72, 18),
        Body = canvas =>
        {
            // The bow tie is drawn after Torso instead of as its clothes, so the head's shadow
            // doesn't darken it. The knot follows the two loops to cover their inner ends.
            canvas.Torso(brown, skin.Mid);
            canvas.Round("M-4-108C-24-128-52-132-54-118C-56-104-54-88-48-82C-36-78-18-90-4-100Z", tie);
            canvas.Round("M4-108C24-128 52-132 54-118C56-104 54-88 48-82C36-78 18-90 4-100Z", tie);
            canvas.RoundOval(0, -104, 12, 13, tie);
        },
        Head = canvas =>
        {
            // The tuft comes before the head, which hides its lower end.
            canvas.Round("M-30-182C-34-214-16-226-8-210C-6-230 14-232 12-208C24-220 40-206 28-182Z", brown);
            canvas.Round(Shapes.Head, brown);
        },
        Face = canvas =>
        {
            // The path holds native memory, which is freed when the callback ends.
            using var mask = SKPath.ParseSvgPathData("M0-44C14-70 84-72 88-22C90-2 82 12 74 20C94 40 78 80 0 80C-78 80-94 40-74 20C-82 12-90-2-88-22C-84-72-14-70 0-44Z");
            canvas.Round(mask, skin);
            canvas.Soft(0, 50, 60, 24, skin.Light.WithAlpha(190), 0.2f);
            canvas.Dot(-7, 22, 4.6f, 3.6f, SKColor.Parse("#7E4A30"));
            canvas.Dot(7, 22, 4.6f, 3.6f, SKColor.Parse("#7E4A30"));
            canvas.Blush(62, 30);
        },
        Ear = canvas =>
        {
            canvas.RoundOval(-10, 0, 38, 40, brown);
            canvas.RoundOval(-9, 2, 24, 27, skin);
        },
        Arm = canvas => canvas.Arm(brown, skin),
        Foot = canvas => canvas.Foot(skin),
        Tail = canvas => canvas.Line("M-6 14C40 22 84-4 84-48C84-84 40-92 36-60C34-40 58-36 62-52", SKColor.Parse("#7E4A30"), 19),
    };
}
