/*
 * Shows the player's multiplier with a worked example and sells the next step. View builds the
 * parts and UpdateUI fills them from GoldenMultiplierManager, so View has to run first. A tap goes
 * to PurchaseMultiplier: success plays effects and refreshes the card, while a refusal shows a
 * message for a few seconds with the button off, then refreshes.
 */
using static Game.Look;

namespace Game;

/// <summary>Where golden currency is invested to earn more of it.</summary>
public sealed class GoldenMultiplierPopup : Popup
{
    const float TooltipSeconds = 4;

    /// <summary>What a good level brings, as an example.</summary>
    const int Example = 20;

    readonly Label multiplierText = Heading(size: 120, color: Palette.DeepAccent, name: "multiplier"), result = Heading(size: 64, name: "result"), times = Heading(size: 64, color: Palette.DeepAccent, name: "times");
    readonly SceneObject tree = AppleTree.View();
    readonly Label notEnoughTooltip = Pill("", 40, 0.86f, "NotEnough");

    PushButton addMultiplierButton = null!;
    Tag cost = null!;
    SceneObject bonusesParent = null!;

    static GoldenMultiplierManager? Manager => GoldenMultiplierManager.Instance;

    protected override SceneObject View()
    {
        addMultiplierButton = Push("AddMultiplier", "", Tone.Action, OnClick_AddMultiplierButton);
        cost = Tag.On(addMultiplierButton);
        notEnoughTooltip.Object.Active = false;
        notEnoughTooltip.Text = string.Format(Localization.Localize("not_enough_x", "Not enough {0}"), App.Meta.GetGoldenCurrencyName());
        return FoldedCard(860,
            [Heading(Localization.Localize("golden_multiplier_upper", "GOLDEN MULTIPLIER"), 70), tree, multiplierText],
            [
                Paragraph(Localization.Localize("golden_multiplier_explanation",
                    "The Golden Apples that you earn with word streaks are multiplied at the end of each level.\n\nSpend some now to earn more from now on!")),
                Sum(), bonusesParent = InColumn(16), CounterView.Of(Currency.Golden), notEnoughTooltip, addMultiplierButton,
            ],
            Closer(Close));
    }

    /// <summary>"20 apples x 1.3 = 26 apples", without a word.</summary>
    SceneObject Sum()
    {
        // Filled once, because the example amount is constant; UpdateUI rewrites only the factor
        // and the result.
        var before = Heading($"{Example}", 64);
        foreach (var label in new[] { before, times, result })
            label.Wraps = false;
        return new SceneObject("sum") { Field(), new Row { Spacing = 16, Padding = new(40, 14), Align = Align.Center }, Icon(GoldenCurrencyName.Icon, 66), before, times, Heading("=", 64), Icon(GoldenCurrencyName.Icon, 66), result };
    }

    protected override void OnCreated() => UpdateUI();

    void UpdateUI()
    {
        if (Manager is not { } manager)
            return;
        // The total includes temporary boosts, but the maximum is judged by the bought multiplier
        // alone. With 1.3 bought and one boost of 2, the total is 1.3 + (2 − 1) = 2.3, and the
        // example shows 46.
        var (isMost, total, econ) = (manager.IsMaxGoldenMultiplier, manager.GetTotalMultipliers(), App.getGameEcon);
        (times.Text, result.Text) = ($"x {total:0.#}", LocalNumbers.Show((int)MathF.Round(Example * total)));
        // One apple to begin with and one per step: (1.3 − 1) / 0.1 gives 3, so 4 apples. Rounding
        // absorbs float error in the division. Show clamps the count to 12 and only ever adds.
        // Titles without a tree show an icon that has no AppleTree, hence the null check.
        tree.Get<AppleTree>()?.Show(1 + (int)MathF.Round((manager.currentMultiplier - econ.gm_defaultMultiplier) / econ.gm_multiplierIncrement));
        multiplierText.Text = $"{manager.GetTotalMultipliers():##.#}X";
        LabelOf(addMultiplierButton.Object).Text = isMost ? Localization.Localize("max_reached_upper", "MAX REACHED") : $"+{App.getGameEcon.gm_multiplierIncrement:0.#}X";
        // Keeps the player from buying past the maximum.
        addMultiplierButton.Interactable = !isMost;
        cost.Show(isMost ? "" : LocalNumbers.Show(manager.GetNextCost()), GoldenCurrencyName.Icon);
        // UpdateUI runs repeatedly, so without this the boosts would be listed again on each
        // refresh.
        bonusesParent.DestroyChildren();
        foreach (var boost in GoldenBoost.All)
            bonusesParent.Add(new SceneObject("bonus") { Field(), new Row { Spacing = 20, Padding = new(36, 16) }, Icon(boost.Icon, 76), Paragraph(string.Format(boost.Text, boost.Multiplier), 40) });
    }

    void OnClick_AddMultiplierButton()
    {
        // The new multiplier is already set and saved when this returns true, so the refresh below
        // shows it.
        if (Manager?.PurchaseMultiplier() == true)
        {
            // Whole tenths make the remainders exact: 5.0 gives 50 and the largest burst, 2.0
            // gives 20 and the middle one, 1.3 gives 13 and the smallest.
            var tenths = (int)MathF.Round(Manager.GetTotalMultipliers() * 10);
            (ParticleEffects.StarBurst with { Burst = tenths % 50 == 0 ? 600 : tenths % 10 == 0 ? 300 : 100 }).PlayOn(multiplierText);
            UpdateUI();
            foreach (var number in new[] { multiplierText, result })
                number.Object.PunchScale(0.3f, 0.5f, vibrato: 4);
            return;
        }
        notEnoughTooltip.Object.Active = true;
        // Off while the message shows, so that a second tap can't start an overlapping timer;
        // UpdateUI decides afterwards whether it comes back on.
        addMultiplierButton.Interactable = false;
        After(TooltipSeconds, () =>
        {
            notEnoughTooltip.Object.Active = false;
            UpdateUI();
        });
    }
}
