namespace Game;

/// <summary>The parts of a screen that its tutorial points at, one at a time, by lifting them onto the tutorial's own stage.</summary>
public sealed class PopupTutorialHighlights : Component
{
    public List<SceneObject> Highlights = [];

    int currentHighlightIndex = -1, currentSiblingIndex = -1;
    SceneObject? currentParent, gap;
    Vector2 currentPos, currentScale;

    /// <summary>Returns the lifted object. Its neighbours stay where they are until it is back.</summary>
    public SceneObject HighlightByIndex(int index, SceneObject stage)
    {
        UnhighlightCurrent();
        var item = Highlights[index];
        (currentHighlightIndex, currentParent, currentPos, currentScale, currentSiblingIndex) = (index, item.Parent, item.Position, item.Scale, item.SiblingIndex);
        item.MoveTo(stage, keepWorldPlace: true);
        gap = new SceneObject("gap") { Size = item.Size };
        gap.MoveTo(currentParent, index: currentSiblingIndex);
        return item;
    }

    public void UnhighlightCurrent()
    {
        if (currentHighlightIndex < 0)
            return;
        var item = Highlights[currentHighlightIndex];
        currentHighlightIndex = -1;
        item.MoveTo(currentParent, keepWorldPlace: true, currentSiblingIndex);
        (item.Position, item.Scale) = (currentPos, currentScale);
        gap?.Destroy();
    }
}
