namespace Game;

/// <summary>Reports drags to the side, as a share of the picture's width.</summary>
public sealed class InputEventsHandler : Component, IDrag
{
    public Action<float>? HandleDragAction;

    public void OnDrag(PointerEvent e) => HandleDragAction?.Invoke(e.Delta.X / Screen.Points.X);
}
