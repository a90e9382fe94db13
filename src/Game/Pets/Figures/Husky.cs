/*
 * Describes the husky as a PetAnatomy: joint positions plus drawing callbacks that run later, each
 * around its part's own joint. The white mask and the tail's tip are markings, which Fur.Round
 * clips to the grey outline beneath them, so their own shapes may be larger than the part.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A grey sledge dog with a white mask, ice-blue eyes and a red scarf.</summary>
static class Husky
{
    static readonly Coat grey = new("#A9B8D4", "#65769C", "#343F62"), white = new("#FFFFFF", "#EEF3FC", "#AEBBD8"), nose = new("#5C5A74", "#2C2A40", "#151322"), pink = new("#FFD0D4", "#E79AA6", "#A9606E");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#6FD8FF"),
        EyeSize = new(24, 28),
        EarAt = new(-76, 156),
        TailAt = new(76, 22),
        Body = canvas =>
        {
            canvas.Torso(grey, white.Mid, () => canvas.Scarf(new("#FF9C84", "#E8503F", "#A2222C")));
            canvas.Line("M-38-104C-16-92 16-92 38-104", SKColors.White.WithAlpha(210), 5);
        },
        Head = canvas => canvas.Round("M-120-100C-118-164-68-200 0-200C68-200 118-164 120-100C122-84 140-70 134-62C128-52 116-54 112-48C118-40 114-30 104-30C82-2 40 8 0 8C-40 8-82-2-104-30C-114-30-118-40-112-48C-116-54-128-52-134-62C-140-70-122-84-120-100Z", grey, () =>
        {
            // Runs out to x = 140 and down to y = 20, past the head, and relies on the clip for
            // its outer edge; only the upper edge, with its peak on the brow, is seen as drawn.
            canvas.Fill("M-140-70C-120-96-92-120-58-118C-30-116-16-128-6-156C-4-164 4-164 6-156C16-128 30-116 58-118C92-120 120-96 140-70L140 20L-140 20Z", white.Mid);
            canvas.Soft(0, 10, 130, 40, white.Dark.WithAlpha(150));
        }),
        Face = canvas =>
        {
            // Eye height 14 plus radius 28 puts the open eye's top at y = -42; these patches span
            // -65 to -43, just above it.
            canvas.Soft(-46, -54, 17, 11, white.Light, 0.5f);
            canvas.Soft(46, -54, 17, 11, white.Light, 0.5f);
            canvas.RoundOval(-20, 36, 29, 24, white);
            canvas.RoundOval(20, 36, 29, 24, white);
            // Blends the seam where the two muzzle ovals overlap.
            canvas.Soft(0, 44, 16, 22, white.Light, 0.5f);
            canvas.Nose(15, nose, 1.15f);
            canvas.Blush(78, 30);
        },
        Ear = canvas =>
        {
            canvas.Round(Shapes.PointedEar, grey);
            canvas.Round(Shapes.InsideEar, pink);
            canvas.Line("M-12 20C-16 4-18-8-20-18M4 18C-4 4-8-4-12-10", white.Light, 5);
        },
        Arm = canvas => canvas.Arm(new("#FFFFFF", "#DDE5F4", "#8E9CBE"), white),
        Foot = canvas => canvas.Foot(white),
        Tail = canvas => canvas.Round("M-16 2C18 10 40-14 36-48C32-86 56-112 84-102C112-92 112-40 92-6C72 26 22 42-8 30Z", grey, () => canvas.Soft(72, -84, 42, 40, white.Light, 0.6f)),
    };
}
