using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>
/// Anybody can write a link. One that gives something away must be signed with the private key whose public one stands in the title's
/// configuration (ECDSA over P-256 with SHA-256, both keys and signature in Base64).
/// </summary>
public static class LinkSignature
{
    public static string Make(string payload, ECDsa privateKey) =>
        Base64Url.EncodeToString(privateKey.SignData(Encoding.UTF8.GetBytes(payload), HashAlgorithmName.SHA256));

    public static bool IsValid(string payload, string signature, string publicKey)
    {
        if (signature.Length == 0 || publicKey.Length == 0)
            return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            return key.VerifyData(Encoding.UTF8.GetBytes(payload), Base64Url.DecodeFromChars(signature), HashAlgorithmName.SHA256);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            Log.Warning($"A link's signature can't be checked: {exception.Message}");
            return false;
        }
    }
}
