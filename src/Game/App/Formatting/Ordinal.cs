/*
 * Looks at the last two digits before the last one, so 11 and 112 take "th" while 21 takes "st".
 */
namespace Game;

/// <summary>English ordinals.</summary>
public static class Ordinal
{
    /// <summary>The suffix alone: "st", "nd", "rd" or "th".</summary>
    public static string AddOrdinal(int num) => (num % 100, num % 10) switch
    {
        (11 or 12 or 13, _) => "th",
        (_, 1) => "st",
        (_, 2) => "nd",
        (_, 3) => "rd",
        _ => "th",
    };

    /// <summary>
    /// A language can reorder the parts through its own "ordinal_format".
    /// </summary>
    public static string GetOrdinalFormat(int num) => string.Format(Localization.Localize("ordinal_format", "{0}{1}"), num.ToString("#,##0", LocalNumbers.Format), AddOrdinal(num));
}
