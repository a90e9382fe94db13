/*
 * Builds a framed panel with the collection's words as rows that can't be clicked. View makes the
 * area first, because Build sizes the grid within it, and then Build makes a row for each word,
 * fills in the player's letters and sets the lines in place last. The popups take the whole panel
 * as the parent of the board object's parent, so the nesting of words in area in board must stay.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>The words of the present collection with the letters that the player has, in a golden frame.</summary>
public sealed class AlphabetAnswerBoard : AnswerBoardBase
{
    const float Inset = 44, LargestCell = 122;

    static readonly Template<Cell> cellTemplate = new(static () => Cell.View());

    static Alphabet2Manager Alphabet => Alphabet2Manager.Instance!;

    public static AlphabetAnswerBoard View(float width, float height)
    {
        var board = new AlphabetAnswerBoard { largestCell = LargestCell, safeAreaWithinParent = Box("area", width - 2 * Inset, height - 2 * Inset) };
        board.safeAreaWithinParent.Add(new SceneObject("words") { board });
        _ = new SceneObject("board")
        {
            Width = width, Height = height, Content =
            {
                new Shape
                {
                    Fill = new(Palette.Hex("#2B3F8F"), Palette.Hex("#131F54")), Radius = 54, Outline = new(10, Palette.Gold), Lip = new(10, Palette.Hex("#C98A12")), Shadow = Shade(12),
                },
                board.safeAreaWithinParent,
            },
        };
        board.Build();
        return board;
    }

    void Build()
    {
        // Shorter words come first and equal lengths go by ordinal order, so RAIN stands before
        // ROSE whatever the order of the data.
        var words = Alphabet.Words.OrderBy(word => word.Length).ThenBy(word => word, StringComparer.Ordinal).ToList();
        SetGrid(words);
        // Comes after SetGrid and before the loop, as each row takes over cellSize when it is
        // made.
        RecalculateCellSize();
        foreach (var word in words)
        {
            var line = new AnswerRow { answer = word, cellSize = cellSize };
            Object.Add(new SceneObject(word) { line });
            line.Object.Pivot = Vector2.Zero;
            line.SetLineWidth();
            line.Build(cellTemplate, clickable: false);
            line.SetProgress(Alphabet2Manager.ProgressOf(word));
            line.cells.ForEach(Paint);
            lines.Add(line);
        }
        SetLinesPosition();
    }

    /// <summary>
    /// Colors the tile and the empty place by the rarity of the cell's letter, so a place shows how
    /// rare its missing letter is.
    /// </summary>
    static void Paint(Cell cell)
    {
        var tone = LetterGem.ToneOf(Alphabet.RarityOf(cell.letter));
        var (tile, place) = (cell.letterGroup.Get<Shape>()!, cell.emptyGroup.Get<Shape>()!);
        (tile.Fill, tile.Lip, tile.Gloss) = (tone.Face, new(Cell.Side * 0.07f, tone.Edge), 0.5f);
        cell.letterText.Color = SKColors.White;
        (place.Fill, place.Outline) = (SKColors.White.Fade(0.1f), new(Cell.Side * 0.04f, tone.Face.Colors[0].Fade(0.5f)));
    }
}
