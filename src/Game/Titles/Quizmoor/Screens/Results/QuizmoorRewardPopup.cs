/*
 * Presents the chapter reward and lets its coins fly. ChapterReward.Pay has paid them before, so
 * opening the popup only holds them back from the counter. A video pays the same amount once more,
 * and held sums up what has still to fly when CollectReward is called.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The chapter's coins, which are paid already. A video doubles them.</summary>
public sealed class QuizmoorRewardPopup : QuizPopup
{
    const float Width = 880;
    const int reward = QuizmoorEcon.chapterReward;

    readonly Label amount = Heading(LocalNumbers.Show(reward), 130, name: "amount");
    readonly SceneObject buttons = InColumn(28);
    int held = reward;

    protected override SceneObject View()
    {
        Currency.Coins.HoldBack(reward, this);
        ShowButtons(QuizmoorEcon.Current.doubleChapterRewardEnabled && Features.Any(feature => feature.HasVideo));
        return Card(Width, Shining("gift", 250), Heading(Localization.Localize("chapter_complete_upper", "CHAPTER COMPLETE!"), 76), InRow(20, Icon("coin", 130), amount), buttons);
    }

    void ShowButtons(bool canDouble)
    {
        foreach (var button in buttons.Children.ToArray())
            button.Destroy();
        if (canDouble)
            buttons.Add(Push("DoubleCoins", Localization.Localize("double_coins_upper", "DOUBLE COINS"), Tone.Action, Double, 620, icon: "video"));
        buttons.Add(canDouble ? Push("NoThanks", Localization.Localize("no_thanks_upper", "NO, THANKS"), Tone.Quiet, CollectReward, 620) : Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, CollectReward, 620));
    }

    void Double()
    {
        // The offer goes before the video starts, so it can't be taken twice, and the plain
        // collect button stays if no reward comes.
        ShowButtons(canDouble: false);
        Features.Tell(feature => feature.ShowVideo(nameof(AdPlacementTag.rewarded_ads_chapter_complete), () =>
        {
            Currency.Coins.Pay(reward, "QuizmoorChapterComplete", details: new() { ["Chapter Complete Bonus"] = reward, ["Base Award"] = reward });
            Currency.Coins.HoldBack(reward, this);
            held += reward;
            amount.Text = LocalNumbers.Show(held);
            amount.Object.PunchScale(0.2f, 0.5f, vibrato: 1);
        }));
    }

    void CollectReward()
    {
        // Zero means that the coins are flying already; a second tap ends here.
        if (held == 0)
            return;
        var paid = held;
        held = 0;
        Currency.Coins.Fly(from: amount, amount: paid, then: Close);
    }
}
