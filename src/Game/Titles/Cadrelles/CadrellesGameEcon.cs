/*
 * Holds what the word and shuffle hints cost and at which levels the shuffle hint comes in.
 * ReadFromKnobs lets the base read its values first and then has the table write this title's own
 * over the defaults. The public costs are worked out at each call, so they follow both the knobs
 * and the player's level.
 */
using System.Collections;
using Game;

namespace Cadrelles;

/// <summary>What helpers cost, and from when on there are which.</summary>
public sealed class CadrellesGameEcon : GameEcon
{
    public const int LevelsPerChapter = 10;

    public int shuffleHintUnlockLevel = 5, shuffleTutorialLevel = 6, freeShuffleHintTrialLevelLimit = 10;
    /// <summary>
    /// The plain price; callers get it through PowerupCostShuffle, which puts the free levels
    /// before it.
    /// </summary>
    decimal powerupCostShuffle = 40;

    /// <summary>
    /// Each entry hands out a reference, so a value is written straight into the field. A knob's
    /// target must therefore stay a field that can be written, not a property or a constant.
    /// </summary>
    internal static readonly KnobTable<CadrellesGameEcon> Knobs = new()
    {
        { "sh_h.lvl", econ => ref econ.shuffleHintUnlockLevel, KnobRule.Positive },
        { "sh_h.fh_tl", econ => ref econ.shuffleTutorialLevel, KnobRule.KeepUnlessValid },
        { "sh_h.cc", econ => ref econ.powerupCostShuffle, KnobRule.KeepUnlessValid },
        { "sh_h.fh_tr", econ => ref econ.freeShuffleHintTrialLevelLimit, KnobRule.KeepUnlessValid },
    };

    public static CadrellesGameEcon Instance => (CadrellesGameEcon)App.getGameEcon;

    static int Level => App.Meta.PlayerLevel;

    public decimal PowerupCostWordHint => IsEnabledAndLevelNotExceeded(Level, freeHintFinalLevel) ? 0 : HintCost;
    /// <summary>
    /// With the defaults a player at level 8 pays 0 and one at level 30 pays 40.
    /// </summary>
    public decimal PowerupCostShuffle => IsEnabledAndLevelNotExceeded(Level, freeShuffleHintTrialLevelLimit) ? 0 : powerupCostShuffle;

    public override void ReadFromKnobs()
    {
        base.ReadFromKnobs();
        // Without a dictionary of knobs the fields keep the values they have.
        if (GetGameplayKnobs() is IDictionary knobs)
            Knobs.Read(this, knobs);
    }
}
