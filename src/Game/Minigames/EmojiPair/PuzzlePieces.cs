/*
 * Shows two pictures on jigsaw pieces that move together as an answer grows. View lays them out
 * once, Show sets new pictures and parts the pieces, ComeCloser moves them part of the way and
 * Click closes them. PlaceOf gives all positions from a share, where 0 is fully apart and 1 is
 * joined. The forms below cut the outlines from the same constants, so knob, hole and positions
 * must change together.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.EmojiPair;

/// <summary>Knob and hole look at each other. With each letter the pieces come a little closer.</summary>
sealed class PuzzlePieces
{
    const float Size = 452, Corner = 56, Knob = 56, KnobOut = 38, Hole = 62, Apart = 96, Tilt = 3, Picture = 300, MoveSeconds = 0.2f;

    readonly SceneObject left = new("Left"), right = new("Right"), content = new("Pieces");
    readonly EmojiDisplay first, second;

    public SceneObject Object { get; private set; } = null!;

    public PuzzlePieces()
    {
        left.Add(Piece(LeftForm));
        // Moved left by 47, half of what the knob adds, so that the picture is centred on the
        // body.
        left.Add(EmojiDisplay.View(Picture, out first).At(-(Knob + KnobOut) / 2, 0));
        right.Add(Piece(RightForm));
        right.Add(EmojiDisplay.View(Picture, out second).At(22, 0));
        (left.Size, right.Size) = (new(Size + Knob + KnobOut, Size), new(Size, Size));
    }

    public SceneObject View()
    {
        // 1000 wide, just what the untilted pieces span when apart: from -500 to 500.
        content.Size = new(2 * Size + Apart, Size + 60);
        content.Add(right);
        content.Add(left);
        Place(0);
        return Object = Fitting.View(content, largest: 1.2f);
    }

    public void Show(string one, string other)
    {
        first.DisplayEmoji(one);
        second.DisplayEmoji(other);
        ComeCloser(0);
    }

    /// <param name="share">Of the way.</param>
    public void ComeCloser(float share)
    {
        // The last bit is for the right answer.
        share *= 0.7f;
        // With all letters laid, share is 0.7 here: a gap of 28.8 and a tilt of 0.9 degrees
        // remain.
        left.MoveTo(PlaceOf(-1, share), MoveSeconds).Ease(Ease.OutBack);
        right.MoveTo(PlaceOf(1, share), MoveSeconds).Ease(Ease.OutBack);
        left.TurnTo(Tilt * (1 - share), MoveSeconds);
        right.TurnTo(-Tilt * (1 - share), MoveSeconds);
    }

    /// <summary>They snap shut, and both pictures hop.</summary>
    public void Click()
    {
        foreach (var (piece, side) in new[] { (left, -1), (right, 1) })
        {
            // A move from ComeCloser may still be running, and would pull against the snap.
            piece.KillTweens();
            piece.MoveTo(PlaceOf(side, 1), 0.12f).Ease(Ease.InQuad);
            piece.TurnTo(0, 0.12f);
        }
        // The hop waits 0.14 seconds, just longer than the 0.12 of the snap.
        foreach (var picture in new[] { first.Object, second.Object })
            picture.Jump(46, 0.4f).After(0.14f);
        ParticleEffects.StarBurst.PlayOn(content);
    }

    /// <summary>
    /// Sets the places at once, without a tween, and with the full tilt that belongs to share 0.
    /// </summary>
    void Place(float share) => (left.Position, right.Position, left.Rotation, right.Rotation) = (PlaceOf(-1, share), PlaceOf(1, share), Tilt, -Tilt);

    /// <summary>The left one is wider by its knob.</summary>
    static Vector2 PlaceOf(int side, float share) => new(side * (Size + Apart * (1 - share)) / 2 + (side < 0 ? (Knob + KnobOut) / 2 : 0), 0);

    static Shape Piece(Form form) => new()
    {
        Form = form, Fill = MinigameSkin.Instance.Cream, Lip = new(14, Palette.Hex("#A9C47A")), Shadow = new(18, 18, Palette.Hex("#203A08").Fade(0.38f)), Touchable = false,
    };

    static SKPath LeftForm(SKRect bounds)
    {
        // The body ends 94 before the right bound, and the knob's disc reaches exactly to that
        // bound. Joined, the left piece is centred at -179 and the right one at 226, so both body
        // edges meet at 0.
        var edge = bounds.Right - Knob - KnobOut;
        using var body = Body(new(bounds.Left, bounds.Top, edge, bounds.Bottom));
        using var knob = Disc(edge + KnobOut, bounds.MidY, Knob);
        // Starts 20 inside the body, so that the union leaves no seam.
        using var neck = Bar(edge - 20, bounds.MidY, KnobOut + 20, 32);
        using var stem = body.Op(neck, SKPathOp.Union);
        return stem.Op(knob, SKPathOp.Union);
    }

    static SKPath RightForm(SKRect bounds)
    {
        using var body = Body(bounds);
        // The same centre from the edge as the knob's, but 6 wider in radius, and the neck 6 wider
        // on each side, so the knob fits with some play.
        using var hole = Disc(bounds.Left + KnobOut, bounds.MidY, Hole);
        // Starts 20 outside the body, so that the cut opens the edge fully.
        using var neck = Bar(bounds.Left - 20, bounds.MidY, KnobOut + 20, 38);
        using var open = body.Op(neck, SKPathOp.Difference);
        return open.Op(hole, SKPathOp.Difference);
    }

    static SKPath Body(SKRect bounds)
    {
        using var body = new SKPathBuilder();
        body.AddRoundRect(bounds, Corner, Corner);
        return body.Detach();
    }

    static SKPath Disc(float x, float y, float radius)
    {
        using var disc = new SKPathBuilder();
        disc.AddCircle(x, y, radius);
        return disc.Detach();
    }

    static SKPath Bar(float x, float y, float width, float half)
    {
        using var bar = new SKPathBuilder();
        bar.AddRect(SKRect.Create(x, y - half, width, 2 * half));
        return bar.Detach();
    }
}
