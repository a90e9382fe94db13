/*
 * Checks the form of a typed address, ignoring case and outer blanks, which is why
 * EmailCollectPopup trims again before storing it.
 */
using System.Text.RegularExpressions;

namespace Game;

/// <summary>What players type as theirs.</summary>
static partial class EmailAddress
{
    public static bool IsOne(string text) => Pattern.IsMatch(text.Trim());

    [GeneratedRegex(@"^[a-z0-9`!#$%&'*+/=?^_{|}~-]+(\.[a-z0-9`!#$%&'*+/=?^_{|}~-]+)*@([a-z0-9]([a-z0-9-]*[a-z0-9])?\.)+[a-z0-9]([a-z0-9-]*[a-z0-9])?$", RegexOptions.IgnoreCase)]
    private static partial Regex Pattern { get; }
}
