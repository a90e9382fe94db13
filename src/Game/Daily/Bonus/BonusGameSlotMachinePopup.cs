/*
 * Draws a prize, pays it at once and then turns three reels to show it. One button serves twice:
 * Press spins while won is null, and once Stop has set won, it sends the prize flying and closes
 * the popup. The positions given to the reels in Spin are indexes into the symbol lists made in
 * View, so the two must be changed together.
 */
using static Game.Look;

namespace Game;

/// <summary>Three reels: two for the amount, one for its kind. The prize is paid as they start, and they come to rest on it.</summary>
public sealed class BonusGameSlotMachinePopup : Popup
{
    const float Width = 980;
    const int DoubleZero = 10, Bulbs = 12;
    static readonly Vector2 reelSize = new(244, 300);

    /// <summary>What gave the player the game.</summary>
    public required string Source;

    /// <summary>Runs as the prize is paid.</summary>
    public Action? Paid;

    readonly SlotMachineReel first = new(), second = new(), kind = new();
    /// <summary>
    /// The order gives both the icons on the third reel and the index it stops at. Potions are
    /// offered only if some feature has pets.
    /// </summary>
    readonly Currency[] kinds = Features.Any(feature => feature.HasPets) ? [Currency.Golden, Currency.Coins, Currency.PetPotions] : [Currency.Golden, Currency.Coins];
    PushButton button = null!;
    SceneObject reels = null!;
    Prize? won;

    public override bool HearsBackKey => false;

    public static BonusGameSlotMachinePopup Example() => new() { Source = "Example" };

    protected override SceneObject View()
    {
        var digits = Enumerable.Range(0, 10).Select(digit => digit.ToString()).ToArray();
        // The first reel starts at 1, so its index is the digit less one. The second holds 0 to 9
        // at their own indexes and "00" at index 10, which is DoubleZero.
        reels = InRow(22,
            SlotMachineReel.View(first, reelSize, digits[1..].Select(SlotMachineReel.Symbol)),
            SlotMachineReel.View(second, reelSize, digits.Append("00").Select(SlotMachineReel.Symbol)),
            SlotMachineReel.View(kind, reelSize, kinds.Select(currency => Icon(currency.Icon, 190).Object)));
        return Card(Width,
            Heading(Localization.Localize("bonus_spin_upper", "BONUS SPIN"), 92),
            Machine(),
            (button = Push("Spin", Localization.Localize("spin_upper", "SPIN"), Tone.Action, Press)));
    }

    /// <summary>The reels in their red case, below a row of bulbs that light up in turn.</summary>
    SceneObject Machine()
    {
        var bulbs = InRow(30, [.. Enumerable.Range(0, Bulbs).Select(index => (SceneObject?)FairBulb.View(index))]);
        return new SceneObject("machine")
        {
            new Shape { Fill = Palette.Hex("#D2405A"), Radius = 64, Outline = new(10, Palette.Gold), Lip = new(20, Palette.Hex("#8E2440")), Gloss = 0.2f, Shadow = Shade(14) },
            new Column { Spacing = 26, Padding = new(36, 34, 36, 58) },
            bulbs,
            reels,
        };
    }

    void Press()
    {
        // Disabled on either press, so a prize can't be drawn or collected twice; Stop enables it
        // again for collecting.
        button.Interactable = false;
        if (won is { } prize)
            prize.Currency.Fly(from: reels, amount: prize.Amount, then: Close);
        else
            Spin();
    }

    void Spin()
    {
        var prize = SlotMachineEconomy.Draw(kinds.Length > 2, Random.Shared);
        // A forced currency replaces the drawn one but keeps the amount, and only if the third
        // reel has an icon for it.
        if (BonusGames.OnlyPrize is { } only && kinds.Contains(only))
            prize = prize with { Currency = only };
        prize.Pay(Source, Events.WG_BONUSGAME_SLOTMACHINE);
        Paid?.Invoke();
        prize.Currency.HoldBack(prize.Amount, until: this);
        var isHundreds = prize.Amount >= 100;
        // For 45 the indexes are 3 and 5, showing 4 and 5; for 300 they are 2 and 10, showing 3
        // and 00. The reels can thus show only 10 to 99 and whole hundreds up to 900.
        first.SpinTo((isHundreds ? prize.Amount / 100 : prize.Amount / 10) - 1, 2);
        After(0.15f, () => second.SpinTo(isHundreds ? DoubleZero : prize.Amount % 10, 3));
        // Only this reel calls Stop, so it has to be the last to come to rest.
        After(0.3f, () => kind.SpinTo(Array.IndexOf(kinds, prize.Currency), 14, then: () => Stop(prize)));
    }

    void Stop(Prize prize)
    {
        won = prize;
        button.Interactable = true;
        LabelOf(button.Object).Text = Localization.Localize("collect_upper", "COLLECT");
        button.Object.Name = "Collect";
        button.Object.Paint(Tone.Forward);
        reels.PunchScale(0.06f, 0.4f);
        ThrowConfetti(Object);
        AudioController.Sounds?.PlayGameSpecificSound("CoinsLanding", 0);
    }
}
