/*
 * Runs the coins through three phases, each with its own sequence: Show pops them up and spreads
 * them, Jump makes them hop in turn, Fly sends them to the target. Each phase starts the next by
 * callback. Play must have built the coins and called Reset first, which halts older sequences and
 * stacks the coins. isAnimating holds from Show until Fly ends or Halt is called.
 */
namespace Game;

public partial class GridCoinCollectAnimation
{
    const float FadeSeconds = 0.2f, VerticalSeconds = 0.33f, HorizontalSeconds = 0.28f, UnspreadSeconds = 0.1f;
    const float PopSeconds = 0.3f, PopInterval = 0.012f;
    const float JumpHeight = 0.2f, SparkleShare = 0.36f;
    const float FlightInterval = 0.06f, FlightBow = -0.16f, SizeAtLanding = 0.85f;

    /// <summary>A row bends and turns like a hand of cards: points and degrees for each coin from its middle.</summary>
    const float Bend = 2.6f, Turn = 3.5f;

    Sequence? showSequence, middleSequence, finalSequence;

    /// <summary>From one coin to the next, across and down.</summary>
    Vector2 step;

    void Halt()
    {
        showSequence?.Kill();
        middleSequence?.Kill();
        finalSequence?.Kill();
        isAnimating = false;
    }

    void Spread(Vector2 step)
    {
        // Kept because two tweens in Show drive one axis each and take the other from here.
        this.step = step;
        var lastRow = (numberOfCoinsToShow - 1) / coinsPerRow;
        for (var i = 0; i < Math.Min(numberOfCoinsToShow, coins.Count); i++)
        {
            var (row, column) = (i / coinsPerRow, i % coinsPerRow);
            // The last row holds the rest and is centred by itself: 13 coins at 10 per row give
            // lastRow 1 and 3 coins there, at -1, 0 and 1 from the middle.
            var inRow = row < lastRow ? coinsPerRow : numberOfCoinsToShow - lastRow * coinsPerRow;
            var fromMiddle = column - (inRow - 1) / 2f;
            // Coins stacked in one column stay straight. In a full row of ten the outermost is 4.5
            // from the middle, so it sinks by 52.65 points and turns by 15.75 degrees.
            var spread = step.X == 0 ? 0 : fromMiddle;
            coins[i].Object.Position = new(fromMiddle * step.X, (lastRow / 2f - row) * step.Y - spread * spread * Bend);
            coins[i].Object.Rotation = -spread * Turn;
        }
    }

    void Show()
    {
        isAnimating = true;
        showSequence = new Sequence().On(this).Insert(0, canvasGroup.FadeTo(1, FadeSeconds));
        for (var i = 0; i < numberOfCoinsToShow; i++)
        {
            coins[i].Object.Scale = Vector2.Zero;
            showSequence.Insert(i * PopInterval, coins[i].Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack));
        }
        if (!coinExpansionEnabled)
        {
            showSequence.Call(UnspreadSeconds, Jump);
            return;
        }
        // Size less overlap: a coin of 130 by 127 with overlaps of 52 gives steps of 78 and 75.
        var apart = coins[0].Object.Size - new Vector2(horizontalSpacing, verticalSpacing);
        // Jump begins when the columns are apart, 0.05 seconds before the rows are.
        showSequence
            .Insert(0, Tweens.To(() => 0, down => Spread(step with { Y = down }), apart.Y, VerticalSeconds))
            .Insert(0, Tweens.To(() => 0, across => Spread(step with { X = across }), apart.X, HorizontalSeconds))
            .Call(HorizontalSeconds, Jump);
    }

    void Jump()
    {
        if (jumpDuration <= 0 || jumpInterval <= 0)
        {
            // What still moves the rows would hold the coins back.
            showSequence?.Kill();
            Fly();
            return;
        }
        middleSequence = new Sequence().On(this);
        for (var i = 0; i < numberOfCoinsToShow; i++)
        {
            var (coin, start) = (coins[i], jumpInterval * i);
            // With the usual times the third coin starts at 0.2 and sparkles at about 0.319
            // seconds, when it is also counted under OnJump.
            var sparkle = start + SparkleShare * jumpDuration;
            middleSequence.Insert(start, coin.Object.Jump(JumpHeight * Screen.PointsPerUnit, jumpDuration).Ease(Ease.InQuad));
            coin.PlaySparkle(sparkle);
            if (whenToCount == BalanceCountOptions.OnJump)
                playerCoinAddedBalance.OrNone()?.Add(1, sparkle);
        }
        middleSequence.Then(Fly);
    }

    void Fly()
    {
        finalSequence = new Sequence().On(this);
        for (var i = 0; i < numberOfCoinsToShow; i++)
        {
            // The delay goes by column, so rows leave side by side: coins 0 and 10 both start at
            // 0, coin 9 at 0.54 seconds.
            var (coin, start) = (coins[i], i % coinsPerRow * FlightInterval);
            finalSequence
                .Call(start, coin.TakeOff)
                .Insert(start, coin.Object.ScaleTo(SizeAtLanding, flyToBalanceDuration).Ease(Ease.InQuad))
                .Insert(start, coin.Object.TurnTo(0, flyToBalanceDuration))
                .Insert(start, coin.Object.FlyTo(collectTarget ?? Object, flyToBalanceDuration, FlightBow).Ease(Ease.InQuad).Then(coin.HideCoin));
        }
        finalSequence.Then(() =>
        {
            // Cleared first, so that a later OnDisabled doesn't report a flight cut short.
            isAnimating = false;
            CurrencyController.HandleBalanceChanged(CurrencyType.credits);
        });
    }
}
