/*
 * Lets a paid hint draw a prize, which then waits until the player collects it. OnHint rolls the
 * chance, Draw picks the kind by weight, and the kind alone is stored as a number in Progress;
 * Reward turns it back into something to pay. Chances, weights and amounts come from the settings
 * of the player's bucket, or from the constants here. Whatever changes the stored prize must call
 * CheckBadge afterwards, or the gift on the hint button no longer matches it.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>Every hint that the player pays for may drop a prize. It waits on the hint button; another one takes its place.</summary>
public sealed class HintManiaEventHandler : LiveEvent
{
    /// <summary>
    /// These values are stored in Progress and cast back, so a new order would turn a waiting prize
    /// into another one.
    /// </summary>
    enum Prize { None, Coins, Golden, Slots, Wheel }

    const string Waiting = "prize";
    const int UsualChance = 4, UsualCoins = 50, UsualGolden = 250;

    /// <summary>
    /// Key names the prize in both the weights and the amounts of the settings. The weights here
    /// add up to 100 and are used only when Tables is null: coins then come up 35 times in 100.
    /// </summary>
    static readonly (Prize Prize, string Key, int Weight)[] prizes =
        [(Prize.Coins, "coins", 35), (Prize.Golden, "golden", 35), (Prize.Slots, "bonus_spin", 15), (Prize.Wheel, "bonus_wheel", 15)];

    HintPrizeBadge? badge;

    public override string Type => "HintMania";
    protected override string AccessName => "hintmania";
    public override string Icon => "bulb";
    public override SKColor Color => Palette.Hex("#F2B632");
    public override string Title => Localization.Localize("hint_mania_upper", "HINT MANIA");
    protected override string RewardSource => "HintMania";

    public override int Done => 0;
    public override int Goal => 0;

    /// <summary>Players are divided into groups with settings of their own.</summary>
    JsonDictionary Terms => Economy.getJsonDictionary("android")?.getJsonDictionary(App.Player.playerBucket.ToLowerInvariant()) ?? new();

    int Chance => Terms.getInt("reward_chance", UsualChance);

    /// <summary>Null unless each prize that can be drawn has an amount.</summary>
    (JsonDictionary Weights, JsonDictionary Amounts)? Tables =>
        Terms.getJsonDictionary("reward_probabilities") is { } weights && Terms.getJsonDictionary("reward_quantities") is { } amounts
        && prizes.All(one => !weights.Contains(one.Key) || weights.getInt(one.Key, -1) >= 0 && amounts.getInt(one.Key, 0) > 0) ? (weights, amounts) : null;

    /// <summary>
    /// The amount is looked up on each call, not stored with the prize, so new settings also change
    /// what a waiting prize is worth.
    /// </summary>
    public override EventReward? Reward => (Prize)Progress[Waiting] switch
    {
        Prize.Coins => new(Coins: Tables?.Amounts.getInt("coins", UsualCoins) ?? UsualCoins),
        Prize.Golden => new(Golden: Tables?.Amounts.getInt("golden", UsualGolden) ?? UsualGolden),
        Prize.Slots => new(Game: BonusGame.Slots),
        Prize.Wheel => new(Game: BonusGame.Wheel),
        _ => null,
    };

    public override string Note => string.Format(Localization.Localize("hm_events", "Every Hint has a {0}% chance of granting a reward!"), Chance);
    public override string Explanation =>
        string.Format(Localization.Localize("hm_events_popup", "Every Hint has a {0}% chance of granting a reward.  Use more Hints to win more prizes!"), Chance);
    public override string WonText => Localization.Localize("hint_mania_won", "Your Hint has found a reward!");

    public override void AddTo(LevelScreen screen) => CheckBadge();
    protected override void OnRunUpdated() => CheckBadge();

    void CheckBadge()
    {
        // The badge is made only when there is a prize to show and a hint button to hang it on.
        // Once its object is gone, the next check makes another on the current button.
        if (!badge.Exists() && IsReady && HintButton.instance is { } hint)
            badge = HintPrizeBadge.On(hint.Object, () => Open());
        badge.OrNone()?.CheckShowButton(IsOn && IsReady);
    }

    public override void OnHint(HintUse hint)
    {
        // Draw comes last, so nothing is drawn for free hints or failed rolls. A draw of None ends
        // here too and leaves a waiting prize untouched.
        if (hint.IsFree || !IsRunning || Random.Shared.Next(100) > Chance || Draw() is not (not Prize.None and var prize))
            return;
        Progress[Waiting] = (int)prize;
        PlaySound();
        Succeed();
        CheckBadge();
    }

    Prize Draw()
    {
        var (weights, set) = (Tables?.Weights, new RandomSet(replacement: true));
        // With weights from the settings, a prize they don't name gets 0, not its usual weight, so
        // the two tables are never mixed.
        foreach (var (prize, key, weight) in prizes)
            set.add((int)prize, weights == null ? weight : weights.getInt(key, 0));
        return (Prize)set.roll();
    }

    protected override void OnCollected()
    {
        Progress[Waiting] = (int)Prize.None;
        CheckBadge();
    }

    public override void Win()
    {
        // Draws without a hint and without rolling the chance; the result replaces a prize that
        // waits.
        Progress[Waiting] = (int)Draw();
        CheckBadge();
    }
}
