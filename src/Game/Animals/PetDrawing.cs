/*
 * Draws a pet from its Pellix description and a PetPose, in two passes over the same steps: one
 * with an ink pen, one with a colour pen. Posed sets up the pose around the feet, then Whole
 * paints the parts from back to front and ends with HeadOnly, which portraits also call by itself.
 * Nothing is kept between calls; the pen carries canvas, pose and pass, and Pen.Fill disposes the
 * paths it is given.
 */
using SkiaSharp;

namespace Animals;

/// <summary>Puts a pet's parts together.</summary>
static class PetDrawing
{
    static readonly SKColor shade = SKColor.Parse("#3A1238");
    /// <summary>
    /// Three equal shades, so the pen's gradient comes out flat.
    /// </summary>
    static readonly Coat dark = new(SKColor.Parse("#2A0F1C"), SKColor.Parse("#2A0F1C"), SKColor.Parse("#2A0F1C"));

    /// <summary>Stands on the origin, about 200 units high and wide.</summary>
    public static void Draw(SKCanvas canvas, Pellix pet, PetPose pose)
    {
        // Drawn outside Posed, so it stays on the ground during a leap and only narrows: with Up
        // at 44 its half width goes from 78 to 64.8.
        new Pen(canvas, pose).Soft(0, -2, 78 - pose.Up * 0.3f, 11, shade.WithAlpha((byte)(70 * pose.Shadow)), 0.3f);
        // The ink pass must be complete before the colours start, because ink shapes are filled
        // too and would cover them.
        Posed(new(canvas, pose, Pen.Ink), pet, Whole);
        Posed(new(canvas, pose), pet, Whole);
    }

    /// <summary>In a circle around the origin, which ears and hats look out of.</summary>
    public static void DrawPortrait(SKCanvas canvas, Pellix pet, PetPose pose, float radius, SKColor ground)
    {
        using var fill = new SKPaint { IsAntialias = true, Color = ground };
        using var circle = Outlines.Oval(0, 0, radius, radius);
        canvas.DrawPath(circle, fill);
        // Below this line the chin is within the circle anyway.
        using var above = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{-radius * 2} {-radius * 2}L{radius * 2} {-radius * 2}L{radius * 2} {radius * 0.6f}L{-radius * 2} {radius * 0.6f}Z"));
        // In each pass the head is drawn a second time in the same place, under the wider clip, so
        // that the parts above the circle's edge appear.
        foreach (var pen in new Pen[] { new(canvas, pose, Pen.Ink), new(canvas, pose) })
        {
            Within(circle, () => Posed(pen, pet, Whole));
            Within(above, () => Posed(pen, pet, HeadOnly));
        }

        void Within(SKPath clip, Action draw)
        {
            var saved = canvas.Save();
            // Clipping comes before scaling, so the clip is measured in the portrait's units and
            // not in the pet's.
            canvas.ClipPath(clip, antialias: true);
            // Posed multiplies by Size, so it is divided out here: half the head's width always
            // takes 1/1.4 of the radius, about 71%.
            canvas.Scale(radius / (pet.HeadSize.X * pet.Size * 1.4f));
            canvas.Translate(-(pet.Head.X + pet.Middle) * pet.Size, (6 - pet.Head.Y) * pet.Size);
            draw();
            canvas.RestoreToCount(saved);
        }
    }

    static void Posed(Pen pen, Pellix pet, Action<Pen, Pellix> draw)
    {
        var (pose, size) = (pen.Pose, pet.Size);
        // Scales and leans around the feet, not the middle, and narrows what it stretches: Stretch
        // 0.1 gives 1.1 times the height and 0.93 times the width. Middle is applied innermost, so
        // it is scaled by Size as well.
        pen.At(0, -pose.Up, () => pen.At(pet.Middle, 0, () => draw(pen, pet)), pose.Lean, size * (1 - pose.Stretch * 0.7f), size * (1 + pose.Stretch));
    }

