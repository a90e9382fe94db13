namespace Server.Tests;

/// <summary>What can happen to a call on its way.</summary>
enum Harm
{
    /// <summary>It never comes to the server.</summary>
    Swallowed,

    /// <summary>The server has done it, and half of the answer comes.</summary>
    Halved,

    /// <summary>The server says that it has failed, after it has done it.</summary>
    Failed,

    /// <summary>From this one on, no answer comes until the game has given up.</summary>
    Outage,

    /// <summary>The game is killed as the server has done it, and started again.</summary>
    Killed,
}
