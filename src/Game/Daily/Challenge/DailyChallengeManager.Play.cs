/*
 * Starts a daily challenge, counts what happens in it and settles its end. Play turns away what
 * can't be played, charges the price and begins a DailyChallengeMode around a
 * DailyChallengeGameLevel, either the interrupted one or a new one. While that mode is current,
 * Played leads the hint and golden hooks to the same object, so their counts reach the final
 * report. The mode calls Complete at the end, which records the stars, pays and tells the server;
 * a game that is left goes to Report alone.
 */
namespace Game;

public sealed partial class DailyChallengeManager
{
    const string Source = "Daily Challenge";

    /// <summary>A challenge that is played late doesn't take the place of the one that is on.</summary>
    static readonly GameplayMode[] kinds = [GameplayMode.DailyChallenges, GameplayMode.MissedDailyChallenges];

    /// <summary>
    /// Null while another mode, or none, is being played; the hooks below rely on this to ignore
    /// other levels.
    /// </summary>
    static DailyChallengeMode? Played => PlayMode.Current as DailyChallengeMode;

    /// <summary>The interrupted game of this challenge.</summary>
    public static DailyChallengeGameLevel? BegunOf(DailyChallenge challenge) =>
        kinds.Select(DailyChallengeGameLevel.Load).FirstOrDefault(begun => begun?.Challenge == challenge.ToString());

    /// <summary>Nothing for what was begun, and for the challenge that is on until it was completed.</summary>
    public decimal PriceOf(DailyChallenge challenge) =>
        BegunOf(challenge) != null || challenge.IsNow && History[challenge] == null ? 0
        : Math.Max(0, Math.Round(BasePriceOf(challenge) - DiscountOn(BasePriceOf(challenge))));

    /// <summary>
    /// Zero without an economy, which would make a challenge look free; Play therefore refuses on a
    /// missing economy before it asks for the price.
    /// </summary>
    decimal BasePriceOf(DailyChallenge challenge) => Econ == null ? 0 : challenge.IsNow ? Econ.RetryCost : Econ.MissedCost;

    /// <summary>
    /// Each feature reckons its discount from the full price, and they are added, not chained. For
    /// a price of 100, discounts of 20 and 90 make 110, and PriceOf then stops at 0.
    /// </summary>
    static decimal DiscountOn(decimal price) => Features.Collect(feature => new[] { feature.RetryDiscount(price) }).Sum();

    /// <summary>False when the player can't play it now, and has been told why.</summary>
    /// <param name="point">Where they asked for it.</param>
    public bool Play(DailyChallenge challenge, TrackerPurchasePoints point)
    {
        if (!NetworkConnectivityPinger.Connected)
        {
            Popups.OpenNext(Message.InternetRequired());
            return false;
        }
        if (Econ == null || challenge.IsAhead)
        {
            Popups.OpenNext(Unavailable());
            return false;
        }
        // Read before Begin saves the new game: from then on BegunOf finds it and the price is 0.
        var price = PriceOf(challenge);
        // The discount is tracked as base less price, so 100 charged as 80 gives 20. A price of 0
        // tracks 0, because a free start would otherwise look like a discount of the whole base.
        if (!Currency.Coins.TryCharge(price, challenge.IsNow ? "Daily Challenge Retry" : "Daily Challenge Missed Days Retry", new() { ["Pet Ability: Husky Discount"] = price == 0 ? 0 : BasePriceOf(challenge) - price }))
        {
            Features.Any(feature => feature.OfferCoins(point));
            return false;
        }
        // An interrupted game goes on with its points and hints; only a start that cost something
        // counts as a retry.
        PlayMode.Begin(new DailyChallengeMode(this, challenge, BegunOf(challenge) is { } begun ? Resume(begun) : Begin(challenge, isRetry: price > 0)));
        App.Meta.PlayGame();
        return true;
    }

    static DailyChallengeGameLevel Resume(DailyChallengeGameLevel begun)
    {
        begun.IsResumed = true;
        return begun;
    }

    static DailyChallengeGameLevel Begin(DailyChallenge challenge, bool isRetry)
    {
        // The kind picks the slot to save in: 0 for the challenge that is on, 1 for a late one.
        // Each slot holds one game, so saving this one replaces an interrupted game of the same
        // kind.
        var begun = new DailyChallengeGameLevel { Challenge = challenge.ToString(), Kind = kinds[challenge.IsNow ? 0 : 1], IsRetry = isRetry };
        // Closes the stored level of this kind; ChooseLevel would otherwise take up an unfinished
        // one and not build a new level.
        PlayingLevel.CompleteLevel(begun.Kind, null);
        begun.Save();
        return begun;
    }

