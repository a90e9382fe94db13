namespace Game;

/// <summary>The line drawer's selection as entry by keyboard would need it. Letters are entered by touch alone: it takes no keys.</summary>
public sealed class LineKeyboardInput : Component
{
    /// <summary>Makes the line of a single letter visible; in world units.</summary>
    const float DotLength = 0.15f;

    public WheelSwipe? lineDrawer;
    public string invalidInputLetters = "àáèéìíòóùúñ";
    public bool didValidInput, cancelInput;

    public IReadOnlyList<int> currentIndexes => lineDrawer?.currentIndexes ?? [];
    public IReadOnlyList<bool> allowedPositions => lineDrawer?.allowedPositions ?? [];
    public IReadOnlyList<Vector2> letterPositions => lineDrawer?.letterPositions ?? [];

    protected override void OnCreated() => lineDrawer ??= Get<WheelSwipe>();

    public bool SelectedEnabled(int letterIndex) => lineDrawer?.NearestEnabled(letterIndex) ?? false;

    public void CancelInput(bool force) => cancelInput |= force || didValidInput;

    public List<Vector2> BuildPoints()
    {
        List<Vector2> points = [.. currentIndexes.Select(index => letterPositions[index])];
        if (points.Count == 1)
            points.Add(points[0] - new Vector2(0, DotLength * Screen.PointsPerUnit));
        return points;
    }
}
