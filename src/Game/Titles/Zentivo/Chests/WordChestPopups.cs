/*
 * Two popups about the word chest that lead to each other. The first reads the chest's kind and
 * counts from ZentivoWordChestManager when its view is built, and its button opens the second,
 * which lists the possible rewards from a fixed table. Neither changes the chest or gives anything
 * to the player.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>How full the word chest is.</summary>
public sealed class ZentivoWordChestProgressPopup : Popup
{
    protected override SceneObject View()
    {
        var (chest, econ) = (ZentivoWordChestManager.Instance!, ZentivoGameEcon.Instance);
        // While there is no chest yet it is shown as Bronze, which also gives the reward amount
        // below a real kind to look up.
        var (type, words) = (chest.CurrentWordChestType is ZentivoWordChestType.None ? ZentivoWordChestType.Bronze : chest.CurrentWordChestType, chest.WordsLeft);
        var progress = Meter.View("progress", 600);
        // A chest that requires no words would give a total of 0, so the meter gets at least 1.
        progress.Show(chest.CurrentWordsCompleted, Math.Max(1, chest.CurrentWordsRequired));
        // The number is put in after the translation, so each language can place it. Only exactly
        // 1 takes the singular: 3 gives "Make 3 More Words to open!", and 0 is plural too.
        return Card(820, Icon(type.Icon(), 260),
            Heading(string.Format(Localization.Localize("znv_#_chest", "{0} CHEST"), type.ToString().ToUpperInvariant()), 74),
            progress,
            Paragraph(string.Format(Localization.Localize(words == 1 ? "znv_make_#_word" : "znv_make_#_words", words == 1 ? "Make {0} More Word to open!" : "Make {0} More Words to open!"), words)),
            Push("Rewards", string.Format(Localization.Localize("znv_contains_#", "Contains {0} Rewards!"), econ.WordChestRewardAmount[type]), Tone.Quiet, ShowRewards, 620, 120),
            Closer(Close));
    }

    /// <summary>
    /// The way back is a function, so a new progress popup is built from the counts of that moment.
    /// </summary>
    void ShowRewards() => LeadTo(new ZentivoWordChestRewardsPopup(), () => new ZentivoWordChestProgressPopup());
}

/// <summary>What may be in a chest.</summary>
public sealed class ZentivoWordChestRewardsPopup : Popup
{
    /// <summary>
    /// Listed in the order of the rows on the card. Only keys and fallback texts are kept here, and
    /// View translates them at each opening, so a change of language is followed.
    /// </summary>
    static readonly (ZentivoRewardType Type, string Key, string Text)[] rewards =
    [
        (ZentivoRewardType.Acorn, "znv_reward_acorns", "Acorns for this level"), (ZentivoRewardType.Coin, "znv_reward_coins", "Coins"),
        (ZentivoRewardType.Shield, "znv_reward_shield", "A shield for your forest"), (ZentivoRewardType.Raid, "znv_reward_raid", "A dig in another forest"),
        (ZentivoRewardType.Attack, "znv_reward_attack", "An axe for another forest"),
    ];

    protected override SceneObject View() => Card(820,
        Heading(Localization.Localize("znv_chest_rewards_upper", "CHEST REWARDS"), 74),
        InColumn(20, [.. rewards.Select(reward => Row(reward.Type, Localization.Localize(reward.Key, reward.Text)))]),
        Ok(Close));

    static SceneObject Row(ZentivoRewardType type, string text)
    {
        var label = Paragraph(text, 46, Palette.Ink);
        label.Align = Align.Left;
        // The text begins at 160 to stay clear of the icon, which is placed at 80 and is 92 wide.
        var row = new SceneObject("reward") { Field(), Icon(type.Icon(), 92).Object.At(80, 0, Anchors.Left), label.Object.Fill(160, 0, 20) };
        // The 820 is the card's width in View. Change both together, or the rows no longer fit
        // between the paddings.
        row.Size = new(820 - 2 * CardPadding, 120);
        return row;
    }
}
