namespace Game;

/// <summary>The answer rows and what is said over them.</summary>
static class BoardArea
{
    const float LargestCell = 172, WidestRowGap = 0.34f, PraiseDrop = 66;

    public static SceneObject View(AnswerBoard board)
    {
        var area = GameArea.Board(new SceneObject("BoardArea") { new SceneObject("AnswerBoard") { board, new Cheer(board) }, GameplayMessage.View().At(0, 30, Anchors.Bottom), new SceneObject("Praise") { (board.compliment = Compliment.View()) }.At(0, -PraiseDrop, Anchors.Bottom) });
        board.safeAreaWithinParent = area;
        board.visibleRoom = GameArea.AboveWheel(new("AboveWheel"));
        board.hintEffect = ParticleEffects.StarBurst;
        (board.largestCell, board.widestRowGap) = (LargestCell, WidestRowGap);
        return new SceneObject("BoardPlace") { board.visibleRoom, area }.Fill();
    }
}
