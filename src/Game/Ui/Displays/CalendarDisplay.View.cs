/*
 * Builds the calendar's objects: the month's name, with or without arrows, over a grid of seven
 * columns. View fills monthText and dayGrid, which Setup writes to, so it has to come before any
 * Setup; the grid starts empty and gets its cells there.
 */
using static Game.Look;

namespace Game;

public partial class CalendarDisplay
{
    const float Gap = 12;

    /// <param name="canTurn">With arrows to other months.</param>
    public static SceneObject View(CalendarDisplay calendar, float width, bool canTurn = true)
    {
        // Seven cells and the six gaps between them fill the width: 912 gives (912 - 72) / 7 =
        // 120.
        var cell = (width - 6 * Gap) / 7;
        calendar.monthText = Heading(size: 56, name: "month");
        calendar.monthText.Object.Size = new(width - 280, 80);
        calendar.dayGrid = new SceneObject("days") { new Grid { Columns = 7, CellSize = new(cell), Spacing = new(Gap) } };
        return new SceneObject("Calendar")
        {
            calendar,
            new Column { Spacing = 26 },
            canTurn ? InRow(30, Turner("PreviousMonth", "arrow-left", calendar.PrevMonth), calendar.monthText, Turner("NextMonth", "arrow-right", calendar.NextMonth)) : calendar.monthText,
            calendar.dayGrid,
        };
    }

    static SceneObject Turner(string name, string arrow, Action clicked)
    {
        var turner = Disc(name, arrow, 50, 1.3f);
        turner.Clicked = clicked;
        // The icon is found by the arrow's own name.
        turner.Object.Find(arrow)!.Get<Image>()!.Color = Palette.Ink;
        return turner;
    }
}
