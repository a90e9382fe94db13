namespace Game;

/// <summary>Where a player level lies beyond the predefined ones; all 0 for the others.</summary>
public class LevelDefinition
{
    public int Chapter, Level, ChapterLevel;

    public override string ToString() => $"[Chapter:{Chapter}, Level:{Level}, ChapterLevel:{ChapterLevel}]";
}
