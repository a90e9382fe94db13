/*
 * Turns a club's tier number into the league's name, colour and economy key. All of them start
 * from the enum's member names, which Parts splits into family and number; name and colour then
 * come from the family's entry in one table.
 */
using SkiaSharp;

namespace Game;

/// <summary>The leagues that clubs play in, from the highest down.</summary>
public enum GuildTier
{
    /// <summary>
    /// The names are data: each needs exactly one underscore and, before it, a family that the
    /// table has.
    /// </summary>
    Master_I = 1, Diamond_I, Platinum_I, Gold_I, Gold_II, Gold_III, Silver_I, Silver_II, Silver_III, Bronze_I, Bronze_II, Bronze_III, Bronze_IV, Bronze_V, Bronze_VI,
}

public static class GuildTiers
{
    public const int Highest = 1, Lowest = 15;

    static readonly Dictionary<string, (string Key, string Text, SKColor Color)> families = new()
    {
        ["Master"] = ("master_upper", "MASTER", Palette.Hex("#FFDA58")),
        ["Diamond"] = ("diamond_upper", "DIAMOND", Palette.Hex("#FFDA58")),
        ["Platinum"] = ("platinum_upper", "PLATINUM", Palette.Hex("#BCEBF7")),
        ["Gold"] = ("gold_upper", "GOLD", Palette.Hex("#F5B93A")),
        ["Silver"] = ("silver_upper", "SILVER", Palette.Hex("#B8B5D1")),
        ["Bronze"] = ("bronze_upper", "BRONZE", Palette.Hex("#E39A5C")),
    };

    /// <summary>Such as "GOLD II".</summary>
    public static string NameOf(int tier)
    {
        var (family, number) = Parts(tier);
        return $"{Localization.Localize(families[family].Key, families[family].Text)} {number}";
    }

    public static SKColor ColorOf(int tier) => families[Parts(tier).Family].Color;

    /// <summary>The key of a tier in the economy, such as "Gold II".</summary>
    internal static string KeyOf(int tier) => string.Join(' ', Parts(tier).Family, Parts(tier).Number);

    /// <summary>
    /// Tiers out of range go to the nearest end: 0 counts as Master_I, 20 as Bronze_VI. Tier 5 is
    /// Gold_II and gives "Gold" and "II".
    /// </summary>
    static (string Family, string Number) Parts(int tier) =>
        ((GuildTier)Math.Clamp(tier, Highest, Lowest)).ToString().Split('_') is [var family, var number] ? (family, number) : throw new InvalidOperationException();
}
