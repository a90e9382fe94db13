namespace Game;

public enum LobbyPlace { Left, Right, Bar }

/// <summary>A feature's way in from the lobby. Scripts know it by its name.</summary>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Key">Of the text below it.</param>
public sealed record LobbyButton(string Name, string Icon, string Key, string Text, Action Open)
{
    public LobbyPlace Place { get; init; }

    /// <summary>Locked below this player level; −1 leaves the button out.</summary>
    public int UnlockLevel { get; init; }

    /// <summary>Something waits for the player there.</summary>
    public Func<bool>? HasNews { get; init; }
}
