using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Server;

/// <summary>
/// A request to the prize service. Its installation signs the very text of the payload, and when and under which name it was sent: nobody can change it
/// on the way, nor send it again later.
/// </summary>
/// <param name="Id">Its own, never used twice.</param>
/// <param name="Session">Empty before there is one.</param>
/// <param name="Payload">An empty object when there is none.</param>
sealed record SignedRequest(string Id, string Session, JsonElement Payload)
{
    /// <summary>The two halves of an installation's secret sign, each as long as this.</summary>
    const int KeyLength = 32;

    const int LongestId = 14;

    /// <summary>Is signed where there is no payload.</summary>
    const string NoPayload = "empty";

    static readonly JsonElement nothing = JsonElement.Parse("{}");

    /// <summary>Between the clocks of game and server, and on the way.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    public static SignedRequest Read(Call call, int campaign)
    {
        var (request, payload) = (call.Object("request"), call.Object("payload"));
        if (request.ValueKind == JsonValueKind.Undefined || TextOf(request, "signature") is not { Length: > 0 } signature)
            throw new Refusal("The request isn't signed");
        var (id, time, seed) = (TextOf(request, "id"), TextOf(request, "time"), TextOf(request, "seed"));
        if (id.Length is 0 or > LongestId || call.Secret.Length < 2 * KeyLength)
            throw new Refusal("The request isn't signed properly");
        var wanted = Sign([call.Secret[..KeyLength], call.Secret[KeyLength..(2 * KeyLength)], $"{campaign}", id, time, seed], payload.ValueKind == JsonValueKind.Undefined ? NoPayload : payload.GetRawText());
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(wanted), Encoding.UTF8.GetBytes(signature)))
            throw new Refusal("The request isn't as it was signed");
        if (!long.TryParse(time, out var sent) || Math.Abs((decimal)sent - call.Now.ToUnixTimeSeconds()) > (decimal)Patience.TotalSeconds)
            throw new Refusal("The request comes too late");
        return new(id, TextOf(request, "session"), payload.ValueKind == JsonValueKind.Undefined ? nothing : payload);
    }

    /// <summary>A value of the payload; empty when it is missing.</summary>
    public string Text(string name) => TextOf(Payload, name);

    static string Sign(string[] signed, string payload)
    {
        var around = string.Concat(signed.Select(text => new string([.. text.Reverse()])));
        return Hash(around + Hash(payload) + around);
    }

    static string Hash(string text) => Convert.ToHexStringLower(SHA512.HashData(Encoding.UTF8.GetBytes(text)));

    static string TextOf(JsonElement record, string name) => record.TryGetProperty(name, out var value) ? value.ToString() : "";
}
