/*
 * Describes the puppy as a PetAnatomy: joint positions plus drawing callbacks that run later, each
 * around its part's own joint. EarsHang makes PetAnatomy put the ears in front of the head and is
 * also passed on to the choice of animations. Later calls in a callback paint over earlier ones.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A golden puppy with a red collar.</summary>
static class Goldie
{
    static readonly Coat gold = new("#FFE3A6", "#F4B452", "#C67A20"), ears = new("#F2B65C", "#D98A2C", "#9E5614"), cream = new("#FFFDF4", "#FFEFCF", "#EBC485"), nose = new("#6A4A4A", "#38222A", "#1C0F16");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#8A4E1E"),
        EarsHang = true,
        EarAt = new(-92, 150),
        TailAt = new(74, 26),
        Body = canvas =>
        {
            // The markings below capture this path, so it must stay undisposed until Torso has run
            // them.
            using var chest = Fur.Fluff(0, -86, 46, 42, 13, 0.1f);
            canvas.Torso(gold, cream.Mid, () =>
            {
                canvas.Round(chest, cream);
                canvas.Collar(new("#FF8A7A", "#E8413F", "#A81F30"));
            });
            // Comes after the torso so that the tag lies over the collar.
            canvas.RoundOval(0, -92, 15, 15, new("#FFF3B0", "#FFC93C", "#D98A10"));
            canvas.Line("M-5-92L5-92", SKColor.Parse("#B8720A"), 4);
        },
        Head = canvas =>
        {
            canvas.Round("M-30-186C-28-214-8-224-2-212C6-228 28-218 26-188Z", gold);
            canvas.Round(Shapes.Head, gold, () => canvas.Soft(0, -142, 26, 58, cream.Mid.WithAlpha(170), 0.2f));
        },
        Face = canvas =>
        {
            canvas.Soft(0, 38, 66, 50, cream.Mid, 0.62f);
            canvas.RoundOval(-21, 36, 29, 25, cream);
            canvas.RoundOval(21, 36, 29, 25, cream);
            // The muzzle ovals overlap from x = -8 to 8; this soft patch, 16 to each side, hides
            // the seam.
            canvas.Soft(0, 44, 16, 22, cream.Light, 0.5f);
            canvas.Nose(16, nose, 1.2f);
            canvas.Blush(74, 28);
            canvas.Soft(-46, -50, 15, 9, cream.Mid.WithAlpha(200), 0.3f);
            canvas.Soft(46, -50, 15, 9, cream.Mid.WithAlpha(200), 0.3f);
        },
        Ear = canvas =>
        {
            // Mostly below its joint, down to about y = 124, because this ear hangs.
            canvas.Round("M20-22C-12-36-44-12-52 32C-60 78-50 118-28 124C-6 128 14 92 24 50C30 22 32-8 20-22Z", ears);
            canvas.Line("M-30 96C-32 78-28 58-22 44M-14 98C-12 82-8 66-4 54", ears.Dark.WithAlpha(90), 4);
        },
        Arm = canvas => canvas.Arm(gold, cream),
        Foot = canvas => canvas.Foot(gold),
        Tail = canvas => canvas.Round("M-14 8C14 12 52-6 68-44C76-66 92-82 96-70C104-60 100-28 84-2C66 28 22 42-10 32Z", gold),
    };
}
