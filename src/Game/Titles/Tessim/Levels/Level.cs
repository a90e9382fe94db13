namespace Tessim;

public enum GameMode { None, Zen, Challenge }

/// <summary>A level in play, and its saved game.</summary>
public sealed class Level
{
    public const int ZenLevelId = -10, Slots = 3;

    public GameMode gameMode = GameMode.Challenge;
    public int levelId;
    public List<Goal>? goals;
    public PlayerGridLayout gridLayout = new();

    /// <summary>Pieces don't come in these.</summary>
    public List<BlockColorType> colorsRemoved = [];

    /// <summary>The pieces in the tray, slot by slot.</summary>
    public List<ShapeInfoData>? usableShapeIds;

    public List<LevelMechanicMetadata>? additionalMechanics;

    public void SetUsableShapeData(int containerId, int shapeId, BlockColorType shapeColor, int turn = 0)
    {
        usableShapeIds ??= [.. Enumerable.Range(0, Slots).Select(_ => new ShapeInfoData())];
        if (containerId < usableShapeIds.Count)
            usableShapeIds[containerId] = new() { shapeId = shapeId, shapeColor = shapeColor, turn = turn };
    }

    /// <summary>Null for a text that is no level, or a damaged one.</summary>
    public static Level? Parse(string json)
    {
        if (Json.Read<Level>(json) is { gridLayout.IsWhole: true } level)
            return level;
        Log.Error("Error parsing level: " + json);
        return null;
    }

    public override string ToString() => Json.Write(this);
}

/// <summary>A piece in a slot of the tray.</summary>
public sealed class ShapeInfoData
{
    public int shapeId;
    public BlockColorType shapeColor;

    /// <summary>Quarter turns clockwise.</summary>
    public int turn;
}
