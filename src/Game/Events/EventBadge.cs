using static Game.Look;

namespace Game;

/// <summary>In a level: the event that matters most there, and how far it is.</summary>
public sealed class EventBadge : FrameSkipper
{
    const float Radius = 56, WidestAmount = 138;

    static readonly ParticleEffect sparkle = ParticleEffects.Sparkle with { Loop = true, Rate = 9, From = BirthPlace.Ring(Radius), Size = (24, 52) };

    readonly Particles sparks = new(sparkle);

    /// <summary>What it was turned to, for the rest of the level.</summary>
    LiveEvent? chosen;

    required public LiveEvent Event { get; set; }
    required public Image Icon { get; init; }
    required public Label Amount { get; init; }

    /// <summary>A prize comes first, then what counts in this level, then the latest success.</summary>
    static LiveEvent? Foremost => GameEventsManager.Current.Where(one => PlayMode.IsNormal || one.CountsEverywhere)
        .OrderByDescending(one => one.Goal > 0).ThenByDescending(one => one.HasNews).ThenByDescending(one => one.IsInPlay).ThenByDescending(one => one.Progress.LatestSuccess).FirstOrDefault();

    public static SceneObject? View()
    {
        if (Foremost is not { } shown)
            return null;
        var disc = Disc("Event", shown.Icon, Radius);
        var amount = Pill(TextOf(shown), 37, 0.86f, "amount");
        amount.Padding = new(14, 6);
        disc.Object.Add(amount.Object.At(0, -8, Anchors.Bottom));
        var badge = new EventBadge { Event = shown, Icon = disc.Object.Find(shown.Icon)!.Get<Image>()!, Amount = amount };
        badge.FitAmount();
        disc.Clicked = badge.Open;
        disc.Object.Add(badge);
        disc.Object.Add(new SceneObject("sparks") { badge.sparks });
        return disc.Object;
    }

    /// <summary>How far it is, or how long it goes on where there is no goal.</summary>
    static string TextOf(LiveEvent one) => one.Goal > 0 || one.TimeEnd is not { } end ? one.LevelText : Countdown.Short(end - DateTimeCheat.UtcNow);

    /// <summary>To a prize that waits, otherwise to all events.</summary>
    void Open()
    {
        if (Event.HasNews)
            Event.Open();
        else
            Popups.Open(new EventsListPopup());
    }

    /// <summary>Turns to this event, for something that is on its way there. Null where there is no badge.</summary>
    public static EventBadge? Show(LiveEvent one)
    {
        if (Scenes.Find<EventBadge>() is not { } badge)
            return null;
        badge.chosen = one;
        badge.TurnTo(one);
        return badge;
    }

    /// <summary>Beside it, where no letters are covered.</summary>
    public void Announce(string text) => DynamicToolTip.Announce(this, text, ToolTipSide.Right);

    void TurnTo(LiveEvent one)
    {
        if (one != Event)
            Icon.Sprite = Resources.Sprite("icons/" + one.Icon);
        Event = one;
    }

    /// <summary>For a level in which the event asks more than usual.</summary>
    void Sparkle(bool on)
    {
        if (on)
            sparks.Play();
        else
            sparks.Stop();
    }

    protected override void UpdateLogic()
    {
        var before = Event;
        TurnTo(GameEventsManager.Current.Where(one => one.LevelTimeLeft != null).MinBy(one => one.LevelTimeLeft) ?? (chosen is { IsShown: true } ? chosen : Foremost) ?? Event);
        if (Event.HasLevel != sparks.IsPlaying)
            Sparkle(Event.HasLevel);
        var text = Event.LevelTimeLeft is { } left ? $"{(int)left.TotalMinutes}:{left.Seconds:00}" : TextOf(Event);
        if (Event == before && Amount.Text == text)
            return;
        Amount.Text = text;
        FitAmount();
        Object.PunchScale(0.25f, 0.4f);
    }

    /// <summary>The buttons beside it stay free.</summary>
    void FitAmount() => Amount.Object.Scale = new(MathF.Min(1, WidestAmount / Amount.PreferredWidth));
}
