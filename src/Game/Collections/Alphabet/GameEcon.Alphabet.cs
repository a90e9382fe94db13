/*
 * Holds the alphabet collection's tunable numbers with their defaults, and a table that ties a
 * text key to each. An entry returns a reference to the field of the given instance, so a value
 * written through the table lands in that economy directly.
 */
using static Game.KnobRule;

namespace Game;

/// <summary>The alphabet collection.</summary>
public partial class GameEcon
{
    public decimal ab_completeCollectionReward = 1000;
    public int ab_minLevelsPerTile = 3;
    public int ab_maxLevelsPerTile = 6;
    public int ab_postLevelTileFreq_Modulo = 4;
    public int ab_unlockLevel = 100;
    public decimal ab_redrawCoinCost = 60;

    static readonly KnobTable<GameEcon> alphabetKnobs = new()
    {
        { "ack.cc_rew", econ => ref econ.ab_completeCollectionReward },
        { "ack.lpt_min", econ => ref econ.ab_minLevelsPerTile },
        { "ack.lpt_max", econ => ref econ.ab_maxLevelsPerTile },
        { "ack.t_r_frq", econ => ref econ.ab_postLevelTileFreq_Modulo, Positive },
        { "ack.lvl", econ => ref econ.ab_unlockLevel },
        { "ack.rd_cst", econ => ref econ.ab_redrawCoinCost },
    };
}
