using System.Collections;

namespace Game;

/// <summary>The prices of scratch cards. They come in a record of their own, and nothing else is read.</summary>
public sealed class RubblonEcon : GameEcon
{
    public int rvkStandardEntryCost;
    public int rvkVideosPerGlimmerbuck;
    public int rvkMinimumCashOutBankBalance;

    internal static readonly KnobTable<RubblonEcon> Knobs = new()
    {
        { "sec", econ => ref econ.rvkStandardEntryCost },
        { "vp_gb", econ => ref econ.rvkVideosPerGlimmerbuck },
        { "minco_bb", econ => ref econ.rvkMinimumCashOutBankBalance },
    };

    public override void ReadFromKnobs() => Knobs.Read(this, new JsonDictionary(Json.Read(Preferences.GetText("scratch_gameplay", "{}")) as IDictionary).getData());
}
