namespace Game;

/// <summary>
/// A coin counter of its own into which coins fly: <c>coins.OnCompleteCallback = Close; coins.Play(before, after)</c>. Paying them out is
/// the caller's business, before or after. All other coin counters of this kind count along.
/// </summary>
public sealed class GridCoinCollectAnimationInstantiator : StatViewInstantiator
{
    /// <summary>The counter's child that the coins fly to.</summary>
    public const string FlyToPoint = "coinFlyToPoint";

    public StoreButtonBehavior storeButtonStartBehavior;

    /// <summary>Hides the counter when it is done.</summary>
    public bool disableWhenComplete;

    /// <summary>What the coins stand in before they fly; here when absent.</summary>
    public SceneObject? animParentXfm;

    public int maxCoins = 10;

    /// <summary>Seconds of the count, and between its end and the callback.</summary>
    public float textTweenTime = 2, delayBeforeAnimationConclusion = 0.25f;

    public BalanceCountOptions whenToCount;
    public PlayerCoinAddedBalance? playerCoinAddedBalance;
    public Template? StatViewObjectOverride;
    public GridCoinCollectAnimation? AnimObjectOverride;

    /// <summary>Called when a play has ended, also when there was nothing to show or it was cut short.</summary>
    public Action? OnCompleteCallback;

    GridCoinCollectAnimation? anim;
    Vector2? startPosition;
    decimal startValue = -999, finalValue = 999;
    bool isRunning, owesCallback, firstCoinReached, coinExpansionEnabled = true;
    DelayedCall? conclusion;
    Tween? punch;

    public SceneObject? StatViewObject => statViewObject;

    /// <summary>Shows a value at once.</summary>
    public void Set(decimal value) => statViewTextTween.OrNone()?.Set(value);

    /// <param name="position">In world units. Without one, coins start in the middle of the screen or of their parent.</param>
    public void SetCoinStartPosition(Vector2 position)
    {
        startPosition = position;
        PlaceCoins();
    }

    public void EnableCoinExpansion(bool enable) => coinExpansionEnabled = enable;

    /// <param name="textTickTime">Seconds of the count; -1 for the usual time.</param>
    /// <param name="delayBeforeComplete">Seconds from its end to the callback; -1 for the usual time.</param>
    public void Play(decimal fromValue, decimal toValue, float textTickTime = -1, float delayBeforeComplete = -1)
    {
        foreach (var other in Scenes.FindAll<GridCoinCollectAnimationInstantiator>(includeInactive: true).ToArray())
            if (other != this && other.hasCreated)
                other.PlayCoinCollectAnimation(fromValue, toValue, textTickTime, delayBeforeComplete, doCoinTextTickerOnly: true);
        PlayCoinCollectAnimation(fromValue, toValue, textTickTime, delayBeforeComplete, doCoinTextTickerOnly: false);
    }

    protected override Template? GetTemplateFromTheme() => StatViewObjectOverride ?? GameSpecificUI.currentGame.StatViewTemplate;
    protected override void OverrideStatViewPosition(SceneObject rect) => App.Meta.SetToCreditsStatViewPos(rect);

    protected override void SetupAnimatedElements()
    {
        statViewObject!.GetBelow<CurrencyBalance>(includeInactive: true)?.Destroy();
        Set(App.Player.credits);
        if (statViewObject.GetBelow<Button>(includeInactive: true) is { } store)
            SetUp(store);
        anim = AnimObjectOverride ?? GameSpecificUI.currentGame.GridCoinCollectAnimation?.For<GridCoinCollectAnimation>().Create(animParentXfm ?? Object);
        if (anim == null)
            return;
        anim.SetMaxCoins(maxCoins);
        anim.OnCoinDepositSpecialAction = OnCoinReachedBank;
        anim.collectTarget = statViewObject.Find(FlyToPoint) ?? Object;
        (anim.playerCoinAddedBalance, anim.whenToCount) = (playerCoinAddedBalance, whenToCount);
        PlaceCoins();
    }

    protected override void OnDisabled()
    {
        anim.OrNone()?.Reset();
        Conclude();
    }

    void SetUp(Button store)
    {
        if (storeButtonStartBehavior == StoreButtonBehavior.Hide)
            store.Object.Active = false;
        else if (storeButtonStartBehavior == StoreButtonBehavior.Uninteractable)
            store.Interactable = false;
    }

    void PlaceCoins()
    {
        if (anim.Exists() && (startPosition ?? (animParentXfm == null && AnimObjectOverride == null ? Vector2.Zero : null)) is { } start)
            anim.Object.WorldPosition = start;
    }

    void PlayCoinCollectAnimation(decimal from, decimal to, float tickTime, float delay, bool doCoinTextTickerOnly)
    {
        if (tickTime >= 0)
            textTweenTime = tickTime;
        if (delay >= 0)
            delayBeforeAnimationConclusion = delay;
        conclusion?.Cancel();
        (startValue, finalValue, firstCoinReached, isRunning) = (from, to, false, true);
        // Counting along doesn't release it from a play of its own that is still under way.
        owesCallback |= !doCoinTextTickerOnly;
        var coins = Math.Min(maxCoins, int.CreateSaturating(to - from));
        if (!IsActive || !doCoinTextTickerOnly && (coins == 0 || !anim.Exists()))
        {
            Conclude();
            return;
        }
        Set(from);
        if (doCoinTextTickerOnly)
        {
            OnCoinReachedBank(textTickerOnly: true);
            return;
        }
        PlaceCoins();
        anim!.EnableCoinExpansion(coinExpansionEnabled);
        anim.Play(coins);
        statViewObject!.Active = true;
    }

    /// <summary>The first coin starts the count.</summary>
    void OnCoinReachedBank(bool textTickerOnly)
    {
        if (!textTickerOnly)
            Receive();
        if (firstCoinReached || !isRunning)
            return;
        firstCoinReached = true;
        statViewTextTween!.Tween(startValue, finalValue, textTweenTime);
        conclusion = After(textTweenTime + delayBeforeAnimationConclusion, Conclude);
    }

    /// <summary>The counter feels each coin.</summary>
    void Receive()
    {
        if (!anim.Exists() || anim.collectTarget.OrNone() is not { } icon)
            return;
        punch?.Kill();
        punch = icon.PunchScale(0.15f, 0.3f, vibrato: 1);
    }

    void Conclude()
    {
        if (!isRunning)
            return;
        isRunning = false;
        conclusion?.Cancel();
        Set(finalValue);
        if (owesCallback)
        {
            owesCallback = false;
            OnCompleteCallback?.Invoke();
        }
        if (disableWhenComplete && !isRunning && statViewObject.Exists())
            statViewObject.Active = false;
        CurrencyController.HandleBalanceChanged(CurrencyType.credits);
    }
}
