namespace Game;

public static partial class ChapterBookLogic
{
    /// <summary>How levels are divided after the fixed table of the first books.</summary>
    public static int _LevelsPerChapter = 10, _ChaptersPerBook = 5;
}
