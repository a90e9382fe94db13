using Game;

namespace Tessim;

/// <summary>What one touches: the three pieces, and below them the helpers.</summary>
sealed class TrayHalf(SceneObject pieces, SceneObject? helpers) : Component
{
    const float HelpersFromBottom = 149, PiecesFromHelpers = 281, Widest = 1000;

    public static SceneObject View(BlockShapeSpawner tray, SceneObject? helpers)
    {
        var pieces = new SceneObject("Tray") { tray };
        foreach (var slot in tray.Slots)
            pieces.Add(slot);
        return new SceneObject("Lower") { new TrayHalf(pieces, helpers), pieces, helpers };
    }

    protected override void OnEnabled() => Arrange();
    protected override void OnResized() => Arrange();

    void Arrange()
    {
        var (width, bottom) = (MathF.Min(Widest, Object.Width), Object.Box.Min.Y);
        helpers?.LocalPosition = new(0, bottom + HelpersFromBottom);
        var above = helpers == null ? HelpersFromBottom : HelpersFromBottom + PiecesFromHelpers;
        // Taller windows leave room above and below.
        pieces.LocalPosition = new(0, bottom + above + MathF.Max(0, Object.Height - above - BlockSpawnerNode.Size / 2) / 2);
        Spread(pieces, width);
        if (helpers != null)
            Spread(helpers, width);
    }

    /// <summary>In equal parts of the width.</summary>
    static void Spread(SceneObject row, float width)
    {
        row.Size = new(width, 0);
        for (var i = 0; i < row.Children.Count; i++)
            row.Children[i].LocalPosition = new(((i + 0.5f) / row.Children.Count - 0.5f) * width, 0);
    }
}
