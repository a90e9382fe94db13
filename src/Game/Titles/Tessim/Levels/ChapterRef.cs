using System.Text.Json.Serialization;

namespace Tessim;

/// <summary>A chapter in short: the content of a level file, and of the chapter that the game has made by itself.</summary>
public sealed class ChapterRef
{
    [JsonPropertyName("cid")] public int chapterId;

    /// <summary>In the order in which they are played.</summary>
    [JsonPropertyName("levels")] public List<LevelRef> levels = [];

    public LevelRef FirstLevel => levels[0];
    public LevelRef LastLevel => levels[^1];

    public LevelRef? Find(int levelId) => levels.Find(level => level.levelId == levelId);

    public void Sort() => levels.Sort((one, other) => one.levelId.CompareTo(other.levelId));

    /// <summary>Null for what holds no level.</summary>
    public static ChapterRef? Parse(string json)
    {
        if (Json.Read<ChapterRef>(json) is not { levels.Count: > 0 } chapter)
            return null;
        chapter.Sort();
        return chapter;
    }
}

/// <summary>A level in short. Layouts are named by their place in their list, from 1; 0 is none.</summary>
public sealed class LevelRef
{
    [JsonPropertyName("lid")] public int levelId;
    [JsonPropertyName("goals")] public List<GoalRef>? goals;
    [JsonPropertyName("nlyid")] public int layoutId;
    [JsonPropertyName("jlyid")] public int dotLayoutId;
    [JsonPropertyName("slyid")] public int stoneLayoutId;
    [JsonPropertyName("llyid")] public int loopLayoutId;
    [JsonPropertyName("colrm")] public int colorsToRemove;
    [JsonPropertyName("additionalMechanics")] public List<LevelMechanicMetadata>? additionalMechanics;
}

public sealed class GoalRef
{
    [JsonPropertyName("g")] public Goal.GoalType goalType;

    /// <summary>0 for what is counted from the board.</summary>
    [JsonPropertyName("v")] public int targetValue;

    /// <summary>Where it was drawn from, while its chapter is being made.</summary>
    internal int weight = -1;

    public GoalRef() { }

    public GoalRef(Goal.GoalType goalType, int targetValue) => (this.goalType, this.targetValue) = (goalType, targetValue);
}
