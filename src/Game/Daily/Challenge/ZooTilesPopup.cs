/*
 * Shows the animals of both pools in one grid, with the count of owned ones and the way to the
 * next one of a lifetime above it. Owned tiles can be pressed and tell their fact in a tip; the
 * others are darkened and have no button. Without a manager all count as not owned.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>All animals: those that the player has tell something about themselves, the others are still in the dark.</summary>
public sealed class ZooTilesPopup : Popup
{
    const float Width = 1000, Inner = Width - 2 * CardPadding, Gap = 12, FactSeconds = 5;
    const int Columns = 7;

    static readonly SKColor dark = Palette.Hex("#5A4E3C").Fade(0.5f);

    DynamicToolTip? fact;

    protected override SceneObject View()
    {
        var manager = DailyChallengeManager.Instance;
        var all = ZooTilePool.Lifetime.Concat(ZooTilePool.Monthly).ToList();
        // Seven cells have six gaps between them, and together they fill the inner width exactly.
        var cell = (Inner - (Columns - 1) * Gap) / Columns;
        var grid = InCells("tiles", Columns, new(cell), Gap);
        // True sorts above false and the sort is stable, so owned animals come first and both
        // groups keep the order of the pools.
        foreach (var tile in all.OrderByDescending(tile => manager?.Owns(tile) == true))
            grid.Add(Tile(tile, manager?.Owns(tile) == true, cell));
        // Null also when all are earned; the goal then shows no animal and measures against the
        // last one's stars.
        var next = manager?.NextLifetimeTile;
        return Card(Width,
            Heading(Localization.Localize("animals_upper", "ANIMALS"), 74, name: "title"),
            Paragraph($"{all.Count(tile => manager?.Owns(tile) == true)} / {all.Count}", 50, name: "count"),
            ZooGoal.View(next, App.Player.dcStars, next?.RequiredStars ?? ZooTilePool.Lifetime[^1].RequiredStars, Inner),
            grid,
            Closer(Close)).WithWidth(wide: Width + Inner + Gap);
    }

    SceneObject Tile(ZooTile tile, bool isOwned, float size)
    {
        var view = new SceneObject(tile.Name) { new Shape { Fill = isOwned ? Palette.TileFace : Palette.Sand, Radius = 24, Lip = isOwned ? new(7, Palette.SandEdge) : null } };
        view.Add(Icon(tile.Icon, size * 0.78f, isOwned ? null : dark));
        if (isOwned)
        {
            view.Add(new PushButton { Clicked = () => Tell(tile, view) });
            view.Add(new ButtonSound());
        }
        return view;
    }

    void Tell(ZooTile tile, SceneObject view)
    {
        // An earlier fact may still be up, as each stays for five seconds. It goes first, so that
        // two don't overlap.
        if (fact.Exists())
            fact.Dismiss();
        fact = DynamicToolTip.Show(view, $"<b>{tile.Title}</b>\n{tile.Fact}", seconds: FactSeconds, width: 620);
    }
}
