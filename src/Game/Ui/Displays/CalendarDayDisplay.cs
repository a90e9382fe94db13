/*
 * Shows one cell of a month grid by switching between three backgrounds and hiding or showing the
 * number. Setup gives the cell a date and lets Deselect choose the look by comparing that date
 * with today; Select overrides that look until the next Deselect or Setup. Cells are reused from
 * month to month, so each setup method must undo what an earlier one left, such as an inactive
 * object or the placeholder mark.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A day of a <see cref="CalendarDisplay"/>, with a look of its own for past days, today and those to come.</summary>
public class CalendarDayDisplay : MyButton
{
    public Label dayText = null!;
    public SceneObject bg_past = null!, bg_present = null!, bg_future = null!;

    public Action<CalendarDayDisplay>? OnClicked;

    /// <summary>An empty place before the first of the month.</summary>
    public bool IsPlaceholder { get; private set; }

    /// <summary>
    /// Stays at -1 until the first Setup, and keeps its old value when the cell turns into a
    /// placeholder or goes inactive.
    /// </summary>
    public int Day { get; private set; } = -1;
    public int Month { get; private set; } = -1;
    public int Year { get; private set; } = -1;

    /// <summary>The cell with its three backgrounds below the number. The grid gives it its size.</summary>
    public virtual SceneObject View(string name)
    {
        bg_past = Ground("past", Palette.Mist);
        bg_past.Add(Icon("check", 56, Palette.SoftInk.Fade(0.5f)));
        bg_present = Ground("present", Palette.Gold);
        bg_future = Ground("future", Palette.Sand);
        dayText = Heading(size: 46, name: "day");
        return new SceneObject(name) { new PushButton(), this, bg_past, bg_present, bg_future, dayText.Object.Fill() };
    }

    public override void OnButtonClick()
    {
        // A placeholder stays active to hold its place in the grid, so a tap can still reach it.
        if (IsPlaceholder)
            return;
        base.OnButtonClick();
        OnClicked?.Invoke(this);
    }

    public virtual void Setup(int day, int month, int year, bool selectCurrentDate)
    {
        // Both must be set before Deselect, which returns early for a placeholder or an inactive
        // cell and would leave the old look.
        Object.Active = true;
        IsPlaceholder = false;
        (Day, Month, Year) = (day, month, year);
        dayText.Text = $"{day}";
        Deselect(selectCurrentDate);
    }

    /// <summary>After the month's last day.</summary>
    public virtual void SetupAsInactive() => Object.Active = false;

    public virtual void SetupAsGridPlaceholder()
    {
        Object.Active = true;
        IsPlaceholder = true;
        // No background equals null, so all three go off and the cell is blank.
        Show(null, hasNumber: false);
    }

    /// <summary>
    /// The check mark stands in place of the number.
    /// </summary>
    public virtual void SetupAsPast() => Show(bg_past, hasNumber: false);
    public virtual void SetupAsPresent() => Show(bg_present, hasNumber: true);
    public virtual void SetupAsFuture() => Show(bg_future, hasNumber: true);

    /// <summary>
    /// Takes the look of today whatever the date, so a selected past day shows its number again.
    /// </summary>
    public virtual void Select() => SetupAsPresent();

    /// <param name="selectCurrentDate">Today keeps its own look.</param>
    public virtual void Deselect(bool selectCurrentDate)
    {
        // Such a cell has no date of its own: it may hold one from another month, or -1, from
        // which DateTime would throw.
        if (IsPlaceholder || !Object.Active)
            return;
        // If today is the 10th, the 9th looks past and the 11th future; the 10th looks present
        // only with selectCurrentDate, otherwise future.
        var date = new DateTime(Year, Month, Day);
        if (date < DateTimeCheat.Today)
            SetupAsPast();
        else if (date == DateTimeCheat.Today && selectCurrentDate)
            SetupAsPresent();
        else
            SetupAsFuture();
    }

    void Show(SceneObject? background, bool hasNumber)
    {
        dayText.Object.Active = hasNumber;
        foreach (var one in new[] { bg_past, bg_present, bg_future })
            one.Active = one == background;
    }

    static SceneObject Ground(string name, SKColor color) => new SceneObject(name) { new Shape { Fill = color, Radius = 24 } }.Fill();
}
