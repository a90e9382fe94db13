/*
 * Shows a row of cells for each word of the level and keeps the plate behind them in step. Load
 * creates the rows, restores their progress and has SetLinesPosition place them and measure the
 * plate. Save gives one string per row, in the order in which Load expects them back.
 */
using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>A row of places for each word to find, the short ones first.</summary>
public sealed class OmbrelAnswerBoard : AnswerBoardBase
{
    const float LargestCell = 92, WidestGap = 0.3f, Padding = 28;

    static readonly Template<Cell> cell = new(static () => Cell.View(76));

    readonly SceneObject plate = new("plate") { new Shape { Fill = Palette.Night.Fade(0.75f), Radius = 46, Outline = new(3, SKColors.White.Fade(0.22f)), Touchable = false } };

    public static OmbrelAnswerBoard View()
    {
        var board = new OmbrelAnswerBoard { largestCell = LargestCell, widestRowGap = WidestGap };
        board.safeAreaWithinParent = new SceneObject("area") { board.plate, new SceneObject("rows") { board } }.Fill(Padding, Padding / 2, Padding, Padding / 2);
        // The new object isn't lost: it becomes the parent of the area, and Room finds it there.
        _ = new SceneObject("Words") { board.safeAreaWithinParent };
        return board;
    }

    /// <summary>The room for all rows.</summary>
    public SceneObject Room => safeAreaWithinParent!.Parent!;

    /// <summary>Behind them lies a dark plate of their size.</summary>
    public override void SetLinesPosition()
    {
        base.SetLinesPosition();
        // The corners start at the opposite extremes, so that the first row sets both.
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var row in lines.Select(line => line.Object))
            (low, high) = (Vector2.Min(low, row.LocalPosition), Vector2.Max(high, row.LocalPosition + row.Size));
        // Padding counts on both sides: rows that span 500 by 300 get a plate of 556 by 356.
        plate.Size = high - low + new Vector2(2 * Padding);
        // The middle is measured among the rows; adding the position of their object brings it
        // into the area, where the plate lies.
        plate.LocalPosition = (low + high) / 2 + Object.LocalPosition;
    }

    protected override void OnResized() => ScaleToFit();

    /// <param name="saved">Of each row, if there are as many.</param>
    public void Load(OmbrelLevel level, IReadOnlyList<string> saved)
    {
        string[] words = [.. level.OrderedWords];
        SetGrid(words);
        // The cell size follows from the grid of words, and each row below is built with it, so
        // this order matters.
        RecalculateCellSize();
        for (var i = 0; i < words.Length; i++)
        {
            var row = new AnswerRow { answer = words[i], cellSize = cellSize };
            // With the pivot at zero a row's position is its low corner, on which the measuring of
            // the plate relies.
            Object.Add(new SceneObject(words[i]) { Pivot = Vector2.Zero, Content = { row } });
            row.SetLineWidth();
            row.Build(cell, clickable: false);
            // Progress with another number of rows belongs to no row for certain and is left out.
            if (saved.Count == words.Length)
                row.SetProgress(saved[i]);
            lines.Add(row);
        }
        SetLinesPosition();
        StartRoutine(ScaleToPositionAndFitLate());
    }

    /// <summary>The letters fly in from the word above the board.</summary>
    public void ShowAnswer(string answer) => lines.Find(row => row.answer == answer)?.ShowAnswer(0);

    /// <summary>
    /// A five-letter word with only its second cell shown gives 01000; a row that is shown as a
    /// whole gives 11111.
    /// </summary>
    public IEnumerable<string> Save() => lines.Select(row => string.Concat(row.cells.Select(cell => cell.isShown || row.isShown ? '1' : '0')));
}
