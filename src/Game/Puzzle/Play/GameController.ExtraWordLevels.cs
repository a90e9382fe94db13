namespace Game;

/// <summary>Which levels of a chapter ask for extra words as well: more of them for those who play chapters without hints.</summary>
public partial class GameController
{
    const string extra_words_prefs_key = "xtra_word_levels";

    /// <summary>Hints that still count as a chapter played without them.</summary>
    public static int GetHintsPerChapterThreshold() => App.Player.NumPurchase switch
    {
        0 => App.getGameEcon.extraReqHintsPerCh_BuyNone,
        1 => App.getGameEcon.extraReqHintsPerCh_BuyFirst,
        _ => App.getGameEcon.extraReqHintsPerCh_BuyRepeat,
    };

    /// <summary>Places within the current chapter, from 1, drawn once for each chapter.</summary>
    public static List<int> GetExtraWordLevels()
    {
        var econ = App.getGameEcon;
        if (Prefs.currentChapter < econ.extraReqBeginningChapter)
            return [];
        if (KnobLists.Integers(Json.Read(SecretPreferences.GetString(extra_words_prefs_key))) is { } stored)
            return stored;

        var levels = ChapterManager.GetNumLevelsInCurrentChapter();
        var wanted = econ.extraReqDefaultLevelsPerChapter + App.Player.Properties.ChaptersPlayedWithoutHints * econ.extraReqIncrement;
        var places = new RandomSet();
        places.addIntRange(1, levels);
        var drawn = places.stream(Math.Min(Math.Min(wanted, econ.extraReqMaxLevelsPerChapter), levels));
        drawn.Sort();
        SecretPreferences.SetString(extra_words_prefs_key, Json.Write(drawn));
        return drawn;
    }

    internal static void BeginChapter(PlayerProperties properties)
    {
        if (Prefs.currentChapter >= App.getGameEcon.extraReqBeginningChapter && properties.HintsUsedOnCurrentChapter < GetHintsPerChapterThreshold())
            properties.ChaptersPlayedWithoutHints++;
        properties.HintsUsedOnCurrentChapter = 0;
        properties.Save(writePrefs: true);
        SecretPreferences.DeleteKey(extra_words_prefs_key);
    }
}
