/*
 * Carries one press through to its release. Press looks up who gets the release, click and drag,
 * and Move and Release keep to these wherever the pointer goes. Pointer passes the same event
 * throughout, as the drag state lives in it.
 */
using System.Numerics;

namespace Engine;

/// <summary>One press with all that follows: release, click or drag.</summary>
sealed class Gesture
{
    SceneObject? releaseTarget, clickTarget;
    Vector2 pressPixel;

    public bool IsPressed { get; private set; }

    public void Press(PointerEvent e)
    {
        IsPressed = true;
        pressPixel = e.WindowPosition;
        e.PressPosition = e.Position;
        e.Pressed = e.Target;
        // Set before the handlers run, because a closed Button clears it in OnPointerDown.
        e.EligibleForClick = true;
        releaseTarget = Delivery.Handler<IPointerUp>(e.Target);
        clickTarget = Delivery.Handler<IPointerClick>(e.Target);
        e.Dragged = Delivery.Handler<IDrag>(e.Target);
        Selection.Press(e.Target);
        Delivery.Send<IPointerDown>(Delivery.Handler<IPointerDown>(e.Target), e, static (handler, e) => handler.OnPointerDown(e));
    }

    public void Move(PointerEvent e)
    {
        if (!IsPressed || !e.Dragged.Exists())
            return;
        if (!e.IsDragging)
        {
            // Measured from the press, not the last move: at a threshold of 10, a shift of (6, 8)
            // just begins a drag.
            if (Vector2.Distance(pressPixel, e.WindowPosition) < Pointer.DragThreshold)
                return;
            e.IsDragging = true;
            e.EligibleForClick = false;
            Delivery.Send<IBeginDrag>(e.Dragged, e, static (handler, e) => handler.OnBeginDrag(e));
            // Compared after OnBeginDrag, which may have handed the drag on.
            if (e.Dragged != releaseTarget)
                SendRelease(e);
        }
        Delivery.Send<IDrag>(e.Dragged, e, static (handler, e) => handler.OnDrag(e));
    }

    public void Release(PointerEvent e)
    {
        if (!IsPressed)
            return;
        IsPressed = false;
        SendRelease(e);
        // The release may hit another child, if the same object would take the click.
        if (e.EligibleForClick && clickTarget.Exists() && Delivery.Handler<IPointerClick>(e.Target) == clickTarget)
            Delivery.Send<IPointerClick>(clickTarget, e, static (handler, e) => handler.OnPointerClick(e));
        if (e.IsDragging)
            Delivery.Send<IEndDrag>(e.Dragged, e, static (handler, e) => handler.OnEndDrag(e));
        e.IsDragging = e.EligibleForClick = false;
        (e.Dragged, e.Pressed, clickTarget) = (null, null, null);
    }

    void SendRelease(PointerEvent e)
    {
        // Emptied before sending, so that after an early release the final one sends nothing.
        var target = releaseTarget;
        releaseTarget = null;
        Delivery.Send<IPointerUp>(target, e, static (handler, e) => handler.OnPointerUp(e));
    }
}
