/*
 * Lays covers over a picture and lifts the fresh ones. View leaves uncovered what was won earlier
 * and notes the new pieces in a list, which OnStarted then works through in order.
 */
namespace Game;

/// <summary>A picture under its pieces. Those that were won since the player last looked are lifted now.</summary>
public sealed class PuzzleBoard : Component
{
    const float FirstDelay = 0.7f, Interval = 0.35f, LiftSeconds = 0.8f;

    readonly List<SceneObject> fresh = [];

    /// <param name="won">A bit for each piece, as in <paramref name="isNew"/>.</param>
    public static SceneObject View(PuzzlePicture picture, int won, int isNew, float side)
    {
        var board = new PuzzleBoard();
        var view = new SceneObject("PuzzleBoard") { picture.View(side), board };
        view.Size = new(side);
        var piece = side / JigsawPiece.Side;
        for (var i = 0; i < JigsawPiece.Side * JigsawPiece.Side; i++)
        {
            var isFresh = (isNew >> i & 1) > 0;
            // A piece just won still gets its cover, as there would be nothing to lift otherwise.
            if ((won >> i & 1) > 0 && !isFresh)
                continue;
            var cover = new SceneObject($"Piece{i + 1}") { new JigsawPiece { Index = i, Touchable = false } };
            cover.Size = new(piece);
            // Row 0 is at the top, with y growing upwards: on a side of 400, piece 5 lies at (-50,
            // 50).
            view.Add(cover.At((i % JigsawPiece.Side + 0.5f) * piece - side / 2, side / 2 - (i / JigsawPiece.Side + 0.5f) * piece));
            if (isFresh)
                board.fresh.Add(cover);
        }
        return view;
    }

    protected override void OnStarted()
    {
        for (var i = 0; i < fresh.Count; i++)
        {
            // Lifts overlap, as each takes 0.8 seconds but the next starts after 0.35: the third
            // begins at 1.4.
            var (cover, at) = (fresh[i], FirstDelay + i * Interval);
            cover.ScaleTo(1.5f, LiftSeconds).After(at).AtStart(() => AudioController.Sounds?.PlayGameSpecificSound("Star", 0));
            cover.FadeTo(0, LiftSeconds).After(at).Then(cover.Destroy);
        }
    }
}
