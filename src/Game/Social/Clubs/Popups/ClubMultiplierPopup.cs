/*
 * Sells steps that raise the multiplier of the club's points. View pairs each step with a button,
 * Refresh prices the buttons by the present multiplier, and Buy checks the balance and sends the
 * purchase. While isWaiting is set the buttons are off and the large number stands still, until
 * the answer releases both.
 */
using static Game.Look;

namespace Game;

/// <summary>Coins raise the multiplier of the club's points. The higher it stands, the dearer the next step.</summary>
public sealed class ClubMultiplierPopup : ClubPopup
{
    const int Options = 4;

    readonly Label current = Heading(size: 150, color: Palette.DeepAccent, name: "current");
    readonly List<(PushButton Button, decimal Step)> options = [];
    bool isWaiting;

    /// <summary>
    /// Counts as 1 while no club is known, so that prices and the label have a number to work with.
    /// </summary>
    static decimal Multiplier => Data.MyGuild?.LeaguePointsMultiplier ?? 1;

    protected override bool NeedsClub => true;

    protected override SceneObject View()
    {
        // The buttons start without text, because their prices depend on the multiplier and are
        // filled in by Refresh.
        foreach (var (index, step) in LeaguesEconomy.MultiplierOptions.Take(Options).Index())
            options.Add((Push($"Multiplier{index + 1}", "", Tone.Action, () => Buy(index, step), 360, 140, "coin"), step));
        current.Text = Show(Multiplier);
        return Card(920,
            Heading(Localization.Localize("points_multiplier_upper", "POINTS MULTIPLIER"), 66),
            current,
            Paragraph(Localization.Localize("multiplier_explanation", "All points of your club count so many times until the season ends.")),
            InColumn(22, [.. options.Select(option => InRow(26, Fixed(Heading($"+{option.Step:0.##}", 64)), option.Button))]),
            CounterView.Of(Currency.Coins, () => GameStoreManager.ShowStore(StoreCategory.Coins, point: TrackerPurchasePoints.Leagues_Multiplier_Store_Button)),
            Closer(Close));
    }

    protected override void Refresh()
    {
        foreach (var (button, step) in options)
        {
            LabelOf(button.Object).Text = LocalNumbers.Show(LeaguesEconomy.CalculateMultiplierCost(step, Multiplier));
            button.Interactable = !isWaiting && LeaguesEconomy.CanRaise(Multiplier, step);
        }
        // While a purchase is under way the old number stays, even if the club's data has already
        // moved on.
        if (!isWaiting)
            current.Text = Show(Multiplier);
    }

    void Buy(int index, decimal step)
    {
        // Worked out again at the tap, not read from the button, so it fits the multiplier of this
        // moment.
        var cost = LeaguesEconomy.CalculateMultiplierCost(step, Multiplier);
        if (cost > Currency.Coins.Balance)
        {
            // The index is added to the point of the first option: the third button, index 2,
            // reports the point two further on. These points must therefore follow each other in
            // the order of the buttons.
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Leagues_Multiplier_Option_1_OOC + index));
            return;
        }
        isWaiting = true;
        Refresh();
        Data.ContributeMultiplier(index + 1, step, cost, isDone =>
        {
            // Released before the check below, so that a failed purchase frees the buttons as
            // well.
            isWaiting = false;
            if (!isDone || !Object.Exists())
                return;
            var burst = new Particles(ParticleEffects.StarBurst) { PlaysByItself = true };
            current.Object.Add(new SceneObject("burst") { burst }.Fill());
            current.Object.PunchScale(0.3f, 0.45f);
        });
    }

    /// <summary>
    /// At most two decimals, without trailing zeros: 1.50 becomes x1.5 and 2.00 becomes x2.
    /// </summary>
    static string Show(decimal multiplier) => $"x{multiplier:0.##}";

    /// <summary>
    /// One width for all steps, so that the buttons beside them stand in line.
    /// </summary>
    static SceneObject Fixed(Label label)
    {
        label.Object.Width = 190;
        return label.Object;
    }
}
