namespace Game;

/// <summary>What one player owns of every currency. A change is kept with all others of its frame.</summary>
public sealed class Balances
{
    /// <summary>Far beyond what can be earned, and far from where sums overflow.</summary>
    public const decimal Most = 1_000_000_000_000;

    readonly Dictionary<Currency, decimal> balances = [];

    public decimal this[Currency currency]
    {
        get => balances.TryGetValue(currency, out var balance) ? balance : balances[currency] = Within(currency, Load(currency));
        set
        {
            balances[currency] = Within(currency, value);
            Save(currency);
            Tweakpages_Player.NotifyPropertyChanged(char.ToUpperInvariant(currency.Name[0]) + currency.Name[1..]);
        }
    }

    /// <summary>Those of a new player.</summary>
    internal void Begin()
    {
        foreach (var currency in Currency.All)
            this[currency] = currency.AtStart();
    }

    internal void Save()
    {
        foreach (var currency in Currency.All)
            Save(currency);
    }

    internal void AddSent(Dictionary<string, object?> record)
    {
        foreach (var currency in Currency.All)
            if (currency.Sent != null)
                record[currency.Sent] = this[currency].ToString();
    }

    internal void Take(ServerRecord server)
    {
        foreach (var currency in Currency.All)
            if (currency.Sent != null && server.TryGet(currency.Sent, out var theirs, 0, Most) && !(currency.KeepsLarger && theirs < this[currency]))
                this[currency] = theirs;
    }

    void Save(Currency currency)
    {
        if (currency.HasFractions)
            Preferences.SetText(currency.Saved, this[currency].ToString());
        else
            Preferences.SetInt(currency.Saved, (int)this[currency]);
    }

    static decimal Load(Currency currency)
    {
        if (!Preferences.Has(currency.Saved))
            return (currency.AtFirstUpdate ?? currency.AtStart)();
        // Older versions kept whole coins as a number. One that can't be a balance is left for that of an earlier day.
        return Preferences.Values(currency.Saved).Select(stored => LooseValue.Read(stored, -1m)).FirstOrDefault(balance => balance is >= 0 and <= Most);
    }

    static decimal Within(Currency currency, decimal balance) =>
        currency.HasFractions ? Math.Clamp(balance, 0, Most) : decimal.Truncate(Math.Clamp(balance, 0, int.MaxValue));
}
