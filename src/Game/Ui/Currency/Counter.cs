namespace Game;

/// <summary>A number with its icon. It looks for itself what it has to show and counts up or down to it, so that nobody can forget to tell it.</summary>
public sealed class Counter : Component
{
    const float CountSeconds = 0.5f, LandingSeconds = 0.15f, PunchSeconds = 0.35f, PunchGrowth = 0.15f;

    public required Func<decimal> Value { get; init; }

    /// <summary>Whose balance it shows; null for another number.</summary>
    public Currency? Currency { get; init; }

    public TweenCoinsText text = null!;
    public SceneObject icon = null!;

    decimal shown;
    int loops;
    Tween? punch;

    /// <summary>The counter of the currency that the player sees, if nothing lies over it.</summary>
    public static Counter? InFront(Currency currency) => Of(currency).LastOrDefault(counter => !counter.IsCovered);

    internal static IEnumerable<Counter> Of(Currency currency) => Scenes.FindAll<Counter>().Where(counter => counter.Currency == currency);

    bool IsCovered
    {
        get
        {
            var own = Object.GetAbove<Canvas>()?.Order ?? 0;
            return Object.Scene is { IsResting: true } || Hits.At(icon.ScreenPosition).Any(hit => hit.Order > own);
        }
    }

    protected override void OnEnabled() => text.Set(shown = Value());

    protected override void OnFrame()
    {
        var value = Value();
        if (value == shown)
            return;
        shown = value;
        var isLanding = Currency != null && CurrencyFlight.Has(Currency);
        text.CountUp(value, isLanding ? LandingSeconds : CountSeconds);
        if (punch is not { IsOver: false })
            Punch();
        else if (!isLanding)
            loops++;
    }

    /// <summary>Every change gets a punch of its own, one after the other.</summary>
    void Punch() => punch = icon.PunchScale(PunchGrowth, PunchSeconds, vibrato: 1).Then(() =>
    {
        if (loops == 0)
            return;
        loops--;
        Punch();
    });
}
