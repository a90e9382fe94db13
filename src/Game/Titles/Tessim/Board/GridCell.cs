/*
 * Shows one cell of the board and writes its changes into the level's layout. Flags and BlockData
 * there are the lasting state; ChildBlock and the overlay picture it, and OnCreated builds them
 * from it. New blocks go through Put, whatever their kind. ClearCell changes the data at once and
 * only the animations wait for the delay, so rules that read the cell right after a move see the
 * new state.
 */
using Game;
using static Tessim.GridLayout;

namespace Tessim;

/// <summary>A cell on the screen. What is in it belongs to the level, which the cell changes in place.</summary>
public sealed class GridCell(GameBoardGenerator board, PlayerGridLayout layout, int id) : Component
{
    public const int STONE_BLOCK_BREAK_LIMIT = 2;

    const float DotSize = 0.5f, DotOnBlock = 0.36f;

    readonly SceneObject overlay = new("Dot") { new Image(Resources.Sprite(Tile.Dot)) { Fit = ImageFit.Contain, Touchable = false } };

    public int cellId => id;
    /// <summary>
    /// Ids run row by row: with 8 columns, id 19 is row 2, column 3.
    /// </summary>
    public int rowId => cellId / layout.columnCount;
    public int columnId => cellId % layout.columnCount;

    /// <summary>Switched off while its place is kept for a piece that is being dealt.</summary>
    public bool isInteractable { get; set; } = true;

    public Block? ChildBlock { get; private set; }

    public BlockData blockData => layout.gridBlockData[cellId];
    public bool isOn => !layout.IsFlagSetOnGridDataNode(cellId, NodeType.Void);
    /// <summary>
    /// A stone is a ChildBlock too, so it counts towards a full line.
    /// </summary>
    public bool isFilled => ChildBlock != null;
    public bool CanBeFilled => isOn && !isFilled && isInteractable;
    public bool hasDot => layout.IsFlagSetOnGridDataNode(cellId, NodeType.Dot);
    public bool hasStone => layout.IsFlagSetOnGridDataNode(cellId, NodeType.Stone);

    protected override void OnCreated()
    {
        Object.Add(overlay);
        if (hasStone)
            AddBlockStone();
        else if (blockData.fillColorType != BlockColorType.None)
            AddBlockColorFill(blockData.fillColorType);
        RefreshVisualState();
    }

    public Block AddBlockColorFill(BlockColorType color)
    {
        blockData.fillColorType = color;
        return Put(Block.CreateColorFillBlock(color));
    }

    public void AddBlockStone()
    {
        // Below 1 no count has been set, so the stone starts whole with 2. A 1 from a saved game
        // stays, and the block is made already cracked.
        if (blockData.breaksRequired < 1)
            blockData.breaksRequired = STONE_BLOCK_BREAK_LIMIT;
        blockData.fillColorType = BlockColorType.None;
        Put(Block.CreateStoneBlock(blockData.breaksRequired < STONE_BLOCK_BREAK_LIMIT));
    }

    Block Put(Block block)
    {
        ChildBlock = block;
        Object.Add(block);
        // Before the overlay among the children, so that the dot stays visible on the block.
        block.Object.SiblingIndex = 0;
        Resize(Object.Width);
        RefreshVisualState();
        return block;
    }

    /// <summary>Takes the jelly, and the block unless that is a stone which stands another line.</summary>
    public void ClearCell(float delay)
    {
        // UpdateGoalProgress has to count before this, as the flag is gone afterwards.
        if (hasDot)
        {
            layout.RemoveFlagFromGridDataNode(cellId, NodeType.Dot);
            board.Scatter(overlay, delay);
        }
        if (ChildBlock is not { } block)
            return;
        // A whole stone goes from 2 to 1 and keeps its block; the next call finds 1 and breaks it.
        // Where a full row and a full column cross, both calls come in one move, so the stone
        // cracks and breaks at once.
        if (hasStone && blockData.breaksRequired >= STONE_BLOCK_BREAK_LIMIT)
        {
            blockData.breaksRequired--;
            block.Crack(delay);
            return;
        }
        layout.RemoveFlagFromGridDataNode(cellId, Blocks);
        (blockData.fillColorType, blockData.breaksRequired, ChildBlock) = (BlockColorType.None, 0, null);
        block.Break(board.effects, delay);
        // The cell can take a new block before this runs, because ChildBlock is null already.
        After(delay, RefreshVisualState);
    }

    public void Resize(float size)
    {
        Object.Size = new(size);
        ChildBlock?.Object.Size = new(size * Tile.Reach);
        RefreshVisualState();
    }

    public void RefreshVisualState()
    {
        overlay.Active = hasDot;
        // In a cell 100 wide the dot measures 50, or 36 on a block, which leaves the block's
        // colour visible around it.
        overlay.Size = new(Object.Width * (isFilled ? DotOnBlock : DotSize));
    }
}
