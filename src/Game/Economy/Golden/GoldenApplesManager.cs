namespace Game;

/// <summary>The one way in which golden currency is earned, whatever the title calls it. Explains it to players who have come some way.</summary>
public sealed class GoldenApplesManager : Feature
{
    const string Introduced = "gaFtuxShown";

    /// <summary>First the player sees the gain fly.</summary>
    const float IntroductionDelay = 1.4f;

    /// <summary>Once for each install.</summary>
    public static bool IsExplained { get => SecretPreferences.GetBool(Introduced); set => SecretPreferences.SetBool(Introduced, value); }

    static bool IsDue => App.Player.level >= App.getGameEcon.goldenTutorialLevel && !IsExplained;

    /// <param name="source">For analytics; without one the award isn't tracked.</param>
    /// <param name="isBoosted">The amount doesn't include what a ticket adds.</param>
    /// <param name="isTracked">Off where the awards are reported together later.</param>
    public static void AwardApple(int amount, string source = "", string subSource = "", bool isBoosted = true, bool isTracked = true, Dictionary<string, object>? details = null)
    {
        if (isBoosted && !GoldenBoost.WaitsForLevelEnd)
            amount += GoldenBoost.On(amount);
        Currency.Golden.Pay(amount, source, subSource);
        if (isTracked && source.Length > 0)
            App.Player.TrackNonCoinReward(source, subSource, "Golden Currency", amount.ToString(), details);
        Features.Tell(feature => feature.OnGoldenEarned(amount));
    }

    public override void OnGoldenEarned(int amount)
    {
        if (IsDue)
            After(IntroductionDelay, Introduce);
    }

    /// <summary>Who is busy hears of it with a later gain.</summary>
    static void Introduce()
    {
        if (!IsDue || Popups.AreShown || Pointer.IsPressed || HintPickerController.IsPickingHint || App.Meta.IsLoadingScene() || AnswerBoard.instance?.getLines.TrueForAll(line => line.isShown) == true)
            return;
        IsExplained = true;
        Popups.Open(new GoldenCurrencyInfoPopup { GivesWay = AnswerBoard.instance != null });
    }
}
