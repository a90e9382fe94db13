/*
 * Builds the rows of a level and brings the level to its end. Load starts BuildLevel, which clears
 * the board through Begin, creates each row with its saved progress through AddLine, and hands
 * over to FinishLoad for the announcements. The crossword board replaces BuildLevel but goes
 * through the same three helpers. CheckGameComplete is called after the load and after hints; once
 * all rows are shown it starts DoLevelCompleteActions.
 */
using System.Collections;

namespace Game;

public partial class AnswerBoard
{
    const float LevelCompletePause = 1.5f;
    const int RowsForFinalPraise = 5;
    const float EntranceSeconds = 0.3f, EntranceSpeed = 2600;

    /// <summary>
    /// Kept so that further calls of CheckGameComplete don't start a second ending beside the
    /// first.
    /// </summary>
    Routine? levelCompleteCoroutine;

    /// <summary>
    /// gameLevel changes at once, but the old rows stay until BuildLevel resumes at the end of the
    /// frame. The callback is called once and then dropped.
    /// </summary>
    public virtual void Load(GameLevel level, Action? loadCompleteCallback = null)
    {
        gameLevel = level;
        if (loadCompleteCallback != null)
            addOnLevelLoadCompleteAction(loadCompleteCallback);
        StartRoutine(BuildLevel(level));
    }

    /// <summary>Saves the progress; with all rows found, the level ends.</summary>
    public void CheckGameComplete()
    {
        SaveLevelProgress();
        if (lines.TrueForAll(line => line.isShown))
            levelCompleteCoroutine ??= StartRoutine(DoLevelCompleteActions());
    }

    protected virtual IEnumerator BuildLevel(GameLevel level)
    {
        yield return Wait.EndOfFrame;
        Begin(level);
        // "*CAT" and "CAT" count as one answer, and the first of them decides on the star. SetGrid
        // needs the order by length; the ordinal order within a length keeps rows at the same
        // index on each load, which matters because saved progress is matched by index.
        var answers = GameLevel.WordsOf(level.answers).DistinctBy(ScrubStar)
            .OrderBy(answer => ScrubStar(answer).Length).ThenBy(ScrubStar, StringComparer.Ordinal).ToList();
        SetupHackedWordsLists(answers);
        SetGrid([.. answers.Select(ScrubStar)]);
        RecalculateCellSize();

        // Empty when nothing saved fits the number of rows; ElementAtOrDefault then gives null and
        // AddLine leaves the row without progress.
        var progress = SavedRows(level, answers.Count);
        for (var i = 0; i < answers.Count; i++)
            AddLine(answers[i], Object, cellSize, progress.ElementAtOrDefault(i));
        SetLinesPosition();
        SaveLevelProgress();
        StartRoutine(ScaleToPositionAndFitLate());
        FinishLoad(level);
    }

    /// <summary>Clears the board for a level and reads its words that have no row.</summary>
    protected void Begin(GameLevel level)
    {
        // Both sources are needed, since the crossword creates its rows beside this object and not
        // under it. The array is a copy, so destroying can't disturb the enumeration.
        foreach (var old in lines.Select(line => line.Object).Concat(Object.Children).ToArray())
            old.Destroy();
        lines.Clear();
        validWords = [.. GameLevel.WordsOf(level.extraWords).Distinct()];
        ExtraRequiredList = GameLevel.WordsOf(level.extraRequiredWords);
        if (GameController.instance is { } controller)
            controller.ExtraRequiredWordsUsed = ExtraRequiredList.Count(word => !word.Equals(NoWords, StringComparison.OrdinalIgnoreCase));
    }

    protected void AddLine(string answer, SceneObject parent, float size, string? progress)
    {
        // The order matters: the size is set before the width is worked out, and the cells are
        // built before progress is put on them. The star is read from the raw answer, as
        // line.answer has lost it: "*cat" becomes a starred "CAT".
        var line = LetterTemplates.instance!.lineWord.Create(parent);
        line.answer = ScrubStar(answer).ToUpperInvariant();
        line.Object.Name = line.answer;
        line.Object.Pivot = Vector2.Zero;
        line.cellSize = size;
        line.SetLineWidth();
        line.Build(LetterTemplates.instance.cell, clickable: true);
        if (progress != null)
            line.SetProgress(progress);
        if (answer.StartsWith('*'))
            line.SetStarred();
        lines.Add(line);
    }

    /// <summary>The board stands: the rest of the load, in the order on which features rely.</summary>
    protected void FinishLoad(GameLevel level)
    {
        // This routine yields first, so its listeners run after the rest of this method,
        // NotifyLevelLoaded included.
        StartRoutine(LevelLoadCompleteActionCoroutine());
        StartRoutine(EnterCells());
        UpdateOverlayUI(null, false);
        UpdateProgressBar();
        NotifyLevelLoaded(level);
        // A level restored with all rows shown goes straight to its ending.
        CheckGameComplete();
    }

    IEnumerator LevelLoadCompleteActionCoroutine()
    {
        yield return Wait.EndOfFrame;
        onLevelLoadCompleteAction.RaiseAndForget(listener => listener());
    }

    IEnumerator DoLevelCompleteActions()
    {
        while (pauseLevelCompleteFlow)
            yield return null;
        var end = Clock.Now + LevelCompletePause;
        yield return Wait.For(() => lines.TrueForAll(line => line.HasArrived));
        onBoardFull?.Invoke();
        if (lines.Count > RowsForFinalPraise)
            compliment.OrNone()?.ShowRandom();
        // The later of two times, both counted from when the pause was lifted. With JoySeconds at
        // 0.2, letters landing after 1 s give 1.5 s, and letters landing after 2 s give 2.2 s.
        yield return Patience.Until(Math.Max(end, Clock.Now + Skin.Current.JoySeconds));
        ClearLevelProgress();
        NotifyLevelComplete(gameLevel!);
        GameController.instance?.OnComplete();
    }

    /// <summary>The cells come up in a wave from the top left.</summary>
    IEnumerator EnterCells()
    {
        // Crossing words share cells, and without Distinct such a cell would be animated twice.
        var cells = lines.SelectMany(line => line.cells).Distinct().Select(cell => cell.Object).ToArray();
        foreach (var cell in cells)
            cell.Scale = Vector2.Zero;
        yield return Wait.EndOfFrame;
        var corner = new Vector2(cells.Min(cell => cell.ScreenPosition.X), cells.Max(cell => cell.ScreenPosition.Y));
        foreach (var cell in cells)
        {
            // The delay grows with the distance across plus the distance down: 780 right and 520
            // down give 1300 / 2600 = 0.5 s.
            var way = Vector2.Abs(cell.ScreenPosition - corner);
            cell.ScaleTo(1, EntranceSeconds).Ease(Ease.OutBack).After((way.X + way.Y) / EntranceSpeed);
        }
    }
}
