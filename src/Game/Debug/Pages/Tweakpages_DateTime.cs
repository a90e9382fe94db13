/*
 * Offers buttons and a date field that shift the simulated clock, and a scale for motion. All
 * shifts go through Move as a number of seconds, forwards or backwards, while ResetDate goes
 * straight to the clock. The two groups are independent: the time scale doesn't touch the date.
 */
namespace Game;

/// <summary>Moves the whole app through time, and its motion faster or slower.</summary>
public sealed class Tweakpages_DateTime : BrightmoorTweakpagesParent<Tweakpages_DateTime>
{
    /// <summary>
    /// All in seconds: a day is 24 * 60 * 60 = 86400.
    /// </summary>
    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    protected internal override string Title => "Date & Time";

    [Option("Simulated", Group = "Date")]
    public DateTime Date
    {
        get => DateTimeCheat.GetSimulatedDateTime();
        // The clock takes only shifts, so the new date becomes a difference: from 10:00 to 12:30
        // on the same day is 9000 seconds.
        set => Move((value - DateTimeCheat.GetSimulatedDateTime()).TotalSeconds);
    }

    [Option("+1 day")] public void NextDay() => Move(Day);
    [Option("+14 days")] public void Add14Days() => Move(14 * Day);
    [Option("+21 days")] public void Add21Days() => Move(21 * Day);
    [Option("-1 day")] public void PreviousDay() => Move(-Day);
    [Option("-14 days")] public void Take14Days() => Move(-14 * Day);
    [Option("-21 days")] public void Take21Days() => Move(-21 * Day);
    [Option("+1 hour")] public void NextHour() => Move(Hour);
    [Option("-1 hour")] public void PreviousHour() => Move(-Hour);
    [Option("+10 min")] public void Add10Minutes() => Move(10 * Minute);
    [Option("-10 min")] public void Take10Minutes() => Move(-10 * Minute);
    [Option("+15 sec")] public void Add15Seconds() => Move(15);
    [Option("-15 sec")] public void Take15Seconds() => Move(-15);
    public void ResetDate() => DateTimeCheat.ResetDateStatic();

    /// <summary>
    /// Kept from 0 to 100: -1 becomes 0 and 250 becomes 100.
    /// </summary>
    [Option("Time scale", Group = "Motion")]
    public float TimeScale { get => Clock.Scale; set => Clock.Scale = Math.Clamp(value, 0, 100); }

    /// <summary>
    /// Hides the parent's static method, so it must be called through this class for the date label
    /// to follow. Only the name SimulatedDate redraws the label.
    /// </summary>
    public static new void NotifyPropertyChanged(string name)
    {
        BrightmoorTweakpagesParent<Tweakpages_DateTime>.NotifyPropertyChanged(name);
        if (name == "SimulatedDate")
            DateDisplay.UpdateDateTimeDisplay();
    }

    /// <summary>
    /// The cast cuts fractions towards zero, so 90.9 seconds moves the clock by 90 and -90.9 by
    /// -90.
    /// </summary>
    static void Move(double seconds) => DateTimeCheat.AddSecondsStatic((int)seconds, postNotification: true);
}