    static void Whole(Pen pen, Pellix pet)
    {
        pet.Behind?.Invoke(pen);
        // Turns around its root, and thick tails swing less: with a largest radius of 32 only half
        // the pose's angle is used. Girth needs at least one radius.
        if (pet.Tail is { } tail)
            pen.At(tail.X, tail.Y, () => pen.Fill(Furry(Outlines.Tube(tail.Line, tail.Girth), tail.Fur), tail.Coat ?? pet.Coat, () => tail.Markings?.Invoke(pen)), pen.Pose.Tail * MathF.Min(1, 16 / tail.Girth.Max()));
        for (var i = 0; i < pet.Legs.Length; i++)
            DrawLeg(pen, pet, i, isFar: true);
        // Standing legs go before the body, which hides their upper ends; sitting ones follow
        // after it, as their thighs lie on top.
        for (var i = 0; i < pet.Legs.Length; i++)
            if (pet.Legs[i].Haunch == 0)
                DrawLeg(pen, pet, i);
        pen.Fill(Furry(Outlines.Tube(pet.Spine, pet.Girth), pet.Fur, pet.HasSpikes), pet.Coat, () =>
        {
            if (pet.Chest != null)
                pen.Soft(pet.Head.X + 8, pet.Head.Y + pet.HeadSize.Y + 16, 26, 30, pet.Chest.Mid, 0.6f);
            pet.BodyMarkings?.Invoke(pen);
            // Comes last among the markings, so the head's shadow also darkens the chest and the
            // pattern.
            pen.Soft(pet.Head.X, pet.Head.Y + pet.HeadSize.Y, pet.HeadSize.X, 20, shade.WithAlpha(90));
        });
        for (var i = 0; i < pet.Legs.Length; i++)
            if (pet.Legs[i].Haunch > 0)
                DrawLeg(pen, pet, i);
        pet.OnBody?.Invoke(pen);
        HeadOnly(pen, pet);
        pet.InFront?.Invoke(pen);
    }

    static void HeadOnly(Pen pen, Pellix pet) => pen.At(pet.Head.X, pet.Head.Y + pen.Pose.HeadDown, () => DrawHead(pen, pet), pet.Tilt + pen.Pose.HeadTurn);

    static void DrawLeg(Pen pen, Pellix pet, int index, bool isFar = false)
    {
        var (leg, pose) = (pet.Legs[index], pen.Pose);
        var coat = isFar ? pet.Coat.Far : pet.Coat;
        var sock = isFar ? leg.Sock?.Far : leg.Sock;
        // Legs must be listed from hind to front; a single leg counts as the front one.
        var isFront = index == pet.Legs.Length - 1;
        // Step swings diagonal pairs together, near front with far hind. Spread moves front feet
        // forwards and hind feet backwards, since a positive turn carries a foot to the left.
        var turn = pose.Step * (isFront != isFar ? 1 : -1) + pose.Spread * (isFront ? -1 : 1);
        pen.At(leg.X + (isFar ? leg.Girth * 1.5f : 0), leg.Y, () =>
        {
            // Y is negative above the ground. For Y -40 and girth 11 the paw's middle is 31.2
            // below the hip, and its radius of 9.35 brings the sole to about 40.
            var ground = -leg.Y - leg.Girth * 0.8f;
            if (leg.Haunch > 0 && !isFar)
                pen.Fill(Outlines.Oval(0, 0, leg.Haunch, leg.Haunch * 0.92f), coat);
            else
                pen.Fill(Outlines.Tube(FormattableString.Invariant($"M0 0L0 {ground}"), leg.Girth * 1.1f, leg.Girth), coat);
            // Covers the lower half of the leg and is slightly thicker, so that no coat shows
            // beside it.
            if (sock != null && leg.Haunch == 0)
                pen.Fill(Outlines.Tube(FormattableString.Invariant($"M0 {ground * 0.5f}L0 {ground}"), leg.Girth * 1.16f), sock);
            pen.Oval(leg.Girth * 0.45f + leg.Haunch * 0.35f, ground, leg.Girth * 1.5f, leg.Girth * 0.85f, sock ?? coat);
        }, turn);
    }

    static void DrawHead(Pen pen, Pellix pet)
    {
        var coat = pet.HeadCoat ?? pet.Coat;
        var apart = pet.EyesApart ?? pet.HeadSize.X * 0.45f;
        DrawEar(pen, pet, -1);
        if (pet.Ear is { Hangs: false })
            DrawEar(pen, pet, 1);
        // Drawn before the head, so only what reaches beyond its outline stays visible.
        if (pet.Bulge > 0)
            foreach (var x in new[] { apart, -apart })
                pen.Oval(pet.Profile + x, pet.EyesDown, pet.Bulge, pet.Bulge, coat);
        pen.Fill(Furry(Outlines.Head(pet.HeadSize.X, pet.HeadSize.Y, pet.Cheeks), pet.HeadFur), coat, () => pet.HeadMarkings?.Invoke(pen));
        // Eyes, snout and glasses shift together while the head's outline stays, which makes the
        // face seem to turn.
        pen.At(pet.Profile + pen.Pose.LookAhead, pen.Pose.LookDown, () =>
        {
            pen.At(2, 4 + pet.Eye * 1.1f, () => pet.Snout(pen));
            DrawEye(pen, pet, -apart, 1);
            DrawEye(pen, pet, apart, -0.9f);
            pet.OnFace?.Invoke(pen);
        });
        if (pet.Ear is { Hangs: true })
            DrawEar(pen, pet, 1);
        pet.OnHead?.Invoke(pen);
    }

