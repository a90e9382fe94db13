namespace Game;

/// <summary>What the player shares. Any part may be empty.</summary>
public sealed record SharedContent(string Text, string Url, string Subject = "", string Body = "", string Picture = "")
{
    public string Message => string.Join('\n', new[] { Text, Url }.Where(part => part.Length > 0));

    /// <summary>A new message in the player's mail program.</summary>
    public Uri Mail => new($"mailto:?subject={Uri.EscapeDataString(Subject)}&body={Uri.EscapeDataString(Body.Length > 0 ? $"{Body}\n{Url}" : Message)}");
}
