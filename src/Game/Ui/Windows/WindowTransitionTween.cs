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

    /// <summary>Nobody sees a popup and reaches for it sooner: taps that begin before were meant for what was there. It answers to the first one after.</summary>
    const double SeenAfter = 0.25;

    OpacityGroup windowCanvasGroup = null!;
    readonly List<Tween> motions = [];

    protected override void OnCreated() => windowCanvasGroup = Object.GetOrAdd<OpacityGroup>();

    /// <summary>On its way in or there.</summary>
    public bool HasAppeared { get; private set; }

    protected override void OnDisabled() => HasAppeared = false;

    protected override void OnEnabled()
    {
        HasAppeared = true;
        motions.Clear();
        windowCanvasGroup.Interactable = false;
        SetInitialPosition();
        StartRoutine(Enter());
        StartRoutine(Open());
    }

    IEnumerator Open()
    {
        // The frame that builds it may be a long one.
        yield return null;
        yield return Wait.RealSeconds(Math.Min(tweenDuration, SeenAfter));
        windowCanvasGroup.Interactable = true;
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
                Play(Object.ScaleTo(1, tweenDuration));
                break;
            case Direction.None:
                break;
            default:
                Play(Object.MoveTo(Vector2.Zero, tweenDuration));
                break;
        }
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
