namespace Game;

/// <summary>A counter that comes over everything for the gains that fly into it, in place of one that is covered or missing, and goes after the last.</summary>
sealed class VisitingCounter(Currency currency) : Component
{
    const float FadeSeconds = 0.2f, Gap = 24;

    OpacityGroup group = null!;
    bool isLeaving;

    public static Counter Place(Currency currency, SceneObject home)
    {
        var view = CounterView.AtTopRight(currency);
        var visit = new VisitingCounter(currency) { group = new() { Alpha = 0, BlocksTouches = false } };
        home.Scene!.Add(new SceneObject($"{currency.Name} counter") { new Canvas { Order = Depth.Rewards }, visit, visit.group, view }.Fill());
        if (Counter.Of(currency).FirstOrDefault(counter => counter.Object != view) is { } covered)
            view.ScreenPosition = covered.Object.ScreenPosition;
        else
            while (Scenes.FindAll<Counter>().Any(other => other.Object != view && other.Object.ContainsScreenPoint(view.ScreenBox.Center)))
                view.Y -= CounterView.Height + Gap;
        visit.group.FadeTo(1, FadeSeconds);
        return view.Get<Counter>()!;
    }

    protected override void OnFrame()
    {
        if (isLeaving || CurrencyFlight.Has(currency))
            return;
        isLeaving = true;
        group.FadeTo(0, FadeSeconds).Then(Object.Destroy);
    }
}
