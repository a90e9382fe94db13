using Game;

namespace Tessim;

/// <summary>What one touches: the three pieces, below them the helpers, and between them the way out when nothing fits. In a wide window what the board is about stands above.</summary>
sealed class TrayHalf(SceneObject pieces, SceneObject? helpers, SceneObject? end) : Component
{
    const float HelpersFromBottom = 149, Widest = 1000, Gap = 12;
    const float WideHelpersFromBottom = 83, WideEndFromBottom = 220, WidePiecesFromBottom = 450, WideHeaderFromTop = 60;

    public static SceneObject View(BlockShapeSpawner tray, SceneObject? helpers, SceneObject? end)
    {
        var pieces = new SceneObject("Tray") { tray };
        foreach (var slot in tray.Slots)
            pieces.Add(slot);
        return new SceneObject("Lower") { new TrayHalf(pieces, helpers, end), pieces, helpers, end };
    }

    protected override void OnEnabled() => Arrange();
    protected override void OnResized() => Arrange();

    void Arrange()
    {
        var (width, box) = (MathF.Min(Widest, Object.Width), Object.Box);
        var (middle, bottom) = (box.Center.X, box.Min.Y);
        if (Screen.IsWide)
        {
            helpers?.LocalPosition = new(middle, bottom + WideHelpersFromBottom);
            end?.LocalPosition = new(middle, bottom + WideEndFromBottom);
            pieces.LocalPosition = new(middle, bottom + WidePiecesFromBottom);
            foreach (var header in Object.Children.Where(child => child != pieces && child != helpers && child != end))
            {
                Plaster.Fit(header, Object.Width);
                header.LocalPosition = new(middle, box.Max.Y - WideHeaderFromTop);
            }
        }
        else
        {
            helpers?.LocalPosition = new(middle, bottom + HelpersFromBottom);
            end?.LocalPosition = new(middle, box.Max.Y);
            // Halfway between the board and what is below.
            var below = helpers == null ? 0 : HelpersFromBottom + helpers.Children[0].Height / 2;
            pieces.LocalPosition = new(middle, bottom + (below + Object.Height) / 2);
        }
        Spread(pieces, width);
        if (helpers != null)
            Spread(helpers, width);
    }

    /// <summary>In equal parts of the width; smaller where that is short.</summary>
    static void Spread(SceneObject row, float width)
    {
        var count = row.Children.Count;
        var scale = MathF.Min(1, width / (count * (row.Children[0].Width + Gap)));
        (row.Scale, row.Size) = (new(scale), new(width / scale, 0));
        for (var i = 0; i < count; i++)
            row.Children[i].LocalPosition = new(((i + 0.5f) / count - 0.5f) * row.Width, 0);
    }
}
