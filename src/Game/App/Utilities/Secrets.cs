using System.Text.RegularExpressions;

namespace Game;

/// <summary>What no log, report or debug window may show: whatever lets somebody else in, and how to reach the player.</summary>
public static partial class Secrets
{
    public const string Hidden = "***";

    static readonly string[] names = ["token", "email", "secret", "password", "signature"];

    /// <summary>Whether something of this name is one, whatever its value.</summary>
    public static bool IsNamed(string name)
    {
        foreach (var secret in names)
            if (name.Contains(secret, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    /// <summary>The text without e-mail addresses and without the long rows of characters that keys and tokens are.</summary>
    public static string Hide(string text) => Recognized().Replace(text, Hidden);

    [GeneratedRegex(@"[^\s@]+@[^\s@]+\.[^\s@]+|(?=[A-Za-z+/_=-]*[0-9])[A-Za-z0-9+/_=-]{32,}")]
    private static partial Regex Recognized();
}
