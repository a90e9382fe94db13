/*
 * Moves the pieces of a gain from where they come out into the counter. A fanned gain goes through
 * Show, Jump and Fly, each starting the next from its sequence; the other departures reach Fly
 * without a hand. While isInHand is set, other flights keep their hands clear of this one's place,
 * which is its own position plus aside.
 */
namespace Game;

partial class CurrencyFlight
{
    const float Apart = 78, HandHeight = 140, SpreadSeconds = 0.28f, PopSeconds = 0.3f, PopInterval = 0.012f;
    const float JumpHeight = 0.2f, JumpSeconds = 0.33f, JumpInterval = 0.1f, SparkleAt = 0.36f * JumpSeconds;
    const float FlightSeconds = 0.4f, FlightInterval = 0.06f, Bow = 0.16f, SizeAtLanding = 0.85f, SizeAtPlay = 0.55f;

    /// <summary>The row bends and turns like a hand of cards: points and degrees for each piece from its middle.</summary>
    const float Bend = 2.6f, Turn = 3.5f;

    /// <summary>From where they come out to the middle of the hand.</summary>
    Vector2 aside;

    bool isInHand;

    void Show()
    {
        aside = PlaceForHand() - Object.ScreenPosition;
        // Set only after the search for a place, or this flight would find itself there and move
        // out of its own way.
        isInHand = true;
        var sequence = new Sequence().On(this);
        for (var i = 0; i < pieces.Length; i++)
        {
            pieces[i].Object.Scale = Vector2.Zero;
            sequence.Insert(i * PopInterval, pieces[i].Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack));
        }
        // Jump starts at 0.28 seconds, while the last of ten pieces still grows until 9 * 0.012 +
        // 0.3 = 0.408.
        sequence.Insert(0, Tweens.To(() => 0, Spread, Apart, SpreadSeconds)).Call(SpreadSeconds, Jump);
    }

    /// <summary>Near where they come out, but all on the screen and below the hands that others hold there.</summary>
    Vector2 PlaceForHand()
    {
        var place = Object.ScreenPosition;
        // Leaves one gap at either side: on 1000 points, ten pieces give (1000 - 11 * 78) / 2 = 71
        // to each side of the middle. A hand too wide for the screen is centred.
        var room = Math.Max(0, (Screen.Points.X - (pieces.Length + 1) * Apart) / 2);
        place.X = Math.Clamp(place.X, -room, room);
        var others = Scenes.FindAll<CurrencyFlight>().Where(other => other.isInHand).Select(other => (other.Object.ScreenPosition + other.aside).Y).ToArray();
        while (others.Any(other => Math.Abs(other - place.Y) < HandHeight))
            place.Y -= HandHeight;
        return place;
    }

    void Spread(float apart)
    {
        for (var i = 0; i < pieces.Length; i++)
        {
            // Of five pieces the last is 2 from the middle, and ends 156 points to the side, 10.4
            // lower and turned by -7 degrees.
            var fromMiddle = i - (pieces.Length - 1) / 2f;
            var share = fromMiddle * apart / Apart;
            pieces[i].Object.Position = aside * (apart / Apart) + new Vector2(fromMiddle * apart, -share * share * Bend);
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
        isInHand = false;
        var sequence = new Sequence().On(this);
        // Without a hand aside stays zero, so the side is judged from the starting point itself.
        var bow = Object.ScreenPosition.X + aside.X > counter.icon.ScreenPosition.X ? Bow : -Bow;
        for (var i = 0; i < pieces.Length; i++)
        {
            var (piece, start) = (pieces[i], i * FlightInterval);
            sequence
                .Call(start, piece.TakeOff)
                .Insert(start, piece.Object.ScaleTo(SizeAtLanding, FlightSeconds).Ease(Ease.InQuad))
                .Insert(start, piece.Object.TurnTo(0, FlightSeconds))
                .Insert(start, piece.Object.FlyTo(counter.icon, FlightSeconds, bow).Ease(Ease.InQuad).Then(() => Land(piece)));
        }
        // Destroying the object disables this component, and that is what calls the waiting
        // action.
        sequence.Wait(Rest).Then(Object.Destroy);
    }
}
