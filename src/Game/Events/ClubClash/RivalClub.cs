namespace Game;

/// <param name="Room">The most members that it can have.</param>
/// <param name="IsOwn">One of the game's own making.</param>
public sealed record RivalClub(string Name, int Avatar, int Crowns, int Room, bool IsOwn);
