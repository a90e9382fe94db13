namespace Game;

/// <summary>Keeps its object at least as high as the picture, more or less a bit.</summary>
public sealed class SetPreferredHeight : Component
{
    public bool matchCanvasHeight;
    public float heightOffset;

    protected override void OnEnabled()
    {
        Screen.Resized += Match;
        Match();
    }

    protected override void OnDisabled() => Screen.Resized -= Match;

    void Match()
    {
        if (matchCanvasHeight && Get<LayoutItem>() is { } item)
            item.MinHeight = Screen.Points.Y + heightOffset;
    }
}
