/*
 * Answers the board's questions about rules, layout and texts with defaults that a title overrides
 * one by one. GameBehavior creates a single instance through the title at first use and hands that
 * same one out afterwards. The switches and the actions are not tied together here: a title that
 * turns on a kind of hint must also override its OnClick method, because the default only logs an
 * error.
 */
namespace Game;

/// <summary>What the board asks of the running title; these bodies are the defaults that titles inherit.</summary>
public class GameplayBehavior
{
    public virtual bool SupportsHintTutorials() => false;
    public virtual void OnClick_UseHint() => Log.Error("No behavior set for onclick Use hint in " + App.Game);
    public virtual void OnClick_UseMegaHint() => Log.Error("No behavior set for onclick Use mega hint in " + App.Game);
    public virtual void OnClick_UsePickerHint() => Log.Error("No behavior set for onclick Use picker hint in " + App.Game);
    public virtual string GetDifficultyForTracking() => "";
    public virtual string GetProgressForTracking() => "";
    public virtual string GetProgressTypeForTracking() => "";
    public virtual bool DemoPopupEnabled() => false;
    public virtual bool SupportsHintPopup() => true;
    public virtual bool SupportsPickerHint() => false;
    public virtual bool SupportsMegaHint() => false;
    public virtual bool SupportsCheckHint() => false;
    public virtual bool IsPickerHintActivated() => false;
    public virtual bool SupportAdvancedPlayerPopup() => true;
    public virtual bool SupportSkipTutorial() => true;
    public virtual bool SupportExtraWords() => true;
    public virtual bool WaitForGenerationBeforeGamePopups() => false;
    public virtual int GetWordPanRadius(int numTile) => 250;
    public virtual float GetPanEllipseAdjustment() => 1;
    /// <summary>
    /// Seven tiles shrink to 0.75 and eight to 0.7; any other count, nine and above included, keeps
    /// full size.
    /// </summary>
    public virtual float SetWordTileScale(int numTile) => numTile switch { 7 => 0.75f, 8 => 0.7f, _ => 1 };
    public virtual float GetLetterTileContainerScale() => 811;
    public virtual float AnswerRowCellGap() => 0.08f;
    public virtual string StoreBonusAmountText(decimal rawPercent) => Percent("#_pct_extra_upper", "{0}% EXTRA", rawPercent);
    public virtual string InfinityText() => Infinity(15);
    public virtual string GetExtraReqWordsInfo() => "Not Applicable to This Game.";
    public virtual bool ShowCoinCollectOnServerCoinAwardPopup() => true;
    public virtual bool ShowAdsControlPopupAutomatically() => true;
    public virtual string GetCurrentLevelPlayerPrefKey() => "PP_currPL";
    public virtual string GetExtraRequiredWordsPrefKey_NormalGameplay() => "xtra_req_words";

    /// <summary>
    /// Takes a fraction, not a percentage, and rounds halves to the even number: 0.125 becomes 12.5
    /// and then 12, while 0.135 becomes 13.5 and then 14. The localised text needs {0} for the
    /// number to appear.
    /// </summary>
    protected static string Percent(string key, string format, decimal rawPercent) =>
        string.Format(Localization.Localize(key, format, false), decimal.Round(rawPercent * 100, MidpointRounding.ToEven).ToString("0"));

    /// <summary>
    /// Puts the infinity sign where a level's number would stand, so size 15 gives "Level
    /// &lt;b&gt;&lt;size=15&gt;∞&lt;/size&gt;&lt;/b&gt;" with the English text.
    /// </summary>
    protected static string Infinity(int size) => string.Format(Localization.Localize("level_#", "Level {0}", false), $"<b><size={size}>∞</size></b>");
}
