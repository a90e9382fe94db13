namespace Game;

/// <summary>What the word streaks of this level have earned so far.</summary>
public sealed class GoldenWordStreakStatView : GoldenApplesStatView
{
    [Template("Prefabs/StatViews/StatView_WordStreak")]
    static SceneObject View(GoldenWordStreakStatView counter) => CounterView.Of(counter, GoldenCurrencyName.Icon);

    public override decimal GetCountUpBalance() => WordStreak.ApplesFromStreak;
    protected override string GetBalanceUpdateNotificationName() => nameof(OnWordStreakUpdated);

    void OnWordStreakUpdated() => UpdateBalance(instantly: false);
}
