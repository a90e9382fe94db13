using Game;
using SkiaSharp;

namespace Animals;

/// <summary>
/// A pet that lives: left alone it breathes, blinks and looks down, and it turns to what it is shown. It stands in the middle of its object's lower edge
/// and is as high as the object.
/// </summary>
sealed class PetFigure(Pellix pet) : Graphic
{
    /// <summary>Of the drawings.</summary>
    public const float Height = 200;

    /// <summary>Shares of its height: how far it reaches around the point it stands on, left alone, and when it leaps, falls or tosses what it carries.</summary>
    const float Beside = 0.7f, Above = 1.12f, Below = 0.1f, WideBeside = 0.95f, HighAbove = 1.6f;

    const float GazeAhead = 13, GazeDown = 10, GazeTurn = 9, GazeSeconds = 1.6f;

    Func<float, PetPose> motion = PetMotion.Idle;
    Action? ended;
    PetPose pose = new();
    double begunAt = -Random.Shared.NextDouble() * 8, gazeUntil;
    float length = float.PositiveInfinity;
    Vector2 gaze, wanted;
    bool facesRight = true, isAfoot, isStill;

    public Pellix Pet => pet;

    /// <summary>How long to wait after a fall.</summary>
    public static float LandingDelay => PetMotion.LandingTime;

    /// <summary>Where its pictures for lists of many are.</summary>
    public PetPictures? Pictures { get; init; }

    /// <summary>Stands quite still, while such a list runs past.</summary>
    public bool IsResting
    {
        get;
        set
        {
            field = value;
            if (value)
                Set(ref isStill, true);
        }
    }

    public bool IsIdle => motion == PetMotion.Idle;

    /// <summary>In front of its object's left edge, or looking away from it.</summary>
    public void Flip(bool faceRight) => Set(ref facesRight, faceRight);

    public void AnimateIdle() => Play(PetMotion.Idle, float.PositiveInfinity);
    public void AnimateFall() => Play(PetMotion.Fall, float.PositiveInfinity);
    public void AnimateSquash() => Play(PetMotion.Land, PetMotion.LandingTime);
    public void AnimateRun() => Play(time => PetMotion.Trot(time, pet.Afoot.Hops), float.PositiveInfinity, walks: true);
    public void AnimateSad() => Play(PetMotion.Sad, float.PositiveInfinity, walks: true);

    /// <summary>Leaps twice and laughs.</summary>
    public void AnimateJoy(Action? then = null) => Play(PetMotion.Joy, PetMotion.JoyTime, then);

    /// <summary>Turns to a point of the screen for a moment.</summary>
    public void LookAt(Vector2 screen)
    {
        var way = screen - (Object.ScreenPosition + new Vector2(0, Object.Height / 2));
        wanted = way.Length() > 1 ? way / MathF.Max(way.Length(), 300) : Vector2.Zero;
        gazeUntil = Clock.Now + GazeSeconds;
    }

    /// <summary>Any other motion, as a function of the seconds since it began.</summary>
    /// <param name="walks">On its feet, even if it usually sits.</param>
    public void Play(Func<float, PetPose> next, float seconds, Action? then = null, bool walks = false)
    {
        Set(ref isAfoot, walks);
        (motion, length, ended, begunAt) = (next, seconds, then, Clock.Now);
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (IsResting)
            return;
        var time = (float)(Clock.Now - begunAt);
        if (time >= length)
        {
            var then = ended;
            AnimateIdle();
            then?.Invoke();
            return;
        }
        if (Clock.Now > gazeUntil)
            wanted = Vector2.Zero;
        gaze = Vector2.DistanceSquared(gaze, wanted) < 1e-4f ? wanted : Vector2.Lerp(gaze, wanted, MathF.Min(1, Clock.Delta * 10));
        if (IsIdle && gaze == wanted && !PetTurns.IsMine())
            return;
        Set(ref pose, Looking(motion(time)));
        Set(ref isStill, false);
    }

    PetPose Looking(PetPose pose) => gaze == Vector2.Zero ? pose : pose with
    {
        LookAhead = pose.LookAhead + (facesRight ? gaze.X : -gaze.X) * GazeAhead,
        LookDown = pose.LookDown - gaze.Y * GazeDown,
        HeadTurn = pose.HeadTurn - gaze.Y * GazeTurn,
    };

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (Color.Alpha == 0 || DrawStill(canvas, bounds))
            return;
        var saved = Color.Alpha < 255 ? canvas.SaveLayer(new SKPaint { Color = SKColors.White.WithAlpha(Color.Alpha) }) : canvas.Save();
        var size = bounds.Height / Height;
        canvas.Translate(bounds.MidX, bounds.Bottom);
        canvas.Scale(facesRight ? size : -size, size);
        PetDrawing.Draw(canvas, isAfoot ? pet.Afoot : pet, isStill ? new() : pose);
        canvas.RestoreToCount(saved);
    }

    /// <summary>From the picture that was drawn ahead, if it is there.</summary>
    bool DrawStill(SKCanvas canvas, SKRect bounds)
    {
        var matrix = canvas.TotalMatrix;
        if (Pictures?.Of(pet, bounds.Height * matrix.ScaleY) is not { } picture || !isStill)
            return false;
        var (at, feet) = (matrix.MapPoint(bounds.MidX, bounds.Bottom), Feet(bounds.Height * matrix.ScaleY).Feet);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.Translate(MathF.Round(at.X), MathF.Round(at.Y));
        canvas.Scale(facesRight ? 1 : -1, 1);
        canvas.DrawImage(picture, -feet.X, -feet.Y, default(SKSamplingOptions));
        canvas.Restore();
        return true;
    }

    /// <summary>How large a picture of a pet in a place of this height is, and where in it the pet stands.</summary>
    public static (SKSizeI Size, SKPoint Feet) Feet(float height)
    {
        var (beside, above) = (MathF.Ceiling(height * Beside), MathF.Ceiling(height * Above));
        return (new((int)(2 * beside), (int)(above + MathF.Ceiling(height * Below))), new(beside, above));
    }

    /// <summary>Each pose stays for several frames.</summary>
    protected override bool IsCostly => isStill ? Pictures == null : IsIdle;

    /// <summary>No further than it must: two that touch would be drawn together.</summary>
    protected override SKRect? Reach(SKRect bounds)
    {
        var (beside, above) = IsIdle ? (Beside, Above) : (WideBeside, HighAbove);
        return new(bounds.MidX - bounds.Height * beside, bounds.Bottom - bounds.Height * above, bounds.MidX + bounds.Height * beside, bounds.Bottom + bounds.Height * Below);
    }
}
