/*
 * Checks the measures of the answer board: how many columns and rows it picks, how cells are
 * spaced, and that they stay inside the safe area without overlapping. Each test opens a level
 * through the base class and reads the board that the scene has laid out. Boards supplies plain
 * rows for one title and crosswords with coordinates for another.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class BoardLayoutTests : BoardWorld
{
    [Theory]
    [InlineData("AT|EAT|TEA|ATE", 1, 4, 3)]
    [InlineData("CAT|DOG|EAGLE|HORSE|TIGER", 1, 5, 5)]
    [InlineData("TRY|HOT|TOP|POT|HOP|TOY|PRO|ROT|PRY|PORT|*TROPHY", 2, 6, 9)]
    public void Answers_fill_the_columns_that_make_them_largest(string answers, int columns, int rows, int widest)
    {
        // Eleven answers in 2 columns need 6 rows. Three letters in the first column and the six
        // of TROPHY in the second make 9, so the star isn't counted as a letter.
        Open(Level("A|B|C", answers));
        Assert.Equal((columns, rows, widest), (Board.numCol, Board.numRow, Board.maxCellInWidth));
        Assert.InRange(Board.cellSize, 90, 172);
    }

    [Fact]
    public void Cells_of_a_row_stand_a_gap_apart()
    {
        var row = new AnswerRow { answer = "GEAR", cellSize = 80 };
        Open(Level("G|E|A|R", "GEAR"));
        // The zero pivot makes positions count from the row's corner. Centres start at half a
        // cell, 40, and go on by 86.4, a cell and a gap of 6.4, so the width is 4 * 80 + 3 * 6.4 =
        // 339.2.
        Scenes.Create("row", row).Pivot = Vector2.Zero;
        row.SetLineWidth();
        row.Build(LetterTemplates.instance!.cell, clickable: false);
        Assert.Equal([40, 126.4f, 212.8f, 299.2f], row.cells.Select(cell => MathF.Round(cell.Object.LocalPosition.X, 1)));
        Assert.Equal(339.2f, row.lineWidth, 0.01f);
    }

    public static TheoryData<GameNames, string, string, string> Boards => new()
    {
        { GameNames.Tandrel, "MY|GYM", "", "" },
        { GameNames.Tandrel, "AT|EAT|TEA|ATE", "", "" },
        { GameNames.Tandrel, "LET|LOT|TOE|ELK|COT|LOCK|COKE|COLT|CLOT|LOCKET", "", "" },
        { GameNames.Tandrel, "OUT|OUR|TOO|TWO|ROW|ROT|WOO|TOW|RUT|WORK|TOOK|TOUR|ROOT|WORKOUT", "", "" },
        { GameNames.Caskel, "MY|GYM", "0,2,1|0,0,0", "2|3" },
        { GameNames.Caskel, "CAN|ANY|PAY|COP|CAP|NAP|CON|PAN|COY|COPY|PONY|CANOPY", "2,2,0|4,5,1|0,11,1|2,2,1|4,0,0|2,4,1|2,6,1|4,4,0|6,2,1|6,2,0|1,9,1|2,6,0", "9|12" },
    };

    [Theory]
    [MemberData(nameof(Boards))]
    public void Every_board_fits_every_screen_also_when_the_window_changes(GameNames title, string answers, string coords, string gridSize)
    {
        Open(Level("A|B|C", answers, coords: coords, gridSize: gridSize), title);
        foreach (var (width, height) in new[] { (1080, 1920), (1080, 2340), (1536, 2048), (1920, 1080), (1296, 1080), (2560, 1080), (1440, 1920), (1080, 1920) })
        {
            // The open board is resized and not built anew, and the last size is the first again.
            Screen.Resize(width, height);
            Frame(3);
            var area = Board.safeAreaWithinParent!.ScreenBox;
            // Crossing answers can share a cell, which would seem to overlap itself if it were
            // listed twice.
            var cells = Board.getLines.SelectMany(line => line.cells).Distinct().Select(cell => cell.Object.ScreenBox).ToArray();
            Assert.All(cells, cell => Assert.True(Contains(area, cell), $"{cell} is outside {area}"));
            // A cell overlaps itself, so Single means that no other one covers it by more than 1
            // both ways.
            Assert.All(cells, cell => Assert.Single(cells, other => other.Intersect(cell) is { Width: > 1, Height: > 1 }));
        }
    }

    /// <summary>
    /// The minimum equals the area's corner only if the cell passes it on neither axis; the 0.1
    /// allows for rounding.
    /// </summary>
    static bool Contains(Box area, Box cell) => Vector2.Min(area.Min - new Vector2(0.1f), cell.Min) == area.Min - new Vector2(0.1f) && Vector2.Max(area.Max + new Vector2(0.1f), cell.Max) == area.Max + new Vector2(0.1f);
}
