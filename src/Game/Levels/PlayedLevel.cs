namespace Game;

/// <summary>A level that is played, in whatever title. Titles with more to say about theirs have a class of their own.</summary>
public class PlayedLevel
{
    /// <summary>The player level that it was made for, or its number in another way to play.</summary>
    public int playerLevel;

    /// <summary>By which analytics know it.</summary>
    public virtual string levelName { get; set; } = "";
}
