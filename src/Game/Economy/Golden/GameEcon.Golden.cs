/*
 * Tuning from which GoldenMultiplierManager works out the multiplier and the price of each step.
 */
namespace Game;

/// <summary>The golden multiplier.</summary>
public partial class GameEcon
{
    public bool gm_enabled;
    public float gm_defaultMultiplier = 1;
    /// <summary>
    /// Where the sum of prices starts, not the first price: from multiplier 1 a step costs 100 +
    /// 1^1.15 = 101, and from 1.1 it costs 102.
    /// </summary>
    public float gm_defaultMultiplierCost = 100;
    public float gm_multiplierIncrement = 0.1f;
    public float gm_costIncrementCoefficient = 1.15f;
    public float gm_maxGoldenMultiplier = 100;

    static readonly KnobTable<GameEcon> goldenKnobs = new()
    {
        { "go_mu.en", econ => ref econ.gm_enabled },
        { "go_mu.mult_def", econ => ref econ.gm_defaultMultiplier },
        { "go_mu.init_cost", econ => ref econ.gm_defaultMultiplierCost },
        { "go_mu.mult_inc", econ => ref econ.gm_multiplierIncrement },
        { "go_mu.gr_pow_co", econ => ref econ.gm_costIncrementCoefficient },
        { "go_mu.mult_max", econ => ref econ.gm_maxGoldenMultiplier },
    };
}
