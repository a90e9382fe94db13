/*
 * Describes the hamster as a PetAnatomy: joint positions plus drawing callbacks that run later,
 * each around its part's own joint. Body and head have outlines of their own here, and their pale
 * patches are passed as markings, so Fur.Round clips them to the outline. It also fills the
 * optional Hat part.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A hamster with full cheeks and a builder's helmet.</summary>
static class Hammer
{
    static readonly Coat fur = new("#FFCB94", "#EE9444", "#B25A1A"), cream = new("#FFFFFF", "#FFF3E2", "#E6BE92"), pink = new("#FFD2CC", "#F5A09A", "#C0625E"), helmet = new("#FFF2A0", "#FFC629", "#D68606");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#5A3018"),
        EyeSize = new(23, 26),
        Eye = new(-52, 14),
        Mouth = new(0, -28),
        EarAt = new(-98, 142),
        ArmAt = new(-58, 106),
        TailAt = new(92, 16),
        Body = canvas => canvas.Round("M-58-150C-92-124-122-72-116-32C-112 2-64 8 0 8C64 8 112 2 116-32C122-72 92-124 58-150C40-170-40-170-58-150Z", fur, () =>
        {
            // The belly patch would reach y = -52 + 82 = 30, below the body's lower edge at 8; the
            // clip cuts it off there.
            canvas.Soft(0, -52, 88, 82, cream.Mid, 0.76f);
            // Shadow under the chin: the head's joint is 138 above the body's, which is y = -138
            // here.
            canvas.Soft(0, -130, 100, 34, SKColor.Parse("#301828").WithAlpha(100));
        }),
        Head = canvas => canvas.Round("M-108-116C-100-168-62-194 0-194C62-194 100-168 108-116C140-98 148-58 130-28C112 2 62 10 0 10C-62 10-112 2-130-28C-148-58-140-98-108-116Z", fur, () =>
        {
            canvas.Soft(-90, -38, 62, 52, cream.Mid, 0.66f);
            canvas.Soft(90, -38, 62, 52, cream.Mid, 0.66f);
            canvas.Soft(0, -26, 70, 48, cream.Mid, 0.66f);
        }),
        Hat = canvas =>
        {
            // Painted first, as the helmet's shadow on the head.
            canvas.Soft(0, 6, 92, 18, SKColor.Parse("#301828").WithAlpha(90), 0.3f);
            canvas.Round("M-76 2C-76-52-42-76 0-76C42-76 76-52 76 2Z", helmet);
            canvas.Round("M-15 0L-17-74C-16-88 16-88 17-74L15 0Z", helmet);
            // The brim follows the dome and the ridge because it covers their lower ends.
            canvas.Round("M-96-2C-92-16 92-16 96-2C98 12 80 14 0 14C-80 14-98 12-96-2Z", helmet);
            canvas.Soft(-42, -42, 14, 20, SKColors.White.WithAlpha(170));
        },
        Face = canvas =>
        {
            canvas.RoundOval(-15, 30, 20, 16, cream);
            canvas.RoundOval(15, 30, 20, 16, cream);
            canvas.Fill("M-9 38L9 38L8 52C8 56 1 56 0 52C-1 56-8 56-8 52Z", SKColors.White);
            canvas.Line("M0 40L0 52", cream.Dark, 2.2f);
            canvas.Nose(15, pink, 0.68f);
            canvas.Blush(86, 34);
        },
        Ear = canvas =>
        {
            canvas.RoundOval(-4, -8, 33, 33, fur);
            canvas.RoundOval(-3, -4, 20, 21, pink);
        },
        Arm = canvas => canvas.Arm(fur, pink),
        Foot = canvas => canvas.Foot(pink),
        Tail = canvas => canvas.RoundOval(12, 2, 20, 14, fur),
    };
}
