namespace Game;

/// <summary>A button of a <see cref="Message"/>: closes it and does this.</summary>
public sealed record Answer(string Text, Action? Chosen = null)
{
    /// <summary>Asked first: the message stays open while it answers no.</summary>
    public Func<bool>? MayClose { get; init; }
}
