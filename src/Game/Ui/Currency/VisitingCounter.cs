namespace Game;

/// <summary>A counter that comes over everything for the gains that fly into it, in place of one that is covered or missing, and goes a while after the last.</summary>
sealed class VisitingCounter(Currency currency) : Component
{
    const float FadeSeconds = 0.2f, Gap = 84, StaySeconds = 2;

    /// <summary>What the gains fly out of. Any other popup wants the room for its own heading.</summary>
    readonly bool isOverPopup = Popups.AreShown;

    OpacityGroup group = null!;
    double leavesAt;
    bool isShown;

    public static Counter Place(Currency currency, SceneObject home)
    {
        var view = CounterView.AtTopRight(currency);
        var visit = new VisitingCounter(currency) { group = new() { Alpha = 0, BlocksTouches = false } };
        var stage = Stage.View($"{currency.Name} counter", view);
        stage.Add(new Canvas { Order = Depth.Rewards });
        stage.Add(visit);
        stage.Add(visit.group);
        home.Scene!.Add(stage);
        if (Counter.Of(currency).FirstOrDefault(counter => counter.Object != view) is { } covered)
            (view.ScreenPosition, view.Scale) = (covered.Object.ScreenPosition, new(covered.Object.ScreenScale / stage.ScreenScale));
        else if (VisitorPlace.Free is { } place)
            place.Welcome(view);
        else
            while (Scenes.FindAll<Counter>().Any(other => other.Object != view && other.Object.ContainsScreenPoint(view.ScreenBox.Center)))
                view.Y -= CounterView.Height + Gap;
        return view.Get<Counter>()!;
    }

    protected override void OnFrame()
    {
        if (CurrencyFlight.Has(currency))
        {
            leavesAt = Clock.Now + StaySeconds;
            Show(true);
        }
        else if (Clock.Now >= leavesAt || Popups.AreShown && !isOverPopup)
            Show(false);
    }

    /// <summary>A gain that comes while it leaves calls it back.</summary>
    void Show(bool isShown)
    {
        if (this.isShown == isShown)
            return;
        this.isShown = isShown;
        group.KillTweens();
        var fade = group.FadeTo(isShown ? 1 : 0, FadeSeconds);
        if (!isShown)
            fade.Then(Object.Destroy);
    }
}
