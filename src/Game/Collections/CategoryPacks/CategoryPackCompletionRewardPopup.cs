/*
 * Shows the reward for completed packs and lets the player collect it. The manager has paid the
 * currencies before, so OnCreated holds their amounts back and Collect only plays their flight
 * from the prize row to the counters. For a bonus game there is nothing to fly: Collect starts the
 * game and closes the popup.
 */
using static Game.Look;

namespace Game;

/// <summary>What so many completed packs have earned. Coins and golden currency are the player's already; a bonus game is played now.</summary>
public sealed class CategoryPackCompletionRewardPopup : Popup
{
    public required CategoryCompletionReward Reward;
    public required int Packs;

    SceneObject prizes = null!;

    /// <summary>
    /// Entry 2 has both coins and golden currency, so the example shows two prizes side by side.
    /// </summary>
    public static CategoryPackCompletionRewardPopup Example() => new() { Reward = CategoryCompletionReward.All[2], Packs = 3 };

    protected override SceneObject View()
    {
        prizes = InRow(50,
            Prize("coin", Reward.Coins), Prize(Currency.Golden.Icon, Reward.Golden),
            Reward.BonusGame == BonusGame.None ? null : Icon(Reward.BonusGame == BonusGame.Wheel ? "wheel" : "slot-machine", 240));
        return Card(860,
            Heading(Localization.Localize("congratulations_upper_ex", "CONGRATULATIONS!"), 80),
            Paragraph(string.Format(Localization.Localize("cleared_x_categories", "You've cleared {0} Categories!"), Packs)),
            prizes,
            Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect));
    }

    protected override void OnCreated()
    {
        Currency.Coins.HoldBack(Reward.Coins, until: this);
        Currency.Golden.HoldBack(Reward.Golden, until: this);
    }

    /// <summary>
    /// An amount of 0 gives null instead of a field reading +0, so a reward of 250 coins shows no
    /// golden prize.
    /// </summary>
    static SceneObject? Prize(string icon, int amount) => amount == 0 ? null
        : new SceneObject(icon) { Field(), new Row { Spacing = 18, Padding = new(40, 22) }, Icon(icon, 100), Heading("+" + LocalNumbers.Show(amount), 70, Palette.DeepAccent) };

    void Collect()
    {
        // With both currencies only the coin flight closes the popup, so that Close runs once: for
        // 150 coins and 50 golden the golden flight gets null and the coins get Close.
        if (Reward.Golden > 0)
            Currency.Golden.Fly(from: prizes, amount: Reward.Golden, then: Reward.Coins > 0 ? null : Close);
        if (Reward.Coins > 0)
            Currency.Coins.Fly(from: prizes, amount: Reward.Coins, then: Close);
        // Without a bonus game the flights above do the closing; going on would close the popup
        // while they still run.
        if (Reward.BonusGame == BonusGame.None)
            return;
        Features.Any(feature => feature.Play(Reward.BonusGame, "Category Pack Complete"));
        Close();
    }
}
