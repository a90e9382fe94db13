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
    const float Height = 200, Room = 0.45f;

    /// <summary>Idle pets move in steps of this many seconds, which nobody sees and which spare most drawings.</summary>
    const float IdleStep = 1 / 15f;

    const float GazeAhead = 13, GazeDown = 10, GazeTurn = 9, GazeSeconds = 1.6f;

    Func<float, PetPose> motion = PetMotion.Idle;
    Action? ended;
    PetPose pose = new();
    double begunAt = -Random.Shared.NextDouble() * 8, gazeUntil;
    float length = float.PositiveInfinity;
    Vector2 gaze, wanted;
    bool facesRight = true, isAfoot;

    public Pellix Pet => pet;

    /// <summary>How long to wait after a fall.</summary>
    public static float LandingDelay => PetMotion.LandingTime;

    /// <summary>Stands quite still, for lists of many.</summary>
    public bool IsResting { get; set => Set(ref field, value); }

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
        Set(ref pose, Looking(motion(IsIdle && gaze == wanted ? MathF.Floor(time / IdleStep) * IdleStep : time)));
    }

    PetPose Looking(PetPose pose) => gaze == Vector2.Zero ? pose : pose with
    {
        LookAhead = pose.LookAhead + (facesRight ? gaze.X : -gaze.X) * GazeAhead,
        LookDown = pose.LookDown - gaze.Y * GazeDown,
        HeadTurn = pose.HeadTurn - gaze.Y * GazeTurn,
    };

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (Color.Alpha == 0)
            return;
        var saved = Color.Alpha < 255 ? canvas.SaveLayer(new SKPaint { Color = SKColors.White.WithAlpha(Color.Alpha) }) : canvas.Save();
        var size = bounds.Height / Height;
        canvas.Translate(bounds.MidX, bounds.Bottom);
        canvas.Scale(facesRight ? size : -size, size);
        PetDrawing.Draw(canvas, isAfoot ? pet.Afoot : pet, IsResting ? new() : pose);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Each pose stays for several frames.</summary>
    protected override bool IsCostly => IsResting || IsIdle;

    protected override SKRect? Reach(SKRect bounds) => new(bounds.MidX - bounds.Height * (0.5f + Room), bounds.Top - bounds.Height * Room, bounds.MidX + bounds.Height * (0.5f + Room), bounds.Bottom + bounds.Height * 0.1f);
}
