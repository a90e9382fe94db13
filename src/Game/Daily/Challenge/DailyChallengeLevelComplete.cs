/*
 * Shows how a finished challenge went, lets the player collect its reward, and may offer another
 * try. View builds the card and keeps the parts that later steps animate or disable; OnStarted
 * then needs the star row that View made. Collect flies the prizes and ends in GoOn, which closes
 * the popup and has the manager show the lobby. The level's own reward is paid by
 * DailyChallengeManager.Complete, so the flights here only show it; a bonus that is earned while
 * the popup is open is the one thing paid from here.
 */
using static Game.Look;

namespace Game;

/// <summary>How a daily challenge went. Its reward is paid already; fewer than three stars may be tried again.</summary>
public sealed class DailyChallengeLevelComplete : Popup
{
    const float Width = 900, StarSize = 190, FirstStar = 0.35f, BetweenStars = 0.25f, Pale = 0.2f;

    public required DailyChallenge Challenge;
    public required int Stars, Coins, Golden;

    /// <summary>Pale until the player takes part in what gives it.</summary>
    public ChallengeBonus? Bonus;

    /// <summary>
    /// Made with the popup and not in View, so that ShowBonus can empty and refill the same holder
    /// at any time.
    /// </summary>
    readonly SceneObject extra = new("extra") { new Column() };
    SceneObject stars = null!, coins = null!, golden = null!;
    PushButton collect = null!;
    PushButton? retry;

    public static DailyChallengeLevelComplete Example() => new() { Challenge = DailyChallenge.Now, Stars = 2, Coins = 10, Golden = 15, Bonus = ChallengeBonus.For(2) };

