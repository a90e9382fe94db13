namespace Game;

/// <summary>A level's scene with an answer board and a letter wheel.</summary>
/// <param name="wheel">Its four corners hold the level's tools.</param>
public sealed class BoardScreen(TopBar bar, SceneObject overlay, SceneObject play, SceneObject wheel, AnswerBoard board)
    : LevelScreen(bar, overlay, play, board.safeAreaWithinParent!, board.visibleRoom!)
{
    public AnswerBoard Board => board;

    public override void AddTool(SceneObject tool) => AddTool(tool, WheelCorner.AboveRight);

    /// <summary>In a wide window only four corners are free around the wheel: the others stand on top.</summary>
    public void AddTool(SceneObject tool, WheelCorner corner)
    {
        wheel.AddTool(tool, corner);
        if (corner is WheelCorner.AboveLeft or WheelCorner.AboveRight)
            tool.Arrange(isWide => tool.MoveTo(isWide ? TopRow : wheel));
    }
}
