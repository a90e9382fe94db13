using System.Collections;

namespace Game;

/// <summary>The prices of scratch cards. They come in a record of their own, and nothing else is read.</summary>
public sealed class RubblonEcon : GameEcon
{
    /// <summary>What the cheapest card costs, in cents. Each further kind costs as much more.</summary>
    public int rvkStandardEntryCost;
    public int rvkVideosPerGlimmerbuck;
    public int rvkMinimumCashOutBankBalance;

    internal static readonly KnobTable<RubblonEcon> Knobs = new()
    {
        { "sec", econ => ref econ.rvkStandardEntryCost },
        { "vp_gb", econ => ref econ.rvkVideosPerGlimmerbuck },
        { "minco_bb", econ => ref econ.rvkMinimumCashOutBankBalance },
    };

    public static RubblonEcon Current => (RubblonEcon)App.getGameEcon;

    /// <summary>In whole dollars.</summary>
    public int LeastPayout => rvkMinimumCashOutBankBalance / 100;

    public override void ReadFromKnobs()
    {
        if (App.Storage.getKnobs().Current("scratch_gameplay") is IDictionary prices)
            Knobs.Read(this, prices);
    }
}
