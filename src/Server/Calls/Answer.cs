namespace Server;

/// <summary>What a call brings: a JSON object that begins with "success".</summary>
public sealed class Answer : Dictionary<string, object?>
{
    public Answer(bool success = true) => this["success"] = success;
}

/// <summary>Ends a call that can't be served. Nothing that it did is kept, and the game gets the reason with "success": false.</summary>
public sealed class Refusal(string reason) : Exception(reason)
{
    /// <summary>More for the game to read beside the reason.</summary>
    public Dictionary<string, object?> Details { get; init; } = [];
}
