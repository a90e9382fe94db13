using System.Numerics;

namespace Engine;

/// <summary>
/// The finger or the mouse, one at a time. The window reports what happens in window pixels; the objects under it hear of it at the start of
/// the next frame, in the order: focus loss → press → (drag begins → drags) → release → click → drag ends.
/// </summary>
public static class Pointer
{
    enum Kind { Move, Press, Release, Cancel, Scroll, Leave }

    readonly record struct Report(Kind Kind, Vector2 Value);

    static readonly Queue<Report> reports = [];
    static readonly Hover hover = new();
    static Gesture gesture = new();
    static PointerEvent current = new();
    static bool isInWindow;
    static long seenChanges;

    /// <summary>While off, no object gets pointer events. A gesture under way ends without a click.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Window pixels that a press must move before it is a drag.</summary>
    public static float DragThreshold { get; set; } = 10;

    /// <summary>In points from the picture's centre, y up.</summary>
    public static Vector2 Position => current.Position;

    /// <summary>Touches the screen, on whatever it may be. Every touch is seen for at least one frame.</summary>
    public static bool IsPressed { get; private set; }

    /// <summary>The press or release came in this frame.</summary>
    public static bool WasPressed { get; private set; }
    public static bool WasReleased { get; private set; }

    public static void Move(Vector2 windowPixel) => reports.Enqueue(new(Kind.Move, windowPixel));
    public static void Press(Vector2 windowPixel) => reports.Enqueue(new(Kind.Press, windowPixel));
    public static void Release(Vector2 windowPixel) => reports.Enqueue(new(Kind.Release, windowPixel));
    public static void Scroll(Vector2 turns) => reports.Enqueue(new(Kind.Scroll, turns));

    /// <summary>The press ended unseen, such as behind another window, or the window changed under it: a release, but never a click.</summary>
    public static void Cancel() => reports.Enqueue(new(Kind.Cancel, default));

    /// <summary>The mouse left the window, or the finger the screen.</summary>
    public static void Leave() => reports.Enqueue(new(Kind.Leave, default));

    internal static void Dispatch()
    {
        WasPressed = WasReleased = false;
        // A release waits for the frame after its press, so that whoever asks once a frame misses no touch.
        while (reports.TryPeek(out var report) && !(WasPressed && report.Kind is Kind.Release or Kind.Cancel))
            Handle(reports.Dequeue());

        if (!Enabled && gesture.IsPressed)
            End(current, canClick: false);
        if (seenChanges != Screen.Changes)
            Aim();
    }

    static void Handle(Report report)
    {
        switch (report.Kind)
        {
            case Kind.Move:
                MoveTo(report.Value);
                gesture.Move(current);
                break;
            case Kind.Press when !IsPressed:
                current = new PointerEvent { Position = current.Position, WindowPosition = current.WindowPosition };
                MoveTo(report.Value);
                IsPressed = WasPressed = true;
                if (Enabled)
                    gesture.Press(current);
                break;
            case Kind.Release when IsPressed:
                if (report.Value != current.WindowPosition)
                    Handle(report with { Kind = Kind.Move });
                End(current, canClick: true);
                break;
            case Kind.Cancel when IsPressed:
                End(current, canClick: false);
                break;
            case Kind.Scroll when Enabled:
                current.Scroll = report.Value;
                Delivery.Send<IScroll>(Delivery.Handler<IScroll>(current.Target), current, static (handler, e) => handler.OnScroll(e));
                current.Scroll = default;
                break;
            case Kind.Leave:
                isInWindow = false;
                Aim();
                break;
        }
    }

    static void End(PointerEvent e, bool canClick)
    {
        IsPressed = false;
        WasReleased = true;
        e.EligibleForClick &= canClick;
        e.IsCancelled = !canClick;
        gesture.Release(e);
    }

    static void MoveTo(Vector2 pixel)
    {
        isInWindow = true;
        var position = Screen.FromWindow(pixel);
        current.Delta = position - current.Position;
        current.Position = position;
        current.WindowPosition = pixel;
        Aim();
    }

    /// <summary>Finds again what lies under the pointer.</summary>
    static void Aim()
    {
        seenChanges = Screen.Changes;
        current.Target = isInWindow && Enabled ? Hits.Front(current.Position) : null;
        hover.MoveTo(current.Target, current);
    }

    internal static void Reset()
    {
        reports.Clear();
        hover.Clear();
        (gesture, current, isInWindow) = (new(), new(), false);
        (Enabled, IsPressed, WasPressed, WasReleased, DragThreshold) = (true, false, false, false, 10);
        Selection.Current = null;
    }
}
