/*
 * Lists the packs that exist, with their ids, icons, colours and prices, and gives the seasonal
 * ones their dates. Series makes numbered packs of one title, Season a single pack that needs
 * dates. LimitPacks changes the packs in the list itself, so whoever holds one sees the new dates.
 */
using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>The catalogue of packs.</summary>
public static class CategoryPackData
{
    /// <summary>
    /// Progress and marks are kept under the pack id, so ids must stay unique and keep their
    /// meaning. A series takes one id per cost: the seven costs of ADJECTIVES use 5 to 11, and FOOD
    /// begins at 12. The manager keeps its marks as bits of one int, so ids must also stay below
    /// 32.
    /// </summary>
    public static readonly List<CategoryPackInfo> packList =
    [
        .. Series(0, "ANIMALS", "paw", "#E8833A", 0, 700),
        .. Series(2, "PLANTS", "herb", "#4CAF6D", 400),
        .. Series(3, "COMPUTERS", "laptop", "#5B7BD5", 500),
        .. Series(4, "SPORTS", "football", "#D95763", 100),
        .. Series(5, "ADJECTIVES", "art", "#9C6ADE", 200, 300, 500, 700, 900, 1200, 1500),
        .. Series(12, "FOOD", "apple", "#E2574C", 200, 1200),
        .. Series(14, "TRANSPORT", "car", "#3E9FC9", 300),
        .. Series(15, "ADVERBS", "speech", "#C77B30", 400, 1500),
        .. Series(17, "SHIPS", "sailboat", "#2F86A6", 900),
        Season(18, "SPRING", "tulip", "#EE86B7"),
        Season(19, "SUMMER", "sun", "#F2A93B"),
        Season(20, "FALL", "maple-leaf", "#C8622D"),
        Season(21, "WINTER", "snowflake", "#6FA8DC"),
        Season(22, "HALLOWEEN", "pumpkin", "#E67E22"),
        Season(23, "CHRISTMAS", "christmas", "#2E8B57"),
        Season(24, "THANKSGIVING", "turkey", "#B5651D"),
        Season(25, "INDEPENDENCE DAY", "fireworks", "#3F5FBF"),
        Season(26, "VALENTINE'S DAY", "heart", "#E0447C"),
        Season(27, "BACK TO SCHOOL", "backpack", "#C94F4F"),
    ];

    /// <summary>Takes the economy's list of seasons; entries that aren't complete or name no pack are skipped.</summary>
    public static void LimitPacks(object? seasons)
    {
        // Null, or anything that isn't a list, counts as an empty one. The id may name any pack,
        // and an ordinary pack found here becomes time limited as well.
        foreach (var season in (seasons as IList)?.OfType<IDictionary>() ?? [])
            if (LooseValue.TryRead<int>(season["id"], out var id) && LooseValue.TryRead<DateTime>(season["start_date"], out var start)
                && LooseValue.TryRead<float>(season["duration"], out var days) && days >= 0)
                packList.Find(pack => pack.packId == id)?.SetTimeLimited(start, days);
    }

    static IEnumerable<CategoryPackInfo> Series(int firstId, string title, string icon, string color, params decimal[] costs)
    {
        // Holds seven numerals, so a series can have at most seven costs; an eighth would index
        // past the end.
        string[] numerals = ["I", "II", "III", "IV", "V", "VI", "VII"];
        return costs.Select((cost, i) => new CategoryPackInfo(firstId + i, title, numerals[i], cost, icon, SKColor.Parse(color)));
    }

    /// <summary>
    /// Seasonal from the start but without dates, so the pack can't be bought until LimitPacks sets
    /// them.
    /// </summary>
    static CategoryPackInfo Season(int id, string title, string icon, string color) => new(id, title, "I", 900, icon, SKColor.Parse(color), isSeasonal: true);
}
