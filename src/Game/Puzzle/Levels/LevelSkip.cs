using System.Collections;

namespace Game;

/// <summary>
/// The player's way through a curve that has easy levels to spare: after a level finished faster than usual, the quickest one ahead is taken out.
/// </summary>
public sealed class LevelSkip
{
    const string PP_INVALID_LEVELS = "skipped_levels", PP_SKIP_CURRENT_LEVEL_INFO = "skip_current_level_info";
    const string Started = "started", Completed = "completed";

    readonly List<SkippedLevel> levelsToSkip = [.. PreferenceTexts.Texts(Preferences.GetText(PP_INVALID_LEVELS)).Select(SkippedLevel.Decode).OfType<SkippedLevel>()];

    /// <summary>Where the player is in the curve, and whether that level is done.</summary>
    int? index;
    string status = "";

    public LevelSkip()
    {
        if (Json.Read(Preferences.GetText(PP_SKIP_CURRENT_LEVEL_INFO)) is not IDictionary stored)
            return;
        index = LooseValue.TryRead<int>(stored["index"], out var read) && read >= 0 ? read : null;
        status = LooseValue.TextOf(stored["status"]);
    }

    public string DebugLevelsToSkip => string.Join('\n', levelsToSkip.Select(level => level.ToDebugString()));
    public string DebugCurrentLevelSkipStatus => Preferences.GetText(PP_SKIP_CURRENT_LEVEL_INFO, "{}");

    /// <param name="first">Where a player begins who comes from another curve.</param>
    /// <param name="completionMillis">How long the level before took, when that was less than usual.</param>
    /// <returns>Null past the end of the curve.</returns>
    public GameLevel? Next(IReadOnlyList<GameLevel> curve, int first, int? completionMillis)
    {
        if (completionMillis is { } millis)
            SkipQuickest(curve.Skip(index + 1 ?? first), millis);
        var isNew = index == null || status == Completed;
        var next = index == null ? first : isNew ? index.Value + 1 : index.Value;
        while (isNew && next < curve.Count && IsSkipped(curve[next]))
            next++;
        if (next >= curve.Count)
            return null;
        Store(next, Started);
        return curve[next];
    }

    public void Complete()
    {
        if (index is { } current)
            Store(current, Completed);
    }

    void SkipQuickest(IEnumerable<GameLevel> ahead, int completionMillis)
    {
        if (ahead.Where(level => level.avgCompletionTime > 0 && !IsSkipped(level)).MinBy(level => level.avgCompletionTime) is not { } quickest)
            return;
        levelsToSkip.Insert(0, new(quickest.word, quickest.levelIndex, (int)(quickest.avgCompletionTime * 1000), completionMillis));
        PreferenceTexts.SetStringArray(PP_INVALID_LEVELS, levelsToSkip.ConvertAll(level => level.ToString()));
        App.Player.LevelsRemoved++;
    }

    bool IsSkipped(GameLevel level) => levelsToSkip.Exists(skipped => skipped.word == level.word);

    void Store(int index, string status)
    {
        (this.index, this.status) = (index, status);
        Preferences.SetText(PP_SKIP_CURRENT_LEVEL_INFO, Json.Write(new OrderedDictionary<string, object> { ["index"] = index, ["status"] = status }));
    }
}
