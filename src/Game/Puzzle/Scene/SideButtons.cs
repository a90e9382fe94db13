using static Game.Look;

namespace Game;

/// <summary>Where a tool stands. Those above the wheel are for titles with a third hint, and for goals.</summary>
public enum WheelCorner { UpperLeft, UpperRight, LowerLeft, LowerRight, AboveLeft, AboveRight }

/// <summary>What stands around the wheel, near it on wide screens too: hints on the left, mixing and extra words on the right.</summary>
public static class SideButtons
{
    const float Inset = 114, LowerInset = 132, AboveInset = 86, WideInset = 72, Side = Screen.DesignWidth / 2 - Inset;

    internal static SceneObject View()
    {
        var corners = GameArea.Wheel(new("SideButtons"));
        corners.AddTool(Disc<ShuffleButton>("Shuffle", "shuffle"), WheelCorner.UpperRight);
        return corners;
    }

    /// <summary>Puts a round button into a corner of the wheel's area. It leaves when the level is complete.</summary>
    public static void AddTool(this SceneObject wheel, SceneObject tool, WheelCorner corner)
    {
        var isLeft = corner is WheelCorner.UpperLeft or WheelCorner.LowerLeft or WheelCorner.AboveLeft;
        var (y, anchors) = corner switch
        {
            WheelCorner.AboveLeft or WheelCorner.AboveRight => (AboveInset, Anchors.Top),
            WheelCorner.UpperLeft or WheelCorner.UpperRight => (-Inset, Anchors.Top),
            _ => (LowerInset, Anchors.Bottom),
        };
        tool.Add(new AnimatedTransitionUIElement());
        wheel.Add(tool.Arrange(isWide => _ = isWide
            ? tool.At(isLeft ? WideInset : -WideInset, y > 0 ? WideInset + 40 : -WideInset - 30, Anchors.At(isLeft ? 0 : 1, anchors.Min.Y))
            : tool.At(isLeft ? -Side : Side, y, anchors)));
    }
}