    protected override SceneObject View()
    {
        var isPerfect = Stars == DailyChallengeEconomy.MostStars;
        stars = DailyChallengeStars.Row(Stars, StarSize, 16);
        coins = Prize(Currency.Coins, Coins);
        golden = Prize(Currency.Golden, Golden);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect);
        // The price is only shown here; Play works it out again when it charges.
        if (!isPerfect && DailyChallengeManager.Instance is { } manager && Challenge.Day.Month == DailyChallenge.Today.Month)
            retry = Push("Retry", $"{Localization.Localize("retry_upper", "RETRY")}  {manager.PriceOf(Challenge):0}", Tone.Quiet, Retry, 480, 116, "coin");
        return FoldedCard(Width,
            [
                Shining(Challenge.Icon, 230),
                Heading(Challenge.Title, 70, name: "title"),
                stars,
                isPerfect ? null : Paragraph(Challenge.IsMorning
                    ? Localization.Localize("daily_challenge_morning_description", "Collect more Suns to earn 3 Stars!")
                    : Localization.Localize("daily_challenge_evening_description", "Collect more Moons to earn 3 Stars!")),
            ],
            [InRow(40, coins, golden), Bonus == null ? null : extra, collect, retry]);
    }

    protected override void OnCreated() => ShowBonus();

    /// <summary>
    /// Runs at creation and again after TakeNewBonus, so the old row is destroyed first; otherwise
    /// the pale and the earned one would both stand there.
    /// </summary>
    void ShowBonus()
    {
        if (Bonus == null)
            return;
        extra.DestroyChildren();
        var row = new SceneObject("Bonus")
        {
            Field(), new Row { Spacing = 22, Padding = new(34, 18) }, new TouchArea(), new PushButton { Clicked = () => Bonus.Explain(TakeNewBonus) },
            Icon(Bonus.Icon, 96), Paragraph(Bonus.Title, 36, name: "title"), InRow(10, Icon(Currency.Coins.Icon, 64), Heading("+" + LocalNumbers.Show(Bonus.Coins), 50, Palette.DeepAccent, "coins")),
            InRow(10, Icon(Currency.Golden.Icon, 64), Heading("+" + LocalNumbers.Show(Bonus.Golden), 50, Palette.DeepAccent, "golden")),
        };
        row.GetOrAdd<OpacityGroup>().Saturation = Bonus.IsEarned ? 1 : Pale;
        extra.Add(row);
    }

    /// <summary>Who joins here gets it for this challenge too.</summary>
    void TakeNewBonus()
    {
        // Pays once at most: the bonus held must still be unearned, and the next line replaces it
        // with the earned one. After Collect has disabled its button the amounts in flight are
        // settled, so a bonus no longer joins.
        if (IsClosing || !collect.Interactable || Bonus is not { IsEarned: false } || ChallengeBonus.For(Stars) is not { IsEarned: true } earned)
            return;
        Bonus = earned;
        // Zero for the level's own coins and golden, because Complete has paid those already,
        // without the bonus that was not earned then.
        DailyChallengeManager.Pay(0, 0, earned);
        ShowBonus();
    }

    protected override void OnStarted()
    {
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        // Relies on the first children of the row being the stars in order. Three stars start at
        // 0.35, 0.6 and 0.85 and each grows for 0.4; the confetti comes at 0.35 + 3 × 0.25 = 1.1,
        // just before the last is full at 1.25.
        for (var i = 0; i < Stars; i++)
        {
            var star = stars.Children[i];
            star.Scale = Vector2.Zero;
            star.ScaleTo(1, 0.4f).Ease(Ease.OutBackBy(2.4f)).After(FirstStar + i * BetweenStars).Then(() =>
            {
                ParticleEffects.StarBurst.PlayOn(star);
                AudioController.Sounds?.PlayGameSpecificSound("Star", 0);
            });
        }
        if (Stars == DailyChallengeEconomy.MostStars)
            After(FirstStar + Stars * BetweenStars, () => ThrowConfetti(Object));
    }

    static SceneObject Prize(Currency currency, int amount) =>
        new SceneObject(currency.Name) { Active = amount > 0, Content = { Field(), new Row { Spacing = 18, Padding = new(36, 18) }, Icon(currency.Icon, 90), Heading("+" + LocalNumbers.Show(amount), 62, Palette.DeepAccent) } };

    /// <summary>
    /// Both buttons are disabled before anything flies, so neither a second collect nor a retry can
    /// start meanwhile. An earned bonus flies after the level's prizes, with both its currencies
    /// leaving from the bonus row.
    /// </summary>
    void Collect()
    {
        collect.Interactable = false;
        retry?.Interactable = false;
        Fly(coins, Coins, golden, Golden, then: Bonus is { IsEarned: true } bonus ? () => Fly(extra, bonus.Coins, extra, bonus.Golden, GoOn) : GoOn);
    }

    /// <summary>
    /// Only one flight carries the continuation, or it would run twice. With 10 coins and 15 golden
    /// the coins carry it; with 0 coins the golden flight does, which is why that one is started
    /// whatever its amount.
    /// </summary>
    static void Fly(SceneObject coins, int ofCoins, SceneObject golden, int ofGolden, Action then)
    {
        Currency.Golden.Fly(from: golden, amount: ofGolden, then: ofCoins > 0 ? null : then);
        if (ofCoins > 0)
            Currency.Coins.Fly(from: coins, amount: ofCoins, then: then);
    }

    protected internal override void OnBackKey() => GoOn();

    /// <summary>
    /// Reached from the last flight and from the back key, so whichever comes second finds the
    /// popup closing and does nothing.
    /// </summary>
    void GoOn()
    {
        if (IsClosing)
            return;
        Close();
        DailyChallengeManager.Instance?.ShowInLobby();
    }

    void Retry()
    {
        // When Play refuses, for want of coins or a connection, the popup stays open and the
        // reward can still be collected.
        if (DailyChallengeManager.Instance!.Play(Challenge, TrackerPurchasePoints.Game_DailyChallengeRetry_OOC))
            Close();
    }
}
