using System.Globalization;

namespace Game;

/// <summary>One of the two challenges of a day, by the player's own calendar. What it brings counts under its own day, whenever it is played.</summary>
public readonly record struct DailyChallenge(DateOnly Day, bool IsMorning)
{
    const int EveningHour = 12;
    const string DayFormat = "yyyy-MM-dd";

    public static DateOnly Today => DateOnly.FromDateTime(DateTimeCheat.Now);

    /// <summary>The one that is on.</summary>
    public static DailyChallenge Now => new(Today, DateTimeCheat.Now.Hour < EveningHour);

    public bool IsNow => this == Now;

    /// <summary>Its day or its evening has yet to come.</summary>
    public bool IsAhead => Day > Today || Day == Today && !IsMorning && Now.IsMorning;

    public string Title => IsMorning ? Localization.Localize("morning_challenge_upper", "MORNING CHALLENGE") : Localization.Localize("evening_challenge_upper", "EVENING CHALLENGE");

    public string Icon => IsMorning ? "sun-face" : "moon-face";

    /// <summary>As the server calls it.</summary>
    public string Period => IsMorning ? "m" : "e";

    public override string ToString() => Day.ToString(DayFormat) + Period;

    public static DailyChallenge? Parse(string text) =>
        text.Length > DayFormat.Length && DateOnly.TryParseExact(text[..^1], DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? new(day, text[^1] == 'm') : null;
}
