using static Game.Look;

namespace Game;

/// <summary>In a level: the event in which the player was last successful, and how far it is.</summary>
public sealed class EventBadge : FrameSkipper
{
    const float Radius = 56;

    required public LiveEvent Event { get; set; }
    required public Label Amount { get; init; }

    public static SceneObject? View()
    {
        var current = GameEventsManager.Current;
        if ((current.Find(one => one.IsReady) ?? current.MaxBy(one => one.Progress.LatestSuccess)) is not { } shown)
            return null;
        var disc = Disc("Event", shown.Icon, Radius);
        disc.Clicked = () => Popups.Open(new EventsListPopup());
        var amount = Pill(shown.ProgressText, 27, 0.86f, "amount");
        disc.Object.Add(amount.Object.At(0, -8, Anchors.Bottom));
        disc.Object.Add(new EventBadge { Event = shown, Amount = amount });
        return disc.Object;
    }

    /// <summary>Turns to this event, for something that is on its way there. Null where there is no badge.</summary>
    public static SceneObject? Show(LiveEvent one)
    {
        if (Scenes.Find<EventBadge>() is not { } badge)
            return null;
        if (badge.Event != one)
            badge.Object.Find(badge.Event.Icon)!.Get<Image>()!.Sprite = Resources.Sprite("icons/" + one.Icon);
        badge.Object.Find(badge.Event.Icon)!.Name = one.Icon;
        badge.Event = one;
        return badge.Object;
    }

    protected override void UpdateLogic()
    {
        if (Amount.Text == Event.ProgressText)
            return;
        Amount.Text = Event.ProgressText;
        Object.PunchScale(0.25f, 0.4f);
    }
}
