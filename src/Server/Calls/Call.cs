using System.Globalization;
using System.Net.Sockets;
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>
/// A call that a game made. Its values are found by name, whether they stand in the path, the query or the body; one that is missing or out of
/// bounds refuses the call.
/// </summary>
public sealed class Call(HttpContext context, JsonElement body, DateTimeOffset now)
{
    const int LongestText = 1000;

    /// <summary>The caller's id, proven by the secret of its installation; 0 in calls that are open to anyone.</summary>
    public long User { get; internal set; }

    /// <summary>The title that is being played, such as "Tandrel"; empty when the caller doesn't say.</summary>
    public string Title { get; } = context.Request.Headers.UserAgent.ToString().Split('/')[0];

    /// <summary>Of the caller's network.</summary>
    public string Address => context.Connection.RemoteIpAddress?.ToString() ?? "";

    /// <summary>What the addresses of one household or company have in common: in the longer kind each has countless ones.</summary>
    public string Network => context.Connection.RemoteIpAddress is { AddressFamily: AddressFamily.InterNetworkV6, IsIPv4MappedToIPv6: false } address
        ? Convert.ToHexString(address.GetAddressBytes(), 0, 8)
        : Address;

    /// <summary>The first that the caller's browser names, such as "es"; empty when it names none.</summary>
    public string Language => context.Request.Headers.AcceptLanguage.ToString().Split(',', '-', ';')[0].Trim().ToLowerInvariant();

    /// <summary>This server, as the caller knows it.</summary>
    public string Server => $"{context.Request.Scheme}://{context.Request.Host}";

    public DateTimeOffset Now => now;

    /// <summary>An empty object when nothing was sent.</summary>
    public JsonElement Body => body;

    /// <summary>The secret that the caller sent, or an empty text.</summary>
    internal string Secret => context.Request.Headers.Authorization.ToString() is var sent && sent.StartsWith(Scheme) ? sent[Scheme.Length..] : "";

    /// <summary>The ids that the call gives as its caller's. A game that had none yet when it asked sends a blank one.</summary>
    internal IEnumerable<string> NamedUsers => new[] { context.Request.RouteValues["user"]?.ToString(), Find("user_id") }.OfType<string>().Where(id => id.Trim().Length > 0);

    const string Scheme = "Bearer ";

    public bool Has(string name) => Find(name) != null;

    public string Text(string name, int longest = LongestText) =>
        Find(name) is not { } text ? throw new Refusal($"{name} is missing") : text.Length <= longest ? text : throw new Refusal($"{name} is too long");

    public string Text(string name, string otherwise, int longest = LongestText) => Has(name) ? Text(name, longest) : otherwise;

    public int Int(string name, int least = 0, int most = int.MaxValue) => (int)Long(name, least, most);

    public long Long(string name, long least = 0, long most = long.MaxValue) =>
        long.TryParse(Text(name), CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number
            : throw new Refusal($"{name} must be a whole number from {least} to {most}");

    public decimal Number(string name, decimal least = 0, decimal most = decimal.MaxValue) =>
        decimal.TryParse(Text(name), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number
            : throw new Refusal($"{name} must be a number from {least} to {most}");

    /// <summary>False when it is missing. Games send switches as true, "True" or 1.</summary>
    public bool Flag(string name) => Find(name) is { } text && (text == "1" || text.Equals("true", StringComparison.OrdinalIgnoreCase));

    /// <summary>A list of texts, which a query holds as JSON; empty when it is missing.</summary>
    public string[] Texts(string name, int most = 1000)
    {
        if (Find(name) is not { } text)
            return [];
        try
        {
            var list = (JsonSerializer.Deserialize<JsonElement[]>(text) ?? []).Select(item => item.ToString()).ToArray();
            return list.Length <= most ? list : throw new Refusal($"{name} is too long");
        }
        catch (JsonException)
        {
            throw new Refusal($"{name} must be a list");
        }
    }

    /// <summary>An object of the body; undefined when it is missing or something else.</summary>
    public JsonElement Object(string name) =>
        body.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Object ? value : default;

    string? Find(string name)
    {
        if (context.Request.RouteValues.TryGetValue(name, out var inPath))
            return inPath?.ToString();
        if (body.TryGetProperty(name, out var value) && value.ValueKind != JsonValueKind.Null)
            return value.ToString();
        return context.Request.Query.TryGetValue(name, out var inQuery) ? inQuery.ToString() : null;
    }
}
