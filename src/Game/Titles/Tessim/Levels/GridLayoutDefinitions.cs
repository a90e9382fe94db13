/*
 * Reads the lists of boards and of special layouts from the game's resources and hands them out by
 * kind. Levels name a layout by its place in its list, so changing the order of a list changes the
 * levels. A kind that has no collection gives an empty list, not an error.
 */
using Game;
using static Tessim.GridLayout;

namespace Tessim;

/// <summary>All boards, and what may be laid on them.</summary>
public sealed class GridLayoutDefinitions
{
    public GridLayoutCollection[] layoutDefinitions = [];

    public static GridLayoutDefinitions Load() =>
        Json.Read<GridLayoutDefinitions>(Resources.Text("game/Tessim/GridLayoutDefinitions") ?? "") ?? throw new InvalidOperationException("There are no boards");

    public GridLayout[] GetGridLayoutsByType(GridLayoutType type) => Array.Find(layoutDefinitions, collection => collection.collectionType == type)?.layouts ?? [];

    /// <summary>
    /// Takes a cell flag for the kind of layout that sets it; flags without layouts of their own
    /// end at None.
    /// </summary>
    public GridLayout[] GetGridLayoutsByType(NodeType type) => GetGridLayoutsByType(type switch
    {
        NodeType.BlankSpace => GridLayoutType.Normal,
        NodeType.Dot => GridLayoutType.Dot,
        NodeType.Stone => GridLayoutType.Stone,
        NodeType.Loop => GridLayoutType.Loop,
        _ => GridLayoutType.None,
    });

    public GridLayout[] NormalLayouts => GetGridLayoutsByType(GridLayoutType.Normal);
}

public enum GridLayoutType { None, Normal, Dot, Stone, Loop }

public sealed class GridLayoutCollection
{
    public GridLayoutType collectionType;

    /// <summary>In those that lie on a board, 1 marks a cell that has its thing.</summary>
    public GridLayout[] layouts = [];
}
