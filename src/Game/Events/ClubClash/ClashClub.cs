namespace Game;

/// <summary>One of the two clubs of a clash, as the server has told of it.</summary>
/// <param name="Room">The most members that it can have.</param>
/// <param name="IsOwn">One of the game's own making.</param>
public sealed record ClashClub(string Name, int Avatar, int Crowns, int Room, bool IsOwn)
{
    /// <summary>Null when there is none.</summary>
    public static ClashClub? Read(JsonDictionary? told) => told == null || told.getData().Count == 0 ? null
        : new(told.getString("name", ""), told.getInt("avatar", 0), told.getInt("crowns", 0), told.getInt("capacity", 0), told.getBool("own"));
}
