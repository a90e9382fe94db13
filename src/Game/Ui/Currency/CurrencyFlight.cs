namespace Game;

/// <summary>
/// A gain on its way: pieces fan out like a hand of cards, jump one after the other, and fly in arcs into the counter, which grows with each that lands.
/// The phases are in the other file of this class.
/// </summary>
sealed partial class CurrencyFlight : Component
{
    const int MostPieces = 10;

    /// <summary>Between the last landing and what comes next.</summary>
    const float Rest = 0.25f;

    readonly Currency currency;
    readonly decimal amount;
    readonly FlyingPiece[] pieces;
    readonly HeldBack onTheWay;
    Counter counter = null!;
    Action? then;
    int landed;

    CurrencyFlight(Currency currency, decimal amount)
    {
        (this.currency, this.amount) = (currency, amount);
        onTheWay = new(currency, amount, isFlying: true);
        pieces = new FlyingPiece[(int)Math.Clamp(amount, 1, MostPieces)];
        for (var i = 0; i < pieces.Length; i++)
            pieces[i] = new();
    }

    public static bool Has(Currency currency) => Scenes.FindAll<CurrencyFlight>().Any(flight => flight.currency == currency);

    public static void Start(Currency currency, SceneObject from, decimal amount, Action? then, Departure departure)
    {
        var flight = new CurrencyFlight(currency, amount) { then = then };
        var home = new SceneObject($"{currency.Name} on the way") { new Canvas { Order = Depth.Rewards }, flight, flight.onTheWay };
        home.Size = Vector2.Zero;
        foreach (var piece in flight.pieces)
            home.Add(FlyingPiece.View(piece, currency.Icon));
        (from.Scene ?? Scenes.Active)!.Add(home);
        home.ScreenPosition = from.ScreenPosition;
        flight.counter = Counter.InFront(currency) ?? VisitingCounter.Place(currency, home);
        switch (departure)
        {
            case Departure.Thrown:
                flight.Throw();
                break;
            case Departure.Direct:
                foreach (var piece in flight.pieces)
                    piece.Object.Scale = new(SizeAtPlay);
                flight.Fly();
                break;
            default:
                flight.Show();
                break;
        }
    }

    /// <summary>Who waits for what comes after it needn't watch to the end.</summary>
    protected override void OnFrame()
    {
        if (then != null && Pointer.WasPressed)
            Object.Destroy();
    }

    /// <summary>The scene has ended before it landed.</summary>
    protected override void OnDisabled() => Conclude();

    void Land(FlyingPiece piece)
    {
        piece.Land();
        CoinSounds.Deposit();
        landed++;
        var left = landed == pieces.Length ? 0 : decimal.Ceiling(amount / pieces.Length * (pieces.Length - landed));
        if (counter.Exists())
            GainLabel.On(counter)?.Add(onTheWay.Amount - left);
        onTheWay.LeaveAt(left);
    }

    void Conclude()
    {
        var next = then;
        then = null;
        next?.Invoke();
    }
}
