using Game;

namespace Pimsett;

/// <summary>The golden currency as a plain number, which counts up whenever it appears.</summary>
public sealed class StarsBalance : Component
{
    const float CountSeconds = 1;

    public TweenCoinsText balanceText = null!;

    /// <summary>Counts again whenever the balance changes.</summary>
    public bool listenForUpdate;

    public void Init(int initialStars) => balanceText.Set(initialStars);

    protected override void OnEnabled()
    {
        OnStarsChanged();
        if (listenForUpdate)
            NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnStarsChanged));
    }

    void OnStarsChanged() => balanceText.CountUp(Currency.Golden.Balance, CountSeconds);
}
