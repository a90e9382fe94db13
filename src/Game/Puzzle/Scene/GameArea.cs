namespace Game;

/// <summary>How the screen is shared out. The areas keep their shares on phones of every height and on tablets.</summary>
static class GameArea
{
    const float TopBarHeight = LevelScene.TopBarHeight, Margin = 36;

    /// <summary>Of the screen's height, from below.</summary>
    const float WheelShare = 0.43f, PreviewLow = 0.413f, PreviewShare = 0.471f, PraiseShare = 0.511f;

    public static SceneObject Wheel(SceneObject area) => Between(area, 0.02f, WheelShare);
    public static SceneObject Preview(SceneObject area) => Between(area, PreviewLow, PreviewShare);
    public static SceneObject Praise(SceneObject area) => Between(area, PreviewShare, PraiseShare);

    public static SceneObject Board(SceneObject area)
    {
        Between(area, PraiseShare, 1);
        area.SizeDelta = new(-2 * Margin, -TopBarHeight);
        area.Position = new(0, -TopBarHeight / 2);
        return area;
    }

    /// <summary>From the top bar's plates to the wheel's disc.</summary>
    public static SceneObject AboveWheel(SceneObject area)
    {
        const float discTop = 0.415f, platesLow = Look.TopLine + 42;
        Between(area, discTop, 1);
        area.SizeDelta = new(0, -platesLow);
        area.Position = new(0, -platesLow / 2);
        return area;
    }

    static SceneObject Between(SceneObject area, float low, float high)
    {
        area.Anchors = new(new(0, low), new(1, high));
        area.SizeDelta = Vector2.Zero;
        return area;
    }
}
