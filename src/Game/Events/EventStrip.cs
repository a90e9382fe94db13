/*
 * Shows one current event at a time on a strip that can be tapped. The index picks the event, and
 * an index equal to their number stands for the entry that leads to the full list. The arrows move
 * it through Step, and UpdateLogic then brings the strip in line with the manager's list. It
 * rebuilds the content only when a text made of the shown values differs from the last one.
 */
using static Game.Look;

namespace Game;

/// <summary>In the lobby: the events one at a time, with arrows from one to the next. After the last comes the way to all of them.</summary>
public sealed class EventStrip : FrameSkipper
{
    const float Width = 600, Height = 132, ArrowWidth = 64, Inside = Width - 2 * ArrowWidth, IconSize = 96, StepSeconds = 0.2f;

    readonly SceneObject place = new SceneObject("place").Fill(ArrowWidth, 0, ArrowWidth, 0);
    readonly Shape face = Field(38);
    SceneObject view = null!, arrows = null!;

    /// <summary>As many as there are events: all of them.</summary>
    int index;

    /// <summary>
    /// What was drawn last, as text. It starts empty, which no real key is, so the first
    /// UpdateLogic always draws.
    /// </summary>
    string look = "";

    public static SceneObject View()
    {
        var strip = new EventStrip();
        strip.arrows = new SceneObject("arrows") { strip.Arrow("PreviousEvent", -1).At(ArrowWidth / 2, 0, Anchors.Left), strip.Arrow("NextEvent", 1).At(-ArrowWidth / 2, 0, Anchors.Right) }.Fill();
        strip.view = new SceneObject("view")
        {
            CardFace(48), new TouchArea(), new PushButton { Clicked = strip.Open }, new ButtonSound(),
            new SceneObject("face") { strip.face }.Fill(12, 12, 12, 12), strip.place, strip.arrows,
        }.Fill();
        var made = new SceneObject("EventStrip") { strip, strip.view };
        made.Size = new(Width, Height);
        // Fills the strip before it is handed out. It has to come after arrows and view are set,
        // because UpdateLogic uses both.
        strip.UpdateLogic();
        return made;
    }

    SceneObject Arrow(string name, int way)
    {
        var arrow = new SceneObject(name) { new TouchArea(), new PushButton { Clicked = () => Step(way) }, new ButtonSound(), Icon(way < 0 ? "arrow-left" : "arrow-right", 46, Palette.SoftInk) };
        arrow.Size = new(ArrowWidth, Height);
        return arrow;
    }

    static LiveEvent? At(int index) => GameEventsManager.Current.ElementAtOrDefault(index);

    void Step(int way)
    {
        var positions = GameEventsManager.Current.Count + 1;
        // Adding positions first keeps the remainder from going negative. With three events there
        // are four positions, and a step back from 0 gives (0 - 1 + 4) % 4 = 3, the entry for all
        // events.
        index = (index + way + positions) % positions;
        UpdateLogic();
        // A slide still under way is stopped first, or it would go on moving X against the new
        // one. The content then starts 96 to the side it comes from and glides to 0.
        place.KillTweens();
        place.X = way * IconSize;
        place.MoveXTo(0, StepSeconds).Ease(Ease.OutQuad);
    }

    void Open()
    {
        if (At(index) is { } one)
            one.Open();
        else
            Popups.Open(new EventsListPopup());
    }

    /// <summary>When an event has ended, the first takes its place. A prize that waits comes before the others.</summary>
    protected override void UpdateLogic()
    {
        var events = GameEventsManager.Current;
        view.Active = events.Count > 0;
        arrows.Active = events.Count > 1;
        // Equal to the count is still valid. From index 2, a fall to two events leads to the entry
        // for all, a fall to one back to 0.
        if (index > events.Count)
            index = 0;
        var shown = At(index);
        var now = $"{index} {events.Count} {shown?.Type} {shown?.ProgressText} {shown?.HasNews}";
        if (now == look)
            return;
        look = now;
        face.Fill = (shown?.Color ?? Palette.Accent).Fade(0.22f);
        // Goes through a copy, so that destroying parts can't disturb the loop.
        foreach (var part in place.Children.ToArray())
            part.Destroy();
        place.Add(shown != null ? Content(shown) : All(events));
    }

    static SceneObject Content(LiveEvent one)
    {
        var (icon, title) = (Icon(one.Icon, IconSize).Object, Heading(one.Title, 36, name: "title"));
        (title.Wraps, title.Align) = (false, Align.Left);
        title.Object.Size = new(Inside - IconSize - 16, 44);
        title.Object.Pivot = new(0, 0.5f);
        var state = InRow(10, one.Goal > 0 ? one.RowView(150, 46) : null, EventLook.TimeLeft(one, 30));
        state.Pivot = new(0, 0.5f);
        if (one.HasNews)
            icon.Add(NewsMark(44));
        return new SceneObject(one.Type + "Now") { icon.At(IconSize / 2, 0, Anchors.Left), title.Object.At(IconSize + 14, 26, Anchors.Left), state.At(IconSize + 14, -26, Anchors.Left) }.Fill();
    }

    /// <summary>
    /// Inside is 600 - 2 * 64 = 472 and an icon with its gap takes 64, so at most seven icons stand
    /// in the row.
    /// </summary>
    static SceneObject All(List<LiveEvent> events) => new SceneObject("AllEvents")
    {
        Heading(Localization.Localize("view_all_events_upper", "VIEW ALL EVENTS"), 38).Object.At(0, 28),
        InRow(12, [.. events.Take((int)(Inside / (52 + 12))).Select(one => (SceneObject?)Icon(one.Icon, 52).Object)]).At(0, -26),
    }.Fill();
}
