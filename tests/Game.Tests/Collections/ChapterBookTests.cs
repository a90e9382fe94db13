/*
 * Checks how a level number is divided into books and chapters, and that this logic is told of
 * completed levels by one handler. The early books have fixed sizes; from level 156 on, two static
 * settings decide the number of levels in a chapter and of chapters in a book.
 */
namespace Game.Tests;

public sealed class ChapterBookTests : LevelWorld
{
    /// <summary>
    /// Level 30 shows the columns: book 2 began at 16, and the level is the fifth of ten in chapter
    /// 3. The chapter therefore runs from 30 - 5 + 1 = 26 to 30 - 5 + 10 = 35, and it is the sixth
    /// since the start.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 1, 1, 5, 3, 1)]
    [InlineData(15, 1, 3, 5, 3, 5, 3, 1)]
    [InlineData(16, 2, 1, 1, 4, 5, 3, 16)]
    [InlineData(30, 2, 3, 5, 6, 10, 3, 16)]
    [InlineData(65, 3, 4, 10, 10, 10, 4, 36)]
    [InlineData(155, 5, 5, 10, 20, 10, 5, 106)]
    [InlineData(156, 6, 1, 1, 21, 10, 5, 156)]
    [InlineData(205, 6, 5, 10, 25, 10, 5, 156)]
    [InlineData(206, 7, 1, 1, 26, 10, 5, 206)]
    public void Levels_lie_in_chapters_and_books(int level, int book, int chapter, int place, int cumulative, int levels, int chapters, int firstOfBook)
    {
        Assert.Equal((book, chapter, place), (ChapterBookLogic.GetCurrentBook(level), ChapterBookLogic.GetCurrentChapter(level), ChapterBookLogic.GetLevelWithinChapter(level)));
        Assert.Equal((cumulative, levels, chapters), (ChapterBookLogic.GetCurrentCumulativeChapter(level), ChapterBookLogic.GetLevelsPerChapter(level), ChapterBookLogic.GetChaptersPerBook(level)));
        Assert.Equal((firstOfBook, level - place + 1, level - place + levels),
            (ChapterBookLogic.GetFirstLevelOfBook(level), ChapterBookLogic.GetFirstLevelOfChapter(level), ChapterBookLogic.GetLastLevelOfChapter(level)));
        // Completion is shown at the first level after a chapter or book, not at its last.
        Assert.Equal((place == 1, place == 1 && chapter == 1), (ChapterBookLogic.ShowChapterComplete(level), ChapterBookLogic.ShowBookComplete(level)));
        // The last argument counts the levels done in the chapter, so it starts at 0.
        Assert.Equal(level, ChapterBookLogic.GetCumulativeLevelFromBookAndChapter(book, chapter, place - 1));
    }

    /// <summary>
    /// Eight levels in four chapters make books of 32, so book 7 begins at 156 + 32 = 188. The
    /// largest integers test that the products don't overflow.
    /// </summary>
    [Theory]
    [InlineData(8, 4, 188, 7, 156)]
    [InlineData(int.MaxValue, int.MaxValue, 156, 6, 156)]
    public void Knobs_divide_only_the_later_books(int levels, int chapters, int level, int book, int firstLater)
    {
        // The settings are static, so they are put back even when an assertion fails.
        var usual = (ChapterBookLogic._LevelsPerChapter, ChapterBookLogic._ChaptersPerBook);
        (ChapterBookLogic._LevelsPerChapter, ChapterBookLogic._ChaptersPerBook) = (levels, chapters);
        try
        {
            Assert.Equal((book, true, book - 1), (ChapterBookLogic.GetCurrentBook(level), ChapterBookLogic.ShowBookComplete(level), ChapterBookLogic.GetCurrentBook(level - 1)));
            // Level 155 is the last of the fixed books, and the settings must not touch it.
            Assert.Equal((5, 10), (ChapterBookLogic.GetCurrentBook(155), ChapterBookLogic.GetLevelsPerChapter(155)));
            Assert.InRange(ChapterBookLogic.GetLastLevelOfChapter(Player.HighestLevel), Player.HighestLevel, 2 * Player.HighestLevel);
            Assert.Equal(firstLater, ChapterBookLogic.GetFirstLevelOfBook(firstLater));
        }
        finally
        {
            (ChapterBookLogic._LevelsPerChapter, ChapterBookLogic._ChaptersPerBook) = usual;
        }
    }

    [Fact]
    public void The_book_logic_hears_of_each_completed_level_once()
    {
        Start(GameNames.Tandrel, 16);
        Assert.Single(ChapterManager.Instance.OnLevelCompleted!.GetInvocationList());
        Assert.Same(ChapterBookLogic.Instance, ChapterManager.Instance.OnLevelCompleted.Target);
    }
}
