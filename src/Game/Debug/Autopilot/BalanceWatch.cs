/*
 * Keeps an expected balance for each currency: Note moves it by every change it is told of, and
 * Check compares it with the real one. The dictionary belongs to the caller and is updated in
 * place, so the first Check measures against whatever balances it already holds.
 */
using Game;

namespace varnholt.Autopilot;

/// <summary>Every change of a balance must have been paid or charged, and must say for what.</summary>
sealed class BalanceWatch(AutopilotReport report, Dictionary<string, decimal> known)
{
    readonly List<string> reasons = [];
    bool isNew = true;

    public void Note(CurrencyChange change)
    {
        // A currency not known yet is left out, as Check gives it its first value. The sum stops
        // at zero: 30 with a change of -50 is expected to be 0.
        if (known.TryGetValue(change.Currency.Name, out var before))
            known[change.Currency.Name] = Math.Max(before + change.Amount, 0);
        reasons.Add($"{change.Amount:+0;-0} for {change.Source}");
        if (change.Source.Length == 0 && change.Amount != 0)
            report.Add($"balance without source {change.Currency.Name}", $"{change.Currency.Name} changed by {change.Amount} without a reason");
    }

    public void Check()
    {
        foreach (var currency in Currency.All)
        {
            if (known.TryGetValue(currency.Name, out var expected) && expected != currency.Balance)
                report.Add($"balance {currency.Name} {isNew}", $"{currency.Name} went from {expected} to {currency.Balance} {(isNew ? "while the game was closed" : "without being paid or charged")}"
                    + $"; the last changes were {string.Join(", ", reasons.TakeLast(5))}");
            // Taking over the real balance keeps one difference from being reported again at the
            // next Check.
            known[currency.Name] = currency.Balance;
        }
        isNew = false;
    }
}
