namespace Game;

/// <summary>
/// Pays out and charges coins, and tells the counters. The other currencies change through their owners, which then call
/// <see cref="HandleBalanceChanged"/>.
/// </summary>
public static class CurrencyController
{
    const string CoinsStatViewUpdate = "CoinsStatViewUpdate";

    static readonly Dictionary<CurrencyType, Action> onBalanceChanged = [];

    public static void AddCurrencyListener(Action onChangeAction, CurrencyType type) =>
        onBalanceChanged[type] = onBalanceChanged.GetValueOrDefault(type) + onChangeAction;

    public static void RemoveCurrencyListener(Action onChangeAction, CurrencyType type)
    {
        if (onBalanceChanged.GetValueOrDefault(type) - onChangeAction is { } others)
            onBalanceChanged[type] = others;
        else
            onBalanceChanged.Remove(type);
    }

    public static decimal GetBalance() => App.Player.credits;

    /// <param name="source">What pays, for tracking.</param>
    /// <param name="animated">The counters count up, rather than jump to the new balance.</param>
    public static void CreditBalance(decimal value, string source, bool animated)
    {
        App.Player.AddCredits(value, source);
        Announce(CurrencyType.credits, animated);
    }

    /// <summary>False when there are too few coins; then nothing changes.</summary>
    /// <param name="source">What charges, for tracking.</param>
    public static bool DebitBalance(decimal value, string source, Dictionary<string, object>? externalParams, bool animated)
    {
        if (GetBalance() < value)
            return false;
        App.Player.AddCredits(-value, source, "", externalParams);
        Announce(CurrencyType.credits, animated);
        return true;
    }

    /// <summary>A balance changed elsewhere.</summary>
    public static void HandleBalanceChanged(CurrencyType type) => Announce(type, animated: false);

    static void Announce(CurrencyType type, bool animated)
    {
        onBalanceChanged.GetValueOrDefault(type)?.Invoke();
        NotificationCenter.DefaultCenter?.PostNotification(null, CoinsStatViewUpdate, CurrencyStatView.GetAnimHT(animated));
    }
}
