using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>A row of places for each word to find, the short ones first.</summary>
public sealed class OmbrelAnswerBoard : AnswerBoardBase
{
    const float LargestCell = 92, WidestGap = 0.3f, Padding = 28;

    static readonly Template<Cell> cell = new(static () => Cell.View(76));

    public static OmbrelAnswerBoard View()
    {
        var board = new OmbrelAnswerBoard { largestCell = LargestCell, widestRowGap = WidestGap };
        var plate = new Shape { Fill = Palette.Night.Fade(0.75f), Radius = 46, Outline = new(3, SKColors.White.Fade(0.22f)), Touchable = false };
        board.safeAreaWithinParent = new SceneObject("area") { new SceneObject("rows") { board } }.Fill(Padding, Padding / 2, Padding, Padding / 2);
        _ = new SceneObject("Words") { plate, board.safeAreaWithinParent };
        return board;
    }

    /// <summary>The dark plate with all rows.</summary>
    public SceneObject Plate => safeAreaWithinParent!.Parent!;

    protected override void OnResized() => ScaleToFit();

    /// <param name="saved">Of each row, if there are as many.</param>
    public void Load(OmbrelLevel level, IReadOnlyList<string> saved)
    {
        string[] words = [.. level.OrderedWords];
        SetGrid(words);
        RecalculateCellSize();
        for (var i = 0; i < words.Length; i++)
        {
            var row = new AnswerRow { answer = words[i], cellSize = cellSize };
            Object.Add(new SceneObject(words[i]) { Pivot = Vector2.Zero, Content = { row } });
            row.SetLineWidth();
            row.Build(cell, clickable: false);
            if (saved.Count == words.Length)
                row.SetProgress(saved[i]);
            lines.Add(row);
        }
        SetLinesPosition();
        StartRoutine(ScaleToPositionAndFitLate());
    }

    /// <summary>The letters fly in from the word above the board.</summary>
    public void ShowAnswer(string answer) => lines.Find(row => row.answer == answer)?.ShowAnswer(0);

    public IEnumerable<string> Save() => lines.Select(row => string.Concat(row.cells.Select(cell => cell.isShown || row.isShown ? '1' : '0')));
}
