using System.Collections;

namespace Game;

/// <summary>Brings a popup in and out: by a fade with a little growth, or by a slide.</summary>
public sealed class WindowTransitionTween : Component
{
    public enum Direction { Left = 0, Right = 1, Up = 2, Down = 3, Fade = 4, None = 99 }

    const float SmallScale = 0.95f;

    public Direction enterDirection = Direction.Fade;
    public float tweenDuration = 0.3f;
    public Ease easeType = Ease.OutQuad;

    /// <summary>Taps on its way in were meant for what was there before: buttons answer when none has come for this long.</summary>
    public float calmSeconds = 0.45f;

    OpacityGroup windowCanvasGroup = null!;
    readonly List<Tween> motions = [];
    double lastTap;

    protected override void OnCreated() => windowCanvasGroup = Object.GetOrAdd<OpacityGroup>();

    /// <summary>On its way in or there.</summary>
    public bool HasAppeared { get; private set; }

    protected override void OnDisabled() => HasAppeared = false;

    protected override void OnEnabled()
    {
        HasAppeared = true;
        motions.Clear();
        lastTap = double.NegativeInfinity;
        windowCanvasGroup.Interactable = false;
        SetInitialPosition();
        StartRoutine(Enter());
    }

    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            lastTap = Clock.RealNow;
    }

    IEnumerator Enter()
    {
        // Its size is known from the next frame on.
        yield return null;
        SetInitialPosition();
        switch (enterDirection)
        {
            case Direction.Fade:
                Play(windowCanvasGroup.FadeTo(1, tweenDuration));
                yield return Play(Object.ScaleTo(1, tweenDuration));
                break;
            case Direction.None:
                yield return Wait.Seconds(0.25);
                break;
            default:
                yield return Play(Object.MoveTo(Vector2.Zero, tweenDuration));
                break;
        }
        yield return Wait.For(() => Clock.RealNow - lastTap >= calmSeconds);
        windowCanvasGroup.Interactable = true;
    }

    /// <param name="onwards">Further the way it came in, as another popup follows; otherwise back.</param>
    public void TweenOffScreenAndDisable(bool onwards = false)
    {
        StopAllRoutines();
        motions.ForEach(motion => motion.Kill());
        windowCanvasGroup.Interactable = false;
        switch (enterDirection)
        {
            case Direction.None:
                Object.Active = false;
                break;
            case Direction.Fade:
                Play(windowCanvasGroup.FadeTo(0, tweenDuration));
                Play(Object.ScaleTo(Object.Scale * SmallScale, tweenDuration)).Then(() => Object.Active = false);
                break;
            default:
                Play(Object.MoveTo(OutsideAt(onwards ? Opposite(enterDirection) : enterDirection), tweenDuration)).Then(() => Object.Active = false);
                break;
        }
    }

    Tween Play(Tween motion)
    {
        motions.Add(motion.Ease(easeType));
        return motion;
    }

    void SetInitialPosition()
    {
        if (enterDirection == Direction.Fade)
        {
            Object.Position = Vector2.Zero;
            Object.Scale = new(SmallScale);
            windowCanvasGroup.Alpha = 0;
        }
        else if (enterDirection != Direction.None)
            Object.Position = OutsideAt(enterDirection);
    }

    Vector2 OutsideAt(Direction direction) => direction switch
    {
        Direction.Left => new(-2 * Screen.Points.X, Object.Y),
        Direction.Right => new(2 * Screen.Points.X, Object.Y),
        Direction.Up => new(Object.X, 2 * Screen.Points.Y),
        _ => new(Object.X, -2 * Screen.Points.Y),
    };

    static Direction Opposite(Direction direction) => direction switch
    {
        Direction.Left => Direction.Right,
        Direction.Right => Direction.Left,
        Direction.Up => Direction.Down,
        _ => Direction.Up,
    };
}
