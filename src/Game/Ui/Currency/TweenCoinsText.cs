namespace Game;

/// <summary>A number that can count up and down to a new value.</summary>
public sealed class TweenCoinsText : Component
{
    const float HideDelay = 0.5f;

    public Label coinText = null!;

    /// <summary>Hides the number a moment after a count ends.</summary>
    public bool disableAfterTween = true;

    Tween? tween;
    DelayedCall? hiding;
    bool usingDecimal;

    public decimal currentTextValue { get; private set; }

    protected override void OnStarted() => usingDecimal = App.Meta.CoinsHaveCents;

    /// <summary>Shows a value at once.</summary>
    public void Set(decimal value)
    {
        HaltImmediate();
        usingDecimal = false;
        Show(value);
    }

    public void Tween(decimal start, decimal end, float seconds)
    {
        HaltImmediate();
        tween = Tweens.Count(start, end, seconds, Show).On(this).Then(() =>
        {
            if (disableAfterTween)
                hiding = After(HideDelay, () => coinText.Object.Active = false);
        });
    }

    /// <summary>From the value shown now; down as well.</summary>
    public void CountUp(decimal end, float seconds) => Tween(currentTextValue, end, seconds);

    /// <summary>Stops where it is.</summary>
    public void HaltImmediate()
    {
        tween?.Kill();
        hiding?.Cancel();
    }

    void Show(decimal value)
    {
        currentTextValue = value;
        coinText.Text = usingDecimal ? value.ToString(GameEcon.numberFormatDecimal, LocalNumbers.Format) : LocalNumbers.Show(value);
    }
}
