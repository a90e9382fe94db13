namespace Game;

/// <summary>Short ways to place parts of the clubs' rows.</summary>
static class ClubParts
{
    /// <summary>As wide as its content, its right edge this far from that of its parent.</summary>
    public static SceneObject AtRight(this SceneObject part, float margin)
    {
        part.Pivot = new(1, 0.5f);
        return part.At(-margin, 2, Anchors.Right);
    }

    public static PushButton Do(this PushButton button, Action clicked)
    {
        button.Clicked = clicked;
        return button;
    }
}
