namespace Game;

/// <summary>
/// Divides the levels into chapters and chapter books. The first books follow a table, all later ones are alike. The level asked about is the one
/// the player is on: at the first level of a chapter, the one before it has just been finished. A level below 1 stands for the player's own.
/// </summary>
public sealed class ChapterBookLogic : Singleton<ChapterBookLogic>
{
    /// <summary>How levels are divided after the table.</summary>
    public static int _LevelsPerChapter = 10, _ChaptersPerBook = 5;

    /// <summary>The most that a chapter or a book is made of, whatever the server wishes: levels beyond all numbers couldn't be placed.</summary>
    const int Most = 1000;

    /// <summary>The lengths of the chapters in each of the first books.</summary>
    static readonly int[][] earlyBooks = [[5, 5, 5], [5, 5, 10], [5, 5, 10, 10], [5, 5, 10, 10, 10], [10, 10, 10, 10, 10]];

    static readonly int earlyLevels = earlyBooks.Sum(book => book.Sum());

    static int LevelsPerChapter => Math.Min(_LevelsPerChapter, Most);
    static int ChaptersPerBook => Math.Min(_ChaptersPerBook, Most);
    static int LevelsPerBook => LevelsPerChapter * ChaptersPerBook;

    public static int GetCurrentBook(int playerLevel) => Place(playerLevel).Book;
    public static int GetFirstLevelOfBook(int playerLevel) => GetCumulativeLevelFromBookAndChapter(GetCurrentBook(playerLevel), 1, 0);

    /// <summary>The chapter within its book.</summary>
    public static int GetCurrentChapter(int playerLevel) => Place(playerLevel).Chapter;

    public static int GetLevelsPerChapter(int playerLevel) => Place(playerLevel) is var (book, chapter, _) ? GetLevelsPerChapter(book, chapter) : 0;
    public static int GetChaptersPerBook(int playerLevel) => GetChaptersFromBook(GetCurrentBook(playerLevel));
    public static int GetFirstLevelOfChapter(int playerLevel) => Level(playerLevel) - Place(playerLevel).Index;
    public static int GetLastLevelOfChapter(int playerLevel) => GetFirstLevelOfChapter(playerLevel) + GetLevelsPerChapter(playerLevel) - 1;

    /// <summary>From 1.</summary>
    public static int GetLevelWithinChapter(int playerLevel) => Place(playerLevel).Index + 1;

    /// <summary>The chapter counted across all books.</summary>
    public static int GetCurrentCumulativeChapter(int playerLevel)
    {
        var (book, chapter, _) = Place(playerLevel);
        return Enumerable.Range(1, book - 1).Sum(GetChaptersFromBook) + chapter;
    }

    public static bool ShowChapterComplete(int playerLevel) => Place(playerLevel).Index == 0;
    public static bool ShowBookComplete(int playerLevel) => Place(playerLevel) is { Chapter: 1, Index: 0 };
    public static bool ShowBookIntro(int playerLevel) => Place(playerLevel) is { Chapter: 1, Index: 1 };

    public static int GetChaptersFromBook(int bookNum) => bookNum <= 0 ? 0 : bookNum <= earlyBooks.Length ? earlyBooks[bookNum - 1].Length : ChaptersPerBook;

    /// <summary>0 for a chapter that the first books don't have.</summary>
    public static int GetLevelsPerChapter(int book, int chapter) =>
        book > earlyBooks.Length ? LevelsPerChapter
        : book >= 1 && chapter >= 1 && chapter <= earlyBooks[book - 1].Length ? earlyBooks[book - 1][chapter - 1]
        : 0;

    /// <summary>The player level at a place of a chapter, counted from 0.</summary>
    public static int GetCumulativeLevelFromBookAndChapter(int book, int chapter, int levelInChapterIndex)
    {
        if (book > earlyBooks.Length)
            return earlyLevels + 1 + (book - earlyBooks.Length - 1) * LevelsPerBook + (chapter - 1) * LevelsPerChapter + levelInChapterIndex;
        if (GetLevelsPerChapter(book, chapter) == 0)
            return levelInChapterIndex - 1;
        return 1 + earlyBooks.Take(book - 1).Sum(earlier => earlier.Sum()) + earlyBooks[book - 1].Take(chapter - 1).Sum() + levelInChapterIndex;
    }

    public override void InitMonoSingleton() => Get<ChapterManager>()!.OnLevelCompleted += HandleLevelCompleted;

    public void HandleLevelCompleted()
    {
        if (ShowBookComplete(-1))
            Features.Tell(static feature => feature.OnBookCompleted());
    }

    static int Level(int playerLevel) => playerLevel < 1 ? App.Player.level : playerLevel;

    /// <summary>Books and chapters count from 1, the index within the chapter from 0.</summary>
    static (int Book, int Chapter, int Index) Place(int playerLevel)
    {
        var index = Level(playerLevel) - 1;
        for (var book = 0; book < earlyBooks.Length; book++)
            for (var chapter = 0; chapter < earlyBooks[book].Length; chapter++)
            {
                if (index < earlyBooks[book][chapter])
                    return (book + 1, chapter + 1, index);
                index -= earlyBooks[book][chapter];
            }
        return (earlyBooks.Length + 1 + index / LevelsPerBook, index % LevelsPerBook / LevelsPerChapter + 1, index % LevelsPerChapter);
    }
}
