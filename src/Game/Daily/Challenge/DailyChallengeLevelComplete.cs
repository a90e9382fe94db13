using static Game.Look;

namespace Game;

/// <summary>How a daily challenge went. Its reward is paid already; fewer than three stars may be tried again.</summary>
public sealed class DailyChallengeLevelComplete : Popup
{
    const float Width = 900, StarSize = 190, FirstStar = 0.35f, BetweenStars = 0.25f;

    public required DailyChallenge Challenge;
    public required int Stars, Coins, Golden;

    SceneObject stars = null!, coins = null!, golden = null!;
    PushButton collect = null!;
    PushButton? retry;

    public static DailyChallengeLevelComplete Example() => new() { Challenge = DailyChallenge.Now, Stars = 2, Coins = 10, Golden = 15 };

    protected override SceneObject View()
    {
        var isPerfect = Stars == DailyChallengeEconomy.MostStars;
        stars = DailyChallengeStars.Row(Stars, StarSize, 16);
        coins = Prize(Currency.Coins, Coins);
        golden = Prize(Currency.Golden, Golden);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect);
        if (!isPerfect && DailyChallengeManager.Instance is { } manager && Challenge.Day.Month == DailyChallenge.Today.Month)
            retry = Push("Retry", $"{Localization.Localize("retry_upper", "RETRY")}  {manager.PriceOf(Challenge):0}", Tone.Action, Retry, icon: "coin");
        return Card(Width,
            Shining(Challenge.Icon, 230),
            Heading(Challenge.Title, 70, name: "title"),
            stars,
            isPerfect ? null : Paragraph(Challenge.IsMorning
                ? Localization.Localize("daily_challenge_morning_description", "Collect more Suns to earn 3 Stars!")
                : Localization.Localize("daily_challenge_evening_description", "Collect more Moons to earn 3 Stars!")),
            InRow(40, coins, golden),
            retry,
            collect);
    }

    protected override void OnStarted()
    {
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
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
            After(FirstStar + Stars * BetweenStars, () => ParticleEffects.Confetti.PlayOn(Object, new(0, -Screen.Points.Y / 2)));
    }

    static SceneObject Prize(Currency currency, int amount) =>
        new SceneObject(currency.Name) { Active = amount > 0, Content = { Field(), new Row { Spacing = 18, Padding = new(36, 18) }, Icon(currency.Icon, 90), Heading($"+{amount}", 62, Palette.DeepOrange) } };

    void Collect()
    {
        collect.Interactable = false;
        retry?.Interactable = false;
        if (Golden > 0)
            Currency.Golden.Fly(from: golden, amount: Golden, then: Coins > 0 ? null : GoOn);
        if (Coins > 0)
            Currency.Coins.Fly(from: coins, amount: Coins, then: GoOn);
        else if (Golden == 0)
            GoOn();
    }

    protected internal override void OnBackKey() => GoOn();

    void GoOn()
    {
        if (IsClosing)
            return;
        Close();
        DailyChallengeManager.Instance?.ShowInLobby();
    }

    void Retry()
    {
        if (DailyChallengeManager.Instance!.Play(Challenge, TrackerPurchasePoints.Game_DailyChallengeRetry_OOC))
            Close();
    }
}
