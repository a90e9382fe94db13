namespace Game;

/// <summary>How the screen is shared out. The areas keep their shares on phones of every height and on tablets.</summary>
static class GameArea
{
    const float TopBarHeight = LevelScene.TopBarHeight, Margin = 36;

    /// <summary>Of the screen's height, from below.</summary>
    const float WheelShare = 0.43f, PreviewLow = 0.413f, PreviewShare = 0.471f, PraiseShare = 0.511f;

    /// <summary>In a wide window: the word stands over the wheel, and praise below the board.</summary>
    const float WideWheelTop = 232, WideWheelBottom = 40, WidePreviewTop = 142, WidePreviewHeight = 116, WidePraiseHeight = 80;

    public static SceneObject Wheel(SceneObject area) => area.Arrange(isWide =>
    {
        if (isWide)
            Stage.PutRight(area, WideWheelTop, WideWheelBottom);
        else
            Between(area, 0.02f, WheelShare);
    });

    public static SceneObject Preview(SceneObject area) => area.Arrange(isWide =>
    {
        if (isWide)
            PutStrip(area, new(0.5f, 1), -WidePreviewTop - WidePreviewHeight / 2, WidePreviewHeight);
        else
            Between(area, PreviewLow, PreviewShare);
    });

    public static SceneObject Praise(SceneObject area) => area.Arrange(isWide =>
    {
        if (isWide)
            PutStrip(area, Vector2.Zero, WidePraiseHeight / 2 + WideWheelBottom / 2, WidePraiseHeight);
        else
            Between(area, PreviewShare, PraiseShare);
    });

    public static SceneObject Board(SceneObject area) => area.Arrange(isWide =>
    {
        if (isWide)
            Stage.PutLeft(area, bottom: WidePraiseHeight + WideWheelBottom);
        else
            Between(area, PraiseShare, 1, TopBarHeight, Margin);
    });

    /// <summary>From the top bar's plates to the wheel's disc.</summary>
    public static SceneObject AboveWheel(SceneObject area) => area.Arrange(isWide =>
    {
        const float discTop = 0.415f, platesLow = Look.TopLine + 42;
        if (isWide)
            Stage.PutLeft(area);
        else
            Between(area, discTop, 1, platesLow);
    });

    static void Between(SceneObject area, float low, float high, float below = 0, float margin = 0)
    {
        area.Anchors = new(new(0, low), new(1, high));
        area.SizeDelta = new(-2 * margin, -below);
        area.Position = new(0, -below / 2);
    }

    /// <summary>Across one half of a wide window.</summary>
    static void PutStrip(SceneObject area, Vector2 corner, float y, float height)
    {
        area.Anchors = new(corner, corner with { X = corner.X + 0.5f });
        area.SizeDelta = new(0, height);
        area.Position = new(0, y);
    }
}
