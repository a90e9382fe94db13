namespace Game;

partial class CurrencyFlight
{
    const float Apart = 78, SpreadSeconds = 0.28f, PopSeconds = 0.3f, PopInterval = 0.012f;
    const float JumpHeight = 0.2f, JumpSeconds = 0.33f, JumpInterval = 0.1f, SparkleAt = 0.36f * JumpSeconds;
    const float FlightSeconds = 0.4f, FlightInterval = 0.06f, FlightBow = -0.16f, SizeAtLanding = 0.85f;

    /// <summary>The row bends and turns like a hand of cards: points and degrees for each piece from its middle.</summary>
    const float Bend = 2.6f, Turn = 3.5f;

    void Show()
    {
        var sequence = new Sequence().On(this);
        for (var i = 0; i < pieces.Length; i++)
        {
            pieces[i].Object.Scale = Vector2.Zero;
            sequence.Insert(i * PopInterval, pieces[i].Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack));
        }
        sequence.Insert(0, Tweens.To(() => 0, Spread, Apart, SpreadSeconds)).Call(SpreadSeconds, Jump);
    }

    void Spread(float apart)
    {
        for (var i = 0; i < pieces.Length; i++)
        {
            var fromMiddle = i - (pieces.Length - 1) / 2f;
            var share = fromMiddle * apart / Apart;
            pieces[i].Object.Position = new(fromMiddle * apart, -share * share * Bend);
            pieces[i].Object.Rotation = -share * Turn;
        }
    }

    void Jump()
    {
        var sequence = new Sequence().On(this);
        for (var i = 0; i < pieces.Length; i++)
        {
            var (piece, start) = (pieces[i], i * JumpInterval);
            sequence
                .Insert(start, piece.Object.Jump(JumpHeight * Screen.PointsPerUnit, JumpSeconds).Ease(Ease.InQuad))
                .Call(start + SparkleAt, piece.Sparkle)
                .Call(start + SparkleAt, CoinSounds.Collect);
        }
        sequence.Then(Fly);
    }

    void Fly()
    {
        var sequence = new Sequence().On(this);
        for (var i = 0; i < pieces.Length; i++)
        {
            var (piece, start) = (pieces[i], i * FlightInterval);
            sequence
                .Call(start, piece.TakeOff)
                .Insert(start, piece.Object.ScaleTo(SizeAtLanding, FlightSeconds).Ease(Ease.InQuad))
                .Insert(start, piece.Object.TurnTo(0, FlightSeconds))
                .Insert(start, piece.Object.FlyTo(counter.icon, FlightSeconds, FlightBow).Ease(Ease.InQuad).Then(() => Land(piece)));
        }
        sequence.Wait(Rest).Then(Object.Destroy);
    }
}
