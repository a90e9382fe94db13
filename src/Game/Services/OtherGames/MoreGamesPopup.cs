/*
 * Lists the other games and, below them, the day's bonus, or a countdown to the next. View builds
 * the frame once; Refresh empties and refills the rows and the bonus area whenever the installed
 * games may have changed or the countdown ends. Collect takes the coins from MoreGamesManager,
 * lets them fly and then closes the popup.
 */
using static Game.Look;

namespace Game;

/// <summary>The maker's other games, and the coins of the day for those that the player has.</summary>
public sealed class MoreGamesPopup : Popup
{
    const float Width = 940, Gap = 22;
    const int MostRowsSeen = 5;

    readonly SceneObject rows = new("rows") { new Column { Spacing = Gap } }, bonus = new("bonus") { new Column { Spacing = 26 } };
    /// <summary>
    /// Null until View has run, which Refresh takes as a sign that there is nothing to fill yet.
    /// </summary>
    PushButton? close;
    bool isPaying;

    static MoreGamesManager? Rules => MoreGamesManager.Instance;
    /// <summary>
    /// False also when there is no manager, so the uses of Rules! behind it are sound.
    /// </summary>
    static bool HasBonus => Rules is { CanCollect: true, TotalBonus: > 0 };

    protected override SceneObject View()
    {
        var list = rows;
        if (InstalledAppsPlugin.PackagesToCheck.Count > MostRowsSeen)
        {
            list = new SceneObject("scroll") { new ScrollView(), rows };
            // Five and a half rows, 5.5 × (170 + 22) = 1056, so the cut row shows that the list
            // goes on.
            list.Size = new(Width - 2 * CardPadding, (MostRowsSeen + 0.5f) * (MoreGamesItem.Height + Gap));
        }
        close = Closer(Close);
        return Card(Width,
            Heading(Localization.Localize("more_games_upper", "More Games").ToUpperInvariant()),
            Paragraph(string.Format(Localization.Localize("more_games_explanation", "Earn {0} coins every day for each game installed"), LocalNumbers.Show(Rules?.AmountPerInstall ?? 0))),
            list,
            bonus,
            close);
    }

    protected override void OnCreated() => Refresh();

    /// <summary>Shows which games the player has by now.</summary>
    internal void Refresh()
    {
        // While coins fly, a rebuild would destroy the pile they start from.
        if (isPaying || close == null)
            return;
        rows.DestroyChildren();
        bonus.DestroyChildren();
        foreach (var game in InstalledAppsPlugin.PackagesToCheck)
            rows.Add(MoreGamesItem.View(game, Width - 2 * CardPadding));
        if (HasBonus)
        {
            bonus.Add(InRow(20, Icon("coins-pile", 110), Heading("+" + LocalNumbers.Show(Rules!.TotalBonus), 84, Palette.DeepAccent, "amount")));
            bonus.Add(Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect));
        }
        else if (Rules is { CanCollect: false } rules)
        {
            bonus.Add(Paragraph(Localization.Localize("next_bonus_in", "Your next bonus comes in")));
            bonus.Add(Countdown.View(() => rules.NextCollectTime, Refresh, 60, Countdown.Clock));
        }
        // Stays empty, and so hidden, if the player could collect but has none of the games.
        bonus.Active = bonus.Children.Any();
        // Hidden while coins wait, so that collecting is the way out; OnBackKey keeps the same
        // rule.
        close.Object.Active = !HasBonus;
    }

    /// <summary>The coins of the day aren't to be left behind.</summary>
    protected internal override void OnBackKey()
    {
        if (!HasBonus)
            Close();
    }

    void Collect()
    {
        if (isPaying)
            return;
        // Set before the payment, so that neither a second tap nor a refresh gets in between.
        isPaying = true;
        var paid = Rules!.Collect();
        Currency.Coins.HoldBack(paid, until: this);
        Currency.Coins.Fly(bonus.Find("row/coins-pile") ?? bonus, paid, Close);
    }
}
