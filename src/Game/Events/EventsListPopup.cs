/*
 * Lists the events that go on, which open on a tap, above the announced ones, which only tell when
 * they begin. Both lists are read once, when the popup is made, and the rows are built from them.
 * When a countdown ends, Renew compares them with the manager's present lists and, if they differ,
 * puts a new popup in place of this one. Opening an event closes this popup too, and a callback
 * given to the event makes a new one.
 */
using static Game.Look;

namespace Game;

/// <summary>All events that go on, each with its progress and the time that is left. It comes back when an event that was opened from it is closed.</summary>
public sealed class EventsListPopup : Popup
{
    const float Width = 980, RowWidth = 860, RowHeight = 210, LowRowHeight = 164;
    const float AnnouncedHeight = 112, SoonHeight = 48, MostHeight = 1480;
    const float Gap = 26;
    const int ManyEvents = 6;

    /// <summary>
    /// Kept as they were when the popup was made, since Renew needs them to tell whether anything
    /// has changed.
    /// </summary>
    readonly List<LiveEvent> events = GameEventsManager.Current, announced = GameEventsManager.Announced;

    /// <summary>
    /// The card is widened to 980 + 860 + 26 = 1866 as soon as either list has more than one entry,
    /// which leaves room for a second row beside the first.
    /// </summary>
    protected override SceneObject View() => Card(Width,
        Heading(string.Format(Localization.Localize("events_x_upper", "EVENTS ({0})"), events.Count)),
        events.Count > 0 ? null : Paragraph(GameEventsManager.Instance is { cheating: true }
            ? Localization.Localize("events_clock", "This computer's clock was set back. Set it right and start the game again, and the events are back.")
            : Localization.Localize("no_events", "No event is going on right now. Come back soon!")),
        events.Count + announced.Count == 0 ? null : Rows(),
        Closer(Close)).WithWidth(wide: Math.Max(events.Count, announced.Count) > 1 ? Width + RowWidth + Gap : Width);

    SceneObject Rows()
    {
        // Both lists count together: four events and one announced keep the high rows, and one
        // more of either kind makes them low.
        var (height, gap) = events.Count + announced.Count < ManyEvents ? (RowHeight, Gap) : (LowRowHeight, 16);
        var soon = announced.Count == 0 ? null : Heading(Localization.Localize("coming_soon_upper", "COMING SOON"), 40, name: "soon");
        var (current, next) = (InCells("current", 1, new(RowWidth, height), gap), InCells("next", 1, new(RowWidth, AnnouncedHeight), gap));
        events.ForEach(one => current.Add(Row(one, height)));
        announced.ForEach(one => next.Add(Announced(one)));
        var rows = InColumn(gap, current, soon, announced.Count == 0 ? null : next);
        // An estimate of the height in a single column. Seven low rows come to 7 * 180 + 48 = 1308
        // and fit, eight come to 1488 and scroll. The heading is counted even when nothing is
        // announced.
        if (Screen.IsWide || events.Count * (height + gap) + announced.Count * (AnnouncedHeight + gap) + SoonHeight <= MostHeight)
            return rows;
        var view = new SceneObject("scroll") { new ScrollView(), rows };
        view.Size = new(RowWidth, MostHeight);
        return view;
    }

    SceneObject Row(LiveEvent one, float height)
    {
        var face = Field();
        face.Fill = one.Color.Fade(0.22f);
        var row = new SceneObject(one.Type)
        {
            face, new TouchArea(), new PushButton { Clicked = () => Open(one) },
            Icon(one.Icon, 150).Object.At(100, 0, Anchors.Left),
            From(0, Heading(one.Title, 46, name: "title").Object).At(200, 46, Anchors.Left),
            From(0, one.Goal > 0 ? one.RowView(380, 50) : Note(one)).At(200, -40, Anchors.Left),
        };
        // Beside a progress bar the time stands low. Without a goal the wide note takes that
        // place, so the time moves up to the title. An event whose end has passed gets none.
        if (EventLook.TimeLeft(one, 30, Renew) is { } time)
            row.Add(From(1, time).At(-26, one.Goal > 0 ? -40 : 46, Anchors.Right));
        if (one.HasNews)
            row.Add(NewsMark());
        row.Size = new(RowWidth, height);
        return row;
    }

    /// <summary>It can't be played yet: a tap tells when.</summary>
    SceneObject Announced(LiveEvent one)
    {
        var row = new SceneObject("Next" + one.Type) { Field(36), new TouchArea() };
        // Added once row exists, because the tip is shown at the row itself. The start is read at
        // the tap, so NextRun must still be set then.
        row.Add(new PushButton { Clicked = () => DynamicToolTip.Show(row, string.Format(Localization.Localize("event_begins", "It begins on {0} at {1}!"), LocalTimes.Day(one.NextRun!.timeStart), LocalTimes.Hour(one.NextRun.timeStart))) });
        row.Add(new ButtonSound());
        row.Add(Icon(one.Icon, 84).Object.At(100, 0, Anchors.Left));
        var title = Heading(one.Title, color: Palette.SoftInk, name: "title");
        title.Align = Align.Left;
        title.FitLine(40, 22);
        title.Object.Size = new(380, 60);
        row.Add(From(0, title.Object).At(200, 0, Anchors.Left));
        row.Add(From(1, Countdown.View(() => one.NextRun?.timeStart ?? DateTime.MinValue, Renew, 30, format: Countdown.Short)).At(-26, 0, Anchors.Right));
        row.Size = new(RowWidth, AnnouncedHeight);
        return row;
    }

    /// <summary>
    /// It begins at 200 and is 620 wide, so it ends at 820, within the row's 860.
    /// </summary>
    static SceneObject Note(LiveEvent one)
    {
        var note = Paragraph(one.Note, 30, name: "note");
        (note.Align, note.Balances, note.Size, note.MaxSize, note.MinSize, note.Object.Size) = (Align.Left, false, 0, 30, 18, new(620, 76));
        return note.Object;
    }

    /// <summary>Placed by its left (0) or right (1) side.</summary>
    static SceneObject From(float side, SceneObject part)
    {
        part.Pivot = new(side, 0.5f);
        return part;
    }

    void Open(LiveEvent one)
    {
        // The callback makes a new popup instead of showing this one again, so the lists are read
        // afresh after the event was open.
        one.Open(() => Popups.Open(new EventsListPopup()));
        Close();
    }

    /// <summary>An event that is over stays in the list while its prize waits.</summary>
    void Renew()
    {
        // The same events in the same order mean that the rows still hold, so the popup stays.
        if (events.SequenceEqual(GameEventsManager.Current) && announced.SequenceEqual(GameEventsManager.Announced))
            return;
        Popups.OpenNext(new EventsListPopup());
        Close();
    }
}
