/*
 * Extension methods that place scene objects, scroll views, change single bits of an int and put a
 * call off to the end of the frame. Both anchor setters draw on PointOf, whose x runs from 0 at
 * the left to 1 at the right and whose y runs from 0 at the bottom to 1 at the top. An anchor
 * without a point leaves the rectangle as it is.
 */
using System.Collections;

namespace Game;

public static class ComponentExtensions
{
    public static void ResetLocal(this SceneObject trans) => (trans.LocalPosition, trans.Scale, trans.Rotation) = (Vector2.Zero, Vector2.One, 0);

    public static void ScrollToTop(this ScrollView scrollRect) => (scrollRect.Horizontal, scrollRect.Vertical) = (0, 1);
    public static void ScrollToBottom(this ScrollView scrollRect) => (scrollRect.Horizontal, scrollRect.Vertical) = (0, 0);

    /// <summary>Hangs the rectangle with its own corner or side on the same one of its parent.</summary>
    public static void SetUIAnchor(this SceneObject rect, Anchor anchor)
    {
        if (PointOf(anchor) is { } point)
            (rect.Anchors, rect.Pivot) = (Anchors.At(point.X, point.Y), point);
    }

    /// <summary>The currency counters' layout is made for these points, three of which are not where their names say. The pivot stays.</summary>
    public static void SetUIAnchorPlain(this SceneObject rect, Anchor anchor)
    {
        // Here centerRight means the top centre, bottomCenter the left centre and bottomRight the
        // top left; the other values go to PointOf.
        Vector2? point = anchor switch
        {
            Anchor.centerRight => new(.5f, 1),
            Anchor.bottomCenter => new(0, .5f),
            Anchor.bottomRight => new(0, 1),
            _ => PointOf(anchor),
        };
        if (point is { } at)
            rect.Anchors = Anchors.At(at.X, at.Y);
    }

    static Vector2? PointOf(Anchor anchor) => anchor switch
    {
        Anchor.topLeft => new(0, 1),
        Anchor.topCenter => new(.5f, 1),
        Anchor.topRight => new(1, 1),
        Anchor.centerLeft => new(0, .5f),
        Anchor.centerCenter => new(.5f, .5f),
        Anchor.centerRight => new(1, .5f),
        Anchor.bottomLeft => new(0, 0),
        Anchor.bottomCenter => new(.5f, 0),
        Anchor.bottomRight => new(1, 0),
        _ => null,
    };

    /// <summary>
    /// The shift binds before the or: setting bit 1 of 5 gives 5 | 2 = 7. C# uses only the low five
    /// bits of the shift count, so bit 32 is bit 0 again.
    /// </summary>
    public static int SetBit(this int value, int bit) => value | 1 << bit;
    public static int UnsetBit(this int value, int bit) => value & ~(1 << bit);
    public static int SetUnsetBit(this int value, int bit, bool isOn) => isOn ? value.SetBit(bit) : value.UnsetBit(bit);
    /// <summary>
    /// Compares with 0 for inequality because bit 31 alone makes a negative number.
    /// </summary>
    public static bool IsBitSet(this int value, int bit) => (value & 1 << bit) != 0;

    /// <summary>
    /// Stopping the returned routine before the frame ends cancels the call.
    /// </summary>
    public static Routine DelayedCallEndOfFrame(this Component component, Action callback)
    {
        return component.StartRoutine(Run());

        IEnumerator Run()
        {
            yield return Wait.EndOfFrame;
            callback();
        }
    }
}
