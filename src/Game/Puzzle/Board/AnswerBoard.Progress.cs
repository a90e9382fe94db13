using System.Collections;

namespace Game;

/// <summary>Which cells are shown, kept in the level itself, and the extra required words beside it.</summary>
public partial class AnswerBoard
{
    public const string level_progress_pref_key = "level_progress2";
    public const string level_progress_daily_challenge_pref_key = "lvl_prog_daily_challenge3";
    public const string extra_req_words_daily_challenge_pref_key = "xtra_req_words_daily_challenge1";

    const string NoWords = "n/a";

    Routine? saving;

    static string ProgressKey => BoardMode.Current.ProgressKey;
    static string ExtraRequiredKey => BoardMode.Current.ExtraRequiredKey;

    /// <summary>First the answers, then a text for each row with '1' for a shown cell and '0' for a hidden one.</summary>
    public virtual void SaveLevelProgress()
    {
        var stored = PlayingLevel.GetLevel(BoardMode.Current.Kind, BoardMode.Current.Parameters);
        if (stored != null)
            stored.levelProgress = [gameLevel!.answers, .. lines.Select(line => string.Concat(line.cells.Select(cell => cell.isShown ? '1' : '0')))];
        if (saving is not { IsOver: false })
            saving = StartRoutine(WriteProgress());
    }

    /// <summary>Once a frame, just before the preferences go to disk: judging a word doesn't wait for it.</summary>
    IEnumerator WriteProgress()
    {
        yield return Wait.EndOfFrame;
        PlayingLevel.Save();
        SecretArrays.SetStringArray(ExtraRequiredKey, ExtraRequiredList.Count > 0 ? [.. ExtraRequiredList] : [NoWords]);
    }

    /// <summary>The rows as an older version kept them, when they belong to the same answers.</summary>
    public string[] GetAncientLevelProgress()
    {
        var saved = SecretArrays.GetStringArray(ProgressKey);
        if (saved.Length == 0 || !LevelsMatch(saved[0].Replace("*", ""), gameLevel!.answers.Replace("*", "")))
            return [];
        ExtraRequiredList = [.. SecretArrays.GetStringArray(ExtraRequiredKey)];
        return saved[1..];
    }

    public void ClearAncientLevelProgress() => Preferences.Delete(ProgressKey);
    public void ClearLevelProgress() => Preferences.Delete(ExtraRequiredKey);

    /// <summary>A text for each row, or none where the level begins anew.</summary>
    protected IReadOnlyList<string> SavedRows(GameLevel level, int rows)
    {
        var saved = level.GetLevelProgress();
        if (saved.Count == rows)
            return saved;
        var ancient = GetAncientLevelProgress();
        if (ancient.Length != rows)
            return [];
        ClearAncientLevelProgress();
        return ancient;
    }
}
