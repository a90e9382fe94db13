/*
 * Builds one card for a single event and chooses its parts by state: when the event is ready it
 * shows the won text and a collect button, otherwise the explanation, a play button and a closer.
 * Collect takes the prize through the event and then lets it fly from the popup.
 */
using static Game.Look;

namespace Game;

/// <summary>What an event is about, how far the player is, and the prize when it is won.</summary>
public sealed class EventPopup : Popup
{
    const float Width = 940, BarWidth = 700;

    public required LiveEvent Event;

    public static EventPopup Example() => new() { Event = new WildWeekendHandler() };

    protected override SceneObject View() => Card(Width,
        Shining(Event.Icon, 220, Event.Color),
        Heading(Event.Title, 78),
        Event.Run is { } run ? Countdown.View(() => run.timeEnd, size: 40) : null,
        Paragraph(Event.IsReady ? Event.WonText : Event.Explanation),
        Event.Details(),
        Event.Goal > 0 ? EventLook.Bar(Event, BarWidth) : null,
        Event.Reward is { } reward ? EventLook.Prize(reward) : null,
        Event.IsReady ? Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect)
            : EventLook.PlayButton(this),
        Event.IsReady ? null : Closer(Close));

    void Collect()
    {
        // Read before Event.Collect, so that the flights don't depend on what Reward gives
        // afterwards.
        var (coins, golden) = (Event.Reward?.Coins ?? 0, Event.Reward?.Golden ?? 0);
        if (!Event.Collect())
            return;
        Object.Find("card/Collect")?.Get<PushButton>()?.Interactable = false;
        if (golden > 0)
            Currency.Golden.Fly(from: Object, amount: golden);
        // The flight of the coins closes the popup; without coins nothing else would, so it closes
        // at once.
        if (coins > 0)
            Currency.Coins.Fly(from: Object, amount: coins, then: Close);
        else
            Close();
    }
}
