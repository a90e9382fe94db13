/*
 * Ties chapters to this title's level-end popup and adds the level's figures to tracked events.
 * The figures come from the running game controller, so they exist only once it has loaded a
 * level.
 */
using Game;

namespace Ombrel;

/// <summary>Chapters of ten levels, one for each drop on the sill.</summary>
public sealed class OmbrelProgression() : ChapterProgression(OmbrelGameEcon.LevelsPerChapter)
{
    public override Popup ClearPopup() => new OmbrelLevelClearPopup();

    public override void Describe(Dictionary<string, object> tracked, bool isComplete)
    {
        // Without a controller or a loaded level, the dictionary stays as it came.
        if (OmbrelGameController.Instance is not { CurrentLevel: { } level } controller)
            return;
        tracked["Current Lvl"] = level.Number;
        if (isComplete)
        {
            tracked["Extra Words Found"] = controller.Tracking.extraWordsFound;
            tracked["Hints Used"] = controller.Tracking.hintsUsed;
            tracked["Trial Hints Used"] = controller.Tracking.trialHintsUsed;
        }
        else
        {
            tracked["Coin Balance"] = Currency.Coins.Balance;
            tracked["Total Words"] = level.Words.Count;
        }
    }
}
