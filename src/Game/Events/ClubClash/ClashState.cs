namespace Game;

/// <summary>How a clash of clubs stands for the player.</summary>
public enum ClashState
{
    /// <summary>The player is in no club: there is one to find.</summary>
    WithoutClub,

    /// <summary>The club has no rival yet.</summary>
    WithoutRival,

    Running,

    /// <summary>The time is up, and the server counts.</summary>
    Counting,

    Won, Lost,

    /// <summary>There is nothing more to it.</summary>
    Over,
}
