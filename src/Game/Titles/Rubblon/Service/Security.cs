using System.Security.Cryptography;
using System.Text;
using Game;

namespace varnholt.sweepstakes;

/// <summary>What makes a request to the prize service one of its own, and proves who sent it.</summary>
static class Security
{
    const int HighestSeed = 99999999;

    /// <summary>Is signed where there is no payload; the service knows it.</summary>
    const string NoPayload = "empty";

    public static string RequestId() => RandomNumberGenerator.GetHexString(Random.Shared.Next(13, 15), lowercase: true);

    public static int Seed() => Random.Shared.Next(1, HighestSeed);

    /// <summary>At the server, since it takes no late requests.</summary>
    public static int UnixTimestamp() => ServerHandler.UnixServerTime;

    /// <param name="payload">The very text that is sent.</param>
    public static string Sign(string[] signed, string? payload)
    {
        var around = string.Concat(signed.Select(text => new string([.. text.Reverse()])));
        return Hash(around + Hash(payload ?? NoPayload) + around);
    }

    public static string Hash(string text) => Convert.ToHexStringLower(SHA512.HashData(Encoding.UTF8.GetBytes(text)));
}
