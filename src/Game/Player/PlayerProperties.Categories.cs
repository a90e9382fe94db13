/*
 * Keeps the progress in category packs and the reward goal, and turns them into a single JSON text
 * and back. CategoriesJson writes that text for both the device and the server. As a property it
 * isn't restored by SavedFields, so LoadFromLocal and TrustServerData call ReadCategories instead.
 */
using System.Collections;

namespace Game;

public partial class PlayerProperties
{
    const string Levels = "ctpk_lvls", RewardTarget = "ctpk_rewtar", RewardCurrent = "ctpk_rewcur";

    /// <summary>Levels done in each category pack, by its id.</summary>
    public Dictionary<int, int> CategoryPacksProgress => cpPackProgress;

    /// <summary>Packs to complete for the next reward, within the economy's bounds of today.</summary>
    public int CategoryRewardTargetPacks
    {
        // With bounds 3 and 10, a stored 0 gives 3, 7 stays 7 and 25 gives 10. The field keeps the
        // raw number, so changed bounds apply at the next read.
        get => Math.Max(Math.Min(cpRewardTargetPacks, App.getGameEcon.categoryCompletionGoalMax), App.getGameEcon.categoryCompletionGoal);
        set => cpRewardTargetPacks = value;
    }

    public int CategoryRewardCurrentPacks { get => cpRewardCurrentPacks; set => cpRewardCurrentPacks = value; }

    [SoftSaved("categories"), HardSaved("categories")]
    protected string CategoriesJson => Json.Write(new Dictionary<string, object>
    {
        [Levels] = cpPackProgress.ToDictionary(pack => pack.Key.ToString(), pack => pack.Value),
        [RewardTarget] = CategoryRewardTargetPacks,
        [RewardCurrent] = cpRewardCurrentPacks,
    });

    void ReadCategories(string json)
    {
        if (Json.Read(json) is not IDictionary categories)
            return;
        if (categories.Contains(Levels))
        {
            // Replaces the old progress rather than merging with it: a pack that is absent or
            // unreadable in the text is gone afterwards.
            cpPackProgress = [];
            foreach (DictionaryEntry pack in categories[Levels] as IDictionary ?? new Hashtable())
                if (LooseValue.TryRead<int>(pack.Key, out var id) && LooseValue.TryRead<int>(pack.Value, out var levelsDone))
                    cpPackProgress[id] = levelsDone;
        }
        if (categories.Contains(RewardCurrent))
            cpRewardCurrentPacks = LooseValue.Read(categories[RewardCurrent], 0);
        if (categories.Contains(RewardTarget))
            cpRewardTargetPacks = LooseValue.Read(categories[RewardTarget], 0);
    }
}
