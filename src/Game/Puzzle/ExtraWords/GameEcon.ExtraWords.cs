/*
 * Holds the numbers that set how large the extra-word jar is, what it pays, and when levels ask
 * for extra words. Fields start from config or from a literal here. The table then gives text keys
 * to most of them, so that a value can be written into a field by its key. ExtraWord.CollectJar
 * and the jar's popup read the results.
 */
namespace Game;

/// <summary>Words beside the answers: the jar that they fill, and levels that ask for them.</summary>
public partial class GameEcon
{
    public int InitialExtraWordsReq = config.InitialExtraWordsReq;
    /// <summary>
    /// CollectJar adds this to the target after each full jar, up to ExtraWordsMaxReq: from 20 with
    /// a step of 5 and a maximum of 22, the next target is 22.
    /// </summary>
    public int ExtraWordsIncrement = config.ExtraWordsReqInc;
    public int ExtraWordsMaxReq = config.MaxExtraWordsReq;
    public decimal ExtraWordsReward = config.RewardCoins;
    public int extraReqBeginningChapter = 2;
    public int extraReqDefaultLevelsPerChapter = 1;
    public int extraReqIncrement = config.ExtraReqIncrement;
    public int extraReqMaxLevelsPerChapter = config.MaxExtraReqLevelsPerChapter;
    public int extraReqQuantityPerLevel = config.ExtraRequiredQuantityPerLevel;
    public int extraReqPostPurchaseLvl = config.ExtraRequiredPostPurchaseLevel;
    /// <summary>
    /// This and the maximum below have no key in extraWordKnobs, so that table can't change them.
    /// </summary>
    public int extraReqPostPurchaseMin = 2;
    public int extraReqPostPurchaseMax = 6;

    /// <summary>Fewer hints than these make a chapter count as played without them, by the number of purchases.</summary>
    public int extraReqHintsPerCh_BuyNone = 2, extraReqHintsPerCh_BuyFirst = 3, extraReqHintsPerCh_BuyRepeat = 4;

    /// <summary>
    /// Each entry returns a reference into the instance it is given, so one static table serves
    /// every GameEcon. The members must stay fields, since a property can't be returned by ref.
    /// </summary>
    static readonly KnobTable<GameEcon> extraWordKnobs = new()
    {
        { "initial_extra_words_required", econ => ref econ.InitialExtraWordsReq },
        { "extra_words_increment", econ => ref econ.ExtraWordsIncrement },
        { "extra_words_max_required", econ => ref econ.ExtraWordsMaxReq },
        { "extra_words_reward", econ => ref econ.ExtraWordsReward },
        { "erw_v2.bc", econ => ref econ.extraReqBeginningChapter },
        { "erw_v2.def", econ => ref econ.extraReqDefaultLevelsPerChapter },
        { "erw_v2.inc", econ => ref econ.extraReqIncrement },
        { "erw_v2.max", econ => ref econ.extraReqMaxLevelsPerChapter },
        { "erw_v2.qpl", econ => ref econ.extraReqQuantityPerLevel },
        { "erw_v2.pp_lvl", econ => ref econ.extraReqPostPurchaseLvl },
    };
}
