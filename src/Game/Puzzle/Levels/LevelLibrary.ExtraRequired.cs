namespace Game;

/// <summary>How many extra words become answers with a star, which pay coins: some in chosen levels of each chapter, and one more soon after a purchase.</summary>
public partial class LevelLibrary
{
    // Notes for the debug panel about the last level built
    public static string debug_lastReqDetermination = "n/a", debug_lastReqResult = "n/a";
    public static List<string> debug_extraRequiredWords = [];

    public string QAHACK_RanOutReason => "False. Has not parsed any level data yet.";
    public string QAHACK_FinishedReason => "False. Has not checked for finished content yet.";

    /// <summary>Test devices: none at all.</summary>
    public bool QAHACK_NoExtraRequired { get; set; }

    public int CalculateRequiredExtraWordsTandrel() => IsLevelChosen() ? App.getGameEcon.extraReqQuantityPerLevel : 0;
    public int CalculateRequiredExtraWordsCaskel() => IsLevelChosen() ? 1 : 0;

    int CountRequiredExtraWords(int least)
    {
        var count = Math.Max(least, IsCrossword ? CalculateRequiredExtraWordsCaskel() : CalculateRequiredExtraWordsTandrel());
        if (count < 1)
            return 0;
        var (econ, played) = (App.getGameEcon, App.Player.Properties.LevelsPlayedPostPurchase);
        var isAfterPurchase = played >= econ.extraReqPostPurchaseMin && played <= econ.extraReqPostPurchaseMax;
        GameController.instance?.ExtraRequiredWordsPostPurchase = isAfterPurchase;
        if (isAfterPurchase)
        {
            count++;
            debug_lastReqDetermination += " : post purchase extra";
            debug_lastReqResult = count.ToString();
        }
        if (App.Meta.supportExtraRequiredWords && !QAHACK_NoExtraRequired)
            return count;
        debug_lastReqDetermination = QAHACK_NoExtraRequired ? "qa hack no extra" : "extra required words not supported";
        return 0;
    }

    static bool IsLevelChosen()
    {
        var (chapter, first) = (Prefs.currentChapter, App.getGameEcon.extraReqBeginningChapter);
        if (PlayMode.Current.IsApart)
            return Refuse("playing challenge");
        if (chapter < first)
            return Refuse($"chapter ({chapter}) <= {first}");
        var levels = GameController.GetExtraWordLevels();
        var isChosen = levels.Contains(Prefs.currentLevel);
        debug_lastReqDetermination = $"chosen lvls:{Json.Write(levels)} vs current: {Prefs.currentLevel}\n{(isChosen ? "lvl was chosen!" : "lvl not chosen")}";
        return isChosen;
    }

    static bool Refuse(string reason)
    {
        debug_lastReqDetermination = reason;
        return false;
    }
}
