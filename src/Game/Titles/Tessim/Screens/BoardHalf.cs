using Game;

namespace Tessim;

/// <summary>What one looks at: the board, as large as there is room, and in a tall window what it is about above it.</summary>
sealed class BoardHalf(SceneObject header, SceneObject board) : Component
{
    const float HeaderHeight = 150, Margin = 46, Below = 14, Largest = 1100;

    public static SceneObject View(SceneObject header, SceneObject board) => new("Upper") { new BoardHalf(header, board), board };

    protected override void OnEnabled() => Arrange();
    protected override void OnResized() => Arrange();

    void Arrange()
    {
        var room = Object.Size;
        if (Screen.IsWide)
        {
            board.Size = new(MathF.Min(room.X, room.Y));
            board.LocalPosition = Object.Box.Center;
            return;
        }
        var side = MathF.Min(Largest, MathF.Min(room.X - 2 * Margin, room.Y - HeaderHeight - Below));
        var left = (room.Y - HeaderHeight - Below - side) / 2;
        board.Size = new(side);
        board.LocalPosition = Object.Box.Center + new Vector2(0, room.Y / 2 - HeaderHeight - left - side / 2);
        Plaster.Fit(header, room.X);
        header.LocalPosition = Object.Box.Center + new Vector2(0, room.Y / 2 - HeaderHeight / 2 - left / 2);
    }
}
