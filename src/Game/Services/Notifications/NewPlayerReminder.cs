namespace Game;

/// <summary>Calls a new player back who has left.</summary>
/// <param name="Name">By which analytics know it.</param>
/// <param name="Hours">After the player left.</param>
public sealed record NewPlayerReminder(string Name, int Hours, string Text)
{
    public string Title { get; init; } = "";

    /// <summary>Kept for those who have played before today.</summary>
    public bool IsForNextDay { get; init; }

    /// <summary>What a tap leads to, as a link says it.</summary>
    public (string Key, object Value)? Link { get; init; }
}
