namespace Engine;

/// <summary>Moves one property of its target from the value it has at the start.</summary>
/// <param name="goal">The end value, when it depends on the start value.</param>
sealed class ValueTween<TTarget, TValue> : Tween where TTarget : class
{
    readonly TTarget target;
    readonly Func<TTarget, TValue> get;
    readonly Action<TTarget, TValue> set;
    readonly Func<TValue, TValue, TValue>? goal;
    readonly TValue wanted;
    readonly float seconds;
    TValue start, end;

    /// <summary>Whether a step on the way is worth a new picture. Both ends are always shown.</summary>
    public Func<TTarget, TValue, bool>? IsSeen { private get; init; }

    public ValueTween(TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set, TValue wanted, float seconds, Func<TValue, TValue, TValue>? goal = null)
    {
        (this.target, this.get, this.set, this.wanted, this.seconds, this.goal) = (target, get, set, wanted, seconds, goal);
        (start, end) = (wanted, wanted);
        Owner = target as IMortal;
        Easing = Ease.OutQuad;
    }

    protected internal override double Length => seconds;

    protected override void Begin()
    {
        start = get(target);
        end = goal == null ? wanted : goal(start, wanted);
    }

    protected override void Render(double time, bool silently)
    {
        var value = Blend<TValue>.Mix(start, end, seconds > 0 ? (float)(time / seconds) : 1);
        if (time <= 0 || time >= seconds || IsSeen?.Invoke(target, value) != false)
            set(target, value);
    }
}
