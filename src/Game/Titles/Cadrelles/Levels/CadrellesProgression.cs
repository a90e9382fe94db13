/*
 * Gives the shared chapter progression this title's chapter length, its popup for a cleared level
 * and its own tracking entries. Describe lets the base write first, then adds entries that depend
 * on whether the level is complete.
 */
using Game;

namespace Cadrelles;

/// <summary>Chapters of ten levels, one for each cabin of the big wheel.</summary>
public sealed class CadrellesProgression() : ChapterProgression(CadrellesGameEcon.LevelsPerChapter)
{
    public override string ChapterRewardSource => "Chapter Complete";
    public override Popup ClearPopup() => new CadrellesLevelClear();

    public override void Describe(Dictionary<string, object> tracked, bool isComplete)
    {
        base.Describe(tracked, isComplete);
        // Outside a running level the base's entries are all that is tracked.
        if (CadrellesManager.Instance?.Level is not { } level)
            return;
        if (isComplete)
        {
            tracked["Shuffles Used"] = level.shufflesUsed;
            tracked["Hints Used"] = level.hintsUsed;
            tracked["Extra Words Found"] = level.FundExtraWord.Count;
        }
        else
        {
            tracked["Coin Balance"] = Currency.Coins.Balance;
            tracked["Total Words"] = level.CurrentLevelData.requiredWords.Count;
        }
    }
}
