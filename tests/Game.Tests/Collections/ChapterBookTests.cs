namespace Game.Tests;

public sealed class ChapterBookTests : LevelWorld
{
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
        Assert.Equal((place == 1, place == 1 && chapter == 1), (ChapterBookLogic.ShowChapterComplete(level), ChapterBookLogic.ShowBookComplete(level)));
        Assert.Equal(level, ChapterBookLogic.GetCumulativeLevelFromBookAndChapter(book, chapter, place - 1));
    }

    [Fact]
    public void Knobs_divide_only_the_later_books()
    {
        var usual = (ChapterBookLogic._LevelsPerChapter, ChapterBookLogic._ChaptersPerBook);
        (ChapterBookLogic._LevelsPerChapter, ChapterBookLogic._ChaptersPerBook) = (8, 4);
        try
        {
            Assert.Equal((7, true, 6), (ChapterBookLogic.GetCurrentBook(188), ChapterBookLogic.ShowBookComplete(188), ChapterBookLogic.GetCurrentBook(187)));
            Assert.Equal((5, 10), (ChapterBookLogic.GetCurrentBook(155), ChapterBookLogic.GetLevelsPerChapter(155)));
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
