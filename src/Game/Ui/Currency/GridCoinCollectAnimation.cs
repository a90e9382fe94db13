namespace Game;

/// <summary>Coins that fan out, jump one after the other, and fly to a counter. The phases are in the other file of this class.</summary>
public sealed partial class GridCoinCollectAnimation : Component
{
    public static readonly Vector2 DefaultCoinSize = new(130, 127);

    public OpacityGroup canvasGroup = null!;

    /// <summary>Plays all coins whenever it appears.</summary>
    public bool playOnEnable;

    public int coinsPerRow = 10;

    /// <summary>How far neighbours overlap when they are spread.</summary>
    public float horizontalSpacing = 52, verticalSpacing = 52;

    /// <summary>Seconds; without an interval or a duration the coins don't jump.</summary>
    public float jumpInterval = 0.1f, jumpDuration = 0.33f, flyToBalanceDuration = 0.25f;

    /// <summary>In place of the current look's coin.</summary>
    public Template<AnimatedCoin>? AnimatedCoinTemplateOverride;

    /// <summary>Called as each coin lands, and when the flight is cut short.</summary>
    public Action<bool>? OnCoinDepositSpecialAction;

    /// <summary>What the coins fly to; here when absent.</summary>
    public SceneObject? collectTarget;

    public PlayerCoinAddedBalance? playerCoinAddedBalance;
    public BalanceCountOptions whenToCount;

    readonly List<AnimatedCoin> coins = [];
    int maxCoins = 10, numberOfCoinsToShow = 10;
    bool coinExpansionEnabled = true;

    public bool isAnimating { get; private set; }

    [Template("Prefabs/StatViews/GridCoinCollectAnimation")]
    static SceneObject View(GridCoinCollectAnimation grid) => new()
    {
        grid,
        new Canvas { Order = Depth.Rewards },
        (grid.canvasGroup = new()),
    };

    /// <summary>Otherwise all coins stay on one spot.</summary>
    public void EnableCoinExpansion(bool enable) => coinExpansionEnabled = enable;

    public void SetMaxCoins(int count)
    {
        if (coins.Count > 0)
            Log.Warning("Cannot modify number of max coins after initalization...yet", this);
        else
            maxCoins = count;
    }

    /// <param name="coinsCount">Below 0 for all.</param>
    public void Play(int coinsCount = -1)
    {
        Build();
        numberOfCoinsToShow = coinsCount < 0 ? maxCoins : Math.Min(coinsCount, maxCoins);
        if (numberOfCoinsToShow == 0)
        {
            Log.Error("GridCoinCollectAnimation: Wants to animate zero coins. Something went wrong.", this);
            return;
        }
        Reset();
        Show();
    }

    /// <summary>All coins on one spot, unseen.</summary>
    public void Reset()
    {
        Halt();
        canvasGroup.Alpha = 0;
        for (var i = 0; i < coins.Count; i++)
        {
            coins[i].Object.Active = i < numberOfCoinsToShow;
            coins[i].Reset(this);
        }
        Spread(Vector2.Zero);
    }

    internal void OnSparkle() => CoinSounds.Collect();

    internal void OnCoinDeposited()
    {
        if (whenToCount == BalanceCountOptions.OnDeposit)
            playerCoinAddedBalance.OrNone()?.Add(1);
        CoinSounds.Deposit();
        OnCoinDepositSpecialAction?.Invoke(false);
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    protected override void OnDisabled()
    {
        var wasAnimating = isAnimating;
        Halt();
        if (wasAnimating)
            OnCoinDepositSpecialAction?.Invoke(false);
    }

    void Build()
    {
        var template = AnimatedCoinTemplateOverride ?? GameSpecificUI.currentGame.AnimatedCoin!.For<AnimatedCoin>();
        while (coins.Count < maxCoins)
            coins.Add(template.Create(Object));
    }
}
