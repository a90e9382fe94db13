/*
 * Swaps the golden apples in a finished text for what the running title collects, by plain
 * case-sensitive replacements in a fixed order. InTitle picks the list of pairs by the title's
 * GoldenKind and applies each pair to the result of the one before; apples have no list and pass
 * unchanged.
 */
namespace Game;

/// <summary>What a title's golden currency is.</summary>
public enum GoldenKind { Points, Apples, Acorns, Stars }

/// <summary>Texts speak of golden apples; some titles collect something else.</summary>
static class GoldenCurrencyName
{
    /// <summary>
    /// The full name comes before the lone "Apple", else "Golden Acorn" would be left. "a Golden
    /// Apple" first becomes "a Acorn", which the later pair turns into "an Acorn".
    /// </summary>
    static readonly (string From, string To)[] acorns =
    [
        ("Golden Apple", "Acorn"), ("GOLDEN APPLE", "ACORN"), ("Apple", "Acorn"), ("APPLE", "ACORN"), ("a Acorn", "an Acorn"), ("golden apple", "acorn"),
        .. InSpanish("Bellota"),
    ];

    static readonly (string From, string To)[] stars =
    [
        ("Golden Apple", "Star"), ("GOLDEN APPLE", "STAR"), ("Apple", "Star"), ("APPLE", "STAR"), ("golden apple", "star"),
        .. InSpanish("Estrella"),
    ];

    static readonly (string From, string To)[] points = [("Golden Apple", "League Point"), ("GOLDEN APPLE", "LEAGUE POINT"), ("golden apple", "league point")];

    /// <summary>The running title's picture of it.</summary>
    public static string Icon => Title.Running.Golden switch { GoldenKind.Acorns => "acorn", GoldenKind.Stars => "star", GoldenKind.Points => "medal", _ => "golden-apple" };

    public static string InTitle(string text)
    {
        foreach (var (from, to) in Title.Running.Golden switch { GoldenKind.Acorns => acorns, GoldenKind.Stars => stars, GoldenKind.Points => points, _ => [] })
            text = text.Replace(from, to);
        return text;
    }

    static IEnumerable<(string From, string To)> InSpanish(string name)
    {
        // The lone word comes last, else "Manzana Dorada" would become "Bellota Dorada".
        foreach (var apple in new[] { "Manzanas Doradas", "Manzana Dorada", "Manzana" })
        {
            var own = apple.EndsWith('s') ? name + "s" : name;
            yield return (apple, own);
            yield return (apple.ToUpperInvariant(), own.ToUpperInvariant());
            yield return (apple.ToLowerInvariant(), own.ToLowerInvariant());
        }
    }
}
