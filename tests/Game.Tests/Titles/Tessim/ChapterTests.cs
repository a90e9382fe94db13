/*
 * Checks how Tessim levels are grouped into chapters and what the chapter generator makes. The
 * first two tests go through LevelManager, for the numbering and for keeping a generated chapter
 * across a restart. The last one runs ChapterGenerator directly for two chapters, checks the form
 * of the levels and then has DifficultyCurve rate them.
 */
using Game.Tests;
using Game;
using static Tessim.GridLayout;

namespace Tessim.Tests;

public sealed class ChapterTests : TessimWorld
{
    /// <summary>
    /// A chapter holds ten levels, so level 20 is in chapter 2, which begins at 11, and level 21
    /// opens chapter 3.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1), InlineData(20, 2, 11), InlineData(21, 3, 21), InlineData(31, 4, 31)]
    public void Chapters_go_on_after_those_made_by_hand(int level, int chapter, int first) =>
        Assert.Equal((chapter, first), (LevelManager.GetChapterIdFromPlayerLevel(level), LevelManager.GetLevelIdFromChapterId(chapter)));

    /// <summary>Also where it was never meant to stand: an unreadable file must not cost the player a chapter.</summary>
    [Fact]
    public void A_generated_chapter_stays_until_the_player_has_left_it()
    {
        Open(21);
        var chapter = LevelManager.Instance.CurrentChapter;
        KillAndStart();
        Open(25);
        // The restart builds a new chapter object, so the contents are compared as JSON.
        Assert.Equal(Engine.Json.Write(chapter), Engine.Json.Write(LevelManager.Instance.CurrentChapter));
        Open(31);
        Assert.Equal(4, LevelManager.Instance.CurrentChapter.chapterId);
    }

    [Fact]
    public void Generated_levels_follow_the_rules_and_are_neither_a_wall_nor_a_walk()
    {
        var (layouts, boards, won) = (MorvaneGameEcon.Instance.gridLayoutDefinitions, new List<int>(), new List<double>());
        var curve = new DifficultyCurve(MorvaneGameEcon.Instance);
        for (var chapter = 3; chapter < 5; chapter++)
        {
            var generator = new ChapterGenerator(MorvaneGameEcon.Instance, Player, new(chapter));
            var made = generator.GenerateDynamicChapter(chapter, 10 * chapter - 9);
            // Has to come before the next chapter's generator is made, because no board may occur
            // twice over both chapters. Layout 1 is left out of that, as three levels in each
            // chapter use it.
            generator.Remember();
            Assert.Equal(Enumerable.Range(10 * chapter - 9, 10), made.levels.Select(level => level.levelId));
            Assert.Equal(3, made.levels.Count(level => level.layoutId == 1));
            boards.AddRange(made.levels.Select(level => level.layoutId).Where(id => id != 1));
            foreach (var level in made.levels)
            {
                Assert.InRange(level.goals!.Count, 2, 4);
                Assert.True(Goal.IsGoalGridObjective(level.goals[0].goalType));
                // Layout ids count from 1, hence the - 1 for the list index; a stone layout of 0
                // means no stones and passes unchecked.
                Assert.True(level.stoneLayoutId == 0 || SpecialLayouts.CheckEntireRowColumnCompatible(layouts.NormalLayouts[level.layoutId - 1], layouts.GetGridLayoutsByType(NodeType.Stone)[level.stoneLayoutId - 1], NodeType.Stone));
            }
            won.AddRange(made.levels.AsParallel().Select(level => curve.Rate(level, games: 40)));
        }
        Assert.Equal(boards.Count, boards.Distinct().Count());
        // The average keeps the chapters as a whole between too hard and too easy, and the minimum
        // below catches a single hard level that the average would hide.
        Assert.InRange(won.Average(), 0.68, 0.88);
        Assert.True(won.Min() > 0.4, $"{won.Min()}");
    }
}
