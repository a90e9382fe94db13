namespace Game;

/// <summary>A golden wave runs through the finished board, and the title adds its own joy.</summary>
public sealed class Cheer(AnswerBoard board) : Component
{
    const float Seconds = 0.45f, HopSeconds = 0.36f, HopShare = 0.32f;

    protected override void OnStarted() => board.onBoardFull += Run;

    void Run()
    {
        var cells = board.getLines.SelectMany(line => line.cells).Distinct().ToArray();
        if (cells.Length == 0 || cells.Any(cell => !cell.isShown))
            return;
        var (first, last) = (cells.Min(Place), cells.Max(Place));
        foreach (var cell in cells)
        {
            var delay = Seconds * (Place(cell) - first) / MathF.Max(1, last - first);
            cell.letterGroup.Jump(cell.Object.Height * HopShare, HopSeconds).After(delay);
            After(delay, () => cell.animator?.Trigger("AlreadyFound"));
        }
        if (Skin.Current.Joy([.. board.getLines.Select(line => line.cells[0].Object.ScreenBox.Union(line.cells[^1].Object.ScreenBox))]) is { } joy)
            Object.Scene!.Add(joy);

        // From the upper left to the lower right.
        static float Place(Cell cell) => cell.Object.ScreenPosition.X - cell.Object.ScreenPosition.Y;
    }
}
