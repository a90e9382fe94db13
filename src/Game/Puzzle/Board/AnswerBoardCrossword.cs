/*
 * Lays the answers out as a crossword, with one child of the board for each square of the grid.
 * BuildLevel first creates complete rows, then FillGrid moves their cells into the grid, and Share
 * replaces the cell of each further word at a crossing by the first word's. From then on those
 * rows hold the same Cell object, so a letter revealed in one is revealed in the other, and
 * LightCrossings finds crossings by looking for common cells.
 */
using System.Collections;

namespace Game;

/// <summary>A board whose answers cross on a grid. Where two cross they share a cell, so that each word shows letters of others.</summary>
public sealed class AnswerBoardCrossword : AnswerBoard
{
    const float CELL_SIZE = Cell.Side;

    /// <summary>Free above and below, in cells.</summary>
    const float Edge = 0.25f;

    const float LetterSeconds = 0.1f, FlightSeconds = 0.25f, CellSeconds = 0.07f;

    public Template emptyCellTemplate = new("empty", static () => new SceneObject());

    Grid grid = null!;
    int width = 1, height = 1;

    protected override void OnCreated()
    {
        base.OnCreated();
        grid = Object.GetOrAdd<Grid>();
        addOnWordFoundAction(LightCrossings);
    }

    protected override void OnResized() => ScaleToFit();

    protected override IEnumerator BuildLevel(GameLevel level)
    {
        yield return Wait.EndOfFrame;
        Begin(level);
        // The layout refers to words by index, so the rows must be added in the order of
        // layout.Words.
        var layout = new CrosswordLayout(level.coords, level.gridSize, GameLevel.WordsOf(level.answers));
        (width, height, numWords) = (layout.Width, layout.Height, layout.Words.Count);
        SetupHackedWordsLists([.. layout.Words.Select(word => word.Answer)]);
        var progress = SavedRows(level, numWords);
        // The rows go under the parent, because this object's own children are the squares of the
        // grid.
        for (var i = 0; i < numWords; i++)
            AddLine(layout.Words[i].Answer, Object.Parent!, CELL_SIZE, progress.ElementAtOrDefault(i));
        (grid.Columns, grid.CellSize) = (width, new(CELL_SIZE));
        // Needs all rows with their progress restored, as Share reads isShown. Saving comes after
        // it, so that both words of a crossing are stored with the same state.
        FillGrid(layout);
        SaveLevelProgress();
        ScaleToFit();
        FinishLoad(level);
    }

    public override void ScaleToFit()
    {
        // IsAreaNew remembers the size it is asked about, so it must stand last: asked while there
        // are no rows, it would use up the change and the board would not be fitted once they
        // exist.
        if (!safeAreaWithinParent.Exists() || lines.Count == 0 || !IsAreaNew())
            return;
        var area = getSafeAreaRect.Size;
        // Only the height has free edges: 8 rows take 8.5 cells.
        var tall = (height + 2 * Edge) * CELL_SIZE;
        baseScale = MathF.Min(MathF.Min(area.X / (width * CELL_SIZE), area.Y / tall), largestCell / CELL_SIZE);
        Object.Scale = new(baseScale);
        Center(tall * baseScale);
    }

    /// <summary>Where a new word crosses open ones, its light runs on into their cells: there a letter more is known.</summary>
    void LightCrossings(string word)
    {
        if (lines.Find(line => line.answer == word) is not { } found)
            return;
        // The light starts at the crossing and spreads both ways. If the new word's letter 2
        // crosses at index 1 of an open row, the cell at index 3 glimmers after 0.2 + 0.25 + 2 *
        // 0.07 = 0.59 s.
        foreach (var open in lines.Where(line => !line.isShown))
            foreach (var (at, crossing) in open.cells.Index())
                if (found.cells.IndexOf(crossing) is >= 0 and var letter)
                    foreach (var (index, cell) in open.cells.Index())
                        After(letter * LetterSeconds + FlightSeconds + Math.Abs(index - at) * CellSeconds, cell.Glimmer);
    }

    /// <summary>One child for each square, in reading order.</summary>
    void FillGrid(CrosswordLayout layout)
    {
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                Fill(x, y, layout.At(x, y));
    }

    void Fill(int x, int y, IReadOnlyList<(int Word, int Letter)> letters)
    {
        // An empty square gets a child too, or the squares after it would move up in the grid.
        if (letters.Count == 0)
        {
            emptyCellTemplate.Create(Object).Name = $"cell {x},{y} (empty)";
            return;
        }
        var cell = lines[letters[0].Word].cells[letters[0].Letter];
        cell.Object.MoveTo(Object);
        cell.SetScale(Vector2.One);
        if (CrosswordLayout.IsLarge(width, height))
            cell.RecolorCell();
        // The ref points into the word's own list, so that Share can replace the entry in place.
        // The list must not grow or shrink meanwhile.
        foreach (var (word, letter) in letters.Skip(1))
            Share(cell, ref System.Runtime.InteropServices.CollectionsMarshal.AsSpan(lines[word].cells)[letter]);
    }

    /// <summary>
    /// The shared cell is shown if either word had it shown; a star is carried over only from a
    /// hidden cell. The replaced cell's object is switched off, and the word's entry then points to
    /// the shared cell.
    /// </summary>
    static void Share(Cell shared, ref Cell crossing)
    {
        if (crossing.isShown)
            shared.SetAndShowText();
        else if (crossing.isStarred)
            shared.ShowStarred();
        crossing.Object.Active = false;
        crossing = shared;
    }
}
