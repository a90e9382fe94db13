namespace Game;

/// <summary>A gain that is paid but still on its way: counters show the balance without it while this is there.</summary>
sealed class HeldBack : Component
{
    static readonly List<HeldBack> all = [];

    readonly Currency currency;
    readonly bool isFlying;

    public HeldBack(Currency currency, decimal amount, bool isFlying = false)
    {
        (this.currency, Amount, this.isFlying) = (currency, amount, isFlying);
        all.Add(this);
    }

    public decimal Amount { get; private set; }

    public static decimal Of(Currency currency)
    {
        all.RemoveAll(held => held.IsDestroyed || held.Amount <= 0);
        var sum = 0m;
        foreach (var held in all)
            if (held.currency == currency)
                sum += held.Amount;
        return sum;
    }

    /// <summary>Gives free what waited for its flight. What came last is in front of the player, and flies first.</summary>
    public static void Release(Currency currency, decimal amount)
    {
        foreach (var held in Enumerable.Reverse(all))
        {
            if (held.currency != currency || held.isFlying)
                continue;
            var part = Math.Clamp(amount, 0, held.Amount);
            held.Amount -= part;
            amount -= part;
        }
    }

    public void LeaveAt(decimal amount) => Amount = Math.Min(amount, Amount);

    protected override void OnDisabled() => Amount = 0;
}
