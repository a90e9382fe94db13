namespace Game;

/// <summary>How a currency shows itself.</summary>
public partial class Currency
{
    /// <summary>What a tap on its counters does.</summary>
    public Action? Tapped { get => field ?? (Shelf is { } shelf ? () => GameStoreManager.ShowStore(shelf) : null); init; }

    /// <summary>Where the store sells it. Its counters have a plus then, which leads there.</summary>
    public StoreCategory? Shelf { get; init; }

    /// <summary>Until the player knows it, gains come without a flight.</summary>
    public Func<bool> IsKnown { get; init; } = () => true;

    /// <summary>What counters show: the balance without what is still on its way to them.</summary>
    public decimal Shown => Math.Max(0, Balance - HeldBack.Of(this));

    /// <summary>Keeps a gain that is paid already off the counters, for a screen that comes later and lets it <see cref="Fly"/>.</summary>
    /// <param name="until">At the latest when this is gone, the counters show it anyway.</param>
    public void HoldBack(decimal amount, Component until)
    {
        if (amount > 0)
            until.Object.Add(new HeldBack(this, amount));
    }

    /// <summary>
    /// Shows a gain on its way into the counter, wherever that stands; where there is none, one comes for the time. Only a picture: the gain was paid with
    /// <see cref="Pay"/>, just before or long ago.
    /// </summary>
    /// <param name="then">Called once when all have arrived, also when the scene ends before or there is nothing to show.</param>
    public void Fly(SceneObject from, decimal amount, Action? then = null, Departure departure = Departure.Fanned)
    {
        HeldBack.Release(this, amount);
        if (amount > 0 && from.IsActive && IsKnown())
            CurrencyFlight.Start(this, from, amount, then, departure);
        else
            then?.Invoke();
    }
}

/// <summary>How a gain sets out for its counter.</summary>
public enum Departure
{
    /// <summary>Spread like a hand of cards, for a moment that belongs to it.</summary>
    Fanned,

    /// <summary>All at once, out of something that bursts.</summary>
    Thrown,

    /// <summary>Straight away, while the game goes on.</summary>
    Direct,
}
