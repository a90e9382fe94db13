/*
 * Holds the prices of hints and the levels that govern their tutorials, unlocking and free trial.
 * Values start from config or from a literal, and hintKnobs lets them be replaced by key.
 * FreeHintTrialHandler reads the trial's levels from here.
 */
namespace Game;

/// <summary>What hints cost, and from which level they are there.</summary>
public partial class GameEcon
{
    protected internal decimal _HintCost = config.HintCost;
    protected internal decimal _HintPickerCost = config.HintPickerCost;
    protected internal decimal _HintMEGACost = config.MegaHintCost;
    public int hintDiscountSizePercent = config.DiscountSizePercent;
    public int hintTutorialLevel = config.HintTutorialLevel;
    public int hintPickerTutorialLevel = config.PickerHintTutorialLevel;
    public int hintPickerUnlockLevel = 34;
    public int hintMEGATutorialLevel = config.MegaHintTutorialLevel;
    public int hintMeterFreeHints = 1;
    /// <summary>
    /// The first level that is no longer free: 10 makes hints free through level 9. At -1, no level
    /// from zero up is free.
    /// </summary>
    public int freeHintFinalLevel = -1;
    /// <summary>
    /// This and the ending notice must equal the player's level exactly, and are given only while
    /// hints are free. With a final level of 40, the notice for level 45 would not appear.
    /// </summary>
    public int freeHintInitialTooltip = 3;
    public int freeHintEndingTooltip = 45;
    public int spHintsPerLevel = 2;
    public int spHintStartLevel = 50;
    public int spHintEndLevel = 120;
    public float spHintConstant = 2.2f;

    /// <summary>
    /// The lambdas return references, so writing through an entry changes the given instance
    /// itself. Renaming a field is harmless to the keys, but a changed key no longer matches values
    /// sent under the old one.
    /// </summary>
    static readonly KnobTable<GameEcon> hintKnobs = new()
    {
        { "hint_cost", econ => ref econ._HintCost },
        { "hp_c", econ => ref econ._HintPickerCost },
        { "mh_c", econ => ref econ._HintMEGACost },
        { "hint_tutorial_level", econ => ref econ.hintTutorialLevel },
        { "hp_t_l", econ => ref econ.hintPickerTutorialLevel },
        { "hp_u_l", econ => ref econ.hintPickerUnlockLevel },
        { "mh_t_l", econ => ref econ.hintMEGATutorialLevel },
        { "hd_s", econ => ref econ.hintDiscountSizePercent },
        { "fht.fl", econ => ref econ.freeHintFinalLevel },
        { "fht.st", econ => ref econ.freeHintInitialTooltip },
        { "fht.et", econ => ref econ.freeHintEndingTooltip },
        { "s_h.hpl", econ => ref econ.spHintsPerLevel },
        { "s_h.sl", econ => ref econ.spHintStartLevel },
        { "s_h.el", econ => ref econ.spHintEndLevel },
        { "s_h.hc", econ => ref econ.spHintConstant },
        { "hm_ft", econ => ref econ.hintMeterFreeHints },
    };
}
