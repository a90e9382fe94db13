/*
 * Plays single rules of the Tessim board against small layouts and compares the outcome with
 * counts worked out by hand. Most tests open a level, lay tiles with Lay, set the goals and call
 * CheckBoardStatus, which clears full lines and counts them towards the goals. The trash and drop
 * tests send real drags through Play instead. The last test lets BoardPlayer choose the moves and
 * compares its forecast with the board.
 */
using Game.Tests;
using Game;
using static Tessim.Goal.GoalType;

namespace Tessim.Tests;

public sealed class BoardRulesTests : TessimWorld
{
    const string Row = "bbbbbbbbb";

    /// <summary>A crossing of a row and a column is cleared by both, and what lies there counts once.</summary>
    [Theory]
    [InlineData(ClearRows, 1)]
    [InlineData(ClearColumns, 1)]
    [InlineData(ClearJellies, 1)]
    [InlineData(ClearStones, 1)]
    [InlineData(RemoveBlocks, 16)]
    public void A_row_and_a_column_at_once(Goal.GoalType type, int counted)
    {
        Open(12);
        // The row has 9 tiles and the column below it 8 more cells, one of them a cracked stone,
        // so 9 + 7 = 16 blocks are counted. The corner tile belongs to both lines and must not
        // make it 17.
        Lay("bbbbbbbbb", "b", "B", "b", "s", "b", "b", "b", "b");
        Level.goals = [new(type, 99, BlockColorType.Color1)];
        Board.CheckBoardStatus();
        Assert.Equal(counted, Level.goals[0].currentValue);
        Assert.DoesNotContain(Board.cellGrid, cell => cell.isFilled || cell.hasDot);
    }

    /// <summary>The last piece can be used in the very frame in which the game looks whether the pieces fit.</summary>
    [Theory]
    [InlineData(GameMode.Challenge)]
    [InlineData(GameMode.Zen)]
    public void An_empty_tray_is_not_the_end(GameMode mode)
    {
        Open(12, mode);
        // Open skips the lessons, so the one about the trash is set back to undone. Even then
        // neither a popup nor the dimmer may appear.
        Player.SetTutorialStatus(TutorialId.POWERUP_TRASH, completed: false);
        Tray.DestroyShapes();
        // The fit check runs while the tray is still empty and must not take "no piece fits" for a
        // lost game. The three new pieces are looked for 60 frames later.
        Tray.CheckIfAvailableShapesArePlaceable();
        Board.CheckBoardStatus();
        Frame(60);
        Assert.False(Board.IsOver || Popups.AreShown || Dimmer.IsShown);
        Assert.Equal(3, Tray.Shapes.Count());
    }

    [Fact]
    public void A_stone_stands_one_line_and_a_crossing_breaks_it()
    {
        Open(12);
        Level.goals = [new(ClearStones, 99, default)];
        // S needs two breaks. One full row takes the first, so the stone stays with 1 left and the
        // goal still counts 0.
        Lay("Sbbbbbbbb");
        Board.CheckBoardStatus();
        Assert.Equal((1, true, 0), (Board.cellGrid[0].blockData.breaksRequired, Board.cellGrid[0].hasStone, Level.goals[0].currentValue));
        // A fresh stone with two breaks lies where a full row and a full column cross. Both lines
        // hit it in the same check, 2 - 2 = 0, and it counts as one stone.
        Lay("Sbbbbbbbb", "b", "b", "b", "b", "b", "b", "b", "b");
        Board.CheckBoardStatus();
        Assert.Equal((false, 1), (Board.cellGrid[0].hasStone, Level.goals[0].currentValue));
    }

    [Fact]
    public void A_rainbow_counts_for_every_colour()
    {
        Open(12);
        Lay("bbbbbbbb.");
        Level.goals = [new(RemoveBlocks, 99, BlockColorType.Color1), new(RemoveBlocks, 99, BlockColorType.Color4)];
        Board.cellGrid[8].AddBlockColorFill(BlockColorType.ColorRainbow);
        Board.CheckBoardStatus();
        // Color1 gets its 8 tiles and the rainbow, 9 in all; Color4 has no tile in the row and
        // gets 1 from the rainbow alone.
        Assert.Equal([9, 1], Level.goals.Select(goal => goal.currentValue));
    }

