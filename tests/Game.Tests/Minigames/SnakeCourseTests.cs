/*
 * Generates fifty snake courses of ten word signs and walks them row by row, to prove that a way
 * through exists. Only the first course is a teaching one.
 */
using QMB.Minigames.SnakeBlock;

namespace Game.Tests;

/// <summary>A fast snake must always find a way.</summary>
public sealed class SnakeCourseTests
{
    [Fact]
    public void No_row_closes_all_lanes_and_the_signs_can_be_reached()
    {
        for (var run = 0; run < 50; run++)
        {
            var course = new SnakeBlockCourse(levels: 10, teaches: run == 0);
            var (signs, last) = (0, 0);
            for (var row = 0; signs < 10; row++)
            {
                // The valid word of a sign counts as a way through, the invalid ones as walls.
                Assert.Contains(course[row], cell => cell is not (SnakeGridSpaceType.obstacle or SnakeGridSpaceType.wordBlockadeInvalid));
                if (!SnakeBlockCourse.IsWords(course[row]))
                    continue;
                signs++;
                Assert.Single(course[row], SnakeGridSpaceType.wordBlockadeValid);
                Assert.All(course[row - 1], cell => Assert.Equal(SnakeGridSpaceType.blank, cell));
                // At least six rows lie between two signs, and the first comes no earlier than row
                // 7.
                Assert.True(row - last >= 7);
                last = row;
            }
            Assert.All(course[last + 1], cell => Assert.Equal(SnakeGridSpaceType.finishLine, cell));
        }
    }
}
