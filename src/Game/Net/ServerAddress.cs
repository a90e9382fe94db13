using System.Security.Cryptography;

namespace Game;

/// <summary>A game server, and who the player is there: its own id, support code and secret on each one.</summary>
/// <param name="Name">By which its player is remembered: the server that belongs to this installation has a new address at each start.</param>
public sealed record ServerAddress(string Name, string Url)
{
    const string Current = "server", NoCode = "00-00-00";
    const int SecretLength = 64;

    /// <summary>The player's own choice, before the title's; empty for none.</summary>
    public static string? Chosen { get; set; }

    /// <summary>Starts a server that belongs to this installation, and gives its address. Used when no other one is named; null where none is wanted.</summary>
    public static Func<Task<string?>>? StartOwn { get; set; }

    /// <summary>The folder in which the own server's mail lands.</summary>
    public static string? Mailbox { get; set; }

    internal static ServerAddress? Named(string titles) => (Chosen ?? titles) is { Length: > 0 } url ? new(url, url) : null;

    /// <summary>The preference that keeps something about the player on the present server.</summary>
    public static string KeyHere(string entry) => Key(Preferences.GetText(Current), entry);

    /// <summary>Whether a preference is one of those here.</summary>
    public static bool IsKey(string preference) => preference == Current || preference.StartsWith(Current + " ", StringComparison.Ordinal);

    static string Key(string server, string entry) => $"{Current} {server} {entry}";

    /// <summary>The player goes on here as whom this server knows, or as somebody new to it.</summary>
    public void Use(JsonApiRequester requester, Player player)
    {
        var before = Preferences.GetText(Current, Name);
        if (before != Name)
        {
            Preferences.SetText(Key(before, "id"), player.id);
            Preferences.SetText(Key(before, "support"), player.support);
            player.id = Preferences.GetText(Key(Name, "id"), Player.NoId);
            player.support = Preferences.GetText(Key(Name, "support"), NoCode);
            player.SaveState();
        }
        Preferences.SetText(Current, Name);
        (requester.ServerURL, requester.Secret) = (Url, Secret());
    }

    string Secret()
    {
        var key = Key(Name, "secret");
        if (SecretPreferences.GetString(key) is { Length: > 0 } known)
            return known;
        var secret = RandomNumberGenerator.GetHexString(SecretLength, lowercase: true);
        SecretPreferences.SetString(key, secret);
        PreferenceSaver.SavePlayerPrefs();
        return secret;
    }
}
