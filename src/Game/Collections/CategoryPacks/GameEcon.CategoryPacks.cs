/*
 * Holds the tunable values of the category packs and the table that ties a short key to each. An
 * entry mostly hands out a reference to a field of the GameEcon it is given, so a value written
 * through it lands there. Two differ: "cat.en" refers to a static field of CategoryPacksManager,
 * shared by all instances, and "cat.ltc" passes its value on to CategoryPackData.LimitPacks.
 */
namespace Game;

/// <summary>Category packs.</summary>
public partial class GameEcon
{
    public int categoryUnlockLevel = 150;
    public string categoryShowLevelsDisplay = "100";
    public int categoryCompletionGoal = 2;
    public int categoryCompletionCountIncrease = 1;
    public int categoryCompletionGoalMax = 10;
    public int categoryMaxRequiredWords = 15;
    public decimal categoryChapterReward = 30;

    static readonly KnobTable<GameEcon> categoryKnobs = new()
    {
        { "cat.en", _ => ref CategoryPacksManager.featureEnabled },
        { "cat.lvl", econ => ref econ.categoryUnlockLevel },
        { "cat.sld", econ => ref econ.categoryShowLevelsDisplay },
        { "cat.g", econ => ref econ.categoryCompletionGoal },
        { "cat.gi", econ => ref econ.categoryCompletionCountIncrease },
        { "cat.gm", econ => ref econ.categoryCompletionGoalMax },
        { "cat.lmw", econ => ref econ.categoryMaxRequiredWords },
        { "cat.cr", econ => ref econ.categoryChapterReward },
        { "cat.ltc", (_, packs) => CategoryPackData.LimitPacks(packs) },
    };
}
