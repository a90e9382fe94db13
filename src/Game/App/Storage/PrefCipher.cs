using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>Enciphers an entry with a key of its own, made from its name and a number that each store draws for itself.</summary>
static class PrefCipher
{
    const string SaltKey = "prefs_salt";
    const int NonceSize = 12, TagSize = 16;

    static int Salt
    {
        get
        {
            if (!Preferences.Has(SaltKey))
                Preferences.SetInt(SaltKey, RandomNumberGenerator.GetInt32(int.MaxValue));
            return Preferences.GetInt(SaltKey);
        }
    }

    /// <summary>The first use loads the system's cipher library, which takes longer than a frame: let another thread do that early.</summary>
    public static void Preload() => Task.Run(() => For("").Dispose());

    public static string Encrypt(string key, string text)
    {
        var plain = MemoryMarshal.AsBytes(text.AsSpan());
        var block = new byte[NonceSize + TagSize + plain.Length];
        var nonce = block.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = For(key + Salt);
        cipher.Encrypt(nonce, plain, block.AsSpan(NonceSize + TagSize), block.AsSpan(NonceSize, TagSize));
        return Convert.ToBase64String(block);
    }

    /// <summary>Null for a text that wasn't enciphered here under this name.</summary>
    public static string? Decrypt(string key, string stored)
    {
        var block = new byte[stored.Length];
        if (!Convert.TryFromBase64String(stored, block, out var length) || length < NonceSize + TagSize)
            return null;
        var plain = new byte[length - NonceSize - TagSize];
        using var cipher = For(key + Salt);
        try
        {
            cipher.Decrypt(block.AsSpan(0, NonceSize), block.AsSpan(NonceSize + TagSize, plain.Length), block.AsSpan(NonceSize, TagSize), plain);
        }
        catch (AuthenticationTagMismatchException)
        {
            return null;
        }
        return new(MemoryMarshal.Cast<byte, char>(plain));
    }

    static AesGcm For(string password) => new(Encoding.ASCII.GetBytes(Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(password)))), TagSize);
}
