using static Game.Look;

namespace Game;

/// <summary>Drops in over a finished level: how an event stands, and what it brings.</summary>
public sealed class EventNotice : MessageFlyout
{
    const float WidestTitle = 560;

    public required LiveEvent Event;

    public new static EventNotice Example() => new() { Event = new LevelChallengeHandler(), Text = "12/30" };

    /// <summary>Above the card, which stays readable.</summary>
    protected override float FromTop => 118;

    protected override SceneObject Message()
    {
        var (title, text) = (Heading(Event.Title, 36, Palette.SoftInk, "title"), Heading(Text, 44, name: "text"));
        foreach (var label in new[] { title, text })
            label.Object.Width = MathF.Min(label.PreferredWidth, WidestTitle);
        return InRow(26, Icon(Event.Icon, 110), InColumn(2, title, text), Event.Reward is { } reward ? EventLook.Prize(reward, 56) : null);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Event.PlaySound();
    }
}
