namespace Game;

public enum ProgressState { COMPLETED, CURRENT, FUTURE }

/// <summary>A book of chapters to play, and the book for the library that it brings.</summary>
/// <param name="Number">From 1.</param>
/// <param name="Reward">None while nobody knows.</param>
public sealed record ChapterBook(int Number, ProgressState State, BookInfo? Reward)
{
    const int Ahead = 6;

    static int Current => ChapterBookLogic.GetCurrentBook(-1);

    public int Chapters => ChapterBookLogic.GetChaptersFromBook(Number);

    public static ChapterBook Of(int number)
    {
        var library = TheLibraryLogic.Instance!;
        var granted = library.SkusGrantedForCompletedBooks;
        return number > Current ? new(number, ProgressState.FUTURE, null)
            : number == Current ? new(number, ProgressState.CURRENT, library.ChosenTarget)
            : new(number, ProgressState.COMPLETED, BookList.BookInfos.GetValueOrDefault(granted.ElementAtOrDefault(granted.Count + number - Current) ?? ""));
    }

    /// <summary>Those finished whose reward is known, the present one and some that follow.</summary>
    public static List<ChapterBook> Listed()
    {
        var first = Math.Max(1, Current - TheLibraryLogic.Instance!.SkusGrantedForCompletedBooks.Count);
        return [.. Enumerable.Range(first, Current + Ahead - first + 1).Select(Of)];
    }

    public ProgressState StateOf(int chapter) =>
        State != ProgressState.CURRENT ? State : chapter.CompareTo(ChapterBookLogic.GetCurrentChapter(-1)) switch
        {
            < 0 => ProgressState.COMPLETED,
            0 => ProgressState.CURRENT,
            _ => ProgressState.FUTURE,
        };

    /// <summary>Of the chapter that the player is in.</summary>
    public static float ShareDone => (ChapterBookLogic.GetLevelWithinChapter(-1) - 1) / (float)ChapterBookLogic.GetLevelsPerChapter(-1);

    public static string Numeral(int chapter) => chapter switch { 1 => "I", 2 => "II", 3 => "III", 4 => "IV", 5 => "V", _ => $"{chapter}" };
}