    /// <param name="side">1 for the near one.</param>
    static void DrawEar(Pen pen, Pellix pet, int side)
    {
        if (pet.Ear is not { } ear)
            return;
        // Multiplied by side below, together with the mirrored width, so that equal angles look
        // symmetrical; OtherTurn breaks this for the far ear.
        var turn = ear.Turn + pen.Pose.Ears * (ear.Hangs ? -1 : 1) + (side < 0 ? ear.OtherTurn : 0);
        var coat = ear.Coat ?? pet.HeadCoat ?? pet.Coat;
        pen.At(-ear.X * side + pet.Profile * 0.3f, ear.Y, () =>
        {
            pen.Fill(ear.Outline, side > 0 ? coat : coat.Far);
            if (ear.Inside != null)
                pen.Fill(ear.Inside, ear.Lining);
        }, turn * side, ear.Size * side, ear.Size);
    }

    /// <param name="wide">Below zero for the far one.</param>
    static void DrawEye(Pen pen, Pellix pet, float x, float wide) => pen.At(x, pet.EyesDown, () =>
    {
        var pose = pen.Pose;
        // Only values above 1 enlarge the eye; smaller ones lower the lid instead.
        var size = pet.Eye * MathF.Max(1, pose.Eyes);
        if (pose.Mood < -0.5f)
            pen.Line(FormattableString.Invariant($"M-9 {-size - 5}C-3 {-size - 7} 4 {-size - 11} 8 {-size - 15}"), Pen.Ink, 3.5f);
        // Surprise and sorrow lift even heavy lids.
        var open = pose.Eyes > 1 || pose.Mood < -0.5f ? pose.Eyes : MathF.Min(pose.Eyes, 1 - pet.Lids);
        // Nearly shut eyes become a single stroke, arched upwards when the pet is happy and
        // sagging otherwise.
        if (open < 0.3f)
        {
            pen.Line(pose.Mood > 0.5f ? "M-11 5C-7-8 7-8 11 5" : "M-11 0C-6 7 6 7 11 0", Pen.Ink, 4);
            return;
        }
        // Height of the lid's edge above the eye's middle: the top of the oval when open is 1, the
        // middle at 0.5, below it for less.
        var lid = size * 1.16f * (2 * open - 1);
        // Positive lowers the end at the nose, for a frown; negative raises it. The far eye is
        // mirrored, so this holds for both.
        var slope = (pose.Mood < -0.5f ? -0.35f : pet.Lids > 0 ? pet.Frown : -0.2f) * size;
        using var eye = Outlines.Oval(0, 0, size, size * 1.16f);
        // A frown is straight, all other lids are round.
        var edge = FormattableString.Invariant($"M{-size * 1.1f} {-lid - slope}Q0 {-lid - (slope > 0 ? 0 : size * 0.5f)} {size * 1.1f} {-lid + slope}");
        using var below = SKPath.ParseSvgPathData(edge + "L30 40L-30 40Z");
        // Op makes a new path, which the pen disposes; the two it was cut from are released here.
        pen.Fill(eye.Op(below, SKPathOp.Intersect), dark, () =>
        {
            // The large highlight below sinks with the lid, so that a half-closed eye keeps its
            // gleam.
            pen.Soft(0, size * 0.35f, size * 0.9f, size * 0.8f, pet.Iris, 0.55f);
            pen.Dot(0, size * 0.05f, size * 0.54f, size * 0.7f, dark.Mid);
            // The light falls from the same side into both.
            pen.Dot(-size * 0.28f * MathF.Sign(wide), MathF.Max(-size * 0.42f, size * 0.42f - lid), size * 0.38f, size * 0.4f, SKColors.White);
            pen.Dot(size * 0.36f * MathF.Sign(wide), size * 0.5f, size * 0.17f, size * 0.17f, SKColors.White.WithAlpha(230));
        });
        // True when open is below about 0.93; a wider eye shows no lid line.
        if (lid < size)
            pen.Line(edge, Pen.Ink, 2.8f);
    }, 0, wide);

    static SKPath Furry(SKPath area, float fur, bool sharp = false)
    {
        // Without fur the same path goes back undisposed; otherwise the old one is disposed once
        // the new one exists. Either way the caller owns exactly one path.
        if (fur <= 0)
            return area;
        using var _ = area;
        // Fur 10 gives locks about 26 wide, but spikes only 10.
        return Outlines.Furry(area, sharp ? fur : 10 + fur * 1.6f, fur, sharp);
    }
}
