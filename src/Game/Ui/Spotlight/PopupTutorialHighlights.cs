namespace Game;

/// <summary>The parts of a screen that its tutorial points at, one at a time, by lifting them onto the tutorial's own stage.</summary>
public sealed class PopupTutorialHighlights : Component
{
    public List<SceneObject> Highlights = [];

    int currentHighlightIndex = -1, currentSiblingIndex = -1;
    SceneObject? currentParent;
    Vector2 currentPos;

    /// <summary>Returns the lifted object. Its neighbours stay where they are until it is back.</summary>
    public SceneObject HighlightByIndex(int index, SceneObject stage)
    {
        UnhighlightCurrent();
        var item = Highlights[index];
        (currentHighlightIndex, currentParent, currentPos, currentSiblingIndex) = (index, item.Parent, item.Position, item.SiblingIndex);
        currentParent?.Get<LayoutGroup>()?.Enabled = false;
        item.MoveTo(stage, keepWorldPlace: true);
        return item;
    }

    public void UnhighlightCurrent()
    {
        if (currentHighlightIndex < 0)
            return;
        var item = Highlights[currentHighlightIndex];
        currentHighlightIndex = -1;
        item.MoveTo(currentParent, keepWorldPlace: true, currentSiblingIndex);
        item.Position = currentPos;
        currentParent?.Get<LayoutGroup>()?.Enabled = true;
    }
}
