namespace Server.Tests;

/// <summary>Something that a player wants, and tries again until it is so.</summary>
/// <param name="IsSo">As the game shows it.</param>
/// <param name="Try">Is given whom to tell whether it went well; who isn't told looks for themselves.</param>
sealed record Wish(string Name, Func<Visit, bool> IsSo, Action<Visit, Action<bool>> Try);

/// <summary>A part of the game that calls the server, from a new player's start on.</summary>
/// <param name="Prepare">What the player has before, and who else is there. Its calls come to no harm. Who isn't in the game afterwards comes for the first time.</param>
sealed record Journey(string Name, GameNames Title, Func<Visit, Task> Prepare, params Wish[] Wishes)
{
    public override string ToString() => Name;
}
