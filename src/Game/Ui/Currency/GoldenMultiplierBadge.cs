/*
 * Shows the total golden multiplier on a button. The label is written anew on start, on the
 * multiplier's notification and after each purchase result, always by asking the manager, so no
 * value is kept here.
 */
using static Game.Look;

namespace Game;

/// <summary>The badge beside the golden counter that tells how many times over golden currency is paid.</summary>
public sealed class GoldenMultiplierBadge : Component
{
    public Button multiplierButton = null!;
    public Label multiplierText = null!;

    [Template("Prefabs/StatViews/StatView_GoldenMultiplier")]
    static SceneObject View(GoldenMultiplierBadge badge)
    {
        badge.multiplierButton = Push("multiplier", "", Tone.Action, 130, 76);
        // Relies on the child path that Push builds; another layout there would leave no label to
        // write to.
        badge.multiplierText = badge.multiplierButton.Object.Find("content/label")!.Get<Label>()!;
        badge.multiplierButton.Object.Add(badge);
        return badge.multiplierButton.Object;
    }

    public SceneObject GetButtonTransform => multiplierButton.Object;

    protected override void OnCreated()
    {
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnGoldenMultiplierUpdate));
        if (SubscriptionManager.Instance is { } tickets)
            tickets.purchaseResult += OnPurchaseResult;
    }

    protected override void OnStarted() => OnGoldenMultiplierUpdate();

    protected override void OnDestroyed()
    {
        if (SubscriptionManager.Instance is { } tickets)
            tickets.purchaseResult -= OnPurchaseResult;
    }

    /// <summary>
    /// The outcome doesn't matter, as the total is read afresh either way.
    /// </summary>
    void OnPurchaseResult(bool success) => OnGoldenMultiplierUpdate();

    /// <summary>
    /// Without a manager it reads 1X. The format drops a zero decimal, so 2.0 reads 2X.
    /// </summary>
    void OnGoldenMultiplierUpdate() => multiplierText.Text = $"{GoldenMultiplierManager.Instance?.GetTotalMultipliers() ?? 1:##.#}X";
}
