/*
 * Holds the numbers behind the word IQ with their defaults, and a table through which named knobs
 * can replace some of them. CompensatedIQ reads the base and the compensation fields for levels
 * outside its measured table.
 */
namespace Game;

/// <summary>How the word IQ grows.</summary>
public partial class GameEcon
{
    public float WIQ_BaseIQ = 100;
    public float WIQ_BaseNewWordPoint = 1;
    public float WIQ_LetterPoint = 0.05f;
    public float WIQ_NEWWORDMultiplier = 0.005f;
    public float WIQ_MaxNEWWORDIQCompensation = 33.12f;
    public float WIQ_BaseClearPoints_min = 0.02f;
    public float WIQ_BaseClearPoints_max = 0.04f;
    public float WIQ_HighestComplexity = 0.87f;
    public float WIQ_MaxAdditionalClearPoints = 0.025f;
    /// <summary>
    /// Grows with each level after the first: at 2501 it gives 0.034 * 2500 = 85, and 100 + 33.12 +
    /// 85 - 1.37 = 216.75.
    /// </summary>
    public float WIQ_LevelClearIQCompensation_a = 0.034f;
    public float WIQ_LevelClearIQCompensation_b = -1.37f;
    public List<float> WIQ_Milestones = [0, 101, 105, 110, 130, 160, 200, 250, 350, 500];

    /// <summary>
    /// The lambdas return references, so a knob writes into the field itself. A milestone list that
    /// yields null leaves the present one.
    /// </summary>
    static readonly KnobTable<GameEcon> wordIQKnobs = new()
    {
        { "wiq.b_iq", econ => ref econ.WIQ_BaseIQ },
        { "wiq.nw.bp", econ => ref econ.WIQ_BaseNewWordPoint },
        { "wiq.nw.lp", econ => ref econ.WIQ_LetterPoint },
        { "wiq.nw.mult", econ => ref econ.WIQ_NEWWORDMultiplier },
        { "wiq.lc.min_bcp", econ => ref econ.WIQ_BaseClearPoints_min },
        { "wiq.lc.max_bcp", econ => ref econ.WIQ_BaseClearPoints_max },
        { "wiq.lc.h_c", econ => ref econ.WIQ_HighestComplexity },
        { "wiq.lc.max_acp", econ => ref econ.WIQ_MaxAdditionalClearPoints },
        { "wiq.m_t", (econ, milestones) => econ.WIQ_Milestones = KnobLists.Milestones(milestones) ?? econ.WIQ_Milestones },
    };
}
