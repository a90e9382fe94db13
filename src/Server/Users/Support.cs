using System.Security.Cryptography;

namespace Server;

/// <summary>The codes that players read, type and tell those who help them: in pairs, and without letters that are taken for another.</summary>
static class Support
{
    const string Letters = "23456789ABCDEFGHJKMNPQRSTUVWXYZ";
    const int Length = 6, LongLength = 12;

    /// <summary>By which a player is known.</summary>
    public static string NewCode() => Read(RandomNumberGenerator.GetString(Letters, Length));

    /// <summary>One that can't be guessed.</summary>
    public static string NewLongCode() => Read(RandomNumberGenerator.GetString(Letters, LongLength));

    /// <summary>However it was typed.</summary>
    public static string Read(string typed) => string.Join('-', typed.ToUpperInvariant().Where(char.IsAsciiLetterOrDigit).Chunk(2).Select(pair => new string(pair)));
}
