using System.Collections;

namespace Game;

/// <summary>What the player has entered in the level in play. Written with every word; category packs keep theirs beside that of the normal level.</summary>
public sealed class LevelInput
{
    public int TotalInput { get; private set; }
    public int CurrentStreak { get; private set; }
    public List<string> ValidWords { get; private set; } = [];

    /// <summary>The longest run of right words, also one that is still open.</summary>
    public int HighestConsecutiveValidInput => Math.Max(CurrentStreak, highestStreak);

    int highestStreak;

    static string Prefix => BoardMode.Current.Kind == GameplayMode.CategoryPacks ? "cat_" : "";

    /// <summary>Goes on with a level that was left, or begins at nothing when what is kept belongs to another one.</summary>
    public static LevelInput Load(GameLevel level)
    {
        var input = new LevelInput
        {
            TotalInput = Math.Max(0, Preferences.GetInt(Prefix + "iq_input")),
            CurrentStreak = Math.Max(0, Preferences.GetInt(Prefix + "iq_streak")),
            highestStreak = Math.Max(0, Preferences.GetInt(Prefix + "iq_highest_streak")),
            ValidWords = [.. (Json.Read(Preferences.GetText(Prefix + "iq_input_words")) as IList ?? Array.Empty<object>()).OfType<string>()],
        };
        var known = GameLevel.WordsOf(level.answers).Concat(GameLevel.WordsOf(level.extraWords)).Select(AnswerBoard.ScrubStar).ToHashSet();
        WordIQManager.DebugLog(() => $"LOADED: {input}");
        if (!input.ValidWords.TrueForAll(known.Contains))
        {
            WordIQManager.DebugLog(() => $"Loaded answers don't match current GameLevel. GameLevel answers: \n{PrettyPrint.printJSON(known.ToList())}\n vs Loaded answers: \n{PrettyPrint.printJSON(input.ValidWords)}");
            input.Reset();
        }
        return input;
    }

    public void AddValid(string word)
    {
        TotalInput++;
        CurrentStreak++;
        ValidWords.Add(word);
        Save();
    }

    public void AddInvalid()
    {
        TotalInput++;
        (highestStreak, CurrentStreak) = (HighestConsecutiveValidInput, 0);
        Save();
    }

    public void Reset()
    {
        TotalInput = CurrentStreak = highestStreak = 0;
        ValidWords.Clear();
        Save();
    }

    public override string ToString() =>
        $"Total Input:{TotalInput}\nCurrent Streak:{CurrentStreak}\nHighest Streak:{highestStreak}\nValid Input Words:\n{Json.Write(ValidWords)}";

    void Save()
    {
        Preferences.SetInt(Prefix + "iq_input", TotalInput);
        Preferences.SetInt(Prefix + "iq_streak", CurrentStreak);
        Preferences.SetInt(Prefix + "iq_highest_streak", highestStreak);
        Preferences.SetText(Prefix + "iq_input_words", Json.Write(ValidWords));
        PreferenceSaver.SavePlayerPrefs();
        WordIQManager.DebugLog(() => $"SAVED: {this}");
    }
}
