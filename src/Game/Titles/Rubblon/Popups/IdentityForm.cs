/*
 * Gathers the answers for a payout, tells which is still lacking and builds the request from them.
 * Set trims a text and stores it under its field's name, Missing goes through the fields in a
 * fixed order and names the first that fails, and ToRequest copies them all. ToRequest checks
 * nothing itself, so Missing has to return null first.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Rubblon;

/// <summary>What a payout asks for. It is held for as long as the form is open, sent once, and kept nowhere.</summary>
sealed partial class IdentityForm
{
    const int Longest = 254, ShortestZip = 5, PhoneDigits = 10;
    const string Birthday = "MM/dd/yy";

    /// <summary>
    /// These share one rule, 1 to 254 characters, and are reported in this order, before the fields
    /// that have rules of their own.
    /// </summary>
    static readonly string[] names = ["first_name", "last_name", "address_one", "address_two", "city"];

    readonly Dictionary<string, string> texts = [];
    uint phone;

    /// <summary>Of the request; e-mail and birthdate in their own forms.</summary>
    public void Set(string field, string text)
    {
        // Trimmed before the checks, so that blanks alone count as empty and an address with a
        // space at its end still fits. An e-mail that doesn't fit is stored as empty, which is how
        // Missing comes to report it.
        text = text.Trim();
        if (field == "phone")
            phone = uint.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : phone;
        else
            texts[field] = field switch
            {
                "email" when !Address().IsMatch(text) => "",
                "birthdate" when DateTime.TryParseExact(text, Birthday, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) => day.ToString(Birthday, CultureInfo.InvariantCulture),
                _ => text,
            };
    }

    /// <summary>The first field that isn't right yet; null when all are.</summary>
    public string? Missing() =>
        names.FirstOrDefault(name => Text(name).Length is 0 or > Longest)
        ?? (Text("state").Length == 0 ? "state" : Text("zip").Length < ShortestZip ? "zip" : $"{phone}".Length < PhoneDigits ? "phone"
            : Text("birthdate").Length == 0 ? "birthdate" : Text("method").Length == 0 ? "method" : Text("email").Length == 0 ? "email" : null);

    /// <summary>
    /// A field that was never set goes out as empty text, a phone never set as 0.
    /// </summary>
    public OrderedDictionary<string, object?> ToRequest() => new()
    {
        ["email"] = Text("email"), ["first_name"] = Text("first_name"), ["last_name"] = Text("last_name"), ["address_one"] = Text("address_one"), ["address_two"] = Text("address_two"),
        ["city"] = Text("city"), ["state"] = Text("state"), ["zip"] = Text("zip"), ["phone"] = (long)phone, ["birthdate"] = Text("birthdate"), ["method"] = Text("method"),
    };

    /// <summary>
    /// Gives empty text for an unknown field, so that Missing can measure its length without a
    /// check for null.
    /// </summary>
    string Text(string field) => texts.GetValueOrDefault(field, "");

    [GeneratedRegex(@"^[a-z0-9!#$%&'*+/=?^_`{|}~-]+(\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@([a-z0-9]([a-z0-9-]*[a-z0-9])?\.)+[a-z0-9]([a-z0-9-]*[a-z0-9])?$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Address();
}
