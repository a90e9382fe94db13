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

    OpacityGroup windowCanvasGroup = null!;

    protected override void OnCreated() => windowCanvasGroup = Object.GetOrAdd<OpacityGroup>();

    protected override void OnEnabled()
    {
        windowCanvasGroup.Interactable = false;
        SetInitialPosition();
        StartRoutine(Enter());
    }

    IEnumerator Enter()
    {
        // A popup is filled after it was activated: its size is known from the next frame on.
        yield return null;
        SetInitialPosition();
        switch (enterDirection)
        {
            case Direction.Fade:
                windowCanvasGroup.FadeTo(1, tweenDuration).Ease(easeType);
                yield return Object.ScaleTo(1, tweenDuration).Ease(easeType);
                break;
            case Direction.None:
                yield return Wait.Seconds(0.25);
                break;
            default:
                yield return Object.MoveTo(Vector2.Zero, tweenDuration).Ease(easeType);
                break;
        }
        windowCanvasGroup.Interactable = true;
    }

    public void TweenOffScreenAndDisable()
    {
        var anotherFollows = WGWindowManager.Instance?.GetActiveAndQueuedWindowCount() > 1;
        StopAllRoutines();
        Object.KillTweens();
        windowCanvasGroup.Interactable = false;
        Get<QMBWindow>()?.ReportClosed();
        switch (enterDirection)
        {
            case Direction.None:
                Object.Active = false;
                break;
            case Direction.Fade:
                windowCanvasGroup.FadeTo(0, tweenDuration).Ease(easeType);
                Object.ScaleTo(Object.Scale * SmallScale, tweenDuration).Ease(easeType).Then(() => Object.Active = false);
                break;
            default:
                var exit = OutsideAt(anotherFollows ? Opposite(enterDirection) : enterDirection);
                Object.MoveTo(exit, tweenDuration).Ease(easeType).Then(() => Object.Active = false);
                break;
        }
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
