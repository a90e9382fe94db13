/*
 * Makes a row of square buttons, one for each chapter up to MostSeen, with text, tone and icon
 * taken from the chapter's state. A press hands the chapter's number to the caller's action. The
 * strip doesn't follow later changes, so callers build a new one to light another chapter.
 */
using static Game.Look;

namespace Game;

/// <summary>The chapters of a book side by side: done, begun or still locked.</summary>
static class TheLibraryBookProgressDisplay
{
    const float Gap = 12, Largest = 104;
    const int MostSeen = 12;

    /// <param name="chosen">Lit up, and the others dimmed; 0 for none.</param>
    public static SceneObject View(ChapterBook book, float width, Action<int>? clicked, int chosen = 0)
    {
        var count = Math.Min(book.Chapters, MostSeen);
        // In a width of 600, twelve chapters get (600 - 132) / 12 = 39 each, while five would get
        // 110.4 and are held to 104. Max keeps a book without chapters from dividing by zero.
        var size = Math.Min(Largest, (width - (count - 1) * Gap) / Math.Max(1, count));
        var strip = new SceneObject("chapters") { new Row { Spacing = Gap } };
        for (var i = 1; i <= count; i++)
        {
            var (chapter, state) = (i, book.StateOf(i));
            var isLit = chosen == 0 ? state == ProgressState.CURRENT : chapter == chosen;
            var text = state == ProgressState.CURRENT ? ChapterBook.ShareDone.ToString("#0%") : ChapterBook.Numeral(chapter);
            var mark = Push($"Chapter{chapter}", text, isLit ? Tone.Action : state == ProgressState.COMPLETED ? Tone.Forward : Tone.Quiet, size, size);
            mark.Clicked = () => clicked?.Invoke(chapter);
            // The book's state decides, not the chapter's: locked chapters of a book that isn't
            // FUTURE can still be looked at.
            mark.Interactable = clicked != null && book.State != ProgressState.FUTURE;
            if (state == ProgressState.COMPLETED)
                mark.Object.Add(Icon("check-sign", size * 0.36f).Object.At(-8, -8, Anchors.TopRight));
            if (state == ProgressState.FUTURE)
                mark.Object.Add(Icon("lock", size * 0.36f).Object.At(-8, -8, Anchors.TopRight));
            strip.Add(mark);
        }
        return strip;
    }
}
