using Game;

namespace Cadrelles;

/// <summary>A level with all that was done in it, as it is stored after each change, so that it goes on after any interruption.</summary>
public sealed class CadrellesLevel
{
    const string Key = "savedCDRLevel";

    /// <summary>The player's.</summary>
    public int level;

    public List<string> RemainingWords = [], FinishedWords = [];

    /// <summary>Found since the balloons were last hung, with the balloons of each as they were swiped: those aren't there any more.</summary>
    public List<string> JustFinishedWords = [];
    public List<List<int>> JustFinishedWordsID = [];

    public List<string> FundExtraWord = [];

    /// <summary>The balloons that hints have revealed.</summary>
    public List<int> currentHintIndex = [];

    public int hintsUsed, shufflesUsed;
    public CadrelleLevelData CurrentLevelData = new();

    bool IsSound => CurrentLevelData.IsSound && RemainingWords.Count > 0 && JustFinishedWords.Count == JustFinishedWordsID.Count
        && RemainingWords.Concat(FinishedWords).ToHashSet().SetEquals(CurrentLevelData.requiredWords);

    public static CadrellesLevel Begin(int level, CadrelleLevelData data) => new() { level = level, CurrentLevelData = data, RemainingWords = [.. data.requiredWords] };

    /// <summary>Null when there is none of this level, or when it is damaged.</summary>
    public static CadrellesLevel? Restore(int level) =>
        Json.Read<CadrellesLevel>(Preferences.GetText(Key)) is { } saved && saved.level == level && saved.IsSound ? saved : null;

    public void Save()
    {
        Preferences.SetText(Key, Json.Write(this));
        PreferenceSaver.SavePlayerPrefs();
    }

    public static void Forget() => Preferences.Delete(Key);

    /// <summary>Takes the words found so far out of the grid again; false when it must be hung anew for the others.</summary>
    public bool Replay(BalloonField field)
    {
        var open = RemainingWords.Concat(JustFinishedWords).ToList();
        for (var i = 0; i < JustFinishedWords.Count; i++)
        {
            if (!field.IsNext(JustFinishedWordsID[i], open) || field.Find(JustFinishedWordsID[i]) is not { } word)
                return false;
            field.Remove(word);
            open.Remove(JustFinishedWords[i]);
        }
        return field.Next(RemainingWords) != null;
    }

    public void MarkWordAsFound(string word, IEnumerable<int> uids)
    {
        RemainingWords.Remove(word);
        FinishedWords.Add(word);
        JustFinishedWords.Add(word);
        JustFinishedWordsID.Add([.. uids]);
        currentHintIndex.Clear();
    }

    /// <summary>The remaining words hang in another grid. What the level is about, and all that it asks for, stays.</summary>
    public void Rehang(CadrelleLevelData grid)
    {
        (CurrentLevelData.gridData, CurrentLevelData.columnLimit) = (grid.gridData, grid.columnLimit);
        (CurrentLevelData.gridSolutionData, CurrentLevelData.leftOrRightShift) = (grid.gridSolutionData, grid.leftOrRightShift);
        RemainingWords = [.. grid.requiredWords];
        JustFinishedWords.Clear();
        JustFinishedWordsID.Clear();
        currentHintIndex.Clear();
    }
}
