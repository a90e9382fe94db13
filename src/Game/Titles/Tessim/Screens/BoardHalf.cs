using Game;

namespace Tessim;

/// <summary>What one looks at: the goals over the board, which is as large as there is room.</summary>
sealed class BoardHalf(SceneObject header, SceneObject board) : Component
{
    const float HeaderHeight = 150, Margin = 46, Below = 14, Largest = 1100;

    public static SceneObject View(SceneObject header, SceneObject board) => new("Upper") { new BoardHalf(header, board), board, header };

    protected override void OnEnabled() => Arrange();
    protected override void OnResized() => Arrange();

    void Arrange()
    {
        var (width, height) = (Object.Width, Object.Height);
        var side = MathF.Min(Largest, MathF.Min(width - 2 * Margin, height - HeaderHeight - Below));
        var left = (height - HeaderHeight - Below - side) / 2;
        board.Size = new(side);
        board.LocalPosition = Object.Box.Center + new Vector2(0, height / 2 - HeaderHeight - left - side / 2);
        header.LocalPosition = Object.Box.Center + new Vector2(0, height / 2 - HeaderHeight / 2 - left / 2);
    }
}
