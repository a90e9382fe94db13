namespace Tessim;

/// <summary>A board in play: with what lies in each cell.</summary>
public sealed class PlayerGridLayout : GridLayout
{
    public BlockData[] gridBlockData = [];

    public PlayerGridLayout() { }

    public PlayerGridLayout(GridLayout layout) : base(layout.columnCount, layout.gridData) => gridBlockData = [.. gridData.Select(_ => new BlockData())];

    /// <summary>False for one that was saved damaged.</summary>
    public bool IsWhole => columnCount > 0 && gridData.Length > 0 && gridData.Length % columnCount == 0 && gridBlockData.Length == gridData.Length && !gridBlockData.Contains(null!);
}

/// <summary>The board's cells change it in place: it is what is saved.</summary>
public sealed class BlockData
{
    public BlockColorType fillColorType;

    /// <summary>How many cleared lines a stone still stands.</summary>
    public int breaksRequired;
}
