using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a part of its first child, the content, and moves it with the finger or the wheel; taps still reach what lies in it.
/// Where it can't be scrolled, the content takes the view's own width or height.
/// </summary>
public sealed class ScrollView : LayoutGroup, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float WheelStep = 180;

    readonly ScrollAxis[] axes = [new(), new()];
    readonly (float Part, long Frame)?[] wishes = new (float, long)?[2];
    Vector2 grip, gripOffset;

    public bool ScrollsX { get; set; }
    public bool ScrollsY { get; set; } = true;

    /// <summary>Goes on after the finger let go.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Can be pulled beyond its ends, and springs back.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>The content moved, or there is more or less to see of it.</summary>
    public event Action? Scrolled;

    /// <summary>What is seen, as a fraction: 1 is the top, 0 the bottom.</summary>
    public float Vertical
    {
        get => axes[1].Range > 0 ? 1 - axes[1].Offset / axes[1].Range : 1;
        set => JumpTo(1, 1 - value);
    }

    /// <summary>What is seen, as a fraction: 0 is the left end, 1 the right.</summary>
    public float Horizontal
    {
        get => axes[0].Range > 0 ? axes[0].Offset / axes[0].Range : 0;
        set => JumpTo(0, value);
    }

    /// <summary>Points between the content's top left corner and the view's.</summary>
    public Vector2 Offset => new(axes[0].Offset, axes[1].Offset);

    public bool IsMoving => axes[0].IsMoving || axes[1].IsMoving;

    SceneObject? Viewed => Object.Children.Count > 0 ? Object.Children[0] : null;

    /// <summary>Glides until the item, which lies somewhere in the content, is in the middle, or as near to it as the ends allow.</summary>
    public void Show(SceneObject item, bool instant = false)
    {
        var center = Object.FromScreen(item.ScreenBox.Center) - Object.Box.Center;
        Go(0, axes[0].Offset + center.X, instant);
        Go(1, axes[1].Offset - center.Y, instant);
        Place();
    }

    /// <summary>Puts this distance below the top edge of something in the content at the top of the view.</summary>
    public void ScrollTo(SceneObject part, float below = 0)
    {
        var top = Object.FromScreen(Vector2.Transform(new(part.Box.Center.X, part.Box.Max.Y - below), part.ToScreen));
        axes[1].Jump(axes[1].Offset + Object.Box.Max.Y - Padding.Top - top.Y);
        Place();
    }

    public void Stop()
    {
        foreach (var axis in axes)
            axis.Jump(axis.Offset);
        Place();
    }

    void Go(int axis, float offset, bool instant)
    {
        if (instant)
            axes[axis].Jump(offset);
        else
            axes[axis].GlideTo(offset);
    }

    /// <summary>Counts for the content as it is now, and as the next layout will make it.</summary>
    void JumpTo(int axis, float part)
    {
        wishes[axis] = (part, Clock.Frame);
        axes[axis].Jump(part * axes[axis].Range);
        Place();
    }

    protected internal override void OnCreated()
    {
        Object.GetOrAdd<Clip>();
        if (!Object.Has<Graphic>())
            Object.Add(new TouchArea());
    }

    protected internal override void OnFrame()
    {
        if (!IsMoving)
            return;
        if (Pointer.WasPressed && Object.ContainsScreenPoint(Pointer.Position))
            foreach (var axis in axes)
                axis.Stop();
        foreach (var axis in axes)
            axis.Advance(Clock.RealDelta);
        Place();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        foreach (var axis in axes)
        {
            axis.LetGo(withInertia: false);
            axis.Jump(axis.Offset);
        }
    }

    protected internal override void OnResized() => Scrolled?.Invoke();

    internal override bool Arranges(SceneObject child) => child == Viewed && base.Arranges(child);

    internal override Extent Measure(int axis)
    {
        var wanted = Viewed is { } content && Arranges(content) ? Extent.Of(content, axis).Wanted + Padding.Sum(axis) : 0;
        return Scrolls(axis) ? new Extent(0, wanted) : wanted;
    }

    internal override void Arrange(int axis)
    {
        if (Viewed is not { } content || !Arranges(content))
            return;
        var length = Scrolls(axis) || !content.Fits(axis) ? Extent.Of(content, axis).Wanted : Inside(axis);
        axes[axis].Resize(Scrolls(axis) ? length - Inside(axis) : 0);
        if (wishes[axis] is { } wish && Clock.Frame <= wish.Frame + 1)
            axes[axis].Jump(wish.Part * axes[axis].Range);
        Put(content, axis, Edge(axis, length), length);
    }

    float Edge(int axis, float length) => LowEdge(axis) + (axis == 0 ? -Shown(0) : Inside(1) - length + Shown(1));

    /// <summary>By whole pixels: then what was drawn once moves as it is.</summary>
    float Shown(int axis) => Screen.WholePixels(axes[axis].Offset);

    void Place()
    {
        if (Viewed is not { } content)
            return;
        content.PutEdge(0, Edge(0, content.Width));
        content.PutEdge(1, Edge(1, content.Height));
        Scrolled?.Invoke();
    }

    bool Scrolls(int axis) => axis == 0 ? ScrollsX : ScrollsY;

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        if (!Scrolls(e.IsAcross ? 0 : 1) && Delivery.PassDrag(Object, e))
            return;
        wishes[0] = wishes[1] = null;
        grip = Object.FromScreen(e.Position);
        gripOffset = new(axes[0].Hold(Inside(0)), axes[1].Hold(Inside(1)));
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        var moved = Object.FromScreen(e.Position) - grip;
        if (ScrollsX)
            axes[0].Drag(gripOffset.X - moved.X, Inside(0), IsElastic);
        if (ScrollsY)
            axes[1].Drag(gripOffset.Y + moved.Y, Inside(1), IsElastic);
        Place();
    }

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        foreach (var axis in axes)
            axis.LetGo(HasInertia);
    }

    void IScroll.OnScroll(PointerEvent e)
    {
        var axis = ScrollsY ? 1 : 0;
        axes[axis].GlideTo(axes[axis].Target - e.Scroll.Y * WheelStep);
        if (ScrollsX && e.Scroll.X != 0)
            axes[0].GlideTo(axes[0].Target + e.Scroll.X * WheelStep);
    }
}
