using System.Security.Cryptography;

namespace Server;

/// <summary>The code by which a player is known to those who help: short, and without letters that are taken for another.</summary>
static class Support
{
    const string Letters = "23456789ABCDEFGHJKMNPQRSTUVWXYZ";

    public static string NewCode()
    {
        var letters = RandomNumberGenerator.GetString(Letters, 6);
        return $"{letters[..2]}-{letters[2..4]}-{letters[4..]}";
    }
}
