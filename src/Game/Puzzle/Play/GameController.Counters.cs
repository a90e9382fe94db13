using System.Collections;

namespace Game;

/// <summary>What the player did in this level. Every change is stored, so that a level interrupted at any moment goes on with the same counts.</summary>
public partial class GameController
{
    const string prefs_tracking_key = "level_tracking";

    readonly int[] counts = new int[10];
    string wordsCompleted = "|";

    /// <summary>The places of the counters in the stored record; the found words take the one left out.</summary>
    const int Hints = 0, ExtraWords = 1, Words = 2, Shuffles = 3, FreeHint = 4, PickerHints = 5, MegaHints = 6, TrialHints = 7, StruggleHints = 8, StruggleHint = 9;

    public virtual int HintsUsed { get => counts[Hints]; set => Count(Hints, value); }
    public virtual int HintsUsedPicker { get => counts[PickerHints]; set => Count(PickerHints, value); }
    public virtual int TrialHintsUsed { get => counts[TrialHints]; set => Count(TrialHints, value); }
    public int HintsUsedMega { get => counts[MegaHints]; set => Count(MegaHints, value); }
    public int ExtraWordsFound { get => counts[ExtraWords]; set => Count(ExtraWords, value); }
    public int ShufflesUsed { get => counts[Shuffles]; set => Count(Shuffles, value); }
    public int StruggleHintsUsed { get => counts[StruggleHints]; set => Count(StruggleHints, value); }
    public bool StruggleHintProvided { get => counts[StruggleHint] > 0; set => Count(StruggleHint, value ? 1 : 0); }

    public bool FreeHintsUsed
    {
        get => counts[FreeHint] > 0;
        set
        {
            Count(FreeHint, value ? 1 : 0);
            App.Player.Properties.Save(writePrefs: true);
        }
    }

    /// <summary>The found answers, each followed by "|".</summary>
    public string WordsCompleted
    {
        get => wordsCompleted;
        set
        {
            wordsCompleted = value;
            SaveLevelTrackingProgress();
        }
    }

    public int ExtraRequiredWordsUsed { get; set; }

    /// <summary>The extra words are asked for because of a purchase.</summary>
    public bool ExtraRequiredWordsPostPurchase { get; set; }

    void Count(int place, int value)
    {
        counts[place] = value;
        SaveLevelTrackingProgress();
    }

    void SaveLevelTrackingProgress()
    {
        // What still happens on a finished level would count for the next one.
        if (LevelFlow.IsOver || PlayMode.Current.IsApart)
            return;
        var record = counts.Select((count, place) => place switch
        {
            Words => wordsCompleted,
            FreeHint or StruggleHint => (count > 0).ToString(),
            _ => count.ToString(),
        });
        Preferences.SetText(prefs_tracking_key, Json.Write(record.ToList()));
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>Older records are shorter: what they lack stays as it is.</summary>
    void RestoreCounters()
    {
        if (PlayMode.Current.IsApart || Json.Read(Preferences.GetText(prefs_tracking_key)) is not IList { Count: >= 4 } record)
            return;
        for (var place = 0; place < Math.Min(record.Count, counts.Length); place++)
        {
            var text = $"{record[place]}";
            if (place == Words)
                wordsCompleted = text;
            else
                counts[place] = int.TryParse(text, out var count) ? count : bool.TryParse(text, out var flag) && flag ? 1 : 0;
        }
    }

    static void ClearLevelTrackingProgress()
    {
        if (PlayMode.Current.IsApart)
            return;
        Preferences.Delete(prefs_tracking_key);
        SecretPreferences.DeleteKey(prefs_tracking_key);
    }
}