    [Fact]
    public void The_first_trash_of_a_level_is_free_and_the_next_one_is_paid()
    {
        Open(12);
        var coins = Currency.Coins.Balance;
        Play("drag Piece1 to Trash", "wait 0.5");
        Assert.Equal((coins, 1), (Currency.Coins.Balance, Player.GetPowerupAmountUsedThisLevel(PowerUpType.Trash)));
        // Dragging the trash onto a piece does the same as dragging the piece to the trash. The
        // free use is gone by now, so this one costs 60.
        Play("drag Trash to Piece2", "wait 0.5");
        Assert.Equal((coins - 60, 1), (Currency.Coins.Balance, Tray.Shapes.Count()));
    }

    [Fact]
    public void What_the_player_cannot_pay_is_refused_and_the_piece_comes_back()
    {
        Open(12);
        Play("drag Piece1 to Trash", "wait 0.5");
        // One coin less than the price of 60, after the free use is spent.
        Currency.Coins.Set(59);
        Play("drag Piece2 to Trash", "wait 0.2");
        Assert.Equal((59m, 2), (Currency.Coins.Balance, Tray.Shapes.Count()));
    }

    /// <summary>The piece is held a third of a cell away from where it will lie, in every direction.</summary>
    [Fact]
    public void Two_hundred_careless_drops_land_where_the_shadow_was()
    {
        Open(21);
        // A target that cannot be reached keeps the level from being won during the drops.
        Level.goals = [new(ClearRows, int.MaxValue, default)];
        var random = new Random(1);
        for (var drop = 0; drop < 200; drop++)
        {
            Lay("");
            Tray.DestroyShapes();
            Tray.FillShapeContainer();
            Frame(2);
            var shape = Tray.Shapes.First();
            if (shape is not FillShapeInfo)
                continue;
            // The upper bound of Next is exclusive: a shape of 3 rows starts in row 0 to 6 and so
            // ends in row 8 at the latest.
            var (row, column) = (random.Next(10 - shape.Rows), random.Next(10 - shape.Columns));
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            // The drag is relative to the first slot: the middle of the target cells, less the
            // lift of the piece above the finger, plus a third of a step in a random direction,
            // less the slot's own position. For 3 rows the middle lies at row + 1.
            var at = Board.board.ScreenPositionOf(row + (shape.Rows - 1) / 2f, column + (shape.Columns - 1) / 2f) - ShapeInfo.AboveFinger(shape.Rows)
                + new System.Numerics.Vector2(cos, sin) * Board.board.Step / 3 - Tray.Slots[0].Object.ScreenPosition;
            var cells = shape.Cells.Select(cell => Board.CellAt(row + cell.Row, column + cell.Column)!.cellId).Order().ToArray();
            // Invariant formatting keeps the decimal point; a culture with decimal commas would
            // blur the comma between X and Y.
            Play(FormattableString.Invariant($"drag Piece1 by {at.X:0.00},{at.Y:0.00}"));
            Assert.Equal(cells, Board.cellGrid.Where(cell => cell.isFilled).Select(cell => cell.cellId));
        }
    }

    /// <summary>What looks ahead must know the rules: after each move of a whole level it expects what is really there.</summary>
    [Theory]
    [InlineData(10), InlineData(11), InlineData(20)]
    public void The_player_that_rates_levels_plays_by_the_same_rules(int level)
    {
        Open(level);
        for (var move = 0; move < 200 && !Board.IsOver; move++)
        {
            if (BoardPlayer.Choose() is not { After: var expected } chosen)
                break;
            Play([.. BoardPlayer.StepsFor(chosen)]);
            var real = Position.Of(Level, new(Level.gridLayout));
            Assert.Equal((expected.Filled, expected.Jellies, expected.Hard, expected.Soft), (real.Filled, real.Jellies, real.Hard, real.Soft));
            Frame(20);
        }
        // The loop also ends when no move is found or after 200 moves, and either of these fails
        // here unless the game is really over.
        Assert.True(Board.IsOver);
    }
}
