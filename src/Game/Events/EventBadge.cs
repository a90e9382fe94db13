using static Game.Look;

namespace Game;

/// <summary>In a level: the event in which the player was last successful, and how far it is.</summary>
public sealed class EventBadge : FrameSkipper
{
    const float Radius = 56;

    LiveEvent? shown;
    required public Image Icon { get; init; }
    required public Label Amount { get; init; }

    /// <summary>A prize comes first, then what counts in this level.</summary>
    static LiveEvent? Foremost => GameEventsManager.Current.Where(one => one.Goal > 0)
        .OrderByDescending(one => one.IsReady).ThenByDescending(one => one.IsInPlay).ThenByDescending(one => one.Progress.LatestSuccess).FirstOrDefault();

    public static SceneObject? View()
    {
        if (Foremost is not { } foremost)
            return null;
        var disc = Disc("Event", foremost.Icon, Radius);
        disc.Clicked = () => Popups.Open(new EventsListPopup());
        var amount = Pill(foremost.ProgressText, 27, 0.86f, "amount");
        disc.Object.Add(amount.Object.At(0, -8, Anchors.Bottom));
        disc.Object.Add(new EventBadge { shown = foremost, Icon = disc.Object.Find(foremost.Icon)!.Get<Image>()!, Amount = amount });
        return disc.Object;
    }

    protected override void UpdateLogic()
    {
        if (Foremost is not { } foremost || foremost == shown && Amount.Text == foremost.ProgressText)
            return;
        if (foremost != shown)
            Icon.Sprite = Resources.Sprite("icons/" + foremost.Icon);
        (shown, Amount.Text) = (foremost, foremost.ProgressText);
        Object.PunchScale(0.25f, 0.4f);
    }
}
