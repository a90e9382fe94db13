/*
 * Chooses between two displays of golden currency. Without the multiplier, the bonuses of
 * difficulty and pets appear at once; with it, the balance counts up after a delay.
 */
namespace Game;

/// <summary>What the level earned in golden currency: by the multiplier, which counts it in, or by its difficulty and the pets.</summary>
public partial class LevelCompletePopup
{
    const float BonusDelay = 2;

    public LevelCompleteGoldenApplesUI? goldenApplesGroup;
    public GoldenCurrencyCollectAnimationInstantiator? appleCollector;
    public SceneObject? group_goldenApplesDisplay, goldenMultiplierGroup;
    public Label? goldenMultiplierBonusApples;

    public GoldenCurrencyCollectAnimationInstantiator? AppleCollector => appleCollector;

    void ShowGoldenCurrency()
    {
        if (!GoldenMultiplierManager.IsAvailable)
        {
            goldenApplesGroup?.Show();
            return;
        }
        appleCollector?.SetEnabledByDefault(false);
        group_goldenApplesDisplay?.Active = true;
        After(BonusDelay, ShowMultiplierBonus);
    }

    void ShowMultiplierBonus()
    {
        // The balance includes the bonus already, so the count starts below it: a balance of 120
        // with a bonus of 20 runs from 100 to 120. Without a manager the bonus is 0.
        var (balance, bonus) = (App.Player.stars, GoldenMultiplierManager.Instance?.GetCurrentLevelCompleteBonus ?? 0);
        goldenMultiplierBonusApples?.Text = $"+{bonus}";
        goldenMultiplierGroup?.Active = true;
        appleCollector?.Play(balance - bonus, balance);
    }
}
