using System.Collections;

namespace Game;

/// <summary>A counter of one of the player's balances. It follows the balance, and what the player gains flies to its icon.</summary>
public abstract class CurrencyStatView : Component
{
    const string OnServerSyncName = "OnServerSync";
    const float PunchSeconds = 0.35f;
    static readonly Vector2 punchGrowth = new(0.15f);

    static readonly Hashtable animTrueHT = new() { ["animate"] = true }, animFalseHT = new() { ["animate"] = false };

    public TweenCoinsText? text;
    public SceneObject currencyIcon = null!;
    public Button? touchArea;

    /// <summary>Shown only while the counter can be tapped.</summary>
    public Button? storeButton;

    public float countUpTime = 0.5f;

    /// <summary>Called when the icon comes to rest after an update.</summary>
    public Action? OnAnimateComplete;

    bool autoUpdate = true;
    decimal artificialTargetBalance;
    int loops;
    Tween? punchSequence;

    /// <summary>What the number shows or counts to, and since when.</summary>
    (decimal Balance, long Frame) shown = (-1, -1);

    public SceneObject AppleIcon => currencyIcon;

    public bool Interactable
    {
        get => touchArea is { Interactable: true };
        set
        {
            if (touchArea == null)
                return;
            touchArea.Interactable = value;
            if (storeButton != null)
                storeButton.Object.Active = value;
        }
    }

    public virtual CurrencyType getMyCurrency => CurrencyType.credits;

    protected abstract decimal Balance { get; }

    /// <summary>The notification that tells of changes; the class has a method of that name.</summary>
    protected abstract string GetBalanceUpdateNotificationName();

    protected virtual void OnTouchAreaClicked() { }

    public virtual decimal GetCountUpBalance() => artificialTargetBalance > 0 ? artificialTargetBalance : Balance;

    /// <summary>Data for notifications that make counters count up, or jump.</summary>
    public static Hashtable GetAnimHT(bool shouldAnimate) => shouldAnimate ? animTrueHT : animFalseHT;

    /// <summary>Shows this in place of the balance until the next update has come to rest.</summary>
    public void SetTargetBalance(decimal value) => artificialTargetBalance = value;

    public void SetAutoUpdate(bool value) => autoUpdate = value;

    protected override void OnCreated()
    {
        NotificationCenter.DefaultCenter.AddObserver(this, OnServerSyncName);
        NotificationCenter.DefaultCenter.AddObserver(this, GetBalanceUpdateNotificationName());
        if (touchArea != null)
            touchArea.Clicked += OnTouchAreaClicked;
    }

    protected override void OnEnabled()
    {
        CurrencyController.AddCurrencyListener(OnBalanceChanged, getMyCurrency);
        OnServerSync();
    }

    protected override void OnDisabled() => CurrencyController.RemoveCurrencyListener(OnBalanceChanged, getMyCurrency);

    protected override void OnDestroyed()
    {
        NotificationCenter.DefaultCenter?.RemoveObserver(this, OnServerSyncName);
        NotificationCenter.DefaultCenter?.RemoveObserver(this, GetBalanceUpdateNotificationName());
    }

    void OnServerSync()
    {
        if (autoUpdate)
            UpdateBalance(instantly: true);
    }

    void OnBalanceChanged()
    {
        if (autoUpdate && shown.Balance != GetCountUpBalance())
            UpdateBalance(instantly: false);
    }

    /// <summary>For the notification's method.</summary>
    protected void Follow(Notification notification) =>
        UpdateBalance(instantly: notification.data is not { } data || !Convert.ToBoolean(data["animate"]));

    public void UpdateBalance(bool instantly)
    {
        if (!text.Exists())
        {
            Log.Error("text not set on " + Object.Name, this);
            return;
        }
        var update = (Balance: GetCountUpBalance(), Clock.Frame);
        // A change is told twice in its frame: by the controller's listener and by the notification.
        var isKnown = shown == update;
        shown = update;
        if (instantly)
        {
            text.Set(update.Balance);
            artificialTargetBalance = 0;
            return;
        }
        if (isKnown)
            return;
        text.CountUp(update.Balance, countUpTime);
        if (punchSequence is { IsOver: false })
            loops++;
        else
            Punch();
    }

    /// <summary>Forgets a motion that belongs to an earlier change.</summary>
    internal void HaltPunch()
    {
        punchSequence?.Kill();
        loops = 0;
    }

    void Punch() => punchSequence = currencyIcon.PunchScale(punchGrowth, PunchSeconds, vibrato: 1).Then(PlayAnotherPunchTween);

    void PlayAnotherPunchTween()
    {
        if (loops > 0)
        {
            loops--;
            Punch();
            return;
        }
        artificialTargetBalance = 0;
        OnAnimateComplete?.Invoke();
    }
}
