using static Game.Look;

namespace Game;

/// <summary>How long until something ends, in the text of its object.</summary>
public sealed class Countdown : FrameSkipper
{
    /// <summary>By the clock of the app, in UTC.</summary>
    public required Func<DateTime> End { get; init; }

    /// <summary>Once, when the time is over.</summary>
    public Action? Ended { get; init; }

    /// <summary>How the time is written.</summary>
    public Func<TimeSpan, string> Format { get; init; } = Long;

    bool isOver;

    /// <summary>A dark plate with an hourglass and the time.</summary>
    public static SceneObject View(Func<DateTime> end, Action? ended = null, float size = 46, Func<TimeSpan, string>? format = null)
    {
        var text = Caption(size: size, name: "time");
        text.Object.Add(new Countdown { End = end, Ended = ended, Format = format ?? Long });
        return new SceneObject("Countdown") { Plate(), new Row { Spacing = size * 0.3f, Padding = new(size * 0.6f, size * 0.2f) }, Icon("hourglass", size * 1.1f), text };
    }

    /// <summary>The two largest units: "2 d 5 h", "5 h 7 min", "7 min", "42 s".</summary>
    public static string Short(TimeSpan left) => left switch
    {
        { Ticks: <= 0 } => "0 s",
        { TotalDays: >= 1 } => $"{left.Days} d {left.Hours} h",
        { TotalHours: >= 1 } => $"{left.Hours} h {left.Minutes} min",
        { TotalMinutes: >= 1 } => $"{left.Minutes} min",
        _ => $"{left.Seconds} s",
    };

    /// <summary>"07:09", with hours "53:07:09".</summary>
    public static string Clock(TimeSpan left) => (left.TotalHours < 1 ? "" : $"{(int)left.TotalHours:00}:") + $"{left.Minutes:00}:{left.Seconds:00}";

    /// <summary>With days: "2:05:07:09".</summary>
    public static string Long(TimeSpan left) => $"{left.Days}:{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}";

    protected override void UpdateLogic()
    {
        var left = End() - DateTimeCheat.UtcNow;
        isOver &= left.Ticks < 0;
        var shown = left.Ticks < 0 ? TimeSpan.Zero : left;
        Object.SetText(Format(shown));
        if (left.Ticks >= 0 || isOver)
            return;
        isOver = true;
        Ended?.Invoke();
    }
}
