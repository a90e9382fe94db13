/*
 * Shows one calendar cell, whose look depends on which SetupAs method runs. Past and present days
 * go through ShowStars, which reads both challenges from the manager's history; future days and
 * placeholders hide their stars. View must run first, as it creates the objects that the others
 * switch on and off.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A day with the stars of its two challenges, the morning's above.</summary>
public sealed class DailyChallengeDay : CalendarDayDisplay
{
    const float StarSize = 31, Radius = 24;

    static readonly SKColor perfect = Palette.Hex("#FFE08A");

    SceneObject stars = null!, frame = null!;

    /// <summary>
    /// Valid only once Setup has given the cell a real day.
    /// </summary>
    public DateOnly Date => new(Year, Month, Day);

    public override SceneObject View(string name)
    {
        bg_past = Ground("past", Palette.Sand);
        bg_present = Ground("present", Palette.Sand);
        bg_future = Ground("future", Palette.Mist);
        dayText = Heading(size: 34, name: "day");
        // Lies over the whole cell, so it must not be touchable, or it would take the taps meant
        // for the button.
        frame = new SceneObject("frame") { Active = false, Content = { new Shape { Fill = SKColors.Transparent, Outline = new(7, Palette.Accent), Radius = Radius, Touchable = false } } }.Fill();
        stars = new SceneObject("stars") { new Column { Spacing = -5 } };
        var number = dayText.Object;
        number.Size = new(80, 40);
        return new SceneObject(name) { new PushButton(), this, bg_past, bg_present, bg_future, number.At(0, -24, Anchors.Top), stars.At(0, 36, Anchors.Bottom), frame };
    }

    public override void Setup(int day, int month, int year, bool selectCurrentDate)
    {
        base.Setup(day, month, year, selectCurrentDate);
        Object.Name = $"Day{day}";
    }

    public override void SetupAsPast()
    {
        base.SetupAsPast();
        ShowStars(bg_past);
    }

    public override void SetupAsPresent()
    {
        base.SetupAsPresent();
        ShowStars(bg_present);
    }

    public override void SetupAsFuture()
    {
        base.SetupAsFuture();
        stars.Active = false;
    }

    public override void SetupAsGridPlaceholder()
    {
        base.SetupAsGridPlaceholder();
        stars.Active = false;
    }

    public override void Select() => frame.Active = true;

    public override void Deselect(bool selectCurrentDate)
    {
        frame.Active = false;
        // Passes true whatever the caller gave.
        base.Deselect(selectCurrentDate: true);
    }

    void ShowStars(SceneObject ground)
    {
        dayText.Object.Active = true;
        stars.Active = true;
        // A cell can be set up more than once; without this, each time would add two more rows.
        stars.DestroyChildren();
        var (morning, evening) = (Won(isMorning: true), Won(isMorning: false));
        stars.Add(DailyChallengeStars.Row(morning, StarSize, -2, isFaint: true));
        stars.Add(DailyChallengeStars.Row(evening, StarSize, -2, isFaint: true));
        // Gold needs 3 + 3 = 6 stars, so 3 + 2 stays sand. The plain colour is set too, since the
        // cell may have been gold for another day.
        ground.Get<Shape>()!.Fill = morning + evening == 2 * DailyChallengeEconomy.MostStars ? perfect : Palette.Sand;
    }

    /// <summary>
    /// Without a manager the challenge counts as having no stars.
    /// </summary>
    int Won(bool isMorning) => DailyChallengeManager.Instance?.History[new(Date, isMorning)] ?? 0;

    static SceneObject Ground(string name, SKColor color) => new SceneObject(name) { new Shape { Fill = color, Radius = Radius } }.Fill();
}
