/*
 * Builds the board's part of the play scene and hands the board the areas, hint effect, size
 * limits and compliment display it works with.
 */
namespace Game;

/// <summary>The answer rows and what is said over them.</summary>
static class BoardArea
{
    const float LargestCell = 172, WidestRowGap = 0.34f;

    public static SceneObject View(AnswerBoard board)
    {
        var area = GameArea.Board(new SceneObject("BoardArea") { new SceneObject("AnswerBoard") { board, new Cheer(board) } });
        // BoardScreen's constructor reads both areas, so this must run before it.
        board.safeAreaWithinParent = area;
        board.visibleRoom = GameArea.AboveWheel(new("AboveWheel"));
        board.hintEffect = ParticleEffects.StarBurst;
        (board.largestCell, board.widestRowGap) = (LargestCell, WidestRowGap);
        return new SceneObject("BoardPlace") { board.visibleRoom, area, GameArea.Praise(new SceneObject("Praise") { Compliment.View(out board.compliment) }) }.Fill();
    }
}
