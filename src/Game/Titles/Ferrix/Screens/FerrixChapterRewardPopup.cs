/*
 * Lets the player pick one of three cushions and pays the coins below it. View builds the cushions
 * and a button that is hidden and dead; OpenReward does the rest once: it pays, saves, shows the
 * amount and wakes the button. Until then the back key does nothing either, so the popup isn't
 * left without a pick.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>A finished chapter brings coins, hidden below one of three cushions. Who has few gets more.</summary>
public sealed class FerrixChapterRewardPopup : Popup
{
    const float CushionSize = 230;

    /// <summary>
    /// Borders between the rows of ChapterRewardCoins, which needs five. The first border belongs
    /// to the row above it, the others to the row below: 59 coins give row 0, 60 and 120 give row
    /// 1, 121 gives row 2 and 481 gives row 4.
    /// </summary>
    static readonly decimal[] richerFrom = [60, 120, 240, 480];

    readonly List<SceneObject> cushions = [];
    Label labelCallToAction = null!;
    SceneObject buttonClose = null!;
    bool isPicked;

    protected override SceneObject View()
    {
        labelCallToAction = Paragraph(Localization.Localize("pick_a_cushion", "Pick a cushion! What is below it is yours."), 50);
        var row = InRow(18);
        for (var i = 1; i <= 3; i++)
            row.Add(CushionWith(i));
        buttonClose = Push("CollectReward", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close).Object;
        buttonClose.GetOrAdd<OpacityGroup>().Alpha = 0;
        buttonClose.Get<PushButton>()!.Interactable = false;
        return Card(900, Heading(Localization.Localize("chapter_complete_upper", "CHAPTER COMPLETE!"), 88), labelCallToAction, row, buttonClose);
    }

    SceneObject CushionWith(int number)
    {
        var view = new SceneObject($"Reward{number}") { Pictures.Image("cushion"), new PushButton { Clicked = () => OpenReward(number) }, new TouchArea(), Icon("question-mark", 100) };
        // Keeps the proportion of 230 to 212, also when CushionSize changes.
        view.Size = new(CushionSize, CushionSize * 212 / 230);
        cushions.Add(view);
        return view;
    }

    /// <summary>The way on opens with the pick.</summary>
    protected internal override void OnBackKey()
    {
        if (isPicked)
            Close();
    }

    void OpenReward(int number)
    {
        // A second tap must not pay again.
        if (isPicked)
            return;
        isPicked = true;
        FerrixPlayer.Instance!.isGiftOpen = false;
        // The balance is read before the payment, which could otherwise lift the player into
        // another row.
        var row = FerrixGameEcon.Instance.ChapterRewardCoins[RowFor(Currency.Coins.Balance)];
        // Cushions count from 1, the row from 0. If a row has fewer than three amounts, the last
        // one serves the remaining cushions; an empty row would throw.
        var reward = row[Math.Clamp(number - 1, 0, row.Count - 1)];
        Currency.Coins.Pay(reward, "Chapter Complete Reward");
        // The gift is kept as taken in the frame that pays it.
        App.Player.SaveState();
        // Holds because View adds the cushions in the order of their numbers.
        var picked = cushions[number - 1];
        foreach (var cushion in cushions)
        {
            cushion.Get<PushButton>()!.Clicked = null;
            if (cushion != picked)
                cushion.FadeTo(0.45f, 0.3f);
        }
        picked.Find("question-mark")?.Destroy();
        picked.Get<Image>()!.Sprite = Resources.Sprite(Pictures.Path("cushion-chosen"));
        var amount = Caption($"+{LocalNumbers.Show(reward)}", 88, "Amount");
        (amount.Color, amount.Wraps) = (SkiaSharp.SKColors.White, false);
        picked.Add(amount.Object);
        picked.PunchScale(0.2f, 0.5f, vibrato: 5);
        Currency.Coins.Fly(picked, reward);
        labelCallToAction.Text = "";
        buttonClose.Get<PushButton>()!.Interactable = true;
        buttonClose.FadeTo(1, 0.3f);
    }

    /// <summary>By what the player has: up to 60 coins count as little, above 480 as much.</summary>
    internal static int RowFor(decimal coins) => coins < richerFrom[0] ? 0 : 1 + richerFrom.Skip(1).Count(border => coins > border);
}
