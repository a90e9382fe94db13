using System.Collections;
using Game;

namespace QMB.Minigames;

/// <summary>How far the player is in one small game.</summary>
public sealed class MinigamePlayerData : EncodableModel
{
    /// <summary>That the displays count against, whatever the server's ladder has.</summary>
    public static readonly int[] rankCheckpoints = [5, 15, 25, 35, 50, 75, 100];

    [EncodeToSource("rank", "rank")] public int rankIndex;

    /// <summary>The last one passed, in levels into the rank; 0 at its beginning.</summary>
    [EncodeToSource("checkpoint", "checkpoint")] public int checkpointLevel;

    /// <summary>Since their reward was last collected.</summary>
    [EncodeToSource("cps_reached", "cps_reached")] public int checkpointsReached;

    public static MinigamePlayerData Load(string id)
    {
        var data = new MinigamePlayerData();
        if (Json.Read(Preferences.GetText(id, "{}")) is IDictionary stored)
            data.Decode(stored, TemplateModel.PlayerPrefs);
        (data.rankIndex, data.checkpointLevel, data.checkpointsReached) = (Math.Max(0, data.rankIndex), Math.Max(0, data.checkpointLevel), Math.Max(0, data.checkpointsReached));
        return data;
    }

    public void Save(string id)
    {
        Preferences.SetText(id, Json.Write(Encode(TemplateModel.PlayerPrefs)));
        PreferenceSaver.SavePlayerPrefs();
    }

    public int GetCheckpointsCompletedInRank() => rankCheckpoints.Count(checkpoint => checkpoint <= checkpointLevel);

    /// <summary>The share of the rank that is behind the player.</summary>
    public float LevelsForNextRank() => (float)GetCheckpointsCompletedInRank() / rankCheckpoints.Length;
}
