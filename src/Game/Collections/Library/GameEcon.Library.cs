/*
 * Ties short keys to the library's settings, which live outside this class, so the GameEcon
 * instance is ignored and a change holds for all instances. The entries that hand out a reference
 * each carry a rule for incoming values, KeepUnlessValid or Positive. The list of SKUs under
 * "tl.b_s" has no such rule; it keeps its present value when KnobLists.Texts gives null.
 */
using static Game.KnobRule;

namespace Game;

/// <summary>The library: what books cost.</summary>
public partial class GameEcon
{
    static readonly KnobTable<GameEcon> libraryKnobs = new()
    {
        { "tl.ccb", _ => ref TheLibraryLogic.CategoryCompleteLibraryBonus, KeepUnlessValid },
        { "tl.rf_hrs", _ => ref TheLibraryLogic.PurchasableBookRefreshTimeHours, KeepUnlessValid },
        { "tl.bp.c", _ => ref TheLibraryLogic.BookEcon[BookRarity.Common].GoldenCost, KeepUnlessValid },
        { "tl.bp.u", _ => ref TheLibraryLogic.BookEcon[BookRarity.Uncommon].GoldenCost, KeepUnlessValid },
        { "tl.bp.r", _ => ref TheLibraryLogic.BookEcon[BookRarity.Rare].GoldenCost, KeepUnlessValid },
        { "tl.bp.s", _ => ref TheLibraryLogic.BookEcon[BookRarity.SuperRare].GoldenCost, KeepUnlessValid },
        { "tl.lvl_p_ch", _ => ref ChapterBookLogic._LevelsPerChapter, Positive },
        { "tl.ch_p_bk", _ => ref ChapterBookLogic._ChaptersPerBook, Positive },
        { "tl.b_s", (_, books) => BookList.BookOptionsSkus = KnobLists.Texts(books) ?? BookList.BookOptionsSkus },
        { "tl.bpk.5bp_gc", _ => ref TheLibraryLogic.BookPackGemCost, KeepUnlessValid },
    };
}
