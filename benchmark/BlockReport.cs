/*
 * Prints the share of games won on each level of the block game, one line for each chapter, with
 * the time that making the chapter took. A chapter is a predefined one where there is such, and
 * otherwise comes from the generator; DifficultyCurve then rates its levels.
 */
using Game;
using Tessim;

namespace Benchmark;

/// <summary>How many games a player wins on each level of the block game, by hand and by chance: benchmark/run blocks.</summary>
static class BlockReport
{
    const int Chapters = 12;

    public static void Print(int games)
    {
        Levels.Begin(WordGames.GameNames.Tessim);
        var (econ, curve) = (MorvaneGameEcon.Instance, new DifficultyCurve(MorvaneGameEcon.Instance));
        Console.WriteLine("chapter   won of 100 games on each level");
        var first = 1;
        var making = new System.Diagnostics.Stopwatch();
        for (var chapter = 1; chapter <= Chapters; chapter++)
        {
            making.Restart();
            var generator = new ChapterGenerator(econ, MorvanePlayer.Instance, new(chapter));
            var levels = (TessimDataParser.Instance.GetPredefinedChapterFromChapterId(chapter) ?? generator.GenerateDynamicChapter(chapter, first)).levels;
            generator.Remember();
            making.Stop();
            // Levels are rated in parallel, and AsOrdered keeps the shares in the order of the
            // levels.
            var won = levels.AsParallel().AsOrdered().Select(level => 100 * curve.Rate(level, games)).ToArray();
            Console.WriteLine($"{chapter,7}   {string.Concat(won.Select(share => $"{share,4:0}"))}   {won.Average():0} on average, made in {making.ElapsedMilliseconds} ms");
            // Chapters have to be made in order, as each needs the last number of the one before:
            // after level 20 the next starts at 21.
            first = levels[^1].levelId + 1;
        }
    }
}