    /// <summary>The result, its reward and what else it earns are on record in the same frame.</summary>
    internal void Complete(DailyChallengeMode played)
    {
        Report(played, isComplete: true);
        played.Begun.Delete();
        // The gain, not the stars of this game, goes to the lifetime count, so that a repeated
        // challenge doesn't count its earlier stars again.
        var gain = History.Add(played.Challenge, played.Stars);
        App.Player.dcStars += gain;
        if (gain > 0)
            Features.Tell(feature => feature.OnDailyStarsEarned());
        // Needs the result in History, since it counts the stars of the month, and must come
        // before Send, which names the month's tile only once it is in Tiles.
        EarnTile(played.Challenge.Day);
        // A bonus that isn't earned yet is left out here; the popup can still pay it through Pay
        // if the player joins there.
        Pay(played.Coins, played.Golden, ChallengeBonus.For(played.Stars) is { IsEarned: true } bonus ? bonus : null);
        Features.Get<ChallengeController>()?.Gain(ChallengeType.DailyChallenge, 1);
        App.Player.SaveState();
        PlanReminders();
        if (gain > 0)
            Send(played.Challenge);
    }

    /// <summary>Who joins the bonus's feature after the level gets it alone.</summary>
    internal static void Pay(int coins, int golden, ChallengeBonus? bonus)
    {
        // A missing bonus counts as 0: 10 coins with a bonus of 5 are paid as 15, with the 5 named
        // in the details.
        var (allCoins, allGolden) = (coins + (bonus?.Coins ?? 0), golden + (bonus?.Golden ?? 0));
        Currency.Coins.Pay(allCoins, Source, details: Details(bonus?.Coins));
        Currency.Coins.HoldBack(allCoins, until: GameController.instance!);
        GoldenApplesManager.AwardApple(allGolden, Source, isBoosted: false, details: Details(bonus?.Golden));
        Currency.Golden.HoldBack(allGolden, until: GameController.instance!);

        // The amount is null exactly when there is no bonus, so the bonus is read only where it
        // exists.
        Dictionary<string, object>? Details(int? amount) => amount == null ? null : new() { [bonus!.TrackedAs] = amount };
    }

    public override void OnHint(HintUse hint)
    {
        if (Played is not { Begun: var begun })
            return;
        if (hint.IsPicked)
            begun.PickerHints++;
        else
            begun.Hints++;
        // Saved with each hint, so that the count survives an interruption.
        begun.Save();
        App.Player.Properties.LifetimeDCHints++;
        App.Player.Properties.Save(writePrefs: true);
    }

    /// <summary>
    /// Stays in memory until something else saves the begun game.
    /// </summary>
    public override void OnGoldenEarned(int amount) => Played?.Begun.Golden += amount;

    /// <summary>
    /// Serves finished and abandoned games alike: the stars go under "Stars Earned" for the first
    /// and "Stars Ending" for the second.
    /// </summary>
    internal static void Report(DailyChallengeMode played, bool isComplete)
    {
        var (begun, level, word) = (played.Begun, played.Level, played.WordOf(played.Level));
        var tracked = new Dictionary<string, object>
        {
            ["date"] = DateTimeCheat.Now.ToString(),
            ["word"] = word,
            ["# of Letters"] = word.Length,
            ["Hints Used"] = begun.Hints,
            ["Hints Used Picker"] = begun.PickerHints,
        };
        if (isComplete)
            tracked["Stars Earned"] = played.Stars;
        tracked["Retry"] = begun.IsRetry;
        tracked["Challenge Complete"] = isComplete;
        if (played.Challenge.IsNow)
            tracked["Challenge Resumed"] = begun.IsResumed;
        // With 20 words and 12 points, 8 remain.
        tracked["Remaining Words"] = level.actualWordCount - begun.Points;
        // The cast drops the fraction, so 75.9 becomes 75.
        tracked["Time Spent"] = (int)begun.Seconds;
        tracked["Stars Starting"] = played.StarsAtStart;
        if (isComplete)
            (tracked["Largest Word Streak"], tracked["League Points Earned"]) = (level.highestWordStreak, begun.Golden);
        else
            tracked["Stars Ending"] = played.Stars;
        tracked["Stars Saved"] = begun.Saved;
        App.Tracker.track(Events.WG_DAILY_CHALLENGE_STAGE_COMPLETE, tracked);
    }

    static Message Unavailable() => new()
    {
        Title = Localization.Localize("unavailable_upper", "UNAVAILABLE"),
        Text = Localization.Localize("daily_challenge_unavailable", "Sorry, Daily Challenge is not available. Please try again."),
    };
}
