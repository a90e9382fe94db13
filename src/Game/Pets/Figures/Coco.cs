/*
 * Describes the rabbit as a PetAnatomy: joint positions plus one drawing callback per body part.
 * Nothing is painted when Anatomy is read; the callbacks run later, each around its part's own
 * joint. Within a callback the order of calls is the order of layers.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A chocolate rabbit with a green scarf.</summary>
static class Coco
{
    static readonly Coat brown = new("#C48A62", "#96593A", "#5C2F1E"), cream = new("#FFF8EC", "#F6DFC4", "#D2A67E"), pink = new("#FFC6C4", "#EE9A98", "#B8605E"), nose = new("#FFB0B4", "#EE7A86", "#B84858");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#A0562A"),
        EyeSize = new(26, 31),
        EarAt = new(-44, 176),
        TailAt = new(88, 30),
        Body = canvas =>
        {
            canvas.Torso(brown, cream.Mid, () => canvas.Scarf(new("#9CE6A8", "#3FB76C", "#1F7C4C")));
            foreach (var (x, y) in new[] { (-22, -88), (0, -68), (22, -88), (0, -96) })
                canvas.Dot(x, y, 4.5f, 4.5f, SKColors.White.WithAlpha(220));
        },
        Head = canvas =>
        {
            // The tuft comes before the head, which covers it where they overlap.
            canvas.Round("M-24-188C-26-212-8-222-2-208C4-222 24-214 22-188Z", brown);
            canvas.Round(Shapes.Head, brown);
        },
        Face = canvas =>
        {
            canvas.Soft(0, 36, 62, 46, cream.Mid, 0.6f);
            // The teeth start at y = 44 and the muzzle ovals below reach 34 + 21 = 55, so drawing
            // the ovals afterwards hides the teeth's straight top edge.
            canvas.Fill("M-11 44L11 44L10 60C10 65 1 65 0 60C-1 65-10 65-10 60Z", SKColors.White);
            canvas.Line("M0 46L0 60", cream.Dark, 2.4f);
            canvas.RoundOval(-20, 34, 27, 21, cream);
            canvas.RoundOval(20, 34, 27, 21, cream);
            canvas.Nose(15, nose, 0.84f);
            canvas.Blush(76, 30);
            canvas.Line("M-54 34L-96 26M-54 44L-96 50M54 34L96 26M54 44L96 50", cream.Light.WithAlpha(170), 3);
        },
        Ear = canvas =>
        {
            canvas.Round("M-22 26C-44-20-50-84-30-108C-16-122 4-110 14-74C22-44 24-6 20 26Z", brown);
            canvas.Round("M-12 18C-28-20-34-70-22-88C-12-96 0-82 6-56C12-30 12-6 10 18Z", pink);
        },
        Arm = canvas => canvas.Arm(brown, cream),
        Foot = canvas => canvas.Foot(new("#D29C74", "#A26644", "#643624")),
        Tail = canvas =>
        {
            // With depth 0.1 the gaps lie at 0.9 of the radius: 34 becomes 30.6 across.
            using var puff = Fur.Fluff(14, 0, 34, 32, 12, 0.1f);
            canvas.Round(puff, cream);
        },
    };
}
