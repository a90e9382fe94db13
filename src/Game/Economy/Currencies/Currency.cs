using System.Reflection;

namespace Game;

/// <summary>
/// Something that the player collects and spends. One row makes it, in the folder of the feature that it belongs to:
/// <code>
/// public partial class Currency
/// {
///     public static readonly Currency Crowns = new("crowns") { Icon = "crown", Saved = "player_crowns" };
/// }
/// </code>
/// Its balance is then saved, and it has counters (<see cref="CounterView.Of(Currency)"/>) and flights (<see cref="Fly"/>).
/// </summary>
/// <param name="name">How rewards, links and packages call it.</param>
public sealed partial class Currency(string name)
{
    static Currency[]? all;

    public static IReadOnlyList<Currency> All => all ??=
        [.. typeof(Currency).GetFields(BindingFlags.Static | BindingFlags.Public).Select(row => row.GetValue(null)).OfType<Currency>()];

    public string Name => name;

    /// <summary>Its name in the code, by which scripts and the debug panel know it.</summary>
    public string Row => field ??= typeof(Currency).GetFields(BindingFlags.Static | BindingFlags.Public).First(row => row.GetValue(null) == this).Name;

    public required string Icon { get => IconInTitle?.Invoke() ?? field; init; }

    /// <summary>The preference that keeps the balance.</summary>
    public required string Saved { get; init; }

    /// <summary>Its name in the record that the server keeps of the player; null when that doesn't hold it.</summary>
    public string? Sent { get; init; }

    /// <summary>Where titles have pictures of their own.</summary>
    public Func<string>? IconInTitle { get; init; }

    /// <summary>Otherwise it comes in whole pieces.</summary>
    public bool HasFractions { get; init; }

    /// <summary>What a new player owns.</summary>
    public Func<decimal> AtStart { get; init; } = () => 0;

    /// <summary>What players own whose record is older than the currency; otherwise as much as new ones.</summary>
    public Func<decimal>? AtFirstUpdate { get; init; }

    /// <summary>A larger balance here wins over the server's.</summary>
    public bool KeepsLarger { get; init; }

    /// <summary>Posted after every change, with whether counters count up to it as "animate".</summary>
    public string? Notification { get; init; }

    /// <summary>Tells analytics and others of a payment or a charge.</summary>
    public Action<CurrencyChange>? Track { get; init; }

    /// <summary>Told of every payment and charge.</summary>
    public static event Action<CurrencyChange>? Changed;

    public decimal Balance => App.Player.Balances[this];

    /// <summary>The balance of one that comes in whole pieces.</summary>
    public int Count => int.CreateSaturating(Balance);

    public static Currency? Named(string? name) => All.FirstOrDefault(currency => currency.Name == name);

    /// <summary>
    /// Pays out, saves and tracks; counters follow by themselves. What marks the reward as taken belongs into the same frame, whose changes are kept
    /// together or not at all. <see cref="Fly"/> then shows where it came from.
    /// </summary>
    /// <param name="amount">Below 0 it takes as much as there is.</param>
    /// <param name="source">What pays, for analytics.</param>
    public void Pay(decimal amount, string source, string subSource = "", Dictionary<string, object>? details = null) =>
        Change(HasFractions ? amount : decimal.Truncate(Math.Clamp(amount, -int.MaxValue, int.MaxValue)), source, subSource, details);

    /// <summary>False when there is too little; then nothing changes.</summary>
    /// <param name="source">What charges, for analytics.</param>
    public bool TryCharge(decimal price, string source, Dictionary<string, object>? details = null)
    {
        if (price < 0 || Balance < price)
            return false;
        if (price > 0)
            Change(-price, source, "", details);
        return true;
    }

    /// <summary>For repairs and tests: nothing is tracked.</summary>
    public void Set(decimal balance)
    {
        App.Player.Balances[this] = balance;
        Announce();
    }

    void Change(decimal amount, string source, string subSource, Dictionary<string, object>? details)
    {
        var before = Balance;
        App.Player.Balances[this] = amount > decimal.MaxValue - before ? decimal.MaxValue : before + amount;
        var change = new CurrencyChange(this, amount, before, source, subSource, details);
        Track?.Invoke(change);
        Changed?.Invoke(change);
        Announce();
    }

    void Announce()
    {
        if (Notification != null)
            NotificationCenter.DefaultCenter?.PostNotification(null, Notification, new() { ["animate"] = true });
    }
}
