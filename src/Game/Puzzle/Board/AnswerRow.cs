using System.Collections;

namespace Game;

/// <summary>An answer and its cells, from left to right.</summary>
public sealed class AnswerRow : Component
{
    const float LetterSeconds = 0.1f, LetterWidth = 58;

    public string answer = "";
    public float cellSize = Cell.Side;
    public List<Cell> cells = [];
    public int numLetters;
    public float lineWidth;
    public bool isShown, isStarred;

    Routine? arrival;

    /// <summary>No letter of it is on its way.</summary>
    public bool HasArrived => arrival is null or { IsOver: true };

    public int numLettersFound => isShown ? numLetters : _numLettersFound;
    public int _numLettersFound => cells.Count(cell => cell.isShown);
    public int numLettersRemaining => isShown ? 0 : numLetters - _numLettersFound;

    static float Gap => App.getBehavior.gameplayBehavior.AnswerRowCellGap();

    public void Build(Template<Cell> cellType, bool clickable)
    {
        for (var i = 0; i < answer.Length; i++)
        {
            var cell = cellType.Create(Object);
            cells.Add(cell);
            if (clickable)
                MakeClickable(cell);
        }
        ReBuild();
    }

    /// <summary>Lays the cells out again for another size.</summary>
    public void ReBuild()
    {
        numLetters = answer.Length;
        for (var i = 0; i < cells.Count; i++)
        {
            var (cell, place) = (cells[i], cells[i].Object);
            cell.letter = answer[i..(i + 1)];
            cell.SetScale(new(cellSize / Cell.Side));
            place.Size = new(cellSize);
            place.LocalPosition = new(cellSize / 2 + i * cellSize * (1 + Gap), cellSize / 2);
        }
    }

    public void SetLineWidth()
    {
        lineWidth = cellSize * answer.Length + cellSize * (answer.Length - 1) * Gap;
        Object.Size = new(lineWidth, cellSize);
    }

    public void MakeVisible(bool visible)
    {
        foreach (var cell in cells)
            cell.cellCanvasGroup.Alpha = visible ? 1 : 0;
    }

    /// <summary>Shows the cells that were shown when this was saved: a '1' or '0' for each.</summary>
    public void SetProgress(string progress)
    {
        if (progress.Length != cells.Count)
        {
            Log.Error("Mismatched progress and level data, not caught. line: " + answer);
            return;
        }
        for (var i = 0; i < cells.Count; i++)
            if (progress[i] == '1')
                cells[i].SetAndShowText();
        isShown = progress.All(mark => mark == '1');
    }

    public void SetStarred()
    {
        isStarred = true;
        foreach (var cell in HiddenCells())
            cell.ShowStarred();
    }

    public void SetAnswer()
    {
        isShown = true;
        foreach (var cell in cells)
            cell.SetAndShowText();
    }

    /// <summary>Counts as shown at once; the letters fly in one after the other.</summary>
    public void ShowAnswer(float waitTime)
    {
        isShown = true;
        foreach (var cell in cells)
            cell.isShown = true;
        arrival = StartRoutine(FlyIn(waitTime));
    }

    /// <summary>Reveals this cell or the first hidden one; none when there is none.</summary>
    public Cell? ShowHintGetCell(Cell? cell)
    {
        cell ??= cells.Find(hidden => !hidden.isShown);
        cell?.ShowHint();
        CheckShown();
        return cell;
    }

    public Vector2 ShowHint(Cell? cell) => ShowHintGetCell(cell)?.Object.WorldPosition ?? Vector2.Zero;

    public int GetHintCellIndex(Cell? cell) => cell == null ? cells.FindIndex(hidden => !hidden.isShown) : cells.IndexOf(cell);

    public void CheckShown() => isShown |= cells.TrueForAll(cell => cell.isShown);

    public void ShowExists()
    {
        foreach (var cell in cells)
            if (cell.isShown)
                cell.ShowExists();
    }

    public void DisplayDefinition()
    {
        if (isShown && App.Meta.PlayerLevel >= AnswerBoard.DefinitionsFromLevel && !LevelFlow.IsOver)
            DefinitionManager.Instance?.Explain(answer);
    }

    public List<Cell> HiddenCells() => cells.FindAll(cell => !cell.isShown);
    public int HiddenCellsCount() => cells.Count(cell => !cell.isShown);

    IEnumerator FlyIn(float waitTime)
    {
        if (waitTime > 0)
            yield return Wait.Seconds(waitTime);
        for (var i = 0; i < cells.Count; i++)
        {
            var cell = cells[i];
            if (cell.letterGroup.Active)
                cell.letterGroup.PunchScale(0.15f, 0.3f, vibrato: 4);
            else if (TextPreview.instance is { } preview && LetterTemplates.instance is { } utils)
                cell.Animate(preview.text.Object, utils.textFlyTransform, (i - (cells.Count - 1) / 2f) * LetterWidth);
            else
                cell.SetText();
            yield return Wait.Seconds(LetterSeconds);
        }
    }

    void MakeClickable(Cell cell) => cell.Object.Add(new CellButton { Clicked = () => Tap(cell) });

    void Tap(Cell cell)
    {
        if (cell.isShown)
        {
            cell.TryDisplayWord();
            return;
        }
        if (HintPickerController.IsPickingHint)
        {
            HintPickerController.Instance?.HintCellPicked(this, cell);
            return;
        }
        if (AnswerBoard.hackTapToReveal && CompanyDevices.CompanyDevice())
            ShowHintGetCell(cell);
        cell.TryCellClickedAction();
    }
}
