namespace Game;

/// <summary>
/// The parts of a link as they were written. The standard parser lowers the case of hosts and refuses most actions, which stand there in links
/// of the app's own scheme.
/// </summary>
public sealed class DeeplinkUri
{
    readonly string[] path;

    public DeeplinkUri(string uri)
    {
        if (uri.Split("://", 2) is not [var scheme, var rest])
            (scheme, rest) = ("", "");
        rest = rest.Split('#')[0];
        var end = rest.IndexOf('?') is >= 0 and var start ? start : rest.Length;
        Scheme = scheme.ToLowerInvariant();
        Query = rest[end..];
        path = rest[..end].Split('/', StringSplitOptions.RemoveEmptyEntries);
    }

    public string Scheme { get; }
    public string Host => path.FirstOrDefault("");
    public string Query { get; }
    public bool IsWeb => Scheme is "http" or "https";

    /// <summary>The query's pairs, still escaped. Of a repeated name the first counts.</summary>
    public IReadOnlyDictionary<string, string> Parameters => Query.TrimStart('?').Split('&').Select(part => part.Split('=', 2)).Where(pair => pair.Length == 2)
        .DistinctBy(pair => pair[0]).ToDictionary(pair => pair[0], pair => pair[1]);

    /// <summary>What the link asks for, encoded: in a web link "g" or the first folder, else in the place of the host.</summary>
    public string Action => IsWeb ? Parameters.GetValueOrDefault("g") ?? path.ElementAtOrDefault(1) ?? "" : Host;
}
