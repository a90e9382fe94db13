/*
 * Turns the service's list of prizes into a table for one kind of card. Each prize has a value, a
 * multiple of the card's price, and a frequency, its weight among all. View scales the values by
 * the price and the weights to a thousand cards, and works out the average return. Without a list
 * it shows a notice instead of the table.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>How often a card wins what: the service's own numbers, for each kind of card.</summary>
public sealed class RubblonOddsPopup : Popup
{
    const float Width = 900, RowWidth = 700, RowHeight = 66;

    /// <summary>
    /// Left unset, it is the enum's zero value, the kind with the lowest price.
    /// </summary>
    public RubblonGameType Type { get; init; }

    protected override SceneObject View()
    {
        var (odds, price) = (SweepstakesController.Instance.Odds, RubblonGameController.RubblonCardCost(Type));
        // At least 1, because the average below is divided by it even when the list is empty.
        var all = Math.Max(1, odds.Sum(prize => prize.Frequency));
        var table = InColumn(10);
        // The highest prize comes first and the blank last. A value of 5 on a card for 200 cents
        // is shown as 10 dollars.
        foreach (var prize in odds.OrderByDescending(prize => prize.Value))
            table.Add(Row(prize.Value == 0 ? Localization.Localize("rvk_blank", "Nothing") : RubblonCurrencyDisplay.Dollars(prize.Value * price / 100), Share(prize.Frequency, all)));
        // The mean of the values by weight, as a part of the price: a value of 2 with 40 of 100
        // gives 0.8, shown as 80 %.
        var back = odds.Sum(prize => prize.Value * prize.Frequency) / all;
        return Card(Width,
            Heading(Localization.Localize("rvk_odds_upper", "THE ODDS")),
            Paragraph(string.Format(Localization.Localize("rvk_odds_of_card", "Of 1,000 cards for {0} there win:"), RubblonCurrencyDisplay.Dollars(price / 100m))),
            odds.Count > 0 ? table : Paragraph(Localization.Localize("rvk_no_odds", "The prize service tells them as soon as it can be reached.")),
            odds.Count > 0 ? Paragraph(string.Format(Localization.Localize("rvk_odds_back", "On average a card pays back {0} % of its price. What it wins is drawn before you scratch: neither how nor when you do it changes anything."), decimal.Round(back * 100)), 38) : null,
            Paragraph(Localization.Localize("rvk_all_play_money", "All of it is play money. No purchase brings better odds."), 38),
            Closer(Close));
    }

    /// <summary>
    /// A weight of 25 among 200 gives 125 of 1,000 cards. Rounded to whole cards, a very rare prize
    /// can show as 0: 1 among 3,000 does.
    /// </summary>
    static string Share(int frequency, int all) => LocalNumbers.Show(decimal.Round(1000m * frequency / all));

    static SceneObject Row(string prize, string cards)
    {
        var (left, right) = (Heading(prize, 50, name: "prize"), Paragraph(cards, 50, Palette.Ink, "cards"));
        (left.Align, right.Align) = (Align.Left, Align.Right);
        // The two halves of 700 meet at 350, with 30 left free at the outer edges, so prizes and
        // counts line up from row to row.
        var row = new SceneObject("row") { left.Object.Fill(30, 0, RowWidth / 2), right.Object.Fill(RowWidth / 2, 0, 30) };
        row.Size = new(RowWidth, RowHeight);
        return row;
    }
}
