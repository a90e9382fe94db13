/*
 * Draws a figure in layers from the bottom up: shadow, lip, face, gloss, outline, finish. Draw
 * first calls Prepare, which makes the path, shaders and recorded finish for the present bounds
 * and tint and keeps them until one of these differs or Forget drops them. Setters of values that
 * go into these use Change, which also forgets; the others use Set alone, as theirs are read at
 * each drawing. Layers other than the finish end in the private Draw, where a form's path goes
 * before the oval, and that before the rectangle.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A drawn panel, tile, button or disc that fills the object's rectangle; lip and shadow reach out below it.</summary>
public sealed class Shape : Graphic
{
    /// <summary>A <see cref="Radius"/> that rounds the shorter sides fully: a capsule, or a disc in a square.</summary>
    public const float Round = float.PositiveInfinity;

    const float GlossShare = .42f;

    Gradient fill = SKColors.White;
    float radius, gloss;
    bool isOval;
    Outline? outline;
    Lip? lip;
    Shadow? shadow;
    Form? form;
    Finish? finish;

    SKPath? path;
    SKPicture? finished;
    SKShader? fillShader, glossShader;
    SKRect shadedBounds;
    SKColor shadedTint;

    public Gradient Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>Of the corners.</summary>
    public float Radius { get => radius; set => Set(ref radius, value); }

    /// <summary>An ellipse in place of a rectangle with corners.</summary>
    public bool IsOval { get => isOval; set => Set(ref isOval, value); }

    /// <summary>Any other figure, in place of both.</summary>
    public Form? Form { get => form; set => Change(ref form, value); }

    /// <summary>A line along the inside of the edge.</summary>
    public Outline? Outline { get => outline; set => Set(ref outline, value); }

    public Lip? Lip { get => lip; set => Set(ref lip, value); }
    public Shadow? Shadow { get => shadow; set => Set(ref shadow, value); }

    /// <summary>What is drawn on the face, up to its edge and beyond.</summary>
    public Finish? Finish { get => finish; set => Change(ref finish, value); }

    /// <summary>How bright the light on the upper part is, 0 to 1.</summary>
    public float Gloss { get => gloss; set => Change(ref gloss, value); }

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (Color.Alpha == 0)
            return;
        Prepare(bounds);
        // Carries the opacity alone, for layers that must not take on the tint or have it in their
        // shader already.
        var alpha = SKColors.White.WithAlpha(Color.Alpha);
        if (shadow is { } soft)
        {
            var paint = Ink.Fill(soft.Color.Times(alpha));
            paint.MaskFilter = Ink.Blur(soft.Blur);
            DrawBelow(canvas, bounds, soft.Down, paint);
            paint.MaskFilter = null;
        }
        if (lip is { } edge)
            DrawBelow(canvas, bounds, edge.Height, Ink.Fill(edge.Color.Times(Color)));
        // A solid fill has no shader, so it is tinted here. A gradient was tinted in Prepare, and
        // the paint adds only the opacity.
        DrawShaded(canvas, bounds, fill.IsSolid ? fill.Colors[0].Times(Color) : alpha, fillShader);
        if (gloss > 0)
            DrawGloss(canvas, bounds, alpha);
        if (outline is { } line)
            DrawOutline(canvas, bounds, line);
        if (finish != null)
            canvas.DrawPicture(finished, alpha == SKColors.White ? null : Ink.Fill(alpha));
    }

    /// <summary>
    /// Lets Painter keep the pixels. Shadow or finish are enough by themselves; the other reasons
    /// count only without a fine outline. A plain solid rectangle is drawn anew each time, with or
    /// without an outline.
    /// </summary>
    protected internal override bool IsCostly => shadow != null || finish != null || !IsFine && (form != null || isOval || radius > 0 || gloss > 0 || !fill.IsSolid);

    /// <summary>A line thinner than a pixel would come out a little paler from a picture of its own.</summary>
    bool IsFine => outline is { } line && line.Width * Object.ScreenScale * Screen.PixelsPerPoint < 1;

    protected internal override SKRect? Reach(SKRect bounds)
    {
        // The largest of the three, not their sum, and on all sides although the lip only goes
        // down: a lip of 12 with a shadow reaching 20 gives 20.
        var beyond = MathF.Max(finish?.Reach ?? 0, MathF.Max(shadow?.Reach ?? 0, lip?.Height ?? 0));
        bounds.Inflate(beyond, beyond);
        return bounds;
    }

    void DrawShaded(SKCanvas canvas, SKRect rect, SKColor color, SKShader? shader, float inset = 0)
    {
        var paint = Ink.Fill(color);
        paint.Shader = shader;
        Draw(canvas, rect, paint, inset);
        paint.Shader = null;
    }

    /// <summary>Follows the edge at a distance, whatever the corners, and runs out downwards.</summary>
    void DrawGloss(SKCanvas canvas, SKRect bounds, SKColor alpha)
    {
        var inset = GlossInset(bounds);
        bounds.Inflate(-inset, -inset);
        DrawShaded(canvas, bounds, alpha, glossShader, inset);
    }

    void DrawBelow(SKCanvas canvas, SKRect bounds, float down, SKPaint paint)
    {
        // Moves the canvas and not the rectangle, because a form's path has its own place and
        // ignores the rectangle.
        canvas.Translate(0, down);
        Draw(canvas, bounds, paint);
        canvas.Translate(0, -down);
    }

    void DrawOutline(SKCanvas canvas, SKRect bounds, Outline line)
    {
        if (path != null)
        {
            // A path can't be drawn smaller by way of its rectangle, so it is stroked at double
            // width and clipped to itself: of a stroke of 6 the inner 3 remain.
            var saved = canvas.Save();
            canvas.ClipPath(path, antialias: true);
            canvas.DrawPath(path, Ink.Line(line.Color.Times(Color), 2 * line.Width));
            canvas.RestoreToCount(saved);
            return;
        }
        // The stroke lies half on each side of its line; moved in by half its width, it ends at
        // the edge.
        bounds.Inflate(-line.Width / 2, -line.Width / 2);
        Draw(canvas, bounds, Ink.Line(line.Color.Times(Color), line.Width), line.Width / 2);
    }

    void Draw(SKCanvas canvas, SKRect rect, SKPaint paint, float inset = 0)
    {
        if (path != null)
        {
            canvas.DrawPath(path, paint);
            return;
        }
        // Taking the inset off the radius keeps both curves around the same centre: radius 20 at
        // inset 5.5 gives 14.5. The limit of half the shorter side turns the infinite Round into a
        // capsule.
        var corner = MathF.Max(0, MathF.Min(radius - inset, MathF.Min(rect.Width, rect.Height) / 2));
        if (isOval)
            canvas.DrawOval(rect, paint);
        else if (corner > 0)
            canvas.DrawRoundRect(rect, corner, corner, paint);
        else
            canvas.DrawRect(rect, paint);
    }

    static float GlossInset(SKRect bounds) => MathF.Min(bounds.Width, bounds.Height) * .055f;

    void Prepare(SKRect bounds)
    {
        // Opacity is left out of the comparison, so that fading a shape doesn't make everything
        // anew.
        var tint = Color.WithAlpha(255);
        if (shadedBounds == bounds && shadedTint == tint)
            return;
        // Has to come before the new bounds are stored, since it resets them too.
        Forget();
        (shadedBounds, shadedTint) = (bounds, tint);
        path = form?.Invoke(bounds);
        finished = finish is { } over ? Record(over, bounds) : null;
        if (!fill.IsSolid)
            fillShader = fill.Times(tint).ToShader(bounds.Top, bounds.Bottom);
        if (gloss > 0)
        {
            // Begins at the inset edge of the gloss and runs out over a share of the full height:
            // a square of 100 is lit from 5.5 down to 47.5.
            var top = bounds.Top + GlossInset(bounds);
            glossShader = new Gradient(SKColors.White.WithAlpha((byte)(gloss * 255)), SKColors.White.WithAlpha(0)).ToShader(top, top + bounds.Height * GlossShare);
        }
    }

    void Change<T>(ref T field, T value)
    {
        Set(ref field, value);
        Forget();
    }

    void Forget()
    {
        fillShader?.Dispose();
        glossShader?.Dispose();
        // The path must also become null below, not only be disposed: Draw and DrawOutline choose
        // their way by it.
        path?.Dispose();
        finished?.Dispose();
        (fillShader, glossShader, path, finished, shadedBounds) = (null, null, null, null, default);
    }

    static SKPicture Record(Finish finish, SKRect bounds)
    {
        using var recorder = new SKPictureRecorder();
        // The recorded area is wider than the face by the finish's reach, while the finish is
        // still told the face's own bounds.
        finish.Paint(recorder.BeginRecording(SKRect.Inflate(bounds, finish.Reach, finish.Reach)), bounds);
        return recorder.EndRecording();
    }
}
