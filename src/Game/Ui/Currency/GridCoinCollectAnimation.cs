namespace Game;

/// <summary>Coins that spread out in rows, jump one after the other, and fly to a counter.</summary>
public sealed class GridCoinCollectAnimation : Component
{
    public static readonly Vector2 DefaultCoinSize = new(130, 127);

    const float FadeSeconds = 0.2f, VerticalSeconds = 0.33f, HorizontalSeconds = 0.28f, UnspreadSeconds = 0.1f;
    const float JumpHeight = 0.2f, SparkleShare = 0.36f, FlightInterval = 0.06f;

    public OpacityGroup canvasGroup = null!;

    /// <summary>Plays all coins whenever it appears.</summary>
    public bool playOnEnable;

    public Align verticalAlignment = Align.Center;
    public int coinsPerRow = 10;

    /// <summary>How far neighbours overlap when they are spread.</summary>
    public float horizontalSpacing = 52, verticalSpacing = 52;

    public float jumpInterval = 0.1f, jumpDuration = 0.33f, flyToBalanceDuration = 0.25f;

    /// <summary>In place of the current look's coin.</summary>
    public Template<AnimatedCoin>? AnimatedCoinPrefabOverride;

    /// <summary>Called as each coin lands, and when the flight is cut short.</summary>
    public Action<bool>? OnCoinDepositSpecialAction;

    /// <summary>What the coins fly to; here when absent.</summary>
    public SceneObject? collectTarget;

    public PlayerCoinAddedBalance? playerCoinAddedBalance;
    public BalanceCountOptions whenToCount;

    readonly List<AnimatedCoin> coins = [];
    readonly List<Grid> childGrids = [];
    Grid rowsGrid = null!;
    Sequence? showSequence, middleSequence, finalSequence;
    Vector2 coinSize = DefaultCoinSize;
    int maxCoins = 10, numberOfCoinsToShow = 10;
    bool initialized, coinExpansionEnabled = true;

    public bool isAnimating { get; private set; }

    [Template("Prefabs/StatViews/GridCoinCollectAnimation")]
    static SceneObject View(GridCoinCollectAnimation grid) => new()
    {
        grid,
        new Canvas { Order = Depth.Rewards },
        (grid.canvasGroup = new()),
    };

    public void EnableCoinExpansion(bool enable) => coinExpansionEnabled = enable;

    public void SetMaxCoins(int count)
    {
        if (initialized)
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
        if (!initialized)
            return;
        for (var i = 0; i < coins.Count; i++)
        {
            coins[i].Object.KillTweens();
            coins[i].Object.Active = i < numberOfCoinsToShow;
            coins[i].Reset(this);
        }
        for (var row = 0; row < childGrids.Count; row++)
        {
            var inRow = Math.Clamp(numberOfCoinsToShow - row * coinsPerRow, 0, coinsPerRow);
            childGrids[row].Object.Active = inRow > 0;
            childGrids[row].Columns = Math.Max(inRow, 1);
        }
        Overlap(coinSize.X, coinSize.Y);
        EnableLayouts(true);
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

    void Halt()
    {
        StopAllRoutines();
        showSequence?.Kill();
        middleSequence?.Kill();
        finalSequence?.Kill();
        isAnimating = false;
    }

    void Build()
    {
        if (initialized)
            return;
        initialized = true;
        rowsGrid = Object.GetOrAdd<Grid>();
        (rowsGrid.Columns, rowsGrid.Align) = (1, verticalAlignment);
        var prefab = AnimatedCoinPrefabOverride ?? GameSpecificUI.currentGame.AnimatedCoin!.For<AnimatedCoin>();
        for (var i = 0; i < maxCoins; i++)
        {
            if (i % coinsPerRow == 0)
                childGrids.Add(AddRow(i / coinsPerRow));
            coins.Add(prefab.Create(childGrids[^1].Object));
        }
        if (coins.Count > 0)
            coinSize = coins[0].Object.Size;
        rowsGrid.CellSize = coinSize;
        foreach (var row in childGrids)
            row.CellSize = coinSize;
    }

    Grid AddRow(int index)
    {
        var row = new Grid();
        Object.Add(new SceneObject("Coin Row " + index) { row });
        return row;
    }

    void Overlap(float across, float down)
    {
        rowsGrid.Spacing = new(0, -down);
        foreach (var row in childGrids)
            row.Spacing = new(-across, 0);
    }

    void EnableLayouts(bool enable)
    {
        rowsGrid.Enabled = enable;
        foreach (var row in childGrids)
            row.Enabled = enable;
    }

    void Show()
    {
        isAnimating = true;
        showSequence = new Sequence().On(this).Insert(0, canvasGroup.FadeTo(1, FadeSeconds));
        if (!coinExpansionEnabled)
        {
            showSequence.Call(UnspreadSeconds, Jump);
            return;
        }
        showSequence
            .Insert(0, Tweens.To(() => rowsGrid.Spacing.Y, y => rowsGrid.Spacing = new(0, y), -verticalSpacing, VerticalSeconds))
            .Insert(0, Tweens.To(() => childGrids[0].Spacing.X, x => childGrids.ForEach(row => row.Spacing = new(x, 0)), -horizontalSpacing, HorizontalSeconds))
            .Call(HorizontalSeconds, Jump);
    }

    void Jump()
    {
        EnableLayouts(false);
        if (jumpDuration <= 0 || jumpInterval <= 0)
        {
            Fly();
            return;
        }
        middleSequence = new Sequence().On(this);
        for (var i = 0; i < numberOfCoinsToShow; i++)
        {
            var (coin, start) = (coins[i], jumpInterval * i);
            middleSequence.Insert(start, coin.Object.Jump(JumpHeight * Screen.PointsPerUnit, jumpDuration).Ease(Ease.InQuad));
            coin.PlaySparkle(SparkleShare * jumpDuration + start);
            if (whenToCount == BalanceCountOptions.OnJump)
                playerCoinAddedBalance.OrNone()?.Add(1, SparkleShare * jumpDuration + start);
        }
        middleSequence.Then(Fly);
    }

    void Fly()
    {
        finalSequence = new Sequence().On(this);
        for (var i = 0; i < numberOfCoinsToShow; i++)
        {
            var coin = coins[i];
            finalSequence.Insert(i % coinsPerRow * FlightInterval,
                coin.Object.FlyTo(collectTarget ?? Object, flyToBalanceDuration, Bow).Ease(Ease.InQuad).Then(coin.HideCoin));
        }
        finalSequence.Then(() =>
        {
            isAnimating = false;
            CurrencyController.HandleBalanceChanged(CurrencyType.credits);
        });
    }

    /// <summary>Of the coins' arcs.</summary>
    const float Bow = -0.16f;
}
