namespace Game;

public abstract partial class Player
{
    /// <summary>Gains that aren't gifts: what was paid for with money, and what is counted elsewhere, such as at the level's end.</summary>
    public static readonly List<string> NotFreeCoinSources = [Events.PURCHASES_HANDLER, Events.DO_NOT_TRACK];

    [SoftSaved("player_experience")] protected decimal _experience;

    /// <summary>Each currency has its own: <see cref="Currency.Balance"/>.</summary>
    public Balances Balances { get; private set; } = new();

    /// <summary>The coins before their last change.</summary>
    public decimal prevBalance { get; private set; }

    /// <summary>Called with the whole coins of every gain.</summary>
    public Action<int>? OnCoinsGained;

    /// <summary>For the debug panel: the gains of this run, on test devices.</summary>
    public readonly DebugTrail QAHACK_FreeCoinsTrace = new(), QAHACK_NonCoinsAwardTrace = new();

    public decimal experience { get => _experience; set => _experience = value; }

    internal void TrackCoins(CurrencyChange change)
    {
        prevBalance = change.Before;
        if (change.Amount < 0)
        {
            Properties.CoinsPurchased += change.Amount;
            Properties.LastCoinSpent = DateTimeCheat.UtcNow;
            Properties.Save(true);
            App.Meta.TrackCoinsSpent(change.Amount, change.Source, change.Before, change.Details);
        }
        else if (change.Amount > 0)
        {
            OnCoinsGained?.Invoke(int.CreateSaturating(change.Amount));
            TrackFreeCoins(change);
        }
        else
            TrackNonCoinReward(change.Source, change.SubSource);
    }

    internal void TrackGems(CurrencyChange change)
    {
        if (change.Amount >= 0)
            return;
        Properties.GemsSpent += (int)change.Amount;
        Properties.LastGemSpent = DateTimeCheat.UtcNow;
        Properties.Save(true);
        App.Meta.TrackGemsSpent((int)change.Amount, change.Source, (int)change.Before);
    }
}
