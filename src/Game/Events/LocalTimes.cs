/*
 * Turns a UTC moment into the player's weekday and hour by adding DateTimeCheat.LocalOffset first,
 * so late Sunday in UTC may already be Monday.
 */
using System.Globalization;

namespace Game;

/// <summary>A moment as it is where the player lives, as in "Sunday at 9pm".</summary>
static class LocalTimes
{
    public static string Day(DateTime utc) => Local(utc).DayOfWeek switch
    {
        DayOfWeek.Monday => Localization.Localize("monday", "Monday"),
        DayOfWeek.Tuesday => Localization.Localize("tuesday", "Tuesday"),
        DayOfWeek.Wednesday => Localization.Localize("wednesday", "Wednesday"),
        DayOfWeek.Thursday => Localization.Localize("thursday", "Thursday"),
        DayOfWeek.Friday => Localization.Localize("friday", "Friday"),
        DayOfWeek.Saturday => Localization.Localize("saturday", "Saturday"),
        _ => Localization.Localize("sunday", "Sunday"),
    };

    /// <summary>
    /// Minutes are dropped, not rounded: 21:45 gives "9pm". The invariant culture ensures AM and
    /// PM, which some cultures leave empty.
    /// </summary>
    public static string Hour(DateTime utc) => Local(utc).ToString("htt", CultureInfo.InvariantCulture).ToLowerInvariant();

    static DateTime Local(DateTime utc) => utc + DateTimeCheat.LocalOffset;
}
