/*
 * Turns one pet's drawings and joint positions into the tree of parts that the engine shows. A pet
 * fills the init properties; Build then calls Parts for the tree and PetMoods for the animations.
 * Positions given as At are relative to the parent part with y up, while drawings have y down, so
 * code that uses a position inside a drawing must negate its y. Only left limbs, ears and eyes are
 * described; the right ones are derived from them. Alternative faces, the bowl and the sleep signs
 * start hidden.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Pets;

/// <summary>
/// What every pet is made of: it sits and looks at the player. Each gives its own drawings; the parts' names are those that <see cref="PetMoods"/> moves.
/// </summary>
sealed class PetAnatomy
{
    public const float Width = 400, Height = 430;

    static readonly SKColor ink = SKColor.Parse("#3A2230"), shade = SKColor.Parse("#0A1030"), tongue = SKColor.Parse("#FF7E8E"), throat = SKColor.Parse("#7A2436");

    /// <summary>From the ground up, the joint in the middle of its lower edge.</summary>
    public required Action<SKCanvas> Body { get; init; }

    /// <summary>The joint is the neck.</summary>
    public required Action<SKCanvas> Head { get; init; }

    /// <summary>Cheeks, muzzle and nose around the middle of the face. It moves ahead of the head when that turns.</summary>
    public required Action<SKCanvas> Face { get; init; }

    /// <summary>On the right, the joint at its root.</summary>
    public required Action<SKCanvas> Tail { get; init; }

    /// <summary>The left one, with the joint where it meets the head.</summary>
    public required Action<SKCanvas> Ear { get; init; }

    /// <summary>The left one, which hangs from the shoulder.</summary>
    public required Action<SKCanvas> Arm { get; init; }

    /// <summary>The left one.</summary>
    public required Action<SKCanvas> Foot { get; init; }

    /// <summary>On the head, in front of the ears.</summary>
    public Action<SKCanvas> Hat { get; init; } = _ => { };

    public required SKColor Iris { get; init; }
    /// <summary>
    /// Radii, so the default eye is 50 wide and 58 high.
    /// </summary>
    public Vector2 EyeSize { get; init; } = new(25, 29);

    /// <summary>The left one's place in the face.</summary>
    public Vector2 Eye { get; init; } = new(-48, 14);

    /// <summary>Below the nose.</summary>
    public Vector2 Mouth { get; init; } = new(0, -34);

    /// <summary>
    /// Counted from the neck, whereas ArmAt and TailAt count from the body's joint.
    /// </summary>
    public Vector2 EarAt { get; init; } = new(-78, 158);
    public Vector2 ArmAt { get; init; } = new(-50, 118);
    public Vector2 TailAt { get; init; } = new(62, 34);

    /// <summary>They hang down beside the head and are drawn over it.</summary>
    public bool EarsHang { get; init; }

    /// <summary>
    /// Builds a new tree at each call. EarsHang must reach both the tree and the animations, or
    /// layering and movement would disagree.
    /// </summary>
    public FigureData Build() => new(Parts(), new(Width, Height)) { Animations = PetMoods.For(EarsHang) };

    /// <summary>
    /// The root draws nothing and only holds the others together.
    /// </summary>
    FigurePart Parts() => new("Pet", _ => { })
    {
        // Offsets add up along the tree: the default left eye is 8 + 138 + 84 + 14 = 244 above the
        // root. Shadow, bowl and sleep signs hang on the root, so they don't follow the body's
        // movements.
        Parts =
        {
            new("Shadow", canvas => canvas.Soft(0, -6, 150, 22, shade.WithAlpha(90), 0.3f)),
            new("Body", Body)
            {
                At = new(0, 8),
                Parts =
                {
                    new("Tail", Tail) { At = TailAt, IsBehind = true },
                    new("FootL", Foot) { At = new(-58, 4) },
                    new("FootR", Mirrored(Foot)) { At = new(58, 4) },
                    new("ArmL", Arm) { At = ArmAt },
                    new("ArmR", Mirrored(Arm)) { At = Other(ArmAt) },
                    new("Head", Head)
                    {
                        At = new(0, 138),
                        Parts =
                        {
                            new("EarL", Ear) { At = EarAt, IsBehind = !EarsHang },
                            new("EarR", Mirrored(Ear)) { At = Other(EarAt), IsBehind = !EarsHang },
                            new("Hat", Hat) { At = new(0, 170) },
                            new("Face", Face) { At = new(0, 84), Parts = { OpenEye("EyeL", Eye), OpenEye("EyeR", Other(Eye)), Smiling, Dozing, Brows, Calm, Grin, Pout } },
                        },
                    },
                },
            },
            Bowl,
            Sleep("Z1", 0.7f), Sleep("Z2", 0.9f), Sleep("Z3", 1.15f),
        },
    };

    /// <summary>
    /// Reflects a position across the middle: (-48, 14) becomes (48, 14).
    /// </summary>
    static Vector2 Other(Vector2 left) => left with { X = -left.X };

    /// <summary>
    /// Flips around the part's own joint, so the position needs its own reflection through Other.
    /// The flip is still on the canvas when this returns.
    /// </summary>
    static Action<SKCanvas> Mirrored(Action<SKCanvas> draw) => canvas =>
    {
        canvas.Scale(-1, 1);
        draw(canvas);
    };

    /// <summary>
    /// Both eyes share this drawing unmirrored, which keeps the bright spot at the upper left in
    /// each. All measures are shares of EyeSize, so a pet changes only that.
    /// </summary>
    FigurePart OpenEye(string name, Vector2 at) => new(name, canvas =>
    {
        var (rx, ry) = (EyeSize.X, EyeSize.Y);
        canvas.Dot(0, 0, rx, ry, SKColor.Parse("#24141C"));
        canvas.Soft(0, ry * 0.18f, rx * 0.92f, ry * 0.84f, Iris, 0.72f);
        canvas.Dot(0, ry * 0.02f, rx * 0.56f, ry * 0.6f, SKColor.Parse("#1A0E16"));
        canvas.Soft(0, ry * 0.62f, rx * 0.6f, ry * 0.34f, SKColors.White.WithAlpha(90));
        canvas.Dot(-rx * 0.3f, -ry * 0.4f, rx * 0.34f, ry * 0.32f, SKColors.White);
        canvas.Dot(rx * 0.34f, ry * 0.34f, rx * 0.15f, ry * 0.14f, SKColors.White.WithAlpha(230));
    }) { At = at };

    /// <summary>
    /// One part holds both closed eyes, so it sits at the face's origin and BothEyes finds the
    /// places itself.
    /// </summary>
    FigurePart Smiling => new("Smiling", canvas => BothEyes(canvas, "M-24 8C-14-16 14-16 24 8")) { IsHidden = true };
    FigurePart Dozing => new("Dozing", canvas => BothEyes(canvas, "M-24 0C-14 16 14 16 24 0")) { IsHidden = true };

    void BothEyes(SKCanvas canvas, string line)
    {
        foreach (var x in new[] { Eye.X, -Eye.X })
        {
            var saved = canvas.Save();
            // Eye.Y points up and the canvas down, hence the minus. Without the restore below, the
            // second shift would start from the first and land at x = 0.
            canvas.Translate(x, -Eye.Y);
            canvas.Line(line, ink, 8.5f);
            canvas.RestoreToCount(saved);
        }
    }

    FigurePart Brows => new("Brows", canvas =>
    {
        canvas.Line("M-20 10C-8 8 6 2 16-8", ink.WithAlpha(200), 7);
        // The part sits above the left eye; with Eye.X = -48 this moves 96 to the right, above the
        // other one. The second stroke is the first with its x values negated.
        canvas.Translate(-2 * Eye.X, 0);
        canvas.Line("M20 10C8 8-6 2-16-8", ink.WithAlpha(200), 7);
    }) { At = Eye + new Vector2(0, EyeSize.Y + 16), IsHidden = true };

    /// <summary>
    /// Named "Mouth", not after the property, and the only one of the three mouths visible at the
    /// start.
    /// </summary>
    FigurePart Calm => new("Mouth", canvas => canvas.Line("M-21-1C-19 13-3 13 0 0C3 13 19 13 21-1", ink, 6)) { At = Mouth };

    FigurePart Grin => new("Grin", canvas =>
    {
        // Light and mid are the same, so the throat is flat and darkens only towards the lip. The
        // tongue reaches y = 53 but the mouth ends at 40, and the clip cuts it there.
        canvas.Round("M-28-3C-16 4 16 4 28-3C30 26 16 40 0 40C-16 40-30 26-28-3Z", new(throat, throat, ink), () => canvas.RoundOval(0, 36, 19, 17, new(SKColor.Parse("#FFA3AE"), tongue, SKColor.Parse("#E85C72"))));
    }) { At = Mouth, IsHidden = true };

    FigurePart Pout => new("Pout", canvas => canvas.Line("M-15 11C-9 1 9 1 15 11", ink, 6)) { At = Mouth, IsHidden = true };

    /// <summary>
    /// Layers from back to front: shadow, bowl, rim, dark opening, then a bone made of a thick line
    /// with two dots at each end.
    /// </summary>
    static FigurePart Bowl => new("Bowl", canvas =>
    {
        canvas.Soft(0, 2, 104, 16, shade.WithAlpha(80), 0.4f);
        canvas.Round("M-82-52L82-52L96-10C98-2 92 2 84 2L-84 2C-92 2-98-2-96-10Z", new("#7FD0FF", "#3A97EE", "#1F62C4"));
        canvas.Fill("M-84-58C-84-66 84-66 84-58C84-46-84-46-84-58Z", SKColor.Parse("#A9DEFF"));
        canvas.Fill("M-74-58C-74-63 74-63 74-58C74-50-74-50-74-58Z", SKColor.Parse("#1B4F9E"));
        canvas.Line("M-18-24L18-24", SKColors.White, 11);
        foreach (var (x, y) in new[] { (-22, -30), (-22, -18), (22, -30), (22, -18) })
            canvas.Dot(x, y, 8, 8, SKColors.White);
    })
    {
        At = new(0, -14), IsHidden = true,
        Parts =
        {
            new("Food", canvas =>
            {
                // Listed from the bottom row to the top, so higher pieces overlap lower ones. The
                // part sits at 58, the height of the bowl's opening, and is separate so that it
                // can change without the bowl.
                foreach (var (x, y, r) in new[] { (-52, -3, 13), (-28, -7, 15), (0, -8, 16), (28, -7, 15), (52, -3, 13), (-38, -20, 13), (-12, -24, 14), (16, -23, 14), (40, -18, 12), (2, -37, 12) })
                    canvas.RoundOval(x, y, r, r * 0.86f, new("#F0B678", "#B9722F", "#7E4617"));
            }) { At = new(0, 58), IsBehind = false },
        },
    };

    static FigurePart Sleep(string name, float size) => new(name, canvas =>
    {
        // Scales the strokes too: at 0.7 the dark line is 9.1 wide. The narrower white line on top
        // leaves the dark one as an outline.
        canvas.Scale(size);
        canvas.Line("M-13-13L13-13L-13 13L13 13", SKColor.Parse("#14235A"), 13);
        // The three signs share one position and differ only in size, so they lie on top of each
        // other until something moves them.
        canvas.Line("M-13-13L13-13L-13 13L13 13", SKColors.White, 6.5f);
    }) { At = new(96, 300), IsHidden = true };
}
